/*
 * Composes people from painted layers, which the rows of LookRecipes choose and a Pose moves.
 * parts() collects the layers unmoved: dress() adds the clothes, hair() supplies the hair and
 * add() puts the accessory around it or on the body. halves() then turns the arms, shifts legs,
 * trunk and head, and stacks everything into two drawings, which person() joins. The pictures of
 * single pieces use the same helpers and cut a square out of the canvas. The constructor fills the
 * tables, and the other methods only read them.
 */
#include "figures/drawings/PersonDrawing.h"

#include <fmt/core.h>

#include <cmath>

#include "data/texts/Csv.h"

namespace {

constexpr std::array tones = {"skin peach", "skin rose", "skin honey", "skin hazel",
                              "skin cocoa", "skin moss", "skin mist",  "skin snow"};

// Skin 305 gives 305 / 100 = 3, "skin hazel". With eight tones the skin must lie from 0 to 799;
// at() throws for others, also for negative ones, which become huge as size_t.
std::string_view tone(int skin) { return tones.at(size_t(skin) / 100); }

// A colour is a name of its usual ramp, or names another ramp first: "coral", "fur ginger".
std::string ramp(std::string_view usual, const std::string& name) {
    // An empty colour is cream cloth whatever the usual ramp is, even for hair.
    if (name.empty()) return "cloth cream";
    return name.find(' ') == name.npos ? fmt::format("{} {}", usual, name) : name;
}

// Returns a reference to one of its arguments, so both must outlive the result. Cells of the
// tables do; a temporary string would not.
const std::string& either(const std::string& cell, const std::string& usual) { return cell.empty() ? usual : cell; }

// Hair grows from the height of the eyes; length 1 reaches the chest.
Drawing longer(Drawing hair, float length) {
    // The steps apply from right to left, so height 92 stays where it is. At length 1.5, a point
    // at 132 goes to 92 + 40 * 1.5 = 152.
    return length == 1
               ? hair
               : transformed(std::move(hair), fmt::format("translate(0 92) scale(1 {}) translate(0 -92)", length));
}

// Turns an arm round its shoulder and stretches it along its own direction, which is 24 degrees off the vertical.
Drawing turned(Drawing arm, Pose::Arm how) {
    // From right to left: the shoulder goes to the origin, the arm is set upright, stretched in
    // height, and turned back by 24 degrees plus the turn. With turn 0 and stretch 1 the steps
    // cancel out and the arm stays as drawn.
    return transformed(std::move(arm),
                       fmt::format("translate(67 125) rotate({}) scale(1 {}) rotate(-24) translate(-67 -125)",
                                   how.turn + 24, how.stretch));
}

bool hangsFromTheNeck(std::string_view cut) { return cut == "low" || cut == "plait"; }

}  // namespace

// Repeats the steps of turned() for a single point, so the two must change together. The hand lies
// at (-11, 26) from the shoulder. The right arm is a mirror image, hence the shoulder at 160 - 67
// = 93 and the minus before x. With turn 0, stretch 1 and trunk 0 the hand is at (104, 151).
Vec2 handPlace(const Pose& pose) {
    const auto& arm = pose.arms[1];
    const Vec2 hand = Transform::of({}, {1, 1}, arm.turn + 24) *
                      (Vec2{1, arm.stretch} * (Transform::of({}, {1, 1}, -24) * Vec2{-11, 26}));
    return {93 - hand.x, 125 + hand.y + pose.trunk};
}

PersonDrawing::PersonDrawing(const Painter& p, const std::filesystem::path& artFolder)
    : painter(p), recipes(artFolder / "catalogue/people") {
    // A pose is known by its place in the file, as the first cell isn't read. Only the face may be
    // left empty: -1 then leaves the choice to the look.
    for (auto& row : csvRows(artFolder / "catalogue/people/frames.csv")) {
        auto number = [&](size_t column) { return std::stof(row[column]); };
        frames.push_back({.view = row[1] == "back" ? View::Back : View::Front,
                          .arms = {{{number(2), number(3)}, {number(4), number(5)}}},
                          .legs = {number(6), number(7)},
                          .trunk = number(8),
                          .head = number(9),
                          .face = row[10].empty() ? -1 : std::stoi(row[10])});
    }
}

