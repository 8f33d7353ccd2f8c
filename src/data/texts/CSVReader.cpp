#include "data/texts/CSVReader.h"

#include <charconv>
#include <fstream>
#include <list>
#include <set>

#include "data/texts/Csv.h"
#include "engine/base/Log.h"

namespace {

using Texts = std::vector<std::optional<std::string>>;  // by number; none where the table has no row

constexpr std::size_t MAX_TABLE_CACHE = 16;
constexpr int MAX_UID = 99'999;  // tables are dense arrays: a slip of the keyboard must not ask for gigabytes

struct Key {
    std::string file, lang;
    auto operator<=>(const Key&) const = default;
};

struct Table {
    Key key;
    Texts texts;  // by uid
};

std::list<Table> tables;  // the one used last comes first
std::set<Key> pinned;

int readUid(std::string_view cell) {
    cell.remove_prefix(std::min(cell.find_first_not_of(" \t"), cell.size()));
    cell = cell.substr(0, cell.find_last_not_of(" \t") + 1);
    int uid = -1;
    const auto [end, error] = std::from_chars(cell.data(), cell.data() + cell.size(), uid);
    return error == std::errc() && end == cell.data() + cell.size() && uid <= MAX_UID ? uid : -1;
}

bool nextLine(std::istream& in, std::string& line) {
    if (!std::getline(in, line)) return false;
    if (line.ends_with('\r')) line.pop_back();
    return true;
}

Texts readTexts(std::istream& in, const Key& key) {
    std::string line;
    if (!nextLine(in, line)) return {};
    if (line.starts_with("\xEF\xBB\xBF")) line.erase(0, 3);  // spreadsheets put this mark in front

    const std::vector<std::string> header = csvCells(line);
    const std::size_t uidColumn = std::ranges::find(header, "uid") - header.begin();
    const std::size_t textColumn = std::ranges::find(header, key.lang) - header.begin();
    if (std::max(uidColumn, textColumn) == header.size()) {
        logError("CSVReader: 헤더에 uid 또는 " + key.lang + " 컬럼이 없음 (file=" + key.file + ")");
        return {};
    }

    Texts texts;
    while (nextLine(in, line)) {
        std::vector<std::string_view> cells = rawCells(line);
        cells.resize(std::max(cells.size(), header.size()));
        const int uid = readUid(cleanCell(cells[uidColumn]));
        if (uid < 0) continue;
        if (texts.size() <= std::size_t(uid)) texts.resize(uid + 1);
        texts[uid] = cleanCell(cells[textColumn]);
    }
    return texts;
}

// Pinned tables stay, so there may be more than the limit.
void makeRoom() {
    for (auto table = tables.end(); table != tables.begin() && tables.size() >= MAX_TABLE_CACHE;)
        if (!pinned.contains((--table)->key)) table = tables.erase(table);
}

const Table* findTable(std::string_view file, std::string_view lang) {
    const auto known = std::ranges::find_if(
        tables, [&](const Table& table) { return table.key.file == file && table.key.lang == lang; });
    if (known != tables.end()) {
        tables.splice(tables.begin(), tables, known);
        return &tables.front();
    }
    if (lang.empty()) return nullptr;

    Key key{std::string(file), std::string(lang)};
    std::ifstream in("assets/texts/" + key.file + ".csv", std::ios::binary);
    if (!in) {
        logError("CSVReader: " + key.file + " 파일을 찾을 수 없음");
        return nullptr;
    }
    makeRoom();
    Texts texts = readTexts(in, key);
    return &tables.emplace_front(std::move(key), std::move(texts));
}

}  // namespace

std::string CSVReader::GetText(std::string_view file, std::string_view langKey, int uid, std::string_view fallback) {
    const Table* table = findTable(file, langKey);
    const bool hasRow = table && uid >= 0 && uid < std::ssize(table->texts) && table->texts[uid];
    if (table && !hasRow && fallback.empty()) logWarning(fmt::format("{} has no row {}", file, uid));
    return hasRow && !table->texts[uid]->empty() ? *table->texts[uid] : std::string(fallback);
}

void CSVReader::Pin(std::string_view file, std::string_view langKey) {
    pinned.insert({std::string(file), std::string(langKey)});
    findTable(file, langKey);
}

void CSVReader::ClearAll() {
    tables.clear();
    pinned.clear();
}
