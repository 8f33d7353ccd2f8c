#pragma once

#include <vector>

#include "engine/scene/Component.h"
#include "hub/floor/Rewards.h"

// The pet shop of the phone: draws for tickets, the offers of the day, and more room.
class PetMall : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;
    void languageChanged() override { refresh(); }

   private:
    void refresh();
    void showToday();
    void showWaresOfTheShop();
    void showOdds(std::vector<RewardKind> tickets);
    void showList();

    void Btn_TodayGetPet();
    void Btn_TodayPetCos();
    void Btn_PetTodayCosReset();
    void Btn_SpPetCostumeDraw();

    Ref<class ScrollView> list;
    Ref<Object> Obj_Probability, Obj_Club, Trs_Wares, oddsPets;
    std::vector<Ref<class Peticon>> _peticon;
    std::vector<Ref<Object>> oddsBlocks;
    Ref<class ImgPlayerAnim> _NPC;
    Ref<class ItemControll> TodayCos;
    Ref<class Box> Btn_GetTodyPet;
    Ref<class Text> text_TodayPet, text_TodayPetState, text_TodayCos, text_FreeDraws, text_ClubDraw;
};
