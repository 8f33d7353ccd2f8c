#include "online/codes/Coupons.h"

#include "data/records/CouponData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Log.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Day.h"
#include "hub/floor/Sounds.h"
#include "hub/start/VersionSheet.h"
#include "online/account/CloudManager.h"
#include "online/codes/Commands.h"
#include "online/codes/EventCoupons.h"
#include "server/base/Http.h"
#include "ui/dialogs/InputControll.h"

namespace {

constexpr const char* MonthlyCouponList[]{"MCSTTOLBIRK",  "MCSTGRASMOLUPT", "MCSTKLAVEN",    "MCSTMORNITH",
                                          "MCSTZEPHRALD", "MCSTQUINTA",     "MCSTVENDALOSK", "MCSTFOMBLURT",
                                          "MCSTTANDWELK", "MCSTMURKASPLIN", "MCSTDRELVISH",  "MCSTBOSKATUMPER"};

bool decline(int sentence) {
    tell(T::S(sentence));
    return false;
}

Rewards testersPresent() {
    constexpr int testersPuppy = 17;
    Rewards rewards{Reward::tickets(RewardKind::CostumeTicket, 100),
                    Reward::tickets(RewardKind::PetCostumeTicket, 100),
                    Reward::tickets(RewardKind::PetTicket, 50),
                    Reward::gems(5000),
                    Reward::stars(10000),
                    Reward::pet(testersPuppy, 1)};
    for (const int clothes : {191, 192, 193, 194}) rewards.push_back(Reward::clothes(clothes));
    for (const int potion :
         {Item::EpicPayPotion, Item::EpicSpeedPotion, Item::EpicStarPotion, Item::EpicPepPotion, Item::EpicLovePotion})
        rewards.push_back(Reward::item(potion, 20));
    return rewards;
}

// Only the server's mark makes a code this player's: somebody else may be typing it at the same moment.
Routine MarkCouponUsed(std::string code) {
    const std::string answer = co_await askServer({.method = "POST",
                                                   .path = "/sheets/mark",
                                                   .body = server::encoded({{"code", code}}),
                                                   .contentType = "application/x-www-form-urlencoded"});
    // “You've already had this one.” “That code doesn't work.”
    if (answer != "UPDATED") co_return tell(T::S(answer == "ALREADY_USED" ? 282 : 275));
    hub().InputCont->object().hide();
    give(testersPresent());
    tell(T::S2(108));  // “You helped us get here. Thank you! The puppy and the outfits were made just for you.”
}

Routine CheckCoupon_Sheet1(std::string code) {
    try {
        const std::string sheet =
            co_await askServer({"GET", server::withQuery("/sheets/testers.csv", {{"code", code}})});
        const auto used = sheetValue(sheet, Clean(code));
        if (used == "FALSE") co_await MarkCouponUsed(code);
        else tell(T::S(used ? 282 : 275));  // “You've already had this one.” “That code doesn't work.”
    } catch (const CloudError& error) {
        logInfo(std::string("the testers' sheet: ") + error.what());
        refuse(T::S(274));  // “No internet right now.”
    }
}

bool redeemedThisYear(const std::string& code) {
    return std::ranges::any_of(CouponList::CouponDataDic, [&](const auto& entry) {
        const auto time = readStamp(entry.second.Time);
        return entry.second.CouponNum == code && time &&
               std::chrono::year_month_day(std::chrono::floor<std::chrono::days>(*time)).year() == realDate().year();
    });
}

bool redeemMonthly(const std::string& code) {
    if (code != MonthlyCouponList[realMonth() - 1]) return decline(275);  // “That code doesn't work.”
    if (redeemedThisYear(code)) return decline(282);                      // “You've already had this one.”
    int next = 0;
    for (const auto& [key, used] : CouponList::CouponDataDic) next = std::max(next, key + 1);
    CouponData& used = change(CouponList::CouponDataDic)[next];
    used.CouponNum = code;
    used.Time = stampOf();
    give(ticketsAnd(10, {Reward::gems(1000)}));
    return true;
}

// A code whose time is over is used up, too.
bool redeemEvent(const std::string& code) {
    const EventCoupon* coupon = findEventCoupon(code);
    if (!coupon) return decline(275);  // “That code doesn't work.”
    const auto& used = saved().Characterdata.EventCoupon;
    if (std::ranges::find(used, code) != used.end()) return decline(447);  // “You've already used this coupon code.”
    if (realDate() >= coupon->ends) {
        tell(T::S(coupon->expiryText));
    } else {
        Rewards rewards = coupon->rewards();
        // Dishes, for somebody who can't cook yet: it keeps.
        if (rewards.empty()) return decline(275);  // “That code doesn't work.”
        give(std::move(rewards));
    }
    change(saved().Characterdata).EventCoupon.push_back(code);
    return true;
}

}  // namespace

bool redeemCode(const std::string& code) {
    const auto has = [&](const char* marker) { return code.find(marker) != code.npos; };
    if (has("TST")) {
        hub().cloud->run(CheckCoupon_Sheet1(code));
        return false;
    }
    if (has("MCST")) return redeemMonthly(code);
    if (has("ECST")) return redeemEvent(code);
    if (!runCommand(code)) return decline(275);  // “That code doesn't work.”
    sfx(Sfx::Click);
    return false;
}
