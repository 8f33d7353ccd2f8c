/*
 * Finds the picture for a family and a number, from a PNG file, a maker in code or a recipe in the
 * tables. The constructor reads the tables; find() picks a row and resolves its choices, drawing()
 * stacks the layers, and layer() reads the words of each one. source() then gets the drawing
 * itself, which may lead back to find() for a borrowed picture. Mistakes in a recipe throw on the
 * way, and find() logs them and gives nothing.
 */
#include "engine/pictures/Catalogue.h"

#include <fmt/format.h>

#include <fstream>
#include <sstream>
#include <stdexcept>

#include "engine/base/Log.h"
#include "engine/base/Split.h"

namespace {

// "cloth (coral sky leaf)" has the next of its words for each step.
std::string chosen(std::string_view text, int step) {
    std::string result;
    for (size_t open; (open = text.find('(')) != text.npos;) {
        size_t close = text.find(')', open);
        const auto words = split(text.substr(open + 1, close - open - 1));
        if (close == text.npos || words.empty()) throw std::invalid_argument("a choice is (word word)");
        // Starts over after the last word: with three words, step 4 takes the second.
        result.append(text.substr(0, open)).append(words[step % words.size()]);
        text.remove_prefix(close + 1);
    }
    return result.append(text);
}

// "cloth coral cream" and "cloth coral fur cream" are two colours.
std::pair<std::string, std::string> ramps(const std::vector<std::string>& words) {
    // Three words share the kind: "cloth coral cream" gives "cloth coral" and "cloth cream". An
    // empty second colour makes the Painter use the first for both.
    switch (words.size()) {
        case 0:
            return {"cloth cream", ""};
        case 2:
            return {words[0] + " " + words[1], ""};
        case 3:
            return {words[0] + " " + words[1], words[0] + " " + words[2]};
        case 4:
            return {words[0] + " " + words[1], words[2] + " " + words[3]};
        default:
            throw std::invalid_argument("a colour is a kind and a name");
    }
}

int rowsIn(const std::filesystem::path& table) {
    std::ifstream file(table);
    // A table that can't be opened stays at -1 and one with only its heading comes to 0. Both give
    // read() a negative last number, which it refuses.
    int rows = -1;  // the names of the columns
    for (std::string line; std::getline(file, line);) ++rows;
    return rows;
}

}  // namespace

Catalogue::Catalogue(const Painter& p, std::filesystem::path artFolder) : painter(p), folder(std::move(artFolder)) {
    // The folder is listed in no fixed order, so a row that should win over another has to be in
    // the same file, further down.
    for (auto& entry : std::filesystem::directory_iterator(folder / "catalogue"))
        if (entry.path().extension() == ".csv") read(entry.path());
}

void Catalogue::read(const std::filesystem::path& file) {
    std::ifstream stream(file);
    std::string line, family, index;
    std::getline(stream, line);  // the names of the columns
    while (std::getline(stream, line)) {
        std::istringstream cells(line);
        Row row;
        std::getline(cells, family, ',');
        std::getline(cells, index, ',');
        // Takes the rest of the line, so a recipe may contain commas.
        std::getline(cells, row.recipe);
        // "3-9" gives a range and "7" a single number. Anything that doesn't begin with a number
        // names another table, whose rows are counted: with 12 of them the range is 0 to 11.
        int parts = std::sscanf(index.c_str(), "%d-%d", &row.first, &row.last);
        if (parts < 1) row = {0, rowsIn(folder / "catalogue" / index) - 1, row.recipe};
        if (parts == 1) row.last = row.first;
        if (row.last < 0) throw std::runtime_error(fmt::format("{}: {}", file.string(), line));
        rows[family].push_back(std::move(row));
    }
}

void Catalogue::family(std::string name, std::function<Drawing(int)> maker) {
    makers[std::move(name)] = std::move(maker);
}

void Catalogue::figure(std::string name, std::function<Drawing(std::istream&)> maker) {
    figures[std::move(name)] = std::move(maker);
}

const Catalogue::Row* Catalogue::row(std::string_view family, int number) const {
    auto list = rows.find(family);
    if (list == rows.end()) return nullptr;
    // Backwards, so that a later row wins where ranges overlap.
    for (auto row = list->second.rbegin(); row != list->second.rend(); ++row)
        if (row->first <= number && number <= row->last) return &*row;
    return nullptr;
}

std::optional<Recipe> Catalogue::find(std::string_view family, int number) const {
    auto png = folder / "png" / family / fmt::format("{}.png", number);
    // A PNG file goes before makers and tables.
    if (std::filesystem::exists(png)) return Recipe{{}, {}, png};
    try {
        // A maker that gives an empty drawing leaves this number to the tables.
        if (auto maker = makers.find(family); maker != makers.end())
            if (auto made = maker->second(number); !made.empty()) return Recipe{std::move(made), {}, {}};

        auto found = row(family, number);
        if (!found) return {};
        // Steps count from the start of the row: in 10-19, number 12 is step 2.
        int step = number - found->first;
        return recipe(chosen(found->recipe, step), step);
    } catch (const std::exception& error) {
        // An error costs this one picture; the caller sees the same as for a number that doesn't
        // exist.
        logError(fmt::format("picture {} {}: {}", family, number, error.what()));
        return {};
    }
}

