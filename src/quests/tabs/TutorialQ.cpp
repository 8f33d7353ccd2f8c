#include "quests/tabs/TutorialQ.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "hub/ControllCenter.h"
#include "hub/hud/NeedBars.h"
#include "quests/FirstSteps.h"

namespace {

struct Step {
    int target, icon;
    const char* sentence;
    CellLook::Frame picture;
    int what = 0, need = 0;               // words for the sentence
    float NeedBars::* maximum = nullptr;  // of a need: it stands for the count
    int hearts = 0;                       // of a costume that raises it so far
};

constexpr CellLook::Frame emblem(int number) { return {"HouseIconSprite", number}; }

constexpr int exam = 106, dressUp = 94, petDressUp = 95;
constexpr Step studies[]{{10, exam, "S1128", emblem(16)},             // “Do Self-Study under Skill-Up.”
                         {150, exam, "S1129", emblem(14), 49},        // “Spend hours in {class} class.”
                         {150, exam, "S1129", emblem(14), 50},        // “Spend hours in {class} class.”
                         {150, exam, "S1129", emblem(14), 51},        // “Spend hours in {class} class.”
                         {150, exam, "S1129", emblem(14), 52},        // “Spend hours in {class} class.”
                         {3, exam, "S1130", emblem(50)}};             // “Get {num0} report cards with an A+ or better.”
constexpr Step skills[]{{50, Icon::Study, "S2:1918", emblem(162)},    // “Study at the Study Café (Skill-Up ▶...”
                        {50, Icon::Fitness, "S2:1919", emblem(157)},  // “Work out at the Gym (Main Street).”
                        {200, Icon::Cooking, "S1132", emblem(15), 323},   // “Raise {skill} at work.”
                        {200, Icon::Cleaning, "S1132", emblem(15), 324},  // “Raise {skill} at work.”
                        {200, Icon::Talking, "S1132", emblem(15), 325}};  // “Raise {skill} at work.”
constexpr Step love[]{{1, Icon::HappyFace, "S1133", emblem(20)},          // “Answer a friend's message.”
                      {50, Icon::HappyFace, "S1134", emblem(17)},  // “Send gifts from a level 3 home (Phone ▶...”
                      {1, Icon::HappyFace, "S1135", {"ItemSprite", Item::StarRing}}};  // “Offer a friend a ring...”
constexpr Step potions[]{{10, Icon::Flask, "S1136", emblem(23)},   // “Tickle Mushlings in their cave (Main Street ▶...”
                         {20, Icon::Flask, "S1137", emblem(151)},  // “Brew potions (Phone ▶ Potions).”
                         {100, Icon::Flask, "S1138", emblem(7)}};  // “Drink potions (Bag ▶ Items).”
constexpr Step enhancing[]{{10, dressUp, "S2:1910", emblem(27)},   // “Add {num0} hearts to hair you're not wearing...”
                           {10, dressUp, "S2:1911", emblem(27)},   // “Add {num0} hearts to clothes you're not...”
                           {10, dressUp, "S2:1912", emblem(27)},   // “Add {num0} hearts to accessories you're not...”
                           {5, petDressUp, "S2:1913", emblem(28)},  // “Add {num0} hearts to pet accessories nobody...”
                           // “Raise your maximum {stat} to {num0}: wear hair with {num1} hearts.”
                           {120, Icon::Fullness, "S2:1914", emblem(27), 0, 0, &NeedBars::isHungryMAX, 20},
                           // “Raise your maximum {stat} to {num0}: wear clothes with {num1} hearts.”
                           {120, Icon::Fun, "S2:1915", emblem(27), 0, 1, &NeedBars::isFunMAX, 20},
                           // “Raise your maximum {stat} to {num0}: wear an accessory with {num1} hearts.”
                           {120, Icon::Hygiene, "S2:1916", emblem(27), 0, 2, &NeedBars::isCleanMAX, 20},
                           // “Raise your maximum {stat} to {num0}: put an accessory with {num1} hearts on a pet in...”
                           {1010, Icon::Energy, "S2:1917", emblem(28), 0, 35, &NeedBars::isEnergyMAX, 10}};

struct Chain {
    int title;
    std::span<const Step> steps;
    int QuestData::* step;
    int QuestData::* count;
    int gems = 10;

    int at() const { return saved().Questdata.*step; }
    bool open() const { return at() < std::ssize(steps); }
    Progress progress() const {
        const Step& now = steps[at()];
        const double done = now.maximum ? std::floor((*hub().needs).*now.maximum) : saved().Questdata.*count;
        return {done, static_cast<double>(now.target), "", {{"IconSprite", now.icon}}};
    }
};
constexpr Chain chains[]{
    {1124, studies, &QuestData::TutoQuest_0_Step, &QuestData::TutoQuest_0_EX},
    {1125, skills, &QuestData::TutoQuest_1_Step, &QuestData::TutoQuest_1_EX},
    {1126, love, &QuestData::TutoQuest_2_Step, &QuestData::TutoQuest_2_EX},
    {1127, potions, &QuestData::TutoQuest_3_Step, &QuestData::TutoQuest_3_EX},
    {1139, enhancing, &QuestData::TutoQuest_4_Step, &QuestData::TutoQuest_4_EX, 300},
};

void takeStep(const Chain& chain) {
    QuestData& quests = change(saved().Questdata);
    quests.*chain.count = 0;
    ++(quests.*chain.step);
    give({Reward::gems(chain.gems)});
}

std::string sentenceOf(const Step& step) {
    const std::string what = T::W(step.what), need = T::W(step.need);
    return fill(T::byKey(step.sentence),
                {{"class", what}, {"skill", what}, {"stat", need}, {"num0", step.target}, {"num1", step.hearts}});
}

QuestCard cardOf(const Chain& chain) {
    const Step& step = chain.steps[chain.at()];
    return {.picture = {{step.picture}},
            .title = format("[{0}/{1}] {2}", chain.at() + 1, chain.steps.size(), T::S(chain.title)),
            .note = sentenceOf(step),
            .progress = chain.progress(),
            .state = stateOf(chain.progress()),
            .label = std::to_string(chain.gems),
            .gems = true,
            .claim = [&chain](Object&) { takeStep(chain); }};
}

}  // namespace

// The tap games can cost points.
void countFirstStep(FirstStep which, int amount) {
    const Chain& chain = chains[which.chain];
    if (!chain.open() || chain.at() != which.step) return;
    int& count = change(saved().Questdata).*chain.count;
    count = std::max(count + amount, 0);
}

QuestCards firstStepCards() {
    QuestCards cards;
    for (const Chain& chain : chains)
        if (chain.open()) cards.push_back(cardOf(chain));
    return cards;
}

bool firstStepWaits() {
    return std::ranges::any_of(chains, [](const Chain& chain) { return chain.open() && chain.progress().reached(); });
}

bool firstStepsDone() { return std::ranges::none_of(chains, &Chain::open); }
