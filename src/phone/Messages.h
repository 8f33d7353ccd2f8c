#pragma once

#include <string>

#include "engine/scene/Component.h"

// Writes into the threads with the townspeople, and knows their names and how much they like each other. Only a
// question begins a thread; the rest goes to one that stands. Everything is saved.
class Messages : public Component {
   public:
    // Lines with a meaning of their own
    static constexpr int photoLine = 15, dayLine = 76, giftLine = 81, declinedLine = 83, invitedLine = 84,
                         roommateLine = 689;
    enum Speaker { Player, Other };  // TxtData::Me; a day line has its turn there

    void MakeMessage(int npc, int question);  // unless it has been answered, or the last one is still unread

    // After it was taken from the player. The kind is the thing's: 0 an item, 1 hair, 2 clothes, 3 an accessory.
    enum class Gift { Potion, Costume, Ring };
    void MakeGiftMessage(int npc, int kind, int uid, Gift gift);
    void MakeInviteMessage(int npc);
    void MakeRoommateMessage(int npc);
    void MakeLoveMessage(int npc);  // begins the break-up

    void MessageCount();  // all badges of the phone
    int NowUID = 0;       // whose thread was written last

    void MakeLove(int npc, int other);  // the first one grows fonder of the other

    static std::string GetNPCName(int uid);  // the player may have given another one

    // Numbers of the words for a feeling
    static int GetLoveText(int score);
    static int GetLoveText_notFirend(int score);
    static int GetRelationText(int affinity, int affection);

   private:
    void moveToTop(int npc, struct MessageData& thread);
    void propose(int npc, MessageData& thread, int ring);
    void refreshChat(int npc);
};
