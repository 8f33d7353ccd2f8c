/*
 * Splits a source into plain text and the stretches that share a look. The constructor cuts the
 * source at its angle brackets; read() takes the tags, and what it refuses goes into the text as
 * it stands. A tag that opens saves the look before it, and its closing tag brings that back.
 * Stretches begin at places in the finished text, in rising order, which the search in lookAt()
 * needs.
 */
#include "engine/text/Markup.h"

#include <fmt/format.h>

#include <algorithm>
#include <charconv>
#include <optional>

#include "engine/base/Log.h"
#include "engine/text/TextLayout.h"

namespace {

constexpr Colour ink = TextStyle{}.colour, softInk{0x7E, 0x6A, 0x5F}, alert{0xC9, 0x50, 0x3F};

// What the game's texts call a colour, as the theme shows it
constexpr struct {
    std::string_view name;
    Colour colour;
} colours[]{{"red", alert}, {"#FF0000", alert}, {"black", ink}, {"#000000", ink}};

struct Effect {
    std::string_view tag;
    // Empty means that the tag leaves the look around it as it is; the same goes for bold.
    std::optional<Colour> colour = {};
    std::optional<bool> bold = {};
    float size = 1;
    bool unbroken = false;
};
constexpr Effect effects[]{
    {.tag = "b", .bold = true},
    {.tag = "small", .bold = false, .size = 2 / 3.f},
    {.tag = "nobr", .unbroken = true},
    {.tag = "span class=\"alert\"", .colour = alert},
    {.tag = "span class=\"soft\"", .colour = softInk},
    {.tag = "b class=\"fullness-heart\"", .colour = Colour{0xE0, 0x49, 0x3B}, .bold = true},
    {.tag = "b class=\"fun-heart\"", .colour = Colour{0x4F, 0xA2, 0x3F}, .bold = true},
    {.tag = "b class=\"hygiene-heart\"", .colour = Colour{0x2F, 0x94, 0xC9}, .bold = true},
    {.tag = "b class=\"energy-heart\"", .colour = Colour{0xEB, 0x9A, 0x10}, .bold = true},
};

template <class T>
std::optional<T> number(std::string_view text, auto... base) {
    T value{};
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value, base...);
    // The number must fill the whole text: "12" gives 12, while "12px" and an empty text give
    // nothing.
    if (error != std::errc() || end != text.data() + text.size()) return {};
    return value;
}

std::optional<Colour> colourNamed(std::string_view name) {
    for (auto& known : colours)
        if (known.name == name) return known.colour;
    if (name.size() != 7 || name[0] != '#') return {};
    const auto rgb = number<std::uint32_t>(name.substr(1), 16);
    if (!rgb) return {};
    return Colour{std::uint8_t(*rgb >> 16), std::uint8_t(*rgb >> 8), std::uint8_t(*rgb)};
}

// How text looks inside this tag; nothing, if it is none.
std::optional<Markup::Look> inside(std::string_view tag, Markup::Look look) {
    if (tag.starts_with("color=")) {
        const auto colour = colourNamed(tag.substr(6));
        if (!colour) return {};
        // Only the hue changes, so half-transparent text stays half-transparent.
        look.colour = colour->withAlpha(look.colour.a);
        return look;
    }
    if (tag.starts_with("size=")) {
        const auto size = number<float>(tag.substr(5));
        // Put this way round, the test also refuses NaN, which from_chars reads as a number.
        if (!size || !(*size > 0 && *size <= 100)) return {};
        look.size = *size;
        return look;
    }
    for (auto& effect : effects) {
        if (effect.tag != tag) continue;
        if (effect.colour) look.colour = effect.colour->withAlpha(look.colour.a);
        look.bold = effect.bold.value_or(look.bold);
        // Multiplied, not set: small within size 12 gives 8.
        look.size *= effect.size;
        look.unbroken |= effect.unbroken;
        return look;
    }
    return {};
}

// "<color=Pink>" and "</color>", but neither "<Bonus>" nor "a < b"
bool meantAsMarkup(std::string_view tag) {
    const size_t wordEnd = tag.find_first_not_of("abcdefghijklmnopqrstuvwxyz");
    // In "color=Pink" the lower-case letters end at 5, where the "=" stands. "Bonus" ends them at
    // 0, and a lower-case word alone has no end, so neither counts.
    return tag.starts_with('/') || (wordEnd != 0 && wordEnd != tag.npos && tag[wordEnd] == '=');
}

}  // namespace

Markup::Markup(std::string_view source, const Look& plain) : stretches{{0, plain}} {
    while (!source.empty()) {
        if (source[0] == '<') {
            const size_t end = source.find('>');
            // Without a closing bracket the tag is empty. read() refuses that, so end + 1 is used
            // only where a bracket was found.
            const std::string_view tag = end == source.npos ? "" : source.substr(1, end - 1);
            if (read(tag)) {
                source.remove_prefix(end + 1);
                continue;
            }
            if (meantAsMarkup(tag)) logError(fmt::format("<{}> is no markup, and the player reads it", tag));
        }
        // The line feed waits until more text comes, so several paragraph tags in a row make one
        // gap, and those at the start or the end make none.
        if (paragraphEnded && !text.empty()) {
            text += '\n';
            paragraphs.push_back(text.size());
        }
        paragraphEnded = false;
        // Searched from 1, because a refused bracket stands at 0: found again, it would give a
        // length of 0 and the loop would not end.
        const size_t length = std::min(source.find('<', 1), source.size());
        text += source.substr(0, length);
        source.remove_prefix(length);
    }
}

const Markup::Look& Markup::lookAt(size_t place) const {
    // The last stretch that begins at or before the place. The layout compares the addresses of
    // looks, so letters are shaped together only within one stretch.
    auto next = std::ranges::upper_bound(stretches, place, {}, &Stretch::from);
    return std::prev(next)->look;
}

bool Markup::read(std::string_view tag) {
    if (tag == "br" || tag == "br/" || tag == "br /") {
        text += '\n';
        return true;
    }
    if (tag == "p" || tag == "/p") return paragraphEnded = true;

    if (tag.starts_with('/')) {
        // Closes the innermost tag of this name and all that were opened inside it. After b, color
        // and /b the look from before b is back, and a later /color is refused.
        for (size_t i = open.size(); i-- > 0;) {
            if (open[i].name != tag.substr(1)) continue;
            change(open[i].before);
            open.resize(i);
            return true;
        }
        return false;
    }

    const auto& now = stretches.back().look;
    const auto next = inside(tag, now);
    if (!next) return false;
    // Comes before change(), which may move the stretches that "now" refers into. The name ends at
    // the "=" or blank, so that /span closes a span with a class.
    open.push_back({tag.substr(0, tag.find_first_of("= ")), now});
    change(*next);
    return true;
}

void Markup::change(const Look& look) {
    // Of several changes at one place the last one counts, so no two stretches begin together.
    if (stretches.back().from == text.size()) stretches.back().look = look;
    else stretches.push_back({text.size(), look});
}
