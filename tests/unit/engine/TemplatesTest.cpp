/*
 * Builds objects from small XML files in a temporary folder and checks what their components get
 * from them. SetUp registers a builder for each tag and the component types, which must be done
 * before create() reads a template. Dialog::bind then links element ids to fields, handlers and a
 * list, and `story` records the order of created() and the taps.
 */
#include "TestFolder.h"
#include "engine/scene/Templates.h"

#include <gtest/gtest.h>

#include <fstream>

#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/world/Tappable.h"

struct SampleCell : Component {};

struct Dialog : Component {
    Ref<Object> title;
    Ref<Tappable> ok;
    std::vector<Ref<SampleCell>> cells;
    std::string story;
    void bind(Binder& b) override {
        b("Title", title);
        b("Btn_Ok", ok, &Dialog::confirm);
        b("Btn_No", [this] { story += "no "; });
        // One name bound to a vector collects the numbered ids: Cell0 and Cell1 both end up in
        // `cells`.
        b("Cell", cells);
    }
    void created() override { story += title->shown() ? "shown " : "created "; }
    void confirm() { story += "ok "; }
};

struct TemplatesTest : testing::Test {
    TestFolder temporary;
    // Initialised from `temporary`, so it must stay declared after it.
    std::filesystem::path folder = temporary.path;
    Scene stage;
    std::unique_ptr<Templates> made;

    void SetUp() override {
        made = std::make_unique<Templates>(std::vector{folder});
        for (const char* tag : {"panel", "text", "cell"}) made->tags.add(tag, [](Object&, const Element&) {});
        made->tags.add("btn", [](Object& object, const Element&) { object.add<Tappable>(); });
        made->component<Dialog>();
        made->component<SampleCell>();
    }
    void write(const char* name, const char* text) { std::ofstream(folder / name) << text; }
};

TEST_F(TemplatesTest, BindsObjectsComponentsArraysAndHandlers) {
    write("Dialog.xml", R"(<panel component="Dialog">
        <text id="Title">A <small>b</small></text>
        <btn id="Btn_Ok"/><btn id="Btn_No" hidden=""/>
        <any id="Cell0" use="Cell"/><cell id="Cell1" component="SampleCell"/>
    </panel>)");
    write("Cell.xml", R"(<cell component="SampleCell"><text id="Name"/></cell>)");
    Object& object = made->create("Dialog", stage.root());
    EXPECT_FALSE(object.shownSelf());
    auto& window = object.get<Dialog>();
    object.show();
    // created() ran while the object was still hidden, since it saw the title as not shown.
    EXPECT_EQ(window.story, "created ");
    EXPECT_FALSE(object.find("Btn_No")->shown());
    window.ok->onTap();
    object.find("Btn_No")->get<Tappable>().onTap();
    EXPECT_EQ(window.story, "created ok no ");
    EXPECT_EQ(window.cells.size(), 2u);
    EXPECT_TRUE(object.find("Cell0/Name"));
}

TEST_F(TemplatesTest, AMissingTemplateTellsItsName) {
    try {
        made->create("Nowhere", stage.root());
        FAIL();
    } catch (const std::runtime_error& error) {
        EXPECT_NE(std::string(error.what()).find("Nowhere"), std::string::npos);
    }
    // A create() that failed must leave no half-built child behind.
    EXPECT_TRUE(stage.root().children().empty());
}
