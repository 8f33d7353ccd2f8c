// A rod, the pond in the park, and the two books that pay for what is new
#include "life/Errands.h"

namespace {

constexpr int rod[]{Item::FishingRod};

bool fish(Life& life) {
    constexpr Vec2 bank{20, -2};
    constexpr int casts = 3;
    if (!goOut(life, "PetPark")) return false;
    if (!cellOf("WeaponList", rod)) {
        life.goHome();
        if (!openApp(life, PhoneApp::StarExchange) || !buyWare(life, "~Fishing Rod")) return false;
        life.goHome();
        if (!goOut(life, "PetPark")) return false;
    }
    bool caught = false;
    for (int cast = 0; cast < casts && walkTo(life, bank); ++cast) {
        if (!press(life, cellOf("WeaponList", rod)) || !life.sees("_fishingmanager")) break;
        life.take({"reel"});
        caught |= rewarded(life);
    }
    return caught;
}

bool readBook(Life& life, PhoneApp book, const std::string& badge) {
    if (!press(life, "UI_Bot_PhoneButton") || !life.sees(badge) || !press(life, iconOf(book))) return false;
    bool paid = false;
    do {
        while (life.sees("BtnLock")) {
            const Reward gems = Reward::gems(static_cast<int>(life.amount("BtnLock")));
            if (!press(life, findShown("BtnLock"))) return paid;
            life.ledger.gets(gems);
            paid = true;
        }
    } while (life.sees("Btn_NextPage") && press(life, "Btn_NextPage"));
    return paid;
}

const Habit habits[]{
    {"fishing", Habit::Morning, 0.06f, fish},
    {"fish book", Habit::Evening, 0.1f, [](Life& life) { return readBook(life, PhoneApp::FishBook, "Alert_Fishing"); }},
    {"recipe book", Habit::Evening, 0.05f,
     [](Life& life) { return readBook(life, PhoneApp::Recipes, "Alert_Recipe"); }},
};

}  // namespace
