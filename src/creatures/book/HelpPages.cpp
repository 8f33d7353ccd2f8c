#include "creatures/book/HelpPages.h"

#include "creatures/Rarity.h"
#include "data/texts/T.h"
#include "economy/cells/Cells.h"
#include "engine/base/Format.h"
#include "engine/base/Split.h"

namespace {

constexpr int needWords[]{0, 1, 2, 35};

std::string lines(std::initializer_list<int> sentences) {
    std::vector<std::string> text;
    for (const int sentence : sentences) text.push_back(T::S(sentence));
    return joined(text, "\n");
}

HelpPage costumePage(int word, const char* picture, int need, const std::string& whatCounts) {
    return {word, picture,
            format("{0}\n{1}\n{2}", T::S(780),  // “Each time you enhance one, it gains a heart.”
                                                // “Each {heart} adds 1 to your maximum {stat}.”
                   fill(T::S(781), {{"heart", heart(need)}, {"stat", T::W(needWords[need])}}), whatCounts)};
}

std::string aboutFood() {
    std::string text = T::S(782);  // “A meal fills the needs its hearts stand for:”
    for (int need = 0; const int word : needWords) {
        text += (need == 0 ? "\n" : " ") + heart(need) + T::W(word);
        ++need;
    }
    return text;
}

}  // namespace

std::vector<HelpPage> helpPages() {
    return {costumePage(168, "icons/ribbon-bow", 0, T::S(793)),         // “Hair” “Only what is being worn counts.”
            costumePage(169, "icons/dress: cloth leaf", 1, T::S(793)),  // “Clothes” “Only what is being worn counts.”
            costumePage(176, "icons/top-hat", 2, T::S(793)),            // “Accessory” “Only what is being worn counts.”
            {28, "icons/fullness", aboutFood()},
            {29, "icons/bag", lines({783, 784, 785, 786, 794})},
            {433, "icons/alpaca", lines({787, 788, 789, 790})},
            costumePage(516, "icons/collar", 3,  // “Pet Accessory”
                        T::S2(2100)),            // “Only what pets in your groups wear counts.”
            {80, "icons/again", lines({804, 805}) + "\n\n" + T::S(806)},  // “A new start, a new ending!”
            {264, "icons/chat-heart",
             // “Hearts can also be lost. Be kind!”
             format("{0}\n\n<size=7>{1}</size>", lines({807, 808, 809, 810, 811, 855}), T::S(812))},
            {483, "icons/heart-red", lines({813, 814, 815, 816, 817, 818, 819})}};
}

// The rarities are measured by the commonest.
std::string aboutRarities() {
    std::string text = format("*{0}\n*{1}\n*{2}\n", T::S(674),  // “Attack grows with rarity and with every copy.”
                              T::S(675),                        // “Find the same creature again and its rank goes up.”
                              T::S(676));                       // “Strong creatures shine in the arena.”
    for (const Rarity& rarity : rarities())
        // “Attack”
        text += format("\n[{0}] {1} {2:n0}", T::W(rarity.word), T::W(417), rarity.attack / rarities().front().attack);
    return text;
}
