// What is had for the asking
#include "life/Errands.h"

namespace {

// Collects small gifts from the notice board, the free rewards and the study or side-job button,
// and enters in the ledger the stars and money it reads off the screen.
bool attend(Life& life) {
    if (!openApp(life, PhoneApp::NoticeBoard)) return false;
    Words cards;
    // Names are kept rather than pointers, because the presses below may change the cards.
    for (Object* button : findAll("AppWindows/Btn_Get"))
        if (wordsOn(*button) != "Done") cards.push_back(button->parent()->parent()->name);
    bool attended = false;
    for (const std::string& card : cards)
        attended |= press(life, card + "/Btn_Get") && rewarded(life) && card == "Attendance";
    return attended;
}

// The sparrow's stars, and points for the pet contest
bool visitTheSparrow(Life& life) {
    if (!openApp(life, PhoneApp::FreeRewards)) return false;
    for (const char* points : {"Points/Ware_0/Btn_Buy", "Points/Ware_1/Btn_Buy"}) press(life, points);
    const std::string ready = life.read("AppWindows/Btn_Lock");
    // A colon means a wait: "1:30" returns false without a press.
    if (ready.find(':') != ready.npos || !press(life, "AppWindows/Btn_Lock")) return false;
    life.ledger.gets(Reward::stars(static_cast<int>(amountIn(wordsOn(*findShown("AppWindows/Btn_Lock").parent())))));
    return true;
}

bool spendAHeart(Life& life) {
    constexpr double toil = 8;
    if (!pressInTurn(life, {"UI_Bot_iconObj6", life.dice.oneOf({"Btn_Study", "Btn_SideJob"})}) ||
        !life.sees("Btn_Result"))
        return false;
    life.waitFor("Btn_Result", toil);
    life.tap("Btn_Result");
    life.pause(0.4);  // the prize is looked at first
    // Only a prize with a dollar sign is entered as money. It must be read before the second press
    // below.
    if (const std::string prize = life.read("text_result"); prize.find('$') != prize.npos)
        life.ledger.gets(Reward::money(std::llround(amountIn(prize))));
    return press(life, "Btn_Result");
}

const Habit habits[]{
    {"attendance", Habit::Morning, 0.4f, attend},
    {"sparrow", Habit::Morning, 0.3f, visitTheSparrow},
    {"skill-up", Habit::Evening, 0.1f, spendAHeart},
};

}  // namespace
