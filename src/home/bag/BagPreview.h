#pragma once

#include "engine/scene/Component.h"
#include "figures/drawings/PersonDrawing.h"
#include "home/bag/BagLists.h"

// The upper part of the inventory: a large picture of what is chosen, and a few words about it or a tip.
class BagPreview : public Component {
   public:
    void showPlayer(const Look& look);
    void showPet(const PetData& pet);
    void showPetWearing(const PetData& pet, int accessory);
    void showThing(BagTab tab, const BagEntry& entry);
    void showNothing(std::string_view icon);

    void Tip_Setting(int panel);

    void bind(Binder& b) override;

   private:
    void show(Object& picture, std::string name = {}, std::string description = {});

    Ref<class isMeState> _isMeInven;
    Ref<class ItemControll> _isItem;
    Ref<Object> Img_Nothing;
    Ref<class Text> Text_Name, Text_buff, Text_ex, text_tip;
    Ref<class Level> Bar_PetLove;
};
