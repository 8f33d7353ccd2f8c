#pragma once

#include <string>
#include <vector>

#include "engine/scene/Object.h"
#include "pets/PetGroups.h"

// The window of the three groups, for the pet that the inventory shows. What may be done stands in PetGroups.
class PresetControll : public Component {
   public:
    void Btn_Exit();

    void bind(Binder& b) override;
    void shown() override;
    void hidden() override;

   private:
    void PreSetFirstSetting();
    void RefreshPresetSlots(PetGroup group);
    void showMember(Object& row, PetGroup group, const struct PetData& pet);
    void RefreshAfterPresetChange();

    void Btn_OK(PetGroup group);
    void Btn_Delete(PetGroup group, std::string pet);
    void Btn_ReleasePet();
    void ApplyPreset(PetGroup group, int preset);

    Object& card(PetGroup group) const { return *cards.at(static_cast<int>(group)); }

    std::string code;  // of the pet that is being placed
    std::vector<Ref<Object>> cards;
    Ref<class PetPlace> _mePet;
    Ref<class Text> text_meName, text_mePet;
    Ref<class ScrollView> groups;
};