Recipe Catalogue::recipe(std::string_view text, int step) const {
    constexpr std::string_view emoji = "emoji ";
    if (text.starts_with(emoji)) return {{}, std::string(text.substr(emoji.size())), {}};
    return {drawing(text, step), {}, {}};
}

// The first layer gives the canvas; "160x200" is an empty one.
Drawing Catalogue::drawing(std::string_view recipe, int step) const {
    constexpr std::string_view plus = " + ";
    size_t end = recipe.find(plus);
    auto picture = layer(recipe.substr(0, end), step);
    // `end` is where the current layer stops; npos means it was the last. Of later layers only the
    // svg is taken, so their sizes don't change the canvas.
    while (end != recipe.npos) {
        recipe.remove_prefix(end + plus.size());
        end = recipe.find(plus);
        picture.svg += layer(recipe.substr(0, end), step).svg;
    }
    return picture;
}

Drawing Catalogue::layer(std::string_view text, int step) const {
    std::istringstream words{std::string(text)};
    std::string path, word, pattern;
    Paint paint;
    words >> path;
    if (path == "from") {
        int start = 0;
        words >> start >> path;
        // "from 3 hat" shows the hat from step 3 on. Before that the layer adds nothing.
        if (step < start) return {};
    }
    if (path.ends_with(':')) path.pop_back();
    if (Drawing empty{"<g/>"}; std::sscanf(path.c_str(), "%fx%f", &empty.width, &empty.height) == 2) return empty;

    std::vector<std::string> others;
    float x = 0, y = 0, size = 1, turn = 0, opacity = 1;
    bool flipped = false;
    while (words >> word) {
        if (word == "flipped") {
            flipped = true;
        } else if (word == "dull") {
            paint.weather = "dull";
        } else if (word == "turned" || word == "faded") {
            if (!(words >> (word == "turned" ? turn : opacity))) throw std::invalid_argument(word + " by how much?");
        } else if (word[0] == '~') {
            // paint.pattern is only a view, so the text is kept in `pattern`, which lasts until
            // source() has used it.
            pattern = word.substr(1);
            paint.pattern = pattern;
        } else if (word[0] == '@') {
            // "@10 20 0.5" means x 10, y 20 and half the size; all three are needed.
            x = std::stof(word.substr(1));
            if (!(words >> y >> size)) throw std::invalid_argument("a place is @x y size");
        } else {
            // Words without a meaning here go to source(), as colours, as an address or for a
            // figure.
            others.push_back(word);
        }
    }
    auto drawing = source(path, others, paint);
    if (drawing.empty()) throw std::runtime_error("no drawing " + path);
    // The order counts: flipping first keeps a turn from being mirrored, and turning before
    // placing keeps the middle in the drawing's own units. For 160 by 200, "turned 10" becomes
    // rotate(10 80 100).
    if (flipped) drawing = mirrored(std::move(drawing));
    if (turn != 0) {
        const auto roundTheMiddle = fmt::format("rotate({} {} {})", turn, drawing.width / 2, drawing.height / 2);
        drawing = transformed(std::move(drawing), roundTheMiddle);
    }
    if (opacity != 1) drawing.svg = fmt::format("<g opacity=\"{}\">{}</g>", opacity, drawing.svg);
    return placed(std::move(drawing), x, y, size);
}

// Another picture, a figure, or a file in its colours
Drawing Catalogue::source(const std::string& name, const std::vector<std::string>& words, Paint paint) const {
    if (name == "like" && words.size() == 1) return borrowed(words[0]);
    if (auto figure = figures.find(name); figure != figures.end()) {
        // A figure reads its words itself, so they aren't checked as colours.
        std::istringstream said(joined(words, " "));
        return figure->second(said);
    }
    const auto [main, second] = ramps(words);
    // Views of the two strings above, which live until the Painter has returned its drawing.
    paint.main = main, paint.second = second;
    return painter.layer(name, paint);
}

Drawing Catalogue::borrowed(const std::string& address) const {
    // The last slash divides: "Season/Grass/2" is number 2 of the family Season/Grass.
    const size_t slash = address.rfind('/');
    auto found = find(address.substr(0, slash), std::stoi(address.substr(slash + 1)));
    // An emoji or a PNG file has no drawing to borrow and throws as well. A chain of `like` has to
    // end somewhere, since find() follows each one.
    if (!found || found->drawing.empty()) throw std::runtime_error("no drawing at " + address);
    return std::move(found->drawing);
}

// One more than the highest number in the tables, gaps included: rows 0-4 and 10 give 11. A family
// that has only a maker gives 0.
int Catalogue::count(std::string_view family) const {
    int count = 0;
    if (auto list = rows.find(family); list != rows.end())
        for (auto& row : list->second) count = std::max(count, row.last + 1);
    return count;
}

// Lists what the tables name; families that exist only as makers or PNG files are not among them.
std::vector<std::string> Catalogue::families() const {
    std::vector<std::string> names;
    for (auto& [name, list] : rows) names.push_back(name);
    return names;
}
