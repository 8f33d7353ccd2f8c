/*
 * Offers what can be done with the person whose chat is open. open() remembers that person, then
 * hides the buttons that don't apply and greys those that are refused for now. A grey button can
 * still be tapped, so the handlers ask for the reason again before they act. The deeds themselves
 * are done elsewhere: by the profile's sheets, by the functions for guests and roommates, or after
 * a notice.
 */
#include "phone/chat/ChatMenu.h"

#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Text.h"
#include "home/RoomGuests.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "npc/Sweetheart.h"
#include "phone/chat/FriendDots.h"
#include "phone/chat/ProfileSetting.h"
#include "phone/messages/Company.h"
#include "phone/messages/Gifts.h"
#include "phone/messages/Messages.h"
#include "ui/portraits/isMeState.h"

namespace {

// One that is grey still answers, and tells why.
void offer(Box& button, bool shown, bool possible) {
    button.object().setShown(shown);
    button.setColour(possible ? "MessageGreen" : "LightGray");
}

}  // namespace

void ChatMenu::bind(Binder& b) {
    b("Btn_Gift", Btn_GiftImg, &ChatMenu::Btn_Gift);
    b("Btn_GiftLove", Btn_LoveImg, &ChatMenu::Btn_GiftLove);
    b("Btn_Invite", Btn_InviteBtn, &ChatMenu::Btn_Invite);
    b("Btn_RoommateOn", Btn_RoommateOn, &ChatMenu::Btn_Roommate);
    b("Btn_RoommateOff", Btn_RoommateOff, &ChatMenu::Btn_RoommateDelete);
    b("Btn_Parting", Btn_Parting, &ChatMenu::Btn_parting);
    b("Btn_NPCCosReset", &ChatMenu::Btn_NPCCosReset);
    b("Btn_AccOnOff", &ChatMenu::Btn_AccOnOff);
    b("Btn_Love", [] {
        sfx(Sfx::Click);
        hub().profile->showCircle();
    });
    b("text_AccOff", text_AccOff);
    b("_NPC", _NPC);
    b("dots", dots);
}

void ChatMenu::open(int other) {
    npc = other;
    object().show();
    // Ids from Nora upwards count as friends; those below are offered no gifts, rings or shared
    // room.
    const bool isFriend = npc >= Friend::Nora;

    offer(*Btn_GiftImg, isFriend, !Gifts::whyNoGift(npc));
    // Rings are offered only while the player has no sweetheart at all. The colour looks at the
    // gift flag alone, so a green button may still be refused by whyNotPropose().
    offer(*Btn_LoveImg, isFriend && !sweetheart(), !saved().NPCInfodata.TodayGift.at(npc));
    offer(*Btn_InviteBtn, npc != roommate(), !whyNotInvite(npc));
    // Moving in needs an empty place. While one friend lives here, that friend's menu has the
    // button for moving out, and other friends' menus have neither.
    offer(*Btn_RoommateOn, isFriend && !roommate(), !whyNotMoveIn(npc));
    Btn_RoommateOff->object().setShown(npc == roommate());
    Btn_Parting->object().setShown(sweetheart() == npc);
    dots->show(npc);
    AccOnOffUISetting();
}

void ChatMenu::Btn_Gift() {
    if (!refused(Gifts::whyNoGift(npc))) hub().profile->showGifts();
}

void ChatMenu::Btn_GiftLove() {
    if (told(whyNotPropose(npc))) return;
    // Gifts and rings share this flag. Despite its name, the message speaks of one a week.
    if (saved().NPCInfodata.TodayGift.at(npc)) return refuse(T::S(516));  // “One gift or ring a week is plenty.”
    hub().profile->showRings();
}

void ChatMenu::Btn_Invite() {
    if (refused(whyNotInvite(npc))) return;
    sfx(Sfx::Click);
    inviteHome(npc);
}

void ChatMenu::Btn_Roommate() {
    if (refused(whyNotMoveIn(npc))) return;
    sfx(Sfx::Click);
    moveIn(npc);
}

void ChatMenu::Btn_RoommateDelete() {
    if (refused(whyNoRoommate())) return;
    sfx(Sfx::Click);
    object().hide();
    moveOut();
}

// Only puts up the question; the couple is not changed in this method.
void ChatMenu::Btn_parting() {
    // “Break up with {name}?” “no take-backs on goodbyes”
    notice(Notice::BreakUp, fill(T::S(719) + "\n" + inBrackets(T::S(720)), {{"name", Messages::GetNPCName(npc)}}));
}

void ChatMenu::Btn_NPCCosReset() {
    notice(Notice::ResetOutfit,
           // “Change back to the usual outfit?” “gifts they wear come back to you”
           format("{0}\n\n{1}\n{2}", Messages::GetNPCName(npc), T::S(757), inBrackets(T::S(1176))));
}

void ChatMenu::Btn_AccOnOff() {
    sfx(Sfx::Click);
    // Writing goes through change(), while saved() is for reading. The flip comes first, because
    // the label, the portrait and the guest at home are refreshed after it.
    change(saved().NPCInfodata).NPCAccSet.at(npc).flip();
    AccOnOffUISetting();
    hub().guests->redress(npc);
}

void ChatMenu::AccOnOffUISetting() {
    // A set flag gives the ending " OFF", a cleared one " ON". The portrait is drawn again here
    // too, so opening the menu and flipping the switch refresh the same things.
    text_AccOff->set(T::W(176) + (saved().NPCInfodata.NPCAccSet.at(npc) ? " OFF" : " ON"));  // “Accessory”
    _NPC->NPCSetting(npc);
}
