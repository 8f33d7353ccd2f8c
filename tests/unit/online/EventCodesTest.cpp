/*
 * Holds a table of event codes with their end dates and rewards, and checks the game's coupons
 * against it. For each row the coupon is looked up, its end compared and its rewards given to the
 * saved game. What was gained is then read from the save, as a difference for tickets, gems and
 * stars and as a count for items and birds.
 */
#include "GameTest.h"
#include "data/save/DataManager.h"
#include "hub/floor/Bag.h"
#include "online/codes/EventCoupons.h"

using namespace std::chrono_literals;

namespace {

using EventCodesTest = GameTest;

struct Promise {
    const char* code;
    std::chrono::year_month_day over;  // the first day on which it pays nothing
    int tickets = 0, gems = 0, stars = 0;
    std::vector<int> items = {};
    // The amount of every item listed in items, so {33, 45, 42} with 3 means nine things in all. A
    // bird of 0 means that none is promised.
    int each = 0, bird = 0;
};
// The coupon's end is compared for equality, so a code without an end must carry exactly this
// date.
constexpr auto forGood = std::chrono::year::max() / 1 / 1;

TEST_F(EventCodesTest, EachPaysWhatWasPromisedForAsLongAsThat) {
    const Promise promises[]{
        {"ECSTPORSNELD", 2025y / 8 / 1, 20, 1000},
        {"ECST71BRAMDEL", 2025y / 11 / 1, 10, 0, 0, {}, 0, 28},
        {"ECST2TOVRISNE", 2026y / 1 / 1, 20, 0, 10'000},
        {"ECST8TOVRISNE", 2026y / 2 / 1, 20, 0, 10'000},
        {"ECST30TOVRISNE", 2026y / 3 / 1, 20, 0, 10'000},
        {"ECST94PLUDOM", 2026y / 3 / 1, 20},
        {"ECST60TOVRISNE", 2026y / 6 / 1, 20, 0, 10'000},
        {"ECST90TOVRISNE", 2026y / 9 / 1, 20, 0, 10'000},
        {"ECST3WORMBINKS", 2026y / 10 / 1, 20, 0, 10'000},
        {"ECST94BRAMDEL", 2026y / 11 / 1, 10, 0, 10'000},  // in place of the bird that the player has by now
        {"ECST70TOVRISNE", 2026y / 12 / 1, 20, 0, 10'000},
        {"ECSTGAVROTUM", forGood, 0, 0, 0, {}, 0, 14},
        {"ECST4TOVQQ", forGood, 0, 0, 0, {}, 0, 45},
        {"ECSTKANDELUM907", forGood, 10, 0, 5000},
        {"ECSTKANDELUM8206", forGood, 10, 1000},
        {"ECSTKANDELUM679", forGood, 0, 0, 5000, {33, 45, 42}, 3},
        {"ECSTQWNZV5RT", forGood, 0, 0, 0, {28, 29, 35, 41, 44, 47}, 30},
        {"ECSTORB804", forGood, 0, 1000},
        {"ECSTORB46031", forGood, 0, 3000},
        {"ECSTORB20317", forGood, 0, 5000},
    };
    for (const Promise& promise : promises) {
        SCOPED_TRACE(promise.code);
        const EventCoupon* coupon = findEventCoupon(promise.code);
        ASSERT_TRUE(coupon);
        EXPECT_EQ(coupon->ends, promise.over);

        // This has to be a copy, since give changes the saved goods that a reference would follow.
        const GoodsData before = saved().Goodsdata;
        give(coupon->rewards());
        const GoodsData& now = saved().Goodsdata;
        // The promised number is due in three kinds of ticket: 20 means 20 of each.
        for (int GoodsData::* tickets : {&GoodsData::Ticket_Cos, &GoodsData::Ticket_PetCos, &GoodsData::Ticket_Pet})
            EXPECT_EQ(now.*tickets - before.*tickets, promise.tickets);
        EXPECT_EQ(now.Me_isGem - before.Me_isGem, promise.gems);
        EXPECT_EQ(now.Me_isStar - before.Me_isStar, promise.stars);
        // Items are counted in total, not as a difference, which works because no item number
        // stands in two rows.
        for (int item : promise.items) EXPECT_EQ(itemCount(item), promise.each) << item;
        if (promise.bird > 0) EXPECT_EQ(std::ranges::count(saved().Characterdata.Cos_GetBird, promise.bird), 1);
    }
}

}  // namespace
