// gather Mushroom 5     taps the top of the nearest thing of that name, until so many are picked up, or "all"
// leaf to BtnLock       turns the pages of a book until that is on one
// reel                  steers the hook after the fish, as a quick hand would, until the cast is over
// eggs paid 50000 1000  since the note, so much for each egg on the counter, and so much besides
// app 16                opens that app of the phone
#include "Player.h"
#include "Screen.h"
#include "Walking.h"
#include "engine/world/SpriteArea.h"
#include "hub/ControllCenter.h"
#include "phone/PhoneControll.h"
#include "world/player/isPlayerState.h"

namespace {

Object* nearest(const std::string& name) {
    auto things = findAll(name);
    std::erase_if(things, [](Object* thing) { return !thing->shown(); });
    const Vec2 here = hub().Player_isMe->object().worldPosition();
    const auto distance = [here](Object* thing) { return (thing->worldPosition() - here).length(); };
    return things.empty() ? nullptr : std::ranges::min(things, {}, distance);
}

Vec2 topOf(Object& thing) {
    const auto& picture = thing.find("picture")->get<Sprite>();
    const Rect seen = areaOf(picture, *pictures().at(picture.shownAddress()));
    return picture.object().toWorld() * (seen.middle + Vec2{0, seen.size.y / 4});
}

void gather(Player& player, const Words& words) {
    const bool all = words[1] == "all";
    for (int left = all ? 0 : whole(words[1]); all ? nearest(words[0]) != nullptr : left > 0; --left) {
        if (!player.runUntil([&] { return nearest(words[0]); }, 10)) fail("there is no " + words[0]);
        const Ref<Object> thing = *nearest(words[0]);
        if (const std::string why = tapAfterAWalk(player, topOf(*thing)); !why.empty()) fail(why);
        if (!player.runUntil([&] { return !thing; }, 4)) fail(words[0] + " stays where it is");
    }
}

// The fish is driven to a wall, and held there.
void reel(Player& player, const Words&) {
    const Object &fish = findShown("Trs_Fish"), &hook = findShown("Trs_Player");
    while (hook.shown()) {
        const float lead = fish.position().x - hook.position().x;
        const Object* button = std::abs(lead) > 50 ? findReachable(lead < 0 ? "Btn_Left" : "Btn_Right") : nullptr;
        if (button) player.tap(pixelOf(*button));
        player.run(0.1);
    }
}

void eggsPaid(Player& player, const Words& words) {
    const int eggs = whole(wordsOn(findShown("UI_Bot_textEggEX")));
    if (eggs < 1) fail("no egg was counted");
    const int paid = eggs * whole(words[0]) + whole(words[1]);
    Step::take(player, {"saved", "GoodsData", "Me_isMoney", "by", std::to_string(paid)});
}

void leafTo(Player& player, const Words& words) {
    while (!findReachable(words[0])) Step::take(player, {"tap", "Btn_NextPage"});
}

const Step steps[]{
    {"leaf to", 1, leafTo},
    {"eggs paid", 2, eggsPaid},
    {"gather", 2, gather},
    {"reel", 0, reel},
    {"app", 1, [](Player&, const Words& words) { hub().PC_->btn_GoApp(PhoneApp{whole(words[0])}); }},
};

}  // namespace
