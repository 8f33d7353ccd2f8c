#pragma once

#include <string>
#include <string_view>

// Reads the text tables, assets/texts/*.csv: one row a text, numbered in the column "uid", one column a language.
// A table is read when a text of it is first asked for, and only in that language. The 16 tables used last stay in
// memory, and all that are pinned.
class CSVReader {
   public:
    // The fallback stands in for a text that is missing or empty.
    static std::string GetText(std::string_view file, std::string_view langKey, int uid, std::string_view fallback);

    static void Pin(std::string_view file, std::string_view langKey);
    static void ClearAll();  // forgets every table, and the pins
};
