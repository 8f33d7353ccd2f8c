#include "InterfaceTest.h"
#include "engine/ui/Button.h"
#include "engine/ui/Draggable.h"
#include "engine/ui/Lifted.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "engine/ui/TextField.h"
#include "engine/ui/ToCatch.h"
#include "engine/ui/ToConsider.h"
#include "engine/ui/ToRead.h"

namespace {

struct WidgetsTest : InterfaceTest {
    std::string story;

    void tells(Object& screen, std::initializer_list<const char*> buttons) {
        for (const char* name : buttons)
            screen.find(name)->get<Button>().onTap = [this, name] { story += std::string(name) + " "; };
    }
    Vec2 drag(Object& from, Vec2 by) {
        const Vec2 start = pixel(from), way = pixel(from, by) - start;
        touch(Pointer::Down, start);
        for (float part : {0.25f, 0.5f, 0.75f, 1.f}) touch(Pointer::Move, start + way * part);
        return start + way;
    }
    void run(double seconds) {
        for (int i = 0; i < seconds * 60; ++i) app.tick();
    }
};

TEST_F(WidgetsTest, ATapReachesWhatLiesForemost) {
    Object& screen = show(R"(<layer>
        <btn id="big" at="middle" w="60" h="60"><tab><icon id="icon"/></tab></btn>
        <btn id="small" at="middle" x="100" w="10" min-h="10"/>
        <panel id="cover" at="middle" y="20" w="60" h="20" hidden=""/></layer>)");
    tells(screen, {"big", "small"});
    Object &big = *screen.find("big"), &small = *screen.find("small");
    tap(*screen.find("icon"));
    tap(small, {10, 0});  // beside it, but as near as a fingertip
    EXPECT_EQ(story, "big small ");

    story.clear();
    screen.find("cover")->show();
    tap(big, {0, -20});  // under the cover
    tap(big, {0, 20});
    EXPECT_EQ(story, "big ");

    story.clear();
    big.get<Button>().enable(false);
    tap(big, {0, 20});
    touch(Pointer::Down, pixel(small));
    touch(Pointer::Up, pixel(small, {30, 0}));  // the finger left it
    EXPECT_EQ(story, "");
}

TEST_F(WidgetsTest, WhatTheInterfaceDoesNotTakeGoesToTheWorld) {
    Object& screen = show(R"(<layer><vbox id="glass" at="middle" w="40" h="40" taps=""/>
        <panel id="ghost" at="middle" x="90" w="40" h="40" taps="no"/>
        <btn id="under" at="middle" x="-90" w="40" h="40"/>
        <layer taps="no"><panel id="words" at="middle" x="-90" w="40" h="120"><text>Psst!</text></panel></layer>
        </layer>)");
    tells(screen, {"under"});
    canvas().touch.toWorld = [this](Vec2) { story += "world "; };
    Object& glass = *screen.find("glass");
    tap(glass);
    EXPECT_EQ(story, "");
    tap(glass, {0, 25});
    tap(*screen.find("ghost"));
    EXPECT_EQ(story, "world world ");
    story.clear();
    Object& words = *screen.find("words");
    tap(words, {0, 50});  // nobody means the ground behind them
    tap(words);
    EXPECT_EQ(story, "under ");
}

TEST_F(WidgetsTest, ASecondTapAtOnceMeansWhatTheFirstOneMet) {
    Object& screen = show(R"(<layer><btn id="price" at="middle" w="40" h="40"/><btn id="other" at="middle" x="60"/>
        <layer id="question" hidden=""><panel at="middle"><btn id="yes" w="40" h="40"/></panel></layer></layer>)");
    tells(screen, {"price", "other", "yes"});
    Object &price = *screen.find("price"), &question = *screen.find("question");
    const auto turn = [&](const char* name, bool asks) {
        auto& button = screen.find(name)->get<Button>();
        button.onTap = [&, tell = button.onTap, asks] { tell(), question.setShown(asks); };
    };
    turn("price", true);
    turn("yes", false);
    question.add<ToConsider>();

    const Vec2 there, elsewhere{60, 0};
    const struct {
        std::vector<double> pauses;  // before each further tap
        Vec2 lastOne;                // from the price
        const char* reaches;
        bool forGood = false;
    } cases[]{{{0.08}, there, "price "},
              {{0.55}, there, "price "},
              {{0.3, 0.3, 0.2}, there, "price "},  // also those that don't count show that nobody looks
              {{0.3, 0.3, 0.3, 0.3}, there, "price yes "},
              {{0.3, 1}, there, "price yes "},
              {{1, 0.3}, there, "price yes "},  // where the question was lies the price
              {{1, 0.1}, elsewhere, "price yes other "},
              {{1, 1}, there, "price yes price "},
              {{0.5, 0.5, 0.5, 0.5}, there, "price ", true},
              {{0.5, 0.7}, there, "price yes ", true}};
    for (const auto& [pauses, lastOne, reaches, forGood] : cases) {
        question.get<ToConsider>().forGood = forGood;
        question.hide();
        run(1);
        story.clear();
        tap(price);
        for (std::size_t i = 0; i < pauses.size(); ++i) {
            run(pauses[i]);
            tap(price, i + 1 < pauses.size() ? there : lastOne);
        }
        EXPECT_EQ(story, reaches);
    }

    // Whoever answers beside the place of the first tap has seen the question, even if a tap came too early.
    question.get<ToConsider>().forGood = true;
    question.hide();
    run(1);
    story.clear();
    tap(price);
    for (const double pause : {0.3, 0.5}) {
        run(pause);
        tap(price, {19, 19});
    }
    EXPECT_EQ(story, "price yes ");

    // There a slow finger is heard as soon as a quick one.
    question.hide();
    run(1);
    story.clear();
    touch(Pointer::Down, pixel(price));
    run(0.3);
    touch(Pointer::Up, pixel(price));
    for (int taps = 0; taps < 3; ++taps) {
        run(0.23);
        tap(price, {19, 19});
    }
    EXPECT_EQ(story, "price yes ");

    story.clear();
    for (int taps = 0; taps < 4; ++taps) {
        tap(*screen.find("other"));
        run(0.1);
    }
    EXPECT_EQ(story, "other other other other ");
}

TEST_F(WidgetsTest, TwoQuickClicksAreOneWhereThatIsMeantButNotManyTaps) {
    Object& screen = show(R"(<layer><btn id="often" at="middle" w="40" h="40"/>
        <btn id="switch" once="" at="middle" x="60" w="40" h="40"/>
        <panel id="ground" at="middle" x="-60" w="9" h="9" taps="no"/></layer>)");
    tells(screen, {"often", "switch"});
    canvas().touch.toWorld = [this](Vec2) { story += "ground "; };
    const struct {
        const char* name;
        float viewMoves;  // outdoors, with whoever has set off
        const char* hears;
    } cases[]{{"often", 0, "often often often often often "},
              {"switch", 0, "switch switch switch switch "},
              {"ground", 0, "ground ground ground ground ground "},
              {"ground", 1, "ground ground ground ground "}};
    for (const auto& [name, viewMoves, hears] : cases) {
        story.clear();
        for (int taps = 0; taps < 5; ++taps) {
            camera().position.x += viewMoves;
            tap(*screen.find(name));
            run(0.2);
        }
        EXPECT_EQ(story, hears);
        run(1);
    }

    // A slow finger does things when it is lifted.
    story.clear();
    const Vec2 there = pixel(*screen.find("switch"));
    for (int clicks = 0; clicks < 2; ++clicks) {
        touch(Pointer::Down, there);
        run(0.3);
        touch(Pointer::Up, there);
        run(0.1);
    }
    EXPECT_EQ(story, "switch ");
}

TEST_F(WidgetsTest, AFingerThatStopsARollingListDoesNotTap) {
    Object& screen = show(R"(<layer><vbox at="middle" w="60" h="60" scroll="">
        <btn id="long" min-h="900"/></vbox></layer>)");
    tells(screen, {"long"});
    Object& list = *screen.find("long")->parent();
    const auto flick = [&] {
        touch(Pointer::Up, drag(list, {0, 25}));
        run(0.1);
    };
    flick();
    tap(list);
    run(0.1);
    tap(list);  // as those do who click twice on everything
    EXPECT_EQ(story, "");
    run(0.2);
    tap(list);
    EXPECT_EQ(story, "long ");

    flick();
    tap(list);
    run(0.1);
    tap(list, {0, 25});  // who goes elsewhere means it
    EXPECT_EQ(story, "long long ");

    flick();
    list.get<ScrollView>().scrollTo(0);  // as another tab does
    tap(list);
    EXPECT_EQ(story, "long long long ");
}

TEST_F(WidgetsTest, AnUnsteadyFingerTaps) {
    Object& screen = show(R"(<layer>
        <vbox at="middle" w="60" h="60" scroll=""><btn id="long" once="" min-h="900"/></vbox>
        <vbox at="middle" x="90" w="60" h="60" scroll=""><btn id="short" min-h="40"/></vbox>
        <btn id="close" at="middle" w="60" h="60" hidden=""/></layer>)");
    tells(screen, {"long", "short"});
    Object &list = *screen.find("long")->parent(), &fits = *screen.find("short");
    touch(Pointer::Up, drag(fits, {0, 12}));
    touch(Pointer::Up, drag(fits, {0, 18}));  // pulled, as if there were more to see
    EXPECT_EQ(story, "short ");
    touch(Pointer::Up, drag(list, {0, 12}));  // moves it, but sets nothing rolling
    run(0.1);
    tap(list);
    EXPECT_EQ(story, "short long ");

    // The third click on what closed at the first one doesn't mean the list under it, though the second one slipped.
    Object& close = *screen.find("close");
    close.get<Button>().onTap = [&] { close.hide(); };
    close.show();
    run(1);
    tap(close);
    touch(Pointer::Up, drag(list, {0, 12}));
    tap(list);
    EXPECT_EQ(story, "short long ");
}

TEST_F(WidgetsTest, AButtonThatSinksUnderAFingerWhichSlipsOffIsStillMeant) {
    Object& screen = show(R"(<layer><btn id="big" at="middle" w="60" h="60"/></layer>)");
    tells(screen, {"big"});
    const Vec2 edge = pixel(*screen.find("big"), {0, 29.5f}), beside = pixel(*screen.find("big"), {0, 33});
    touch(Pointer::Down, edge);
    run(0.1);
    touch(Pointer::Up, beside);
    EXPECT_EQ(story, "big ");
}

TEST_F(WidgetsTest, WhoeverReadsOnAfterTheLastLineDoesNotTapWhatWasUnderIt) {
    Object& screen = show(R"(<layer><btn id="home" at="middle" w="60" h="60"/><btn id="talk" class="page"/></layer>)");
    tells(screen, {"home"});
    Object& talk = *screen.find("talk");
    talk.add<ToRead>();
    talk.get<Button>().onTap = [&] { talk.hide(); };
    for (int taps = 0; taps < 3; ++taps) {
        tap(screen);
        run(0.7);
    }
    EXPECT_EQ(story, "home ");

    // Nor is the ground meant; but whoever goes on running by taps there gets on.
    story.clear();
    canvas().touch.toWorld = [this](Vec2) { story += "ground "; };
    talk.show();
    run(1);
    for (int taps = 0; taps < 6; ++taps) {
        tap(screen, {0, 100});
        run(0.25);
    }
    EXPECT_EQ(story, "ground ground ");

    // A slow finger finds out as late.
    story.clear();
    talk.show();
    run(1);
    for (int taps = 0; taps < 2; ++taps) {
        touch(Pointer::Down, pixel(screen, {0, 100}));
        run(0.8);
        touch(Pointer::Up, pixel(screen, {0, 100}));
        run(0.2);
    }
    EXPECT_EQ(story, "");
}

TEST_F(WidgetsTest, WhatIsToBeCaughtIsCaughtAtOnce) {
    Object& screen = show(R"(<layer><btn id="second" at="middle" w="40" h="40"/>
        <btn id="first" at="middle" w="40" h="40"/></layer>)");
    for (const char* name : {"first", "second"}) {
        Object& button = *screen.find(name);
        button.add<ToCatch>();
        button.get<Button>().onTap = [this, &button] {
            story += button.name + " ";
            button.hide();
        };
    }
    const Vec2 there = pixel(*screen.find("second"));
    touch(Pointer::Down, there);
    EXPECT_EQ(story, "first ");
    touch(Pointer::Up, there);
    touch(Pointer::Down, there);
    EXPECT_EQ(story, "first second ");
}

TEST_F(WidgetsTest, ATalkAnswersAtOnceButNotAButtonInIt) {
    Object& screen =
        show(R"(<layer><btn id="talk" class="page"><btn id="leave" at="middle" w="40" h="20"/></btn></layer>)");
    tells(screen, {"talk", "leave"});
    Object &talk = *screen.find("talk"), &leave = *screen.find("leave");
    talk.add<ToRead>();
    touch(Pointer::Up, drag(leave, {0, 60}));  // thought better of it
    EXPECT_EQ(story, "");
    touch(Pointer::Down, pixel(talk, {0, 60}));
    EXPECT_EQ(story, "talk ");
}

TEST_F(WidgetsTest, DraggingMovesByCanvasUnitsAndDoesNotTap) {
    Object& screen = show(R"(<layer><btn id="btn" at="middle" w="60" h="60"/></layer>)");
    tells(screen, {"btn"});
    Object& button = *screen.find("btn");
    auto& thing = button.add<Draggable>();
    Vec2 way;
    thing.onBegin = [this](Vec2) { story += "begin "; };
    thing.onDrag = [&](Vec2 by) { way += by; };
    thing.onEnd = [this] { story += "end "; };
    touch(Pointer::Up, drag(button, {20, -10}));
    EXPECT_EQ(story, "begin end ");
    EXPECT_NEAR(way.x, 20, 0.01);
    EXPECT_NEAR(way.y, -10, 0.01);
}

TEST_F(WidgetsTest, WhatIsLiftedCanBeTappedAboveTheCover) {
    Object& screen =
        show(R"(<layer><btn id="a" at="middle" w="60" h="60"/><btn id="b" at="top" w="60" h="60"/></layer>)");
    tells(screen, {"a", "b"});
    layer("cover").add("Panel_Black").add<Box>("layer", std::vector<std::string>{"clear"});
    Object& lifted = lift(*screen.find("a"));
    tap(*screen.find("a"));
    tap(*screen.find("b"));
    lifted.destroy();
    tap(*screen.find("a"));
    EXPECT_EQ(story, "a ");
}

TEST_F(WidgetsTest, AWindowComesAndStaysWhereItBelongs) {
    Object& screen = show(
        R"(<layer><panel id="panel" at="middle" w="60" h="60"/><bubble id="bubble" at="bottom" w="9" h="9"/></layer>)");
    Object &panel = *screen.find("panel"), &bubble = *screen.find("bubble");
    const Vec2 place = bubble.position() + Vec2{0, 9 * 0.3f / 2};
    EXPECT_FLOAT_EQ(panel.scale().x, 0.92f);
    run(0.05);
    screen.hide();
    screen.show();
    run(0.3);
    EXPECT_FLOAT_EQ(panel.scale().x, 1);
    EXPECT_FLOAT_EQ(bubble.scale().y, 1);
    EXPECT_FLOAT_EQ(bubble.position().y, place.y);
}

TEST_F(WidgetsTest, APressedButtonComesBackWhenItIsHiddenHalfway) {
    Object& screen = show(R"(<layer><btn id="btn" at="middle" w="60" h="60"/></layer>)");
    tells(screen, {"btn"});
    Object& button = *screen.find("btn");
    const float height = button.position().y;
    touch(Pointer::Down, pixel(button));
    run(0.1);
    EXPECT_FLOAT_EQ(button.position().y, height - 2.5f);
    screen.hide();
    EXPECT_FLOAT_EQ(button.position().y, height);
}

struct ListTest : WidgetsTest {
    Object& screen = showList();
    Object& grid = *screen.find("grid");
    List& list = grid.get<List>();

