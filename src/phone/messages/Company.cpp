#include "phone/messages/Company.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "home/RoomGuests.h"
#include "home/furniture/Furniture.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "phone/messages/Messages.h"

Refusal whyNotInvite(int npc) {
    constexpr int firstHouse = 3;
    if (Refusal why = whyHomeTooSmall(firstHouse)) return why;
    if (saved().NPCInfodata.TodayInvite.at(npc)) return T::S(515);  // “You've already invited them this week.”
    // “That's the limit!”
    if (std::ssize(hub().InviteNum) >= TextSetting::Txt_House_Invite.at(saved().FurData.HouseLV)) return T::S(3);
    return {};
}

void inviteHome(int npc) {
    if (!hub().messages->MakeInviteMessage(npc)) return;
    hub().InviteNum.push_back(npc);
    hub().guests->InviteNPCFigureGet();
}

std::optional<int> roommate() {
    const int npc = saved().Characterdata.Roommate;
    return npc >= 0 ? std::optional(npc) : std::nullopt;
}

Refusal whyNoRoommate() {
    constexpr int firstHouse = 14;
    if (saved().FurData.HouseLV < firstHouse) return T::S(961);  // “Asking a friend to move in takes a level 15 home.”
    return {};
}

Refusal whyNotMoveIn(int npc) {
    if (Refusal why = whyNoRoommate()) return why;
    if (contains(hub().InviteNum, npc)) return T::S(982);  // “They're your guest right now. Ask again next week.”
    return {};
}

void moveIn(int npc) {
    change(saved().Characterdata).Roommate = npc;
    hub().messages->MakeRoommateMessage(npc);
    hub().guests->RoommateFigureGet();
}

void moveOut() {
    constexpr int aloneAgainCard = 123;
    const int npc = std::exchange(change(saved().Characterdata).Roommate, -1);
    hub().guests->RoommateFigureGet();
    refuse(fill(T::S(964), {{"othername", Messages::GetNPCName(npc)}}));  // “{othername} has moved out.”
    award(aloneAgainCard);
    showCards();
}
