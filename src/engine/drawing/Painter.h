#pragma once

#include <array>
#include <filesystem>
#include <map>
#include <mutex>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

#include "engine/drawing/Drawing.h"

// The colours of a layer: two ramps of colours.json, each written "kind name", a printed pattern, and the weather that
// its panes show.
struct Paint {
    std::string_view main = "cloth cream";
    std::string_view second = {};  // as the first, if left out
    std::string_view pattern = {};
    std::string_view weather = "fair";
};

// Fills the colour slots of the layer files. Safe to use from several threads.
class Painter {
   public:
    explicit Painter(std::filesystem::path artFolder);

    // The file at this path, without its ending; empty when there is none. Throws for a colour that does not exist.
    Drawing layer(std::string_view path, const Paint& paint = {}) const;

    bool hasPanes(std::string_view path) const;

    struct Band {
        float width;
        std::string slot;
    };
    struct Stripes {
        bool across;
        std::vector<Band> bands;
    };

   private:
    using Ramp = std::array<std::string, 3>;  // main, dark, light
    using Panes = std::map<std::string, std::string, std::less<>>;

    const Drawing& file(const std::string& path) const;
    const Ramp& ramp(std::string_view name) const;

    std::filesystem::path folder;
    std::map<std::string, Ramp, std::less<>> ramps;
    std::map<std::string, Panes, std::less<>> weathers{{"fair", {}}, {"dull", {}}};
    std::map<std::string, std::vector<Stripes>, std::less<>> patterns;

    mutable std::mutex mutex;
    mutable std::unordered_map<std::string, Drawing> files;
};
