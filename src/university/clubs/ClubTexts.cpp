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

std::string clubName(int club) {
    return T::W(std::array{412, 499, 500,  // “Alchemy Club” “Pet Club” “Mystery Club”
                           501,            // “Skill Club”
                           502,            // “Screen Club”
                           503,            // “Stock Club”
                           504}            // “Busking Club”
                    .at(club));
}

std::string clubPerks(int club) {
    switch (club) {
        case Club::Alchemy:
            return T::S(742) + "\n" + T::S(743);  // “Ingredients sell for three times the price.” “The travelling...”
        case Club::Pets:
            return T::S(744);  // “Adopt a free pet every hour.”
        case Club::Mystery:
            return T::S(745);  // “The forest caves open again after 5 minutes instead of 15.”
        case Club::Skill:
            return T::S(746) + fiveWordsFrom(323);  // “Training any skill brings 1 more point.”
        case Club::Screen:
            return T::S(747) + fiveWordsFrom(365);  // “Every phone pastime brings 1 more point.”
        case Club::Stocks:
            return T::S(748);  // “Play the stock market at the end of every month.”
        case Club::Busking:
            return T::S(749) + "\n" + T::S(1078);  // “Play in the street and collect applause.” “Comes with your...”
        default:
            return "";
    }
}
