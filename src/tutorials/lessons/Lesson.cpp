/*
 * Readies the stage for a lesson, and fades the black panel out over 1.5 seconds.
 */
#include "tutorials/lessons/Lesson.h"

#include "ui/scenes/ScreenFade.h"

Vec2 middleOfTheRoom() { return hub().MM->home->spot("Start_Room"); }

void birdTakesTheFloor(PlayerStands where) {
    stage().takePlayer();
    for (auto& part : {hub().UI_Top_All, hub().UI_Bot_All}) stage().hide(*part);
    // The spot belongs to home, so elsewhere MidRoom moves nobody.
    if (where == PlayerStands::MidRoom && hub().MM->NowPlace_ == hub().MM->home) you().at(middleOfTheRoom());
    birdAppears({0, 2});
    birdHops();
}

Routine curtainUp() { return hub().Panel_Black->fade({0, 0, 0}, {0, 0, 0, 0}, 1.5); }
