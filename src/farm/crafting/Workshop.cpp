/*
 * Runs one window through its four pages. A derived class fills the menu through openMenu, and its
 * buttons can lead to openList or openSale. turnTo switches the parts that belong to a page and
 * then tells the derived class through turnedTo. The grids report cells by index, so recipes and
 * goods must stay in step with what their grid shows. After something is made or sold, the page is
 * set up again from what is left.
 */
#include "farm/crafting/Workshop.h"

#include "data/texts/T.h"
#include "economy/cells/CellGrid.h"
#include "economy/cells/SellObj.h"
#include "economy/purchases/PurchaseDialog.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "farm/crafting/MakePage.h"
#include "hub/ControllCenter.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Windows.h"
#include "ui/dialogs/TrsBG.h"
#include "ui/portraits/ImgPlayerAnim.h"

namespace {

// Grey while it can't be made
CellLook recipeCell(const CraftRecipe& recipe) {
    CellLook look{{{recipe.makes == CraftRecipe::Item ? "ItemSprite" : "FoodSprite", recipe.product}}, recipe.name()};
    if (recipe.makes == CraftRecipe::Lesson) look.mark = Icon::Recipe;
    if (whyNotMake(recipe)) look.state = CellLook::Resting;
    return look;
}

// Both books of lessons share the last word.
int wordToMake(RecipeBook book) {
    return book == RecipeBook::Potions ? 413 : book == RecipeBook::Kitchen ? 2001 : 2002;
}

}  // namespace

void Workshop::bind(Binder& b) {
    b("_NPC", _NPC);
    b("Speech", speech);
    b("UI_Main", UI_Main);
    b("UI_Make0", UI_Make0);
    b("UI_Make1", UI_Make1);
    b("UI_Sell", UI_Sell);
    b("Purse", purse);
    b("text_Make", text_Make);
    b("Btn_Make1_OK", makeButton, &Workshop::Btn_Make1_OK);
    b("Btn_SellOK", sellButton, &Workshop::Btn_SellOK);
    b("Btn_Back", Btn_BackToList, &Workshop::Btn_Back);
    b("btn_exit", &Workshop::btn_exit);
    _NPC->object().setScale(1.15f);  // as at a counter
    // A tap opens the recipe at once, so there is nothing to pick in this grid.
    UI_Make0->picks = CellGrid::Picks::None;
    UI_Make0->onTap = [this](int index) { openRecipe(*recipes.at(index)); };
    UI_Sell->onTap = [this](int) { sellButton->wear("off", UI_Sell->picked().empty()); };
}

void Workshop::say(const std::string& speaker, const std::string& words) {
    speech->set(speaker.empty() ? words : format("<color=#8E5E3F><b>{0}</b></color>\n{1}", speaker, words));
}

// page is set first and turnedTo comes last, so the derived class speaks when the new page is
// already in place.
void Workshop::turnTo(Page next) {
    page = next;
    UI_Main->setShown(page == Page::Menu);
    UI_Make0->object().setShown(page == Page::Recipes);
    UI_Make1->object().setShown(page == Page::Make);
    UI_Sell->object().setShown(page == Page::Sale);
    Btn_BackToList->setShown(page != Page::Menu);
    makeButton->object().setShown(page == Page::Make);
    sellButton->object().setShown(page == Page::Sale);
    purse->setShown(page == Page::Menu || page == Page::Recipes);
    turnedTo(page);
}

void Workshop::openMenu(const std::vector<Offer>& offers) {
    UI_Main->destroyChildren();
    for (const Offer& offer : offers) {
        Object& button = templates().create("farm/offer", *UI_Main);
        button.name = offer.name;
        button.find("Picture")->get<Image>().show(offer.picture);
        button.find("Label")->get<Text>().set(offer.label);
        button.get<Button>().onTap = offer.open;
        button.get<Box>().wear("roomy", offers.size() <= 2);
        button.show();
    }
    sfx(Sfx::Click);
    turnTo(Page::Menu);
    hub()._trsBG->object().toFront();
    OpenWindow::hold(object(), BackKey::Workshop);
}

void Workshop::openList(RecipeBook chosen) {
    // Tested before anything changes, so after a refusal the player is still on the same page.
    if (openRecipes(chosen).empty()) return refuse(T::S(1036));  // “You know every recipe here!”
    sfx(Sfx::Click);
    book = chosen;
    text_Make->set(T::W(wordToMake(book)));
    recipes = openRecipes(book);
    turnTo(Page::Recipes);
    // The callback reads the member at each call, so showList can refresh recipes and then just
    // update the grid.
    UI_Make0->show(std::ssize(recipes), [this](int index) { return recipeCell(*recipes.at(index)); });
}

// Where it was left
void Workshop::showList() {
    recipes = openRecipes(book);
    UI_Make0->update(std::ssize(recipes));
    // Learning the last open lesson empties the list, and the menu is shown instead.
    turnTo(recipes.empty() ? Page::Menu : Page::Recipes);
}

void Workshop::openRecipe(const CraftRecipe& recipe) {
    turnTo(Page::Make);
    UI_Make1->Make1_FirstSetting(recipe);
    makeButton->wear("off", whyNotMake(recipe).has_value());
}

void Workshop::Btn_Make1_OK() {
    const CraftRecipe& recipe = UI_Make1->recipe();
    // Read before openRecipe sets the page up anew. That call also tests the recipe again: a
    // lesson just learned is now known, so its button goes off.
    const int count = UI_Make1->count();
    if (!make(recipe, count)) return;
    openRecipe(recipe);
    made(recipe, count);
    sfx(Sfx::Fanfare);
}

// The list is kept as a view, so the array behind it must outlive the sale. Only the first pick is
// sold, which fits a sale whose many is false, and front() counts on Btn_SellOK to stop an empty
// choice.
Workshop::Sale Workshop::saleOfItems(std::span<const int> list, PurchaseKind kind) {
    const auto sell = [this, kind](const Choices& picked) {
        const int item = picked.front().id;
        Order order = orderOf(kind, item, itemWare(item));
        order.after = [this] { showSale(); };
        askToBuy(std::move(order));
    };
    return {[list] { return itemChoices(list); }, sell};
}

void Workshop::openSale(Sale chosen) {
    sfx(Sfx::Click);
    sale = std::move(chosen);
    showSale();
}

void Workshop::showSale() {
    // Fetched anew each time, as this also runs after a purchase. Once the last goods are gone it
    // turns to the menu and then says why.
    goods = sale.goods();
    UI_Sell->picks = sale.many ? CellGrid::Picks::Many : CellGrid::Picks::One;
    UI_Sell->show(std::ssize(goods), [this](int index) { return goods.at(index).look; });
    sellButton->wear("off");
    turnTo(goods.empty() ? Page::Menu : Page::Sale);
    if (goods.empty()) refuse(T::S(499));  // “You have nothing for that.”
}

void Workshop::Btn_SellOK() {
    Choices picked;
    // The grid gives positions in goods, so goods may not change between showing and selling.
    for (int index : UI_Sell->picked()) picked.push_back(goods.at(index));
    if (picked.empty()) return refuse(T::S(263));  // “Nothing selected.”
    sale.sell(picked);
}

void Workshop::Btn_Back() {
    if (page == Page::Menu) return btn_exit();
    sfx(Sfx::Click);
    if (page == Page::Make) showList();
    else turnTo(Page::Menu);
}

void Workshop::btn_exit() { closePopup(); }
