/*
 * Fills a list of quest rows from the cards that its cards function makes, and after a claim fills
 * it again and updates the dots.
 */
#include "quests/cards/QuestList.h"

#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "quests/Quests.h"
#include "quests/cards/QuestRow.h"

void QuestList::refresh() {
    const QuestCards all = cards ? cards() : QuestCards();
    while (rows.size() < all.size()) addRow();
    for (std::size_t i = 0; i < rows.size(); ++i) {
        if (i < all.size()) rows[i]->show(all[i]);
        rows[i]->object().setShown(i < all.size());
    }
    if (Object* empty = object().find("Empty")) empty->setShown(all.empty());
    object().get<Box>().wear("pairs", all.size() > 1);
}

void QuestList::addRow() {
    Object& row = templates().create("quests/card", object());
    row.name = "Quest_" + std::to_string(rows.size());
    // The list is filled first, so the row shows its new state before the dots are worked out.
    rows.emplace_back(row.get<QuestRow>())->onClaimed = [this] {
        refresh();
        hub().quests->FirstQuestSetting();
    };
}
