/*
 * Fills a face, a name line and up to two bars from a love value. The player's own entry counts as
 * a sweetheart's if the friend whose page is open is marked so in the save, and that changes the
 * colour, the words and the second bar.
 */
#include "ui/portraits/HeadLove.h"

#include <fmt/format.h>

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/text/TextLayout.h"
#include "engine/ui/Box.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "engine/ui/Theme.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "npc/Sweetheart.h"
#include "phone/chat/ProfileSetting.h"
#include "phone/messages/Messages.h"
#include "ui/portraits/HEAD.h"

namespace {

// A full first bar. The second bar begins at this value.
constexpr float most = loveForARing;  // for a friend; sweethearts come to 1000 more

// The first band that the love is below
constexpr struct {
    // The bound itself belongs to the next band: 99 is SBlue, 100 is OrangeYellow. INFINITY in the
    // last row makes the search end at a band for high values too.
    float love;
    const char* colour;
} bands[]{{100, "SBlue"}, {300, "OrangeYellow"}, {500, "Pink"}, {INFINITY, "Red"}};

// Indexed by loveTier, so the order must follow the tiers.
constexpr std::array<int, loveTiers> sweetheartLevels{484, 104, 108, 485, 486};  // words

// After some words, Korean joins a name otherwise.
std::string particleAfter(int level) {
    constexpr std::array others{97, 98, 99, 100, 101, 109, 110, 111};
    return T::W(contains(others, level) ? 456 : 455);  // “:” “:”
}

std::string hex(std::string_view colour) {
    const Colour c = theme().colour(colour);
    return fmt::format("#{:02X}{:02X}{:02X}", c.r, c.g, c.b);
}

}  // namespace

void HeadLove::bind(Binder& b) {
    b("head", head);
    b("text_Name", text_Name);
    b("Bar_", Bar_);
    b("Bar_love", Bar_love);
}

void HeadLove::HeadSetting(int who, int uid, float love) {
    // The subject decides which set of words describes the love. The picture and the name still go
    // by who and uid.
    const int open = hub().profile->NowUID, subject = uid == -1 ? open : uid;
    const bool sweetheart = who == Me && saved().NPCInfodata.NPCLove.at(open);
    if (who == Me) head->MyHead();
    else head->NPCHead(uid);

    const auto band = std::ranges::find_if(bands, [&](auto& one) { return love < one.love; });
    const std::string colour = sweetheart ? "Red" : band->colour;
    Bar_->part = love / most;
    Bar_->object().get<Box>().set("bar", colour);
    // Counts what lies above the first bar: 250 more than most gives 0.25. Below most it is
    // negative, but the bar is shown for sweethearts alone.
    Bar_love->part = (love - most) / 1000;
    Bar_love->object().setShown(sweetheart);

    // Friends after ProfSaffron have their own scale of words. For a sweetheart the next step
    // replaces the result of either.
    int level = subject > Friend::ProfSaffron ? Messages::GetLoveText(static_cast<int>(love))
                                              : Messages::GetLoveText_notFirend(static_cast<int>(love));
    if (sweetheart) level = sweetheartLevels[loveTier(static_cast<int>(love))];
    const std::string name = who == Me ? asName(saved().Characterdata.Me_Name) : hub().messages->GetNPCName(uid);
    // The heart has a fixed muted colour below 100, and from there on the theme's Pink, or Red for
    // a sweetheart.
    text_Name->set(format("{0}<size=8>{1} <color={2}>{3}</color> <color={4}>♥</color>{5:n0}</size>", name,
                          particleAfter(level), hex(colour), T::W(level),
                          love < 100 ? "#575798" : hex(sweetheart ? "Red" : "Pink"), love));
}