    Object& showList() {
        write("Cell", R"(<cell h="20"><text id="name"/></cell>)");
        return show(R"(<layer><grid id="grid" cols="3" gap="5" at="middle" w="200" h="100" cell="Cell"/></layer>)");
    }
    void fill(int count) {
        list.show(count, [this](Object& cell, int index) {
            story += std::to_string(index) + " ";
            cell.find("name")->get<Text>().set(std::to_string(index));
        });
        app.tick();
    }
    std::string firstInView() {
        for (auto& cell : grid.children())
            if (cell->shown()) return cell->name;
        return "none";
    }
};

TEST_F(ListTest, HasCellsForTheRowsInViewOnly) {
    fill(3000);
    EXPECT_LE(grid.children().size(), 18u);
    EXPECT_EQ(firstInView(), "Cell_0");
    EXPECT_TRUE(list.at(11));
    EXPECT_FALSE(list.at(2999));

    story.clear();
    grid.get<ScrollView>().scrollTo(1e6);
    run(0.1);
    EXPECT_TRUE(list.at(2999));
    EXPECT_FALSE(list.at(0));
    EXPECT_LE(grid.children().size(), 18u);
    EXPECT_EQ(grid.find("Cell_2999")->find("name")->get<Text>().markup(), "2999");
    EXPECT_FLOAT_EQ(grid.get<ScrollView>().position(), 1000 * 25 - 5 - 100);
}

TEST_F(ListTest, KeepsItsPositionWhenItIsFilledAnewAndEndsWithItsContent) {
    fill(300);
    grid.get<ScrollView>().scrollTo(250);
    run(0.1);
    EXPECT_EQ(firstInView(), "Cell_30");
    fill(299);
    EXPECT_EQ(firstInView(), "Cell_30");
    fill(6);
    EXPECT_EQ(firstInView(), "Cell_0");
    EXPECT_EQ(grid.get<ScrollView>().position(), 0);
    fill(0);
    EXPECT_EQ(firstInView(), "none");
}

TEST_F(ListTest, KeepsItsPlaceInAWindowOfAnotherShape) {
    fill(300);
    grid.get<ScrollView>().scrollTo(250);
    run(0.1);
    grid.get<Box>().set("cols", "5");
    run(0.1);
    EXPECT_EQ(firstInView(), "Cell_30");

    Object* const pointedAt = list.at(47);
    list.keepInView(pointedAt->find("name"));
    grid.get<Box>().setSize({200, 30});
    run(0.1);
    EXPECT_EQ(list.at(47), pointedAt);
    EXPECT_TRUE(pointedAt->shown());
    grid.get<Box>().set("cols", "2");
    run(0.1);
    EXPECT_EQ(list.at(47), pointedAt);
}

TEST_F(ListTest, FollowsTheWheelFromEndToEnd) {
    fill(30);
    const auto turn = [&](float notches) {
        input().add(WheelEvent{pixel(grid), notches});
        run(0.1);
        return grid.get<ScrollView>().position();
    };
    const float one = turn(1);
    EXPECT_GT(one, 0);
    const float end = turn(100);
    EXPECT_TRUE(list.at(29));
    EXPECT_FLOAT_EQ(turn(-1), end - one);
    EXPECT_EQ(turn(-100), 0);
}

TEST_F(ListTest, FollowsTheFingerAndRollsOn) {
    fill(300);
    auto& view = grid.get<ScrollView>();
    const Vec2 end = drag(grid, {0, 40});
    EXPECT_NEAR(view.position(), 40, 0.01);
    touch(Pointer::Up, end);
    run(3);
    const float rest = view.position();
    EXPECT_GT(rest, 60);
    run(0.5);
    EXPECT_EQ(view.position(), rest);
}

TEST_F(ListTest, FollowsEachFlickHoweverFastTheyCome) {
    fill(300);
    auto& view = grid.get<ScrollView>();
    for (int flick = 0; flick < 8; ++flick) {
        view.stop();
        const float before = view.position();
        touch(Pointer::Up, drag(grid, {0, 80}));
        EXPECT_GE(view.position(), before + 79) << flick;
    }

    const float before = view.position();
    input().add(PointerEvent{Pointer::Down, pixel(grid)});
    input().add(PointerEvent{Pointer::Move, pixel(grid, {0, 80})});
    touch(Pointer::Up, pixel(grid, {0, 80}));
    EXPECT_GE(view.position(), before + 79) << "between two pictures";
}

TEST_F(WidgetsTest, TextsFollowTheLanguageAndTypeThemselves) {
    static std::string language = "Tea ";
    setTextSource([](std::string_view key) { return language + std::string(key); });
    Object& screen = show(R"(<vbox><text id="keyed" t="W60"/><text id="set">A <b>few</b>
        words</text></vbox>)");
    Text &keyed = screen.find("keyed")->get<Text>(), &set = screen.find("set")->get<Text>();
    EXPECT_EQ(set.markup(), "A <b>few</b> words");
    keyed.set("by code");
    set.setKey("W61");
    language = "Tee ";
    scene().tellAll(&Component::languageChanged);
    EXPECT_EQ(keyed.markup(), "by code");
    EXPECT_EQ(set.markup(), "Tee W61");

    keyed.set("<b>12345</b>6789");
    const Running typing = keyed.object().start(keyed.typeOut(60));
    run(0.1);
    EXPECT_TRUE(typing.running());
    run(0.1);
    EXPECT_FALSE(typing.running());
}

TEST_F(WidgetsTest, AFieldTakesWhatIsTyped) {
    Object& screen =
        show(R"(<layer><field id="field" at="middle" w="100" max="8"/><btn id="btn" at="bottom"/></layer>)");
    Object& object = *screen.find("field");
    auto& field = object.get<TextField>();
    const auto type = [this](std::initializer_list<InputEvent> events) {
        for (auto& event : events) input().add(event);
        app.tick();
    };
    type({TextEvent{"not open yet"}});
    EXPECT_EQ(field.text(), "");

    tap(object);
    EXPECT_TRUE(input().typing);
    type({TextEvent{"ㄱ", true}, TextEvent{"가", true}});
    EXPECT_EQ(field.text(), "");
    type({TextEvent{"가"}, TextEvent{"<b>"}, KeyEvent{Key::Home}, TextEvent{"né\n"}});
    EXPECT_EQ(field.text(), "né가<b>");
    type({KeyEvent{Key::Right}, KeyEvent{Key::Erase}, KeyEvent{Key::Left}, KeyEvent{Key::Delete}});
    EXPECT_EQ(field.text(), "n<b>");
    type({TextEvent{"123456"}});
    EXPECT_EQ(field.text(), "n1234<b>");
    type({KeyEvent{Key::SelectAll}, TextEvent{"new"}});
    EXPECT_EQ(field.text(), "new");
    type({KeyEvent{Key::SelectAll}, KeyEvent{Key::Copy}, KeyEvent{Key::Paste}, KeyEvent{Key::Paste}});
    EXPECT_EQ(field.text(), "newnew");

    tap(*screen.find("btn"));
    EXPECT_FALSE(input().typing);
    type({TextEvent{"closed"}});
    EXPECT_EQ(field.text(), "newnew");
}

}  // namespace
