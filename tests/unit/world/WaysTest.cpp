#include <gtest/gtest.h>

#include <set>

#include "GameTest.h"
#include "engine/base/Random.h"
#include "engine/drawing/Camera.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Contacts.h"
#include "engine/world/Tappable.h"
#include "hub/ControllCenter.h"
#include "hub/Game.h"
#include "npc/EmtyNPC.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"
#include "world/travel/Trigger.h"
#include "world/travel/WayIn.h"

namespace {

template <class Visit>
void visitShown(Object& object, const Visit& visit) {
    if (!object.shown()) return;
    visit(object);
    for (auto& child : object.children()) visitShown(*child, visit);
}

struct WaysTest : GameTest {
    // The zones of a place that pictures lead to, and those that need one
    std::set<const Object*> led, zones;

    static std::vector<const Object*> zonesAt(Vec2 place) {
        std::vector<const Object*> found;
        for (const Collider* one : contacts().shown())
            if (one->trigger && one->touchable && one->object().layer != Layer::NPC &&
                one->area().overlaps({place, {}, 0.4f}))
                found.push_back(&one->object());
        return found;
    }

    // Where the player sets off to after a tap on the middle of that ground
    static std::optional<Vec2> goalOfTap(const Collider& thing) {
        GameManager::GM_->StopCor();
        contacts().tap(thing.area().middle);
        const Object& mark = *layer("world").find("target");
        return mark.shown() ? std::optional(mark.worldPosition()) : std::nullopt;
    }

    void tapEverything(Object& part, Vec2 start) {
        std::vector<Object*> pictures, people;
        visitShown(part, [&](Object& one) {
            if (one.component<WayIn>()) pictures.push_back(&one);
            if (one.component<Trigger>() && one.layer == Layer::Door) zones.insert(&one);
            if (auto* person = one.component<EmtyNPC>(); person && person->myCollider->touchable)
                people.push_back(&one);
        });
        hub().Player_isMe->object().setWorldPosition(start);
        for (Object* one : pictures) {
            const auto goal = goalOfTap(one->get<Collider>());
            if (one->name == "sight") {
                EXPECT_TRUE(goal) << "nobody gets to see " << one->path();
                continue;
            }
            const auto there = goal ? zonesAt(*goal) : std::vector<const Object*>();
            EXPECT_FALSE(there.empty()) << one->path() << " at " << one->worldPosition().x << " "
                                        << one->worldPosition().y << " leads nowhere";
            led.insert(there.begin(), there.end());
        }
        for (Object* one : people) {
            const auto goal = goalOfTap(one->find("body")->get<Collider>());
            const std::string who =
                fmt::format("{} at {} {}", one->name, one->worldPosition().x, one->worldPosition().y);
            EXPECT_TRUE(goal) << "nobody gets to " << who;
            EXPECT_NE(Cell::at(goal.value_or(Vec2{})), Cell::at(one->worldPosition()))
                << "the player stands on " << who;
            if (goal && one->get<EmtyNPC>().CollStop)
                for (const Object* zone : zonesAt(*goal)) led.insert(zone);
        }
    }
};

TEST_F(WaysTest, WhateverIsDrawnForAZoneLeadsThere) {
    for (const char* name : {"10000_Village", "10002_Park", "10003_Port", "20000_University", "30000_ChickenHome",
                             "30001_Home", "30004_Road", "30016_Road", "30018_Road", "5004_Exam"}) {
        SCOPED_TRACE(name);
        led.clear(), zones.clear();
        Place& place = *hub().MM->obtain(name);
        const Vec2 start = place.spot("Start");
        hub().MM->show(place, start);
        tapEverything(place.object(), start);
        if (Object* examRoom = place.object().find("RoomList0")) examRoom->hide();  // the clubs meet in the others
        for (auto& room : place.object().children()) {
            if (!room->name.starts_with("Inside_") && !room->name.starts_with("RoomList")) continue;
            SCOPED_TRACE(room->name);
            room->show();
            const Object* inside = room->find("Start_Inside");
            tapEverything(*room, inside ? inside->worldPosition() : start);
            room->hide();
        }
        for (const Object* zone : zones)
            EXPECT_TRUE(led.contains(zone))
                << "no picture leads to the zone at " << zone->worldPosition().x << " " << zone->worldPosition().y;
    }
}

// In and out of the shops and across their thresholds, with a change of mind on the way: one always gets back to the
// street, and then all doors are closed.
TEST_F(WaysTest, NobodyIsLockedInOrOut) {
    hub().MM->VillageCheck(PlaceId::MainStreet);
    run(5);
    const Place& street = *hub().MM->NowPlace_;
    const Object& player = hub().Player_isMe->object();
    visitShown(street.object(), [](Object& one) {  // nobody stops the player, and no way leads out of the street
        if (auto* person = one.component<EmtyNPC>()) person->setContact(false);
        if (one.component<Trigger>() && one.layer == Layer::Door) one.hide();
    });
    const auto openRoom = [&] {
        const auto& all = street.object().children();
        const auto open =
            std::ranges::find_if(all, [](auto& one) { return one->name.starts_with("Inside_") && one->shown(); });
        return open == all.end() ? std::string() : (*open)->name;
    };
    const auto tap = [](Vec2 place) {
        canvas().touch.toWorld({.kind = Pointer::Down, .at = camera().toPixels(place)});
    };
    for (int walk = 0; walk < 40; ++walk) {
        SCOPED_TRACE(walk);
        dice().seed(walk);
        for (int taps = 0; taps < 8; ++taps) {
            const Vec2 goal = player.worldPosition() + Vec2{dice().real(-6, 6), dice().real(-8, 8)};
            tap(goal);
            run(dice().real(0.2f, 2.5f));
        }
        for (int back = 0; back < 3; ++back) {
            GameManager::GM_->walkTo(street.cell("Start"));
            run(12);
        }
        ASSERT_EQ(hub().MM->NowPlace_->Num_Room, PlaceId::MainStreet);
        ASSERT_EQ(player.worldPosition(), street.spot("Start"));
        ASSERT_EQ(openRoom(), "");
    }
}

}  // namespace
