#pragma once

#include "data/save/DataManager.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Rewards.h"
#include "hub/start/NewGame.h"
#include "phone/messages/FollowUps.h"
#include "phone/messages/Messages.h"
#include "quests/QuestDay.h"
#include "tutorials/opening/Tutorial0.h"
#include "tutorials/prologue/Prologue.h"

// Makes a first start into the game of somebody who has been through the opening, the prologue and the bird's
// lessons.
inline void settleIn() {
    NewGameSetting();
    setBasicFurniture(1);
    endPrologue();
    // The food of Dad's parcel. What his tickets drew is up to the dice, so stories set the wardrobe they need.
    for (const Reward& gift : followUpOf(Friend::Dad, 0, 86).rewards)
        if (gift.kind == RewardKind::Food) keep(gift);
    stampQuestDay();

    TutorialData& seen = change(saved().Tutodata);
    seen.StartDone = true;
    for (auto* lesson : {&seen.Tuto6_MoveHouse, &seen.Tuto7_PetDraw, &seen.Tuto8_PetWaer, &seen.Tuto9_Petfeed,
                         &seen.Tuto_FoodRecipe, &seen.Tuto_SpecUp, &seen.Tuto11_GradeGet, &seen.Tuto_Quest})
        lesson->fill(true);
    seen.Tuto10_PetCosWear.fill(true);
    seen.Tuto_club.fill(true);
    seen.Tuto_Potion = seen.Tuto_Weapon = seen.Tuto_Item = seen.Tuto_Univ = seen.StoryTuto_FirstReg = true;
    if (hub().Tuto0) hub().Tuto0->destroy();
}
