/*
 * Plays the toil before a draw and then shows what came of it. begin() starts the timed story, or
 * goes straight to the prize in quick mode. The result button serves twice: while prize is null a
 * tap draws, and after that a tap closes the page through whenOver. The drawing itself, with all
 * it changes in the saved game, is left to spendHeart().
 */
#include "life/skillup/SkillUpDraw.h"

#include "data/save/DataManager.h"
#include "data/texts/Signs.h"
#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "figures/Feeling.h"
#include "figures/WornLook.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "ui/effects/AudioControll.h"
#include "ui/portraits/ImgPlayerAnim.h"

namespace {

struct Cue {
    double after;  // seconds since the one before
    int sentence;
    const char* ending;
    int face;
    bool burns;
};

struct Story {
    int title;
    const char* tool;
    int icon;  // of the prize
    std::array<Cue, 4> cues;
};

// The sum of the cues' waits, 2.4 + 2.1 + 2.1, in both stories. The bar is full just as the last
// cue comes, so a change to one wait needs a change here.
constexpr double toil = 6.6;
constexpr int fullMarks = 106;

constexpr Story studying{233,
                         "HouseIconSprite/3",
                         fullMarks,
                         {{{0, 134, "...", Face::Plain, false},
                           {2.4, 135, "...", Face::Beaming, true},
                           {2.1, 135, "...?", Face::Insisting, true},
                           {2.1, 136, "!", Face::Insisting, false}}}};
constexpr Story working{234,
                        "ItemSprite/4",
                        Icon::Money,
                        {{{0, 130, "...", Face::Plain, false},
                          {2.4, 131, "...", Face::Staring, false},
                          {2.1, 132, "...", Face::Shouting, true},
                          {2.1, 133, "!", Face::Shouting, false}}}};

const Story& storyOf(Draw draw) { return draw == Draw::Study ? studying : working; }

}  // namespace

void SkillUpDraw::bind(Binder& b) {
    b("_anim", _anim);
    b("item", item);
    b("title", title);
    b("rays", rays);
    b("Img_Fire", Img_Fire);
    b("Img_Resulticon", Img_Resulticon);
    b("text_process", text_process);
    b("text_result", text_result);
    b("Bar_Process", Bar_Process);
    b("Btn_Result", Btn_Result, &SkillUpDraw::Btn_Result_Ok);
    // whenOver is looked up at the tap, not here, so the owner may set it after the binding.
    b("Btn_GiveUp", Btn_GiveUp, [this] { whenOver(); });
    _anim->MeSelect = true;
    _anim->object().setScale(1.7f);
}

void SkillUpDraw::begin(Draw chosen) {
    draw = chosen;
    // Clears the last draw, or the first tap on the result would close the page without drawing.
    prize = nullptr;
    object().show();
    title->set(T::W(storyOf(draw).title));
    item->show(storyOf(draw).tool);
    _anim->wear(wornLook());
    if (saved().Settingdata.QuickSpecup) showPrize();
    else start(IncreaseWidthRoutine());
}

Routine SkillUpDraw::IncreaseWidthRoutine() {
    rays->hide();
    Img_Resulticon->object().hide();
    Btn_GiveUp->show();
    Btn_Result->enable(false);
    text_result->set(T::W(153));  // “Result”
    Bar_Process->part = 0;
    Bar_Process->object().show();
    // In real time like the waits between the cues; otherwise bar and story would drift apart when
    // game time stands still.
    tween(Bar_Process->object()).number(0, 1, toil, [this](float part) { Bar_Process->part = part; }).inRealTime();
    hub()._audio->BotUISetting2(Sfx::Working);
    for (const Cue& cue : storyOf(draw).cues) {
        // The first cue has no wait, so its text is there from the start.
        if (cue.after > 0) co_await realSeconds(cue.after);
        text_process->set(withSigns(T::S(cue.sentence), cue.ending));
        _anim->AnimSetting(ImgPlayerAnim::Toil, cue.face);
        Img_Fire->setShown(cue.burns);
    }
    hub()._audio->BotUISetting2(Sfx::Fanfare);
    Btn_Result->enable(true);
}

void SkillUpDraw::Btn_Result_Ok() {
    if (!prize) return showPrize();
    sfx(Sfx::Click);
    // The money was booked when the prize was drawn; this is just the show.
    if (draw == Draw::Money && prize->won) flyMoney(Img_Resulticon->object());
    whenOver();
}

// It opens the page anew, so that a second tap doesn't take it away unseen.
void SkillUpDraw::showPrize() {
    // Asked again although the menu did so before the page opened, because spendHeart() takes a
    // heart without looking.
    if (whyNotDraw()) return;
    object().hide();
    object().show();
    // The pointer stays good because the reference leads into a constant table. From here on the
    // heart is spent and the prize booked, even if the player leaves at once.
    prize = &spendHeart(draw);
    sfx(prize->won ? Sfx::Fanfare : Sfx::SadSlide);
    _anim->AnimSetting(prize->won ? ImgPlayerAnim::Rejoice : ImgPlayerAnim::Droop, prize->face);
    rays->setShown(prize->won);
    Img_Fire->hide();
    Btn_GiveUp->hide();
    Bar_Process->object().hide();
    Img_Resulticon->show("IconSprite", storyOf(draw).icon);
    // A failed side job pays 0 and shows no icon. A failed study still pays 10 points and shows
    // one, so the amount decides here and not won.
    Img_Resulticon->object().setShown(prize->amount > 0);
    text_process->set(prizeStory(draw, *prize));
    text_result->set(prizeAmount(draw, *prize));
    Btn_Result->enable(true);
    hub().Fanfare->show();
}

// Leaving may come in the middle of the toil, so the bar's tween and the working sound are ended
// here for each way out. The fanfare is touched only if a prize was reached.
void SkillUpDraw::hidden() {
    stopTweens(Bar_Process->object());
    hub()._audio->BotUISetting2(Sfx::Silence);
    if (prize) hub().Fanfare->hide();
}
