// tickle          with the blaster in hand: taps the nearest monster, and once more if it got away, until one is gone
// tickle all      until none is left
// summon 0        taps that card of the arena once it is ready, and the spot above the monster nearest to the line
// gather all      walks over every mushroom that the forest has out
// strolls NAME    that figure leaves its place within a while
#include "Player.h"
#include "Screen.h"
#include "Step.h"
#include "Walking.h"
#include "creatures/arena/Acade_10001.h"
#include "creatures/monsters/Monster.h"
#include "hub/ControllCenter.h"
#include "world/places/Road30004.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"

namespace {

Vec2 playersPlace() { return hub().Player_isMe->object().worldPosition(); }
float distanceOf(const Object* thing) { return (thing->worldPosition() - playersPlace()).length(); }

std::vector<Object*> monsters() {
    auto all = allShown(scene().root());
    std::erase_if(all, [](Object* one) { return !one->component<Monster>(); });
    return all;
}

void walkTo(Player& player, Cell cell) { Step::take(player, {"walk", std::to_string(cell.x), std::to_string(cell.y)}); }

// As a player does, who taps the nearest one in its middle and waits. One that has just walked on wants another tap.
void tickle(Player& player, const Words&) {
    for (int taps = 0; taps < 10 && !monsters().empty(); ++taps) {
        std::vector<Ref<Object>> prey;
        for (Object* one : monsters()) prey.emplace_back(one);
        tapAfterAWalk(player, std::ranges::min(monsters(), {}, distanceOf)->worldPosition() + Vec2{0, 0.5f});
        if (player.runUntil([&] { return std::ranges::count(prey, Ref<Object>()) > 0; }, 5)) return;
    }
    fail(monsters().empty() ? "there is no monster" : "they all got away");
}

void tickleAll(Player& player, const Words& words) {
    do tickle(player, words);
    while (!monsters().empty());
}

void summon(Player& player, const Words& words) {
    if (!player.runUntil([&] { return arena().match.isReady(whole(words[0])); }, 15)) fail("the card isn't ready");
    Step::take(player, {"tap", "ObjCard" + words[0] + "/btn_Summon"});
    const auto height = [](const Object* one) { return one->worldPosition().y; };
    const float lane = monsters().empty() ? 2 : std::ranges::max(monsters(), {}, height)->worldPosition().x;
    Step::take(player, {"tap", "DropButtons" + std::to_string(std::lround(lane / 2) + 1)});
}

void gatherAll(Player& player, const Words&) {
    const Ref<Road30004> forest = hub().MM->_road30004;
    std::vector<Ref<Object>> mushrooms;
    for (const auto& thing : forest->wildlife->children()) mushrooms.emplace_back(*thing);
    for (std::size_t left = mushrooms.size(); left > 0; --left) {
        std::erase_if(mushrooms, [](auto& one) { return !one || !one->shown(); });
        if (mushrooms.empty()) return;
        const auto nearest = std::ranges::min_element(mushrooms, {}, [](auto& one) { return distanceOf(one.get()); });
        walkTo(player, Cell::at((*nearest)->worldPosition()));
        mushrooms.erase(nearest);
    }
}

void strolls(Player& player, const Words& words) {
    const Object& figure = findShown(words[0]);
    const Vec2 from = figure.worldPosition();
    if (!player.runUntil([&] { return (figure.worldPosition() - from).length() > 1; }, 30))
        fail("it stays where it is");
}

const Step steps[]{{"tickle all", 0, tickleAll},
                   {"tickle", 0, tickle},
                   {"summon", 1, summon},
                   {"gather all", 0, gatherAll},
                   {"strolls", 1, strolls}};

}  // namespace
