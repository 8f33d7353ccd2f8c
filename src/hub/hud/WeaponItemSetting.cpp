#include "hub/hud/WeaponItemSetting.h"

#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "economy/cells/CellGrid.h"
#include "economy/cells/ItemControll.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "farm/fishing/FishingManager.h"
#include "farm/place/FarmObj.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Sounds.h"
#include "hub/hud/NeedBars.h"
#include "pets/walking/PetDummy.h"
#include "university/clubs/BuskingManager.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"

namespace {

constexpr float cellWidth = 34, cellHeight = 38, gap = 4;

const std::span<const int> usable[]{Useitem_num, Attack_num, QuestItme_num, seed_num};

bool isInHand(int item) {
    if (item == Item::Guitar) return player().MyMode == isPlayerState::Busking;
    return contains(Attack_num, item) && player().MyMode == isPlayerState::Sword;
}

// The stray or the plot that the player stands at
template <class Thing>
Thing* touched() {
    return player().ColObj ? player().ColObj->component<Thing>() : nullptr;
}

void toggleBlaster(int blaster) {
    const bool draws = !isInHand(blaster);
    player().MyMode = draws ? isPlayerState::Sword : isPlayerState::Outdoors;
    GameManager::GM_->StopCor();
    if (!draws) return;
    player().WeaponSetting(blaster);
    hub().MM->ShootStart();
}

void putGuitarAway() {
    player().MyMode = isPlayerState::Outdoors;
    player().stand();
    player().Img_tube->hide();
    player().HandItem2->hide();
    hub().busking->close();
    hub().TrsReal_TalkNotice_chick->show();
}

void playGuitar() {
    if (BuskingManager::IsBuskingStopCondition()) return refuse(T::S(1172));  // “Too worn out to play. Eat, wash,...”
    player().MyMode = isPlayerState::Outdoors;
    GameManager::GM_->StopCor();
    player().MyMode = isPlayerState::Busking;
    player().UseItemSetting(Item::Guitar);
    player().AnimSetting(Stance::Wields);
    hub().busking->open();
}

void castRod() {
    constexpr float effort = 10;
    if (!player().IsWater()) return refuse(T::S(1182));  // “Step into the water to fish: Park, Harbour beach or...”
    if (saved().StatData.isEnergy < effort) return refuse(T::S(37));  // “Not enough energy.”
    change(saved().StatData).isEnergy -= effort;
    hub().needs->EnergySetting();
    hub()._fishingmanager->open();
    player().UseItemSetting(Item::FishingRod);
    toastSilently(labelled(T::S(1184), "-10"));  // “Line's out! Energy”
}

}  // namespace

bool WeaponItemSetting::takes(int item) {
    return std::ranges::any_of(usable, [item](auto list) { return contains(list, item); });
}

std::vector<int> WeaponItemSetting::items() {
    std::vector<int> held;
    for (auto list : usable) std::ranges::copy_if(list, std::back_inserter(held), itemCount);
    return held;
}

void WeaponItemSetting::bind(Binder& b) {
    b("WeaponList", WeaponList);
    WeaponList->picks = CellGrid::Picks::None;
    WeaponList->onTap = [this](int index) { BtnItem(shownItems.at(index)); };
}

void WeaponItemSetting::WeaponListSetting() {
    shownItems = items();
    columns = columnsInView();
    const int count = static_cast<int>(shownItems.size());
    makeRoom(count);
    WeaponList->show(count, [this](int index) { return itemCell(shownItems.at(index)); });
}

// As many as stand between the edge of the screen and the way home
int WeaponItemSetting::columnsInView() const {
    constexpr float edges = 12, air = 6;
    const float wayHome = hub().UI_Bot_Right->get<Box>().size().x;
    return std::max(1, static_cast<int>((canvas().frame().size().x - edges - wayHome - air + gap) / (cellWidth + gap)));
}

// Two rows leave the way free that the player goes. What has no room in them looks out below and scrolls.
void WeaponItemSetting::makeRoom(int count) {
    const float rows = count <= columns ? 1 : count <= 2 * columns ? 2 : 2.3f;
    const int perRow = std::clamp(count, 1, columns);
    Box& grid = WeaponList->object().get<Box>();
    grid.set("cols", std::to_string(perRow));
    grid.setSize({static_cast<float>(perRow) * (cellWidth + gap) - gap, rows * (cellHeight + gap) - gap});
}

// Whatever ends the game or the song, the bar shows what is in the player's hands.
void WeaponItemSetting::tick() {
    if (columns != columnsInView()) WeaponListSetting();
    for (int index = 0; int item : shownItems)
        if (Object* cell = WeaponList->cell(index++)) cell->get<ItemControll>().setChosen(isInHand(item));
}

// Nobody plays on with something else in hand.
void WeaponItemSetting::BtnItem(int item) {
    if (item != Item::Guitar && isInHand(Item::Guitar)) putGuitarAway();
    if (item == Item::Guitar) isInHand(item) ? putGuitarAway() : playGuitar();
    else if (item == Item::FishingRod) castRod();
    else if (contains(Attack_num, item)) toggleBlaster(item);
    else if (contains(QuestItme_num, item)) feedStray(item);
    else plant(item);
}

void WeaponItemSetting::feedStray(int treat) {
    PetDummy* stray = touched<PetDummy>();
    if (!stray) return refuse(T::S2(1101));  // “Only strays take it. Stand beside one!”
    if (stray->isEat) return sfx(Sfx::Knock);
    stray->GoEatMotion(treat);
    ItemUse(treat);
}

void WeaponItemSetting::plant(int seed) {
    FarmObj* plot = touched<FarmObj>();
    if (!plot) return refuse(T::S(1045));  // “Stand on your plot and plant a seed!”
    if (!plot->isEmpty()) return sfx(Sfx::Knock);
    plot->FarmSetting(seed);
    ItemUse(seed);
}

void WeaponItemSetting::ItemUse(int item) {
    if (!takeItem(item)) return;
    player().MyMode = isPlayerState::Outdoors;
    GameManager::GM_->StopCor();
    WeaponListSetting();
    guide().on(Event::ItemUsed, item);
}