PersonParts PersonDrawing::parts(const Look& look, View view, bool whole) const {
    auto skin = tone(look.skin);
    PersonParts parts{.behind = {},
                      .leg = painter.layer("person/leg", {skin}),
                      .trunk = painter.layer("person/body", {skin}),
                      .arm = painter.layer("person/arm", {skin}),
                      .over = {},
                      .head = painter.layer("person/head", {skin}),
                      .hair = {}};
    // Empty cells fall back on what is usual for the garment, so garments.csv needs a row named
    // "towel".
    static const LookRecipes::Clothes towel{"towel", "cream", "sky", "", "", "", "", "", "", "", ""};
    dress(parts, look.clothes < 0 ? towel : recipes.clothes.at(look.clothes), view);
    parts.over += painter.layer("person/shade");

    // Accessory -1 is looked up as row 0.
    auto& worn = recipes.accessories.at(std::max(look.accessory, 0));
    std::string place = worn.shape.empty() ? "" : recipes.shapes.at(worn.shape).place;
    // Hair has to come before the accessory: it is assigned, and would wipe out what add() had put
    // into the same layers. Under a helmet both layers start empty.
    if (place != "helmet") {
        auto& row = recipes.hair.at(look.hair);
        auto layers = hair(row, view, place);
        if (whole || !hangsFromTheNeck(row.cut)) parts.behind = layers.behind;
        parts.hair = layers.top;
    }
    if (!worn.shape.empty() && (whole || place != "body")) add(parts, worn, view);
    if (view == View::Front) {
        // The face is laid over the head later, so this part of a trait ends up below the eyes and
        // mouth. The ".over" part goes to the bottom of the hair and thus covers the face, but not
        // the fringe.
        parts.head += trait(look.skin, "");
        parts.hair = trait(look.skin, ".over") + parts.hair;
    }
    return parts;
}

void PersonDrawing::dress(PersonParts& parts, const LookRecipes::Clothes& row, View view) const {
    auto& usual = recipes.garments.at(row.garment);
    auto side = view == View::Front ? "front" : "back";
    auto cover = either(row.cover, usual.cover);
    // The skin must go before the clothes are added, or trousers and sleeves would be dropped with
    // it.
    if (usual.wholeBody) parts.leg = parts.arm = {};
    auto main = ramp("cloth", row.main), second = ramp("cloth", row.second);
    auto& legColour = either(row.legs, usual.legs);
    auto legs = legColour == "main" ? main : ramp("cloth", legColour);
    auto shoes = row.shoeColour == "main" ? main : ramp("cloth", row.shoeColour);
    Paint cloth{main, second, row.pattern};
    // Compares the finished names, so the print also reaches the legs when their cell repeats the
    // main colour instead of saying "main".
    Paint below{legs, second, legs == main ? std::string_view(row.pattern) : ""};  // a suit has one print

    // A cover is looked up twice under one name: what is drawn as a leg moves with each leg, and
    // what is drawn as a skirt stays with the trunk, below the garment.
    parts.leg += painter.layer("clothes/leg/" + cover, below);
    parts.leg += painter.layer("clothes/leg/" + either(row.shoes, usual.shoes), {shoes, second});
    parts.arm +=
        painter.layer("clothes/sleeve/" + either(row.sleeves, usual.sleeves), usual.overShirt ? Paint{second} : cloth);
    parts.trunk += painter.layer("clothes/skirt/" + cover, below);
    parts.trunk += painter.layer(fmt::format("clothes/{}.{}", row.garment, side), cloth);
    parts.over +=
        painter.layer(fmt::format("clothes/collar/{}.{}", either(row.collar, usual.collar), side), {main, second});
    parts.trunk += painter.layer(fmt::format("clothes/detail/{}.{}", row.detail, side), {main, second});
}

