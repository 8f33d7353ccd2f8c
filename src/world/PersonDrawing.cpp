/*
 * Draws people by stacking painted layers, where what is added later lies on top. The numbers of a
 * look select rows of the wardrobe, and parts turns these into leg, trunk, arm, head and hair,
 * dressed and coloured. Then person moves the parts by the pose and stacks them from back to
 * front. One leg and one arm are drawn, and the other side is their mirror image. The functions
 * ending in Alone use the same steps for pictures of a single piece.
 */
#include "world/PersonDrawing.h"

#include <fmt/core.h>

#include <cmath>

namespace {

constexpr std::array tones = {"skin peach", "skin rose", "skin honey", "skin hazel", "skin cocoa"};

// The hundreds of a skin number choose the tone and the rest chooses the face: 203 is "skin honey"
// with face 3. Numbers from 500 on have no tone and throw.
std::string_view tone(int skin) { return tones.at(size_t(skin) / 100); }

// A colour is a name of its usual ramp, or names another ramp first: "coral", "fur ginger".
std::string ramp(std::string_view usual, const std::string& name) {
    // An empty name gives cream cloth whatever the usual ramp is, even for hair.
    if (name.empty()) return "cloth cream";
    return name.find(' ') == name.npos ? fmt::format("{} {}", usual, name) : name;
}

const std::string& either(const std::string& cell, const std::string& usual) { return cell.empty() ? usual : cell; }

// Hair grows from the height of the eyes; length 1 reaches the chest.
Drawing longer(Drawing hair, float length) {
    // The scaling keeps height 92 in place: at length 1.5 a point at 192 moves to 242, while the
    // roots stay where they are.
    return length == 1
               ? hair
               : transformed(std::move(hair), fmt::format("translate(0 92) scale(1 {}) translate(0 -92)", length));
}

// Turns an arm round its shoulder and stretches it along its own direction, which is 24 degrees off the vertical.
Drawing turned(Drawing arm, PoseFrame::Arm how) {
    // Read from right to left: the shoulder at (67, 125) goes to the origin, the arm is turned
    // upright, stretched, turned to its pose and put back. With turn 0 and stretch 1 the steps
    // cancel out.
    return transformed(std::move(arm),
                       fmt::format("translate(67 125) rotate({}) scale(1 {}) rotate(-24) translate(-67 -125)",
                                   how.turn + 24, how.stretch));
}

Drawing stepped(Drawing part, PoseFrame::Step step) { return placed(std::move(part), step.x, step.y); }

// What a cell shows of the canvas: a square.
Drawing cut(Drawing drawing, float left, float top, float size) {
    // Shifts the wanted corner to the origin, then limits the canvas to the square.
    drawing = placed(std::move(drawing), -left, -top);
    drawing.width = drawing.height = size;
    return drawing;
}

}  // namespace

PersonDrawing::PersonDrawing(const Painter& p, const std::filesystem::path& artFolder)
    : painter(p), wardrobe(artFolder / "catalogue/people") {}

PersonParts PersonDrawing::parts(const Look& look, View view) const {
    auto skin = tone(look.skin);
    PersonParts parts{.behind = {},
                      .leg = painter.layer("person/leg", {skin}),
                      .trunk = painter.layer("person/body", {skin}),
                      .arm = painter.layer("person/arm", {skin}),
                      .head = painter.layer("person/head", {skin}),
                      .hair = {}};
    dress(parts, wardrobe.clothes.at(look.clothes), view);
    // The shade goes on after the clothes, so that it falls on them and not only on the skin.
    parts.trunk += painter.layer("person/shade");

    // A negative accessory number is read as row 0.
    auto& worn = wardrobe.accessories.at(std::max(look.accessory, 0));
    std::string place = worn.shape.empty() ? "" : wardrobe.shapes.at(worn.shape).place;
    // Under a helmet both hair layers stay empty. For other pieces the place is handed on, because
    // hats and bands change how the hair is drawn.
    if (place != "helmet") {
        auto layers = hair(wardrobe.hair.at(look.hair), view, place);
        parts.behind = layers.behind;
        parts.hair = layers.top;
    }
    if (!worn.shape.empty()) add(parts, worn, view);
    return parts;
}

