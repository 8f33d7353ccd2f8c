#pragma once

#include "engine/scene/Object.h"

// The ranking app of the phone: a menu of boards, and the best twenty of the one that is chosen.
class RankingControll : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    void Btn_Ranking(int index);

    std::vector<Ref<class Box>> Img_Menu;
    Ref<class ScrollView> Trs_Menu;
    Ref<class Text> title;
    Ref<class RankingRows> rows;
};
