// Preparing the saved game, and holding the disk against what should be there
#include <fstream>
#include <nlohmann/json.hpp>

#include "Player.h"
#include "data/save/DataManager.h"
#include "engine/platform/DataFolder.h"

namespace {

using Json = nlohmann::ordered_json;

// Takes "GoodsData" as well as "GoodsData.json". The result refers into saveFiles(), and an
// unknown name fails the step.
const SaveFile& fileNamed(const std::string& name) {
    for (auto& file : saveFiles())
        if (file.name == name || file.name == name + ".json") return file;
    fail(name + " is no file of the saved game");
}

// A word that is JSON is read as such: "12" gives a number, "true" a truth value, and other words
// stay text. JSON knows no leading plus, so "+5" is parsed without it, while "+abc" keeps it as
// text.
Json valueOf(const std::string& word) {
    if (word == "none") return nullptr;
    const Json parsed = Json::parse(word.starts_with('+') ? word.substr(1) : word, nullptr, false);
    return parsed.is_discarded() ? Json(word) : parsed;
}

// A dictionary reads like a record whose fields are its keys.
Json opened(const SaveFile& file, const std::string& text) {
    const Json stored = Json::parse(text);
    if (file.kind == SaveFile::Record) return stored;
    Json entries = Json::object();
    // Number keys become text, so that a path can name them: {"Key": 2, "Value": {"Num": 1}} opens
    // as {"2": {"Num": 1}}. Without "data" the result is empty, and of two equal keys the later
    // one wins.
    for (auto& entry : stored.value("data", Json::array()))
        entries[entry["Key"].is_string() ? entry["Key"].get<std::string>() : entry["Key"].dump()] = entry["Value"];
    return entries;
}

// Keys are numbers in some dictionaries and texts in others; each takes the kind that it knows.
std::string closed(const SaveFile& file, const Json& content) {
    if (file.kind == SaveFile::Record) return content.dump();
    Json entries = Json::array();
    for (auto& [key, value] : content.items())
        for (const Json& spelling : {Json(key), valueOf(key)}) entries.push_back({{"Key", spelling}, {"Value", value}});
    return Json{{"data", entries}}.dump();
}

// What storage holds, whereas file.json() gives the state of the running game.
Json onDisk(const SaveFile& file) {
    const auto text = saved().storedJson(file);
    if (!text) fail(file.name + " does not open");
    return opened(file, *text);
}

// "FoodInfo/0" is "FoodInfo" and "0".
std::pair<std::string, std::string> splitPath(const std::string& path) {
    const auto slash = path.find('/');
    return {path.substr(0, slash), slash == path.npos ? "" : path.substr(slash + 1)};
}

// Null where there is nothing
Json at(const Json& json, const std::string& path) {
    if (path.empty()) return json;
    const auto [name, rest] = splitPath(path);
    // This comes before the lookup by name, so a field called "count" is out of reach. Null counts
    // 0, and a single value 1.
    if (name == "count") return json.size();
    if (json.is_object()) return json.contains(name) ? at(json[name], rest) : Json();
    if (!json.is_array()) return {};
    const int index = name == "last" ? std::ssize(json) - 1 : whole(name);
    return index >= 0 && index < std::ssize(json) ? at(json[index], rest) : Json();
}

// Creates what is missing on the way. A null value takes a field out of its record, but stays as
// null in a list, so that the places after it do not shift; lists are therefore handled before the
// erasing. "new" appends.
void put(Json& json, const std::string& path, const Json& value) {
    const auto [name, rest] = splitPath(path);
    if (path.empty()) json = value;
    else if (name == "*")
        for (Json& entry : json) put(entry, rest, value);
    else if (json.is_array()) put(name == "new" ? json.emplace_back() : json[whole(name)], rest, value);
    else if (rest.empty() && value.is_null()) json.erase(name);
    else put(json[name], rest, value);
}

// Fractions are kept with few digits. A record is the same when the fields that are asked for are.
bool same(const Json& there, const Json& wanted) {
    if (there.is_number_float() && wanted.is_number()) {
        const double one = there.get<double>(), other = wanted.get<double>();
        // A whole number must match exactly, a fraction to within 0.001: a stored 0.3333 passes
        // for 0.333, but 2.0 does not for 2.0005.
        return std::abs(one - other) <= (one == std::floor(one) ? 0 : 1e-3);
    }
    // valueOf() makes a number of "12", so a stored text is held against the way that number is
    // written.
    if (there.is_string() && !wanted.is_string()) return there == wanted.dump();
    if (there.is_object() && wanted.is_object())
        return std::ranges::all_of(wanted.items(),
                                   [&](auto& field) { return same(at(there, field.key()), field.value()); });
    if (there.is_array() && wanted.is_array()) return std::ranges::equal(there, wanted, same);
    return there == wanted;
}

// Looks for a part of a text, or for an equal element of a list. In a dictionary the values are
// searched, not the keys.
bool has(const Json& there, const Json& wanted) {
    if (there.is_string())
        return there.get<std::string>().find(wanted.is_string() ? wanted.get<std::string>() : wanted.dump()) !=
               std::string::npos;
    return there.is_structured() && std::ranges::any_of(there, [&](auto& one) { return same(one, wanted); });
}

bool holds(const Json& there, std::span<const std::string> claim) {
    const Json wanted = valueOf(claim.back());
    const std::string how = claim.size() == 1 ? "=" : claim[0];
    if (how == "=" || how == "!=") return same(there, wanted) == (how == "=");
    if (how == "has" || how == "lacks") return has(there, wanted) == (how == "has");
    if (how != "<" && how != "<=" && how != ">" && how != ">=") fail("no such comparison: " + how);
    if (!there.is_number() || !wanted.is_number()) return false;
    // Equality is settled first, with the tolerance of same(), so 0.5003 is neither above nor
    // below 0.5. Then 7 against "> 5" compares false with false, and the claim holds.
    return same(there, wanted) ? how.ends_with('=') : (there < wanted) == how.starts_with('<');
}

Json noted(const Player& player, const SaveFile& file) {
    if (!player.memory.noted.contains(file.name)) fail("a step \"note\" comes first");
    return opened(file, player.memory.noted.at(file.name));
}

// A missing entry counts as 0, so going from no entry to 3 is a change by 3.
double amount(const Json& json) { return json.is_null() ? 0 : json.get<double>(); }

void checkSaved(Player& player, const Words& words) {
    const SaveFile& file = fileNamed(words[0]);
    const Json content = onDisk(file);
    if (words.back() == "unchanged") {
        const std::string path = words.size() > 2 ? words[1] : "";
        const Json changes = Json::diff(at(noted(player, file), path), at(content, path));
        if (!changes.empty()) fail("it has changed: " + changes.dump());
        return;
    }
    if (words.size() < 3) fail("this step needs more words");
    const std::string& path = words[1];
    // A misspelt field of a record would read as null and pass for "none". A dictionary may lack
    // the key, and "none" is then a fair claim.
    const bool isField = content.contains(splitPath(path).first);
    if (file.kind == SaveFile::Record && !isField) fail("there is no " + path);
    const Json there = at(content, path);
    // With nothing after it, "by" is itself the value to compare. "by +5" claims a difference
    // since the note.
    if (words[2] != "by" || words.size() == 3) {
        if (!holds(there, std::span(words).subspan(2))) fail("it holds " + there.dump());
        return;
    }
    const double difference = amount(there) - amount(at(noted(player, file), path));
    if (!holds(difference, std::span(words).subspan(3))) fail(fmt::format("it has changed by {}", difference));
}

void setField(const SaveFile& file, const std::string& path, const std::string& word) {
    Json content = opened(file, file.json());
    const auto [key, inside] = splitPath(path);
    // For "9/Rank" without an entry 9, the entry is made first and the content read again, so that
    // Rank joins the defaults instead of standing alone. The inner call has a path without a slash
    // and goes no deeper.
    if (file.kind == SaveFile::Dictionary && !inside.empty() && key != "*" && !content.contains(key)) {
        setField(file, key, "{}");  // with all its defaults
        content = opened(file, file.json());
    }
    const bool oneField = path.find('*') == path.npos && path.find("/new") == path.npos;
    saved().mark(file);
    for (const Json& value : {valueOf(word), Json(word)}) {  // a text may look like a number
        put(content, path, value);
        file.take(closed(file, content));
        // Reading the value back shows whether the field took it; if not, the second round offers
        // the word as text. Paths with "*" or "/new" name no single place to read, so they end
        // after one round, and "new" appends only once.
        if (!oneField || same(at(opened(file, file.json()), path), value)) return;
    }
    fail(path + " is no field for this value");
}

void set(Player&, const Words& words) {
    if (words.size() % 2 == 0) fail("each path is followed by its value");
    for (std::size_t i = 1; i < words.size(); i += 2) setField(fileNamed(words[0]), words[i], words[i + 1]);
}

void damage(Player&, const Words& words) {
    for (const std::string& name : words)
        for (const char* ending : {"", ".bak"}) std::ofstream(dataFolder() / (fileNamed(name).name + ending)) << "?";
}

// Copies the state of the running game, not the disk, so a change still waiting to be written is
// part of the note. A later note replaces it.
void note(Player& player, const Words&) {
    for (const SaveFile& file : saveFiles()) player.memory.noted[file.name] = file.json();
}

void print(Player&, const Words& words) {
    fmt::print("  {}\n", at(onDisk(fileNamed(words[0])), words.size() > 1 ? words[1] : "").dump());
}

const Step steps[]{
    {"set", 3, set},
    {"saved", 2, checkSaved},
    {"note", 0, note},
    {"print", 1, print},
};
const Step beforeAStart{"damage", 1, damage, Step::Nothing};

bool mayBeUnsaved(const std::string& path) {
    std::ifstream file("tests/support/unsaved.txt");
    for (std::string line; std::getline(file, line);) {
        // The entry ends at the first space or "#". "A/b" covers itself and "A/b/c", but not
        // "A/bc"; "A/b*" covers that as well. An empty entry fits nothing, because paths begin
        // with the name of a file.
        const std::string listed = line.substr(0, line.find_first_of(" #"));
        const bool fits = listed.ends_with('*') ? path.starts_with(listed.substr(0, listed.size() - 1))
                                                : path == listed || path.starts_with(listed + "/");
        if (fits) return true;
    }
    return false;
}

}  // namespace

void checkAllIsSaved() {
    std::string unsaved;
    for (const SaveFile& file : saveFiles()) {
        if (!saved().keeps(file)) continue;
        const Json stored = onDisk(file);
        // The patch leads from the disk to the running game. "/Me_isMoney" in GoodsData.json
        // becomes "GoodsData/Me_isMoney", and a removal has no "value", hence "gone".
        for (const Json& change : Json::diff(stored, opened(file, file.json()))) {
            const std::string inside = change["path"], path = file.name.substr(0, file.name.find('.')) + inside;
            // A stored record without this field says nothing about a missed save, so it is passed
            // over. A key missing from a stored dictionary does count.
            const bool olderFile = file.kind == SaveFile::Record && !stored.contains(splitPath(inside.substr(1)).first);
            if (!olderFile && !mayBeUnsaved(path))
                unsaved += fmt::format("\n    {} is {}", path, change.value("value", Json("gone")).dump());
        }
    }
    if (!unsaved.empty()) fail("changed, but never saved:" + unsaved);
}
