#include "hub/start/CannotStart.h"

#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Log.h"
#include "engine/platform/App.h"
#include "engine/platform/Device.h"
#include "engine/platform/KeyValues.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"

Object& pageWhyNoGame(int sentence, const std::string& details) {
    Object& page = templates().create("hub/start-failed", layer("notice"));
    page.find("Text_Why")->get<Text>().set(T::S2(sentence));
    page.find("Text_Details")->get<Text>().setPlain(details);
    page.find("Text_Details")->setShown(!details.empty());
    page.show();
    return page;
}

int tellWhyNoGame(int sentence, const std::string& details) {
    App app;
    TextSetting::TextFirstSetting();
    if (!keyValues().has("Lang") && device().language() != "ko") TextSetting::Lang = "ENG";
    logError(T::S2(sentence) + " " + details);
    setTextSource(T::byKey);
    pageWhyNoGame(sentence, details).find("Btn_Quit")->get<Button>().onTap = [&app] { app.quit(); };
    canvas().touch.toGame = [&app](Key) { app.quit(); };
    app.run();
    return 1;
}