void PersonDrawing::dress(PersonParts& parts, const Wardrobe::Clothes& row, View view) const {
    auto& usual = wardrobe.garments.at(row.garment);
    auto side = view == View::Front ? "front" : "back";
    auto cover = either(row.cover, usual.cover);
    if (usual.wholeBody) parts.leg = parts.arm = {};
    auto main = ramp("cloth", row.main), second = ramp("cloth", row.second);
    // The word "main" stands for the garment's own main colour, here and for shoes. Any other
    // entry goes through the ramp of cloth.
    auto& legColour = either(row.legs, usual.legs);
    auto legs = legColour == "main" ? main : ramp("cloth", legColour);
    auto shoes = row.shoeColour == "main" ? main : ramp("cloth", row.shoeColour);
    Paint cloth{main, second, row.pattern};
    Paint below{legs, second, legs == main ? std::string_view(row.pattern) : ""};  // a suit has one print

    // Each layer covers the one before it: leg cover, then shoes; on the trunk the skirt, the
    // garment, the collar and last the detail.
    parts.leg += painter.layer("clothes/leg/" + cover, below);
    parts.leg += painter.layer("clothes/leg/" + either(row.shoes, usual.shoes), {shoes, second});
    parts.arm +=
        painter.layer("clothes/sleeve/" + either(row.sleeves, usual.sleeves), usual.overShirt ? Paint{second} : cloth);
    // The skirt takes the same name and paint as the leg cover, so the two halves of one piece
    // match.
    parts.trunk += painter.layer("clothes/skirt/" + cover, below);
    parts.trunk += painter.layer(fmt::format("clothes/{}.{}", row.garment, side), cloth);
    parts.trunk +=
        painter.layer(fmt::format("clothes/collar/{}.{}", either(row.collar, usual.collar), side), {main, second});
    parts.trunk += painter.layer(fmt::format("clothes/detail/{}.{}", row.detail, side), {main, second});
}

PersonDrawing::HairLayers PersonDrawing::hair(const Wardrobe::Hair& row, View view, std::string_view worn) const {
    // Under a hat, a cut or fringe listed in underHats is replaced by its flat form; one that is
    // not listed keeps its name.
    auto pressed = [&](const std::string& name) {
        auto found = wardrobe.underHats.find(name);
        return worn == "hat" && found != wardrobe.underHats.end() ? found->second : name;
    };
    // Hats and bands take the place of the hair's ornament.
    auto ornament = worn == "hat" || worn == "band" ? "" : row.ornament;
    auto cut = "hair/" + pressed(row.cut);
    auto colour = ramp("hair", row.colour), ribbon = ramp("cloth", row.ribbon);
    Paint paint{colour, ribbon, row.pattern};
    // Only the hair behind and the front strands follow the length; the fringe is added
    // unstretched.
    auto behind = longer(painter.layer(cut + ".behind", paint), row.length);
    if (view == View::Front) {
        auto top = painter.layer("hair/" + pressed("fringe/" + row.fringe), paint);
        top += longer(painter.layer(cut + ".front", paint), row.length);
        top += painter.layer(fmt::format("hair/ornament/{}.front", ornament), {ribbon});
        return {behind, top};
    }
    // A cut without a back of its own shows its length under a plain dome.
    auto top = painter.layer(cut + ".back", paint);
    if (top.empty() && !behind.empty()) top = behind + painter.layer("hair/dome.back", paint);
    top += painter.layer(fmt::format("hair/ornament/{}.back", ornament), {ribbon});
    // Seen from the back, all hair lies over the head, so nothing is left for the layer behind.
    return {{}, top};
}

