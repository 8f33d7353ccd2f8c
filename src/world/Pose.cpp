/*
 * Reads the poses of people from a table, one frame to a row, and finds them by their two numbers.
 */
#include "world/Pose.h"

#include "data/Csv.h"

Poses::Poses(const std::filesystem::path& artFolder) {
    for (auto& row : csvRows(artFolder / "catalogue/people/poses.csv")) {
        auto number = [&](size_t column) { return std::stof(row[column]); };
        // Rows with the same two numbers add frames to one pose in file order; the last of them
        // decides its seconds.
        auto& pose = poses[{std::stoi(row[0]), std::stoi(row[1])}];
        pose.view = row[0] == "1" ? View::Back : View::Front;
        pose.seconds = number(2);
        pose.frames.push_back({.arms = {{{number(3), number(4)}, {number(5), number(6)}}},
                               .legs = {number(7), number(8)},
                               .trunk = number(9),
                               .head = number(10),
                               .face = row[11].empty() ? -1 : std::stoi(row[11])});
    }
}

const Pose& Poses::find(int up, int motion) const {
    auto found = poses.find({up, motion});
    // An unknown motion falls back to motion 0, or -1 when going up. That row must exist, or at
    // throws.
    return found != poses.end() ? found->second : poses.at({up, up == 1 ? -1 : 0});
}
