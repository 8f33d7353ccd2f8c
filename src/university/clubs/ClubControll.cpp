#include "university/clubs/ClubControll.h"

#include "engine/scene/Binder.h"
#include "engine/world/Collider.h"
#include "hub/floor/Things.h"
#include "npc/EmtyNPC.h"
#include "world/travel/Place.h"

void ClubControll::created() { Binder (*this)("RoomList", RoomList); }

// It stands on the spot of its name, once it has been asked for.
EmtyNPC& ClubControll::member(Room room, const char* name) {
    const std::string figure = std::string(name) + "_figure";
    if (Object* known = object().find(figure)) return known->get<EmtyNPC>();
    const Place& hall = object().get<Place>();
    Object& one = hall.hire("figures/EmtyNPC", figure, hall.spot(name));
    one.moveInto(*RoomList[room]);
    one.show();
    return one.get<EmtyNPC>();
}

// The merchant and the ghost are off duty here. Whoever taps them means the table before them; Nora and Elio wave back.
void ClubControll::NPCFirstSetting(Room room) {
    constexpr int merchant = 1, ghost = 2;
    for (int one = 0; one < std::ssize(RoomList); ++one) RoomList[one]->setShown(one == room);
    if (room == ExamRoom) return;
    const bool alchemy = room == Alchemy;
    EmtyNPC& host = member(room, alchemy ? "AlchemyNPC0" : "MysteryNPC0");
    host.CharacterSetting_nomal(alchemy ? merchant : ghost);
    host.CollStop = true;
    host.myCollider->offset = {0, -2};
    host.setContact(true);
    host.AnimSetting(alchemy ? Stance::Wields : Stance::Stands);
    EmtyNPC& student = member(room, alchemy ? "AlchemyNPC1" : "MysteryNPC1");
    student.CharacterSetting(alchemy ? Friend::Nora : Friend::Elio);
    student.AnimSetting(alchemy ? Stance::Busy : Stance::Stands);
    student.waveWhenTapped();
    if (alchemy) return;
    host.MaskSkinSetting(Face::Pale);
    student.MaskSkinSetting(Face::Flustered);
}
