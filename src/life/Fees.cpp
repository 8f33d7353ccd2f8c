#include "life/Fees.h"

#include <algorithm>
#include <array>

#include "data/save/DataManager.h"
#include "data/texts/TextSetting.h"
#include "hub/ControllCenter.h"
#include "life/Buffs.h"
#include "world/player/isPlayerPet.h"

namespace {

Fee withPets(int price, const std::array<int, 3>& savers) {
    float percent = 0;
    for (auto& pet : hub().Player_isPet)
        if (pet && std::ranges::find(savers, pet->Pet_Num) != savers.end())
            percent += hub().buffs->BuffNum(pet->Pet_Num, pet->Pet_Rank);
    const int most = static_cast<int>(static_cast<float>(price) * 0.7f);
    const int discount = std::max(0, static_cast<int>(percent * static_cast<float>(price) / 100));
    return {price, std::min(discount, most), discount >= most && most > 0};
}

}  // namespace

Fee HouseFee() {
    const int rent = TextSetting::Txt_House_Fee.at(saved().FurData.HouseLV);
    const bool away = saved().Characterdata.isVacation >= 1;
    return withPets(away ? 2 * rent : rent, {1, 26, 33});
}

Fee UniFee() {
    if (saved().GradeData.NoTuti) return {};
    return withPets(4'000'000, {2, 27, 34});
}
