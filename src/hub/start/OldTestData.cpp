#include "hub/start/OldTestData.h"

#include "data/save/LocalData.h"
#include "engine/base/Log.h"
#include "engine/platform/Device.h"
#include "engine/platform/KeyValues.h"
#include "hub/start/Version.h"

namespace {

constexpr auto versionKey = "installed_version";

// In doubt nothing is deleted.
bool isTestVersion(const std::string& installed) try {
    return !installed.empty() && CompareVersions(installed, "1.0.20") < 0;
} catch (const std::invalid_argument& error) {
    logWarning(error.what());
    return false;
}

}  // namespace

void clearOldTestData() {
    const std::string installed = keyValues().text(versionKey);
    if (isTestVersion(installed)) {
        logInfo("이전 테스트 버전 감지됨 → 전체 데이터 초기화");
        ClearLocalData();
        keyValues().set(versionKey, Device::appVersion());
    }
    logInfo("installed_version  :  " + keyValues().text(versionKey));
}
