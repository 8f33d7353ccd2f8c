#include "pets/BirdLooks.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/DateWords.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "engine/base/BuildSettings.h"
#include "engine/base/Format.h"
#include "home/info/InfoControll.h"
#include "hub/ControllCenter.h"
#include "quests/GuideBubbles.h"
#include "quests/festivals/Festivals.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/dialogs/TrsBG.h"
#include "world/player/isBird_Action.h"

namespace {

std::string waitsUnder(int word) { return format(T::S2(69), T::W(word)); }  // “You get it under "{0}".”

struct Source {
    std::vector<int> looks;
    std::string (*hint)();
};
const Source sources[]{
    {{13, 52}, [] { return waitsUnder(174); }},  // “Notice Board”
    {{14, 45}, [] { return T::S2(68); }},        // “A special gift. Keep your eyes open!”
    {{16}, [] { return T::S(buildSetting("storePage").empty() ? 290 : 625); }},  // “Not given out at present.” “A...”
    {{20, 21, 22, 23, 24, 25, 26, 38}, [] { return waitsUnder(542); }},          // “Ending Sets”
    {{39}, [] { return waitsUnder(574); }},                                      // “Creature Collection”
};

Choices allLooks(int) {
    Choices looks;
    for (int look = 0; look < birdLookCount; ++look)
        looks.push_back({.id = look, .look = birdCell(look), .picked = look == saved().Characterdata.Cos_isBird});
    return looks;
}

bool isOwned(const Choice& choice) {
    if (contains(saved().Characterdata.Cos_GetBird, choice.id)) return true;
    tell(labelled(T::birdName(choice.id), howToGetBirdLook(choice.id)));
    return false;
}

bool wear(const Choices& picked) {
    change(saved().Characterdata).Cos_isBird = picked.front().id;
    hub().Player_Bird->BirdCosSetting(true);
    hub().guides->BirdImgSetting();
    if (hub()._trsBG->object().shown() && hub().Info) hub().Info->BirdImgSetting();
    return true;
}

}  // namespace

std::string birdLookText(int look) { return format(T::W(1613), T::birdName(look)); }  // “Bird look "{0}"”

// The first twelve are those of the months. Some looks nothing gives at present.
std::string howToGetBirdLook(int look) {
    // “Play for 50 hours in {num}.”
    if (look >= 1 && look <= 12) return fill(T::S(289), {{"num", monthInSentence(look)}});
    // “A present from the event "{0}"”
    if (const Festival* festival = festivalThatGives(look)) return format(T::S2(1603), T::byKey(festival->title));
    for (const auto& [looks, hint] : sources)
        if (contains(looks, look)) return hint();
    return T::S(290);  // “Not given out at present.”
}

void addBirdChooser(GetPanel& chooser) {
    chooser.kinds.add(ChooserKind::BirdLook, {.title = 135, .list = allLooks, .ok = wear, .mayPick = isOwned});
}
