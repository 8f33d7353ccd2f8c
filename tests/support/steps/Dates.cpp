// date go 7 2     sets out on that friend's date, as the button in the chat does
// date visible    no answer lies on anybody who has come for it
// date cleared    nothing and nobody of the date is left in its place, and whoever made room for it is back
#include "npc/dates/Dates.h"

#include "Player.h"
#include "Screen.h"
#include "engine/ui/Box.h"
#include "hub/ControllCenter.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

void go(Player&, const Words& words) { goOnDate(whole(words[0]), whole(words[1])); }

void visible(Player&, const Words&) {
    std::vector<const Object*> cast{&hub().Player_isMe->object()};
    for (auto& child : hub().MM->NowPlace_->object().children())
        if (child->name == "EmtyNPC") cast.push_back(child.get());
    for (const Object* answer : findAll("_RSelect/Img_TalkBox*"))
        for (const Object* one : cast) {
            const Vec2 feet = answer->toWorld().undo(one->worldPosition()), size = answer->get<Box>().size();
            if (std::abs(feet.x) < size.x / 2 && std::abs(feet.y) < size.y / 2)
                fail(answer->name + " lies on " + one->name);
        }
}

// Others come and go with the calendar.
bool makesRoom(std::string_view name) {
    return name.starts_with("NPC_no") || name.starts_with("NPC_Acade") || name == "NPC_instQuest2";
}

void allAreBack(const Object& object) {
    for (auto& child : object.children()) {
        if (makesRoom(child->name) && !child->shownSelf()) fail(child->name + " is still away");
        allAreBack(*child);
    }
}

void cleared(Player&, const Words&) {
    for (auto& child : hub().MM->NowPlace_->object().children())
        if (child->name == "EmtyNPC" || child->name == "prop" || child->name == "pet") fail(child->name + " is left");
    allAreBack(hub().MM->NowPlace_->object());
}

const Step steps[]{{"date go", 2, go}, {"date visible", 0, visible}, {"date cleared", 0, cleared}};

}  // namespace
