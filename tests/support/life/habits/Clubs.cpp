// The campus in March, and its board
#include "life/Errands.h"

namespace {

bool joinAClub(Life& life) {
    constexpr int clubsThatTakeMembers = 6;
    const std::string leader = fmt::format("LeaderNPC{}", life.dice.below(clubsThatTakeMembers));
    if (Week::shown().month != Month::March || !goOut(life, "Univ") || !life.sees(leader)) return false;
    return walkTo(life, findShown(leader).worldPosition()) && life.comes("Btn_Select", 2) &&
           press(life, "Btn_Select") && life.sees("ObjNotice") && press(life, "NomalNotice_OK") &&
           life.comes("Exit_Result", 5);
}

// A kind answer brings a small present, which nothing names.
bool smallTalk(Life& life) {
    if (!openApp(life, PhoneApp::CampusBoard) || !life.sees("STalkDot") || !press(life, "STalkmanager/Img_menu1"))
        return false;
    life.ledger.mayGetATicket();
    life.ledger.mayGet(Reward::gems(2));
    return pressAny(life, "small-talk-post_*") && pressAny(life, "ObjComentWindow*") && life.sees("objsmallComent0");
}

const Habit habits[]{
    {"joining a club", Habit::Evening, 0.5f, joinAClub},
    {"small talk", Habit::Evening, 0.08f, smallTalk},
};

}  // namespace
