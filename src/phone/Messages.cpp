#include "phone/Messages.h"

#include "data/DataManager.h"
#include "data/TextSetting.h"
#include "engine/TextLayout.h"

std::string Messages::GetNPCName(int uid) {
    const std::string& given = DataManager::Instance().NPCInfodata.Name.at(uid);
    return given.empty() ? TextSetting::NPCNameInfo.at(uid).Name[TextSetting::Langint] : asName(given);
}
