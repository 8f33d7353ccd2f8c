// Draws contact sheets of picture families, places and screens into build/gallery:
//     gallery                              all families; tells which numbers have no picture
//     gallery Fur/Bed0 Room/Room0          one family, one place
//     gallery winter 10000_Village         a place in winter
//     gallery rain Job/Job0                with a dull sky in its windows
//     gallery 10000_Village:Inside_cafe    and with one of its rooms open
//     gallery Job/Job0@4,1             as the player sees it from there, with somebody on each spot
//     gallery estate                   takes the estate agent's photographs anew, into assets/art/png
//     gallery ENG notice 1920x1080 notice  a screen in English, then in a wide window
#include <fmt/format.h>

#include <algorithm>

#include "data/save/DataManager.h"
#include "data/save/SavedGame.h"
#include "data/tables/GameTables.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/Snapshot.h"
#include "engine/pictures/BitmapFiles.h"
#include "engine/pictures/Catalogue.h"
#include "engine/pictures/Pictures.h"
#include "engine/platform/App.h"
#include "engine/platform/DataFolder.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/text/TextLayout.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "engine/world/Collider.h"
#include "engine/world/TileMap.h"
#include "figures/drawings/PeoplePictures.h"
#include "home/GridControll.h"
#include "hub/ControllCenter.h"
#include "hub/Game.h"
#include "npc/EmtyNPC.h"
#include "world/scenery/HouseShell.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

constexpr Colour cream{255, 248, 236}, paper{252, 239, 217}, coral{242, 120, 107};
constexpr float width = 1600, gap = 8, caption = 20;

// One family on one sheet: the index in shown is the number of the picture, and also the caption
// under its cell.
struct Sheet {
    std::vector<PictureHandle> shown;
    float cell = 80;  // room for the largest picture

    explicit Sheet(const std::string& family) {
        for (int number = 0; number < app().catalogue().count(family); ++number) {
            const auto& picture = shown.emplace_back(pictures().get(family, number));
            // The cell so far is the lower bound, so it never shrinks: sizes of 60, 130 and 500
            // take it from 80 to 80, 130 and 240. Larger pictures are scaled down in drawCell.
            cell = std::clamp(std::max(picture->size().x, picture->size().y), cell, 240.f);
        }
    }

    void draw(DrawList& list) const {
        // Cells of 80 give 1592 / 88, so 18 columns, and the largest of 240 still give 6, so the
        // divisions by columns below never meet a zero.
        const int columns = static_cast<int>((width - gap) / (cell + gap));
        // Rounded up: 19 pictures in 18 columns take 2 rows.
        const int rows = (static_cast<int>(shown.size()) + columns - 1) / columns;
        const float height = rows * (cell + caption + gap) + gap;
        list.begin({width, height});
        // Turns y upwards, with height at the upper edge. That is why rows are counted down from
        // height and a caption lies at a smaller y than its cell.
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
        // The factor stops at 1, so small pictures keep their size, while one of 480x240 in a cell
        // of 240 is drawn as 240x120.
        picture.draw(list, {}, {middle, size * std::min(1.f, cell / std::max(size.x, size.y))});
        const TextLayout text(std::to_string(number), {.size = 14, .align = Align::Middle}, cell);
        text.draw(list, {}, {middle - Vec2{0, (cell + caption) / 2}, {cell, caption}});
    }

    // Draws again for as long as finish() returns true, and only then takes the snapshot and
    // counts what is still not ready. Those cells are the coral ones, and main adds up their
    // number.
    int save(const std::filesystem::path& file) const {
        DrawList list;
        do draw(list);
        while (pictures().finish());
        writePng(snapshot(list, cream), file);
        return static_cast<int>(std::ranges::count_if(shown, [](auto& picture) { return !picture->ready(); }));
    }
};

// The part of the world that the tile maps of a place cover
Rect ground(const Object& place) {
    // Inside out at first, so that the first map found sets all four sides. The place must
    // therefore hold at least one TileMap.
    Vec2 from{1e6f, 1e6f}, to{-1e6f, -1e6f};
    // Takes itself as an argument, since a lambda held in auto cannot call itself by name. Hidden
    // objects are measured too.
    auto look = [&](auto& self, const Object& object) -> void {
        if (auto* map = object.component<TileMap>()) {
            // A position is the middle of a tile, not its corner: a map of 10x6 at 0,0 covers -0.5
            // to 9.5 across and -0.5 to 5.5 upwards.
            const Vec2 corner = object.worldPosition() - Vec2{0.5f, 0.5f}, end = corner + map->size();
            from = {std::min(from.x, corner.x), std::min(from.y, corner.y)};
            to = {std::max(to.x, end.x), std::max(to.y, end.y)};
        }
        for (auto& child : object.children()) self(self, *child);
    };
    look(look, place);
    return {(from + to) / 2, to - from};
}

