#include "hub/start/VersionSheet.h"

#include <unicode/uchar.h>
#include <unicode/unistr.h>

#include "data/texts/T.h"
#include "engine/base/BuildSettings.h"
#include "engine/base/Log.h"
#include "engine/base/Split.h"
#include "engine/platform/App.h"
#include "engine/platform/Device.h"
#include "engine/platform/Web.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/start/Version.h"
#include "ui/dialogs/NoticeDialog.h"

namespace {

// The value of the first row with this key. Commas and tabs part the cells.
std::string valueOf(std::string_view key, std::string_view sheet) {
    for (const std::string& row : split(sheet, "\n")) {
        const auto first = row.find_first_of(",\t");
        if (first == row.npos || Clean(row.substr(0, first)) != key) continue;
        return Clean(row.substr(first + 1, row.find_first_of(",\t", first + 1) - first - 1));
    }
    return "";
}

void demand(const std::string& version) {
    if (version.empty()) return logInfo("📭 UPDATE 필드가 비어있음 → 강제 업데이트 없음");
    logInfo("🚨 업데이트 체크: 시트 강제 버전 " + version);
    if (CompareVersions(Device::appVersion(), version) >= 0)
        return logInfo("✅ 내 버전이 최신이므로 강제 업데이트 없음");
    logInfo("⛔ 내 버전이 더 낮음 → 강제 업데이트 창 표시");
    notice(Notice::Update, T::S(605) + "\n" + T::S(606));
}

}  // namespace

// There is no way on with this version, only to the next one.
void addUpdateNotice(NoticeDialog& notice) {
    const auto update = [] {
        if (const std::string page = buildSetting("storePage"); !page.empty()) device().open(page);
        app().quit();
    };
    notice.codes.add(Notice::Update, {.ok = update, .sound = Sfx::Knock, .canClose = false, .stays = true});
}

std::string Clean(std::string_view cell) {
    const auto signs = icu::UnicodeString::fromUTF8({cell.data(), static_cast<int>(cell.size())});
    icu::UnicodeString kept;
    for (int i = 0; i < signs.length(); ++i) {
        const char16_t sign = signs[i];
        const bool invisible = sign == u'\uFEFF' || sign == u'\u200B' || u_isUWhiteSpace(sign);
        if (!invisible && sign != u'"') kept.append(sign);
    }
    std::string text;
    return kept.toUpper().toUTF8String(text);
}

Routine CheckCoupon_Sheet2() {
    const std::string address = buildSetting("versionSheet");
    if (address.empty()) co_return;
    try {
        const WebAnswer answer = co_await webGet(address, 10);
        if (!answer.fine()) co_return;
        logInfo("csvData : " + answer.body);
        demand(valueOf("UPDATE", answer.body));
    } catch (const WebError&) {
    } catch (const std::invalid_argument& error) {
        logWarning(std::string("version sheet: ") + error.what());
    }
}
