#pragma once

#include <filesystem>
#include <functional>
#include <iosfwd>
#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/drawing/Painter.h"

// What a picture is made of: one of the three.
struct Recipe {
    Drawing drawing;
    std::string emoji;
    std::filesystem::path png;
};

// Leads every address ("Fur/Table/12") and every number of an array ("IconSprite", 12) to its picture. The rows are in
// catalogue/*.csv of the art folder, and its README tells how they are written.
class Catalogue {
   public:
    Catalogue(const Painter& painter, std::filesystem::path artFolder);

    // Families that code puts together. Where the maker gives nothing, the row holds. To be called before any find.
    void family(std::string name, std::function<Drawing(int number)> maker);

    // Layers that code puts together from the words after their name: "person Timo pose 20". The maker throws for words
    // that it doesn't know.
    void figure(std::string name, std::function<Drawing(std::istream& words)> maker);

    // A picture dropped in at png/<family>/<number>.png wins over all others. Safe to use from several threads.
    std::optional<Recipe> find(std::string_view family, int number) const;

    // Written as in the rows. Throws when a part of it isn't there.
    Recipe recipe(std::string_view text, int step = 0) const;

    bool hasLayer(std::string_view path) const { return !painter.layer(path).empty(); }
    bool hasPanes(std::string_view path) const { return painter.hasPanes(path); }
    int count(std::string_view family) const;
    std::vector<std::string> families() const;

   private:
    struct Row {
        int first, last;
        std::string recipe;
    };

    void read(const std::filesystem::path& file);
    const Row* row(std::string_view family, int number) const;
    Drawing drawing(std::string_view recipe, int step) const;
    Drawing layer(std::string_view text, int step) const;
    Drawing source(const std::string& name, const std::vector<std::string>& words, Paint paint) const;
    Drawing borrowed(const std::string& address) const;

    const Painter& painter;
    std::filesystem::path folder;
    std::map<std::string, std::vector<Row>, std::less<>> rows;
    std::map<std::string, std::function<Drawing(int)>, std::less<>> makers;
    std::map<std::string, std::function<Drawing(std::istream&)>, std::less<>> figures;
};
