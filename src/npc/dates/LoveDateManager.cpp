/*
 * Plays the chosen date as a coroutine and books its result. DateFirstSetting checks the stored
 * friend and index, Cor_Date runs the screenplay, and MemoryCheck then records the memory, the
 * love and the date as done before Date_finish brings up the memory's window. FinishObjReset must
 * come last, as it drops the Date the screenplay works on.
 */
#include "npc/dates/LoveDateManager.h"

#include "data/records/MessageData.h"
#include "data/records/NpcloveData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "endings/OTLWindow.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Rewards.h"
#include "npc/dates/Dates.h"
#include "phone/PhoneControll.h"
#include "ui/scenes/Stage.h"
#include "world/places/RealUnivControll.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"

namespace {

constexpr int loveOfADate = 50;

}  // namespace

void LoveDateManager::DateFirstSetting() {
    const Romance* romance = romanceWith(NowLoveDateMode);
    if (!romance || NowLoveDateMode_index < 0 || NowLoveDateMode_index >= Romance::dates) return;
    hub().PC_->object().hide();
    stage().play(Cor_Date(*romance, NowLoveDateMode_index));
}

Routine LoveDateManager::Cor_Date(const Romance& romance, int index) {
    const Romance::Outing& outing = romance.outings.at(index);
    stage().takePlayer();
    stage().hide(hub().Player_Bird->object());
    if (outing.place == PlaceId::University)
        for (auto& event : Date::campus().ObjMonthEvent) stage().hide(*event);
    // The Date lives in the member, so it outlasts this coroutine until FinishObjReset.
    co_await outing.screenplay(
        date.emplace(NowLoveDateMode, Date::Question{outing.upper, outing.lower, outing.rightAnswer}));
    // Despite its name, _loveSunFail is true for the good end: with firstMemory 41, date 2 gives
    // 45, or 46 when false.
    MemoryCheck(romance.memory(index, _loveSunFail));
}

void LoveDateManager::MemoryCheck(int memory) {
    const int uid = NowLoveDateMode;
    auto& loves = NpcloveList::NpcloveDataDic;
    if (!contains(loves[uid].Memory, memory)) change(loves)[uid].Memory.push_back(memory);

    if (MessageData* thread = MessageList::MessageDataDic.find(uid)) {
        thread->Love += _loveSunFail ? loveOfADate : -loveOfADate;
        save(MessageList::MessageDataDic);
    }
    // The date counts as done after either end.
    NPCInfoData& friends = change(saved().NPCInfodata);
    (friends.*romanceWith(uid)->done).at(NowLoveDateMode_index) = true;
    friends.NPCLoveTalk.at(uid) = true;
    keep(Reward::gems(OTLWindow::gemsOfACard));
    Date_finish(memory);
}

// The cast leaves with the end of the scene.
void LoveDateManager::Date_finish(int memory) {
    if (!hub().OTL_->object().shown()) hub().OTL_->OTLFirstSetting(memory, OTLWindow::Kind::Memory);
    hub().Player_isMe->MaskOff();
}

void LoveDateManager::FinishObjReset() {
    // Resetting first would lose the list of who was borrowed.
    if (date) date->putBack();
    date.reset();
}
