#include "Step.h"

#include "Player.h"
#include "engine/base/Registry.h"

namespace {

Registry<std::string, const Step*>& steps() {
    static Registry<std::string, const Step*> all{"step"};
    return all;
}

}  // namespace

Step::Step(const char* name, std::size_t fewestWords, Work work, Needs needs)
    : fewestWords(fewestWords), work(std::move(work)), needs(needs) {
    if (steps().find(name)) fail(fmt::format("there are two steps \"{}\"", name));
    steps().add(name, this);
}

void Step::take(Player& player, const Words& words) {
    const bool twoWords = words.size() > 1 && steps().find(words[0] + " " + words[1]);
    const auto* known = steps().find(twoWords ? words[0] + " " + words[1] : words.at(0));
    if (!known) fail("no such step");
    const Step& step = **known;
    const Words rest(words.begin() + (twoWords ? 2 : 1), words.end());
    if (rest.size() < step.fewestWords) fail("this step needs more words");
    if (step.needs == OpenGame) player.open();
    step.work(player, rest);
    if (step.needs == OpenGame) player.checkLog();
}

void fail(const std::string& why) { throw std::runtime_error(why); }

float number(const std::string& word) {
    char* end = nullptr;
    const float value = std::strtof(word.c_str(), &end);
    if (word.empty() || *end) fail(fmt::format("\"{}\" is no number", word));
    return value;
}

int whole(const std::string& word) { return static_cast<int>(std::lround(number(word))); }

double takePatience(Words& words, double usual) {
    if (words.size() < 2 || words[words.size() - 2] != "within") return usual;
    const double seconds = number(words.back());
    words.resize(words.size() - 2);
    return seconds;
}
