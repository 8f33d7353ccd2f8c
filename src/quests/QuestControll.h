#pragma once

#include <vector>

#include "engine/scene/Component.h"

namespace QuestTab {
inline constexpr int Daily = 0, Monthly = 1, Events = 2, Village = 3, Endings = 4, Recipes = 5, FirstSteps = 6;
inline constexpr int Creatures = 7, Goals = 8, SevenDays = 9;
}  // namespace QuestTab

// The quest window. It is made for each opening, so hub().Quest_ is empty in between. Each tab is a template of its
// own, whose parts fill themselves when they are shown.
class QuestControll : public Component {
   public:
    void Btn_Menu(int tab);
    void Exit();
    void close();  // without a sound or cards, for buttons that lead elsewhere

    void Quest_TimeCheck();  // new quests if their time has come, and the countdown to the next ones
    void showNewDay();       // the quests are new
    void refresh();          // fills the tab on show anew
    void ApplyQuestDotToPanel();
    void RecipeQuestSetting();  // how many of them are done

    void bind(Binder& b) override;
    void shown() override;

   private:
    void turnTo(int tab);
    void startCountdown();
    void TutoQDotCheck();
    void Btn_GoHometown();
    void Btn_goAlbum();

    int _currentMenuIndex = QuestTab::Daily;
    std::vector<Ref<Object>> Trs_Scroll, Img_menu;
    Ref<class Text> title, text_recipeReward, text_recipeFinCount;
    Ref<class QuestCountdown> countdown;
    Ref<class Level> Bar_recipe;
    Ref<class Button> toHometown;
};
