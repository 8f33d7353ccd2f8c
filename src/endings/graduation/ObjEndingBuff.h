#pragma once

#include "endings/graduation/EndingPage.h"
#include "endings/graduation/PotionCart.h"

// The shop in which the hearts of a run become potions for the next.
class ObjEndingBuff : public EndingPage {
   public:
    RoutineOf<PotionCart> ObjEndingBuffFirstSetting(PotionCart empty);  // until it is brought back with something in it

    void bind(Binder& b) override;

   private:
    void showOffers();
    void showCart();
    void Open_Purchase(int uid);
    void Btn_Purchase_OK();
    void Bnt_Alldone();

    PotionCart cart;
    int SelectUid = 0;

    Ref<Object> Offers, EmptyCart, trs_Purchase;
    Ref<class List> List_ObjPotionCart;
    Ref<class Text> text_title, text_love, text_pur_title, text_love_fake;
    Ref<class Image> img_purchaseIcon;
    Ref<class Stepper> Pur_Ex;
};
