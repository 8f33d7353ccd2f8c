/*
 * Turns SVG layer files into drawings with their open colours filled in. The constructor loads
 * ramps, weathers and patterns from colours.json; after that only the cache of files changes,
 * under the mutex. layer() copies a cached file, lays the stripes of a pattern over its shapes and
 * then replaces the {slots} by colours. That order matters, because printed() finds a shape by its
 * {main} slot, which filled() takes away.
 */
#include "engine/drawing/Painter.h"

#include <fmt/core.h>

#include <fstream>
#include <functional>
#include <nlohmann/json.hpp>
#include <pugixml.hpp>
#include <sstream>
#include <stdexcept>

#include "engine/platform/SafeFiles.h"

namespace {

// The colours that a file leaves open, as {main} or {deep}
struct Slots {
    // Views of strings that the ramps own, so a Slots must not outlive them.
    std::string_view main, dark, light, second, deep;
    const std::map<std::string, std::string, std::less<>>& panes;

    // The five fixed names are compared first, so a pane of the same name would not be found.
    std::string_view at(std::string_view name) const {
        if (name == "main") return main;
        if (name == "dark") return dark;
        if (name == "light") return light;
        if (name == "second") return second;
        if (name == "deep") return deep;
        if (const auto pane = panes.find(name); pane != panes.end()) return pane->second;
        throw std::invalid_argument(fmt::format("no slot {{{}}}", name));
    }
};

// Goes on behind each match, so text that was put in isn't searched again. `from` must not be
// empty, as it would match at 0 for ever.
std::string replaced(std::string_view text, std::string_view from, std::string_view to) {
    std::string result;
    for (size_t at; (at = text.find(from)) != text.npos; text.remove_prefix(at + from.size()))
        result.append(text.substr(0, at)).append(to);
    return result.append(text);
}

// The attributes of the outer element hold for everything in it, so they go to a group.
Drawing read(const std::filesystem::path& path) {
    pugi::xml_document file;
    // A file that can't be loaded gives an empty drawing, which file() keeps like any other.
    if (!file.load_file(path.c_str())) return {};
    auto root = file.document_element();
    float left = 0, top = 0;
    Drawing drawing;
    std::istringstream(root.attribute("viewBox").value()) >> left >> top >> drawing.width >> drawing.height;
    if (drawing.width <= 0 || drawing.height <= 0) throw std::runtime_error("no viewBox: " + path.string());

    std::ostringstream text;
    // Raw format adds no line breaks or indents, and attributes come out in double quotes, as
    // printed() looks for them.
    for (auto child : root.children()) child.print(text, "", pugi::format_raw);
    std::string style;
    for (auto attribute : root.attributes())
        if (std::string_view name = attribute.name(); name != "xmlns" && name != "viewBox")
            style += fmt::format(" {}=\"{}\"", name, attribute.value());
    drawing.svg = style.empty() ? text.str() : fmt::format("<g{}>{}</g>", style, text.str());
    // A viewBox of "10 20 160 200" moves everything by -10 and -20, so that layers from different
    // files share the origin 0, 0.
    return left || top ? placed(std::move(drawing), -left, -top) : drawing;
}

std::string filled(std::string_view text, const Slots& slots) {
    std::string result;
    result.reserve(text.size() + text.size() / 8);
    // Copies the text before a slot, then its colour, and goes on behind the closing brace. An
    // unknown name throws in at().
    for (size_t open; (open = text.find('{')) != text.npos;) {
        size_t close = text.find('}', open);
        result.append(text.substr(0, open)).append(slots.at(text.substr(open + 1, close - open - 1)));
        text.remove_prefix(close + 1);
    }
    return result.append(text);
}

// Shapes that already have a print get the new one on top of it.
std::string printed(std::string_view text, std::string_view fill) {
    // Both are matched to the letter: `plain` is a fill that is still open, `print` the beginning
    // of one that layer() put in for an earlier direction.
    constexpr std::string_view plain = "fill=\"{main}\"", print = "fill=\"url(#cloth";
    std::string result;
    for (size_t start; (start = text.find("<path")) != text.npos;) {
        size_t end = text.find('>', start) + 1;
        auto shape = text.substr(start, end - start);
        result.append(text.substr(0, start));
        if (shape.find(plain) != shape.npos) {
            result += replaced(shape, plain, fill);
        } else if (size_t old = shape.find(print); old != shape.npos) {
            // The shape stays as it is and follows once more with the new fill; what comes after
            // the old fill's closing quote is kept. For this a path has to be a single
            // self-closing tag.
            result.append(shape).append(shape.substr(0, old)).append(fill);
            result.append(shape.substr(shape.find('"', old + print.size()) + 1));
        } else {
            result.append(shape);
        }
        text.remove_prefix(end);
    }
    return result.append(text);
}

// The renderer knows neither patterns nor clipping, so a print is a gradient with hard edges over the trunk of a
// person.
std::string gradient(const Painter::Stripes& stripes, const Slots& slots) {
    constexpr float length = 80;
    std::string stops;
    // Repeats the bands until 80 units are covered. Two stops at one offset make the hard edge:
    // with "6 main, 4 light", main runs from 0 to 0.075 and light from 0.075 to 0.125.
    for (float at = 0; at < length;) {
        for (auto& [width, slot] : stripes.bands) {
            auto colour = slot == "none" ? "stop-color=\"#fff\" stop-opacity=\"0\""
                                         : fmt::format("stop-color=\"{}\"", slots.at(slot));
            for (float edge : {at, at + width}) stops += fmt::format("<stop offset=\"{}\" {}/>", edge / length, colour);
            if ((at += width) >= length) break;
        }
    }
    // Both lines are as long as `length`: 40 to 120 and 110 to 190. Change them together, or the
    // bands get another width than the file says.
    auto line = stripes.across ? R"(x1="40" y1="0" x2="120" y2="0")" : R"(x1="0" y1="110" x2="0" y2="190")";
    // The doubled braces leave {name} in the text, which layer() replaces once it has the hash.
    return fmt::format(R"(<linearGradient id="{{name}}" gradientUnits="userSpaceOnUse" {}>{}</linearGradient>)", line,
                       stops);
}

}  // namespace

