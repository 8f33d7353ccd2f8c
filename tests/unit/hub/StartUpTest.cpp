/*
 * Covers what happens around the start of the game: comparing versions, clearing old test data,
 * choosing a frame rate, reporting a failed opening, the first news and a new life. The first
 * tests call plain functions and set up the little they need, such as a data folder or a device.
 * Those on StartUpTest use the whole running game. Global settings like the locale and the static
 * clothes lists outlive a step, so tests restore or clear them where it matters.
 */
#include <unicode/locid.h>

#include <fstream>

#include "GameTest.h"
#include "SettledIn.h"
#include "data/records/MyAccData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/MyHairData.h"
#include "data/save/DataManager.h"
#include "engine/base/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/Device.h"
#include "engine/platform/KeyValues.h"
#include "engine/ui/Canvas.h"
#include "hub/start/NewGame.h"
#include "hub/start/OldTestData.h"
#include "hub/start/ScreenFit.h"
#include "hub/start/TapToStart.h"
#include "hub/start/Version.h"
#include "hub/start/VersionSheet.h"
#include "phone/PhoneControll.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/effects/AudioControll.h"

namespace {

TEST(VersionTest, PartsCompareAsNumbers) {
    // As text "1.0.4" would come after "1.0.30", but 4 is less than 30. Missing parts count as
    // zero, so "1.0" equals "1.0.0". The loop also swaps each pair, which must turn the sign
    // round.
    const std::tuple<const char*, const char*, int> cases[]{
        {"1.0.4", "1.0.30", -1}, {"1.0.40", "1.1", -1}, {"1.0.36", "1.0.36", 0}, {"1.0", "1.0.0", 0}, {"2", "1.9.9", 1},
    };
    for (auto [current, target, order] : cases) {
        EXPECT_EQ(CompareVersions(current, target), order) << current << " " << target;
        EXPECT_EQ(CompareVersions(target, current), -order) << target << " " << current;
    }
    EXPECT_THROW(CompareVersions("1.0.30", "soon"), std::invalid_argument);
    // The byte order mark, quotes, spaces, the zero-width space and the carriage return all go
    // before the key is put in capitals.
    EXPECT_EQ(Clean("\uFEFF\" up\u200Bdate \"\r"), "UPDATE");
}

TEST(VersionSheetTest, KeysReadTheSameOnATurkishComputer) {
    const icu::Locale usual;
    UErrorCode error = U_ZERO_ERROR;
    // Turkish rules turn i into a dotted capital, so a key put in capitals by the default locale
    // would no longer equal "NOTICE". The default is global and is set back below.
    icu::Locale::setDefault("tr", error);
    EXPECT_EQ(Clean("notice"), "NOTICE");
    icu::Locale::setDefault(usual, error);
}

TEST(OldTestDataTest, GoesOnceAndOnlyWithAnOldVersion) {
    // Plays one start with the given installed version and returns whether the save survived. The
    // save file and the user key must share the same fate, while the pictures folder stays in
    // either case.
    const auto start = [](const std::string& installed) {
        TestFolder folder;
        setDataFolder(folder.path);
        std::filesystem::create_directory(folder.path / "pictures");
        std::ofstream(folder.path / "GoodsData.json") << "money";
        keyValues().set("UserUuidKey", "me");
        if (!installed.empty()) keyValues().set("installed_version", installed);
        clearOldTestData();
        const bool kept = std::filesystem::exists(folder.path / "GoodsData.json");
        EXPECT_TRUE(std::filesystem::exists(folder.path / "pictures"));
        EXPECT_EQ(keyValues().has("UserUuidKey"), kept);
        EXPECT_EQ(keyValues().text("installed_version"), kept ? installed : Device::appVersion());
        // A second KeyValues reads the file afresh, which shows that the change reached the disk
        // and not just memory.
        EXPECT_EQ(KeyValues(keyValues().file()).has("UserUuidKey"), kept);
        return kept;
    };
    // 1.0.19 is cleared and 1.0.20 is kept. A version that is missing, has no numbers or is too
    // large for an int also keeps the data, so doubt never deletes a save.
    for (const char* unreadable : {"x", ".", "99999999999"}) EXPECT_TRUE(start(unreadable)) << unreadable;
    EXPECT_FALSE(start("1.0.19"));
    EXPECT_TRUE(start("1.0.20"));
    EXPECT_TRUE(start(""));
}

TEST(ScreenFitTest, WeakDevicesDrawHalfAsOften) {
    struct Phone : Device {
        int cores, megabytes;
        Phone(int cores, int megabytes) : cores(cores), megabytes(megabytes) {}
        int processors() const override { return cores; }
        int memory() const override { return megabytes; }
    };
    const std::tuple<int, int, int> cases[]{{4, 8000, 30}, {8, 6000, 60}, {8, 3000, 30}, {0, 0, 60}};
    // Four cores or 3000 megabytes alone are enough for 30 frames. Zeros don't count as weak and
    // give 60. The function takes no argument, so the phone has to exist during the call.
    for (auto [cores, megabytes, rate] : cases) {
        const Phone phone(cores, megabytes);
        EXPECT_EQ(GetRecommendedFPS(), rate) << cores << " " << megabytes;
    }
}

struct StartUpTest : GameTest {};

TEST_F(StartUpTest, AnErrorIsToldAndThePlayerCanLeave) {
    std::string errors;
    const auto log = hearLog([&](LogLevel level, std::string_view message) {
        if (level == LogLevel::Error) errors.append(message).append("\n");
    });
    // Without the audio object the opening fails, which is the error this test needs.
    hub()._audio->object().destroy();
    game->open();
    run(0.5);
    EXPECT_NE(errors.find("the game does not open"), errors.npos) << errors;
    const Object* button = layer("notice").find("Btn_Quit");
    ASSERT_TRUE(button && button->shown());
    // Being visible isn't enough: the touch lookup at the button's place on the screen must find
    // something to tap.
    EXPECT_TRUE(canvas().touch.at(camera().toPixels(button->worldPosition())));
}

TEST_F(StartUpTest, TheDayBeginsWithTheNews) {
    settleIn();
    hub().title->Btn_TaptoStart();
    run(4);
    EXPECT_TRUE(hub().PC_->object().find("AppWindow12")->shown());
    EXPECT_EQ(OpenWindow::currentState(), BackKey::MainScreen);
}

TEST_F(StartUpTest, ANewLifeKeepsOnlyTheFirstClothes) {
    // The list is static, so hair from earlier tests has to go before the sizes are counted.
    MyHairList::MyHairDataDic.clear();
    for (int hair : {1, 0, 5, 9}) MyHairList::MyHairDataDic[hair].Rank = 1;
    for (int costume : {0, 3}) MyCostumeList::MyCostumeDataDic[costume].Rank = 1;
    for (int accessory : {2, 4}) MyAccList::MyAccDataDic[accessory].Rank = 1;
    // Hair 5 is worn but doesn't survive the new life, so the player must end up in hair 1. The
    // recipe list is cut to one entry to show that the reset copes with a short one.
    saved().Characterdata.Cos_isMyHair = 5;
    saved().Recipedata.Get.resize(1);
    NewGameSetting();
    EXPECT_EQ(saved().Characterdata.Cos_isMyHair, 1);
    EXPECT_EQ(MyHairList::MyHairDataDic.size(), 2u);
    EXPECT_EQ(MyCostumeList::MyCostumeDataDic.size(), 1u);
    EXPECT_TRUE(MyAccList::MyAccDataDic.empty());
    EXPECT_EQ(saved().Goodsdata.Me_isMoney, 1'000'000);
}

}  // namespace
