#include "world/player/CameraController.h"

#include "engine/drawing/Camera.h"
#include "hub/ControllCenter.h"
#include "hub/floor/OpenWindow.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"

namespace {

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

// Of the jobs 0 to 13. The eleventh has none and shows what was shown before.
constexpr std::array<std::optional<Vec2>, 14> workplaces{
    {Vec2{4, 1}, Vec2{-5.5f, 2}, Vec2{8, 2.5f}, Vec2{3.5f, 0}, Vec2{3.25f, -1.5f}, Vec2{1.5f, -3.5f}, Vec2{3.3f, 0},
     Vec2{3.5f, 0.5f}, Vec2{7.3f, 2}, Vec2{6, 2}, Vec2{3.5f, 0.5f}, std::nullopt, Vec2{-7.5f, 0}, Vec2{-5.5f, 0.25f}}};

}  // namespace

void CameraController::CameraPosSetting(int view) {
    if (view >= 0 && view < static_cast<int>(views.size())) CameraPosVec(views[view].x, views[view].y);
}

void CameraController::AlbaCameraSetting(int job) {
    const bool known = job >= 0 && job < static_cast<int>(workplaces.size());
    const Vec2 place = known ? workplaces[job].value_or(last) : last;
    CameraPosVec(place.x, place.y);
}

void CameraController::CameraPosVec(float x, float y) { camera().position = last = {x, y}; }

void CameraController::lateTick() {
    camera().followed = GameManager::CameraStop || OpenWindow::any() ? nullptr : &hub().Player_isMe->object();
}
