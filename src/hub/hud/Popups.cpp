/*
 * Shows short-lived speech bubbles in strips of the head-up display. SpawnObject picks the strip
 * by kind, may refuse the text or clear room first, then fills a bubble and starts a routine on it
 * that hides it after the strip's lifetime. Bubbles are hidden, not destroyed, so that later texts
 * can reuse them. The last methods switch the strip beside the player with or without the list of
 * usable things.
 */
#include "hub/hud/Popups.h"

#include "data/save/DataManager.h"
#include "engine/base/Format.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/hud/WeaponItemSetting.h"
#include "ui/dialogs/TalkNotice.h"
#include "world/player/GameManager.h"

namespace {

// Bubbles that come at the same moment stand together; a later one clears them away.
void clearOlder(Object& strip) {
    // With one bubble from 10.0 s of game time, a second at 10.2 leaves it standing, while one at
    // 10.4 hides it.
    for (auto& child : strip.children())
        if (scene().clock.game() - child->get<TalkNotice>().ActivatedTime > 0.3) child->hide();
}

// Outdoors they stand over what one wants to tap. The oldest makes way for the next, and the bird's only for want of
// others.
void clearOldest(Object& strip) {
    constexpr int most = 3;
    std::vector<Object*> standing;
    for (auto& bubble : strip.children())
        if (bubble->shownSelf()) standing.push_back(bubble.get());
    const auto isBirds = [](const Object* bubble) { return bubble->get<Box>().wears("bird"); };
    // False sorts before true and the first of equals wins, so this finds the first bubble in
    // child order that is not the bird's. Of bird, A, B it hides A; of three birds, the first.
    if (std::ssize(standing) >= most) (*std::ranges::min_element(standing, {}, isBirds))->hide();
}

bool isSaid(const Object& strip, const std::string& text) {
    return std::ranges::any_of(strip.children(),
                               [&](const auto& child) { return child->template get<TalkNotice>().says(text); });
}

// A strip gets a new bubble only when none of its own is hidden, so it grows no larger than the
// most that stood at once.
Object& freeBubble(Object& strip) {
    for (auto& child : strip.children())
        if (!child->shownSelf()) return *child;
    return templates().create("ui/talk-notice", strip);
}

// It goes with its strip, too.
Routine stay(Ref<Object> bubble, double lifetime) {
    // The destructor hides the bubble both when the time is up and when the coroutine is destroyed
    // before that.
    struct Hide {
        Ref<Object> bubble;
        ~Hide() {
            if (bubble) bubble->hide();
        }
    } end{std::move(bubble)};
    co_await realSeconds(lifetime);
}

}  // namespace

void Popups::created() {
    Object& hud = layer("hud");
    Object *home = hud.find("TalkBubbles"), *job = hud.find("Trs_AlbaBarTalk"),
           *side = hud.find("Trs_TalkNotice_chick");
    // stripOf uses the kind as an index, so this order must match the values of Bubble. The last
    // two kinds share one place and differ only in lifetime: clearing it for one clears it for the
    // other.
    strips = {{{home, 3}, {job, 2}, {side, 5}, {side, 7}}};
}

void Popups::SpawnObject(Bubble kind, int icon, std::string text) {
    const auto& [place, lifetime] = stripOf(kind);
    // A text for a hidden strip is dropped, not kept for later.
    if (!place->shown()) return;
    if (kind == Bubble::AtHome) {
        if (!saved().Settingdata.Setting_SmallTalk) return;
        clearOlder(*place);
    }
    if (kind == Bubble::Bird && isSaid(*place, text)) return;  // the player runs to and fro
    // Room is made before a bubble is sought, so the one just hidden can be used again at once.
    if (kind == Bubble::Bird || kind == Bubble::Outdoors) clearOldest(*place);
    Object& bubble = freeBubble(*place);
    bubble.get<TalkNotice>().FirstSetting(kind, icon, std::move(text));
    bubble.toFront();
    bubble.show();
    bubble.start(stay(bubble, lifetime));
}

void Popups::remark(int icon, std::string text) {
    if (!isSaid(*stripOf(Bubble::Outdoors).place, text)) SpawnObject(Bubble::Outdoors, icon, std::move(text));
}

void Popups::adviceTaken() {
    for (auto& bubble : stripOf(Bubble::Bird).place->children()) bubble->hide();
}

void Popups::liftOver(bool talk) {
    for (const char* under : {"Trs_TalkNotice", "QuickItems"})
        layer("hud").find(under)->get<Box>().wear("lifted", talk);
    // Opacity leaves alone whether the list is shown, which the two Trs_ methods below decide.
    hub()._weaponList->object().get<Box>().opacity = talk ? 0 : 1;  // many things would look out on both sides
}

void Popups::clearFoot(bool explains) {
    for (const char* dock : {"UI_Bot_Left", "UI_Bot_pivot"})
        layer("hud").find(dock)->get<Box>().opacity = explains ? 0 : 1;
}

int Popups::passingBy() const {
    const auto& bubbles = stripOf(Bubble::AtHome).place->children();
    return static_cast<int>(std::ranges::count_if(bubbles, [](const auto& one) { return one->shownSelf(); }));
}

bool Popups::speaks(Bubble kind) const {
    return std::ranges::any_of(stripOf(kind).place->children(), [](const auto& child) { return child->shown(); });
}

bool Popups::says(Bubble kind, const std::string& text) const { return isSaid(*stripOf(kind).place, text); }

void Popups::Trs_TalkNotice_chick_Setting() {
    // This hides the list first, so with nothing to use it simply stays hidden.
    Trs_JustTalkNotice();
    GameManager::GM_->StopCor();
    if (WeaponItemSetting::items().empty()) return;
    hub()._weaponList->object().show();
    hub()._weaponList->WeaponListSetting();
}

void Popups::Trs_JustTalkNotice() {
    hub().TrsReal_TalkNotice_chick->show();
    hub()._weaponList->object().hide();
}
