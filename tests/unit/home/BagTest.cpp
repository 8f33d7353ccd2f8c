/*
 * Checks what the bag lists, in which order and with which buttons, and then works the bag's
 * window in a running game. The listing tests put things straight into the saved lists and read
 * them back through bagEntries or bagButtons. BagAtHome first brings the game past its title, then
 * opens panels and presses buttons as a player would. The last tests cover the window that plays
 * back tries at raising a rank, and the hints about endings.
 */
#include "GameTest.h"
#include "SettledIn.h"
#include "data/records/FishData.h"
#include "data/records/ItemData.h"
#include "data/records/MyHairData.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "engine/world/Tappable.h"
#include "home/bag/NewCosInven.h"
#include "home/bag/WindowEnhance.h"
#include "home/info/EndingGuide.h"
#include "hub/Guide.h"
#include "hub/floor/Bag.h"
#include "hub/start/TapToStart.h"
#include "pets/PetGroups.h"
#include "world/player/isPlayerState.h"

namespace {

using BagTest = GameTest;
using Uids = std::vector<int>;

// The sorting is set first because bagEntries takes just the tab and goes by what was last chosen
// for it.
Uids listed(BagTab tab, BagSorting sorting) {
    setBagSorting(tab, sorting);
    Uids uids;
    for (const BagEntry& entry : bagEntries(tab)) uids.push_back(entry.uid);
    return uids;
}

TEST_F(BagTest, ThingsStandOnTheirTabsAndByRankOnTheirShelves) {
    for (auto [uid, count] : {std::pair{7, 1}, {37, 9}, {33, 1}, {12, 1}, {143, 4}, {38, 2}, {32, 1}, {47, 5}})
        addItem(uid, count);
    // A count of nought keeps a thing off the shelves: 145 turns up in none of the lists below.
    // Uid 2 does, though nothing here adds it.
    ItemList::ItemDataDic[145].Num = 0;
    EXPECT_EQ(listed(BagTab::Items, {}), (Uids{2, 7, 37, 33, 38, 32, 47}));
    EXPECT_EQ(listed(BagTab::Items, {.descending = true}), (Uids{47, 32, 38, 33, 37, 7, 2}));
    // By rank the shelves keep their places and the direction counts within a shelf. From this
    // list to the next, 47 and 33 change places, as do 38 and 37, while 32, 2 and 7 stay. Without
    // ranks, descending turns the whole list round.
    EXPECT_EQ(listed(BagTab::Items, {.byRank = true}), (Uids{47, 33, 32, 2, 38, 37, 7}));
    EXPECT_EQ(listed(BagTab::Items, {true, true}), (Uids{33, 47, 32, 2, 37, 38, 7}));
    EXPECT_EQ(listed(BagTab::Creatures, {}), Uids{12});
    EXPECT_EQ(listed(BagTab::Livestock, {}), Uids{143});
}

TEST_F(BagTest, HairIsListedInItsColour) {
    // This hair is kept under 7 but listed as 8, the number of its colour. The last check shows
    // that sorting one tab by rank leaves another tab's choice alone.
    MyHairList::MyHairDataDic[7] = {.Rank = 3, .Color = 8};
    MyHairList::MyHairDataDic[4] = {.Rank = 3, .Color = 4};
    EXPECT_EQ(listed(BagTab::Hair, {true, true}), (Uids{8, 4, 0}));
    EXPECT_FALSE(bagSorting(BagTab::Pets).byRank);
}

TEST_F(BagTest, PetsInUseAndFavouritesStayOnTop) {
    // The codes are entered out of alphabetical order, with a capital among them, to tell the
    // unsorted order from one by letters. Whatever the sorting, "along" stays first for being in a
    // group and "favourite" second; just the other three change places.
    for (const char* code : {"b", "Z", "favourite", "a", "along"}) PetList::PetDataDic[code].Rank = 2;
    PetList::PetDataDic["a"].Rank = 1;
    PetList::PetDataDic["favourite"].SP = true;
    PetGroups::add(PetGroup::University, "along");
    const std::pair<BagSorting, const char*> orders[]{{{false, false}, "along favourite b Z a "},
                                                      {{false, true}, "along favourite a Z b "},
                                                      {{true, false}, "along favourite a Z b "},
                                                      {{true, true}, "along favourite b Z a "}};
    for (const auto& [sorting, order] : orders) {
        setBagSorting(BagTab::Pets, sorting);
        std::string codes;
        for (const BagEntry& entry : bagEntries(BagTab::Pets)) codes += entry.pet + " ";
        EXPECT_EQ(codes, order);
    }
}

TEST_F(BagTest, EachThingHasItsButtons) {
    // Each value marks one thing in the table below as being in use: hair 7, item 8 and creature
    // 12. Accessory 5 is on some other pet and 6 on the pet handed to bagButtons, so 5, 6 and 7
    // get three different sets of buttons.
    CharacterData& player = saved().Characterdata;
    player.Cos_isMyHair = 7, player.NowTVItem = 8, player.CreatureList = {12};
    PetList::PetDataDic["other"].Acc = 5;
    PetData dressed;
    dressed.Acc = 6;
    // The slots are the numbers behind BagButton, in the order in which the buttons are offered;
    // the same buttons in another order fail.
    const struct {
        BagTab tab;
        int uid;
        Uids slots;
    } things[]{
        {BagTab::Hair, 7, {6}},
        {BagTab::Hair, 8, {0, 1, 3, 13}},  // another colour of it
        {BagTab::Hair, 0, {0, 3, 13}},
        {BagTab::Hair, 2, {0, 1, 3, 5, 13}},
        {BagTab::Clothes, 0, {}},
        {BagTab::Accessories, 0, {6}},
        {BagTab::PetAccessories, 5, {0, 5}},
        {BagTab::PetAccessories, 6, {6, 14}},
        {BagTab::PetAccessories, 7, {0, 3, 5, 13}},
        {BagTab::Creatures, 12, {6}},
        {BagTab::Items, 24, {5, 8}},
        {BagTab::Livestock, 143, {7}},
        {BagTab::Items, Item::Smartphone, {}},
        {BagTab::Items, Item::Guitar, {}},
        {BagTab::Items, Item::Blaster, {0}},
        {BagTab::Items, 8, {5, 11}},
        {BagTab::Items, 9, {5, 10}},
    };
    for (const auto& [tab, uid, slots] : things) {
        Uids offered;
        for (BagButton button : bagButtons(tab, {uid, uid}, &dressed)) offered.push_back(static_cast<int>(button));
        EXPECT_EQ(offered, slots) << "tab " << static_cast<int>(tab) << ", " << uid;
    }
}

struct BagAtHome : GameTest {
    // The base class is built before this member, so the hub is there by the time the reference is
    // bound.
    NewCosInven& bag = *hub().inventory;

