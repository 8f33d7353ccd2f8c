#include "home/RoomControll.h"

#include <array>

#include "data/records/ItemData.h"
#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "engine/world/Sprite.h"
#include "home/GridControll.h"
#include "home/UseCheck.h"
#include "home/furniture/PetBowl.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "npc/home/NPCWalk.h"
#include "quests/GuideBubbles.h"
#include "ui/scenes/CStringAni.h"
#include "world/player/isPlayerState.h"

namespace {

template <class T>
Ref<T> part(Object& home, std::string_view name) {
    Object* object = home.find(name);
    return object ? object->component<T>() : nullptr;
}

void collect(std::vector<Ref<GridControll>>& furniture, const Object& from) {
    for (auto& child : from.children()) {
        if (auto* piece = child->component<GridControll>()) furniture.emplace_back(piece);
        collect(furniture, *child);
    }
}

}  // namespace

// Every home has other things.
void RoomControll::bind(Binder&) {
    collect(furniture, object());
    Img_Food = part<Sprite>(object(), "Img_Food");
    Sp_Food = part<Sprite>(object(), "Sp_Food");
    Sp_Food2 = part<Sprite>(object(), "Sp_Food2");
    Sp_Food3 = part<Sprite>(object(), "Sp_Food3");
    Img_PetFood = part<Sprite>(object(), "Img_PetFood");
    _deskitem = part<Sprite>(object(), "_deskitem");
    _TVitem = part<Sprite>(object(), "_TVitem");
    _RoomNPC = part<NPCWalk>(object(), "_RoomNPC");
    ObjCheckItem = part<Sprite>(object(), "ObjCheckItem");
}

void RoomControll::shown() {
    if (Sp_Food) Sp_Food->object().setShown(!hub().InviteNum.empty());
    for (auto& plate : {Sp_Food2, Sp_Food3})
        if (plate) plate->object().hide();
    RoomCheck();
    DeskitemCheck();
    TVitemCheck();
    PetFoodCheck();
    pointAtBowl();
}

// Timo's stray sits in its box until the player takes it in. Mika keeps her computers as long as her coupon game runs.
void RoomControll::RoomCheck() {
    static constexpr std::array housemates{Friend::Timo, Friend::Mika, Friend::Lila, Friend::Rosa};  // by house
    const int house = saved().FurData.HouseLV;
    if (_RoomNPC) {
        _RoomNPC->NPCFirstSetting(housemates.at(house));
        _RoomNPC->object().setShown(!CStringAni::NowTuto);  // Timo is at work all through the prologue
    }
    if (!ObjCheckItem) return;
    const MessageData* thread = MessageList::MessageDataDic.find(Friend::Timo);
    if (house == 0) ObjCheckItem->object().setShown(!thread || !thread->Quest[0]);
    else
        ObjCheckItem->show("ItemSprite",
                           saved().NPCInfodata.RegQuest.at(Friend::Mika) ? Item::GameConsole : Item::Desktop);
}

GridControll* RoomControll::grid(int kind) const {
    const auto piece = std::ranges::find(furniture, kind, [](auto& one) { return one->Kind; });
    return piece == furniture.end() ? nullptr : piece->get();
}

bool RoomControll::isSeat(Cell cell) const {
    return std::ranges::any_of(furniture, [cell](auto& piece) { return piece->isSeat(cell); });
}

// Nobody squeezes in where the player stands.
int RoomControll::Check_FurUse(GridControll* spot, UseCheck& user) const {
    user.Index = -1;
    const int places = spot ? static_cast<int>(spot->UseList.size()) : 0;
    for (int place = 0; place < places; ++place) {
        if (spot->UseList[place] || (user.isFriend() && isPlayerOn(spot->seat(place)))) continue;
        spot->UseList[place] = user;
        return user.Index = place;
    }
    return -1;
}

bool RoomControll::isPlayerOn(Cell cell) { return hub().Player_isMe->walker->cell() == cell; }

void RoomControll::RemoveObjectFromList(UseCheck& user, GridControll* spot) const {
    if (!spot) return;
    for (auto& place : spot->UseList)
        if (place.get() == &user) {
            place = nullptr;
            user.Use = -1;
        }
}

void RoomControll::RemoveObjectFromLists(UseCheck& user) const {
    for (auto& piece : furniture) RemoveObjectFromList(user, piece.get());
}

void RoomControll::showFurniture() {
    for (auto& piece : furniture) piece->SprtieSetting();
}

void RoomControll::pointAtBowl() {
    const TutorialData& lessons = saved().Tutodata;
    if (Object* arrow = object().find("Objarrow"))
        arrow->setShown(lessons.Tuto8_PetWaer[1] && !lessons.Tuto9_Petfeed[0]);
}

void RoomControll::clearTable() {
    if (!hub().InviteNum.empty()) return;
    for (auto& plate : {Img_Food, Sp_Food})
        if (plate) plate->object().hide();
}

void RoomControll::lendDeskItem(int item) {
    if (_deskitem && !saved().Characterdata.NowDeskItem) _deskitem->show("ItemSprite", item);
}

// Who has no gadget of their own finds an old laptop there.
void RoomControll::DeskitemCheck() {
    constexpr int oldLaptop = 7;
    if (!_deskitem) return;
    const auto owned = [](int item) { return ItemList::ItemDataDic.contains(item); };
    if (const int chosen = saved().Characterdata.NowDeskItem) _deskitem->show("ItemSprite", chosen);
    else if (std::ranges::none_of(ToolItme_num, owned)) _deskitem->show("ItemSprite2", oldLaptop);
    else _deskitem->show(PictureHandle());
}

void RoomControll::TVitemCheck() {
    if (!_TVitem) return;
    if (const int chosen = saved().Characterdata.NowTVItem) _TVitem->show("ItemSprite", chosen);
    else _TVitem->show(PictureHandle());
}

void RoomControll::PetFoodCheck() {
    enum { Full, HalfFull, Empty };

    if (!Img_PetFood) return;
    const int food = saved().PlayTimedata.Setpet_PetFood_ex;
    Img_PetFood->show("PetSprite", food < 1 ? Empty : food > petFoodRoom() / 2 ? Full : HalfFull);
    if (food >= 1) return hub().guides->hide(Topic::PetFood);
    change(saved().PlayTimedata).Setpet_PetFood_ex = 0;
    hub().guides->QuestSetting(Advice::BowlIsEmpty);
}
