#include "ui/scenes/Line.h"

#include "data/texts/T.h"

Line::Line(int sentence) : words(T::S(sentence)) {}

Line loudly(const Line& line, int size) { return "<size=" + std::to_string(size) + ">" + line.words + "</size>"; }

std::vector<std::string> sentences(int first, int last) {
    std::vector<std::string> lines;
    for (int sentence = first; sentence <= last; ++sentence) lines.push_back(T::S(sentence));
    return lines;
}
