#include "phone/chat/ObjTalk.h"

#include "engine/scene/Binder.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Sounds.h"
#include "npc/Sweetheart.h"
#include "phone/chat/FriendDots.h"
#include "phone/chat/ProfileSetting.h"
#include "phone/messages/Messages.h"
#include "phone/messages/Threads.h"
#include "ui/portraits/HEAD.h"

void ObjTalk::bind(Binder& b) {
    b("_head", _head);
    b("text_Name", text_Name);
    b("text_txt", text_txt);
    b("img_Check", img_Check);
    b("Img_love", Img_love);
    b("dots", dots);
    object().get<Button>().onTap = [this] { Btn_Ok(); };
}

void ObjTalk::TalkObjFirstSetting(int npc) {
    const MessageData& thread = threadWith(npc);
    UID = npc;
    object().name = "Obj_Talk_" + std::to_string(npc);
    _head->NPCHead(npc);
    text_Name->set(withLove(Messages::GetNPCName(npc), npc));
    text_txt->set(thread.Txtdata.empty() ? "" : lineText(npc, thread.Txtdata.size() - 1, Room::Row));
    img_Check->setShown(!thread.Check);
    Img_love->setShown(sweetheart() == npc);
    dots->show(npc);
}

void ObjTalk::Btn_Ok() {
    sfx(Sfx::Click);
    hub().profile->List2Setting(UID);
    guide().on(Event::ThreadOpened, UID);
}
