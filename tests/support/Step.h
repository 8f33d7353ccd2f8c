#pragma once

#include <functional>
#include <span>
#include <string>
#include <vector>

class Player;

using Words = std::vector<std::string>;

// A kind of step of the scenarios. A feature's own steps stand in a file of its own under steps/:
//     const Step cast{"fish cast", 1, [](Player& player, const Words& words) { player.run(number(words[0])); }};
// Its name has one word or two; it is given the words that follow. It throws when it doesn't do what it says.
struct Step {
    enum Needs { OpenGame, Nothing };
    using Work = std::function<void(Player&, const Words&)>;

    Step(const char* name, std::size_t fewestWords, Work work, Needs needs = OpenGame);

    static void take(Player& player, const Words& words);

    std::size_t fewestWords;
    Work work;
    Needs needs;
};

[[noreturn]] void fail(const std::string& why);
float number(const std::string& word);
int whole(const std::string& word);

// Takes "within 30" off the end of a step's words.
double takePatience(Words& words, double usual = 10);
