#pragma once

#include <vector>

#include "engine/scene/Object.h"

// The choice of a present, or of a ring.
class GiftPanel : public Component {
   public:
    void GiftSetting(int npc);
    void GiftSetting_love(int npc);
    void givePiece(bool putOn);  // the one that is picked, when the player has said whether it is to be worn

    void bind(Binder& b) override;

   private:
    void open(int npc, bool rings);
    void Btn_GiftButtonSetting(int kind);
    void Btn_GiftOK();
    int picked() const;

    int npc = 0, NowGiftMenuNum = 0;
    bool proposing = false;
    std::vector<int> onOffer;

    Ref<class Text> title, deed;
    Ref<class HEAD> head;
    Ref<Object> ObjButton, nothing;
    std::vector<Ref<class Box>> Btn_menu;
    Ref<class CellGrid> GiftList;
};
