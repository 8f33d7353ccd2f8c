#include "phone/Messages.h"

#include "data/save/DataManager.h"
#include "data/texts/TextSetting.h"
#include "engine/text/TextLayout.h"

std::string Messages::GetNPCName(int uid) {
    const std::string& given = saved().NPCInfodata.Name.at(uid);
    return given.empty() ? TextSetting::NPCNameInfo.at(uid).Name[TextSetting::Langint] : asName(given);
}
