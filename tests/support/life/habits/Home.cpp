// Furniture, a bigger home, and whoever knocks at its gate
#include "engine/scene/Scene.h"
#include "life/Errands.h"

namespace {

// It is bought at a tap.
bool upgrade(Life& life, const std::string& piece) {
    constexpr double bounce = 0.25;
    if (!life.sees(piece + "/Text_Price")) return false;
    const Price price = Price::money(std::llround(life.amount(piece + "/Text_Price")));
    const std::string before = life.read(piece);
    if (!canSpare(life, price) || !press(life, piece) || life.read(piece) == before) return false;
    life.ledger.pays(price);
    life.pause(bounce);
    return true;
}

// The list makes its cells as they come into view.
bool furnish(Life& life) {
    if (!canSpare(life, Price::money(1)) || !openApp(life, PhoneApp::Furniture) || !life.comes("FurItem_0"))
        return false;
    bool any = false;
    for (int number = 0; life.sees("scroller_fur"); ++number) {
        const std::string piece = fmt::format("FurItem_{}", number);
        for (int turns = 0; turns < 3 && !life.sees(piece); ++turns) scrollOn(life, "scroller_fur");
        if (!life.sees(piece)) break;
        while (upgrade(life, piece)) any = true;
    }
    return any;
}

// The agent waives the first deposit, and tells of a present.
bool moveHouse(Life& life) {
    if (!openApp(life, PhoneApp::RealEstate) || !life.sees("terms") || life.sees("st_ContractEX")) return false;
    const Price deposit = Price::money(std::llround(life.amount("text_contractFee")));
    const bool first = life.amount("current/text_title") == 1;
    if (!canSpare(life, deposit) || !press(life, "Btn_contract") || !life.buy()) return false;
    if (first) life.ledger.pays(deposit * -1);
    const std::string present = life.read("ObjSimpleNotice");  // "100 gems + 1,000 stars"
    life.ledger.gets(Reward::gems(static_cast<int>(amountIn(present))));
    life.ledger.gets(Reward::stars(static_cast<int>(amountIn(present.substr(present.find('+'))))));
    return true;
}

// A moment later, in which a card may come first
void waitForThanks(Life& life) {
    constexpr double moment = 2, patience = 30;
    const double then = scene().clock.game() + moment;
    life.waitUntil([=] { return scene().clock.game() > then; }, patience);
}

// The buyers name their sum, and the dealer his price. The ghost and the snowman take what they are given.
bool offerSomething(Life& life) {
    if (!press(life, "Btn_Select") || !life.sees("_getpanel") || !pressAny(life, "_list_cos/Cell_*")) return false;
    const std::string sum = life.sees("Obj_Sum") ? life.read("Obj_Sum") : "";
    if (!press(life, "Btn_BirdOK") || life.sees("_getpanel")) return false;
    life.ledger.usesItems();
    if (sum.starts_with('$')) life.ledger.gets(Reward::money(std::llround(amountIn(sum))));
    else if (!sum.empty()) life.ledger.pays(Price::stars(std::llround(amountIn(sum))));
    else waitForThanks(life);
    return true;
}

bool answerTheGate(Life& life) {
    life.ledger.finds(RewardKind::Item);  // the way leads through the garden
    if (!life.sees("Visitor") || !walkTo(life, findShown("Visitor").worldPosition())) return false;
    if (!life.comes("_sangin/Btn_Exit", 2)) return false;
    return life.sees("Btn_Select") ? offerSomething(life) : buyAnyWare(life, "_sangin");
}

const Habit habits[]{
    {"furniture", Habit::Evening, 0.4f, furnish},
    {"moving house", Habit::Evening, 0.25f, moveHouse},
    {"visitors", Habit::Evening, 0.7f, answerTheGate},
};

}  // namespace
