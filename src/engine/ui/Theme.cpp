#include "engine/ui/Theme.h"

#include <fmt/format.h>

#include <pugixml.hpp>

#include "engine/base/Log.h"
#include "engine/base/Split.h"
#include "engine/scene/Object.h"
#include "engine/ui/Box.h"

namespace {

Theme* current = nullptr;

std::uint8_t byte(std::string_view digits) {
    return static_cast<std::uint8_t>(std::stoi(std::string(digits), nullptr, 16));
}

Colour parse(std::string_view code) {
    if ((code.size() != 7 && code.size() != 9) || code[0] != '#')
        throw std::invalid_argument(fmt::format("no colour {}", code));
    const std::uint8_t alpha = code.size() == 9 ? byte(code.substr(7)) : 255;
    return {byte(code.substr(1, 2)), byte(code.substr(3, 2)), byte(code.substr(5, 2)), alpha};
}

}  // namespace

Theme& theme() { return *current; }

Theme::Theme(const std::filesystem::path& folder) {
    const auto base = folder / "base.xml";
    read(base);
    for (const auto& file : std::set<std::filesystem::path>(std::filesystem::directory_iterator(folder), {}))
        if (file.extension() == ".xml" && file != base) read(file);
    current = this;
}

void Theme::read(const std::filesystem::path& file) {
    pugi::xml_document document;
    if (auto result = document.load_file(file.c_str()); !result)
        throw std::runtime_error(fmt::format("{}: {}", file.string(), result.description()));
    for (auto node : document.document_element()) {
        const std::string_view kind = node.name(), of = node.attribute("of").value();
        if (kind == "colour") {
            colours[node.attribute("name").value()] = parse(node.attribute("is").value());
        } else if (kind == "state") {
            for (auto& colour : split(node.attribute("colour").value(), " "))
                states.push_back({colour, selectors(of), node.attribute("look").value()});
        } else if (kind == "look") {
            Look& look = looks.emplace_back(selectors(of));
            for (const Selector& selector : look.boxes) {
                const Kind& own = selector.front();
                byName.emplace(own.looks.empty() ? own.tag : own.looks.front(), looks.size() - 1);
            }
            for (auto attribute : node.attributes())
                if (attribute.name() != std::string_view("of"))
                    look.attributes.emplace_back(attribute.name(), attribute.value());
        }
    }
}

Theme::~Theme() { current = nullptr; }

Colour Theme::colour(std::string_view name) const {
    const auto place = colours.find(name);
    return place == colours.end() ? parse(name) : place->second;
}

// "btn.main, .dock tab": main buttons, and tabs anywhere in a dock
std::vector<Theme::Selector> Theme::selectors(std::string_view text) {
    std::vector<Selector> result;
    for (auto& one : split(text, ",")) {
        Selector& selector = result.emplace_back();
        for (auto& kind : split(one, " ")) {
            auto words = split(kind, ".");
            std::string tag;
            if (kind[0] != '.') {
                tag = words.front();
                words.erase(words.begin());
            }
            selector.insert(selector.begin(), {tag, words});
        }
    }
    return result;
}

bool Theme::Kind::holds(const Box& box) const {
    return (tag.empty() || tag == box.tag()) && std::ranges::all_of(looks, [&](auto& look) { return box.wears(look); });
}

bool Theme::holds(const Selector& selector, const Box& box) {
    if (!selector.front().holds(box)) return false;
    const Box* one = &box;
    for (const Kind& kind : selector | std::views::drop(1)) {
        do one = one->outer();
        while (one && !kind.holds(*one));
        if (!one) return false;
    }
    return true;
}

std::vector<std::size_t> Theme::candidates(const Box& box) const {
    std::vector<std::size_t> found;
    const auto add = [&](const std::string& name) {
        for (auto [one, end] = byName.equal_range(name); one != end; ++one) found.push_back(one->second);
    };
    add(box.tag());
    std::ranges::for_each(box.worn(), add);
    std::ranges::sort(found);
    found.erase(std::unique(found.begin(), found.end()), found.end());
    return found;
}

Style Theme::style(const Box& box, const TextStyle& around) const {
    Style style;
    style.text = around;
    const auto fits = [&](auto& selector) { return holds(selector, box); };
    for (std::size_t number : candidates(box)) {
        const Look& look = looks[number];
        if (std::ranges::none_of(look.boxes, fits)) continue;
        for (auto& [name, value] : look.attributes)
            if (!apply(style, *this, name, value)) logError(fmt::format("theme: no attribute {}", name));
    }
    return style;
}

const std::string* Theme::state(const Box& box, std::string_view colour) const {
    const auto fits = [&](auto& selector) { return holds(selector, box); };
    for (const State& state : states)
        if (state.colour == colour && (state.boxes.empty() || std::ranges::any_of(state.boxes, fits)))
            return &state.look;
    return nullptr;
}

bool Theme::isState(std::string_view look) const {
    return std::ranges::find(states, look, &State::look) != states.end();
}
