// From the class photo to the next run
#include "life/Life.h"

namespace {

// The last rent comes back, the first one goes, and the potions are had for hearts.
void lookAtThePhoto(Life& life, Object& next) {
    life.ledger.waive();
    life.tap(next);
}

void readAboutFriends(Life& life, Object& close) {
    if (!life.tapIfThere("btn_FriNext")) life.tap(close);
}

void buyPotions(Life& life, Object& done) {
    life.tapAny("Offers/Btn_Buy");
    if (life.canTap("Btn_Purchase_OK")) {
        life.tapIfThere("trs_Purchase/Btn_EXPlusMAX");
        life.tap("Btn_Purchase_OK");
    }
    life.tap(done);
}

const Reaction reactions[]{
    {"_btn_goscore", lookAtThePhoto},
    {"List_EndingSelect", [](Life& life, Object&) { return life.tapAny("Btn_EndingSelect_*"); }},
    {"btn_FriExit", readAboutFriends},
    {"Btn_GoNext_UI1"},
    {"Btn_1_5"},
    {"Bnt_Alldone", buyPotions},
};

}  // namespace
