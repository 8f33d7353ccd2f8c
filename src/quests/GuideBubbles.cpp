#include "quests/GuideBubbles.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "home/RoomControll.h"
#include "home/furniture/Furniture.h"
#include "hub/ControllCenter.h"
#include "life/activities/SelectControll.h"
#include "phone/messages/Messages.h"
#include "ui/dialogs/TalkNotice.h"
#include "world/travel/MapManager.h"

namespace {

std::string forTheNextHome(int sentence) { return fill(T::S(sentence), {{"num", saved().FurData.HouseLV + 2}}); }

std::string furnitureOrMove() {
    return std::ranges::all_of(basicFurniture, furnitureAtCap) ? T::S(210) : forTheNextHome(209);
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

constexpr int fillTheBowl = 7, zombieComes = 16, zombie = 30;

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
    if (guide == fillTheBowl && hub().MM->NowRoom_) hub().MM->NowRoom_->pointAtBowl(true);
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
