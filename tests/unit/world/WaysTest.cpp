/*
 * Tests where the player goes after a tap on the world. Most tests show a place, put the player
 * somewhere, tap a spot through goalOfTap and compare the goal with the zones, people or walls
 * around it. The spots are taken from what is really drawn in front, so sorting and covering of
 * pictures matter as much as the ways. Several tests count what they tapped, so that they can't
 * pass by finding nothing to tap.
 */
#include <gtest/gtest.h>

#include <set>

#include "GameTest.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "engine/base/Random.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/SortGroup.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Contacts.h"
#include "engine/world/Lookout.h"
#include "engine/world/Sprite.h"
#include "engine/world/SpriteArea.h"
#include "engine/world/Tappable.h"
#include "engine/world/TileMap.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "hub/Game.h"
#include "npc/EmtyNPC.h"
#include "university/clubs/ClubControll.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerPet.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/CarMove.h"
#include "world/scenery/HouseShell.h"
#include "world/scenery/Lake.h"
#include "world/scenery/ShopRoom.h"
#include "world/scenery/Standpoint.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"
#include "world/travel/Trigger.h"
#include "world/travel/WayIn.h"

namespace {

template <class Visit>
void visitShown(Object& object, const Visit& visit) {
    // The visitor gets an object it may change. It is called after this test, so it sees only
    // shown objects, parents before their children.
    if (!object.shown()) return;
    visit(object);
    for (auto& child : object.children()) visitShown(*child, visit);
}

struct WaysTest : GameTest {
    // The zones of a place that pictures lead to, and those that need one
    std::set<const Object*> led, zones;

    static std::vector<const Object*> zonesAt(Vec2 place) {
        std::vector<const Object*> found;
        // Colliders on the NPC layer count only if they have an offset. Without one they aren't
        // taken as zones. The place has a margin of 0.4, so standing close to the edge is enough.
        for (const Collider* one : contacts().shown())
            if (one->trigger && one->touchable && (one->object().layer != Layer::NPC || one->offset != Vec2{}) &&
                one->area().overlaps({place, {}, 0.4f}))
                found.push_back(&one->object());
        return found;
    }

    // Where the player sets off to after a tap there
    std::optional<Vec2> goalOfTap(Vec2 spot) {
        constexpr double betweenTaps = 0.12;
        // Game time passes before the tap, not after it, so the mark is read before anything can
        // move on. Whoever needs the scene to stand still between looking and tapping can't use
        // this method.
        run(betweenTaps);
        canvas().touch.toWorld(spot);
        const Object& mark = *layer("world").find("target");
        const auto goal = mark.shown() ? std::optional(mark.worldPosition()) : std::nullopt;
        // Comes after the mark has been read, as the mark belongs to the walk that is stopped
        // here.
        GameManager::GM_->StopCor();
        return goal;
    }

    static void addPet(Cell cell) {
        PetList::PetDataDic["pet"].Code = "pet";
        Object& pet = hub().MM->NowRoom_->object().add("Pet");
        pet.setWorldPosition(cell.middle());
        pet.add<isPlayerPet>().PetFirstSetting("pet");
    }

    static bool isSeen(Vec2 spot, const Graphic& graphic) {
        const auto front = seenAt(layer("world"), spot);
        // Compares the objects themselves, so a second sprite with the same picture doesn't count.
        return front && front->graphic == &graphic;
    }

