#include "home/RoomGuests.h"

#include "creatures/CretureMotion.h"
#include "data/records/ItemData.h"
#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "engine/scene/Templates.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "npc/home/NPC_Controll.h"
#include "npc/home/RoommateNPC.h"
#include "phone/messages/Company.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

NPCWalk* guest(int npc) {
    for (const auto& one : hub().MM->InviteNPC)
        if (one && one->npc() == npc) return one.get();
    return nullptr;
}

NPCWalk* housemate() { return hub().MM->NowRoom_ ? hub().MM->NowRoom_->_RoomNPC.get() : nullptr; }

Object& enter(std::string_view figure, std::string_view spot) {
    Object& made = templates().create(figure, hub().MM->home->object());
    made.setWorldPosition(hub().MM->home->spot(spot));
    return made;
}

}  // namespace

void RoomGuests::InviteNPCFigureGet() {
    if (!arriving.running()) arriving = start(InvokeWithDelay());
}

// One after the other; who is invited meanwhile joins the queue.
Routine RoomGuests::InvokeWithDelay() {
    constexpr double apart = 5;
    for (;;) {
        const auto next = std::ranges::find_if_not(hub().InviteNum, guest);
        if (next == hub().InviteNum.end() || !hub().MM->home) co_return;
        InviteFigure(*next);
        co_await seconds(apart);
    }
}

// Rosa is there already in the home that she shares.
void RoomGuests::InviteFigure(int npc) {
    NPCWalk* visitor = housemate();
    if (!visitor || visitor->npc() != npc) {
        visitor = &enter("npc/isNPC", "BuildingGatePos").get<NPCWalk>();
        visitor->object().name = std::to_string(npc);
        visitor->NPCFirstSetting(npc);
    }
    hub().MM->InviteNPC.emplace_back(visitor);
    visitor->InviteSetting();
    visitor->object().show();
}

void RoomGuests::comeBack() {
    for (const auto& [npc, thread] : MessageList::MessageDataDic)
        if (thread.Invite) hub().InviteNum.push_back(npc);
}

void RoomGuests::RoommateFigureGet() {
    Ref<RoommateNPC>& figure = hub().RoommateList;
    if (figure && figure->npc() != roommate()) figure->object().destroy();
    if (figure || !roommate()) return;
    figure = enter("npc/Roommate", "Start_Room").get<RoommateNPC>();
    figure->NPCFirstSetting(*roommate());
    figure->object().show();
}

void RoomGuests::CreatureCheck() {
    const auto dropped = std::erase_if(saved().Characterdata.CreatureList, [](int uid) {
        const bool gone = !ItemList::ItemDataDic.contains(uid);
        if (gone) logWarning(format("❌ ItemDataDic에 UID {0}가 없어 CreatureList에서 제거합니다.", uid));
        return gone;
    });
    if (dropped > 0) save(saved().Characterdata);

    auto& figures = hub().CretureList;
    std::erase(figures, Ref<CretureMotion>());
    for (const int uid : saved().Characterdata.CreatureList) {
        if (std::ranges::any_of(figures, [uid](auto& one) { return one->UID == uid; })) continue;
        CretureMotion& creature = enter("creatures/isCreature", "Start_Room").get<CretureMotion>();
        creature.UID = uid;
        figures.emplace_back(creature);
        creature.object().show();
        creature.FirstSetting();
    }
}

void RoomGuests::redress(int npc) {
    for (NPCWalk* one : std::initializer_list<NPCWalk*>{guest(npc), housemate(), hub().RoommateList.get()})
        if (one && one->npc() == npc) one->NPCFirstSetting(npc);
}

void RoomGuests::showHeart(int npc) {
    const NPCWalk* inLove = guest(npc);
    if (!inLove) return;
    inLove->_NPC->EmotionSetting(Feeling::Love);
    inLove->_NPC->MaskSkinSetting(NPC_Controll::Given, Face::Shy);
}

// The housemate stays, and begins her day anew.
void RoomGuests::endVisits() {
    for (auto& [npc, thread] : change(MessageList::MessageDataDic)) thread.Invite = thread.Treat = false;
    if (std::exchange(hub().InviteNum, {}).empty()) return;
    for (const Ref<NPCWalk>& one : std::exchange(hub().MM->InviteNPC, {})) {
        if (!one) continue;
        if (one == housemate()) one->FirstSetting();
        else one->object().destroy();
    }
    if (hub().MM->NowRoom_) hub().MM->NowRoom_->clearTable();
}
