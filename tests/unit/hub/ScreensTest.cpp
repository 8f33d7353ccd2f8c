/*
 * Looks for texts that don't fit their boxes, in all ten languages. The first test builds every
 * template alone and also fails on any log message above Info. The second fills the running game
 * with long numbers, messages and dates and measures the hud, the phone and the notice. Both walk
 * the object tree with expectFits() after a tick or a short run, so that the texts are measured as
 * laid out.
 */
#include "GameTest.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "engine/base/Log.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "hub/hud/NeedBars.h"
#include "life/Calendar.h"
#include "phone/PhoneControll.h"
#include "quests/GuideBubbles.h"
#include "ui/dialogs/NoticeDialog.h"

namespace {

void expectFits(Object& object, const std::string& where) {
    // Returning here skips the children as well: what lies under a hidden object isn't seen, so
    // its texts don't matter.
    if (!object.shown()) return;
    if (auto* text = object.component<Text>())
        EXPECT_TRUE(text->fits()) << where << object.path() << ": " << text->markup();
    for (auto& child : object.children()) expectFits(*child, where);
}

using ScreensTest = testing::TestWithParam<int>;
// Range leaves out its end, so the languages are 0 to 9.
INSTANTIATE_TEST_SUITE_P(EveryLanguage, ScreensTest, testing::Range(0, 10));

TEST_P(ScreensTest, EveryTemplateStandsAndItsTextsFit) {
    TestFolder folder;
    setDataFolder(folder.path);
    std::string complaints;
    // Listening starts before the app and the game exist, so warnings from their start count too.
    auto log = hearLog([&](LogLevel level, std::string_view message) {
        if (level != LogLevel::Info) complaints.append(message).append("\n");
    });
    setTextSource(T::byKey);
    App app{App::Fixed{}};
    const Game game;
    TextSetting::TextFirstSetting();
    loadSavedGame();
    TextSetting::ChangeLanguage(GetParam());
    for (const std::string& name : templates().names()) {
        Object& screen = templates().create(name, layer("windows"));
        screen.show();
        app.tick();
        expectFits(screen, TextSetting::Lang + " " + name + " ");
        // Each screen goes before the next one comes, so the windows layer doesn't fill up with
        // templates.
        screen.destroy();
    }
    EXPECT_EQ(complaints, "");
}

using ScreensInUse = GameTest;

TEST_F(ScreensInUse, HaveRoomForLongDatesGreatWealthAndEveryMessage) {
    saved().StatData.isEnergy = 99'999;
    saved().Goodsdata.Me_isMoney = 987'654'321'000;
    saved().Goodsdata.Me_isGem = saved().Goodsdata.Me_isStar = 9'999'999;
    hub().PC_->object().show();
    for (int language = 0; language < 10; ++language) {
        TextSetting::ChangeLanguage(language);
        // The screens already stand, unlike the templates above that are built after the change,
        // so they have to be told of the new language.
        scene().tellAll(&Component::languageChanged);
        hub().PC_->btn_GoApp(PhoneApp::Settings);
        hub().MoneyCont->MoneyTextControll();
        hub().needs->StatuPlusSetting(NeedBars::Hungry, 100);
        for (int guide = 0; guide < 22; ++guide) hub().guides->QuestSetting(Advice{guide});
        for (int turn : {23, 31, 191}) {  // with an exam, in the holidays, and the last one
            saved().Characterdata.isDay = turn;
            hub().calendar->isWeekSetting();
            hub().notice->NomalNoticeSetting(Notice::Quit, T::S(turn == 23 ? 443 : turn == 31 ? 538 : 283));
            run(0.1);
            for (const char* part : {"hud", "phone", "notice"}) expectFits(layer(part), TextSetting::Lang + " ");
            const auto& chips = layer("hud").find("UI_Top_FeeBox")->parent()->get<Box>();
            // A chip's right edge may pass the row's by 3 units at most. In a row 600 wide, a chip
            // of 100 at x = 250 ends at 300, and up to 303 is accepted.
            for (auto& chip : chips.object().children())
                EXPECT_LE(chip->position().x + chip->get<Box>().size().x / 2, chips.size().x / 2 + 3)
                    << TextSetting::Lang << " " << chip->path() << " " << turn;
        }
    }
}

}  // namespace