    // All over a thing, also near its corners, as far as the screen shows it there
    static std::vector<Vec2> spotsOn(const Object& thing) {
        auto* sprite = thing.component<Sprite>();
        const auto picture = sprite ? pictures().at(sprite->shownAddress()) : nullptr;
        // A sprite whose picture can't be found gives no spots. Without a sprite the collider
        // stands in for the picture further down.
        if (sprite && !picture) return {};
        const Rect seen = sprite ? areaOf(*sprite, *picture) : Rect{};
        // The area is kept as a middle and half a size. A picture 4 wide at scale 1 has a half of
        // 2, so the factor -0.8 below taps 1.6 left of its middle.
        const Area area =
            sprite ? Area{thing.toWorld() * seen.middle, seen.size * thing.scale() / 2} : thing.get<Collider>().area();
        const auto isCovered = [&](Vec2 spot) {  // by something that stands elsewhere, or that one only walks up to
            // Needed for things without a sprite. Those with one are held against isSeen below,
            // which is stricter.
            const auto front = sprite ? std::nullopt : seenAt(layer("world"), spot);
            // A standing picture whose feet are inside the area belongs to the thing and may be
            // tapped. One with its feet elsewhere merely hides it.
            if (front && front->level == SortLevel::Standing && !area.overlaps({{spot.x, front->feet}, {}, 0.1f}))
                return true;
            return std::ranges::any_of(contacts().shown(), [&](const Collider* one) {
                return one->object().name == "sight" && one->area().overlaps({spot, {}, 0.01f});
            });
        };
        std::vector<Vec2> spots;
        // Up to 25 spots, the middle first. They stop at 0.8 of the half size, so the very edge
        // isn't tapped.
        for (const float x : {0.f, -0.8f, 0.8f, -0.4f, 0.4f})
            for (const float y : {0.f, -0.8f, 0.8f, -0.4f, 0.4f})
                if (const Vec2 spot = area.middle + area.half * Vec2{x, y};
                    !isCovered(spot) && (!sprite || isSeen(spot, *sprite)))
                    spots.push_back(spot);
        return spots;
    }

    // And all over the house or signpost that stands in its ground
    static std::vector<Vec2> spotsAround(const Object& wayIn, Object& part) {
        std::vector<Vec2> spots = spotsOn(wayIn);
        const auto* level = wayIn.component<SortGroup>();
        // A way in with a picture of its own, or one sorted below standing things, is tapped on
        // its own area alone.
        if (wayIn.component<Sprite>() || (level && level->level < SortLevel::Standing)) return spots;  // or a road
        const Area ground = wayIn.get<Collider>().area();
        visitShown(part, [&](Object& one) {
            const auto* sprite = one.component<Sprite>();
            // Other ways in are left out, since tapEverything taps them for themselves.
            const auto picture = sprite && !one.component<WayIn>() ? pictures().at(sprite->shownAddress()) : nullptr;
            // A picture belongs to this way in if the middle of what it draws lies over the
            // ground. Its feet alone don't decide.
            if (!picture || !ground.overlaps({one.toWorld() * areaOf(*sprite, *picture).middle, {}, 0.01f})) return;
            const auto more = spotsOn(one);
            spots.insert(spots.end(), more.begin(), more.end());
        });
        return spots;
    }

    // Before a counter: whoever taps floor that one can stand on wants to stand there.
    void expectFreeFloor(const Object& wayIn) {
        const auto* level = wayIn.component<SortGroup>();
        // The opposite choice to spotsAround: only ways in without a picture that are sorted below
        // standing things have floor that could be taken.
        if (wayIn.component<Sprite>() || !level || level->level >= SortLevel::Standing) return;
        const Area ground = wayIn.get<Collider>().area();
        // The cells under the two corners of the area bound the loop. Cells that merely touch the
        // box are sorted out by the overlap below.
        const Cell start = Cell::at(hub().Player_isMe->object().worldPosition()),
                   low = Cell::at(ground.middle - ground.half), high = Cell::at(ground.middle + ground.half);
        for (int y = low.y; y <= high.y; ++y)
            for (int x = low.x; x <= high.x; ++x) {
                const Vec2 spot = Cell{x, y}.middle();
                // Free floor is a cell outside all zones to which a path leads from where the
                // player stands now, so the player must be placed before this is called.
                const bool isFloor = zonesAt(spot).empty() && !findPath(start, {x, y}, playerWays).empty();
                if (!isFloor || !ground.overlaps({spot, {}, 0.01f})) continue;
                // The goal must be the middle of the tapped cell itself, not just a place close to
                // it.
                EXPECT_EQ(goalOfTap(spot), spot) << wayIn.path() << " takes the floor at " << x << " " << y;
            }
    }

    // Where to stand just inside a shop: its inner spot if it has one, otherwise the cell above
    // the door. Without that spot the lowest row of the map must hold a d, as the search ends
    // there.
    static Vec2 behindDoor(Object& room) {
        if (const Object* inside = room.find("Start_Inside")) return inside->worldPosition();
        const Object& map = *room.find("map");
        const auto& tiles = map.get<TileMap>();
        int door = 0;
        while (tiles.sign(door, 0) != 'd') ++door;
        return map.worldPosition() + Vec2(door, 1);
    }

