/*
 * Composes pets from separately chosen heads, bodies, legs, tails, wings and accessories. The
 * constructor reads a list of each and the frames, and a number is a place in its list. pet()
 * looks up the parts, has each painted by its own helper, shifts them by the pose and stacks them
 * in an order that depends on the view. worn() splits an accessory into layers for pet() and
 * accessoryAlone(). Numbers from outside can be tested with knows() first.
 */
#include "figures/drawings/PetDrawing.h"

#include <fmt/core.h>

#include "data/texts/Csv.h"

namespace {

// A colour is a name of its usual ramp, or names another ramp first: "ginger", "cloth coral".
std::string ramp(std::string_view usual, const std::string& name) {
    // An empty colour stays empty here, without a colour to replace it.
    return name.empty() || name.find(' ') != name.npos ? name : fmt::format("{} {}", usual, name);
}

constexpr float pictureSize = 120;

std::string_view side(View view) { return view == View::Front ? "front" : "back"; }

}  // namespace

PetDrawing::PetDrawing(const Painter& p, const std::filesystem::path& artFolder) : painter(p) {
    const auto folder = artFolder / "catalogue/pets";
    heads = parts(folder / "heads.csv");
    bodies = parts(folder / "bodies.csv");
    legs = parts(folder / "legs.csv");
    tails = parts(folder / "tails.csv");
    wings = parts(folder / "wings.csv");
    // The first cell isn't read: the order of the rows alone gives the numbers. Empty number cells
    // count as 0.
    for (auto& c : csvRows(folder / "accessories.csv")) {
        auto number = [&](size_t column) { return c[column].empty() ? 0 : std::stof(c[column]); };
        accessories.push_back(
            {c[1], c[2], c[3], c[4], number(5), number(6), number(7), number(8), number(9), number(10)});
    }
    for (auto& c : csvRows(folder / "frames.csv"))
        frames.push_back({.view = c[1] == "back" ? View::Back : View::Front,
                          .legs = std::stoi(c[2]),
                          .left = std::stof(c[3]),
                          .right = std::stof(c[4]),
                          .body = std::stof(c[5]),
                          .head = std::stof(c[6]),
                          .turn = std::stof(c[7]),
                          .wag = c[8] == "yes"});
}

std::vector<PetDrawing::Part> PetDrawing::parts(const std::filesystem::path& file) const {
    std::vector<Part> list;
    for (auto& c : csvRows(file)) {
        // Rows may leave out their last cells: the missing ones become empty strings, where
        // reading them directly would run past the end.
        c.resize(5);
        list.push_back({c[1], c[2], c[3], c[4]});
    }
    return list;
}

// A pet that has a hat of its own takes it off for another one.
Drawing PetDrawing::head(const Part& part, View view, bool hat) const {
    auto main = ramp("fur", part.main), second = ramp("fur", part.second);
    auto head = painter.layer(fmt::format("pet/head/{}.{}", part.drawing, side(view)), {main, second});
    // What sits on the head is seen from the front only. A name that ends with "-hat" gives way to
    // a hat among the accessories, while others stay.
    if (view == View::Front && !(hat && part.more.ends_with("-hat")))
        head += painter.layer("pet/head/on/" + part.more, {main, second});
    return head;
}

// Drawing and colours come from two parts, so that a pet that glows can have its body in the
// colours of its head. leg() and tail() work the same way.
Drawing PetDrawing::body(const Part& shape, const Part& fur, View view) const {
    auto main = ramp("fur", fur.main), second = ramp("fur", fur.second);
    return painter.layer(fmt::format("pet/body/{}.{}", shape.drawing, side(view)), {main, second});
}

Drawing PetDrawing::leg(const Part& shape, const Part& fur) const {
    auto main = ramp("fur", fur.main), second = ramp("fur", fur.second);
    return painter.layer("pet/leg/" + shape.drawing, {main, second});
}

Drawing PetDrawing::tail(const Part& shape, const Part& fur, View view) const {
    auto main = ramp("fur", fur.main), second = ramp("fur", fur.second);
    return painter.layer(fmt::format("pet/tail/{}.{}", shape.drawing, side(view)), {main, second});
}

