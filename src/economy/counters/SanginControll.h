#pragma once

#include <functional>
#include <map>
#include <optional>
#include <string>
#include <variant>

#include "economy/cells/SellObj.h"
#include "economy/counters/CounterKind.h"
#include "engine/base/Registry.h"
#include "engine/scene/Component.h"

// The service window, in which every shopkeeper, clerk and visitor talks to the player: a portrait, a few words, and
// below them rows of wares or a page of the counter's own. The feature that owns a kind says what it shows:
//     hub._sangin->kinds.add(CounterKind::PetCentre, {.title = 462,
//                                                     .clerk = Counter::Keeper{Shopkeeper::PetCentre},
//                                                     .talk = [] { return T::S(849); },
//                                                     .page = "pets/centre",
//                                                     .fill = [](Object& page) { page.get<PetCentre>().fill(); },
//                                                     .tabs = petTabs});
struct Counter {
    // Whose portrait it is
    struct Keeper {
        int number;
    };
    struct Neighbour {
        int number;
    };
    struct Thing {  // where nobody serves
        const char* picture;
    };

    struct Tab {
        CounterKind kind;
        int word;
        bool (*dot)() = nullptr;  // something waits there
    };
    struct MainButton {
        std::string label;
        bool rests = false;  // grey; it still hears the tap
    };

    int title = -1;  // a word; none: the clerk's name
    std::variant<Keeper, Neighbour, Thing> clerk;
    std::function<std::string()> talk;

    std::function<Wares()> wares = nullptr;
    std::string page = {};                             // a template, made once for all kinds that name it
    std::function<void(Object& page)> fill = nullptr;  // at every opening and refresh
    std::vector<Tab> tabs = {};                        // three at most, its own among them

    std::function<MainButton()> button = nullptr;  // none: the player's money stands there
    std::function<void()> select = nullptr;

    std::function<void()> left = nullptr;  // the window has closed; cards that wait are shown after this
    bool atGate = false;                   // and the home life goes on

    RewardKind currency = RewardKind::Money;  // in which it is paid
    int place = -1;  // a word: where it stands, for those who reach it by a tab or by the phone
};

class SanginControll : public Component {
   public:
    Registry<CounterKind, Counter> kinds{"kind of counter"};

    void SanginWindowFirstSetting(CounterKind kind);
    void refresh();   // something was bought or has changed
    void Btn_Exit();  // reports ShopLeft

    CounterKind KIND{};  // on show, or last shown

    void take(Object& window);  // when it has been made

   private:
    const Counter& counter() const { return kinds.at(KIND); }
    void showClerk();
    void showTabs();
    void showPage();
    void showButton();
    void makeRoom(std::size_t wares);
    void Btn_Select();

    Ref<Object> window, tabBar, SellList, WindowObj, purse;
    Ref<class Text> title, text_Ex, text_Place, text_BtnTxt;
    Ref<class ImgPlayerAnim> Me;
    Ref<class Image> ObjItem;
    Ref<class Box> panel, selectButton;
    std::vector<Ref<Box>> tabs;
    std::map<std::string, Ref<Object>> pages;
};