Painter::Painter(std::filesystem::path artFolder) : folder(std::move(artFolder)) {
    // Ordered, because of two directions of stripes the later one lies on top.
    auto colours = nlohmann::ordered_json::parse(readFile(folder / "colours.json"));
    for (auto& [kind, entries] : colours.items()) {
        for (auto& [name, value] : entries.items()) {
            if (kind == "weather") {
                weathers[name] = value.get<Panes>();
                continue;
            }
            if (kind != "pattern") {
                ramps[kind + " " + name] = value.get<Ramp>();
                continue;
            }
            for (auto& [direction, text] : value.items()) {
                Stripes stripes{direction == "across", {}};
                // "6 main, 4 light" loses its comma and then reads as pairs of a width and a slot.
                std::istringstream bands(replaced(text.get<std::string>(), ",", ""));
                for (Band band; bands >> band.width >> band.slot;) stripes.bands.push_back(band);
                patterns[name].push_back(stripes);
            }
        }
    }
}

const Painter::Ramp& Painter::ramp(std::string_view name) const {
    auto found = ramps.find(name);
    if (found == ramps.end()) throw std::invalid_argument(fmt::format("no colour \"{}\"", name));
    return found->second;
}

// The reference stays good: entries of an unordered_map don't move when it grows, and nothing here
// removes one.
const Drawing& Painter::file(const std::string& path) const {
    std::unique_lock lock(mutex);
    if (auto found = files.find(path); found != files.end()) return found->second;
    lock.unlock();  // or the main thread would wait for the files of the others
    Drawing drawing = read(folder / (path + ".svg"));
    lock.lock();
    // Another thread may have read the same file meanwhile. try_emplace then keeps the first
    // entry, to which references may be out already.
    return files.try_emplace(path, std::move(drawing)).first->second;
}

// Looks at the unfilled text, where the slots still have their names.
bool Painter::hasPanes(std::string_view path) const { return file(std::string(path)).svg.find("{pane") != path.npos; }

Drawing Painter::layer(std::string_view path, const Paint& paint) const {
    auto drawing = file(std::string(path));
    // Comes before the colours are looked up, so a missing file gives an empty drawing whatever
    // the paint says.
    if (drawing.empty()) return drawing;
    auto &main = ramp(paint.main), &second = paint.second.empty() ? main : ramp(paint.second);
    // The second ramp gives its main as {second} and its dark as {deep}. Without one, these are
    // the main and dark of the first.
    const Slots slots{main[0], main[1], main[2], second[0], second[1], weathers.find(paint.weather)->second};
    if (!paint.pattern.empty()) {
        auto found = patterns.find(paint.pattern);
        if (found == patterns.end()) throw std::invalid_argument(fmt::format("no pattern \"{}\"", paint.pattern));
        for (auto& stripes : found->second) {
            auto print = gradient(stripes, slots);
            // Named after what it looks like: two prints of one name in a document are the same.
            auto name = fmt::format("cloth{:x}", std::hash<std::string>()(print));
            // The name must begin with "cloth", by which printed() knows an earlier print. {name}
            // has to be gone before filled() runs, for which it would be an unknown slot.
            drawing.svg =
                replaced(print, "{name}", name) + printed(drawing.svg, fmt::format("fill=\"url(#{})\"", name));
        }
    }
    drawing.svg = filled(drawing.svg, slots);
    return drawing;
}