PersonDrawing::HairLayers PersonDrawing::hair(const LookRecipes::Hair& row, View view, std::string_view worn) const {
    // Only a hat replaces cuts and fringes. A name without a row in underHats keeps its own
    // drawing.
    auto pressed = [&](const std::string& name) {
        auto found = recipes.underHats.find(name);
        return worn == "hat" && found != recipes.underHats.end() ? found->second : name;
    };
    auto ornament = worn == "hat" || worn == "band" ? "" : row.ornament;
    auto cut = "hair/" + pressed(row.cut);
    auto colour = ramp("hair", row.colour), ribbon = ramp("cloth", row.ribbon);
    Paint paint{colour, ribbon, row.pattern};
    auto behind = longer(painter.layer(cut + ".behind", paint), row.length);
    if (view == View::Front) {
        // Fringes are looked up with their folder, so that a fringe and a cut of the same name
        // have separate rows. The fringe isn't stretched, as length belongs to the cut.
        auto top = painter.layer("hair/" + pressed("fringe/" + row.fringe), paint);
        top += longer(painter.layer(cut + ".front", paint), row.length);
        top += painter.layer(fmt::format("hair/ornament/{}.front", ornament), {ribbon});
        return {behind, top};
    }
    // A cut without a back of its own shows its length under a plain dome.
    auto top = painter.layer(cut + ".back", paint);
    if (top.empty() && !behind.empty()) top = behind + painter.layer("hair/dome.back", paint);
    top += painter.layer(fmt::format("hair/ornament/{}.back", ornament), {ribbon});
    // From behind, the long hair is already part of the top layer, in front of the head, so
    // nothing is left to lie behind it.
    return {{}, top};
}

void PersonDrawing::add(PersonParts& parts, const LookRecipes::Accessory& piece, View view) const {
    auto main = ramp("cloth", piece.main), second = ramp("cloth", piece.second);
    auto side = [&](std::string_view name) {
        return painter.layer(fmt::format("accessory/{}.{}", piece.shape, name), {main, second});
    };
    // Put before the hair, so that it lies behind even the longest cut. Seen from the back, the
    // "back" layer alone shows the piece.
    if (view == View::Front) parts.behind = side("behind") + parts.behind;
    auto& place = recipes.shapes.at(piece.shape).place;
    auto worn = side(view == View::Front ? "front" : "back");
    if (view == View::Front && !piece.mark.empty()) worn += painter.layer("accessory/mark/" + piece.mark, {second});
    // Pieces in the hair layer follow the head when it moves, those in the other layer follow the
    // trunk.
    if (place == "body") parts.over += worn;
    else parts.hair += worn;
}

Drawing PersonDrawing::face(const Look& look, int posed) const {
    // The pose comes first, then the face of the look, then that of the skin. Skin 305 with face
    // 212 shows expression 12, still in tone 3.
    const int made = posed >= 0 ? posed : look.face >= 0 ? look.face : look.skin;
    return painter.layer("face/" + recipes.faces.at(size_t(made) % 100).expression, {tone(look.skin)});
}

Drawing PersonDrawing::trait(int skin, std::string_view layer) const {
    return painter.layer(fmt::format("face/trait/{}{}", recipes.faces.at(size_t(skin) % 100).trait, layer),
                         {tone(skin)});
}

// The towel, -1, is not in the list either and becomes clothes 0. The skin passes unchecked, and
// the face returns to -1, that of the skin.
Look PersonDrawing::known(Look look) const {
    const auto within = [](int number, const auto& rows) {
        return number >= 0 && number < static_cast<int>(rows.size()) ? number : 0;
    };
    return {within(look.hair, recipes.hair), within(look.clothes, recipes.clothes),
            within(look.accessory, recipes.accessories), look.skin};
}

