#include "phone/chat/FriendDots.h"

#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "npc/Sweetheart.h"
#include "phone/messages/Threads.h"

void FriendDots::bind(Binder& b) {
    b("QuestDot", QuestDot);
    b("LoveDot", LoveDot);
}

// The first message of Mum and Dad is an errand of the game, and friends have four questions.
void FriendDots::show(int npc) {
    for (std::size_t i = 0; i < QuestDot.size(); ++i) QuestDot[i]->wear("done", threadWith(npc).Quest.at(i));
    QuestDot.front()->object().setShown(npc > Friend::Dad);
    QuestDot.back()->object().setShown(npc < Friend::Nora);

    const bool loved = npc >= Friend::Nora && sweetheart() == npc;
    for (std::size_t i = 0; i < LoveDot.size(); ++i) {
        LoveDot[i]->object().setShown(loved);
        LoveDot[i]->wear("done", loved && GetNPCMryByUID(npc).at(i));
    }
}
