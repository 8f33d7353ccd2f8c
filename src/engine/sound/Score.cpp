/*
 * Turns the text of a score into notes with times in seconds. All lines are read before anything
 * is played, so tempo, voices and the order of parts may stand anywhere. Then the parts are laid
 * one after another, voice by voice, with places counted in steps, and at() turns steps into
 * seconds.
 */
#include "engine/sound/Score.h"

#include <cmath>
#include <sstream>
#include <stdexcept>

#include "engine/base/Split.h"

namespace {

// "c4", "f#5", "bb3"; "x" is the instrument's own pitch.
float hertz(const std::string& name) {
    if (name == "x") return 0;
    // The place of a letter is its distance from c in semitones; the gaps are the black keys.
    static const std::string letters = "c d ef g a b";
    const auto letter = letters.find(name.at(0));
    // Searches from the second sign, so that in "bb3" the first b is the letter and the second
    // lowers it.
    const auto octave = name.find_first_not_of("#b", 1);
    if (letter == letters.npos || octave != name.size() - 1 || !std::isdigit(name[octave]))
        throw std::runtime_error(name + " is no tone");
    // Counts semitones from a4: c4 gives -9 and 261.6 hertz, "bb3" gives 11 - 9 - 12 - 1 = -11 and
    // 233.1.
    auto tone = static_cast<float>(letter) - 9 + 12 * static_cast<float>(name[octave] - '4');
    for (std::size_t i = 1; i < octave; ++i) tone += name[i] == '#' ? 1 : -1;
    return 440 * std::exp2(tone / 12);
}

class Reader {
   public:
    explicit Reader(Score& score) : score(score) {}
    void read(const std::string& line);
    void play();

   private:
    using Steps = std::vector<std::string>;

    void play(const std::string& voice, const Steps& steps);
    void play(const Note& voice, const std::string& tones, double first, double last);
    double at(double step) const;

    Score& score;
    float tempo = 120, swing = 0.5f;
    // Points into this reader, so a copy would still write to the first one.
    std::map<std::string, float*> numbers{
        {"tempo", &tempo}, {"swing", &swing}, {"level", &score.level}, {"room", &score.room}};
    std::map<std::string, Note> voices;
    std::map<std::string, std::map<std::string, Steps>> parts;  // and in them the steps of each voice
    std::string part;
    std::vector<std::string> order;

    double begin = 0;          // in steps, of the part that is played
    std::size_t sounding = 0;  // the first of the notes that a "-" prolongs
};

void Reader::read(const std::string& line) {
    std::istringstream words(line);
    std::string word;
    if (!(words >> word) || word.starts_with('#')) return;
    if (auto number = numbers.find(word); number != numbers.end()) {
        words >> *number->second;
    } else if (word == "loops") {
        score.loops = true;
    } else if (word == "voice") {
        words >> word;
        Note& voice = voices[word];
        words >> voice.instrument >> voice.volume >> voice.side;
    } else if (word == "part") {
        words >> part;
    } else if (word == "play") {
        while (words >> word) order.push_back(word);
    } else {
        // Any other first word names a voice. Its steps join those it already has in this part, so
        // it can go on over several lines.
        Steps& steps = parts[part][word];
        while (words >> word)
            if (word != "|") steps.push_back(word);
    }
}

void Reader::play() {
    // Without a play line only the last part is heard.
    if (order.empty()) order = {part};
    for (auto& name : order) {
        std::size_t longest = 0;
        for (auto& [voice, steps] : parts[name]) {
            play(voice, steps);
            longest = std::max(longest, steps.size());
        }
        // The next part begins when the longest voice is through; shorter ones are silent until
        // then.
        begin += static_cast<double>(longest);
    }
    score.length = at(begin);
}

void Reader::play(const std::string& name, const Steps& steps) {
    const auto known = voices.find(name);
    const Note voice = known == voices.end() ? Note{name} : known->second;
    // Keeps a "-" at the begin of this voice from prolonging notes of the voice before.
    sounding = score.notes.size();
    double place = begin;
    for (auto& step : steps) {
        const auto tones = split(step, "/");
        for (std::size_t i = 0; i < tones.size(); ++i)
            play(voice, tones[i], place + static_cast<double>(i) / tones.size(), place + (i + 1.) / tones.size());
        ++place;
    }
}

void Reader::play(const Note& voice, const std::string& tones, double first, double last) {
    if (tones == "-") {
        // Takes the whole chord, and measures from its start, as swung steps differ in length.
        // After a "." there is nothing to prolong, since sounding stands at the end.
        for (auto note = score.notes.begin() + sounding; note != score.notes.end(); ++note)
            note->length = at(last) - note->start;
        return;
    }
    sounding = score.notes.size();
    if (tones == ".") return;
    const float volume = tones.back() == '!' ? 1.4f : tones.back() == '?' ? 0.6f : 1;
    for (auto& tone : split(tones.substr(0, tones.find_first_of("!?")), "+")) {
        const auto slide = split(tone, ">");
        Note note = voice;
        note.volume *= volume;
        note.from = hertz(slide.at(0));
        note.to = hertz(slide.back());
        note.start = at(first);
        note.length = at(last) - note.start;
        score.notes.push_back(std::move(note));
    }
}

// When a step begins. With a swing, the first of two steps takes more of their time.
double Reader::at(double step) const {
    // Two steps last 60 / tempo seconds. At tempo 120 and swing 0.6, step 1 begins at 0.3 seconds
    // rather than 0.25, and step 2 at 0.5 either way.
    const double pair = std::floor(step / 2), within = step - pair * 2;
    const double share = within < 1 ? within * swing : swing + (within - 1) * (1 - swing);
    return (pair + share) * 60 / tempo;
}

}  // namespace

Score::Score(const std::string& text) {
    Reader reader(*this);
    for (auto& line : split(text, "\n")) reader.read(line);
    reader.play();
}
