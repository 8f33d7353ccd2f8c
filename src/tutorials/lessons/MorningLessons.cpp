// On three mornings the bird wakes the player with a task: to cook, to try Skill-Up, and to do the daily quests.

#include "data/texts/Names.h"
#include "economy/Pantry.h"
#include "engine/base/Format.h"
#include "engine/base/OnExit.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Telling.h"
#include "hub/floor/Things.h"
#include "life/activities/Activities.h"
#include "life/activities/SelectControll.h"
#include "life/skillup/SkillUpDraws.h"
#include "phone/PhoneControll.h"
#include "phone/messages/Messages.h"
#include "quests/GuideBubbles.h"
#include "tutorials/Pointing.h"
#include "tutorials/lessons/Lesson.h"
#include "ui/dialogs/TrsBG.h"
#include "university/exams/Exams.h"
#include "university/exams/SemesterRules.h"

namespace {

constexpr int drawsAskedFor = 4;
constexpr auto groan = "..............................";

Routine wakeUp() {
    birdTakesTheFloor();
    you().face(Face::Sleepy);
    co_await curtainUp();
    music(Music::Stroll);
    birdHops();
}

Routine grumble(int face, const char* words) {
    sfx(Sfx::Knock);
    you().face(face);
    co_await say(Voice::Player, words);
}

Routine showButton(int button, std::vector<std::string> lines) {
    hub().UI_Bot_All->show();
    const Pointing pointer(*hub().UI_Bot_iconObj[button], Veil::Dark);
    const CStringAni::Raised outOfTheWay;
    co_await stage().talk(nameOf(Voice::Bird), std::move(lines));
}

void birdCheers() {
    birdTakesTheFloor(PlayerStands::MidRoom);
    sfxAlone(Sfx::Fanfare);
}

Routine Tuto_FoodRecipe() {
    co_await wakeUp();
    co_await say(Voice::Bird, 339, 340);  // “Rise and shine, {name}!” “I dreamt of food. You too?”
    co_await grumble(Face::Cross, "........");
    co_await say(Voice::Bird, 341,  // “You can't live on one dish forever.”
                 337);              // “When you're hungry, tap the kitchen sink and cook!”
    markSeen().Tuto_FoodRecipe[0] = true;
    askTo(Advice::Cook);
}

// The meal that the bird has asked for is of a new recipe, as long as there is one.
void cookSomethingNew() {
    const int recipe = Pantry::GetRandomRecipe_fun();
    hub().SC_->meal = {std::max(recipe, 0), recipe >= 0};
}

Routine tasteTheMeal() {
    const int food = hub().SC_->meal.food;
    const std::string dish = foodName(food);
    markSeen().Tuto_FoodRecipe[1] = true;
    hub().guides->hide(Topic::Mornings);
    birdTakesTheFloor();
    you().holds("FoodSprite", food);
    co_await seconds(1);
    const OnExit tasted([] { hub().guides->hide(Topic::Mornings); });
    askTo(Advice::TasteTheDish);
    hub().UI_Bot_All->show();  // where the advice stands
    birdHops();
    // “Today's menu: {food}. Mmm!” “{food}! I want that every day!”
    const std::string praise = fill(T::S(338), {{"food", dish}}), wish = fill(T::S(344), {{"food", dish}});
    co_await say(Voice::Bird, praise, 342,  // “And you made it all by yourself!”
                 343, wish);                // “You can learn new dishes on your phone, under Cooking.”
}

Routine Tuto_SpecUp() {
    co_await wakeUp();
    co_await say(Voice::Bird, 339, 363,  // “Rise and shine, {name}!” “You slept for ten hours. I counted.”
                 364);                   // “Time to grow as a person! Or at least to try.”
    co_await grumble(Face::Cross, groan);
    const std::vector lines{T::S(361),   // “This button is Skill-Up.”
                            T::S(362),   // “Each try costs a heart. Hearts grow back.”
                            T::S(345)};  // “Spend hearts on Skill-Up!”
    co_await showButton(BottomButton::SkillUp, lines);
    markSeen().Tuto_SpecUp[0] = true;
    askTo(Advice::UseHearts);
}

void countDraw() {
    if (!underWay(seen().Tuto_SpecUp) || seen().Tuto_SpecUpEX >= drawsAskedFor) return;
    ++markSeen().Tuto_SpecUpEX;
    askTo(Advice::UseHearts);
}

Routine Tuto_SpecUp2() {
    birdCheers();
    co_await say(Voice::Bird, 356,  // “Four tries! I'm so proud I could moult.”
                 310,               // “Study, money, repeat. That's how it's done.”
                 311,               // “Next goal: a report card without an F!”
                 357);              // “And here are some stars for your wall.”
    claim(markSeen().Tuto_SpecUp[1], {Reward::stars(1000)});
    askTo(Advice::GetGoodGrades);
}

bool firstGoodReport() {
    return seen().Tuto_SpecUp[1] && !seen().Tuto11_GradeGet[0] && semesterLetter().find('F') == std::string::npos;
}

Routine Tuto_getGrade2() {
    hub().Fanfare->hide();
    hub().PC_->object().hide();
    hub().exams->ExamFinish();
    birdCheers();
    co_await say(Voice::Bird, 358,  // “A report card without an F! Frame it!”
                 359,               // “Study more, and the letters get even prettier.”
                 360);              // “You deserve a new outfit. Or five!”
    claim(markSeen().Tuto11_GradeGet[0], {Reward::tickets(RewardKind::CostumeTicket, 5)});
    hub().guides->hide(Topic::Mornings);
    co_await rewardsSeen();
    markSeen().Tuto11_GradeGet[1] = true;
    showCards();
}

// The tickets for the quests are the player's already, and are shown ahead of the bird's own present.
Routine Tuto_Quest2() {
    hub()._trsBG->object().hide();
    birdCheers();
    co_await say(Voice::Bird, 525,  // “Every single one! Who are you?!”
                 526,               // “Pick up your rewards each day. They don't wait.”
                 527);              // “Look, I found a recipe under my wing.”
    markSeen().Tuto_Quest[1] = true;
    hub().guides->hide(Topic::Quests);
    if (const int recipe = Pantry::GetRandomRecipe_clean(); recipe >= 0) {
        Pantry::learnRecipe(recipe);
        credit(Rewards(3, Reward::food(recipe)));
    }
    showRewards();
}

Routine Tuto_Quest() {
    co_await wakeUp();
    co_await say(Voice::Bird, 339, 522);  // “Rise and shine, {name}!” “I made you a list while you were snoring.”
    co_await grumble(Face::Shouting, groan);
    const std::vector lines{T::S(523),   // “These are your daily quests. They start afresh every day.”
                            T::S(524)};  // “Finish all daily quests and get the prize!”
    co_await showButton(BottomButton::Quests, lines);
    markSeen().Tuto_Quest[0] = true;
    askTo(Advice::DoTheQuests);
    if (saved().Questdata.Save_AllQ_Fin) co_await Tuto_Quest2();
}

// Each waits until the task of the one before is done.
bool teachInTheMorning() {
    if (!seen().Tuto_FoodRecipe[0]) return teach(Tuto_FoodRecipe());
    if (seen().Tuto_FoodRecipe[1] && !seen().Tuto_SpecUp[0]) return teach(Tuto_SpecUp());
    return seen().Tuto_SpecUp[1] && !seen().Tuto_Quest[0] && teach(Tuto_Quest());
}

}  // namespace

bool hearOfMornings(Event event, int number) {
    const bool birdsMeal = number == Activity::cooking && underWay(seen().Tuto_FoodRecipe);
    switch (event) {
        case Event::WokeUp:
            return teachInTheMorning();
        case Event::ActivityBegan:
            if (birdsMeal) cookSomethingNew();
            return false;
        case Event::ActivityEnded:
            return birdsMeal && teach(tasteTheMeal());
        case Event::HeartSpent:
            countDraw();
            return false;
        case Event::SelfImprovementLeft:
            return underWay(seen().Tuto_SpecUp) && seen().Tuto_SpecUpEX >= drawsAskedFor && teach(Tuto_SpecUp2());
        case Event::ReportCardClosed:
            return firstGoodReport() && teach(Tuto_getGrade2());
        case Event::DailyQuestsRewarded:
            return underWay(seen().Tuto_Quest) && teach(Tuto_Quest2());
        default:
            return false;
    }
}
