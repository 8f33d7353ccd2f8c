/*
 * Plays back a series of tries whose results are known beforehand. CheckEnhance counts them and
 * starts playBack, which runs the bar, the flashes and the panel's movements as routines of their
 * own beside it. Both the end of playBack and the speed button lead to Enhance_Resulte. Before a
 * new phase starts its routines, rest must stop the old ones and undo what they left half done.
 */
#include "home/bag/WindowEnhance.h"

#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"

namespace {

constexpr double step = 1;  // seconds
constexpr Colour orange{0xF5, 0x81, 0x16}, green{0x27, 0xF3, 0x00};

std::string heading(const char* colour, int word) { return format("<color={0}>{1}</color>", colour, T::W(word)); }

}  // namespace

void WindowEnhance::bind(Binder& b) {
    b("Panel_List", Panel_List);
    b("Enhance_CosAcc", Enhance_CosAcc);
    b("Text_SucFail", Text_SucFail);
    b("Text_Content", Text_Content);
    b("Text_FakeRank", Text_FakeRank);
    b("Bar_Fill", Bar_Fill);
    b("Img_Smoke", Img_Smoke);
    b("Img_Success", Img_Success);
    b("Img_Fanfare", Img_Fanfare);
    b("Btn_Speed", Btn_Speed, &WindowEnhance::Btn_Buff_Speed);
    b("Btn_Exit", Btn_Exit, [this] { object().hide(); });
}

// With tries of yes, no, yes from rank 3, MaxCount is 3 and SucCount 2, so the result will show
// rank 5. The counting has to precede the move of tries into playBack.
void WindowEnhance::CheckEnhance(std::vector<bool> tries, int startRank, CostumeKind kind, int uid) {
    const bool forPet = kind == CostumeKind::PetAccessory;
    mark = format("<color=#{0}>♡</color>", forPet ? "4FA23F" : "FF0000");
    MaxCount = static_cast<int>(tries.size());
    SucCount = static_cast<int>(std::ranges::count(tries, true));
    StartRank_result = startRank;

    rest();
    Enhance_CosAcc->show(costumes(kind).front, uid);
    Img_Success->get<Image>().tint = forPet ? green : orange;
    Img_Fanfare->hide();
    Btn_Exit->hide();
    Btn_Speed->show();
    object().show();
    start(playBack(std::move(tries)));
}

// Takes the vector by value: the routine goes on after CheckEnhance has returned, when a reference
// to its parameter would dangle.
Routine WindowEnhance::playBack(std::vector<bool> tries) {
    int rank = StartRank_result;
    for (int number = 1; const bool success : tries) {
        // The chance shown is 100 less the rank before this try, so 97 at rank 3. It is display
        // only, as success is already settled.
        Text_SucFail->set(heading("#BF8405", 1300));  // “Enhancing…”
        // “Chance: {0}%”
        Text_Content->set(format("{0}\n\n({1}/{2})", format(T::S2(1300), 100 - rank), number++, MaxCount));
        showRank(rank);
        start(EnhanceFill());
        co_await seconds(step);

        start(success ? flash(Img_Success, 0.6) : flash(Img_Smoke, 0.35));
        start(success ? Panel_Big() : Panel_Shake());
        co_await seconds(step / 2);

        Text_SucFail->set(success ? heading("#2F7FB8", 1301) : heading("#FF0000", 1302));  // “It worked!” “No luck!”
        if (success) showRank(++rank);
        co_await seconds(step);
    }
    Enhance_Resulte();
}

// Works from the counts, not from how far playBack got, so the sum is right even when the speed
// button cuts in. rest comes first, or it would stop the fanfare too.
void WindowEnhance::Enhance_Resulte() {
    rest();
    start(Panel_Fanfare());
    start(Panel_Big());
    Text_SucFail->set(heading("#BF8405", 153));                                          // “Result”
    Text_Content->set(mark + " " + format(T::S2(1301), SucCount, MaxCount - SucCount));  // “{0} worked, {1} didn't”
    showRank(StartRank_result + SucCount);
    Btn_Speed->hide();
    Btn_Exit->show();
}

void WindowEnhance::Btn_Buff_Speed() {
    // Filled by hand, because the rest that follows stops EnhanceFill wherever it is.
    Bar_Fill->part = 1;
    Enhance_Resulte();
}

void WindowEnhance::showRank(int rank) { Text_FakeRank->set(mark + std::to_string(rank)); }

void WindowEnhance::rest() {
    object().stopRoutines();
    // Takes back whatever offset a shake that was cut short has left, and zeroes it so that it
    // isn't taken back twice.
    Panel_List->setPosition(Panel_List->position() - Vec2{std::exchange(shaken, 0.f), 0});
    Panel_List->setScale(1);
    Img_Smoke->hide();
    Img_Success->hide();
}

Routine WindowEnhance::EnhanceFill() {
    // The min makes the last step land on exactly 1 despite rounding, after about 50 ticks.
    for (Bar_Fill->part = 0; Bar_Fill->part < 1; Bar_Fill->part = std::min(Bar_Fill->part + 0.02f, 1.f))
        co_await nextTick();
}

// It grows from the middle of the piece, and is gone.
Routine WindowEnhance::flash(Ref<Object> effect, double length) {
    constexpr int frames = 6;
    effect->show();
    for (int frame = 1; frame <= frames; ++frame) {
        // Grows from 0.55 in the first frame to 1.3 in the sixth.
        effect->setScale(0.4f + 0.15f * static_cast<float>(frame));
        co_await seconds(length / frames);
    }
    effect->hide();
}

Routine WindowEnhance::Panel_Big() {
    for (float size : {1.01f, 1.02f, 1.03f, 1.04f, 1.f}) {
        Panel_List->setScale(size);
        co_await seconds(0.01);
    }
}

Routine WindowEnhance::Panel_Shake() {
    for (float side : {-5.f, 5.f, -5.f, 5.f, 0.f}) {
        // Moves by the difference to the last offset, so the steps are -5, 10, -10, 10 and -5 and
        // add up to nothing. shaken lets rest undo a part of them.
        Panel_List->setPosition(Panel_List->position() + Vec2{side - std::exchange(shaken, side), 0});
        co_await seconds(0.05);
    }
}

Routine WindowEnhance::Panel_Fanfare() {
    Img_Fanfare->show();
    // Has no end of its own; it turns until the object's routines are stopped.
    for (float turn = 2;; turn += 2) {
        Img_Fanfare->setRotation(turn);
        co_await seconds(0.05);
    }
}
