#pragma once

#include <functional>
#include <span>

#include "engine/scene/Object.h"
#include "farm/crafting/Recipes.h"
#include "ui/dialogs/GetPanel.h"

// What the potion table and the kitchen share: somebody who talks, and four pages of which one is open. The menu leads
// to a list of recipes and on to one of them, or to a sale.
class Workshop : public Component {
   public:
    void Btn_Back();  // from the menu it leaves
    void btn_exit();

    void bind(Binder& b) override;

   protected:
    struct Offer {
        const char* name;  // of its button
        const char* picture;
        std::string label;
        std::function<void()> open;
    };
    struct Sale {
        std::function<Choices()> goods;
        std::function<void(const Choices& picked)> sell;  // asks the purchase dialog
        bool many = false;
    };
    enum class Page { Menu, Recipes, Make, Sale };

    void openMenu(const std::vector<Offer>& offers);
    void openList(RecipeBook chosen);
    void openSale(Sale chosen);
    Sale saleOfItems(std::span<const int> list, PurchaseKind kind);
    void showSale();  // what is left
    void say(const std::string& speaker, const std::string& words);

    virtual void turnedTo(Page) {}
    virtual void made(const CraftRecipe& recipe, int count) = 0;

    Ref<class ImgPlayerAnim> _NPC;

   private:
    void turnTo(Page next);
    void showList();
    void openRecipe(const CraftRecipe& recipe);
    void Btn_Make1_OK();
    void Btn_SellOK();

    Page page = Page::Menu;
    RecipeBook book{};
    CraftRecipes recipes;
    Sale sale;
    Choices goods;

    Ref<Object> UI_Main, Btn_BackToList, purse;
    Ref<class CellGrid> UI_Make0, UI_Sell;
    Ref<class MakePage> UI_Make1;
    Ref<class Box> makeButton, sellButton;
    Ref<class Text> speech, text_Make;
};
