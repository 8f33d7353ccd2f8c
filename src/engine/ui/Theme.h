#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <unordered_map>
#include <vector>

#include "engine/ui/Style.h"

class Box;

// How everything of the interface looks: colours by name, looks by tag and class, and the states that the game sets by
// naming a colour. They are written in assets/theme; base.xml tells how.
class Theme {
   public:
    explicit Theme(const std::filesystem::path& folder);  // base.xml first, then the features' own files
    ~Theme();

    // A name of the theme, or #RRGGBB, with two more digits for the opacity if it has one
    Colour colour(std::string_view name) const;

    Style style(const Box& box, const TextStyle& around) const;

    // The class that a box wears when the game gives it this colour, if the theme knows it
    const std::string* state(const Box& box, std::string_view colour) const;
    bool isState(std::string_view look) const;

   private:
    void read(const std::filesystem::path& file);
    std::vector<std::size_t> candidates(const Box& box) const;  // the looks that may be its own, in their order

    struct Kind {
        std::string tag;
        std::vector<std::string> looks;
        bool holds(const Box& box) const;
    };
    using Selector = std::vector<Kind>;  // the box, then those around it, from the inside out

    static std::vector<Selector> selectors(std::string_view text);
    static bool holds(const Selector& selector, const Box& box);

    struct Look {
        std::vector<Selector> boxes;
        std::vector<std::pair<std::string, std::string>> attributes;
    };
    struct State {
        std::string colour;
        std::vector<Selector> boxes;
        std::string look;
    };

    std::map<std::string, Colour, std::less<>> colours;
    std::vector<Look> looks;
    std::unordered_multimap<std::string, std::size_t> byName;  // the looks, by a class or the tag that their boxes need
    std::vector<State> states;
};

Theme& theme();
