/*
 * Tests the reading of text tables and the words that depend on the language. The TextTables
 * fixture moves the process into a temporary folder, where tests write small CSV files and read
 * them back through CSVReader. They cover the CSV dialect, the errors that are logged and the
 * cache of tables. The last test stands outside the fixture and reads the game's own tables.
 */
#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>

#include "data/CSVReader.h"
#include "data/T.h"
#include "data/TextSetting.h"
#include "engine/Log.h"

namespace fs = std::filesystem;

// A folder with text tables of its own, in place of the game's
class TextTables : public testing::Test {
   protected:
    // Tables are found by a path relative to the working directory, so entering the folder is what
    // puts these in place of the game's.
    TextTables() {
        fs::remove_all(folder);
        fs::create_directories(folder / "assets/texts");
        fs::current_path(folder);
    }
    ~TextTables() override {
        // The folder is left before it is removed. Clearing the cache keeps later tests from
        // getting these tables under the same names.
        fs::current_path(checkout);
        fs::remove_all(folder);
        CSVReader::ClearTableCacheAll();
    }
    static void write(const std::string& table, std::string_view content) {
        std::ofstream("assets/texts/" + table + ".csv", std::ios::binary) << content;
    }
    static std::string text(std::string_view table, int uid, std::string_view lang = "ENG") {
        // The "-" is the fallback, so a test sees it wherever no text was found.
        return CSVReader::GetText(table, lang, uid, "-");
    }

    // Initialised before the constructor's body runs, and thus before the working directory
    // changes.
    const fs::path checkout = fs::current_path();
    const fs::path folder = fs::temp_directory_path() / ("texts." + std::to_string(getpid()));
};

TEST_F(TextTables, ReadTheirCsvDialect) {
    // The rows hold a byte order mark, doubled quotes, a backslash that is dropped, spaces around
    // a number, words after a closing quote, an empty line and a row that ends early. Then come
    // numbers that must not be taken as 5, 6 or -1, and one that is too big for an int.
    write("Table",
          "\xEF\xBB\xBFnote,uid,ENG,KOR\r\n"
          "n,0,\"One, \"\"two\"\"\",하나\r\n"
          "n, 10 ,plain \\text,\r\n"
          "\"n\",\"9\",\"quoted\" lost,아홉\r\n"
          "\r\n"
          "n,12\r\n"
          "n,+5,sign,\nn,6x,letter,\nn,2147483648,huge,\nn,100000,beyond any table,\nn,-1,negative,\n"
          "n,7,first,\nn,7,second,");
    // Of the two rows with number 7 the later one wins. Row 12 has no text column and gives the
    // fallback.
    const std::map<int, std::string> expected{{0, "One, \"two\""}, {10, "plain text"}, {9, "quoted"},
                                              {12, "-"},           {5, "-"},           {6, "-"},
                                              {100000, "-"},       {-1, "-"},          {7, "second"}};
    for (const auto& [uid, said] : expected) EXPECT_EQ(text("Table", uid), said) << uid;
    EXPECT_EQ(text("Table", 9, "KOR"), "아홉");
    EXPECT_EQ(text("Table", 10, "KOR"), "-");
}

TEST_F(TextTables, TellWhatIsMissing) {
    std::vector<std::string> errors;
    const auto hook = hearLog([&](LogLevel, std::string_view message) { errors.emplace_back(message); });
    write("Table", "uid,ENG\n1,one\n");
    EXPECT_EQ(text("Table", 1, "TAI"), "-");
    // Asked twice but reported once: a failed table is remembered.
    EXPECT_EQ(text("Table", 1, "TAI"), "-");
    EXPECT_EQ(text("Nowhere", 1), "-");
    EXPECT_EQ(errors, (std::vector<std::string>{"CSVReader: 헤더에 uid 또는 TAI 컬럼이 없음 (file=Table)",
                                                "CSVReader: Nowhere 파일을 찾을 수 없음"}));
}

TEST_F(TextTables, TheSeventeenthTakesThePlaceOfTheOneUsedLongestAgo) {
    for (int i = 0; i < 17; ++i) write("Table" + std::to_string(i), "uid,ENG\n1,old\n");
    CSVReader::Pin("Table0", "ENG");
    // Sixteen tables fill the cache. Table1 is then read again, so when Table16 needs room, Table0
    // is pinned and Table2 is the oldest left.
    for (int i = 0; i < 16; ++i) text("Table" + std::to_string(i), 1);
    text("Table1", 1);
    text("Table16", 1);
    // The files change behind the cache: "old" proves that a table was still held, "new" that it
    // was read again.
    for (int i = 0; i < 17; ++i) write("Table" + std::to_string(i), "uid,ENG\n1,new\n");
    EXPECT_EQ(text("Table0", 1), "old") << "pinned";
    EXPECT_EQ(text("Table1", 1), "old") << "used again in the meantime";
    EXPECT_EQ(text("Table3", 1), "old");
    // Has to come last, since reading Table2 again pushes out another table, which could be
    // Table3.
    EXPECT_EQ(text("Table2", 1), "new") << "used longest ago";
    CSVReader::Unpin("Table0", "ENG");
}

TEST(Texts, FollowTheLanguage) {
    TextSetting::ChangeLanguage(1);
    EXPECT_EQ(T::W(0), "Fullness");
    EXPECT_EQ(T::birdName(51), "Peach");
    EXPECT_EQ(T::S(99999), "");

    struct Case {
        int lang;
        std::string month, day, ordinal;
    };
    for (const Case& c : {Case{0, "3월", "일요일", "22"}, Case{1, "Mar", "Sun", "22nd"}, Case{5, "3月", "日曜日", "22"},
                          Case{7, "Mar", "Dom", "22º"}, Case{9, "Thg 3", "Chủ Nhật", "22nd"}}) {
        TextSetting::ChangeLanguage(c.lang);
        EXPECT_EQ(TextSetting::GetMonth(3), c.month);
        EXPECT_EQ(TextSetting::GetToday(0), c.day);
        EXPECT_EQ(TextSetting::GetOrdinal(22), c.ordinal);
    }
    TextSetting::ChangeLanguage(1);
    // 112 takes "th" although it ends in 2, unlike 22. Month 13 comes back as an ordinal, while
    // day 7 is an error because days count from 0, Sunday.
    EXPECT_EQ(TextSetting::GetOrdinal(112), "112th");
    EXPECT_EQ(TextSetting::GetMonth(13), "13th");
    EXPECT_EQ(TextSetting::GetToday(7), "ERROR");
}
