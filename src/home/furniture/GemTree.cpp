/*
 * Lets a tree ripen with saved play time and pays out gems and money when it is harvested. A tap
 * and the routine that looks once a second both end in CheckTree, which starts the ripening over
 * by setting TreeTime to 0.
 */
#include "home/furniture/GemTree.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/world/Sprite.h"
#include "engine/world/Tappable.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Telling.h"
#include "life/clock/Timers.h"
#include "ui/scenes/CStringAni.h"

namespace {

int secondsToGo() { return gemTreeRipe - saved().PlayTimedata.TreeTime; }

}  // namespace

void GemTree::bind(Binder& b) {
    b("myImg", myImg);
    object().add<Tappable>().onTap = [this] { CheckTree(); };
}

void GemTree::showRipeness() { myImg->show("GemTree", secondsToGo() > 0 ? 0 : 3); }

Routine GemTree::AutoHarvestCheck() {
    constexpr int ripeTree = 91;
    for (;;) {
        showRipeness();
        const bool wasRipe = secondsToGo() <= 0;  // so that the gems are seen for a second
        co_await seconds(1);
        // Harvests only if the tree was ripe both before and after the wait. A tap in between
        // resets the time, so the tree isn't harvested twice; during a tutorial it is left to the
        // player.
        if (CStringAni::NowTuto || !wasRipe || secondsToGo() > 0) continue;
        bubble(Bubble::AtHome, ripeTree, T::S(318));  // “The gems from your garden tree are yours!”
        CheckTree();
    }
}

void GemTree::CheckTree() {
    constexpr int gems = 3, money = 10'000, pieces = 3;
    // “Ready in {0} min {1} s.”
    if (const int left = secondsToGo(); left > 0) return refuse(format(T::S(317), left / 60, left % 60));
    // With 125 seconds to go, the refusal above says 2 min 5 s and this line isn't reached.
    change(saved().PlayTimedata).TreeTime = 0;
    showRipeness();
    giveGems(gems, object(), pieces);
    giveMoney(money, object(), pieces);
}
