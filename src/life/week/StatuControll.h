#pragma once

#include <cstdint>

#include "engine/scene/Object.h"
#include "life/week/Rollover.h"

// The night that ends a week. At the end of a month the bills come first, and nothing of the saved game changes until
// the last one is paid: then the money goes and the week turns in one tick.
class StatuControll : public Component {
   public:
    void State_Sleep();
    bool inBed() const { return night.running(); }
    bool monthEnds() const { return inBed() && !settled; }

    // The stock club plays between the bills and the morning. Its result window settles the month, in the tick in
    // which it pays the profit; its OK lets the night go on.
    void settleWithStocks();
    void GoFinishPay_Stock();
    std::int64_t billsOpen() const { return FeeMoney; }

    void EndingCheck(int ending);  // behind a black screen: the next run begins
    static void NewRegSetting();   // the cards for so many runs

   private:
    Routine usualNight();
    Routine SleepSaveData();
    void morning();

    Routine monthEnd();
    Routine collectBills();
    Routine StockSetting();
    void settleMonth();
    Routine Cor_FinishPay();
    void firstMorningOfMonth();

    Running night;
    FarmNews farmNews;
    std::int64_t FeeMoney = 0;  // paid at the bank, and still in the account
    bool scholarship = false, settled = true;
};
