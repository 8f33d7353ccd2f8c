#pragma once

#include <vector>

// The hearts of a run buy potions for the next. What is left of them follows from what lies in the cart.
class PotionCart {
   public:
    static constexpr int PRICE_PER_ITEM = 100, heartsPerRun = 30;
    struct Row {
        int uid, count;
    };

    PotionCart() = default;
    PotionCart(int love, int runs) : love(love), runs(runs) {}

    int heartsLeft() const;
    int most() const { return heartsLeft() / PRICE_PER_ITEM; }
    const std::vector<Row>& rows() const { return chosen; }

    void add(int uid, int count);  // as many of them as the hearts pay for
    void remove(int row) { chosen.erase(chosen.begin() + row); }

    int love = 0, runs = 0;

   private:
    std::vector<Row> chosen;
};