    // What lies behind an open room can't be tapped through it.
    void expectToStayIn(Object& room) {
        const Object& map = *room.find("map");
        const Vec2 size = map.get<TileMap>().size();
        const auto isInside = [&](Vec2 place) {
            const Vec2 cell = place - map.worldPosition();
            // Tiles lie around whole numbers, so 0.6 rounds to tile 1 and 0.4 to tile 0. A sign of
            // 0 means that there is no tile.
            return map.get<TileMap>().sign(std::lround(cell.x), std::lround(cell.y)) != 0;
        };
        // Starts at 0.1 and goes on by 0.5, so 0.1, 0.6, 1.1: two taps to a tile each way, none of
        // them on the line between two tiles.
        for (float x = 0.1f; x < size.x; x += 0.5f)
            for (float y = 0.1f; y < size.y; y += 0.5f) {
                const Vec2 spot = map.worldPosition() + Vec2{x, y};
                if (!isInside(spot)) continue;
                // A tap without a goal is fine here. Only one that leads out of the room fails.
                if (const auto goal = goalOfTap(spot))
                    EXPECT_TRUE(isInside(*goal))
                        << "a tap at " << spot.x << " " << spot.y << " leads out to " << goal->x << " " << goal->y;
            }
    }

    // Somebody who stands before the thing
    static bool isMet(std::optional<Vec2> goal) { return goal && contacts().anyWithin(*goal, 1.2f, Layer::NPC); }

    // The top of somebody's hair
    static Vec2 crownOf(const Object& person) {
        // The front picture may be a part of the person, such as a child object, so this climbs
        // from it through the parents until it meets the person or runs out.
        const auto isThere = [&](Vec2 spot) {
            const auto front = seenAt(layer("world"), spot);
            const Object* one = front ? &front->graphic->object() : nullptr;
            while (one && one != &person) one = one->parent();
            return one;
        };
        constexpr Vec2 step{0, 0.1f};
        // Climbs from one unit above the feet in steps of a tenth while the person is still in
        // front. If they are last seen at 1.6, the result is about 1.5, one step lower. Anything
        // that covers them ends the climb early.
        Vec2 spot = person.worldPosition() + Vec2{0, 1};
        while (isThere(spot + step)) spot = spot + step;
        return spot - step;  // people breathe
    }

    // From the door, and from all around where one can stand
    static std::vector<Vec2> whenceToMeet(const Object& person, Vec2 start) {
        // The start is always among them. The four sides join only if they lie outside all zones
        // and can be walked to, so fewer than five places are normal.
        std::vector<Vec2> all{start};
        for (const Vec2 away : {Vec2{-4, 0}, Vec2{4, 0}, Vec2{0, 3}, Vec2{0, -4}})
            if (const Vec2 side = Cell::at(person.worldPosition() + away).middle();
                zonesAt(side).empty() && !findPath(Cell::at(start), Cell::at(side), playerWays).empty())
                all.push_back(side);
        return all;
    }

    void expectToMeet(Object& person, Vec2 crown) {
        const Vec2 start = hub().Player_isMe->object().worldPosition(), place = person.worldPosition();
        // So close to somebody a tap needn't lead to a walk, and no goal would be no mistake.
        if ((place - start).length() < 1.5f) return;  // the player is there already
        const std::string who = fmt::format("{} at {} {} from {} {}", person.name, place.x, place.y, start.x, start.y);
        const auto goal = goalOfTap(place + Vec2{0, 0.75f});
        // ASSERT_TRUE leaves this method only. The caller goes on with the next place or person.
        ASSERT_TRUE(goal) << "nobody gets to " << who;
        // Hair and body must lead to the same goal. The crown was measured before the player was
        // moved about, so it has to be handed in.
        EXPECT_EQ(goalOfTap(crown), goal) << "the hair of " << who << " at " << crown.y << " isn't theirs";
        EXPECT_NE(Cell::at(*goal), Cell::at(place)) << "the player stands on " << who;
        // Whoever has CollStop set may stand at a zone. Being sent to them counts as being led to
        // that zone.
        if (person.get<EmtyNPC>().CollStop)
            for (const Object* zone : zonesAt(*goal)) led.insert(zone);
    }

