/*
 * Checks how sums are worded in several languages and what happens on screen when money or stars
 * change. The saved amount changes at once, while the counter, the warning bubble and the rising
 * texts are objects on the screen's layers. Tests therefore call the money controller of the hub,
 * let time pass with run where something moves, and then read the texts. The language is global,
 * so a test that compares words chooses it first.
 */
#include "GameTest.h"
#include "data/save/DataManager.h"
#include "data/texts/MoneyText.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "endings/Achievements.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "life/Calendar.h"
#include "ui/effects/TextUp.h"

namespace {

struct MoneyTest : GameTest {
    // A reference to the live record: what a test sets here is what the game reads, and the game's
    // changes show at once.
    GoodsData& goods = saved().Goodsdata;

    // Markup is taken off, so that colours or icons in the counter do not get into the comparison.
    static std::string shown(const char* counter) {
        return withoutMarkup(layer("hud").find(counter)->get<Text>().markup());
    }
};

TEST_F(MoneyTest, AnAmountReadsAsTheLanguageCounts) {
    // English shows a thousandth of the amount: 1,234,567,000 becomes 1,234,567 and reads $1M 234K
    // 567, and a group of zeros is left out, as in $1M 50. 999,999 is rounded after the choice of
    // groups, hence $1000 and not $1K, and sums below zero are not grouped. Korean and Japanese
    // group by ten thousand: 12,345,678 is 1234 and 5678.
    const struct {
        int lang;
        double amount;
        const char* text;
    } cases[]{
        {1, 5e6, "$5K"},
        {1, 1500, "$1.5"},
        {1, 999'999, "$1000"},
        {1, -5e6, "$-5000"},
        {1, 1'234'567'000, "$1M 234K 567"},
        {1, 1'000'050'000, "$1M 50"},
        {1, 1e300, "Countless"},
        {0, 0, "0원"},
        {0, 12'345'678, "1234만5678원"},
        {0, 1e8, "1억원"},
        {0, -20'000, "-2만원"},
        {5, 12'345'678, "1234万5678円"},
    };
    for (auto& [lang, amount, text] : cases) {
        // Number and name of the language are set by hand, so they have to be kept in step.
        TextSetting::Langint = lang;
        TextSetting::Lang = lang == 0 ? "KOR" : lang == 1 ? "ENG" : "JPN";
        EXPECT_EQ(isMoneyControll(amount), text);
    }
    TextSetting::Langint = 1;
    EXPECT_EQ(isMoneyControll_f2(30), "$0.03");
    TextSetting::Langint = 0;
    TextSetting::Lang = "KOR";
    EXPECT_EQ(isMoneyControll_ManWon(9999), "9999원");
    // From ten thousand on, the rest below ten thousand is dropped, here 6789.
    EXPECT_EQ(isMoneyControll_ManWon(123'456'789), "1억2345만원");
}

TEST_F(MoneyTest, TextsNameSumsAsTheCounterDoes) {
    // A reference, so it sees both the clearing and the cards added below.
    const std::vector<int>& cards = saved().Albumdata.NowGetOTL;
    for (const int lang : {Language::Korean, Language::English, Language::Portuguese}) {
        TextSetting::ChangeLanguage(lang);
        EXPECT_NE(T::S(776).find(moneyText(100'000)), std::string::npos) << T::S(776);
        for (const std::int64_t sum : {10'000'000, 1'000'000'000}) {
            // Emptied so that the same check can give its card again in the next language or for
            // the next sum.
            saved().Albumdata.NowGetOTL.clear();
            goods.TotalUseMoney = goods.TotalGetMoney = sum;
            for (const auto check : {OTL_SpendCheck, OTL_IncomeCheck}) {
                check();
                // The card just given is the last in the list, and its number is the row of its
                // text.
                const std::string& words = TextSetting::Txt_OTL_Lang2.at(cards.back());
                EXPECT_NE(words.find(moneyText(static_cast<double>(sum))), std::string::npos) << words;
            }
        }
    }
}

TEST_F(MoneyTest, TheCounterEndsAtWhatIsThere) {
    TextSetting::ChangeLanguage(1);
    goods.Me_isMoney = 5'000'000;
    hub().MoneyCont->GetMoney(1'000'000);
    EXPECT_EQ(goods.Me_isMoney, 6'000'000);
    // Too short for the counter to arrive, though the saved amount is already final.
    run(2);
    EXPECT_NE(shown("TextisMoney"), "$6K") << "it runs up";
    // Paid while the counter still runs up, so it has to turn towards 4,000,000 instead of
    // finishing at 6,000,000.
    hub().MoneyCont->UseMoney(2'000'000);
    run(3);
    EXPECT_EQ(shown("TextisMoney"), "$4K") << "what was paid meanwhile is gone";
    // Income and spending are counted apart and do not cancel out.
    EXPECT_EQ(goods.TotalGetMoney, 1'000'000);
    EXPECT_EQ(goods.TotalUseMoney, 2'000'000);
}

TEST_F(MoneyTest, StarsStopAtTheLargestNumber) {
    goods.Me_isStar = 2'147'483'000;
    // 2,147,484,000 would be more than an int holds, so the sum is held at the limit instead of
    // turning negative.
    hub().MoneyCont->GetStar(1000);
    EXPECT_EQ(goods.Me_isStar, 2'147'483'647);
    run(3);
    EXPECT_EQ(shown("TextisisStar"), "2,147,483,647");
}

TEST_F(MoneyTest, AThinPurseIsToldBeforeTheBillComes) {
    const Object& guides = *layer("hud").find("GuideBubbles");
    // The test for no children comes first, since there may be no bubble yet to look at.
    const auto warned = [&] { return !guides.children().empty() && guides.children()[0]->shown(); };
    const auto afterPaying = [&](int month, double left) {
        // A month has four days here: month 2 gives day 52 and month 4 day 60.
        saved().Characterdata.isDay = 48 + (month - 1) * 4;
        hub().calendar->WeekTextsetting();
        goods.Me_isMoney = left;
        // Spends nothing, but makes the controller look at what is left.
        hub().MoneyCont->UseMoney(0);
        return warned();
    };
    EXPECT_TRUE(afterPaying(2, 3'000'000));
    // The bubble from the line before has to go away again once there is enough.
    EXPECT_FALSE(afterPaying(2, 5'000'000));
    EXPECT_FALSE(afterPaying(4, 3'000'000)) << "rent is less than tuition";
    EXPECT_TRUE(afterPaying(4, 0));
    // Set last, as it stays for the rest of the test; from then on even an empty purse brings no
    // warning in month 2.
    saved().GradeData.NoTuti = true;
    EXPECT_FALSE(afterPaying(2, 0));
}

TEST_F(MoneyTest, AnAmountRisesFromItsPlaceAndIsGone) {
    TextSetting::ChangeLanguage(1);
    Object& screen = layer("effects");
    // Takes the newest child of the layer, so it must be called right after each text is made. A
    // Ref turns false once its object is gone, which the end of the test relies on.
    const auto add = [&] { return Ref(screen.children().back().get()); };
    TextUpSetting(TextUp::Amount::Money, screen, {10, 20}, 30, Icon::Money, 1500, "+");
    const Ref<Object> earned = add();
    templates().create("ui/text-up", screen).get<TextUp>().TextDownStart({}, 12);
    const Ref<Object> tired = add();
    EXPECT_EQ(earned->find("_text")->get<Text>().markup(), "+$1.5");
    EXPECT_TRUE(tired->find("_text")->get<Text>().markup().ends_with("▼</color>12"));
    const float before = tired->position().y;
    run(0.25);
    // It started at 20 and has risen a quarter of 30 in a quarter of the time unit: 20 + 7.5. The
    // other text sinks meanwhile.
    EXPECT_NEAR(earned->position().y, 27.5f, 1);
    EXPECT_LT(tired->position().y, before);
    run(0.4);
    EXPECT_FALSE(earned);
    EXPECT_FALSE(tired);
}

}  // namespace
