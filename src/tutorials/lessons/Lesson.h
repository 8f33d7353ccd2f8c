#pragma once

#include "data/save/DataManager.h"
#include "hub/Guide.h"
#include "quests/GuideBubbles.h"
#include "tutorials/Script.h"

inline const TutorialData& seen() { return saved().Tutodata; }
inline TutorialData& markSeen() { return change(saved().Tutodata); }

// The first flag is set when the bird has asked for something, the second when that is done.
inline bool underWay(const auto& lesson) { return lesson[0] && !lesson[1]; }

inline void askTo(Advice task) { hub().guides->QuestSetting(task); }

Vec2 middleOfTheRoom();  // where each day begins; every home keeps it clear

// The bird has the floor until the scene ends: the player stands still, and the head-up display is out of the way.
enum class PlayerStands { WhereTheyAre, MidRoom };
void birdTakesTheFloor(PlayerStands where = PlayerStands::WhereTheyAre);

// Says yes, for the listener that begins it.
inline bool teach(Routine lesson) {
    stage().play(std::move(lesson));
    return true;
}

// Out of the black, which hides that everybody has been put in place
Routine curtainUp();

// Each says whether a lesson takes it from here.
bool hearOfPets(Event event, int number);
bool hearOfMornings(Event event, int number);
bool hearOfOutings(Event event, int number);

// What the end of the game interrupted, if anything
bool resumePetLesson();
bool resumeNewRunStory();

Routine Cor_Item();