    // Taps all that is shown in a part and notes in led which zones the taps reach. The zones to
    // be reached are gathered in zones. Both sets grow from part to part of a place and are
    // compared by the test at the end, since the picture for a zone may be in another part.
    void tapEverything(Object& part, Vec2 start) {
        // Gathered first and tapped later: tapping lets game time pass, in which objects could
        // appear or vanish during the visit.
        std::vector<Object*> pictures, people;
        visitShown(part, [&](Object& one) {
            // Cars move while time passes and would cover now one thing and now another.
            if (one.component<CarMove>()) one.hide();
            if (one.component<WayIn>()) pictures.push_back(&one);
            if (one.component<Trigger>() && one.layer == Layer::Door) zones.insert(&one);
            if (!one.component<EmtyNPC>()) return;
            if (one.get<Tappable>().onTap) people.push_back(&one);
            else
                EXPECT_TRUE(one.parent()->find("front"))
                    << one.name << " in " << one.parent()->path() << " is deaf to taps";
        });
        hub().Player_isMe->object().setWorldPosition(start);
        for (Object* one : pictures) {
            // Something to look at needs a goal but no zone, so it is tapped once in its middle
            // and adds nothing to led.
            if (one->name == "sight") {
                EXPECT_TRUE(goalOfTap(one->get<Collider>().area().middle)) << "nobody gets to see " << one->path();
                continue;
            }
            // Comes before the player is moved for the people, as it measures paths from where the
            // player stands.
            expectFreeFloor(*one);
            for (const Vec2 spot : spotsAround(*one, part)) {
                const auto goal = goalOfTap(spot);
                if (isPlayerAt(spot)) continue;  // who breathes, and hides what was seen a moment ago
                const auto there = goal ? zonesAt(*goal) : std::vector<const Object*>();
                // A goal is good if it lies in a zone or close to somebody. No goal at all leaves
                // there empty and isn't met, so it fails too.
                EXPECT_FALSE(there.empty() && !isMet(goal))
                    << one->path() << " at " << one->worldPosition().x << " " << one->worldPosition().y
                    << ", tapped at " << spot.x << " " << spot.y << ", leads nowhere";
                led.insert(there.begin(), there.end());
            }
        }
        for (Object* one : people) {
            // Measured once, with the player still at the start. From the places below the player
            // could stand in front of the hair.
            const Vec2 crown = crownOf(*one);
            for (const Vec2 from : whenceToMeet(*one, start)) {
                hub().Player_isMe->object().setWorldPosition(from);
                expectToMeet(*one, crown);
            }
        }
        // People were met from many places. The next part and the tests after it expect the player
        // at the start.
        hub().Player_isMe->object().setWorldPosition(start);
    }
};

TEST_F(WaysTest, WhateverIsDrawnForAZoneLeadsThere) {
    for (const char* name : {"10000_Village", "10002_Park", "10003_Port", "20000_University", "30000_ChickenHome",
                             "30001_Home", "30004_Road", "30016_Road", "30018_Road", "5004_Exam"}) {
        SCOPED_TRACE(name);
        // Both sets hold plain pointers into the place of the round before, so they are emptied
        // before the next one is built.
        led.clear(), zones.clear();
        Place& place = *hub().MM->obtain(name);
        const Vec2 start = place.spot("Start");
        hub().MM->show(place, start);
        tapEverything(place.object(), start);
        if (auto* clubs = place.object().component<ClubControll>()) {
            clubs->NPCFirstSetting(ClubControll::Alchemy);
            clubs->NPCFirstSetting(ClubControll::Mystery);
            // Hidden so that the loop below can open the rooms one at a time, like the shops.
            place.object().find("RoomList2")->hide();
        }
        for (auto& room : place.object().children()) {
            if (!room->component<ShopRoom>() && !room->name.starts_with("RoomList")) continue;
            SCOPED_TRACE(room->name);
            room->show();
            // A shop is tapped from behind its own door, a hall from the start of the place.
            tapEverything(*room, room->component<ShopRoom>() ? behindDoor(*room) : start);
            if (room->component<ShopRoom>()) expectToStayIn(*room);
            // An open room would cover what lies behind it when the next one is tapped.
            room->hide();
        }
        // Only now, after all rooms, is it known which zones no picture led to.
        for (const Object* zone : zones)
            EXPECT_TRUE(led.contains(zone))
                << "no picture leads to the zone at " << zone->worldPosition().x << " " << zone->worldPosition().y;
    }
}

TEST_F(WaysTest, BetweenItsPostsAndRightBeforeItAStallIsMeant) {
    Place& farm = *hub().MM->obtain("30000_ChickenHome");
    hub().MM->show(farm, farm.spot("Start"));
    // Three spots in a row, 0.2 apart, and one 1.7 further down. All of them must lead to a zone,
    // though not necessarily to the same one.
    for (const Vec2 spot : {Vec2{8.85f, -7.9f}, {9.05f, -7.9f}, {9.25f, -7.9f}, {10, -9.6f}}) {
        const auto goal = goalOfTap(spot);
        EXPECT_FALSE(!goal || zonesAt(*goal).empty()) << "tapped at " << spot.x << " " << spot.y;
    }
}

TEST_F(WaysTest, WhoeverTapsARoofMeansTheHouse) {
    int roofs = 0;
    for (const char* name : {"10000_Village", "10003_Port", "30018_Road"}) {
        SCOPED_TRACE(name);
        Place& place = *hub().MM->obtain(name);
        hub().MM->show(place, place.spot("Start"));
        visitShown(place.object(), [&](const Object& house) {
            const auto* sprite = house.component<Sprite>();
            const Vec2 foot = house.worldPosition();
            // Houses too far to the left or right are left out, so a missing goal there says
            // nothing.
            const bool inReach = foot.x > -14 && foot.x < 31;
            if (!sprite || !sprite->shownAddress().starts_with("town/") || !inReach) return;
            for (const Vec2 spot : spotsOn(house)) {
                // Only spots more than 3 above the foot count as roof. With the foot at 2, a tap
                // at 5.5 must lead to a goal below 3, which is before the house and not behind it.
                const auto goal = spot.y > foot.y + 3 ? goalOfTap(spot) : std::nullopt;
                if (!goal) continue;
                ++roofs;
                EXPECT_LT(goal->y, foot.y + 1) << "tapped at " << spot.x << " " << spot.y;
            }
        });
    }
    // Taps without a goal are passed over silently, so this makes sure that enough were left to
    // mean something.
    EXPECT_GT(roofs, 50);
}

// And not on the other side of its wall
TEST_F(WaysTest, ThingsAtHomeAreMetFromBesideThem) {
    // Indoors is what one of the shelters of the present house covers. The list is asked for anew
    // each time, as the houses change in the loop.
    const auto isIndoors = [](Vec2 place) {
        return std::ranges::any_of(HouseShell::shelters(), [=](const Rect& room) { return room.contains(place); });
    };
    int things = 0;
    for (int house = 0; house < 25; ++house) {
        SCOPED_TRACE(house);
        saved().FurData.HouseLV = house;
        hub().MM->HouseFirstSetting();
        Place& home = *hub().MM->home;
        const Vec2 start = home.spot("Start_Room");
        constexpr int withTowers = 9;  // and trees before the walls
        for (const Rect& room : HouseShell::shelters())
            for (const Vec2 wall : {Vec2{room.left() - 0.3f, start.y}, {room.right() + 0.3f, start.y}}) {
                if (house >= withTowers || !room.contains(start)) continue;
                hub().Player_isMe->object().setWorldPosition(start);
                const auto goal = goalOfTap(wall);
                EXPECT_TRUE(!goal || isIndoors(*goal)) << "the wall at " << wall.x << " " << wall.y;
            }
        visitShown(home.object(), [&](const Object& thing) {
            auto* sprite = thing.component<Sprite>();
            const auto ink = sprite ? sprite->ink() : std::nullopt;
            // Taps the middle of what is really drawn, as a picture may have empty margins.
            // Without ink the feet merely fill in, and the thing is skipped below.
            const Vec2 feet = thing.worldPosition(), spot = ink ? thing.toWorld() * ink->middle : feet;
            const bool isFurniture = thing.component<WayIn>() || thing.parent()->component<GridControll>();
            // Furniture and ways in have goals of their own and are left out, as are things
            // outdoors and those hidden by others.
            if (!ink || isFurniture || !isIndoors(feet) || !isSeen(spot, *sprite)) return;
            // Put back for each thing, so that the result doesn't depend on which one was tapped
            // before.
            hub().Player_isMe->object().setWorldPosition(start);
            const auto goal = goalOfTap(spot);
            if (!goal) return;
            ++things;
            SCOPED_TRACE(
                fmt::format("{} at {} {}, met at {} {}", sprite->shownAddress(), feet.x, feet.y, goal->x, goal->y));
            EXPECT_TRUE(isIndoors(*goal));
        });
    }
    // Things without a goal aren't counted, so this fails if taps indoors mostly lead nowhere.
    EXPECT_GT(things, 200);
}

TEST_F(WaysTest, NobodyLeavesTheGardenForItsFence) {
    int fences = 0;
    for (int house = 0; house < 25; ++house) {
        SCOPED_TRACE(house);
        saved().FurData.HouseLV = house;
        hub().MM->HouseFirstSetting();
        const Place& home = *hub().MM->home;
        const float street = home.spot("BuildingGatePos").y;
        visitShown(home.object(), [&](const Object& fence) {
            const auto* tiles = fence.component<TileMap>();
            // The loop ends at once for objects without a tile map, so no test for null is needed
            // before it.
            for (int x = 0; tiles && x < tiles->size().x; ++x) {
                const Vec2 spot = fence.worldPosition() + Vec2(x, 0);
                // Only the lowest row of the map is looked at, and only tiles that aren't hidden
                // by something in front.
                if (!tiles->tile(x, 0).starts_with("tile/fence") || !isSeen(spot, *tiles)) continue;
                ++fences;
                hub().Player_isMe->object().setWorldPosition(home.spot("Start_Room"));
                const auto goal = goalOfTap(spot);
                // Positive if goal and street lie on the same side of the fence. With the street
                // at -12 and the fence at -8, a goal at -7 gives 1 * -4 = -4 and passes, while -9
                // gives -1 * -4 = 4 and fails. A goal right on the line gives 0 and passes.
                EXPECT_TRUE(!goal || (goal->y - spot.y) * (street - spot.y) <= 0) << "the fence at " << spot.x;
            }
        });
    }
    EXPECT_GT(fences, 200);
}

TEST_F(WaysTest, NoWallOrFenceLiesBetweenThePlayerAndWhatTheyTap) {
    struct Case {
        const char* what;
        int house;
        Vec2 from, tap, left, right;  // the ground that the player may stop on
    };
    // The cases name a house, a place to stand and a spot to tap. Left and right are the lower
    // left and the upper right corner of the allowed ground, edges included. In the first case the
    // tap is at a height of 5.6, but the goal may be at 3 at most.
    for (auto& [what, house, from, tap, left, right] :
         {Case{"a picture in the next room", 21, {12, 0}, {0.6f, 5.6f}, {-8, -3}, {1, 3}},
          {"flowers at the fence, before which a lamp stands", 9, {2, -2}, {10, -8}, {3, -8}, {12, -7}},
          {"the far end of a hedge", 3, {0, -2}, {-8, 3.6f}, {-7, -8}, {-5, 3}},
          {"between the stalks of sunflowers", 8, {-4, -2}, {-4.1f, -3.8f}, {-6, -7}, {-2, -5}},
          {"a poster in the hut on a terrace", 2, {0, 0}, {-4.7f, 5.3f}, {-5, -1}, {4, 3}},
          {"a side wall of that hut", 2, {0, 0}, {-5.6f, 6}, {-5, -1}, {4, 3}},
          {"the edge of that terrace", 2, {0, 0}, {-3, -7.9f}, {-8, -7}, {8, -5}},
          {"the terrace beside that hut", 2, {0, 0}, {-5.9f, 1.1f}, {-8, -7}, {-6, 3}},
          {"a hedge, from indoors", 13, {1, -1}, {-11, -3}, {-10, -8}, {-8, 0}}}) {
        SCOPED_TRACE(what);
        saved().FurData.HouseLV = house;
        hub().MM->HouseFirstSetting();
        hub().Player_isMe->object().setWorldPosition(from);
        const auto goal = goalOfTap(tap);
        // In the body of the test this ends all remaining cases too, as there is no goal to
        // compare.
        ASSERT_TRUE(goal);
        EXPECT_TRUE(goal->x >= left.x && goal->x <= right.x && goal->y >= left.y && goal->y <= right.y)
            << "goes to " << goal->x << " " << goal->y;
    }
}

TEST_F(WaysTest, APetBeforeTheKitchenIsMeant) {
    hub().MM->HouseFirstSetting();
    // The pet sits in the cell right beside the one where the cook would stand, so the two goals
    // can be told apart.
    const Cell cook = hub().MM->home->cell("BasinPos"), place{cook.x + 1, cook.y};
    hub().Player_isMe->object().setWorldPosition(hub().MM->home->spot("Start_Room"));
    run(0.2);
    addPet(place);
    // Drops a walk that may be under way, so that the mark seen below comes from the tap.
    GameManager::GM_->StopCor();
    // Tapped directly rather than through goalOfTap, which lets time pass first: the pet might
    // have walked off by then.
    canvas().touch.toWorld(place.middle() + Vec2{0, 0.6f});
    const Object& mark = *layer("world").find("target");
    ASSERT_TRUE(mark.shown());
    EXPECT_NE(Cell::at(mark.worldPosition()), cook);
}

TEST_F(WaysTest, WhereNoWayLeadsOneGoesNear) {
    Place& hometown = *hub().MM->obtain("30001_Home");
    hub().MM->show(hometown, hometown.spot("Start"));
    const Cell corner{19, -11};  // between a signpost, a tree and the way out
    // Makes sure that the corner is still cut off. If a way led there, the rest would prove
    // nothing.
    ASSERT_TRUE(findPath(hometown.cell("Start"), corner, playerWays).empty());
    const auto goal = goalOfTap(corner.middle());
    ASSERT_TRUE(goal);
    // The goal can't be the corner itself, but it has to lie less than 3 units from it.
    EXPECT_LT((*goal - corner.middle()).length(), 3);
}

TEST_F(WaysTest, WhoeverTapsTheGrassBesideAWaterStaysDry) {
    int cells = 0;
    for (const char* name : {"10002_Park", "10003_Port", "30004_Road", "30018_Road"}) {
        SCOPED_TRACE(name);
        Place& place = *hub().MM->obtain(name);
        const Vec2 start = place.spot("Start");
        hub().MM->show(place, start);
        std::vector<const Collider*> lakes;
        for (const Collider* one : contacts().shown())
            if (one->object().component<Lake>()) lakes.push_back(one);
        // Takes the cells one can walk to, which leaves out the water. What remains within the
        // area of a lake is the grass along its edge.
        for (const Cell cell : WaysFrom(Cell::at(start), playerWays).cells()) {
            const Vec2 spot = cell.middle();
            const auto front = seenAt(layer("world"), spot);
            const bool isBeside = std::ranges::any_of(
                lakes, [spot](const Collider* lake) { return lake->area().overlaps({spot, {}, 0.01f}); });
            // Left out are cells in a zone, which has a goal of its own, and cells behind
            // something standing, where the tap would mean that thing.
            if (!isBeside || !zonesAt(spot).empty() || (front && front->level >= SortLevel::Standing)) continue;
            ++cells;
            // Exactly the tapped cell: the water must not draw the player to another spot on its
            // shore.
            EXPECT_EQ(goalOfTap(spot), spot);
        }
    }
    EXPECT_GT(cells, 20);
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
    // Gives the name of the first open shop, or an empty string if all are closed, so that a
    // failure tells which one it was.
    const auto openRoom = [&] {
        const auto& all = street.object().children();
        const auto open =
            std::ranges::find_if(all, [](auto& one) { return one->name.starts_with("Inside_") && one->shown(); });
        return open == all.end() ? std::string() : (*open)->name;
    };
    const auto tap = [](Vec2 place) { canvas().touch.toWorld(place); };
    for (int walk = 0; walk < 40; ++walk) {
        SCOPED_TRACE(walk);
        // Seeded with the number of the walk, so a failing walk can be repeated from its trace
        // alone. The rest of the walk has to draw its numbers in a fixed order for this.
        dice().seed(walk);
        for (int taps = 0; taps < 8; ++taps) {
            // Relative to where the player is now, which may be indoors by then. Within braces the
            // two numbers are drawn from left to right, which keeps the walk repeatable.
            const Vec2 goal = player.worldPosition() + Vec2{dice().real(-6, 6), dice().real(-8, 8)};
            tap(goal);
            // Often too short to arrive, so the next tap breaks off the walk, at times in the
            // middle of a doorway.
            run(dice().real(0.2f, 2.5f));
        }
        // The way back is asked for three times with twelve seconds each, since the first call may
        // come while the player is still inside a shop.
        for (int back = 0; back < 3; ++back) {
            GameManager::GM_->walkTo(street.cell("Start"));
            run(12);
        }
        ASSERT_EQ(hub().MM->NowPlace_->Num_Room, PlaceId::MainStreet);
        // Compared exactly: the player has to arrive in the middle of the start cell, not just
        // near it.
        ASSERT_EQ(player.worldPosition(), street.spot("Start"));
        ASSERT_EQ(openRoom(), "");
    }
}

}  // namespace
