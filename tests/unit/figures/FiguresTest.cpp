#include <gtest/gtest.h>

#include "TestFolder.h"
#include "data/records/ItemData.h"
#include "data/records/MyHairData.h"
#include "data/save/DataManager.h"
#include "data/texts/TextSetting.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/App.h"
#include "engine/platform/DataFolder.h"
#include "engine/platform/Input.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Collider.h"
#include "home/PlayerOutfit.h"
#include "hub/ControllCenter.h"
#include "hub/Game.h"
#include "npc/EmtyNPC.h"
#include "ui/scenes/ScreenFade.h"
#include "world/player/CameraController.h"
#include "world/player/GameManager.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"

namespace {

Routine seatThem(EmtyNPC& first, EmtyNPC& second) {
    const Running walk = first.object().start(first.MovePath({1, 6}));
    co_await second.MovePath({2, 6});
    co_await walk;
    first.AnimSetting(Stance::Sits);
    second.AnimSetting(Stance::Sits);
}

struct Greeting : Component {
    int greeted = 0;
    void contactBegan(Collider&) override { ++greeted; }
};

struct FiguresTest : testing::Test {
    TestFolder folder;
    std::optional<App> app;
    std::optional<Game> game;
    int lives = 0;  // how often the home life began

    FiguresTest() {
        setDataFolder(folder.path);
        app.emplace(App::Fixed{});
        TextSetting::TextFirstSetting();
        game.emplace();
        GameManager::GM_->homeLife = [this]() -> Routine { return live(&lives); };
        GameManager::GM_->UseFur = false;
        templates().create("practice", layer("world")).show();
    }
    static Routine live(int* lives) {
        ++*lives;
        co_return;
    }

