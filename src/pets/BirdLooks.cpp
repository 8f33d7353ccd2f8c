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

std::string from(const std::string& occasion) { return format(T::S2(69), occasion); }

struct Source {
    std::vector<int> looks;
    std::string (*hint)();
};
const Source sources[]{
    {{13, 52}, [] { return from(T::W(174)); }},
    {{14, 45}, [] { return T::S2(68); }},
    {{16}, [] { return buildSetting("storePage").empty() ? T::S(290) : from(T::S(625)); }},
    {{20, 21, 22, 23, 24, 25, 26, 38}, [] { return from(T::W(542)); }},
    {{39}, [] { return from(T::W(574)); }},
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

// The first twelve are those of the months. Some looks nothing gives at present.
std::string howToGetBirdLook(int look) {
    if (look >= 1 && look <= 12) return fill(T::S(289), {{"num", monthInSentence(look)}});
    if (const Festival* festival = festivalThatGives(look)) return from(festival->name());
    for (const auto& [looks, hint] : sources)
        if (contains(looks, look)) return hint();
    return T::S(290);
}

void addBirdChooser(GetPanel& chooser) {
    chooser.kinds.add(ChooserKind::BirdLook, {.title = 135, .list = allLooks, .ok = wear, .mayPick = isOwned});
}
