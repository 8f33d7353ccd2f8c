#pragma once

#include <vector>

#include "engine/scene/Object.h"

// The pet contest: who jumps, what can be won and who is best. A game itself is the RiverStoneGameManager's.
class PanelMiniGame : public Component {
   public:
    void SelectPetSetting();
    void showEntry();
    void back();  // as the key of the device does

    Ref<class ContestRanking> ranking;

    void bind(Binder& b) override;
    void shown() override;

   private:
    void MenuSetting(int tab);
    void showPrizes();
    void Btn_GoGame();
    void Btn_QuickJoin(int games);
    void Btn_Exit();

    Ref<Object> Trs_MainWindow, Trs_RewardWindow, Trs_PetSeletWindow, Trs_Pet;
    Ref<class RiverStoneGameManager> MiniGameObj;
    Ref<class ItemControll> _pet;
    Ref<class Text> text_MiniPoint, text_love, text_prob, text_Totleprob, text_QuickJoin, text_QuickCost;
    std::vector<Ref<class Box>> img_menubutton;
};

void addContestChooser(class GetPanel& chooser);
