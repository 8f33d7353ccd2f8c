#include "home/RoomGuests.h"

#include "data/DataManager.h"
#include "engine/NotBuilt.h"
#include "hub/ControllCenter.h"

void RoomGuests::InviteNPCFigureGet() {
    if (!hub().InviteNum.empty()) NOT_BUILT();
}

void RoomGuests::RoommateFigureGet() {
    if (DataManager::Instance().Characterdata.Roommate != -1) NOT_BUILT();
}

void RoomGuests::CreatureCheck() {
    if (!DataManager::Instance().Characterdata.CreatureList.empty()) NOT_BUILT();
}
