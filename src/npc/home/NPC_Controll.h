#pragma once

#include "npc/EmtyNPC.h"

class Random;

// A townsperson in the player's home: housemate, guest or roommate.
class NPC_Controll : public EmtyNPC {
   public:
    void NPCFirstSetting(int npc);  // dressed as the saved game says
    void plainLook();               // and with nothing in the hand or over the head

    // A face for a while: that one, any of those that talks have, or one for what the phone shows
    enum Mask { Given, Talking, Scrolling };
    void MaskSkinSetting(int mask, int face);

    void Emotion_SNS(Random& whims);  // what the phone shows

   private:
    std::shared_ptr<Object::Call> maskEnd;
};
