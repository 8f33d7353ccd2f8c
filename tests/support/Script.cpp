#include "Script.h"

#include <fstream>

namespace {

using Lines = std::vector<ScriptLine>;

// What stands in quotes of either kind is one word. A comment gives none.
Words split(const std::string& line) {
    Words words;
    for (std::size_t at = line.find_first_not_of(' '); at < line.size() && line[at] != '#';) {
        const bool quoted = line[at] == '"' || line[at] == '\'';
        const std::size_t end = std::min(line.find(quoted ? line[at] : ' ', at + 1), line.size());
        words.push_back(line.substr(at + quoted, end - at - quoted));
        at = line.find_first_not_of(' ', end + quoted);
    }
    return words;
}

Lines read(const std::filesystem::path& path) {
    std::ifstream file(path);
    if (!file) fail(path.string() + " can't be read");
    Lines lines;
    int count = 0;
    for (std::string text; std::getline(file, text);) {
        ScriptLine line{fmt::format("{}:{}", path.string(), ++count), split(text)};
        if (!line.words.empty()) lines.push_back(std::move(line));
    }
    return lines;
}

Lines with(Lines lines, const std::string& name, const std::string& value) {
    for (ScriptLine& line : lines)
        for (std::string& word : line.words)
            for (auto at = word.find(name); at != word.npos; at = word.find(name, at + value.size()))
                word.replace(at, name.size(), value);
    return lines;
}

// "ENG TAI", or "0..13" with both ends
Words valuesOf(std::span<const std::string> words) {
    Words values;
    for (const std::string& word : words) {
        const auto dots = word.find("..");
        if (dots == word.npos) values.push_back(word);
        else
            for (int i = whole(word.substr(0, dots)); i <= whole(word.substr(dots + 2)); ++i)
                values.push_back(std::to_string(i));
    }
    return values;
}

bool beginsBlock(const ScriptLine& line) { return line.words[0] == "repeat" || line.words[0] == "for"; }

Lines::const_iterator endOfBlock(Lines::const_iterator head, Lines::const_iterator end) {
    int depth = 0;
    for (auto line = head; line != end; ++line)
        if ((depth += beginsBlock(*line) - (line->words[0] == "end")) == 0) return line;
    fail(head->place + ": this block has no end");
}

void writeOut(const Lines& lines, Lines& steps);

void writeOutBlock(const ScriptLine& head, const Lines& body, Lines& steps) {
    const Words& words = head.words;
    if (words[0] == "repeat" && words.size() == 2) {
        for (int left = whole(words[1]); left > 0; --left) writeOut(body, steps);
    } else if (words[0] == "for" && words.size() > 3 && words[2] == "in") {
        for (const std::string& value : valuesOf(std::span(words).subspan(3)))
            writeOut(with(body, "$" + words[1], value), steps);
    } else {
        fail(head.place + ": a block begins with \"repeat 3\" or \"for job in 0..13\"");
    }
}

Lines included(const Words& words) {
    Lines lines = read("tests/scenarios/" + words.at(1) + ".steps");
    for (std::size_t i = 2; i < words.size(); ++i) lines = with(lines, fmt::format("${}", i - 1), words[i]);
    return lines;
}

void writeOut(const Lines& lines, Lines& steps) {
    for (auto line = lines.begin(); line != lines.end(); ++line) {
        if (beginsBlock(*line)) {
            const auto head = std::exchange(line, endOfBlock(line, lines.end()));
            writeOutBlock(*head, {head + 1, line}, steps);
        } else if (line->words[0] == "do") {
            writeOut(included(line->words), steps);
        } else {
            steps.push_back(*line);
        }
    }
}

}  // namespace

std::vector<ScriptLine> readScript(const std::filesystem::path& file) {
    Lines steps;
    writeOut(read(file), steps);
    return steps;
}
