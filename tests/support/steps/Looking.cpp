// What the player sees, and waits for
#include "Player.h"
#include "Screen.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Button.h"

namespace {

// Checks what is on the screen, or whether time stands, and lets the game run until something
// holds. The table at the end ties the words of a step to its function, which calls fail when the
// expectation isn't met; wait, waitNot and runUntil first take their patience out of the words.
// For see, one word asks only that the thing is shown, two compare the whole text, and "has" as
// the second of three asks for a part. One match among several things of that name is enough,
// though the message quotes the first.
void see(Player&, const Words& words) {
    const std::string first = wordsOn(findShown(words[0]));
    if (words.size() == 1) return;
    const bool part = words.size() == 3 && words[1] == "has";
    for (Object* object : findAll(words[0]))
        if (const std::string there = wordsOn(*object); part ? there.find(words[2]) != there.npos : there == words[1])
            return;
    fail(fmt::format("it says \"{}\"", first));
}

void seeNot(Player&, const Words& words) {
    if (!findAll(words[0]).empty()) fail("it is shown");
}

void count(Player&, const Words& words) {
    if (const auto shown = std::ssize(findAll(words[0])); shown != whole(words[1]))
        fail(fmt::format("{} are shown", shown));
}

template <bool on>
void seeSwitched(Player&, const Words& words) {
    if (findShown(words[0]).get<Button>().enabled() != on) fail(on ? "it is switched off" : "it is switched on");
}

void seeTime(Player&, const Words& words) {
    // Any other word has to fail here, since the next line would take it for "goes".
    if (words[0] != "stands" && words[0] != "goes") fail("time stands or goes");
    if (scene().clock.held() != (words[0] == "stands")) fail("it does not");
}

void checkTexts(Player&, const Words&) {
    if (const std::string faults = faultsOfTexts(); !faults.empty()) fail("not all texts are right:" + faults);
}

void wait(Player& player, Words words) {
    const double patience = takePatience(words);
    if (!player.runUntil([&] { return findReachable(words.at(0)); }, patience))
        fail(whyOutOfReach(findShown(words[0])));
}

void waitNot(Player& player, Words words) {
    const double patience = takePatience(words);
    if (!player.runUntil([&] { return findAll(words.at(0)).empty(); }, patience)) fail("it is still shown");
}

void runUntil(Player& player, Words words) {
    constexpr double between = 0.1;
    // The step is tried before any time passes, so a patience of 0.2 gives three tries, with 0.2,
    // 0.1 and 0 left.
    for (double left = takePatience(words);; left -= between) {
        // Stands outside the try, so an error from the log ends the step at once instead of
        // leading to another attempt.
        player.checkLog();
        try {
            return Step::take(player, words);
        } catch (const std::runtime_error&) {
            if (left <= 0) throw;
        }
        player.run(between);
    }
}

void list(Player&, const Words& words) {
    for (Object* object : words.empty() ? buttonsInReach() : allShown(findShown(words[0]))) {
        const auto* button = object->component<Button>();
        // Only buttons and texts are asked for their words; other objects get empty quotes.
        const bool speaks = button || object->component<Text>();
        fmt::print("  {}{} \"{}\"\n", object->path(), button && !button->enabled() ? " (off)" : "",
                   speaks ? wordsOn(*object) : "");
    }
}

// A name without a folder leads to the folder for temporary files.
void shoot(Player&, const Words& words) {
    const std::filesystem::path file = words[0];
    app().shot(file.has_parent_path() ? file : std::filesystem::temp_directory_path() / file);
}

const Step steps[]{
    {"see", 1, see},
    {"see not", 1, seeNot},
    {"see on", 1, seeSwitched<true>},
    {"see off", 1, seeSwitched<false>},
    {"see time", 1, seeTime},
    {"count", 2, count},
    {"fits", 0, checkTexts},
    {"wait", 1, wait},
    {"wait not", 1, waitNot},
    {"until", 1, runUntil},
    {"list", 0, list},
    {"shot", 1, shoot},
};

}  // namespace
