// Whatever is ready in the quest window and on the neighbours' board
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "life/Errands.h"
#include "quests/cards/QuestRow.h"

namespace {

// Collects finished quests and requests, and enters in the ledger what they bring and cost.
// claimAll, which other files can call too, drives it: rowThatIsReady finds a row, claim presses
// its button, and this repeats until no row is left or a claim fails. claimQuests and
// helpNeighbours open the tabs for it, while the week's gifts and the creatures have buttons of
// their own.
Object* rowThatIsReady(const std::string& list) {
    for (Object* button : findAll(list + "/Btn_Get"))
        if (Object& row = *button->parent(); row.component<QuestRow>() && button->get<Button>().enabled()) return &row;
    return nullptr;
}

// "5 / 2", or the name of the one thing
std::optional<Reward> goodsOn(Object& row) {
    Object& picture = *row.find("Goods");
    if (!picture.shown()) return {};
    const std::string count = wordsOn(*row.find("Count"));
    // For "5 / 2" only the part from the slash on is read, which asks for 2; without a slash it is
    // 1.
    const int asked = count.find('/') == count.npos ? 1 : static_cast<int>(amountIn(count.substr(count.find('/'))));
    if (const auto item = itemOn(picture)) return Reward::item(*item, asked);
    if (const auto currency = currencyOn(picture)) return Reward{*currency, 0, asked};
    return {};
}

// A few gems stand on the button, and come without a window. A request takes the goods on its bar, unless they only
// stand for a deed.
bool claim(Life& life, Object& row) {
    Object& button = *row.find("Btn_Get");
    const int gems = button.find("Gem")->shown() ? static_cast<int>(amountIn(wordsOn(button))) : 0;
    // Gems and goods are read before the press, while the row still shows them.
    const auto goods = goodsOn(row);
    if (!press(life, button)) return false;
    if (life.sees("Panel_NomalPurchase")) return life.buy();
    if (life.sees("ObjNotice")) return false;
    if (gems > 0 && !life.sees("IG_")) life.ledger.gets(Reward::gems(gems));
    // The comma keeps both calls under the if; without goods there would be nothing to
    // dereference.
    if (goods) life.ledger.gives(*goods), life.ledger.mayGet(*goods);
    hearOut(life);
    return true;
}

bool openTab(Life& life, int tab) {
    return life.sees(fmt::format("Img_menu{}", tab)) && press(life, fmt::format("Img_menu{}", tab));
}

bool claimQuests(Life& life) {
    constexpr int daily = 0, monthly = 1, village = 3, firstSteps = 6, goals = 8;
    if (!life.sees("icon_QuestCheck*") || !press(life, "UI_Bot_iconObj7")) return false;
    bool any = false;
    // The right side of |= runs even when any is already true, so one success doesn't keep the
    // later tabs from being opened.
    for (const int tab : {daily, monthly, village, firstSteps, goals})
        any |= openTab(life, tab) && claimAll(life, "Panel_Quest");
    return any;
}

bool takeTheWeeksGifts(Life& life) {
    constexpr int sevenDays = 9;
    if (!press(life, "UI_Bot_iconObj7") || !openTab(life, sevenDays)) return false;
    bool any = false;
    for (const char* column : {"Btn_GetFreeReward", "Btn_GetSpecialReward"})
        for (int day = 0; day < 7; ++day) any |= press(life, fmt::format("Day{}/{}", day, column)) && rewarded(life);
    return any;
}

bool showCreatures(Life& life) {
    constexpr int creatures = 7;
    if (!press(life, "UI_Bot_iconObj7") || !openTab(life, creatures) || !life.comes("Creatures/Cell_0")) return false;
    const Reward each = Reward::gems(static_cast<int>(life.amount("~gems a month")));
    const double before = life.amount("FinalReward/Count");
    for (const auto& cell : life.inReach("Creatures/Cell_*"))
        if (cell->get<Box>().wears("rare") && press(life, cell)) life.ledger.gets(each);
    // Presses alone don't count: the total must have risen since it was read before the loop.
    return life.amount("FinalReward/Count") > before;
}

bool helpNeighbours(Life& life) {
    if (!openShortcut(life, "Univ") || !press(life, "Panel_QuestBoard/Btn_menu0")) return false;
    // Claims from the first list are made but don't affect the result; only the second tab does.
    claimAll(life, "Trs_list0");
    return press(life, "Panel_QuestBoard/Btn_menu1") && claimAll(life, "Trs_list1");
}

const Habit habits[]{
    {"quests", Habit::Evening, 0.3f, claimQuests},
    {"seven days", Habit::Evening, 0.15f, takeTheWeeksGifts},
    {"creature collection", Habit::Evening, 0.05f, showCreatures},
    {"requests", Habit::Evening, 0.08f, helpNeighbours},
};

}  // namespace

bool claimAll(Life& life, const std::string& list) {
    bool any = false;
    while (Object* row = rowThatIsReady(list)) {
        // A failed claim has to end the loop, since the search starts from the top and could find
        // the same row for ever. Claims made before it still count.
        if (!claim(life, *row)) break;
        any = true;
    }
    return any;
}
