#pragma once

#include "engine/scene/Component.h"
#include "quests/cards/QuestCard.h"

// Cards below each other, called Quest_0, Quest_1 and so on. It asks for them whenever it is shown and after each
// claim, and sets the red dots anew then. What is called Empty in it stands for none.
//     <vbox id="Goals" use="quests/list"/>        goals->cards = goalCards;
class QuestList : public Component {
   public:
    std::function<QuestCards()> cards;

    void refresh();

    void shown() override { refresh(); }

   private:
    void addRow();

    std::vector<Ref<class QuestRow>> rows;
};
