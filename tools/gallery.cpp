// Draws contact sheets: gallery [FAMILY ...] makes build/gallery/FAMILY.png, all families when none is named. Tells
// which numbers have no picture.
#include <fmt/format.h>

#include <algorithm>

#include "engine/App.h"
#include "engine/BitmapFiles.h"
#include "engine/Catalogue.h"
#include "engine/Pictures.h"
#include "engine/Snapshot.h"
#include "engine/TextLayout.h"
#include "world/PeoplePictures.h"

namespace {

constexpr Colour cream{255, 248, 236}, paper{252, 239, 217}, coral{242, 120, 107};
constexpr float width = 1600, gap = 8, caption = 20;

struct Sheet {
    std::string family;
    std::vector<PictureHandle> shown;
    float cell = 80;  // room for the largest picture

    explicit Sheet(const std::string& name) : family(name) {
        for (int number = 0; number < app().catalogue().count(name); ++number) {
            const auto& picture = shown.emplace_back(pictures().get(name, number));
            cell = std::clamp(std::max(picture->size().x, picture->size().y), cell, 240.f);
        }
    }

    void draw(DrawList& list) const {
        const int columns = static_cast<int>((width - gap) / (cell + gap));
        const int rows = (static_cast<int>(shown.size()) + columns - 1) / columns;
        const float height = rows * (cell + caption + gap) + gap;
        list.begin({width, height});
        list.setView({1, 0, 0, -1, 0, height});
        for (int i = 0; i < static_cast<int>(shown.size()); ++i) {
            const float x = gap + (cell + gap) * (i % columns + 0.5f);
            const float top = height - gap - (cell + caption + gap) * (i / columns);
            drawCell(list, i, {x, top - cell / 2});
        }
    }

    void drawCell(DrawList& list, int number, Vec2 middle) const {
        const Picture& picture = *shown[number];
        list.fill({}, {middle, {cell, cell}}, picture.ready() ? paper : coral);
        const Vec2 size = picture.size();
        picture.draw(list, {}, {middle, size * std::min(1.f, cell / std::max(size.x, size.y))});
        const TextLayout text(std::to_string(number), {.size = 14, .align = Align::Middle}, cell);
        text.draw(list, {}, {middle - Vec2{0, (cell + caption) / 2}, {cell, caption}});
    }

    int save(const std::filesystem::path& folder) const {
        DrawList list;
        do draw(list);
        while (pictures().finish());
        auto file = family;
        std::ranges::replace(file, '/', '-');
        writePng(snapshot(list, cream), folder / (file + ".png"));
        return static_cast<int>(std::ranges::count_if(shown, [](auto& picture) { return !picture->ready(); }));
    }
};

}  // namespace

int main(int count, char** words) {
    App game(App::Fixed{});
    registerPeoplePictures(game.catalogue());
    const std::filesystem::path folder = "build/gallery";
    std::filesystem::create_directories(folder);
    std::vector<std::string> families(words + 1, words + count);
    if (families.empty()) families = game.catalogue().families();
    int missing = 0;
    for (auto& family : families) missing += Sheet(family).save(folder);
    fmt::print("{} sheets in {}, {} pictures missing\n", families.size(), folder.string(), missing);
    return missing > 0;
}
