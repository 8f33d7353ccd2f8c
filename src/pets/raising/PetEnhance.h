#pragma once

#include <string>
#include <vector>

#include "engine/scene/Object.h"

struct PetData;

// The window in which a pet gains a star: first the choice of those who go, then the result.
class PetEnhance : public Component {
   public:
    void Enhance_FirstSetting();  // for the pet that the inventory shows
    void GoEnhance();
    void Btn_exit();

    void bind(Binder& b) override;
    void hidden() override;

   private:
    PetData& pet() const;
    std::vector<std::string> chosen() const;
    void SelectPet_Check();
    void Btn_UI0_Ok();
    void showResult();
    Routine celebrate(int given, bool withCard);
    void flyToPet(Object& figure);

    std::string code;
    std::vector<std::string> candidates;
    bool _enhancementApplied = false;

    std::vector<Ref<Object>> _UI, results;
    std::vector<Ref<class PetPlace>> eatBG;
    Ref<class ItemControll> _myPet, _myEnhancePet;
    Ref<class CellGrid> _List_eatPet;
    Ref<class Text> text_Name, text_Needed, text_Now, text_Next;
    Ref<Object> Obj_Empty, LockPanel, btn_OK;
};
