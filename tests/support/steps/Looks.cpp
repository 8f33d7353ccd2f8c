// see look Player clothes 12    what a figure in the world or in a panel wears: hair, clothes or accessory
#include <fmt/format.h>

#include "Screen.h"
#include "Step.h"
#include "figures/PersonFigure.h"
#include "ui/portraits/isMeState.h"

namespace {

void seeLook(Player&, const Words& words) {
    Object& figure = findShown(words[0]);
    const auto* inPanel = figure.component<isMeState>();
    const Look& look = inPanel ? inPanel->worn() : figure.get<PersonFigure>().worn();
    const int worn = words[1] == "hair" ? look.hair : words[1] == "clothes" ? look.clothes : look.accessory;
    if (worn != whole(words[2])) fail(fmt::format("it is {}", worn));
}

const Step step{"see look", 3, seeLook};

}  // namespace
