#pragma once

#include <cstdint>
#include <string>

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// Money, gems and stars: their changes and their texts.
class MoneyControll : public Component {
   public:
    void InitMoneyUI() { NOT_BUILT(); }
    void MoneyTextControll() { NOT_BUILT(); }
    void GetMoney(std::int64_t amount) { NOT_BUILT(); }
    void GetMoney2(std::int64_t amount) { NOT_BUILT(); }
    void UseMoney(std::int64_t amount) { NOT_BUILT(); }
    void UseStar_NoAnim(int amount) { NOT_BUILT(); }
    static std::string isMoneyControll(double amount) {
        NOT_BUILT();
        return {};
    }
    static std::string isMoneyControll_f2(double amount) {
        NOT_BUILT();
        return {};
    }
};