Drawing PetDrawing::wing(int number, View view) const {
    auto& part = wings.at(number);
    if (part.drawing.empty()) return {};
    // The colours go to the painter without ramp(), so the cells for wings have to name the ramp
    // too.
    auto one = painter.layer(fmt::format("pet/wing/{}.{}", part.drawing, side(view)), {part.main, part.second});
    return one + mirrored(one);
}

Drawing PetDrawing::pet(const PetLook& look, const PetPose& pose) const {
    // Pets that glow do so from head to tail.
    const Part &face = heads.at(look.head), &trunk = bodies.at(look.body), &paw = legs.at(look.leg);
    const bool glows = face.more == "glow";

    // The drawn leg is the left one of the near pair.
    const auto one = leg(paw, glows ? face : paw);
    Drawing near, far;
    // Legs that stand diagonally lift together. With left 4 and right 0, the near leg at 0 rises
    // by 4 and the far one at 24 goes from -3 to -7, while the other two stay down. A pose with 0
    // legs shows none.
    if (pose.legs) near = placed(one, 0, -pose.left) + placed(one, 17, -pose.right);
    if (pose.legs == 4) far = placed(one, -7, -3 - pose.right) + placed(one, 24, -3 - pose.left);

    auto behind = tail(tails.at(look.tail), glows ? face : trunk, pose.view);
    if (pose.wag) behind = mirrored(std::move(behind));
    const auto flying = wing(look.wing, pose.view);
    const auto middle = body(trunk, glows ? face : trunk, pose.view);
    // Taken by position: the names here must follow the order of the fields in Worn.
    const auto [back, neck, onHead] = worn(look.accessory, pose.view);
    const bool hat = accessories.at(look.accessory).place == "hat";
    const auto top = placed(head(face, pose.view, hat) + onHead, 0, pose.head);

    // Moves everything but the legs, so the feet keep their place when the body sinks. The head's
    // own shift comes on top of this one.
    auto sunk = [&](const Drawing& part) { return placed(part, 0, pose.body); };
    // From the front, the far legs lie behind the body and the near ones before it. From behind
    // the order is turned round, with tail and wings on top and the head below the body.
    auto pet = pose.view == View::Front ? sunk(flying + back + behind) + far + sunk(middle) + near + sunk(neck + top)
                                        : near + far + sunk(top + middle + neck + behind + flying);
    pet.width = pet.height = pictureSize;
    // Turns round (60, 66), which is the middle of the picture's width, after the size is set.
    return pose.turn ? transformed(std::move(pet), fmt::format("rotate({} 60 66)", pose.turn)) : pet;
}

PetDrawing::Worn PetDrawing::worn(int number, View view) const {
    auto& piece = accessories.at(number);
    if (piece.drawing.empty()) return {};
    auto main = ramp("cloth", piece.main), second = ramp("cloth", piece.second);
    auto layer = [&](std::string_view name) {
        // The drawing's name is the whole beginning of the path, without a folder added here.
        // Place and size from the table fit the layer to the pet.
        return placed(painter.layer(fmt::format("{}.{}", piece.drawing, name), {main, second}), piece.x, piece.y,
                      piece.size);
    };
    auto seen = layer(side(view));
    // Pieces for "head" and "hat" move with the head. Whatever has another place, "back" included,
    // goes to the neck layer and follows the body.
    Worn worn;
    if (view == View::Front) worn.behind = layer("behind");
    (piece.place == "head" || piece.place == "hat" ? worn.head : worn.neck) = seen;
    return worn;
}

Drawing PetDrawing::accessoryAlone(int number, View view) const {
    auto& piece = accessories.at(number);
    // What is carried on the back is best known from behind.
    auto [behind, neck, head] = worn(number, piece.place == "back" ? View::Back : view);
    // Each piece brings its own square, as the pieces sit in different places on the pet.
    return cut(behind + neck + head, piece.left, piece.top, piece.cell);
}

// pet() looks up these six numbers with at(), so a look that fails here would throw there. Unlike
// with people, -1 doesn't stand for anything.
bool PetDrawing::knows(const PetLook& look) const {
    const auto has = [](const auto& list, int number) { return number >= 0 && number < std::ssize(list); };
    return has(heads, look.head) && has(bodies, look.body) && has(legs, look.leg) && has(wings, look.wing) &&
           has(tails, look.tail) && has(accessories, look.accessory);
}
