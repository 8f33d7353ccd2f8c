#pragma once

#include "engine/scene/Component.h"
#include "home/Costumes.h"

// Buys ranks of a piece for gems, or sells them back. It never fails.
class ItemEnhance : public Component {
   public:
    struct Piece {
        CostumeKind kind = CostumeKind::Clothes;
        int uid = 0;
        int key = 0;  // what it is kept under: all colours of a hair share one rank
    };

    // Or they tell the player why not
    static void open(Piece piece);
    static void openReset(Piece piece);

    void Btn_Ok2();  // when the player has said yes

    void bind(Binder& b) override;
    void shown() override;
    void hidden() override;

   private:
    void begin(Piece next, bool selling);
    void showQuantity(int ranks);
    Price price() const;
    std::string marked(int number) const;
    void Btn_Ok1();
    void Btn_ResetOK();
    Routine MoveAndCount(int target);

    Piece piece;
    int NowRank = 0;
    bool sells = false;

    Ref<Object> NowCos, AfterCos, Img_Arrow, trs_Num, trs_gem, btn_Exit, btn_Ok;
    Ref<class ItemControll> nowPicture, afterPicture;
    Ref<class Stepper> stepper;
    Ref<class Text> text_Title, text_NowCosRank, text_afterCosRank, text_PlusGem, text_ResetGetGem, text_EnhanceFin;
};
