#include <list>

#include "data/save/DataManager.h"
#include "data/texts/Signs.h"
#include "economy/MoneyControll.h"
#include "engine/ui/Box.h"
#include "engine/ui/Text.h"
#include "home/PlayerOutfit.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Things.h"
#include "hub/start/TapToStart.h"
#include "jobs/list/AlbaControll2.h"
#include "life/sky/SkyControll.h"
#include "tutorials/Pointing.h"
#include "tutorials/Script.h"
#include "tutorials/prologue/Chapters.h"
#include "tutorials/prologue/Prologue.h"
#include "ui/scenes/RealSelect.h"

using enum Stance;

namespace {

void beAlone() {
    stage().takePlayer();
    stage().hide(*hub().Trs_TalkNotice);
    bird().object().hide();
}

Routine chooseAJob(Ref<Object> list) {
    layOut();
    std::list<Pointing> jobs;
    for (auto& cell : control(*list, "Jobs").children())
        if (cell->shown()) jobs.emplace_back(*cell);
    co_await guide().next(Event::JobChosen);
}

Routine comeHomeAtNight() {
    co_await toBlack();
    co_await callOut(nameOf(Voice::Player), loudly(206, 17));  // “Done! Payday, here I come!”
    sfx(Sfx::Sting);
    co_await seconds(1);
    sfx(Sfx::SadSlide);
    co_await seconds(2);
    hub().CString_->object().hide();

    hub().MM->showHome();
    hub().MM->DeleteTemplateCopies();
    hub().outfit->PlayerCostumeSetting();
    hub().sky->SkySetting(SkyControll::Evening);
    HeadUp::nothing.show();
    for (auto& purse : {hub().UI_Top_All, hub().UI_Top_Right}) purse->show();
    beAlone();
    co_await fromBlack();
}

// Only the counter runs down.
Routine theBillsComeIn() {
    constexpr double allTheBills = 3'997'000;
    const double money = saved().Goodsdata.Me_isMoney;
    you().holds("ItemSprite", Item::Smartphone);
    co_await seconds(1);
    you().calm();
    MoneyControll::StartAnimateText_GM(money, money - allTheBills, hub().PosGM->find("TextisMoney")->get<Text>(), 1);
    fly(Flight::Wage, Icon::Money, *hub().PosGM, 5);
    co_await seconds(1);
    you().pose(Sighs);
    co_await seconds(1);
    you().emptyHanded();
    co_await say(Voice::Player, 198, 199,  // “Rent. Tuition. A fee for paying fees.” “It's gone. All of it.”
                 200);                     // “One beep, and everything I earned is gone.”
    sfx(Sfx::Sting);
    you().pose(Bows);
    co_await say(Voice::Player, 201);  // “Why is life so HARD?!”
}

Routine theWish() {
    sfx(Sfx::Pling);
    birdAppears({1, 0});
    co_await say(Voice::Bird, 202);  // “Psst. Over here.”
    you().pose(Stands).feels(Feeling::Puzzled);
    co_await say(Voice::Player, "???????????");
    music(Music::Adventure);
    birdHops();
    co_await say(Voice::Bird, 202, 203);  // “Psst. Over here.” “Yes, the bird. Make a wish. Any wish!”
    you().feels(Feeling::Surprise);
    const std::vector wishes{T::S(195), T::S(196),  // “I wish I were rich.” “I wish I weren't alone.”
                             T::S(197)};            // “I wish I could sleep in.”
    co_await hub().RSelect->askInVain(wishes);
    sfx(Sfx::Fanfare);
    co_await callOut(nameOf(Voice::Bird), loudly(withSigns(T::S(204), "!!!!!!!"), 17));  // “One more time”
    co_await seconds(1);
}

}  // namespace

Routine Cor_TutoAlba() {
    beAlone();
    offerSkip();
    co_await say(Voice::Player, 192,  // “Phew. So that was university.”
                 193,                 // “I understood the word hello. And the word goodbye.”
                 194);                // “Now I need money. Somebody must have a job for me!”
    co_await pointAt(hub().UI_Bot_iconObj[BottomButton::Jobs], Event::JobsOpened, Veil::Pale);
    co_await chooseAJob(hub().Alba2_->object());
    const Pointing work(control(hub().Alba2_->object(), "Btn_GoAlba"));
    co_await guide().next(Event::WorkBegan);
}

Routine theFirstNight() {
    hub().Player_isMe->MyMode = isPlayerState::Home;
    stage().takePlayer();
    co_await comeHomeAtNight();
    offerSkip();
    music(Music::Card);
    you().feels(Feeling::Speechless);
    co_await say(Voice::Player, 205);  // “What a day. Let's see what I earned!”
    co_await theBillsComeIn();
    co_await theWish();

    stage().clear();
    endPrologue();
    hub().MM->home->object().hide();
    hub().title->OpenMainPage();
}
