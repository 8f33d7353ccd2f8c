#include "engine/ui/Style.h"

#include "engine/base/Split.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Theme.h"

namespace {

struct Value {
    std::string_view text;
    const Theme& theme;

    operator float() const { return text.empty() ? 1 : std::strtof(std::string(text).c_str(), nullptr); }
    operator int() const { return static_cast<int>(static_cast<float>(*this)); }
    operator bool() const { return text != "no"; }
    operator Colour() const { return theme.colour(text); }

    // One number for all sides, two for the upper and lower and the others, or all from the top clockwise
    std::array<float, 4> sides() const {
        const auto given = split(text);
        const std::size_t last = given.size() - 1;
        const auto at = [&](std::size_t i) { return std::stof(given.at(i)); };
        return {at(0), at(std::min<std::size_t>(1, last)), at(last < 2 ? 0 : 2),
                at(last < 3 ? std::min<std::size_t>(1, last) : 3)};
    }
    std::pair<float, float> pair() const {
        const auto given = split(text);
        return {std::stof(given.at(0)), std::stof(given.back())};
    }
    operator Sides() const {
        const auto [top, right, bottom, left] = sides();
        return {top, right, bottom, left};
    }
    operator Flow() const { return named<Flow>({"column", "row", "grid", "layer"}); }
    operator Share() const { return named<Share>({"start", "middle", "end", "stretch", "apart"}); }
    operator Entrance() const { return named<Entrance>({"no", "window", "bubble", "phone"}); }

   private:
    template <class Kind>
    Kind named(std::initializer_list<std::string_view> names) const {
        const auto place = std::ranges::find(names, text);
        if (place == names.end()) throw std::invalid_argument("unknown value " + std::string(text));
        return static_cast<Kind>(place - names.begin());
    }
};

template <auto Style::* member>
void set(Style& style, const Value& value) {
    style.*member = value;
}
template <auto Plate::* member>
void set(Style& style, const Value& value) {
    style.plate.*member = value;
}
template <auto TextStyle::* member>
void set(Style& style, const Value& value) {
    style.text.*member = value;
}

void setAnchors(Style& style, const Value& value) {
    style.at.emplace();
    for (const std::string& word : split(value.text)) {
        if (word == "left") style.at->left = true;
        else if (word == "right") style.at->right = true;
        else if (word == "top") style.at->top = true;
        else if (word == "bottom") style.at->bottom = true;
        else if (word != "centre" && word != "middle") throw std::invalid_argument("no edge: " + word);
    }
}

// One inset for both edges, or one each
void setX(Style& style, const Value& value) { std::tie(style.inset.left, style.inset.right) = value.pair(); }
void setY(Style& style, const Value& value) { std::tie(style.inset.top, style.inset.bottom) = value.pair(); }

// Of the nine places, the upper or lower row and the column are told apart, so that one can change without the other.
// Centred lines are balanced, unless it is said otherwise behind it.
void setAlign(Style& style, const Value& value) {
    constexpr int centre = 1;
    int row = static_cast<int>(style.text.align) / 3, column = static_cast<int>(style.text.align) % 3;
    for (const std::string& word : split(value.text)) {
        if (word == "left") column = 0;
        else if (word == "centre") column = centre;
        else if (word == "right") column = 2;
        else if (word == "top") row = 0;
        else if (word == "middle") row = 1;
        else if (word == "bottom") row = 2;
        else throw std::invalid_argument("no alignment: " + word);
    }
    style.text.align = static_cast<Align>(row * 3 + column);
    style.text.balanced = column == centre;
}

void setCentred(Style& style, const Value& value) {
    style.along = style.across = Share::Middle;
    setAlign(style, {"centre", value.theme});
}

using Attribute = void (*)(Style&, const Value&);
const std::map<std::string_view, Attribute> attributes{
    {"w", set<&Style::width>},
    {"h", set<&Style::height>},
    {"min-w", set<&Style::minWidth>},
    {"min-h", set<&Style::minHeight>},
    {"max-w", set<&Style::maxWidth>},
    {"max-h", set<&Style::maxHeight>},
    {"pad", set<&Style::pad>},
    {"margin", set<&Style::margin>},
    {"flow", set<&Style::flow>},
    {"along", set<&Style::along>},
    {"across", set<&Style::across>},
    {"self", set<&Style::self>},
    {"gap", set<&Style::gap>},
    {"row-gap", set<&Style::rowGap>},
    {"grow", set<&Style::grow>},
    {"cols", set<&Style::columns>},
    {"col-w", set<&Style::columnWidth>},
    {"scroll", set<&Style::scrolls>},
    {"closes", set<&Style::closes>},
    {"centred", setCentred},
    {"spread", [](Style& style, const Value&) { style.along = Share::Apart; }},
    {"at", setAnchors},
    {"x", setX},
    {"y", setY},
    {"plate", set<&Plate::fill>},
    {"edge", set<&Plate::edge>},
    {"border", set<&Plate::border>},
    {"rim", set<&Plate::rim>},
    {"lip", set<&Plate::lip>},
    {"shade", set<&Plate::shade>},
    {"corner", [](Style& style, const Value& value) { style.plate.corners = value.sides(); }},
    {"bar", set<&Style::bar>},
    {"src", [](Style& style, const Value& value) { style.picture = value.text; }},
    {"tint", set<&Style::tint>},
    {"enlarge", set<&Style::enlarge>},
    {"taps", set<&Style::takesTaps>},
    {"once", set<&Style::once>},
    {"enters", set<&Style::entrance>},
    {"ink", set<&TextStyle::colour>},
    {"size", set<&TextStyle::size>},
    {"bold", set<&TextStyle::bold>},
    {"leading", set<&TextStyle::lineHeight>},
    {"align", setAlign},
    {"wrap", set<&TextStyle::wrap>},
    {"balanced", set<&TextStyle::balanced>},
    {"shrink", set<&TextStyle::shrinkTo>},
    {"outline", set<&TextStyle::outline>},
    {"outline-w", set<&TextStyle::outlineWidth>},
};

}  // namespace

// "wide-w" is the width on a screen that is wider than tall, and so on.
bool apply(Style& style, const Theme& theme, std::string_view attribute, std::string_view value) {
    constexpr std::string_view wide = "wide-";
    const bool onlyWide = attribute.starts_with(wide);
    const auto place = attributes.find(onlyWide ? attribute.substr(wide.size()) : attribute);
    if (place == attributes.end()) return false;
    if (!onlyWide || canvas().widerThanTall()) place->second(style, {value, theme});
    return true;
}
