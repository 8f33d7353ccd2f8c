#include "phone/chat/LovePanel.h"

#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Text.h"
#include "figures/Feeling.h"
#include "npc/TownLooks.h"
#include "phone/messages/Messages.h"
#include "phone/messages/Threads.h"
#include "ui/Rows.h"
#include "ui/portraits/HeadLove.h"
#include "ui/portraits/ImgPlayerAnim.h"

namespace {

constexpr struct Mood {
    int fromLove;
    ImgPlayerAnim::Motion motion;
    int face;
} moods[]{{1100, ImgPlayerAnim::Cheer, Face::Blissful},  {900, ImgPlayerAnim::Cheer, Face::Warm},
          {700, ImgPlayerAnim::Cheer, Face::Blushing},   {500, ImgPlayerAnim::Breathe, Face::Shy},
          {250, ImgPlayerAnim::Cheer, Face::Beaming},    {0, ImgPlayerAnim::Breathe, Face::Plain},
          {INT_MIN, ImgPlayerAnim::Breathe, Face::Cross}};

}  // namespace

void LovePanel::bind(Binder& b) {
    b("text_RelT", text_RelT);
    b("portrait", portrait);
    b("MyLoveObj", MyLoveObj);
    b("LoveList", LoveList);
    b("text_RelExT", text_RelExT);
}

void LovePanel::LoveSetting(int npc) {
    const MessageData& thread = threadWith(npc);
    const Mood& mood = *std::ranges::find_if(moods, [&](const Mood& one) { return thread.Love >= one.fromLove; });
    text_RelT->set(format(T::W(381), Messages::GetNPCName(npc)));  // “{0}'s Circle”
    portrait->wear(friendLook(npc));
    portrait->AnimSetting(mood.motion, mood.face);
    MyLoveObj->HeadSetting(HeadLove::Me, -1, static_cast<float>(thread.Love));

    const auto& others = thread.Lovedata;
    showRows(*LoveList, "phone/chat/fondness", others.size(), [&](Object& row, int index) {
        row.get<HeadLove>().HeadSetting(HeadLove::Friend, others[index].UID, static_cast<float>(others[index].relLove));
    });
    LoveList->setShown(!others.empty());
    text_RelExT->setShown(others.empty());
}
