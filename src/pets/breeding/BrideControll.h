#pragma once

#include <array>
#include <optional>
#include <string>
#include <vector>

#include "engine/scene/Clock.h"
#include "engine/scene/Object.h"

struct PetData;

// The window in which two pets are paired: first the parents, then what may come of them. It lies over the counter,
// and game time stands still meanwhile.
class BrideControll : public Component {
   public:
    void askForPrice();  // the player has read the warning
    bool Btn_Ok2();      // and pays if it says so
    void Btn_Exit();

    void bind(Binder& b) override;
    void shown() override;
    void hidden() override { pause.reset(); }

   private:
    enum Gender { Male, Female };

    const PetData* parent(Gender gender) const;
    void showPage(int page);
    void Btn_Gender(Gender gender);
    void showParents();
    void Btn_Next();
    void UI2Setting(const PetData& dad, const PetData& mom);

    std::array<std::string, 2> parents;  // by gender
    Gender listed = Male;
    std::vector<std::string> _filteredPetKeys;
    std::optional<TimeHold> pause;

    std::vector<Ref<Object>> _UI;
    std::vector<Ref<class Box>> Img_menu;
    std::vector<Ref<class ItemControll>> _myPet, PrePet;
    Ref<class CellGrid> scroller;
    Ref<Object> Obj_Empty;
    Ref<class ScrollView> previews;
    Ref<class Text> text_BuffCandidates, text_Cost;
};
