#include "home/RoomGuests.h"

#include "data/save/DataManager.h"
#include "engine/base/NotBuilt.h"
#include "hub/ControllCenter.h"

void RoomGuests::InviteNPCFigureGet() {
    if (!hub().InviteNum.empty()) NOT_BUILT();
}

void RoomGuests::RoommateFigureGet() {
    if (saved().Characterdata.Roommate != -1) NOT_BUILT();
}

void RoomGuests::CreatureCheck() {
    if (!saved().Characterdata.CreatureList.empty()) NOT_BUILT();
}
