/*
 * Moves and draws the hamster in its cage. Left alone it breathes, shows its mood and strolls to
 * another spot, round and round; act breaks this off for one care, and BrethStartSetting takes it
 * up again. Both go through stop first, so that two routines don't fight over the same picture and
 * position. The growth stage in _hamstep picks the pictures and is read from the save only when
 * the idling starts.
 */
#include "pets/hamster/HamAction.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

using enum Hamster::Care;

namespace {

constexpr double slow = 0.3, quick = 0.1, frantic = 0.05;  // seconds a frame
constexpr int framesOfEach = 2;

// Indexed by _hamstep. The last field is the seconds a frame in the wheel, for the legs and the
// turning alike.
constexpr struct {
    const char *idle, *walk, *walkUp;
    double play;
} looks[]{{"BabyHam", "BabyHam", "BabyHam_walk_up", slow},
          {"KidHam", "KidHam_walk", "KidHam_walk_up", quick},
          {"TeenHam", "TeenHam_walk", "TeenHam_walk_up", frantic}};

// From the middle of the cage
constexpr std::array<Vec2, 5> Hampositions{{{-48, -20}, {-18, -6}, {0, -22}, {24, -10}, {50, -21}}};
// Indexed by Care, so the order counts.
constexpr Vec2 HamActivePos[]{{-66, -18}, {-4, 15}, {86, -2}, {-56, 8}};  // bowl, wheel, tub, and out of the way
constexpr std::array CleanPos{-30.f, 0.f, 30.f, 60.f};

}  // namespace

void HamAction::bind(Binder& b) {
    b("HamObject", HamObject);
    b("ImgHam", ImgHam);
    b("Bubble", bubble);
    b("img_Emotion", img_Emotion);
    b("ImgObjplay", ImgObjplay);
    b("ImgCleanTool", ImgCleanTool);
    b("text_hamNow", text_hamNow);
}

void HamAction::say(std::string words) { text_hamNow->set(std::move(words)); }

void HamAction::stop() {
    object().stopRoutines();
    stopTweens(*HamObject);
    stopTweens(*ImgCleanTool);
    // A cleaning that was cut short never reaches its own line that hides the tool.
    ImgCleanTool->hide();
    bubble->hide();
    ImgHam->show(looks[_hamstep].idle, 0);
}

void HamAction::BrethStartSetting() {
    // Must precede stop, which already shows the idle picture of this stage.
    _hamstep = Hamster::HamGrowCal(saved().HamData);
    stop();
    HamObject->setPosition(dice().oneOf(Hampositions));
    start(Cor_Breath());
}

void HamAction::EmotionSetting() {
    const Hamster::Mood mood = Hamster::moodOf(saved().HamData);
    bubble->show();
    img_Emotion->show("IconSprite", mood.icon);
    // Words 387 to 389, one for each row of looks.
    say(format(T::S(mood.sentence), T::W(387 + _hamstep)));
}

Routine HamAction::Cor_Breath() {
    constexpr int breaths = 17;
    const auto& look = looks[_hamstep];
    while (true) {
        EmotionSetting();
        // Seventeen frames of 0.3 seconds are about five seconds of rest before the next walk.
        for (int frame = 0; frame < breaths; ++frame) {
            ImgHam->show(look.idle, frame % framesOfEach);
            co_await seconds(slow);
        }
        const Vec2 here = HamObject->position();
        // Starts out equal to here, so that the loop draws at least once and goes on until the
        // spot is a different one.
        Vec2 there = here;
        while ((there - here).length() <= 0.1f) there = dice().oneOf(Hampositions);
        bubble->hide();
        ImgHam->object().setScale({there.x > here.x ? -1.f : 1.f, 1});
        // First sideways at the old height, then up or down, so the climbing picture is used only
        // for the second part.
        co_await MoveWithWalk({there.x, here.y}, look.walk);
        co_await MoveWithWalk(there, there.y > here.y ? look.walkUp : look.walk);
    }
}

Routine HamAction::MoveWithWalk(Vec2 to, const char* family) {
    constexpr float moveSpeed = 15;
    // fidget has no end of its own, so the legs are stopped by hand once the tween has arrived. A
    // way of 30 units takes two seconds.
    Running legs = start(fidget({family}, slow, false));
    co_await tween(*HamObject).position(to, (to - HamObject->position()).length() / moveSpeed);
    legs.stop();
}

void HamAction::act(Hamster::Care care, int score) {
    const auto& look = looks[_hamstep];
    // Only eating and washing pass this on; a disliked one makes the hamster jump about the cage
    // instead of staying in its place.
    const bool hops = score == Hamster::disliked;
    stop();
    HamObject->setPosition(HamActivePos[care]);
    ImgHam->object().setScale(1);
    if (care == Eat) start(fidget({look.idle}, quick, hops));
    if (care == Wash) start(fidget({look.walk, look.walkUp}, frantic, hops));
    if (care == Clean) start(Cor_JustClean());
    if (care != Play) return;
    start(fidget({look.walk}, look.play, false));
    start(turnWheel(look.play));
}

Routine HamAction::fidget(std::vector<const char*> families, double interval, bool hops) {
    for (int frame = 0;; ++frame) {
        // Shows both frames of one family before the next: with two families, frames 0 and 1 are
        // of the first, 2 and 3 of the second, and 4 is of the first again.
        ImgHam->show(families[frame / framesOfEach % families.size()], frame % framesOfEach);
        co_await seconds(interval);
        if (hops) HamObject->setPosition(dice().oneOf(Hampositions));
    }
}

Routine HamAction::turnWheel(double interval) {
    while (true) {
        ImgObjplay->setRotation(ImgObjplay->rotation() - 20);
        co_await seconds(interval);
    }
}

Routine HamAction::Cor_JustClean() {
    constexpr float up = 25, down = -18;
    // Four places with two strokes each share three seconds, which gives 0.375 a stroke.
    constexpr double stroke = 3. / CleanPos.size() / 2;
    ImgCleanTool->show();
    for (float x : CleanPos) co_await tween(*ImgCleanTool).position({x, up}, stroke).then().y(down, stroke);
    ImgCleanTool->hide();
}
