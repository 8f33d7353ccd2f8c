/*
 * Builds every known template in each of ten languages and measures its texts. Warnings and errors
 * from the log are gathered along the way and compared once at the end, so one run lists all the
 * complaints.
 */
#include <gtest/gtest.h>

#include "TestFolder.h"
#include "data/SavedGame.h"
#include "data/T.h"
#include "data/TextSetting.h"
#include "engine/App.h"
#include "engine/DataFolder.h"
#include "engine/Log.h"
#include "engine/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "hub/Game.h"

namespace {

void expectFits(Object& object, const std::string& where) {
    // Hidden branches are skipped, so a text is measured only if it is shown as soon as its screen
    // is.
    if (!object.shown()) return;
    if (auto* text = object.component<Text>())
        EXPECT_TRUE(text->fits()) << where << object.path() << ": " << text->markup();
    for (auto& child : object.children()) expectFits(*child, where);
}

TEST(ScreensTest, EveryTemplateStandsAndItsTextsFitInEveryLanguage) {
    TestFolder folder;
    setDataFolder(folder.path);
    std::string complaints;
    auto log = hearLog([&](LogLevel level, std::string_view message) {
        if (level != LogLevel::Info) complaints.append(message).append("\n");
    });
    // Comes before the app and the templates, whose texts are looked up by key.
    setTextSource(T::byKey);
    App app{App::Fixed{}};
    const Game game;
    loadSavedGame();
    for (int language = 0; language < 10; ++language) {
        TextSetting::ChangeLanguage(language);
        for (const std::string& name : templates().names()) {
            Object& screen = templates().create(name, layer("windows"));
            screen.show();
            // The tick lies between showing and measuring, so that the screen has gone through a
            // frame when its texts are asked.
            app.tick();
            expectFits(screen, TextSetting::Lang + " " + name + " ");
            screen.destroy();
        }
    }
    EXPECT_EQ(complaints, "");
}

}  // namespace