// The game stands, but nothing of it is seen.
void clearStage() {
    for (auto& one : layer("world").children()) one->hide();
    // One level deeper than in the world: the layers themselves stay shown, so that what is put
    // into them later can be seen.
    for (auto& layer : scene().root().find("interface")->children())
        for (auto& one : layer->children()) one->hide();
}

// As somebody lives there who can afford the next home
void furnish(const std::string& home) {
    // A reference into the saved game, so sscanf writes the number of the home straight into it.
    // For "Job/Job0" nothing matches and nothing changes. Both callers do this before they obtain
    // the place.
    int& house = saved().FurData.HouseLV;
    if (std::sscanf(home.c_str(), "Room/Room%d", &house) == 1)
        for (int kind = Furniture::Table; kind <= Furniture::LivingRoomRug; ++kind)
            furnitureRank(kind) = furnitureCap(kind, house);
}

// Together with what it lies in, and without those that take turns with it
void openRoom(Object& place, const std::string& name) {
    // Climbs from the room to the place, so that each object on the way is shown and its rivals on
    // that level are hidden. The name must exist within the place.
    for (Object* room = place.find(name); room != &place; room = room->parent()) {
        for (auto& other : room->parent()->children())
            for (const char* turns : {"ClassBG", "RoomList", "Cave", "Forest"})
                if (other->name.starts_with(turns)) other->hide();
        // Comes after the hiding, because the loop above also hides the room itself if its own
        // name has one of those beginnings.
        room->show();
    }
}

// Stand-ins for those whom scenes bring along
void addPeople(Object& place, const Object& part) {
    static constexpr std::array spots{"Pos_Work", "WithNPC", "SPNPC", "Dummy", "PosMe", "PosDum", "PosNPC", "PosProf"};
    // Whatever is hidden is left out with all that it holds, so a room has to be opened before
    // people are added.
    if (!part.shown()) return;
    // By index, with the size read anew each round: the people created below go into the place,
    // whose children the outermost call is still walking through.
    for (std::size_t i = 0; i < part.children().size(); ++i) addPeople(place, *part.children()[i]);
    if (part.tag != "Spot" || std::ranges::none_of(spots, [&](auto* spot) { return part.name.starts_with(spot); }))
        return;
    Object& person = templates().create("figures/EmtyNPC", place);
    person.setWorldPosition(part.worldPosition());
    person.get<EmtyNPC>().DummyFirstSetting(0);
    person.show();
}

// PLACE[:ROOM][@X,Y]. Without a point of view, the whole of it at 40 pixels a cell.
void savePlace(const std::string& wish, int season, bool isFair, Vec2 window, const std::filesystem::path& file) {
    // In "10000_Village:Inside_cafe@4,1" colon is 13 and at is 25. A sign that is absent gives
    // npos, the largest value, so the smaller of the two still ends the name. Without an @ the
    // length of the room's name becomes huge, and substr stops at the end of the word.
    const auto colon = wish.find(':'), at = wish.find('@');
    const std::string name = wish.substr(0, std::min(colon, at));
    furnish(name);
    Object& place = hub().MM->obtain(name)->object();
    showSeason(place, season, isFair);
    place.show();
    if (colon != wish.npos) openRoom(place, wish.substr(colon + 1, at - colon - 1));
    if (at != wish.npos) {
        addPeople(place, place);
        app().resize(window);
        std::sscanf(wish.c_str() + at, "@%f,%f", &camera().position.x, &camera().position.y);
    } else {
        const Rect all = ground(place);
        // Window and camera have to agree: a ground of 30x20 gives 1200x800 pixels and a
        // halfHeight of 10, so 800 pixels show 20 cells.
        app().resize(all.size * 40);
        camera().position = all.middle;
        camera().halfHeight = all.size.y / 2;
    }
    app().shot(file);
    // Gone before the next word is drawn, or it would stand in the later pictures as well.
    place.destroy();
}

