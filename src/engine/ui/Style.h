#pragma once

#include <limits>
#include <optional>
#include <string>
#include <string_view>

#include "engine/base/Vec.h"
#include "engine/text/TextLayout.h"
#include "engine/ui/Entrance.h"
#include "engine/ui/Plate.h"

class Theme;

enum class Flow : std::uint8_t { Column, Row, Grid, Layer };             // in a layer, boxes keep the place they have
enum class Share : std::uint8_t { Start, Middle, End, Stretch, Apart };  // where boxes go when there is room to spare

struct Sides {
    float top = 0, right = 0, bottom = 0, left = 0;

    float width() const { return left + right; }
    float height() const { return top + bottom; }
};

// The edges of its parent that a box keeps to, beside whatever flows there. Between two opposite ones it is stretched,
// and where it has none it stands in the middle.
struct Anchors {
    bool left = false, right = false, top = false, bottom = false;
};

// How a box looks and lays out what is in it. The theme writes it by tag and classes, then the template's own
// attributes, which have the same names. All measures are canvas units.
struct Style {
    static constexpr float open = std::numeric_limits<float>::infinity();

    std::optional<float> width, height;
    float minWidth = 0, minHeight = 0, maxWidth = open, maxHeight = open;  // below 0: the parent's, less so much
    Sides pad, margin;

    Flow flow = Flow::Column;
    Share along = Share::Start, across = Share::Stretch;
    std::optional<Share> self;  // its own, across the parent's
    float gap = 0, grow = 0;
    std::optional<float> rowGap;
    int columns = 2;        // of a grid; more when each can still have
    float columnWidth = 0;  // this width
    bool scrolls = false;
    bool closes = false;  // takes no room while nothing in it is shown

    std::optional<Anchors> at;
    Sides inset;

    Plate plate;
    Colour bar;           // the full part of a level
    std::string picture;  // shown where its image has no other, and white parts of it in this tint
    Colour tint;
    float enlarge = 1;  // what is drawn of a picture fills its box, but gets no more than so many times larger
    std::optional<bool> takesTaps;
    bool once = false;  // two quick clicks on it are one
    Entrance entrance = Entrance::None;
    TextStyle text;  // of all texts inside
};

// Sets what an attribute of the theme or of a template tells; false when there is no such attribute.
bool apply(Style& style, const Theme& theme, std::string_view attribute, std::string_view value);
