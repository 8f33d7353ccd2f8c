/*
 * Checks the arithmetic behind the events: prize strips and draws, half-month periods, a countdown
 * text, share prices and the hamster's growth, and last an explanation window on the phone. Most
 * of these tests call functions with chosen numbers and compare the results, without playing the
 * event itself. The draws are random, so their counts are tested by sums, order and a tolerance.
 */
#include "GameTest.h"
#include "data/texts/T.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "pets/hamster/Hamster.h"
#include "phone/ExplanationWindow.h"
#include "phone/PhoneControll.h"
#include "quests/events/Event_3.h"
#include "quests/events/NewCostumeBox.h"
#include "quests/events/NewHairEvent.h"
#include "quests/festivals/Festivals.h"
#include "quests/games/Event_Stock.h"

namespace {

using namespace std::chrono;

struct EventsTest : GameTest {};

TEST_F(EventsTest, AFestivalsPrizesFillItsStripAndLeaveItsBlanks) {
    for (int number = 1; number <= static_cast<int>(EventType::Summer2); ++number) {
        const EventType event{number};
        const Bands& prizes = festivalOf(event).prizes;
        int wins = 0;
        for (const Band& band : prizes) wins += band.perMille;
        // The bands hold chances out of 1000, and what they leave over is blank. A sum of 185
        // therefore means 815 blanks in 1000 draws.
        EXPECT_EQ(wins, event == EventType::Farm ? 220 : event == EventType::Summer2 ? 180 : 185) << number;
        EXPECT_LE(prizes.size(), 13) << number;
    }
}

TEST_F(EventsTest, TheRareBirdComesFirstAndOnlyOnce) {
    constexpr int rolls = 20'000;
    const Festival& festival = festivalOf(EventType::Halloween);
    for (bool owned : {false, true}) {
        const Rewards won = festival.draw(rolls, owned);
        ASSERT_EQ(won.size(), rolls);
        // Even 20,000 rolls may bring the bird only once, and not at all when it is already owned;
        // without it clothes 227 lead the list.
        EXPECT_EQ(std::ranges::count(won, Reward::birdLook(32)), owned ? 0 : 1);
        EXPECT_EQ(won.front(), owned ? Reward::clothes(227) : Reward::birdLook(32));
        // With 185 per mille winning, about 16,300 of 20,000 are blanks; the tolerance of 300
        // leaves room for chance.
        EXPECT_NEAR(std::ranges::count(won, blank), 0.815 * rolls, 0.015 * rolls);
        EXPECT_EQ(won.back(), blank);
    }
}

TEST_F(EventsTest, EveryWhiteEggIsMoneyStarsOrNothing) {
    // The thousand draws come back added up into three rewards, not as a thousand single ones.
    const Rewards won = drawInSums(eggPrizes(false), 1000);
    ASSERT_EQ(won.size(), 3);
    EXPECT_EQ(std::tuple(won[0].kind, won[1].kind), std::tuple(RewardKind::Money, RewardKind::Stars));
    // Turns the sums back into draws: 1000 money or 25 stars stand for one egg, and the third
    // reward counts one for each. Together they must give the 1000 eggs opened.
    EXPECT_EQ(won[0].amount / 1000 + won[1].amount / 25 + won[2].amount, 1000);
}

TEST_F(EventsTest, NewLooksChangeOnTheFifteenth) {
    // Each row holds a day, the first hair of that day's new looks with 0 for none, and the text
    // of the half month, which runs to the 14th or from the 15th to the month's last day.
    const std::tuple<year_month_day, int, const char*> cases[]{{2026y / 5 / 14, 0, "05/01 ~ 05/14"},
                                                               {2026y / 5 / 15, 252, "05/15 ~ 05/31"},
                                                               {2026y / 7 / 14, 183, "07/01 ~ 07/14"},
                                                               {2026y / 11 / 30, 288, "11/15 ~ 11/30"},
                                                               {2026y / 12 / 1, 0, "12/01 ~ 12/14"}};
    for (const auto& [date, first, period] : cases) {
        EXPECT_EQ(newLooksOn(date) ? newLooksOn(date)->HairIDs.front() : 0, first) << period;
        EXPECT_EQ(GetEventPeriodText(date), period);
    }
}

TEST_F(EventsTest, TheBoxLeavesOutWhatIsNought) {
    const std::string h = T::W(55), m = T::W(115), s = T::W(329);
    EXPECT_EQ(NewCostumeBox::FormatTime(0), "0" + s + " / 2" + h);
    // 3605 seconds are one hour and five seconds, so the minutes are left out; a zero time, as
    // above, still shows its seconds.
    EXPECT_EQ(NewCostumeBox::FormatTime(3605), "1" + h + " 5" + s + " / 2" + h);
    EXPECT_EQ(NewCostumeBox::FormatTime(3661), "1" + h + " 1" + m + " 1" + s + " / 2" + h);
}

TEST_F(EventsTest, ASharesPriceFollowsTheChart) {
    // The price is 100,000 at height -15 and moves by 500 for each unit: 85 units down give 57,500
    // and 115 units up give 157,500. At -14.999 the extra half is dropped.
    for (auto [height, price] : {std::pair{-15.f, 100'000}, {-14.999f, 100'000}, {-100.f, 57'500}, {100.f, 157'500}})
        EXPECT_EQ(Event_Stock::sharePrice(height), price);
}

TEST_F(EventsTest, TheHamsterGrowsOnlyByWhatItLikes) {
    // Hunger lies just below 50 and growth just below the next stage, so a single liked step is
    // enough to show both limits.
    HamData hamster{.Ham_Hungry = 49.9f, .Ham_Fun = 9, .Ham_Wash = 0, .HamGrow = 665};
    EXPECT_EQ(Hamster::moodOf(hamster).sentence, 455);
    // A step that it dislikes leaves the hamster a Kid; only the liked meal that follows makes it
    // a Teen. Hunger then stands at exactly 50.
    EXPECT_FALSE(Hamster::finish(hamster, Hamster::Wash, Hamster::disliked));
    EXPECT_EQ(Hamster::HamGrowCal(hamster), Hamster::Kid);
    EXPECT_FALSE(Hamster::finish(hamster, Hamster::Eat, Hamster::liked));
    EXPECT_EQ(std::tuple(Hamster::HamGrowCal(hamster), hamster.Ham_Hungry, hamster.Ham_Wash),
              std::tuple(Hamster::Teen, 50.f, 5.f));
    EXPECT_EQ(Hamster::moodOf({0, 0, 0, 0}).sentence, 453);
}

TEST_F(EventsTest, AnExplanationOpensAndClosesOnThePhone) {
    // The window is looked up inside the phone, so a page of the phone is opened first.
    hub().PC_->btn_GoApp(PhoneApp::Home);
    for (int number : {1, 2}) {
        ExplanationWindow::Btn_ExWindow(number);
        Object& text = *hub().PC_->object().find("Obj_Ex/text_ex");
        EXPECT_TRUE(text.shown());
        EXPECT_EQ(text.get<Text>().markup(), T::S(1142 + number));
        // The same call with the same number closes the window again, which also leaves it closed
        // for the next number.
        ExplanationWindow::Btn_ExWindow(number);
        EXPECT_FALSE(text.shown());
    }
}

}  // namespace
