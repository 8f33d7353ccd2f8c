/*
 * Declares the row that shows one card, keeps its claim for the button and reports each claim to
 * its owner.
 */
#pragma once

#include "engine/scene/Component.h"
#include "quests/cards/QuestCard.h"

// A QuestCard on the screen. Alone: <hbox id="Streak" use="quests/card"/>
class QuestRow : public Component {
   public:
    void show(const QuestCard& card);

    // Runs after the claim, so the owner already reads the changed state; it may stay empty.
    std::function<void()> onClaimed;

    void bind(Binder& b) override;

   private:
    void showProgress(const Progress& progress);
    void showButton(const QuestCard& card);
    void Btn_Get();

    std::function<void(Object&)> claim;
    Ref<class ItemControll> picture;
    Ref<Object> prizes;
    Ref<class Image> face, sign, goods;
    Ref<class Text> tag, title, note, reward, hint, count, label;
    Ref<class Level> bar;
    Ref<class Button> button;
    Ref<Object> gem, ticked;
};