Drawing PersonDrawing::person(const Look& look, const Pose& pose) const {
    const auto [below, above] = halves(look, pose);
    return below + above;
}

PersonHalves PersonDrawing::halves(const Look& look, const Pose& pose) const {
    auto part = parts(look, pose.view);
    // An arm that is raised sideways lies before the face, all others behind the head. From behind, the body hides
    // hands that are busy before it.
    Drawing hidden, low, high;
    for (int side : {0, 1}) {
        const float turn = pose.arms[side].turn;
        // This is asked before sideways, so an arm at -95 is hidden from behind but lies before
        // the face from the front.
        const bool busy = pose.view == View::Back && turn < -20;
        const bool sideways = std::abs(turn) >= 90 && std::abs(turn) <= 110;
        // Turning comes before mirroring, so equal turns move both arms symmetrically.
        auto arm = turned(part.arm, pose.arms[side]);
        (busy ? hidden : sideways ? high : low) += side ? mirrored(std::move(arm)) : arm;
    }
    auto head = part.head;
    if (pose.view == View::Front) head += face(look, pose.face);
    auto legs = placed(part.leg, 0, pose.legs[0]) + placed(mirrored(part.leg), 0, pose.legs[1]);
    // Shifts add up: with trunk 3 and head 2 the head and the hair behind it move by 5. The legs
    // are outside the trunk's shift, so they stay in place when it sinks.
    return {legs + placed(placed(part.behind, 0, pose.head) + hidden + part.trunk, 0, pose.trunk),
            placed(low + part.over + placed(head + part.hair, 0, pose.head) + high, 0, pose.trunk)};
}

// Long hair ends with the picture. A tail below it would be a stump, and so would wings and what the hands hold.
Drawing PersonDrawing::portrait(const Look& look) const {
    auto part = parts(look, View::Front, false);
    // The square reaches from 20 to 140 across and from 12 to 132 down.
    return cut(part.behind + part.head + face(look) + part.hair, 20, 12, 120);
}

Drawing PersonDrawing::hand(int skin) const { return cut(painter.layer("person/hand", {tone(skin)}), 38, 113, 20); }

Drawing PersonDrawing::hairAlone(int number, View view) const {
    auto layers = hair(recipes.hair.at(number), view, "");
    // No accessory is passed, so the ornament shows and no cut is pressed. The head in sand cloth
    // only carries the hair.
    return cut(layers.behind + painter.layer("person/head", {"cloth sand"}) + layers.top, 8, 20, 144);
}

Drawing PersonDrawing::clothesAlone(int number, View view) const {
    // Starts without skin, so the clothes appear empty. The order below is that of halves(). The
    // towel has no number here: -1 throws.
    PersonParts part;
    dress(part, recipes.clothes.at(number), view);
    return cut(part.leg + mirrored(part.leg) + part.trunk + part.arm + mirrored(part.arm) + part.over, 32, 104, 96);
}

Drawing PersonDrawing::accessoryAlone(int number, View view) const {
    auto& piece = recipes.accessories.at(number);
    // Must come before the shape is looked up, since at() throws for a name that has no row.
    if (piece.shape.empty()) return {};
    auto& shape = recipes.shapes.at(piece.shape);
    // What is carried on the back is best known from behind.
    bool onBack = shape.place == "body" && !painter.layer(fmt::format("accessory/{}.behind", piece.shape)).empty();
    PersonParts part;
    add(part, piece, onBack ? View::Back : view);
    return cut(part.behind + part.over + part.hair, shape.left, shape.top, shape.size);
}

Drawing PersonDrawing::headAlone(int skin) const {
    // The same order as on a whole person: the face lies between the two layers of the trait.
    return cut(
        painter.layer("person/head", {tone(skin)}) + trait(skin, "") + face({.skin = skin}) + trait(skin, ".over"), 44,
        56, 72);
}
