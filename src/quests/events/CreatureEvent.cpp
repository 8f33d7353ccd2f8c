#include "quests/events/CreatureEvent.h"

#include "data/save/DataManager.h"
#include "data/tables/Creatures.h"
#include "data/tables/Year.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Random.h"
#include "engine/base/Split.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Countdown.h"
#include "hub/floor/Places.h"
#include "hub/floor/Sounds.h"
#include "phone/PhoneControll.h"
#include "quests/QuestControll.h"
#include "quests/cards/QuestRow.h"
#include "quests/events/EventParts.h"

namespace {

struct Page {
    const char *title, *text;
    int QuestData::* counter = nullptr;
    int goal = 0;
    std::optional<PlaceId> outing = {};
};
constexpr Page pages[]{
    {"S1164", "S1163", &QuestData::Event_CreatrueEx_1, 300},  // “Happy New Year!” “After work or class a New...”
    {.title = "S1168", .text = "S1169", .outing = PlaceId::ChickRoad},  // “Egg Hunt” “The hens on the Chick Road...”
    {"S175", "S176", &QuestData::Event_CreatrueEx_3, 500},    // “Spring Sleepiness” “Everybody dozes off in spring....”
    {"S2:22", "S2:23", &QuestData::Event_CreatrueEx_4, 500},  // “Blossom Bunnies” “After work or class, blossom...”
    {.title = "S2:34", .text = "S2:35", .outing = PlaceId::ChickRoad},  // “A Day in the Country” “Shake the trees...”
    {"W633", "S2:45"},  // “Water Me!” “Water me and watch me grow. My soil dries overnight. A present waits at the...”
    {"S178", "S179", &QuestData::Event_CreatrueEx, 2000, PlaceId::JellyLanding},  // “Jelly Invasion” “A UFO has...”
    {"S333", "S334"},  // “Alpaca Summer” “Alpacas keep turning up. Put matching ones together and a rare friend...”
    {"S169", "S170", &QuestData::Event_CreatrueEx_9, 500},     // “Ghosts on Rent Day” “Little ghosts float about on...”
    {"S168", "S168"},                                          // “Little Hamster”
    {"S188", "S187", &QuestData::Event_CreatrueEx_11, 500},    // “Nests in Class” “Somebody left nests all over the...”
    {"S1150", "S1151", &QuestData::Event_CreatrueEx_12, 300},  // “Santa at the Bed” “After work or class a little...”
};

std::vector<int> prizesOf(int month) {
    if (month == Month::January) return {Item::LuckyMagpie, Item::LuckyTiger};
    return {DecoItemMonthNum[month - 1]};
}

std::string bracketsInRed(const std::string& text) {
    std::string marked;
    for (char letter : text)
        marked += letter == '[' ? "<color=#FF0000>[" : letter == ']' ? "]</color>" : std::string{letter};
    return marked;
}

void goOut(PlaceId place) {
    sfx(Sfx::Click);
    startTimer(Timer::AlienHunt);
    hub().Quest_->close();
    travelTo(place);
}

void Btn_AlpacaGo() {
    hub().Quest_->close();
    hub().PC_->btn_GoApp(PhoneApp::AlpacaBoard);
}

}  // namespace

void CreatureEvent::bind(Binder& b) {
    b("text_title", text_title);
    b("text_Expl", text_Expl);
    b("ImgList", picture);
    b("Goal", goal);
    b("Btn_Lock", Btn_Lock);
    b("Btn_AlpacaGo", toAlpacas, Btn_AlpacaGo);
    Btn_Lock->setReadyText("W149");  // “Go”
    goal->onClaimed = [this] { showGoal(); };
}

void CreatureEvent::shown() {
    month = realMonth();
    const Page& page = pages[month - 1];
    picture->show("ImgList", month - 1);
    text_title->set(monthTitle(month, T::byKey(page.title)));
    text_Expl->set(bracketsInRed(T::byKey(page.text)));
    toAlpacas->setShown(month == Month::August);
    Btn_Lock->object().setShown(page.outing.has_value());
    if (page.outing) Btn_Lock->follow(Timer::AlienHunt, [place = *page.outing] { goOut(place); });
    goal->object().setShown(page.counter != nullptr);
    if (page.counter) showGoal();
}

void CreatureEvent::showGoal() {
    const Page& page = pages[month - 1];
    const Progress caught{static_cast<double>(saved().Questdata.*page.counter), static_cast<double>(page.goal)};
    QuestCard card{.progress = caught, .state = stateOf(caught), .label = T::W(154)};  // “Get”
    std::vector<std::string> names;
    for (int prize : prizesOf(month)) {
        card.picture.frames.push_back({"ItemSprite", prize});
        names.push_back(TextSetting::Txt_Item_Lang.at(prize));
    }
    card.title = joined(names, " / ");
    card.claim = [&page, prizes = prizesOf(month)](Object&) {
        change(saved().Questdata).*page.counter -= page.goal;
        give({Reward::item(dice().oneOf(prizes))});
    };
    goal->show(card);
}
