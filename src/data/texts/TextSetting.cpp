/*
 * Keeps the game's language and writes dates and ranks in it. takeLanguage turns the stored code
 * into the pair Lang and Langint and then has translateTables refill the one-language lists; both
 * the start and a change of language go through it. The tables must be read before that, since
 * translating works on rows in memory. The Get methods are lookups with a fallback for numbers or
 * languages that a list lacks.
 */
#include "data/texts/TextSetting.h"

#include "data/texts/CSVReader.h"
#include "data/texts/TextTables.h"
#include "engine/base/Format.h"
#include "engine/platform/KeyValues.h"
#include "engine/text/TextLanguage.h"

namespace {

using Texts = std::vector<std::string_view>;

using namespace Language;

// Position is meaning: takeLanguage uses the index of a code as Langint, so the order must match
// the Language enum, with "JPN" at 5 for Japanese.
constexpr std::array CODES{"KOR", "ENG", "TAI", "IND", "CHT", "JPN", "PTB", "SPA", "FIL", "VIE"};
constexpr std::array CORE_TABLES{"CSVWord", "CSVSentence", "CSVSentence2", "CSVMessage", "CSVMessage2"};

// Korean, Chinese and Japanese have no list: they count their months.
const std::map<int, Texts> MONTHS{
    {English, {"Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"}},
    {Thai, {"ม.ค.", "ก.พ.", "มี.ค.", "เม.ย.", "พ.ค.", "มิ.ย.", "ก.ค.", "ส.ค.", "ก.ย.", "ต.ค.", "พ.ย.", "ธ.ค."}},
    {Indonesian, {"Jan", "Feb", "Mar", "Apr", "Mei", "Jun", "Jul", "Agu", "Sep", "Okt", "Nov", "Des"}},
    {Portuguese, {"Jan", "Fev", "Mar", "Abr", "Mai", "Jun", "Jul", "Ago", "Set", "Out", "Nov", "Dez"}},
    {Spanish, {"Ene", "Feb", "Mar", "Abr", "May", "Jun", "Jul", "Ago", "Sep", "Oct", "Nov", "Dic"}},
    {Filipino, {"Ene", "Peb", "Mar", "Abr", "May", "Hun", "Hul", "Ago", "Set", "Okt", "Nob", "Dis"}},
    {Vietnamese,
     {"Thg 1", "Thg 2", "Thg 3", "Thg 4", "Thg 5", "Thg 6", "Thg 7", "Thg 8", "Thg 9", "Thg 10", "Thg 11", "Thg 12"}},
};

const std::map<int, Texts> WEEKDAYS{
    {Korean, {"일요일", "월요일", "화요일", "수요일", "목요일", "금요일", "토요일"}},
    {English, {"Sun", "Mon", "Tue", "Wed", "Thu", "Fri", "Sat"}},
    {Thai, {"วันอาทิตย์", "วันจันทร์", "วันอังคาร", "วันพุธ", "วันพฤหัสบดี", "วันศุกร์", "วันเสาร์"}},
    {Indonesian, {"Minggu", "Senin", "Selasa", "Rabu", "Kamis", "Jumat", "Sabtu"}},
    {Chinese, {"星期日", "星期一", "星期二", "星期三", "星期四", "星期五", "星期六"}},
    {Japanese, {"日曜日", "月曜日", "火曜日", "水曜日", "木曜日", "金曜日", "土曜日"}},
    {Portuguese, {"Dom", "Seg", "Ter", "Qua", "Qui", "Sex", "Sáb"}},
    {Spanish, {"Dom", "Lun", "Mar", "Mié", "Jue", "Vie", "Sáb"}},
    {Filipino, {"Linggo", "Lunes", "Martes", "Miyerkules", "Huwebes", "Biyernes", "Sabado"}},
    {Vietnamese, {"Chủ Nhật", "Thứ Hai", "Thứ Ba", "Thứ Tư", "Thứ Năm", "Thứ Sáu", "Thứ Bảy"}},
};

// Languages missing here (English, Portuguese, Spanish and Filipino) get the bare ordinal from
// GetOrdinal.
const std::map<int, const char*> RANKS{
    {Korean, "{0}등"},    {Thai, "อันดับ {0}"},  {Indonesian, "Peringkat {0}"},
    {Chinese, "第{0}名"}, {Japanese, "{0}位"}, {Vietnamese, "hạng {0}"},
};

std::string pick(const std::map<int, Texts>& texts, int lang, int number, std::string fallback) {
    const auto found = texts.find(lang);
    // The number counts from 0; a negative one, one past the end or a language without a list
    // yields the fallback.
    const bool known = found != texts.end() && number >= 0 && number < int(found->second.size());
    return known ? std::string(found->second[number]) : std::move(fallback);
}

std::string englishOrdinal(int number) {
    // The teens go first, or 11 and 112 would end in "st" and "nd"; 21 still gives "21st".
    const bool teen = number % 100 >= 11 && number % 100 <= 13;
    const std::string_view ending = teen               ? "th"
                                    : number % 10 == 1 ? "st"
                                    : number % 10 == 2 ? "nd"
                                    : number % 10 == 3 ? "rd"
                                                       : "th";
    return std::to_string(number) + std::string(ending);
}

void takeLanguage() {
    const auto known = std::ranges::find(CODES, keyValues().text("Lang", "KOR"));
    // A code that is not in CODES counts as Korean, and Lang is then taken from CODES too, so the
    // pair never disagrees.
    TextSetting::Langint = known == CODES.end() ? Korean : int(known - CODES.begin());
    TextSetting::Lang = CODES[TextSetting::Langint];
    setTextLanguage(TextSetting::Lang);
    translateTables();
}

}  // namespace

void TextSetting::TextFirstSetting() {
    readTables();
    takeLanguage();
}

void TextSetting::ChangeLanguage(int index) {
    CSVReader::ClearAll();
    // at() throws for an index outside 0 to 9 before a new code is stored; takeLanguage reads this
    // entry back.
    keyValues().set("Lang", CODES.at(index));
    keyValues().set("Langint", index);
    // A change needs no files when the tables are in memory, since their rows hold every language.
    if (FoodInfo.empty()) readTables();
    takeLanguage();
    for (const char* core : CORE_TABLES) CSVReader::Pin(core, Lang);
}

std::string TextSetting::GetMonth(int number, int lang) {
    const std::string plain = std::to_string(number);
    if (lang == Korean) return plain + "월";
    if (lang == Chinese || lang == Japanese) return plain + "月";
    // Month 1 is entry 0. Out of range, 13 becomes "13th" in English and "13" in the other listed
    // languages.
    return pick(MONTHS, lang, number - 1, lang == English ? plain + "th" : plain);
}

std::string TextSetting::GetToday(int number, int lang) { return pick(WEEKDAYS, lang, number, "ERROR"); }

std::string TextSetting::GetOrdinal(int number) {
    switch (Langint) {
        case Korean:
        case Thai:
        case Indonesian:
        case Chinese:
        case Japanese:
        case Vietnamese:
            return std::to_string(number);
        case Portuguese:
        case Spanish:
            return std::to_string(number) + "º";
        default:
            return englishOrdinal(number);
    }
}

std::string TextSetting::GetRankText(int rank) {
    if (rank < 1) return "";
    // Rank 3 reads "3등" in Korean and "3rd" in English.
    const auto counted = RANKS.find(Langint);
    return counted == RANKS.end() ? GetOrdinal(rank) : format(counted->second, rank);
}
