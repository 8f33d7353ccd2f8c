#include "life/activities/GoingToFurniture.h"

#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/UseCheck.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Telling.h"
#include "life/activities/Activities.h"
#include "world/player/GameManager.h"
#include "world/scenery/Standpoint.h"
#include "world/travel/MapManager.h"

namespace {

// The second chair at the desk is for whoever comes to talk, and who cooks needs a seat at the table, if there is one.
bool seatWillDo(int kind, int place, const RoomControll& room) {
    if (place < 0) return false;
    if (kind == Furniture::Desk) return place == 0;
    const GridControll* table = room.grid(Furniture::Table);
    return kind != Furniture::Basin || !table || !table->full();
}

bool heldByOthers(const GridControll& piece, const UseCheck& player) {
    return piece.full() && !(piece.UseList.size() == 1 && piece.UseList[0] == &player);
}

// The player has one of their own.
bool isForRoommate(int kind) {
    return kind == Furniture::RoommatesBed || kind == Furniture::RoommatesDesk ||
           kind == Furniture::RoommatesBookcase || kind == Furniture::RoommatesRecliner;
}

// What is there to be pretty
void lookAt(const GridControll& piece) {
    const Vec2 place = piece.object().worldPosition();
    GameManager::GM_->UseFur = false;
    GameManager::GM_->walkTo(standpointFor(place));
}

}  // namespace

void goToFurniture(GridControll& piece) {
    GameManager& mover = *GameManager::GM_;
    RoomControll& room = *hub().MM->NowRoom_;
    UseCheck& player = *mover._MyUse;
    const int kind = piece.Kind;
    const Activity* activity = Activity::at(kind);
    if (isForRoommate(kind)) return refuse(T::S2(1306));  // “That one is for a roommate.”
    if (!activity && kind != Furniture::Bed) return lookAt(piece);
    if (heldByOthers(piece, player)) return refuse(T::S(590));  // “Someone's using that.”
    room.clearTable();

    // “{0}: already full!”
    if (activity && activity->needIsFull()) return refuse(format(T::S(539), T::W(activity->need)));

    mover.UseReset();
    GridControll* seats = kind == Furniture::TV ? room.grid(Furniture::Sofa) : &piece;
    const int place = room.Check_FurUse(seats, player);
    if (!seatWillDo(kind, place, room)) {
        mover.UseReset();
        if (kind != Furniture::TV) refuse(T::S(590));  // “Someone's using that.”
        return;
    }
    mover.StopCor();
    mover.UseFur = true;
    player.Use = kind;
    mover.object().start(mover.MoveTargetPos_Room(seats->seat(place)));
}