    void run(double seconds) {
        for (double left = seconds; left > 0; left -= Clock::tick) app->tick();
    }
    void tapCell(float x, float y) {
        const Vec2 pixel = camera().toPixels(Vec2{x, y});
        input().add(PointerEvent{Pointer::Down, pixel});
        input().add(PointerEvent{Pointer::Up, pixel});
        app->tick();
    }
    EmtyNPC& townsperson(Vec2 place) {
        Object& object = templates().create("figures/EmtyNPC", layer("world"));
        object.setPosition(place);
        object.show();
        return object.get<EmtyNPC>();
    }
};

TEST_F(FiguresTest, ATapLeadsThePlayerAroundTheHedgeAndTheBirdAfterIt) {
    tapCell(5, 0);
    run(0.5);
    EXPECT_LT(player().object().position().x, -1);  // out by the opening
    run(5);
    EXPECT_EQ(player().object().position(), (Vec2{5, 0}));
    EXPECT_EQ(hub().Player_Bird->object().position(), (Vec2{5, 2.2f}));

    tapCell(3, 0);  // the hedge itself
    run(1);
    EXPECT_EQ(player().object().position(), (Vec2{4, 0}));

    tapCell(5.2f, -3.4f);
    run(0.4);
    tapCell(6, 0);  // on second thoughts, from between two cells
    run(3);
    EXPECT_EQ(player().object().position(), (Vec2{6, 0}));
}

TEST_F(FiguresTest, TapsThatAreNotForTheFloorMoveNobody) {
    const auto expectStill = [&](const char* why) {
        tapCell(-4, 0);
        run(0.3);
        EXPECT_EQ(player().object().position(), Vec2{}) << why;
    };
    {
        const TapBlock block;
        expectStill("taps are kept off");
    }
    Object& window = layer("windows").add("window");
    window.add<Box>("layer").set("taps", "yes");
    expectStill("a window lies over it");
    window.destroy();
    player().MyMode = isPlayerState::Locked;
    expectStill("locked");
    player().MyMode = isPlayerState::Home;
    GameManager::GM_->UseFur = true;
    expectStill("busy");
}

TEST_F(FiguresTest, AStopTakesThePlayerOverAndTheHandBackBringsTheHomeLifeOnce) {
    auto& me = saved().Characterdata;
    me.Cos_isMyAcc = 3;
    tapCell(-4, 0);
    run(0.2);
    player().AccSetting(0);
    player().FoodSetting(1);
    player().EmotionSetting(Feeling::Pleased);
    GameManager::GM_->StopCor();
    const Vec2 place = player().object().position();
    EXPECT_EQ(place, Cell::at(place).middle());
    EXPECT_EQ(player().worn().accessory, 3);
    EXPECT_FALSE(player().HandItem->shown() || player().Obj_Emotion->shown());
    run(2);
    EXPECT_EQ(player().object().position(), place);
    EXPECT_EQ(lives, 0);

    GameManager::GM_->Statu_MovingSetting();
    run(0.5);
    GameManager::GM_->Statu_MovingSetting();
    run(0.9);
    EXPECT_EQ(lives, 0);
    run(2);
    EXPECT_EQ(lives, 1);
}

TEST_F(FiguresTest, TownspeopleWalkToTheirSeatsAndAreMetOnArrivalOnly) {
    EmtyNPC &nora = townsperson({-3, 5}), &timo = townsperson({4, 3});
    auto& greeting = nora.object().add<Greeting>();
    nora.object().start(seatThem(nora, timo));
    run(4);
    EXPECT_EQ(nora.object().position(), (Vec2{1, 6}));
    EXPECT_EQ(timo.object().position(), (Vec2{2, 6}));
    EXPECT_EQ(nora.anim->DownSpeed, 20);

    nora.setContact(true);
    player().object().setPosition({-1, 6});
    tapCell(4, 6);  // past both of them
    run(2);
    EXPECT_EQ(player().object().position(), (Vec2{4, 6}));
    EXPECT_EQ(greeting.greeted, 0);
    tapCell(1, 6);  // she is met from beside, where nobody stands
    run(2);
    EXPECT_EQ(player().object().position(), (Vec2{0, 6}));

    nora.object().start(nora.MovePath2({1, 9}));
    run(2);
    EXPECT_EQ(layer("world").find("EmtyNPC"), &timo.object());  // she has left
}

TEST_F(FiguresTest, WhoeverIsHiddenOnTheWayStaysWhereASceneShowsThemNext) {
    EmtyNPC& nora = townsperson({-3, 5});
    const Running scene = player().object().start(nora.MovePath({1, 6}));
    run(0.3);
    nora.object().hide();
    nora.object().setPosition({4, 3});
    nora.object().show();
    run(1);
    EXPECT_EQ(nora.object().position(), (Vec2{4, 3}));
    EXPECT_FALSE(scene.running());
}

TEST_F(FiguresTest, ThePlayerWearsWhatIsSavedAndItsRanksHelp) {
    auto& me = saved().Characterdata;
    const int hair = TextSetting::ColorInfo[0].UID, otherColour = TextSetting::ColorInfo[0].Kind.back();
    std::tie(me.Cos_isMyHair, me.Cos_isMyCostume, me.Cos_isMyAcc) = std::tuple{otherColour, 12, 3};
    MyHairList::MyHairDataDic[hair].Rank = 4;
    hub().outfit->PlayerCostumeSetting();
    EXPECT_EQ(player().worn(), (Look{otherColour, 12, 3}));
    EXPECT_EQ(PlayerOutfit::isHungryPlus(), 4);
    EXPECT_EQ(PlayerOutfit::isCleanPlus(), 0);  // not owned

    // Drawn in this very colour, without the hair of which it is one
    MyHairList::MyHairDataDic.clear();
    MyHairList::MyHairDataDic[otherColour] = {.Rank = 3, .Color = otherColour};
    EXPECT_EQ(PlayerOutfit::isHungryPlus(), 3);

    ItemList::ItemDataDic[32].Num = 5;
    player().WeaponSetting(32);
    EXPECT_EQ(player().WeaponAtk, 5);
    MyHairList::MyHairDataDic.clear();
    ItemList::ItemDataDic.clear();
}

TEST_F(FiguresTest, PlayersFromElsewhereWearWhatThereIs) {
    EmtyNPC& stranger = townsperson({3, 3});
    stranger.CharacterSetting_Ranker(9999, -3, 500, "  ");
    EXPECT_EQ(stranger.worn(), (Look{0, 0, 0}));
    EXPECT_EQ(stranger.RankerUserName, "Ranker");
}

TEST_F(FiguresTest, TheBirdHopsEveryTenSecondsAndStaysWhereASceneWantsIt) {
    isBird_Action& bird = *hub().Player_Bird;
    std::string hops;
    for (int second = 0; second < 25; ++second) {
        run(1);
        hops += bird.anim->DownSpeed == 1 ? '^' : '.';
    }
    EXPECT_EQ(std::ranges::count(hops, '^'), 2) << hops;

    bird.BirdStop = true;
    bird.anim->DownSpeed = 2;
    bird.StartPetMove({{0, 0}, {1, 0}, {2, 0}});
    run(12);
    EXPECT_EQ(bird.object().position(), Vec2{});
    EXPECT_EQ(bird.anim->DownSpeed, 2);
}

TEST_F(FiguresTest, FadesTakeRealTimeAndKeepTapsOff) {
    ScreenFade& cover = *hub().Panel_Black;
    const auto open = [] { return !canvas().touch.at({540, 960}); };
    const TimeHold hold;
    const Running dark = cover.object().start(cover.FadeIn());
    run(1);
    EXPECT_TRUE(dark.running());
    EXPECT_FALSE(cover.object().start(cover.FadeIn()).running());  // already on its way
    run(0.6);
    EXPECT_FALSE(dark.running());
    EXPECT_FALSE(open());

    const Running light = cover.object().start(cover.FadeOut());
    cover.showVeil("Transparent_Purple");
    run(1.6);
    EXPECT_FALSE(light.running());
    EXPECT_FALSE(open());
    cover.hideVeil();
    run(0.1);
    EXPECT_TRUE(open());
    EXPECT_FALSE(cover.object().start(cover.FadeOut()).running());
}

TEST_F(FiguresTest, TheCameraShowsStagedViewsWhileItDoesNotFollow) {
    CameraController& views = *hub().Camera_;
    GameManager::CameraStop = true;
    views.CameraPosSetting(10);
    run(1);
    EXPECT_EQ(camera().position, (Vec2{9, -7}));
    views.AlbaCameraSetting(11);  // has no view of its own
    EXPECT_EQ(camera().position, (Vec2{9, -7}));
    GameManager::CameraStop = false;
    run(2);
    EXPECT_NEAR(camera().position.length(), 0, 0.01);
}

TEST_F(FiguresTest, InAWideWindowWhatIsSaidAtWorkHidesNobodyEither) {
    constexpr int cornerShop = 3, lastRow = -5;
    constexpr float talkBox = 5.5f;
    app->resize({1920, 1080});
    GameManager::CameraStop = true;
    hub().Camera_->AlbaCameraSetting(cornerShop);
    run(0.1);
    EXPECT_LT(camera().view().bottom() + talkBox, lastRow);
}

}  // namespace
