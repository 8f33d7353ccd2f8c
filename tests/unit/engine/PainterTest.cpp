/*
 * Checks that a Painter fills SVG drawings with named cloth colours and patterns, and that the
 * layers can be moved and stacked. The fixture writes a small set of colours and one square into a
 * folder; each test has the drawing rendered by SDL_image and compares single pixels.
 */
#include "engine/drawing/Painter.h"

#include <SDL_image.h>
#include <gtest/gtest.h>
#include <unistd.h>

#include <fstream>

namespace {

struct PainterTest : testing::Test {
    // The process id keeps test programs that run at the same time out of each other's folder,
    // which the destructor deletes.
    std::filesystem::path folder = std::filesystem::temp_directory_path() / ("painter" + std::to_string(getpid()));
    PainterTest() {
        std::filesystem::create_directories(folder / "a");
        write("colours.json",
              R"({"cloth": {"red": ["#ff0000", "#800000", "#ffaaaa"], "blue": ["#0000ff", "#000080", "#aaaaff"]},
            "pattern": {"checks": {"across": "10 main, 10 second", "down": "10 none, 10 second"}}})");
        write("a/square.svg", R"(<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 200" stroke="none">
            <path d="M40 110H120V190H40Z" fill="{main}"/></svg>)");
    }
    ~PainterTest() override { std::filesystem::remove_all(folder); }
    void write(const char* name, const char* text) { std::ofstream(folder / name) << text; }
};

// The colour at a point, as the game's renderer draws it.
Uint32 colourAt(const Drawing& drawing, int x, int y) {
    auto text = document(drawing);
    SDL_RWops* file = SDL_RWFromConstMem(text.data(), int(text.size()));
    // Rendered at the drawing's own width, so x and y are its units. A picture that fails to load
    // reads as 0, black, which no test expects.
    SDL_Surface* picture = IMG_LoadSizedSVG_RW(file, int(drawing.width), 0);
    SDL_RWclose(file);
    if (!picture) return 0;
    Uint8 r, g, b;
    // The pitch is in bytes, so the row is found before the cast to pixels of 32 bits.
    auto row = static_cast<Uint8*>(picture->pixels) + y * picture->pitch;
    SDL_GetRGB(reinterpret_cast<Uint32*>(row)[x], picture->format, &r, &g, &b);
    SDL_FreeSurface(picture);
    return Uint32(r << 16 | g << 8 | b);
}

TEST_F(PainterTest, FillsPrintsAndStacksLayers) {
    Painter painter(folder);
    EXPECT_TRUE(painter.layer("a/circle").empty());
    EXPECT_THROW(painter.layer("a/square", {"cloth green"}), std::invalid_argument);

    auto plain = painter.layer("a/square", {"cloth red"});
    EXPECT_EQ(colourAt(plain, 45, 115), 0xff0000u);

    auto checked = painter.layer("a/square", {"cloth red", "cloth blue", "checks"});
    // From the square's corner at (40, 110), the first 10 units across are main and the next 10
    // second. Down, the first 10 leave that as it is and the next 10 are second, so (45, 125) is
    // blue.
    EXPECT_EQ(colourAt(checked, 45, 115), 0xff0000u);
    EXPECT_EQ(colourAt(checked, 55, 115), 0x0000ffu);
    EXPECT_EQ(colourAt(checked, 45, 125), 0x0000ffu);

    // Prints of two colours in one document keep apart.
    auto both = checked + placed(painter.layer("a/square", {"cloth blue", "cloth red", "checks"}), -40, 0);
    // The second square is moved to x 0 to 80, so this is its main colour, blue. The point at 105
    // lies in the first square alone.
    EXPECT_EQ(colourAt(both, 5, 115), 0x0000ffu);
    EXPECT_EQ(colourAt(both, 105, 115), 0xff0000u);
}

}  // namespace
