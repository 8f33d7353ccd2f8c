/*
 * Flies the player's bird, dresses it and lets it hop at rest. Others send it off with
 * StartPetMove or flyTo, both of which end in PetMovePath. The numbers in anim describe the pose;
 * tick compares them with its own copy to know how long the pose has lasted.
 */
#include "world/player/isBird_Action.h"

#include "data/save/DataManager.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "hub/ControllCenter.h"
#include "world/player/isPlayerState.h"

void isBird_Action::bind(Binder& b) {
    BirdFigure::bind(b);
    walker->offset = {0, 2.2f};
    walker->speed = 5;
    // Each cell on the way starts the count for the next hop anew.
    walker->onCell = [this](int) { posed = 0; };
    rest();
    // As a manual choice, so that the saved bird is worn and none is drawn by chance.
    BirdCosSetting(true);
}

void isBird_Action::BirdCosSetting(bool manual) {
    // A reference into the save data: drawing a bird below changes what save then writes.
    int& worn = saved().Characterdata.Cos_isBird;
    const auto& owned = saved().Characterdata.Cos_GetBird;
    if (saved().Settingdata.Setting_RandomBird && !manual && !owned.empty()) {
        worn = owned[dice().below(static_cast<int>(owned.size()))];
        save(saved().Characterdata);
    }
    wear(worn);
    layer("hud").find("Img_WornBird")->get<Image>().show("BirdSprite", worn);
}

std::vector<PictureHandle> isBird_Action::AnimImgList() const { return {frames.begin() + 1, frames.begin() + 5}; }

void isBird_Action::rest() {
    anim->vAxisRaw = -1;
    anim->DownSpeed = 0;
}

// At rest it hops every ten seconds. A hop is over by itself, also when a scene asked for it.
void isBird_Action::tick() {
    if (BirdStop) walker->stop();
    if (const AnimationNumbers& now = *anim; now != pose) {
        pose = now;
        posed = 0;
    }
    posed += scene().clock.delta();
    if (pose.vAxisRaw != -1) return;
    // This changes anim, not the copy in pose. The next tick notices the difference and sets posed
    // to 0, so the 0.63 seconds count from the hop.
    if (pose.DownSpeed == 0 && posed >= 10) anim->DownSpeed = 1;
    if (pose.DownSpeed == 1 && posed >= 0.63) anim->DownSpeed = 0;
}

// A hidden or stopped bird ignores the call. flyTo makes no such check.
void isBird_Action::StartPetMove(Path path) {
    if (object().shown() && !BirdStop) start(PetMovePath(std::move(path)));
}

void isBird_Action::StopPetMove() {
    walker->stop();
    rest();
}

Routine isBird_Action::flyTo(Cell cell) { return PetMovePath(findPath(walker->cell(), cell, birdWays)); }

void isBird_Action::joinPlayer() {
    StopPetMove();
    // With the offset of 2.2, a player at (3, 1) gets the bird at (3, 3.2).
    object().setWorldPosition(hub().Player_isMe->object().worldPosition() + walker->offset);
}

Routine isBird_Action::PetMovePath(Path path) {
    // Only an arrival brings the rest pose. A walk that was cut short leaves it to whoever stopped
    // it, as StopPetMove does.
    if (co_await walker->walk(std::move(path))) rest();
}
