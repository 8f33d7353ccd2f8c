/*
 * Checks the words shown to the player: how CSV tables are parsed and cached, how JSON tables fill
 * the lists of the current language, and how signs, dates and ranks are worded. Tests that write
 * tables of their own work in a copy of the assets and move the working directory there, because
 * assets are found by relative path. Language and cached tables are shared by the whole process,
 * so the tests choose their language themselves, and the fixture drops and reloads tables when it
 * is done.
 */
#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>

#include "TestFolder.h"
#include "data/texts/CSVReader.h"
#include "data/texts/DateWords.h"
#include "data/texts/Signs.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Log.h"
#include "engine/platform/DataFolder.h"

namespace fs = std::filesystem;

// Runs in a folder of its own, whose assets a test may write
class OwnAssets : public testing::Test {
   protected:
    OwnAssets() {
        fs::create_directories(folder.path / "assets");
        // The source paths are relative too, so copying has to come before the change of
        // directory.
        for (const char* kind : {"assets/texts", "assets/tables"}) fs::copy(kind, folder.path / kind);
        fs::current_path(folder.path);
        setDataFolder(folder.path / "data");
        // Otherwise a table cached from the real assets could be served instead of the one a test
        // writes.
        CSVReader::ClearAll();
    }
    ~OwnAssets() override {
        // Goes back first, so that the reload below reads the real assets and later tests do not
        // see this test's tables.
        fs::current_path(checkout);
        CSVReader::ClearAll();
        TextSetting::TextFirstSetting();
    }
    static void write(const std::string& file, std::string_view content) {
        // Binary, so that the line ends reach the file exactly as a test spells them.
        std::ofstream("assets/" + file, std::ios::binary) << content;
    }
    static void writeTexts(const std::string& table, std::string_view content) {
        write("texts/" + table + ".csv", content);
    }
    // The dash is what comes back when there is no text, so in the expectations it stands for a
    // missing one.
    static std::string text(std::string_view table, int uid, std::string_view lang = "ENG") {
        return CSVReader::GetText(table, lang, uid, "-");
    }

    // Set before the constructor's body changes the directory, so it remembers where to return.
    const fs::path checkout = fs::current_path();
    const TestFolder folder;
};

using TextTables = OwnAssets;
using DataTables = OwnAssets;

TEST_F(TextTables, ReadTheirCsvDialect) {
    // Covers a byte order mark, a uid column that is not the first, doubled quotes, blanks around
    // a number, a stray backslash, text after a closing quote, an empty line and a row that is too
    // short.
    writeTexts("Table",
               "\xEF\xBB\xBFnote,uid,ENG,KOR\r\n"
               "n,0,\"One, \"\"two\"\"\",하나\r\n"
               "n, 10 ,plain \\text,\r\n"
               "\"n\",\"9\",\"quoted\" lost,아홉\r\n"
               "\r\n"
               "n,12\r\n"
               "n,+5,sign,\nn,6x,letter,\nn,2147483648,huge,\nn,100000,beyond any table,\nn,-1,negative,\n"
               "n,7,first,\nn,7,second,");
    // Neither +5 nor 6x counts as a uid, and of two rows for 7 the later wins. 2147483648 is one
    // more than an int holds; its row must merely not disturb the others.
    const std::map<int, std::string> expected{{0, "One, \"two\""}, {10, "plain text"}, {9, "quoted"},
                                              {12, "-"},           {5, "-"},           {6, "-"},
                                              {100000, "-"},       {-1, "-"},          {7, "second"}};
    for (const auto& [uid, said] : expected) EXPECT_EQ(text("Table", uid), said) << uid;
    EXPECT_EQ(text("Table", 9, "KOR"), "아홉");
    // An empty cell counts as missing.
    EXPECT_EQ(text("Table", 10, "KOR"), "-");
}

