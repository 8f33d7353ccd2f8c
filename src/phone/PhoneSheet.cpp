/*
 * Fetches the version sheet on the first opening of the phone in a run, keeps the news from it and
 * settles whether the coupon icon is shown. The reading runs on the hub's object instead of this
 * one. If the sheet can't be had or its version can't be read, the icon is hidden.
 */
#include "phone/PhoneSheet.h"

#include "data/texts/T.h"
#include "engine/base/Log.h"
#include "engine/platform/Device.h"
#include "engine/ui/Button.h"
#include "hub/ControllCenter.h"
#include "hub/start/Version.h"
#include "hub/start/VersionSheet.h"
#include "phone/PhoneControll.h"
#include "ui/dialogs/InputControll.h"

namespace {

// Commas belong to the news, and "\n" is a line break. Empty cells are no news.
std::string CleanNotice(std::string cells) {
    // The tabs become commas before the test for empty cells below, which counts on it. The last
    // pair turns a written backslash and n into a real line break.
    constexpr std::pair<std::string_view, std::string_view> changes[]{
        {"\r", ""}, {"\uFEFF", ""}, {"\u200B", ""}, {"\t", ","}, {"\\n", "\n"}};
    for (const auto& [from, to] : changes)
        for (std::size_t at = 0; (at = cells.find(from, at)) != cells.npos; at += to.size())
            cells.replace(at, from.size(), to);
    // Cells such as ", ," leave nothing. Past this line there is a character that isn't a space,
    // so first and last are valid.
    if (cells.find_first_not_of(", ") == cells.npos) return "";
    const std::size_t first = cells.find_first_not_of(' '), last = cells.find_last_not_of(' ');
    // first < last keeps a lone quote from counting as both ends. For "Hi" in quotes, first is 0
    // and last is 3, so two characters are taken from position 1.
    const bool quoted = first < last && cells[first] == '"' && cells[last] == '"';
    return cells.substr(first + quoted, last - first + 1 - 2 * quoted);
}

}  // namespace

void PhoneSheet::created() {
    // “Type your coupon code.”
    object().get<Button>().onTap = [] { hub().InputCont->InputSetting(InputControll::Coupon, T::S(121)); };
}

void PhoneSheet::CheckCoupon_Sheet2_Once() {
    // The flag is set before the fetch, so a failed one isn't tried again from here.
    if (!std::exchange(isCouponSheetCheckedOnce, true)) CheckCoupon_Sheet2();
}

Running PhoneSheet::CheckCoupon_Sheet2() { return hub().object().start(read()); }

Routine PhoneSheet::read() {
    const auto sheet = co_await fetchVersionSheet();
    if (!sheet) co_return object().hide();
    NoticeText = CleanNotice(sheetCells(*sheet, "NOTICE").value_or(""));
    if (const auto version = sheetValue(*sheet, "VERSION_AOS")) takeReviewVersion(*version);
}

void PhoneSheet::takeReviewVersion(const std::string& version) {
    try {
        // A result above 0 means this app is ahead of the sheet and hides the icon; 0 or less
        // shows it.
        const bool inReview = CompareVersions(Device::appVersion(), version) > 0;
        hub().PC_->ReviewQuestCheck = inReview;
        object().setShown(!inReview);
    } catch (const std::invalid_argument& error) {
        // ReviewQuestCheck keeps its value here, since the comparison throws before it is set.
        logWarning(std::string("version sheet: ") + error.what());
        object().hide();
    }
}
