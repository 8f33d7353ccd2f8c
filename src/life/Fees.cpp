/*
 * Works out rent and tuition together with the discount from pets. Both fees go through withPets,
 * which caps the saving.
 */
#include "life/Fees.h"

#include <algorithm>

#include "data/save/DataManager.h"
#include "data/tables/Year.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "hub/floor/Bonus.h"

namespace {

bool isAway() { return saved().Characterdata.isVacation != Vacation::Work; }

Fee withPets(int price, BonusKind kind) {
    const float percent = bonus(kind).sum;
    // At most 70% can be saved. On a tuition of 4,000,000 a bonus of 20 saves 800,000, while a
    // bonus of 80 is cut to 2,800,000. A price too small to discount never counts as maxed.
    const int most = static_cast<int>(static_cast<float>(price) * 0.7f);
    const int discount = std::max(0, static_cast<int>(percent * static_cast<float>(price) / 100));
    return {price, std::min(discount, most), discount >= most && most > 0};
}

}  // namespace

Fee HouseFee() {
    const int rent = TextSetting::Txt_House_Fee.at(saved().FurData.HouseLV);

    // Doubled before the discount, so the cap applies to the doubled rent.
    return withPets(isAway() ? 2 * rent : rent, BonusKind::Rent);
}

// Uses the same test as HouseFee, so the remark appears exactly when the rent is doubled.
std::string rentRemark() { return isAway() ? format(" (2{0})", T::W(59)) : ""; }  // “x”

Fee UniFee() {
    // An empty Fee has price and discount 0, so nothing is due.
    if (saved().GradeData.NoTuti) return {};
    return withPets(fullTuition, BonusKind::Tuition);
}