    BagAtHome() {
        saved().Tutodata.ShortTuto_Cos = true;
        settleIn();
        hub().title->Btn_TaptoStart();
        run(3);
    }
    void tap(const char* name) { bag.object().find(name)->get<Tappable>().onTap(); }
};

TEST_F(BagAtHome, APetThatIsSentHomeStaysThere) {
    PetList::PetDataDic["a"].Code = "a";
    // The pet is put into all groups, because one that was left would bring it along again. align
    // runs after the button so that a pet it fetched back would show up in the last check.
    for (PetGroup group : petGroups) PetGroups::add(group, "a");
    bag.open(NewCosInven::PetPanel);
    bag.press(BagButton::TakeOff);
    PetGroups::align();
    for (PetGroup group : petGroups) EXPECT_TRUE(PetGroups::along(group).empty());
}

TEST_F(BagAtHome, TheBlasterAndTheGuitarAreTakenInHand) {
    for (auto [item, mode] :
         {std::pair{Item::Guitar, isPlayerState::Instrument}, {Item::Blaster, isPlayerState::Sword}}) {
        // Emptied in both rounds, so that the guitar of the first is not in the bag beside the
        // blaster. The second round starts in the mode that the first one left and has to replace
        // it.
        ItemList::ItemDataDic.clear();
        addItem(item);
        bag.open(NewCosInven::ItemPanel);
        tap("Btn_ItemSetting");
        bag.press(BagButton::Ok);
        run(2);
        EXPECT_FALSE(bag.object().shown());
        EXPECT_EQ(hub().Player_isMe->MyMode, mode);
    }
}

TEST_F(BagAtHome, ALessonCanTakeTheMealOver) {
    addFood(4);
    ItemList::ItemDataDic.clear();
    // Answering true claims an event for the listener. Opening the bag then leaves btn_Select5
    // hidden, and pressing Eat does not use up the food, whose count stays at 1.
    guide().listen(bag, [](Event event, int) { return event == Event::InventoryOpened || event == Event::Eats; });
    bag.open(NewCosInven::ItemPanel);
    EXPECT_FALSE(bag.object().find("btn_Select5")->shown());
    bag.press(BagButton::Eat);
    EXPECT_EQ(foodCount(4), 1);
    EXPECT_EQ(itemCount(Item::Smartphone), 1) << "an empty bag has its phone again";
}

TEST_F(BagTest, TriesArePlayedBackAndSummedUp) {
    TextSetting::ChangeLanguage(1);
    Object& window = templates().create("home/enhance-tries", layer("windows"));
    const auto says = [&](const char* name) { return window.find(name)->get<Text>().markup(); };
    // Three tries start from rank 7. The first works, so the chance shown next falls from 93 to 92
    // per cent. Two successes end at 7 + 2 = 9, and the failure between them costs no rank.
    window.get<WindowEnhance>().CheckEnhance({true, false, true}, 7, CostumeKind::Hair, 2);
    EXPECT_EQ(says("Text_Content"), "Chance: 93%\n\n(1/3)");
    run(2.7);
    EXPECT_EQ(says("Text_Content"), "Chance: 92%\n\n(2/3)");

    window.find("Btn_Speed")->get<Tappable>().onTap();
    run(5);
    EXPECT_TRUE(says("Text_Content").ends_with("2 worked, 1 didn't"));
    // The bracket in front of the number belongs to the markup. With it the whole number is
    // compared, so 19 would not pass for 9.
    EXPECT_TRUE(says("Text_FakeRank").ends_with(">9"));

    // With no tries there is nothing to play: the rank stays 4 and the way out is shown at once,
    // without any time being run.
    window.get<WindowEnhance>().CheckEnhance({}, 4, CostumeKind::PetAccessory, 2);
    EXPECT_TRUE(says("Text_FakeRank").ends_with(">4"));
    EXPECT_TRUE(window.find("Btn_Exit")->shown());
}

using EndingGuideTest = GameTest;

// Two numbers come back for all three endings asked about, even where 0 has to be among them. With
// no endings reached the guide still has text: a dash, and the name of ending 1.
TEST_F(EndingGuideTest, AlwaysHasTwoHints) {
    EXPECT_EQ(GetSimilarEndingNums(4), (Uids{12, 0}));
    EXPECT_EQ(GetSimilarEndingNums(48), (Uids{20, 19}));
    EXPECT_EQ(GetSimilarEndingNums(51), (Uids{0, 1}));
    const std::string withoutEndings = endingGuide({});
    EXPECT_NE(withoutEndings.find(">-<"), std::string::npos);
    EXPECT_NE(withoutEndings.find(TextSetting::Txt_Ending_Name[1]), std::string::npos);
}

}  // namespace
