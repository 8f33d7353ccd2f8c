// The boxes for talk grow with their words, so what must be watched is how far.

#include "GameTest.h"
#include "data/texts/Families.h"
#include "data/texts/T.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "ui/scenes/CStringAni.h"
#include "university/clubs/SmallTalkManager.h"

#include <regex>

namespace {

using TS = TextSetting;

// Runs each test once per language. The limits are measured in the same box with plain letters,
// not written down as numbers, so they follow a change of font or layout.
struct WordsFit : GameTest, testing::WithParamInterface<int> {
    WordsFit() { TS::ChangeLanguage(GetParam()); }

    // Shows the screen as well, so that it is laid out like one the player sees.
    Object& open(const char* screen) {
        Object& object = templates().create(screen, layer("windows"));
        object.show();
        return object;
    }

    // How high a box gets with these words in one of its texts; placeholders take a long name or a great sum.
    float height(Object& box, Text& text, const std::string& words) {
        // Static, because building a regex is slow and this runs for every line of every language.
        static const std::regex placeholder(R"(\{\w+\})");
        text.set(std::regex_replace(words, placeholder, "Wilhelmina"));
        // The size is that of the last layout, so it must be laid out again after the words
        // change.
        layOut();
        // Tells words that spill out of their text apart from a box that grew too high, which the
        // callers check.
        EXPECT_TRUE(text.fits()) << TS::Lang << ": " << words;
        return box.get<Box>().size().y;
    }
};
// The end of the range is left out, so the languages are 0 to 9.
INSTANTIATE_TEST_SUITE_P(EveryLanguage, WordsFit, testing::Range(0, 10));

// Collects lines in the language set at the moment, so it has to be called after the change of
// language. The table of persons holds all languages side by side and is therefore indexed by
// Langint.
TS::Texts spokenLines() {
    TS::Texts lines;
    for (int uid : Family::dateLines) lines.push_back(T::S(uid));
    for (const QnpcTableData& person : TS::QnpcInfo)
        lines.insert(lines.end(), {person.Club_1[TS::Langint], person.Club_2[TS::Langint]});
    for (const TS::Texts& talk : TS::Txt_InstNPC_Lang) lines.insert(lines.end(), talk.begin(), talk.end());
    for (const TS::Texts* talk : {&TS::Txt_QQInstNPC_noLang1, &TS::Txt_QQInstNPC_noLang2, &TS::Txt_QQInstNPC_noLang3,
                                  &TS::Txt_QQInstNPC_rewardLang})
        lines.insert(lines.end(), talk->begin(), talk->end());
    return lines;
}

TS::Texts linesInLists() {
    TS::Texts lines;
    for (int uid : Family::loveTalks) lines.push_back(T::M(uid));
    for (const TS::Texts* texts : {&TS::Txt_QQInstNPC_Lang0, &TS::Txt_QQInstNPC_Lang1, &TS::Txt_QQInstNPC_Lang2,
                                   &TS::T1, &TS::T2, &TS::T3, &TS::T4, &TS::T5})
        lines.insert(lines.end(), texts->begin(), texts->end());
    // Five steps for each thread in use, with three texts per step.
    for (int thread : SmallTalkManager::NowUseIndex)
        for (int step = 0; step < 5; ++step)
            lines.insert(lines.end(),
                         {T::STalk_t(thread, step), T::STalk_f(thread, step), T::STalk_t_reply(thread, step)});
    return lines;
}

TEST_P(WordsFit, TheTalkBoxKeepsItsSize) {
    // Has a line spoken first, so that the box is set up with a speaker's name before it is
    // measured.
    hub().CString_->CstringTextSetting_realE({""}, "Timo");
    Object& box = *hub().CString_->object().find("ObjTalkBox_Talk");
    Text& text = box.find("Text_Talkbox")->get<Text>();
    const float usual = height(box, text, "A");
    // The sign that more follows takes room too. The no-break space ties it to the last word, so a
    // full line wraps both together.
    for (const std::string& line : spokenLines())
        EXPECT_LE(height(box, text, line + "\u00A0▼"), usual) << TS::Lang << ": " << line;
}

TEST_P(WordsFit, AnAnswerTakesTwoLinesEvenWhenItIsChosenAndGrows) {
    Object& box = *open("ui/choice").find("Img_TalkBox0");
    Text& text = box.find("ContentText0")->get<Text>();
    // Set before measuring, so that the limit and the answers use the same, larger letters.
    text.setSize(15);
    const float twoLines = height(box, text, "A\nB");
    for (int uid : Family::dateAnswers) EXPECT_LE(height(box, text, T::M(uid)), twoLines) << TS::Lang << " " << uid;
}

TEST_P(WordsFit, AMemoryTakesThreeLinesOfItsCard) {
    Object& card = *open("endings/card").find("Obj_Scale");
    Text& text = card.find("text_Ex")->get<Text>();
    // Three single letters on three lines can wrap nowhere else, so this is the height of exactly
    // three lines.
    const float threeLines = height(card, text, "A\nB\nC");
    for (int memory : Family::memories)
        EXPECT_LE(height(card, text, TS::Txt_Love_Lang2[memory]), threeLines) << TS::Lang << " " << memory;
}

// Requests, posts and messages stand in cells, beside a portrait or inside the phone.
TEST_P(WordsFit, ALineInAListTakesFourLinesOfANarrowCell) {
    hub().CString_->CstringTextSetting_realE({""}, "");
    Object& cell = *hub().CString_->object().find("Text_Talkbox");
    // Narrowed before the limit is taken. Four single letters are as high in any width, but the
    // real lines wrap more often in a cell of 160.
    cell.get<Box>().set("w", "160");
    const float fourLines = height(cell, cell.get<Text>(), "A\nB\nC\nD");
    for (const std::string& line : linesInLists())
        EXPECT_LE(height(cell, cell.get<Text>(), line), fourLines) << TS::Lang << ": " << line;
}

}  // namespace
