#pragma once

#include <array>
#include <filesystem>
#include <map>
#include <utility>
#include <vector>

enum class View { Front, Back };

// How a pose moves the parts of a person. An arm turns round its shoulder, outwards and up, and stretches; all others
// move up and down.
struct PoseFrame {
    struct Arm {
        float turn = 0, stretch = 1;
    };
    std::array<Arm, 2> arms;
    std::array<float, 2> legs{};
    float trunk = 0, head = 0;  // the trunk takes the head along
    int face = -1;              // instead of the person's own
};

struct Pose {
    View view = View::Front;
    float seconds = 1;  // for each frame
    std::vector<PoseFrame> frames;
};

// The poses of people by the two numbers that features set: 1 is up the screen, 0 is standing, -1 is down or sideways;
// and the motion. No number leaves anybody without a pose.
class Poses {
   public:
    static constexpr int sitting = 20, sleeping = 21;

    explicit Poses(const std::filesystem::path& artFolder);
    const Pose& find(int up, int motion) const;

   private:
    std::map<std::pair<int, int>, Pose> poses;
};
