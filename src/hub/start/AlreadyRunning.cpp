/*
 * Runs a small App with a single page that says the game is running already, until the button or a
 * key quits it.
 */
#include "hub/start/AlreadyRunning.h"

#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Log.h"
#include "engine/platform/App.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"

void tellAlreadyRunning() {
    logError("the game is running already");
    App app;
    TextSetting::TextFirstSetting();
    setTextSource(T::byKey);
    Object& page = templates().create("hub/start-failed", layer("notice"));
    page.find("Text_Why")->get<Text>().set(T::S2(1090));
    // Capturing the local app is possible because run() below keeps this function from returning.
    page.find("Btn_Quit")->get<Button>().onTap = [&app] { app.quit(); };
    canvas().touch.toGame = [&app](Key) { app.quit(); };
    page.show();
    app.run();
}
