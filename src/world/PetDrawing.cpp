/*
 * Draws pets from layers chosen by the rows of the pet catalogue, which the constructor reads
 * once. The functions for single parts paint one shape each, and pet stacks them in an order that
 * depends on the view. The shape and the fur of a part can come from different rows, which lets
 * one coat cover several parts. Steps for legs, body and head come from the pose, and a turn of
 * the whole pet comes last.
 */
#include "world/PetDrawing.h"

#include <fmt/core.h>

#include "data/Csv.h"

namespace {

// A colour is a name of its usual ramp, or names another ramp first: "ginger", "cloth coral".
std::string ramp(std::string_view usual, const std::string& name) {
    // An empty name stays empty here; no colour takes its place.
    return name.empty() || name.find(' ') != name.npos ? name : fmt::format("{} {}", usual, name);
}

std::string_view side(View view) { return view == View::Front ? "front" : "back"; }

}  // namespace

PetDrawing::PetDrawing(const Painter& p, const std::filesystem::path& artFolder) : painter(p) {
    const auto folder = artFolder / "catalogue/pets";
    heads = parts(folder / "heads.csv");
    bodies = parts(folder / "bodies.csv");
    legs = parts(folder / "legs.csv");
    tails = parts(folder / "tails.csv");
    wings = parts(folder / "wings.csv");
    for (auto& c : csvRows(folder / "accessories.csv")) {
        // A row without a drawing still gets an entry, because accessories are found by their
        // position in the list.
        if (c[1].empty()) accessories.push_back({});
        else accessories.push_back({c[1], c[2], c[3], c[4], std::stof(c[5]), std::stof(c[6]), std::stof(c[7])});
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
        // Short rows are filled up with empty cells, so that the columns read below exist.
        c.resize(5);
        list.push_back({c[1], c[2], c[3], c[4]});
    }
    return list;
}

Drawing PetDrawing::head(int number, View view) const {
    auto& part = heads.at(number);
    auto main = ramp("fur", part.main), second = ramp("fur", part.second);
    auto head = painter.layer(fmt::format("pet/head/{}.{}", part.drawing, side(view)), {main, second});
    // The extra layer lies over the head and is seen only from the front.
    if (view == View::Front) head += painter.layer("pet/head/on/" + part.more, {main, second});
    return head;
}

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
    // Wing colours go to the painter as they stand, with no usual ramp put before them. One wing
    // is drawn and the other is its mirror image.
    auto one = painter.layer(fmt::format("pet/wing/{}.{}", part.drawing, side(view)), {part.main, part.second});
    return one + mirrored(one);
}

Drawing PetDrawing::worn(const Accessory& piece, std::string_view view) const {
    auto main = ramp("cloth", piece.main), second = ramp("cloth", piece.second);
    auto drawing = painter.layer(fmt::format("{}.{}", piece.drawing, view), {main, second});
    return placed(std::move(drawing), piece.x, piece.y, piece.size);
}

Drawing PetDrawing::pet(const PetLook& look, const PetPose& pose) const {
    // Pets that glow do so from head to tail.
    const auto &face = heads.at(look.head), &trunk = bodies.at(look.body);
    const bool glows = face.more == "glow";
    // A glowing pet takes the colours of its head for body, tail and legs. Otherwise the tail
    // shares the body's fur, while the legs keep the colours of their own row.
    const auto& fur = glows ? face : trunk;

    // The drawn leg is the left one of the near pair.
    const auto leg = this->leg(legs.at(look.leg), glows ? face : legs.at(look.leg));
    Drawing near, far;
    // Lifts are subtracted because up is negative. The far pair stands 3 higher and swaps the two
    // lifts, so legs step diagonally: with left 2 and right 0, the near left leg is at -2 and the
    // far right one at -5, while the other two stay down.
    if (pose.legs) near = placed(leg, 0, -pose.left) + placed(leg, 17, -pose.right);
    if (pose.legs == 4) far = placed(leg, -7, -3 - pose.right) + placed(leg, 24, -3 - pose.left);

    auto wings = wing(look.wing, pose.view), tail = this->tail(tails.at(look.tail), fur, pose.view);
    if (pose.wag) tail = mirrored(tail);
    auto body = this->body(trunk, fur, pose.view), head = this->head(look.head, pose.view);

    auto& piece = accessories.at(look.accessory);
    Drawing behind, neck, hat;
    if (!piece.drawing.empty()) {
        // The part behind the pet is drawn only from the front. The visible part goes with the
        // head if it belongs there, otherwise to the neck.
        if (pose.view == View::Front) behind = worn(piece, "behind");
        (piece.place == "head" ? hat : neck) = worn(piece, side(pose.view));
    }
    head = placed(head + hat, 0, pose.head);
    const bool front = pose.view == View::Front;
    // From the front, wings, tail and far legs lie under the body. From the back, wings and tail
    // are left for the top.
    auto upper = front ? wings + behind + tail + far + body : head + body;
    upper = placed(std::move(upper), 0, pose.body);
    // The body's step is given to this group too, so the head moves by both steps. The near legs
    // get neither and keep their footing while the body bobs.
    auto rest = front ? placed(neck + head, 0, pose.body) : placed(neck + tail + wings, 0, pose.body);
    auto pet = front ? upper + near + rest : near + far + upper + rest;
    // The turn is about the point (60, 66) and takes the legs along.
    return pose.turn ? transformed(std::move(pet), fmt::format("rotate({} 60 66)", pose.turn)) : pet;
}

Drawing PetDrawing::accessoryAlone(int number, View view) const {
    auto& piece = accessories.at(number);
    if (piece.drawing.empty()) return {};
    return (view == View::Front ? worn(piece, "behind") : Drawing{}) + worn(piece, side(view));
}
