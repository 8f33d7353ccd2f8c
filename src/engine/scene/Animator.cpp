/*
 * Reads sets of animations from files and plays the one that an animator's numbers choose. Each
 * tick adds to the time, chooses again if the numbers have changed, and calls show only when
 * another frame is due. The animation being played is a pointer into the set, which the animator's
 * share keeps alive.
 */
#include "engine/scene/Animator.h"

#include <fmt/core.h>

#include <sstream>

#include "engine/base/Split.h"
#include "engine/platform/SafeFiles.h"
#include "engine/scene/Scene.h"

namespace {

using Numbers = AnimationNumbers;
// Conditions keep these functions as plain pointers, so they can't capture anything. An unknown
// name makes at() throw, which rejects the row.
const std::map<std::string, int (*)(const Numbers&), std::less<>> numbersByName{
    {"vAxisRaw", [](const Numbers& n) { return n.vAxisRaw; }},
    {"hAxisRaw", [](const Numbers& n) { return n.hAxisRaw; }},
    {"DownSpeed", [](const Numbers& n) { return n.DownSpeed; }},
    {"Idle", [](const Numbers& n) { return n.Idle; }},
    {"Kind", [](const Numbers& n) { return n.Kind; }},
    {"isUse", [](const Numbers& n) { return int{n.isUse}; }},
};

}  // namespace

int Animation::frameAt(double time) const {
    // The small addition makes up for rounding: 0.3 / 0.1 comes out just below 3 and would give
    // frame 2 again. The frames must not be empty and seconds must be above 0; read() sees to that
    // for files, other callers have to themselves.
    const auto passed = static_cast<std::size_t>(time / seconds + 1e-6);
    return frames[once ? std::min(passed, frames.size() - 1) : passed % frames.size()];
}

AnimationSet::AnimationSet(const std::filesystem::path& file) {
    auto lines = split(readFile(file), "\n");
    lines.erase(lines.begin());  // the names of the columns
    for (auto& line : lines) {
        // Unknown names and bad numbers all throw kinds of logic_error; the new error adds the
        // file and the line.
        try {
            rows.push_back(read(line));
        } catch (const std::logic_error&) {
            throw std::runtime_error(fmt::format("{}: {}", file.string(), line));
        }
    }
}

AnimationSet::AnimationSet(Animation only) { rows.push_back({{}, std::move(only)}); }

// A set is loaded once and kept to the end of the program, so play() can tell the same set by its
// pointer. If loading throws, the entry stays null and the next call tries again.
std::shared_ptr<const AnimationSet> AnimationSet::named(const std::string& name) {
    static std::map<std::string, std::shared_ptr<const AnimationSet>> sets;
    auto& set = sets[name];
    if (!set) set = std::make_shared<AnimationSet>("assets/animations/" + name + ".csv");
    return set;
}

AnimationSet::Row AnimationSet::read(const std::string& line) {
    std::istringstream stream(line);
    std::string numbers, name, seconds, frames;
    for (auto* cell : {&numbers, &name, &seconds, &frames}) std::getline(stream, *cell, ',');
    Row row{{}, {name, {}, std::stod(seconds)}};
    for (auto& word : split(numbers)) {
        const auto equals = word.find('=');
        // "vAxisRaw=-1" is cut into the name and -1. A word without "=" is rejected, as its name
        // isn't a number.
        row.conditions.push_back({numbersByName.at(word.substr(0, equals)), std::stoi(word.substr(equals + 1))});
    }
    for (auto& word : split(frames))
        if (word == "once") row.animation.once = true;
        else row.animation.frames.push_back(std::stoi(word));
    if (row.animation.frames.empty() || row.animation.seconds <= 0) throw std::invalid_argument("no frames");
    return row;
}

const Animation* AnimationSet::find(const AnimationNumbers& numbers) const {
    auto fits = [&](const Condition& condition) { return condition.number(numbers) == condition.value; };
    auto row = std::ranges::find_if(rows, [&](auto& one) { return std::ranges::all_of(one.conditions, fits); });
    return row == rows.end() ? nullptr : &row->animation;
}

void Animator::play(std::shared_ptr<const AnimationSet> exchanged) {
    if (set == exchanged) return;
    set = std::move(exchanged);
    begin();
}

void Animator::begin() {
    // Makes update() choose anew and start at time 0, and drops a pointer that may lead into the
    // former set.
    playing = nullptr;
    if (on && object().shown()) update();
}

void Animator::tick() {
    if (!on) return;
    // While game time is held this adds 0, yet update() still runs, so changed numbers take effect
    // at once.
    time += speed * (inRealTime ? Clock::tick : scene().clock.delta());
    update();
}

void Animator::update() {
    if (set && (!playing || chosen != *this)) choose();
    if (!playing) return;
    if (const int now = playing->frameAt(time); now != frame) show(frame = now);
}

// Other numbers may lead to the same animation, which then goes on.
void Animator::choose() {
    // Copies only the numbers out of the animator, for update() to compare with.
    chosen = *this;
    const Animation* next = set->find(chosen);
    if (next == playing) return;
    playing = next;
    time = 0;
    // No real frame has this number, so update() shows the first one. If nothing fits, the last
    // frame shown stays.
    frame = -1;
    if (playing && onBegin) onBegin(*playing);
}
