#include "life/Errands.h"

#include "Walking.h"
#include "engine/scene/Clock.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"

namespace {

constexpr double moment = 0.6;  // in which a window has opened

bool isOff(const Object& thing) { return thing.component<Button>() && !thing.component<Button>()->enabled(); }

void turnWheelTowards(Life& life, const Object& thing) {
    constexpr float cellsANotch = 2;
    for (const Object* list = thing.parent(); list; list = list->parent()) {
        if (!list->component<ScrollView>() || !list->component<Box>()->overflows()) continue;
        input().add(WheelEvent{pixelOf(*list), (list->worldPosition().y - thing.worldPosition().y) / cellsANotch});
        return life.player.run(Clock::tick);
    }
}

bool nothingHasComeUp(Life& life) { return !Reaction::any(life); }

}  // namespace

bool press(Life& life, Ref<Object> button) {
    const auto gone = [&] { return !button || !button->shown() || isOff(*button); };
    const auto reached = [&] { return layOut(), gone() || whyOutOfReach(*button).empty(); };
    const auto scrolledTo = [&] { return reached() || (turnWheelTowards(life, *button), reached()); };
    if (!life.waitUntil(scrolledTo, moment) || gone()) return false;
    return life.tap(*button) || press(life, button);
}

bool press(Life& life, const std::string& name) {
    if (!life.waitUntil([&] { return life.sees(name); }, moment)) return false;
    Object* inReach = findReachable(name);
    return press(life, inReach ? *inReach : findShown(name));
}

bool pressAny(Life& life, const std::string& name) {
    return life.waitUntil([&] { return !life.inReach(name).empty(); }, moment) && life.tapAny(name);
}

bool pressInTurn(Life& life, const Words& names) {
    return std::ranges::all_of(names, [&](auto& name) { return press(life, name); });
}

void scrollOn(Life& life, const std::string& list) {
    input().add(WheelEvent{pixelOf(findShown(list)), 3});
    life.player.run(2 * Clock::tick);  // for new cells, and their places
}

std::string iconOf(PhoneApp app) { return fmt::format("App{}", static_cast<int>(app)); }
bool openApp(Life& life, PhoneApp app) { return pressInTurn(life, {"UI_Bot_PhoneButton", iconOf(app)}); }

bool openShortcut(Life& life, const std::string& icon) {
    return pressInTurn(life, {"UI_Bot_PhoneButton", "Btn_GoBuffApp_" + icon});
}

bool goOut(Life& life, const std::string& way) {
    constexpr double journey = 8;
    if (way == "UniStreet") life.ledger.mayGetATicket();  // in the litter
    return pressInTurn(life, {"UI_Bot_iconObj6", "Btn_Adventure", "Btn_Go" + way}) && !life.sees("Trs_SpecUp_") &&
           life.comes("UI_Bot_iconTohome*", journey) && (life.pause(moment), true);
}

bool walkTo(Life& life, Vec2 place) {
    hearOut(life);
    return walkByTaps(life.player, place).empty();
}

bool walkToNearest(Life& life, const std::string& name) {
    hearOut(life);
    const auto things = findAll(name);
    if (things.empty()) return false;
    const Vec2 here = findShown("Player").worldPosition();
    const auto distance = [here](Object* thing) { return (thing->worldPosition() - here).length(); };
    return walkTo(life, std::ranges::min(things, {}, distance)->worldPosition());
}

bool visit(Life& life, Vec2 door, const std::string& keeper) {
    constexpr double walk = 5;
    return walkTo(life, door) && life.tapIfThere(keeper) && life.comes("_sangin/Btn_Exit", walk);
}

void hearOut(Life& life) {
    while (!nothingHasComeUp(life) || life.sees("IG_") || life.sees("OTLWindow")) life.player.run(0.2);
}

bool rewarded(Life& life) {
    if (!life.waitUntil([&] { return life.sees("IG_"); }, moment)) return false;
    hearOut(life);
    return true;
}

bool canSpare(Life& life, Price price) {
    constexpr double forBills = 3'000'000;
    const double held = price.currency == RewardKind::Money  ? life.money() - forBills
                        : price.currency == RewardKind::Gems ? life.gems()
                                                             : life.stars();
    return static_cast<double>(price.amount) <= held;
}

// Some are sold after a question, and some at once.
bool buyWare(Life& life, const std::string& ware) {
    if (!life.waitUntil([&] { return life.sees(ware + "/Currency"); }, moment)) return false;
    const Price price{currencyOn(findShown(ware + "/Currency")).value(),
                      std::llround(life.amount(ware + "/text_price"))};
    if (!canSpare(life, price) || !press(life, ware + "/Btn_Buy")) return false;
    if (life.sees("Panel_NomalPurchase")) return life.buy();
    if (life.sees("ObjNotice") ? !press(life, "NomalNotice_OK") : !life.sees("IG_")) return false;
    life.ledger.pays(price);
    return true;
}

bool buyAnyWare(Life& life, const std::string& list) {
    if (!life.waitUntil([&] { return life.sees(list + "/Ware_0"); }, moment)) return false;
    return buyWare(life, list + "/" + life.dice.oneOf(findAll(list + "/Ware_*"))->name);
}

bool drawWithTickets(Life& life, const std::string& button) {
    if (!press(life, button) || !life.sees("Phone_Purchase") || !press(life, "numEx/Btn_EXPlusMAXMAX")) return false;
    const Price tickets{currencyOn(findShown("Img_Ticket")).value(),
                        std::llround(life.amount("Phone_Purchase/text_Count"))};
    if (!press(life, "Btn_PuechaseOK")) return false;
    life.ledger.pays(tickets);
    return rewarded(life);
}

bool chooseAny(Life& life) {
    return life.sees("_getpanel") && pressAny(life, "_list_cos/Cell_*") && press(life, "Btn_BirdOK") &&
           !life.sees("_getpanel");
}

Object* cellOf(const std::string& list, std::span<const int> items) {
    for (Object* cell : findAll(list + "/Cell_*"))
        if (const auto item = itemOn(*cell->find("ImgItem")); item && std::ranges::count(items, *item)) return cell;
    return nullptr;
}
