#include "engine/pictures/Catalogue.h"

#include <gtest/gtest.h>

#include <fstream>

#include "TestFolder.h"
#include "engine/base/Log.h"
#include "figures/drawings/PeoplePictures.h"

namespace {

struct CatalogueTest : testing::Test {
    TestFolder folder;
    CatalogueTest() {
        write("colours.json", R"({"cloth": {"red": ["#f00", "#800", "#faa"], "blue": ["#00f", "#008", "#aaf"]}})");
        write("square.svg", R"(<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 20"><a fill="{main}"/></svg>)");
        write("dot.svg", R"(<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 90 90"><b fill="{second}"/></svg>)");
        write("catalogue/a.csv",
              "family,index,recipe\n"
              "Thing,0-5,square: cloth (red blue) + from 2 dot: cloth red blue @5 6 .5\n"
              "Thing,3,emoji 🐄\n"
              "Thing,4,circle\n"
              "Made,0-1,square: cloth red\n");
    }
    void write(const std::filesystem::path& name, const char* text) {
        std::filesystem::create_directories((folder.path / name).parent_path());
        std::ofstream(folder.path / name) << text;
    }
};

TEST_F(CatalogueTest, RowsSayWhatANumberShows) {
    Painter painter(folder.path);
    Catalogue catalogue(painter, folder.path);
    EXPECT_EQ(catalogue.count("Thing"), 6);
    EXPECT_FALSE(catalogue.find("Thing", 6));
    EXPECT_FALSE(catalogue.find("Nothing", 0));

    EXPECT_EQ(catalogue.find("Thing", 1)->drawing.svg, R"(<a fill="#00f"/>)");
    auto layered = catalogue.find("Thing", 2)->drawing;
    EXPECT_EQ(layered.svg, R"svg(<a fill="#f00"/><g transform="translate(5 6) scale(0.5)"><b fill="#00f"/></g>)svg");
    EXPECT_EQ(layered.width, 20);
    EXPECT_EQ(catalogue.find("Thing", 3)->emoji, "🐄");

    int errors = 0;
    auto hook = hearLog([&](LogLevel level, std::string_view) { errors += level == LogLevel::Error; });
    EXPECT_FALSE(catalogue.find("Thing", 4));
    EXPECT_EQ(errors, 1);
}

TEST_F(CatalogueTest, CodeWinsOverRowsAndAnArtistsPictureOverBoth) {
    Painter painter(folder.path);
    Catalogue catalogue(painter, folder.path);
    catalogue.family("Made", [](int number) { return number ? Drawing{"<c/>", 8, 8} : Drawing{}; });
    EXPECT_EQ(catalogue.find("Made", 0)->drawing.svg, R"(<a fill="#f00"/>)");
    EXPECT_EQ(catalogue.find("Made", 1)->drawing.svg, "<c/>");
    write("png/Made/1.png", "");
    EXPECT_EQ(catalogue.find("Made", 1)->png, folder.path / "png/Made/1.png");
}

TEST_F(CatalogueTest, ScenesAreMadeOfFiguresAndOtherPictures) {
    Painter painter(folder.path);
    Catalogue catalogue(painter, folder.path);
    catalogue.figure("echo", [](std::istream& words) { return Drawing{{std::istreambuf_iterator(words), {}}, 8, 4}; });

    EXPECT_EQ(catalogue.recipe("echo one turned 30 two faded .5").drawing.svg,
              R"svg(<g opacity="0.5"><g transform="rotate(30 4 2)">one two</g></g>)svg");
    EXPECT_EQ(catalogue.recipe("like Thing/1").drawing.svg, R"(<a fill="#00f"/>)");
    for (auto* faulty : {"like Thing/6", "like Thing/3", "square: cloth red turned"})
        EXPECT_ANY_THROW(catalogue.recipe(faulty)) << faulty;
}

TEST(Art, EveryNumberOfEveryFamilyHasAPicture) {
    Painter painter("assets/art");
    Catalogue catalogue(painter, "assets/art");
    registerPeoplePictures(catalogue);
    for (auto& family : catalogue.families())
        for (int number = 0; number < catalogue.count(family); ++number)
            EXPECT_TRUE(catalogue.find(family, number)) << family << " " << number;
}

}  // namespace
