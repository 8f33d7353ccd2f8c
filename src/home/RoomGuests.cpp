#include "home/RoomGuests.h"

#include "data/save/DataManager.h"
#include "engine/base/NotBuilt.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/UseCheck.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "npc/home/NPCWalk.h"
#include "world/travel/MapManager.h"

void RoomGuests::InviteNPCFigureGet() {
    if (!hub().InviteNum.empty()) NOT_BUILT();
}

void RoomGuests::RoommateFigureGet() {
    if (saved().Characterdata.Roommate != -1) NOT_BUILT();
}

void RoomGuests::CreatureCheck() {
    if (!saved().Characterdata.CreatureList.empty()) NOT_BUILT();
}

// Rosa stays in the home that she shares, and begins her day anew.
void RoomGuests::endVisits() {
    constexpr int rosasHouse = 3;
    for (const Ref<NPCWalk>& guest : std::exchange(hub().MM->InviteNPC, {})) {
        if (!guest) continue;
        if (saved().FurData.HouseLV != rosasHouse || guest->_NPCUse->MyUID != Friend::Rosa) {
            guest->object().destroy();
            continue;
        }
        for (const int kind : {Furniture::Desk, Furniture::Table, Furniture::Bed})
            std::ranges::fill(hub().MM->NowRoom_->grid(kind)->UseList, nullptr);
        guest->StopNPC();
        guest->FirstSetting();
    }
    hub().InviteNum.clear();
}