void PersonDrawing::add(PersonParts& parts, const Wardrobe::Accessory& piece, View view) const {
    auto main = ramp("cloth", piece.main), second = ramp("cloth", piece.second);
    auto side = [&](std::string_view name) {
        return painter.layer(fmt::format("accessory/{}.{}", piece.shape, name), {main, second});
    };
    // This part goes beneath even the hair that hangs behind the person.
    if (view == View::Front) parts.behind = side("behind") + parts.behind;
    auto& place = wardrobe.shapes.at(piece.shape).place;
    auto worn = side(view == View::Front ? "front" : "back");
    if (view == View::Front && !piece.mark.empty()) worn += painter.layer("accessory/mark/" + piece.mark, {second});
    // Putting the piece before the head in the same part keeps it under the head but over the
    // trunk, which person draws earlier.
    if (place == "body") parts.head = worn + parts.head;
    else parts.hair += worn;
}

Drawing PersonDrawing::face(int skin) const {
    return painter.layer("face/" + wardrobe.faces.at(size_t(skin) % 100), {tone(skin)});
}

Drawing PersonDrawing::person(const Look& look, const PoseFrame& pose, View view) const {
    auto part = parts(look, view);
    // The right arm is turned first and mirrored afterwards, so a positive turn means outwards on
    // both sides.
    auto left = turned(part.arm, pose.arms[0]), right = mirrored(turned(part.arm, pose.arms[1]));
    // An arm that is raised sideways lies before the face, all others behind the head.
    auto beforeFace = [](PoseFrame::Arm arm) { return std::abs(arm.turn) >= 90 && std::abs(arm.turn) <= 110; };

    // A face is drawn only from the front; a negative pose face keeps the one in the skin number.
    auto head =
        part.head + (view == View::Front ? face(pose.face < 0 ? look.skin : faceFor(look.skin, pose.face)) : Drawing{});
    // The hair behind is drawn before the trunk but takes the head's step, or it would come apart
    // from the head when that moves.
    auto upper = stepped(part.behind, pose.head) + part.trunk;
    if (!beforeFace(pose.arms[0])) upper += left;
    if (!beforeFace(pose.arms[1])) upper += right;
    upper += stepped(head + part.hair, pose.head);
    if (beforeFace(pose.arms[0])) upper += left;
    if (beforeFace(pose.arms[1])) upper += right;
    // The trunk's step carries everything above the legs, so the head moves by its own step and
    // the trunk's together. The legs are moved apart from it and lie beneath.
    return stepped(part.leg, pose.legs[0]) + stepped(mirrored(part.leg), pose.legs[1]) + stepped(upper, pose.trunk);
}

Drawing PersonDrawing::hairAlone(int number, View view) const {
    auto layers = hair(wardrobe.hair.at(number), view, "");
    // The empty place draws the hair as worn without any accessory, ornament included. A head in
    // plain sand stands under it, and the square covers 16 to 144 across and 36 to 164 down.
    return cut(layers.behind + painter.layer("person/head", {"cloth sand"}) + layers.top, 16, 36, 128);
}

Drawing PersonDrawing::clothesAlone(int number, View view) const {
    // The parts start empty, so the clothes are drawn without skin.
    PersonParts part;
    dress(part, wardrobe.clothes.at(number), view);
    return cut(part.leg + mirrored(part.leg) + part.trunk + part.arm + mirrored(part.arm), 32, 104, 96);
}

Drawing PersonDrawing::accessoryAlone(int number, View view) const {
    auto& piece = wardrobe.accessories.at(number);
    if (piece.shape.empty()) return {};
    auto& shape = wardrobe.shapes.at(piece.shape);
    // What is carried on the back is best known from behind.
    bool onBack = shape.place == "body" && !painter.layer(fmt::format("accessory/{}.behind", piece.shape)).empty();
    PersonParts part;
    // From the back, add leaves out the layer behind and the mark.
    add(part, piece, onBack ? View::Back : view);
    return cut(part.behind + part.head + part.hair, shape.left, shape.top, shape.size);
}

Drawing PersonDrawing::headAlone(int skin) const { return painter.layer("person/head", {tone(skin)}) + face(skin); }
