#include "phone/chat/SweetTalk.h"

#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Sounds.h"
#include "npc/NPCLoveTalkManager.h"
#include "npc/dates/Dates.h"
#include "phone/PhoneControll.h"
#include "phone/chat/ProfileSetting.h"
#include "phone/messages/Messages.h"

void SweetTalk::bind(Binder& b) {
    b("_text", _text);
    b("Btn_Date", date, &SweetTalk::Btn_Date);
    for (int kind = 0; kind < NPCLoveTalkManager::kinds; ++kind)
        b("Btn_LoveTalkKind" + std::to_string(kind), [kind] {
            sfx(Sfx::Click);
            hub().messages->MakeLoveTalkMessage(hub().profile->NowUID, kind);
        });
}

void SweetTalk::shown() {
    constexpr int firstKind = 510;
    for (int kind = 0; auto& label : _text)
        label->set(format("{0}\n(<color=#FF0000>♥</color> +{1})", T::W(firstKind + kind++), LoveBuff()));
    date->setShown(nextDate(hub().profile->NowUID).has_value());
}

void SweetTalk::Btn_Date() {
    const int npc = hub().profile->NowUID;
    sfx(Sfx::Click);
    hub().PC_->object().hide();
    goOnDate(npc, nextDate(npc).value());
}