TEST_F(TextTables, TellWhatIsMissing) {
    std::vector<std::string> errors;
    const auto hook = hearLog([&](LogLevel, std::string_view message) { errors.emplace_back(message); });
    writeTexts("Table", "uid,ENG\n1,one\n");
    EXPECT_EQ(text("Table", 1, "TAI"), "-");
    // Asked twice on purpose: the list below has one error for it, so a missing column is reported
    // once and not at every lookup.
    EXPECT_EQ(text("Table", 1, "TAI"), "-");
    EXPECT_EQ(text("Nowhere", 1), "-");
    EXPECT_EQ(errors, (std::vector<std::string>{"CSVReader: 헤더에 uid 또는 TAI 컬럼이 없음 (file=Table)",
                                                "CSVReader: Nowhere 파일을 찾을 수 없음"}));
}

TEST_F(TextTables, TheSeventeenthTakesThePlaceOfTheOneUsedLongestAgo) {
    for (int i = 0; i < 17; ++i) writeTexts("Table" + std::to_string(i), "uid,ENG\n1,old\n");
    // Table0 is used longest ago when a place is needed, so it stays only because it is pinned.
    CSVReader::Pin("Table0", "ENG");
    // Fills sixteen places. Using Table1 again then makes Table2 the oldest, and Table16 takes its
    // place.
    for (int i = 0; i < 16; ++i) text("Table" + std::to_string(i), 1);
    text("Table1", 1);
    text("Table16", 1);
    // From here on "old" means the table was still in memory and "new" that the file was read
    // again.
    for (int i = 0; i < 17; ++i) writeTexts("Table" + std::to_string(i), "uid,ENG\n1,new\n");
    EXPECT_EQ(text("Table0", 1), "old") << "pinned";
    EXPECT_EQ(text("Table1", 1), "old") << "used again in the meantime";
    EXPECT_EQ(text("Table3", 1), "old");
    // Asked last, because reading Table2 again pushes out another table.
    EXPECT_EQ(text("Table2", 1), "new") << "used longest ago";
}

TEST_F(DataTables, HoldEveryLanguage) {
    // The cells of a list go by language number, 0 Korean and 1 English. The second item has
    // nothing but a uid and must still get a row, with empty texts and price 0, so that the lists
    // keep the same length.
    write("tables/txt_ItemTable.json",
          R"({"ItemInfo": [{"uid": 0, "Price": 5, "Lang": ["별", "Star"], "EX": ["하나뿐"]}, {"uid": 1}]})");
    write("tables/txt_SmallTalk.json", R"({"NetpleInfo": {"KOR": ["하나", "둘"], "ENG": ["One"]},
                                           "InstarInfo": {}, "TwitterInfo": {}, "GameInfo": {}})");
    using Texts = TextSetting::Texts;
    TextSetting::TextFirstSetting();
    TextSetting::ChangeLanguage(0);
    EXPECT_EQ(TextSetting::NetpleLang, (Texts{"하나", "둘"}));
    TextSetting::ChangeLanguage(1);
    EXPECT_EQ(TextSetting::NetpleLang, Texts{"One"});
    EXPECT_EQ(TextSetting::Txt_Item_Lang, (Texts{"Star", ""}));
    EXPECT_EQ(TextSetting::Txt_Item_EX, (Texts{"하나뿐", ""})) << "a missing language falls back on the first cell";
    EXPECT_EQ(TextSetting::Txt_Item_price, (TextSetting::Numbers{5, 0}));

    // Forgotten in memory, so the language can come back only from where ChangeLanguage stored it.
    TextSetting::Lang.clear();
    TextSetting::TextFirstSetting();
    EXPECT_EQ(TextSetting::Lang, "ENG") << "remembered for the next start";
}

TEST_F(DataTables, AreNamedWhenTheyAreBroken) {
    // Cut off in the middle, valid but without its list, and empty. The error has to name the
    // table, or nobody would know which file to mend.
    for (const char* broken : {"{\"OTLInfo\": [", "{}", ""}) {
        write("tables/txt_OTLTable.json", broken);
        try {
            TextSetting::TextFirstSetting();
            ADD_FAILURE() << "accepted: " << broken;
        } catch (const std::runtime_error& error) {
            EXPECT_NE(std::string(error.what()).find("txt_OTLTable"), std::string::npos);
        }
    }
}

