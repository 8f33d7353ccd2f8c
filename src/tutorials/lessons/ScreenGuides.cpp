#include "tutorials/lessons/ScreenGuides.h"

#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Object.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "home/bag/NewCosInven.h"
#include "home/info/InfoControll.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/hud/Popups.h"
#include "life/Skills.h"
#include "quests/QuestControll.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/Line.h"
#include "ui/scenes/Stage.h"

namespace {

struct Hint {
    int guide, line;
    const char* family = nullptr;  // of its picture; without one there is no hint from here on
    int picture = 0;
    int word = 0;
    const char* colour = "Yellow";
    void (*turn)() = [] {};
};

template <int page>
void turnInfo() {
    if (hub().Info) hub().Info->MenuSetting(page);
}
template <int page>
void turnQuests() {
    hub().Quest_->Btn_Menu(page);
}

constexpr int outfits = 26, info = 27, selfImprovement = 28, quests = 29, firstLove = 64;  // codes of talks
constexpr int craze = -1;  // the picture of what the player is crazy about

constexpr Hint hints[]{
    {outfits, 0, "IconSprite", 7, 88, "OrangeYellow"},
    {outfits, 2, "IconSprite", 57, 93, "Pink"},
    {outfits, 3, "IconSprite", 26, 89, "LightGray"},
    {outfits, 4, "IconSprite", 57, 93, "Pink"},
    {outfits, 6, "IconSprite", 83, 91, "CBlue"},
    {info, 0, "TalkBoxSprite", 4, 30},
    {info, 1, "IconSprite", craze, 364},
    {info, 3, "TalkBoxSprite", 5, 151, "Yellow", turnInfo<1>},
    {info, 5, "TalkBoxSprite", 6, 285, "Yellow", turnInfo<0>},
    {info, 7, "TalkBoxSprite", 7, 370, "Yellow", turnInfo<2>},
    {selfImprovement, 1, "IconSprite", 106, 233},
    {selfImprovement, 2, "IconSprite", 125, 234},
    {selfImprovement, 3, "IconSprite", 99, 317},
    {selfImprovement, 4},
    {quests, 1, "IconSprite", 57, 682},
    {quests, 2, "IconSprite", 78, 683, "Yellow", turnQuests<1>},
    {quests, 5, "IconSprite", 68, 294, "Yellow", turnQuests<2>},
    {.guide = quests, .line = 7, .turn = turnQuests<0>},
};

// The lines may name what the player is crazy about.
void explain(int guide, int firstLine, int lastLine) {
    const std::string crazyAbout = skillName(saved().Characterdata.Me_Myboom);
    CStringAni::Lines lines = sentences(firstLine, lastLine);
    for (std::string& line : lines) line = format(line, crazyAbout);
    hub().CString_->CstringTextSetting_Tuto(std::move(lines), guide);
}

}  // namespace

bool explainScreen(Event event, int number) {
    constexpr int sweetheartsCard = 112;
    const TutorialData& seen = saved().Tutodata;
    if (event == Event::InventoryOpened && number == NewCosInven::CostumePanel && !seen.ShortTuto_Cos)
        explain(outfits, 395,  // “Here's everything you can wear. Pick a piece and tap Wear!”
                401);          // “Some hair comes in other colours. Try it out!”
    if (event == Event::InfoOpened && !seen.ShortTuto_Info)
        explain(info, 402,  // “This page is all about you.”
                409);       // “And here's everything else, even your club. Quite a lot, isn't it?”
    if (event == Event::QuestsOpened && !seen.ShortTuto_Quest)
        explain(quests, 414,  // “Here's your quest window!”
                421);         // “That's all. Let's start with today's quests!”
    if (event == Event::CardsClosed && number == sweetheartsCard && !seen.ShortTuto_FirstLov)
        explain(firstLove, 797,  // “Congratulations, you two are a couple!”
                803);            // “See all four, and a happy ending may be waiting.”
    return false;
}

// Whoever leaves in the middle hears it again.
void addScreenGuides(Stage& stage) {
    constexpr std::pair<int, bool TutorialData::*> guides[]{{outfits, &TutorialData::ShortTuto_Cos},
                                                            {info, &TutorialData::ShortTuto_Info},
                                                            {selfImprovement, &TutorialData::ShortTuto_Specup},
                                                            {quests, &TutorialData::ShortTuto_Quest},
                                                            {firstLove, &TutorialData::ShortTuto_FirstLov}};
    for (const auto& [code, seen] : guides) stage.after(code, [seen] { change(saved().Tutodata).*seen = true; });
}

void showHint(Object& button, int guide, int line) {
    if (line == 0) {
        button.hide();
        const bool explainsWindow = std::ranges::count(hints, guide, &Hint::guide) > 0;
        button.parent()->get<Box>().wear("guide", explainsWindow);
        hub().popups->clearFoot(explainsWindow);
    }
    const auto hint = std::ranges::find_if(hints, [&](auto& one) { return one.guide == guide && one.line == line; });
    if (hint == std::end(hints)) return;
    hint->turn();
    button.setShown(hint->family);
    if (!hint->family) return;
    button.get<Box>().setColour(hint->colour);
    const int picture = hint->picture == craze ? num_myboom.at(saved().Characterdata.Me_Myboom) : hint->picture;
    button.find("Img_TutoIcon")->get<Image>().show(hint->family, picture);
    button.find("text_TutoBtn")->get<Text>().set(T::W(hint->word));
}
