#include "figures/drawings/PosedFigures.h"

#include <istream>
#include <stdexcept>

#include "data/texts/Csv.h"
#include "figures/drawings/PeoplePictures.h"

namespace {

template <class Value>
Value next(std::istream& words) {
    if (Value value; words >> value) return value;
    throw std::invalid_argument("a figure's words end too soon");
}

template <class Value>
Value named(const std::map<std::string, Value>& all, const std::string& word) {
    if (auto found = all.find(word); found != all.end()) return found->second;
    throw std::invalid_argument("no figure knows the word " + word);
}

const std::map<std::string, Look>& cast() {
    static const auto looks = [] {
        std::map<std::string, Look> looks;
        for (auto& row : csvRows("assets/art/catalogue/people/cast.csv"))
            looks[row[0]] = {std::stoi(row[1]), std::stoi(row[2]), std::stoi(row[3]), std::stoi(row[4])};
        return looks;
    }();
    return looks;
}

}  // namespace

Drawing posedPerson(std::istream& words) {
    Look look = named(cast(), next<std::string>(words));
    Pose pose;
    const std::map<std::string, int*> numbers{
        {"hair", &look.hair}, {"clothes", &look.clothes}, {"accessory", &look.accessory}, {"face", &pose.face}};
    for (std::string word; words >> word;) {
        if (word == "pose") pose = people().poses().at(next<size_t>(words));
        else if (word == "left" || word == "right")
            pose.arms[word == "right"] = {next<float>(words), next<float>(words)};
        else *named(numbers, word) = next<int>(words);
    }
    return people().person(look, pose);
}

Drawing posedPet(std::istream& words) {
    PetLook look;
    int frame = 0;
    const std::map<std::string, int*> numbers{
        {"head", &look.head}, {"body", &look.body},           {"leg", &look.leg}, {"wing", &look.wing},
        {"tail", &look.tail}, {"accessory", &look.accessory}, {"pose", &frame}};
    for (std::string word; words >> word;) *named(numbers, word) = next<int>(words);
    return pets().pet(look, pets().poses().at(frame));
}
