// Shifts, mostly at the job that pays best
#include "life/Life.h"

namespace {

// Picks a job, works whole shifts and compares the pay with the promise, until energy falls below
// the caller's limit.
void chooseJob(Life& life) {
    life.tap("UI_Bot_iconObj5");
    life.waitFor("job-cell_0");
    if (life.read("Btn_SortSetting") != "Wage") life.tap("Btn_SortSetting");
    if (!life.read("Btn_SortSetting_UpDown").ends_with("Highest first")) life.tap("Btn_SortSetting_UpDown");
    if (life.dice.chance(0.7f) || !life.tapAny("job-cell_*")) life.tap("job-cell_0");
}

void workAShift(Life& life) {
    chooseJob(life);
    life.waitFor("Btn_GoAlba");
    life.tapIfThere("JobDetail/Btn_SpeedBoost");
    if (life.dice.chance(0.2f)) life.tapIfThere("JobDetail/Btn_PayBoost");
    life.tap("JobDetail/Btn_EXPlusMAXMAX");
    // Read after the boosts and the amount are set, as these may change it.
    const double promised = life.amount("text_TotalPrice");
    life.tap("Btn_GoAlba");
    life.waitFor("Exit_Result", 600);
    const double paid = life.amount("text_Result_price");
    // Without failures the pay must match exactly; with some it must be lower. Of 500 promised,
    // 450 is right only if text_fail isn't 0.
    if (life.amount("text_fail") == 0 ? paid != promised : paid >= promised)
        fail(fmt::format("the job promised {} and pays {}", promised, paid));
    life.goHome();
}

const Habit working{"work", Habit::Day, 1, [](Life& life) { workUntil(life, 100); }};

}  // namespace

void workUntil(Life& life, double energy) {
    // Energy equal to the limit still starts another shift.
    while (life.energy() >= energy) {
        lookAfterNeeds(life);
        workAShift(life);
    }
}
