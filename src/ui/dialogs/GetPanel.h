#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "economy/cells/Cells.h"
#include "engine/base/Registry.h"
#include "engine/scene/Component.h"

// One cell of the chooser
struct Choice {
    int id = 0;  // what it stands for
    CellLook look;
    std::string key = {};  // a pet's code
    bool picked = false;   // from the start
};
using Choices = std::vector<Choice>;

// Those of the bag that are on the list, in the bag's order
Choices itemChoices(std::span<const int> list);
Choices fishChoices();

// The panel in which one thing of many is chosen, or several. The owner of a kind says what there is and what OK does:
//     hub._getpanel->kinds.add(ChooserKind::FoodForGhost, {.title = 28, .list = carriedFoods, .ok = feedGhost});
//     hub()._getpanel->GetPanelSetting(ChooserKind::FoodForGhost);
class GetPanel : public Component {
   public:
    // Below the list: a sum behind its icon, or a few words
    struct Line {
        std::string text;
        std::optional<int> icon = {};
    };
    struct Kind {
        int title = 65;              // a word
        std::vector<int> tabs = {};  // words, three at most
        std::function<Choices(int tab)> list;
        std::function<bool(const Choices& picked)> ok;  // never without a pick; says whether the panel closes
        bool many = false;
        int nothingPicked = 263;                                    // the sentence that says so
        std::function<bool(const Choice&)> mayPick = nullptr;       // hears every tap, and tells why not
        std::function<Line(const Choices& picked)> line = nullptr;  // also without a pick
        std::function<std::vector<CellLook>()> inUse = nullptr;     // small cells over the list
        std::function<void()> inUseTapped = nullptr;
    };
    Registry<ChooserKind, Kind> kinds{"kind of chooser"};

    void GetPanelSetting(ChooserKind kind);
    int tab() const { return CosSpSelectNum; }
    void showInUse();  // anew
    void Btn_BirdOK();
    void Btn_Exit();

    void bind(Binder& b) override;

   private:
    void showTab(int tab);
    void showLine();
    Choices picked() const;

    const Kind* kind = nullptr;
    int CosSpSelectNum = 0;
    Choices choices;

    Ref<class Text> title, text_Ex, text_Words;
    Ref<class Image> icon;
    Ref<class CellGrid> list_cos;
    Ref<Object> Obj_Menu, Obj_potion, Obj_Sum, Obj_Empty;
    std::vector<Ref<Object>> Btn_Cos;
};
