/*
 * Declares the sheet of actions in a chat; open() has to name the person first, because the
 * handlers work on the one it stored.
 */
#pragma once

#include "engine/scene/Object.h"

// What the player can do with the townsperson whose chat is open.
class ChatMenu : public Component {
   public:
    void open(int npc);
    void bind(Binder& b) override;

   private:
    void Btn_Gift();
    void Btn_GiftLove();
    void Btn_Invite();
    void Btn_Roommate();
    void Btn_RoommateDelete();
    void Btn_parting();
    void Btn_NPCCosReset();
    void Btn_AccOnOff();
    void AccOnOffUISetting();

    // Set by open() and also used as the index into the save's per-person lists.
    int npc = 0;
    Ref<class Box> Btn_GiftImg, Btn_LoveImg, Btn_InviteBtn, Btn_RoommateOn, Btn_RoommateOff, Btn_Parting;
    Ref<class Text> text_AccOff;
    Ref<class isMeState> _NPC;
    Ref<class FriendDots> dots;
};
