#include "life/Reading.h"

#include <regex>

#include "Screen.h"
#include "data/texts/TextSetting.h"
#include "economy/cells/Cells.h"
#include "economy/rewards/Currencies.h"
#include "engine/ui/Image.h"
#include "life/Ledger.h"

namespace {

constexpr double dollar = 1000;

bool shows(Object& image, std::string_view family, int number) {
    const PictureHandle& shown = image.get<Image>().picture();
    return shown && shown == pictures().get(family, number);
}

bool looksLike(Object& image, Reward reward) {
    const CellLook::Frame frame = rewardCell(reward).frames.front();
    return shows(image, frame.family, frame.number);
}

double dollarsIn(const std::string& words) {
    static const std::regex group(R"(^[$ ](-?[\d.]+)([KMBTQ]?))");
    double sum = 0;
    std::smatch found;
    for (std::string rest = words; std::regex_search(rest, found, group); rest = found.suffix()) {
        if (found.length(2) == 0) return sum + std::stod(found[1]);
        sum += std::stod(found[1]) * std::pow(1000, std::string_view(" KMBTQ").find(*found[2].first));
    }
    return sum;
}

}  // namespace

double amountIn(const std::string& words) {
    const auto first = words.find_first_of("$0123456789");
    if (first == words.npos) fail(fmt::format("\"{}\" names no amount", words));
    std::string rest = words.substr(first);
    if (rest[0] == '$') return std::round(dollarsIn(rest) * dollar);
    std::erase(rest, ',');
    return std::stod(rest);
}

double roundingOf(double money) { return std::abs(money) < 1000 * dollar ? dollar / 100 : dollar; }

bool showsIcon(Object& image, int icon) { return shows(image, "IconSprite", icon); }

std::optional<RewardKind> currencyOn(Object& sign) {
    for (const RewardKind kind : Ledger::currencies) {
        const Currency& currency = currencyOf(kind);
        if (showsIcon(sign, currency.icon) || shows(sign, "HouseIconSprite", currency.emblem)) return kind;
    }
    return {};
}

std::optional<int> itemOn(Object& image) {
    for (int uid = 0; uid < std::ssize(TextSetting::Txt_Item_Lang); ++uid)
        if (shows(image, "ItemSprite", uid)) return uid;
    return {};
}

std::optional<Reward> rewardOn(Object& cell) {
    Object& image = *cell.find("ImgItem");
    const std::string caption = wordsOn(cell);
    const bool counted = caption.find_first_of("0123456789") != caption.npos;
    const auto amount = counted ? static_cast<std::int64_t>(amountIn(caption)) : 1;
    for (const RewardKind kind : Ledger::currencies)
        if (looksLike(image, {kind})) return Reward{kind, 0, amount};
    if (const auto item = itemOn(image)) return Reward::item(*item, static_cast<int>(amount));
    return {};
}

// "1st Year, Mar week 4"
Week Week::shown() {
    static const std::regex date(R"((\d)\w+ Year, (\w+) week (\d))");
    constexpr std::string_view months = "JanFebMarAprMayJunJulAugSepOctNovDec";
    const std::string words = wordsOn(findShown("TextisWeek"));
    std::smatch found;
    if (!std::regex_search(words, found, date)) fail(words + " is no date");
    return {whole(found[1]), static_cast<int>(months.find(found.str(2))) / 3 + 1, whole(found[3])};
}
