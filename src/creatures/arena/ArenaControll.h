#pragma once

#include "engine/scene/Object.h"

// The lobby of the arena: the host's welcome with the ranking, and then the choice of three creatures
class ArenaControll : public Component {
   public:
    std::vector<int> CreSelectUID;  // in the order of the choice; the match reads them

    void Btn_Exit();

    void bind(Binder& b) override;
    void shown() override;

   private:
    void UISetting(int page);
    void Btn_join();
    void Btn_SelectCre(int creature);
    void Btn_Ok();
    void fillCard(Object& card, int creature);
    void SelectCreatureSetting();

    std::vector<Ref<Object>> TrsUI, CreIcon;
    Ref<class ImgPlayerAnim> Me;
    Ref<class Text> text_Ex, text_price, text_bestdamage;
    Ref<class List> Trs_Card;
    Ref<class RankingRows> board;
};
