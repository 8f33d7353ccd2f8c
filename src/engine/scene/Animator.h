#pragma once

#include <filesystem>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/scene/Component.h"

// The numbers that choose how a figure moves. Whoever stages the figure sets them.
struct AnimationNumbers {
    int vAxisRaw = 0, hAxisRaw = 0, DownSpeed = 0, Idle = 0, Kind = 0;
    bool isUse = false;

    bool operator==(const AnimationNumbers&) const = default;
};

// Frames that follow each other. What a frame shows is up to the figure.
struct Animation {
    std::string name;
    std::vector<int> frames;
    double seconds = 0.1;  // a frame
    bool once = false;     // and then the last frame stays

    int frameAt(double time) const;
};

// All that a kind of figure can do, from a file with a row for each animation:
//     numbers,name,seconds,frames
//     vAxisRaw=-1 DownSpeed=1,hop,0.1,4 5 6 5 once
// The first row whose numbers fit is played. A row without numbers always fits.
class AnimationSet {
   public:
    explicit AnimationSet(const std::filesystem::path& file);
    explicit AnimationSet(Animation only);

    static std::shared_ptr<const AnimationSet> named(const std::string& name);  // of the folder assets/animations

    const Animation* find(const AnimationNumbers& numbers) const;

   private:
    struct Condition {
        int (*number)(const AnimationNumbers&);
        int value;
    };
    struct Row {
        std::vector<Condition> conditions;
        Animation animation;
    };
    static Row read(const std::string& line);

    std::vector<Row> rows;
};

// Plays the animation that its numbers choose: animator->vAxisRaw = 1. It can be exchanged, slowed down and switched
// off.
class Animator : public Component, public AnimationNumbers {
   public:
    std::function<void(int frame)> show = [](int) {};
    std::function<void(const Animation&)> onBegin;

    double speed = 1;
    bool on = true, inRealTime = false;

    void play(std::shared_ptr<const AnimationSet> set);

    void shown() override { begin(); }
    void tick() override;

   private:
    void begin();
    void update();
    void choose();

    std::shared_ptr<const AnimationSet> set;
    const Animation* playing = nullptr;
    AnimationNumbers chosen;
    double time = 0;
    int frame = -1;
};
