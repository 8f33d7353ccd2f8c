#include "quests/GuideBubbles.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "home/furniture/Furniture.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "hub/hud/Popups.h"
#include "life/activities/SelectControll.h"
#include "phone/messages/Messages.h"
#include "ui/dialogs/TalkNotice.h"

namespace {

std::string forTheNextHome(int sentence) { return fill(T::S(sentence), {{"num", saved().FurData.HouseLV + 2}}); }

std::string furnitureOrMove(int sentence) {
    // “All upgraded. Time to move! Phone ▶ Real Estate”
    return std::ranges::all_of(basicFurniture, furnitureAtCap) ? T::S(210) : forTheNextHome(sentence);
}

// “A pet is waiting for you! Phone ▶ Pet Shop”
std::string toAPet(int sentence) { return T::S(PetList::PetDataDic.empty() ? 211 : sentence); }

std::string wantedDish(int sentence) { return fill(T::S(sentence), {{"food", foodName(hub().SC_->meal.food)}}); }

std::string heartsUsed(int sentence) { return format("{0} ({1}/4)", T::S(sentence), saved().Tutodata.Tuto_SpecUpEX); }

std::string aboutTimo(int sentence) {
    return fill(T::S(sentence), {{"name", hub().messages->GetNPCName(Friend::Timo)}});
}

enum Tone { Plain, Urgent, Eerie };

struct Wording {
    Topic topic;
    int sentence;
    Tone tone = Plain;
    std::string (*line)(int sentence) = T::S;
};

// In the order of Advice
const Wording wordings[]{
    {Topic::HomeAndPets, 209, Plain, furnitureOrMove},
    {Topic::HomeAndPets, 211},
    {Topic::Bills, 213},
    {Topic::Other, 214},
    {Topic::HomeAndPets, 209, Plain, forTheNextHome},
    {Topic::Bills, 281},
    {Topic::HomeAndPets, 303, Plain, toAPet},
    {Topic::HomeAndPets, 304},
    {Topic::HomeAndPets, 305},
    {Topic::HomeAndPets, 306, Plain, toAPet},
    {Topic::Mornings, 311},
    {Topic::Mornings, 337},
    {Topic::Mornings, 338, Plain, wantedDish},
    {Topic::Mornings, 345, Plain, heartsUsed},
    {Topic::Sleep, 355, Urgent},
    {Topic::Quests, 524},
    {Topic::Zombie, 552, Eerie},
    {Topic::Blaster, 553},
    {Topic::PetFood, 569, Urgent},
    {Topic::Club, 754, Urgent},
    {Topic::Love, 918},
    {Topic::Love, 919},
    {Topic::Love, 920, Plain, aboutTimo},
};
static_assert(std::size(wordings) == static_cast<std::size_t>(Advice::GreetTimo) + 1);

const Wording& wordingOf(Advice advice) { return wordings[static_cast<int>(advice)]; }

void fillBubble(TalkNotice& bubble, Advice advice) {
    constexpr int zombiesFace = 30;
    const Wording& wording = wordingOf(advice);
    bubble.object().get<Box>().wear("advice");
    bubble.object().get<Box>().wear("urgent", wording.tone == Urgent);
    bubble.object().get<Box>().wear("eerie", wording.tone == Eerie);
    bubble.FirstSetting(advice == Advice::ZombieComes ? Bubble::AtHome : Bubble::Bird, zombiesFace,
                        wording.line(wording.sentence));
}

}  // namespace

void GuideBubbles::QuestSetting(Advice advice) {
    Shown& own = bubbles[wordingOf(advice).topic];
    if (!own.bubble)
        own.bubble = templates().create("ui/talk-notice", *layer("hud").find("GuideBubbles")).get<TalkNotice>();
    if (own.given == 0 || own.advice != advice) own.given = ++given;
    own.advice = advice;
    fillBubble(*own.bubble, advice);
    makeRoom();
}

void GuideBubbles::hide(Topic topic) {
    if (!holds(topic)) return;
    bubbles[topic].given = 0;
    makeRoom();
}

void GuideBubbles::tick() {
    const int free = std::max(belowTheRoom - hub().popups->passingBy(), 0);
    const bool exam = hub().UI_Bot_iconExam->shownSelf();
    const bool asBefore = free == lines && exam == examDue;
    lines = free;
    examDue = exam;
    if (!asBefore) makeRoom();
    if (const bool none = PetList::PetDataDic.empty(); none != std::exchange(petless, none)) BirdImgSetting();
}

// Before an exam the buttons of which they speak are away.
void GuideBubbles::makeRoom() {
    std::vector<const Shown*> waiting;
    for (const auto& [topic, one] : bubbles) {
        if (one.given > 0 && !(examDue && wordingOf(one.advice).tone == Plain)) waiting.push_back(&one);
        else one.bubble->object().hide();
    }
    std::ranges::sort(waiting, {},
                      [](const Shown* one) { return std::pair(wordingOf(one->advice).tone == Plain, -one->given); });
    for (int i = 0; i < std::ssize(waiting); ++i) {
        Object& line = waiting[i]->bubble->object();
        line.toFront();
        line.setShown(i < lines);
    }
}

void GuideBubbles::BirdImgSetting() {
    for (auto& [topic, shown] : bubbles) fillBubble(*shown.bubble, shown.advice);
}
