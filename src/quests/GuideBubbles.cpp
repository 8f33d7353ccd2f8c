#include "quests/GuideBubbles.h"

#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "life/activities/SelectControll.h"
#include "phone/Messages.h"
#include "ui/dialogs/TalkNotice.h"

namespace {

std::string forTheNextHome(int sentence) { return fill(T::S(sentence), {{"num", saved().FurData.HouseLV + 2}}); }

std::string furnitureOrMove() {
    const FurnitureData& home = saved().FurData;
    const std::pair<int, int> basics[]{
        {1, home.Fur_isBasin}, {2, home.Fur_isDesk}, {4, home.Fur_isToilet}, {7, home.Fur_isBed}};
    for (auto [kind, rank] : basics)
        if (rank < furnitureCap(kind, home.HouseLV)) return forTheNextHome(209);
    return T::S(210);
}

std::string wantedDish(int sentence) {
    const auto& dish = TextSetting::FoodInfo.at(hub().SC_->meal.food);
    return fill(T::S(sentence), {{"food", dish.Lang[TextSetting::Langint]}});
}

std::string heartsUsed(int sentence) { return format("{0} ({1}/4)", T::S(sentence), saved().Tutodata.Tuto_SpecUpEX); }

std::string somebody(int sentence) { return fill(T::S(sentence), {{"name", hub().messages->GetNPCName(7)}}); }

enum Look { Plain, Urgent, Eerie };

struct Guide {
    int sentence;
    Look look = Plain;
    std::string (*line)(int sentence) = T::S;
};
const Guide guides[]{
    {0, Plain, [](int) { return furnitureOrMove(); }},
    {211},
    {213},
    {214},
    {209, Plain, forTheNextHome},
    {281},
    {303},
    {304},
    {305},
    {306},
    {311},
    {337},
    {338, Plain, wantedDish},
    {345, Plain, heartsUsed},
    {355, Urgent},
    {524},
    {552, Eerie},
    {553},
    {569, Urgent},
    {754, Urgent},
    {918},
    {919},
    {920, Plain, somebody},
};

constexpr int zombieComes = 16, zombie = 30;

void fillBubble(TalkNotice& bubble, int number) {
    const Guide& guide = guides[number];
    bubble.object().get<Box>().wear("urgent", guide.look == Urgent);
    bubble.object().get<Box>().wear("eerie", guide.look == Eerie);
    bubble.FirstSetting(number == zombieComes ? Bubble::AtHome : Bubble::Bird, zombie, guide.line(guide.sentence));
}

}  // namespace

void GuideBubbles::QuestSetting(int guide, int place) {
    auto& [bubble, shown] = places.at(place);
    if (!bubble) bubble = templates().create("ui/talk-notice", *layer("hud").find("GuideBubbles")).get<TalkNotice>();
    shown = guide;
    fillBubble(*bubble, guide);
    bubble->object().toBack();
    bubble->object().show();
}

void GuideBubbles::hide(int place) {
    if (places.at(place).bubble) places[place].bubble->object().hide();
}

void GuideBubbles::BirdImgSetting() {
    for (auto& [bubble, guide] : places)
        if (bubble) fillBubble(*bubble, guide);
}
