#include "hub/start/OldTestData.h"

#include <fmt/format.h>

#include "engine/base/Log.h"
#include "engine/platform/DataFolder.h"
#include "engine/platform/Device.h"
#include "engine/platform/KeyValues.h"
#include "hub/start/Version.h"

namespace {

constexpr auto versionKey = "installed_version";

// The settings go last: as long as they name the old version, a start that was cut short here is made up for by the
// next one.
void ClearLocalData() {
    const std::string settings = keyValues().file().filename();
    for (auto& entry : std::filesystem::directory_iterator(dataFolder())) {
        std::error_code refused;
        if (entry.is_regular_file() && !entry.path().filename().string().starts_with(settings))
            std::filesystem::remove(entry, refused);
        if (refused) logWarning(fmt::format("파일 삭제 실패: {} | {}", entry.path().string(), refused.message()));
    }
    keyValues().clear();
    logInfo("로컬 데이터 및 JSON 파일 모두 초기화 완료");
}

}  // namespace

void clearOldTestData() {
    const std::string installed = keyValues().text(versionKey);
    if (!installed.empty() && CompareVersions(installed, "1.0.20") < 0) {
        logInfo("이전 테스트 버전 감지됨 → 전체 데이터 초기화");
        ClearLocalData();
        keyValues().set(versionKey, Device::appVersion());
    }
    logInfo("installed_version  :  " + keyValues().text(versionKey));
}
