#include "engine/pictures/Atlas.h"

#include <gtest/gtest.h>

#include <random>

namespace {

Bitmap plain(int width, int height, std::uint32_t colour) {
    return {width, height, std::vector<std::uint32_t>(width * height, colour)};
}

// The pixels of a region, as the renderer finds them
std::vector<std::uint32_t> pixels(const Region& region) {
    const Bitmap& page = atlas().pages()[region.page]->bitmap;
    std::vector<std::uint32_t> found;
    for (int y = std::lround(region.from.y * page.height); y < std::lround(region.to.y * page.height); ++y)
        for (int x = std::lround(region.from.x * page.width); x < std::lround(region.to.x * page.width); ++x)
            found.push_back(page.pixels[y * page.width + x]);
    return found;
}

TEST(AtlasTest, PicturesStayWholeWhileOthersComeAndGo) {
    Atlas made;
    std::mt19937 dice(1);
    std::vector<std::pair<Region, Bitmap>> shown;
    for (std::uint32_t colour = 1; colour <= 3000; ++colour) {
        if (shown.size() > 150) {
            std::swap(shown[dice() % shown.size()], shown.back());
            made.remove(shown.back().first);
            shown.pop_back();
        }
        auto bitmap = plain(1 + dice() % 200, 1 + dice() % 300, colour);
        shown.emplace_back(made.add(bitmap), bitmap);
    }
    for (auto& [region, bitmap] : shown) EXPECT_EQ(pixels(region), bitmap.pixels);
    EXPECT_LE(made.pages().size(), 3u);  // 150 × 100 × 150 pixels fill half a page

    for (auto& [region, bitmap] : shown) made.remove(region);
    for (auto& page : made.pages()) EXPECT_FALSE(page);
}

TEST(AtlasTest, ABigPictureGetsAPageThatGoesWithIt) {
    Atlas made;
    const Region small = made.add(plain(10, 10, 1)), big = made.add(plain(3000, 1200, 2));
    EXPECT_NE(small.page, big.page);
    EXPECT_EQ(pixels(big).size(), 3000u * 1200u);
    made.remove(big);
    EXPECT_FALSE(made.pages()[big.page]);
    EXPECT_EQ(made.add(plain(20, 20, 3)).page, small.page);
}

}  // namespace
