#include "home/UseCheck.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Random.h"
#include "figures/ways/Walker.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "npc/home/NPCWalk.h"
#include "npc/home/NPC_Controll.h"
#include "phone/messages/Messages.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"

namespace {

// Of the first hundred icons, these are signs and feelings, and nothing to talk about.
constexpr auto MyEmotionList = ids<17>({{33, 37}, 46, 55, 69, 71, {79, 82}, 84, 88, 93, 96});

int anyTopic() {
    for (;;)
        if (const int icon = dice().below(100); !contains(MyEmotionList, icon)) return icon;
}

}  // namespace

PersonFigure& UseCheck::figure() const { return Kind == Player ? *hub().Player_isMe : object().get<PersonFigure>(); }

NPCWalk& UseCheck::life() const { return object().get<NPCWalk>(); }

void UseCheck::StopMotion() {
    if (Kind == Player) GameManager::GM_->StopCor3();
    else life().StopNPC2();
}

void UseCheck::IdleMotion() {
    if (Kind == Player) GameManager::GM_->MotionReset();
    else life().State_Idle();
}

void UseCheck::TalkMotion() { figure().AnimSetting(Stance::Talks); }

void UseCheck::MovingStart() {
    NPCEmotioNum = -1;
    if (isFriend()) life().InviteStartCheck();
}

void UseCheck::EmotionCheck(Feeling feeling) { figure().EmotionSetting(feeling); }

void UseCheck::bringUpTopic() {
    const bool hasLikes = isFriend() && !TextSetting::NPCNameInfo.at(MyUID).Like.empty();
    NPCEmotioNum = hasLikes ? dice().oneOf(TextSetting::NPCNameInfo[MyUID].Like) : anyTopic();
    EmotionCheck(thinkingOf(NPCEmotioNum));
}

void UseCheck::EmotionFalse() { figure().EmotionOff(); }

void UseCheck::FaceSetting(int kind, int face) {
    if (isFriend()) life()._NPC->MaskSkinSetting(kind, face);
}

std::string UseCheck::GetName() const {
    return Kind == Player ? saved().Characterdata.Me_Name : Messages::GetNPCName(MyUID);
}

void UseCheck::LoveCheck(const UseCheck& other) const {
    if (isFriend() && other.Kind == Guest) hub().messages->MakeLove(MyUID, other.MyUID);
}

// Whoever sits on the wrong seat wonders at it first. The housemate always does.
Routine UseCheck::PosCheck(int place) {
    const GridControll* piece = hub().MM->NowRoom_->grid(Use);
    if (!piece || (Kind != Roommate && figure().walker->cell() == piece->seat(place))) {
        co_await nextTick();
        co_return;
    }
    const Cell seat = piece->seat(place);
    co_await seconds(0.05);
    StopMotion();
    EmotionCheck(dice().chance(0.5f) ? Feeling::Puzzled : Feeling::Surprise);
    co_await seconds(1);
    if (Kind == Player) co_await GameManager::GM_->MoveTargetPos(seat);
    else co_await life().MovePath(seat);
    IdleMotion();
}

void UseCheck::FurUseResetting() {
    hub().MM->NowRoom_->RemoveObjectFromLists(*this);
    Use = -1;
}