TEST(Texts, EndInTheSignsOfTheLanguage) {
    // Spanish opens a question with ¿, but adds no ¡ where the text already has one, and none for
    // dots alone. Japanese turns three dots into one ellipsis character, Chinese into two, and
    // both use wide signs.
    const struct {
        int language;
        const char *text, *signs, *whole;
    } cases[]{{Language::English, "Again", "...?", "Again...?"},
              {Language::Spanish, "Otra vez", "...?", "¿Otra vez...?"},
              {Language::Spanish, "Trae... ¡algo", "!!", "Trae... ¡algo!!"},
              {Language::Spanish, "Otra vez", "...", "Otra vez..."},
              {Language::Japanese, "また", "...?", "また…？"},
              {Language::Chinese, "又", "...!!", "又……！！"}};
    for (auto& c : cases) {
        TextSetting::Langint = c.language;
        EXPECT_EQ(withSigns(c.text, c.signs), c.whole);
    }
    // Shared by later tests, so it is put back.
    TextSetting::Langint = Language::English;
}

TEST(Texts, FollowTheLanguage) {
    const TestFolder folder;
    // ChangeLanguage remembers its choice, which thus lands in a temporary folder.
    setDataFolder(folder.path);
    TextSetting::ChangeLanguage(1);
    EXPECT_EQ(T::W(0), "Fullness");
    EXPECT_EQ(T::birdName(51), "Peach");
    std::string warnings;
    const auto log = hearLog([&](LogLevel, std::string_view message) { warnings += message; });
    EXPECT_EQ(T::S(99999), "");
    // This row exists and is empty, so it gives no warning; the text below holds just the one for
    // 99999.
    EXPECT_EQ(T::W(167), "") << "English counts pieces without a word";
    EXPECT_EQ(warnings, "CSVSentence has no row 99999");

    struct Case {
        int lang;
        std::string month, day, inLabels, ordinal, place;
    };
    for (const Case& c :
         {Case{0, "3월", "일요일", "3월 일요일", "22", "22등"}, Case{1, "Mar", "Sun", "Mar Sun", "22nd", "22nd"},
          Case{5, "3月", "日曜日", "3月 日曜日", "22", "22位"}, Case{7, "Mar", "Dom", "marzo domingo", "22º", "22º"},
          Case{9, "Thg 3", "Chủ Nhật", "tháng 3 Chủ Nhật", "22", "hạng 22"}}) {
        TextSetting::ChangeLanguage(c.lang);
        EXPECT_EQ(TextSetting::GetMonth(3), c.month);
        EXPECT_EQ(TextSetting::GetToday(0), c.day);
        // Labels may use other words than the short forms: "Mar" and "Dom" become "marzo domingo".
        EXPECT_EQ(monthInLabel(3) + " " + dayInLabel(0), c.inLabels);
        EXPECT_EQ(TextSetting::GetOrdinal(22), c.ordinal);
        EXPECT_EQ(TextSetting::GetRankText(22), c.place);
        EXPECT_EQ(TextSetting::GetRankText(0), "");
    }
    // The language is still that of the last case, 9.
    EXPECT_EQ(dayInLabel(1), "thứ Hai");
    TextSetting::ChangeLanguage(1);
    // Numbers ending in 11, 12 or 13 take "th", so 112 does not follow 22.
    EXPECT_EQ(TextSetting::GetOrdinal(112), "112th");
    // 13 is no month and comes out as an ordinal, while a day after 6 gives ERROR.
    EXPECT_EQ(TextSetting::GetMonth(13), "13th");
    EXPECT_EQ(TextSetting::GetToday(7), "ERROR");
}
