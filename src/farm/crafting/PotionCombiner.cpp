#include "farm/crafting/PotionCombiner.h"

#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "npc/TownLooks.h"
#include "quests/FirstSteps.h"
#include "ui/portraits/ImgPlayerAnim.h"

void PotionCombiner::shown() {
    _NPC->wear(shopkeeperLook(Shopkeeper::Merchant));
    openMenu({{"Btn_Make0", "icons/cauldron", T::W(413), [this] { openList(RecipeBook::Potions); }},  // “Brew”
              {"Btn_Sell", "icons/money-bag", T::W(414),                                              // “Sell”
               [this] { openSale(saleOfItems(Ingredient_num, PurchaseKind::SellPotions)); }}});
}

void PotionCombiner::turnedTo(Page next) {
    // “Welcome! Brewing today, or selling?” “Let's see what you've found.” “So, what shall we brew? Mushrooms grow...”
    say(shopkeeperName(Shopkeeper::Merchant), T::S(next == Page::Menu ? 543 : next == Page::Sale ? 545 : 544));
}

void PotionCombiner::made(const CraftRecipe&, int count) { countFirstStep(FirstSteps::PotionsBrewed, count); }