// From the doorstep to the ridge of the roof
Rect houseOf(Object& home) {
    // Cells added above the top of each wall, as the colliders do not reach up to the ridge.
    constexpr float roof = 2;
    Vec2 from{1e6f, 1e6f}, to{-1e6f, -1e6f};
    for (auto& part : home.find("map")->children()) {
        if (!part->component<HouseShell>()) continue;
        for (auto& wall : part->find("walls")->children()) {
            const Vec2 middle = wall->worldPosition(), half = wall->get<Collider>().size / 2;
            from = {std::min(from.x, middle.x - half.x), std::min(from.y, middle.y - half.y)};
            to = {std::max(to.x, middle.x + half.x), std::max(to.y, middle.y + half.y + roof)};
        }
    }
    return {(from + to) / 2, to - from};
}

// Takes as many homes as the catalogue counts pictures in this family, always in spring, whatever
// season was asked for. The path is relative, so the tool has to be started from the folder that
// holds assets.
void savePhotographs() {
    constexpr float side = 344, garden = 1;
    const std::filesystem::path folder = "assets/art/png/RealESprite";
    std::filesystem::create_directories(folder);
    app().resize({side, side});
    for (int house = 0; house < app().catalogue().count("RealESprite"); ++house) {
        const std::string name = fmt::format("Room/Room{}", house);
        furnish(name);
        Object& home = hub().MM->obtain(name)->object();
        showSeason(home, 3);
        home.show();
        if (Object* housemate = home.find("_RoomNPC")) housemate->hide();
        const Rect seen = houseOf(home);
        camera().position = seen.middle - Vec2{0, garden};
        // The window is square, so the larger side decides. A house 6 wide and 9 high, standing
        // from 0 to 9, gives a halfHeight of 5.5 around 3.5: seen from -2 to 9, with the ridge at
        // the upper edge and the garden below.
        camera().halfHeight = std::max(seen.size.x, seen.size.y + garden) / 2 + garden / 2;
        app().shot(folder / fmt::format("{}.png", house));
        home.destroy();
    }
}

// The last resort of main: a word that nothing else has claimed is taken for the name of a
// screen's template.
void saveScreen(const std::string& name, Vec2 window, const std::filesystem::path& file) {
    app().resize(window);
    Object& screen = templates().create(name, layer("windows"));
    screen.show();
    for (int i = 0; i < 20; ++i) app().tick();  // until it has come in
    app().shot(file);
    screen.destroy();
}

// The order matters here and in languages: the index is the number handed to showSeason or
// ChangeLanguage.
constexpr std::array<std::string_view, 4> seasons{"summer", "winter", "autumn", "spring"};
constexpr std::array languages{"KOR", "ENG", "TAI", "IND", "CHT", "JPN", "PTB", "SPA", "FIL", "VIE"};

}  // namespace

int main(int count, char** words) {
    const std::filesystem::path folder = "build/gallery";
    std::filesystem::create_directories(folder);
    // Set before the engine starts and the saved game is loaded, so that furnish changes a game of
    // the gallery's own.
    setDataFolder(folder / "data");
    App engine(App::Fixed{});
    TextSetting::TextFirstSetting();
    Game game;
    loadSavedGame();
    camera().background = {176, 222, 240};  // a clear day
    clearStage();

    std::vector<std::string> names(words + 1, words + count);
    if (names.empty()) names = app().catalogue().families();
    Vec2 window{1080, 1920};
    // Words are taken from left to right, and a language, window, season or rain holds for all
    // that follow it. It starts in spring, and no word brings fair weather back after rain.
    int missing = 0, season = 3;
    bool isFair = true;
    for (auto& name : names) {
        auto file = name;
        std::replace(file.begin(), file.end(), '/', '-');
        if (auto code = std::ranges::find(languages, name); code != languages.end())
            TextSetting::ChangeLanguage(static_cast<int>(code - languages.begin()));
        else if (Vec2 size; std::sscanf(name.c_str(), "%fx%f", &size.x, &size.y) == 2) window = size;
        else if (name == "estate") savePhotographs();
        else if (name == "rain") isFair = false;
        else if (app().catalogue().count(name) > 0) missing += Sheet(name).save(folder / (file + ".png"));
        else if (auto found = std::ranges::find(seasons, name); found != seasons.end())
            season = static_cast<int>(found - seasons.begin());
        else if (std::filesystem::exists("assets/places/" + name.substr(0, name.find_first_of(":@")) + ".xml"))
            savePlace(name, season, isFair, window,
                      folder / fmt::format("{}-{}{}.png", file, seasons[season], isFair ? "" : "-rain"));
        else
            saveScreen(name, window,
                       folder / fmt::format("{}-{}-{}x{}.png", file, TextSetting::Lang, window.x, window.y));
    }
    // Only the sheets of families add to this; a single missing picture makes the exit code 1.
    if (missing > 0) fmt::print("{} pictures are missing\n", missing);
    return missing > 0;
}
