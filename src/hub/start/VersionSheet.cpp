#include "hub/start/VersionSheet.h"

#include <unicode/locid.h>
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

void demand(const std::string& version) {
    if (version.empty()) return logInfo("📭 UPDATE 필드가 비어있음 → 강제 업데이트 없음");
    logInfo("🚨 업데이트 체크: 시트 강제 버전 " + version);
    if (CompareVersions(Device::appVersion(), version) >= 0)
        return logInfo("✅ 내 버전이 최신이므로 강제 업데이트 없음");
    logInfo("⛔ 내 버전이 더 낮음 → 강제 업데이트 창 표시");
    notice(Notice::Update, T::S(605) + "\n" + T::S(606));  // “A new version is ready!” “Please update to keep playing.”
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
    return kept.toUpper(icu::Locale::getRoot()).toUTF8String(text);
}

std::optional<std::string> sheetCells(std::string_view sheet, std::string_view key) {
    for (const std::string& row : split(sheet, "\n"))
        if (const auto end = row.find_first_of(",\t"); end != row.npos && Clean(row.substr(0, end)) == key)
            return row.substr(end + 1);
    return {};
}

std::optional<std::string> sheetValue(std::string_view sheet, std::string_view key) {
    const auto cells = sheetCells(sheet, key);
    if (!cells) return {};
    return Clean(cells->substr(0, cells->find_first_of(",\t")));
}

RoutineOf<std::optional<std::string>> fetchVersionSheet() {
    const std::string address = buildSetting("versionSheet");
    if (address.empty()) co_return std::nullopt;
    try {
        const WebAnswer answer = co_await webGet(address, 10);
        if (!answer.fine()) co_return std::nullopt;
        logInfo("csvData : " + answer.body);
        co_return answer.body;
    } catch (const WebError&) {
        co_return std::nullopt;
    }
}

Routine CheckCoupon_Sheet2() {
    const auto sheet = co_await fetchVersionSheet();
    try {
        if (sheet) demand(sheetValue(*sheet, "UPDATE").value_or(""));
    } catch (const std::invalid_argument& error) {
        logWarning(std::string("version sheet: ") + error.what());
    }
}
