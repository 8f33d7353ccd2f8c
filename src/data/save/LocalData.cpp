#include "data/save/LocalData.h"

#include "engine/base/Log.h"
#include "engine/platform/DataFolder.h"
#include "engine/platform/KeyValues.h"

// The settings go last: when this is cut short, they still hold the key of the files that are left, and the version
// that tells the next start to go on.
void ClearLocalData() {
    const std::string settings = keyValues().file().filename();
    for (auto& entry : std::filesystem::directory_iterator(dataFolder())) {
        std::error_code refused;
        if (entry.is_regular_file() && !entry.path().filename().string().starts_with(settings))
            std::filesystem::remove(entry, refused);
        if (refused) logWarning(fmt::format("파일 삭제 실패: {} | {}", entry.path().string(), refused.message()));
    }
    keyValues().clear();
    std::error_code notThere;
    std::filesystem::remove(dataFolder() / (settings + ".bak"), notThere);
    logInfo("로컬 데이터 및 JSON 파일 모두 초기화 완료");
}
