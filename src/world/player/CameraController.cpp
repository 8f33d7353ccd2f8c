#include "world/player/CameraController.h"

#include "engine/drawing/Camera.h"
#include "engine/scene/Clock.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Theme.h"
#include "hub/ControllCenter.h"
#include "hub/floor/OpenWindow.h"
#include "jobs/Job.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/HouseShell.h"
#include "world/travel/MapManager.h"

namespace {

constexpr int lectureRooms = 0, sportsHall = 12;
constexpr std::array<Vec2, 20> views{{
    {3.4f, -0.5f},    // 0: lecture rooms
    {0.4f, 0},        // 1: the parents' home
    {3, -1.5f},       // 2: their living room
    {3, -2.5f},       // 3: the station
    {0.5f, 0},        // 4: the title page
    {4.1f, 1.5f},     // 5 to 7: no scene looks there
    {5.5f, 0.5f},     //
    {-6.5f, 0.5f},    //
    {2, -7},          // 8 to 11: the graduation, by faculty
    {11, -3},         //
    {9, -7},          //
    {3, -7},          //
    {-3.35f, -0.5f},  // 12: the sports hall
    {4.1f, -0.5f},    // 13: the café of the ending
    {2, -11.5f},      // 14: the arena
    {-4, 4.5f},       // 15 to 19, of dates: the lawn
    {23, -13.5f},     // the pet centre
    {2, -2.5f},       // the corner shop
    {-3.5f, 2.5f},    // the concert
    {-24.5f, 3},      // the classroom
}};

// By job. The library has none and shows what was shown before.
constexpr auto workplaces = std::to_array<std::optional<Vec2>>(
    {Vec2{4, 1}, Vec2{-5.5f, 2}, Vec2{8, 2.5f}, Vec2{3.5f, 0}, Vec2{3.25f, -1.5f}, Vec2{1.5f, -3.5f}, Vec2{3.3f, 0},
     Vec2{3.5f, 0.5f}, Vec2{7.3f, 2}, Vec2{6, 2}, Vec2{3.5f, 0.5f}, std::nullopt, Vec2{-7.5f, 0}, Vec2{-5.5f, 0.25f}});
static_assert(workplaces.size() == Job::count);

// What the plan of the screen keeps for the interface at each edge, in cells
Sides keptFor(const char* what) {
    const Sides kept = theme().style(Box("kept", {what}), {}).pad;
    const float cells = canvas().frame().object().scale().y;
    return {kept.top * cells, kept.right * cells, kept.bottom * cells, kept.left * cells};
}

}  // namespace

void CameraController::CameraPosSetting(int view) {
    if (view < 0 || view >= static_cast<int>(views.size())) return;
    CameraPosVec(views[view].x, views[view].y);
    besideCard = view == lectureRooms || view == sportsHall;
}

void CameraController::AlbaCameraSetting(int job) {
    const bool known = job >= 0 && job < static_cast<int>(workplaces.size());
    const Vec2 place = known ? workplaces[job].value_or(last) : last;
    CameraPosVec(place.x, place.y);
    besideCard = true;
}

void CameraController::CameraPosVec(float x, float y) {
    camera().position = last = {x, y};
    besideCard = false;
}

// So that all that a phone shows lies left of the card where the window is wide enough, and the room above it and above
// what is said there. What a low screen can't show is the wallpaper.
Vec2 CameraController::clearOfCard() const {
    constexpr float phone = 13.5f, wall = 0.7f;
    const Vec2 seen = camera().view().size;
    const Sides kept = keptFor("work");
    const bool isBeside = canvas().widerThanTall() && seen.x >= phone + kept.right;
    const float aside = isBeside ? std::max(0.f, phone / 2 + kept.right - seen.x / 2) : 0;

    const Rect room = workroom();
    const float lowest = room.top() + kept.top - seen.y / 2, highest = room.bottom() - wall - kept.bottom + seen.y / 2;
    return {last.x + aside, std::min(std::max(last.y, lowest), highest)};
}

// Outdoors, and beside a small house, it is the ground around the middle of the view.
Rect CameraController::workroom() const {
    constexpr Vec2 ground{10, 12.6f};
    for (const Rect& room : HouseShell::shelters())
        if (room.contains(last) && room.size.x > ground.x) return room;
    return {last, ground};
}

// A storey that fits into what the buttons leave free stands in its middle. Along one that doesn't the view follows the
// player, but not beyond its walls.
Vec2 CameraController::viewAtHome() {
    const Vec2 feet = hub().Player_isMe->object().worldPosition(), seen = camera().view().size;
    const auto storey = HouseShell::storeyAt(feet);
    if (!storey) return feet;
    const Sides kept = keptFor("home");
    const Rect& walls = storey->outside;
    const auto along = [](float player, float first, float last, float aside) {
        return first > last ? (first + last) / 2 : std::clamp(player + aside, first, last);
    };
    const Vec2 half = seen / 2, aside = Vec2{kept.right - kept.left, kept.top - kept.bottom} / 2;
    return {along(feet.x, walls.left() - kept.left + half.x, walls.right() + kept.right - half.x, aside.x),
            along(feet.y, walls.bottom() - kept.bottom + half.y, walls.top() + kept.top - half.y, aside.y)};
}

void CameraController::lateTick() {
    constexpr float fast = 15, gentle = 4;  // the view changes at once on the stairs and at the door
    camera().followed = GameManager::CameraStop || OpenWindow::any() ? nullptr : &hub().Player_isMe->object();

    if (besideCard && GameManager::CameraStop) camera().position = clearOfCard();

    const bool isAtHome = hub().MM->home && hub().MM->NowPlace_ == hub().MM->home;
    camera().speed = isAtHome ? gentle : fast;
    camera().offset = isAtHome ? viewAtHome() - hub().Player_isMe->object().worldPosition() : Vec2{};
}
