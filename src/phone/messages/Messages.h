#pragma once

#include <array>
#include <string>

#include "engine/scene/Component.h"

// Writes into the threads with the townspeople, and knows their names and how much they like each other. Only a
// question begins a thread; the rest goes to one that stands. Everything is saved.
class Messages : public Component {
   public:
    // Lines with a meaning of their own
    static constexpr int photoLine = 15, dayLine = 76, giftLine = 81, giftBackLine = 82, declinedLine = 83,
                         invitedLine = 84, coupleLine = 226, ringBackLine = 227, partedLine = 233,
                         firstLoveTalkLine = 236, roommateLine = 689;
    static constexpr std::array rightAnswerLines{2, 3, 4}, wrongAnswerLines{5, 6, 7};
    enum Speaker { Player, Other };  // TxtData::Me; a day line has its turn there

    void MakeMessage(int npc, int question);  // unless it has been answered, or the last one is still unread

    // After it was taken from the player. The kind is a Gifts::Kind.
    enum class Gift { Potion, Costume, Ring };
    void MakeGiftMessage(int npc, int kind, int uid, Gift gift);
    bool MakeInviteMessage(int npc);  // says whether they come
    void MakeRoommateMessage(int npc);
    void MakeLoveTalkMessage(int npc, int kind);  // of NPCLoveTalkManager
    void MakeLoveMessage(int npc);                // the break-up

    static void moveToTop(struct MessageData& thread);

    void MessageCount();  // all badges of the phone

    void MakeLove(int npc, int other);  // the first one grows fonder of the other

    static std::string GetNPCName(int uid);  // the player may have given another one

    // Numbers of the words for a feeling
    static int GetLoveText(int score);
    static int GetLoveText_notFirend(int score);
    static int GetRelationText(int affinity, int affection);  // of both kinds; no screen uses it yet

   private:
    void refreshChat(int npc);
};
