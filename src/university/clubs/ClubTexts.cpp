#include "university/clubs/ClubTexts.h"

#include <array>

#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "hub/floor/Things.h"

namespace {

std::string fiveWordsFrom(int first) {
    std::vector<std::string> words;
    for (int word = first; word < first + 5; ++word) words.push_back(T::W(word));
    return "\n" + inBrackets(listed(words));
}

}  // namespace

std::string clubName(int club) { return T::W(std::array{412, 499, 500, 501, 502, 503, 504}.at(club)); }

std::string clubPerks(int club) {
    switch (club) {
        case Club::Alchemy:
            return T::S(742) + "\n" + T::S(743);
        case Club::Pets:
            return T::S(744);
        case Club::Mystery:
            return T::S(745);
        case Club::Skill:
            return T::S(746) + fiveWordsFrom(323);
        case Club::Screen:
            return T::S(747) + fiveWordsFrom(365);
        case Club::Stocks:
            return T::S(748);
        case Club::Busking:
            return T::S(749) + "\n" + T::S(1078);
        default:
            return "";
    }
}
