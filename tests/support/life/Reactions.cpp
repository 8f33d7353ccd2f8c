// What may come up at any time
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "life/Errands.h"
#include "tutorials/Pointing.h"
#include "ui/scenes/CStringAni.h"

namespace {

// The tap on the last line finds the talk gone by the time the finger is lifted.
bool listen(Life& life) {
    if (!hub().CString_->talking() || !findReachable("BtnTalkPanel")) return false;
    life.tapIfThere("BtnTalkPanel");
    return true;
}

// The arrows of a lesson may stand while the bird still talks.
bool followArrow(Life& life, Object& arrow) {
    Object* target = arrow.get<ObjArrow>().target.get();
    if (listen(life)) return true;
    if (!target) return false;
    for (Object* button : buttonsInReach())
        for (const Object* part = button; part; part = part->parent())
            if (part == target) return life.tap(*button), true;
    return false;
}

void accept(Life& life, Object& button, const Rewards& named) {
    if (!life.tap(button)) return;
    for (const Reward& reward : named) life.ledger.gets(reward);
}

// A long list has cells only for what is in view: it is read from its top, just once. What else it shows may have met
// its cap, which pays a gem.
void takeRewards(Life& life, Object& ok) {
    if (!life.player.calmDown([&ok] { return pixelOf(ok); })) return;
    constexpr std::size_t withoutScrolling = 12;
    std::map<std::string, std::optional<Reward>> cells;
    for (std::size_t known = SIZE_MAX; known != cells.size();) {
        known = cells.size();
        for (Object* cell : findAll("IG_/Cell_*")) cells.try_emplace(cell->name, rewardOn(*cell));
        if (cells.size() >= withoutScrolling) scrollOn(life, "IG_/_List");
    }
    Rewards named;
    for (const auto& [name, reward] : cells)
        if (reward) named.push_back(*reward);
    life.ledger.mayGet(Reward::gems(static_cast<int>(cells.size() - named.size())));
    accept(life, ok, named);
}

void takeCard(Life& life, Object& ok) {
    Object* more = life.dice.chance(0.3f) ? findReachable("OTLWindow/Btn_Ads") : nullptr;
    Object& chosen = more ? *more : ok;
    accept(life, chosen, {Reward::gems(static_cast<int>(amountIn(wordsOn(chosen))))});
}

void takeResult(Life& life, Object& ok) {
    Rewards named;
    const auto note = [&](Object& icon, const std::string& words) {
        if (const auto currency = currencyOn(icon))
            named.push_back({*currency, 0, std::llround(amountIn(words)) * (words.starts_with("▼") ? -1 : 1)});
    };
    for (auto& line : findShown("Panel_Result").find("Trs_Result")->children())
        note(*line->find("icon"), wordsOn(*line));
    if (life.sees("Trs_money")) note(findShown("icon_result"), life.read("text_Result_price"));
    accept(life, ok, named);
}

void payBill(Life& life, Object& button) {
    const std::string bill = life.read("text_PayTitle");
    accept(life, button, {Reward::money(-std::llround(amountIn(bill.substr(bill.find('$')))))});
}

void giveAName(Life& life, Object& ok) {
    life.tapIfThere("Panel_Input/text_Input");
    life.player.press(Key::SelectAll);
    life.take({"type", life.dice.oneOf({"Rex", "Mochi", "Pip", "Bean"})});
    life.tap(ok);
}

const Reaction reactions[]{
    {"BtnTalkPanel", [](Life& life, Object&) { return listen(life); }},
    {"_RSelect", [](Life& life, Object&) { return life.tapAny("_RSelect/Img_TalkBox*"); }},
    {"ObjArrow", followArrow},
    {"NomalNotice_OK"},
    {"IG_/Btn_OK", takeRewards},
    {"Btn_Overcoming", takeCard},
    {"Exit_Result", takeResult},
    {"UI_Bot_PhoneDummy"},
    {"But_Pay", payBill},
    {"STalkmanager/Btn_OK"},
    {"Panel_Input/Btn_OK", giveAName},
    {"Btn_NextNewAlbaCheck"},
    {"Btn_TaptoStart"},
};

}  // namespace
