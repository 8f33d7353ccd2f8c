#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Vec.h"

// A text and how its stretches look. Markup is <color=#RRGGBB>, <color=red>, <size=N>, <b>, <small>, <nobr>, <br>, <p>
// and <span class="alert">; every other angle bracket is text. The log tells of one that was meant as markup.
class Markup {
   public:
    struct Look {
        Colour colour;
        float size = 10;
        bool bold = false;
        bool unbroken = false;  // stays on one line
    };
    Markup(std::string_view source, const Look& plain);

    const Look& lookAt(size_t place) const;

    std::string text;
    std::vector<size_t> paragraphs;  // those after the first begin here

   private:
    struct Stretch {
        size_t from;
        Look look;
    };
    struct Open {
        std::string_view name;
        Look before;
    };

    bool read(std::string_view tag);
    void change(const Look& look);

    std::vector<Stretch> stretches;  // the first begins with the text
    std::vector<Open> open;
    bool paragraphEnded = false;
};
