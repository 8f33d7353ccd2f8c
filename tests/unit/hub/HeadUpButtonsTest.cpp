/*
 * Presses the hub's buttons and checks which window opens, what the toast warns of and which
 * back-key state is left. The fixture fills the three needs to 100, so a test lowers just the
 * values it is about and then calls a button's method directly. warning() hides the toast as it
 * reads it, so a message can't be counted again for the next press.
 */
#include "GameTest.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/ui/Text.h"
#include "hub/hud/HeadUpButtons.h"
#include "jobs/list/AlbaControll2.h"
#include "life/Calendar.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/SimpleNotice.h"
#include "university/classes/UniversityControll.h"

namespace {

struct HeadUpButtonsTest : GameTest {
    HeadUpButtons& buttons = *hub().buttons;
    StatData& needs = saved().StatData;

    HeadUpButtonsTest() {
        TextSetting::ChangeLanguage(1);
        needs.St_isHungry = needs.St_isFun = needs.St_isClean = 100;
    }

    // What the toast says, which is hidden then
    static std::string warning() {
        Object& toast = hub().ObjSimpleNotice->object();
        if (!toast.shown()) return "";
        toast.hide();
        return toast.find("text_content")->get<Text>().markup();
    }
};

TEST_F(HeadUpButtonsTest, TheUniversityOpensInTermAndWarnsOfTheFirstThingThatIsLow) {
    const Object& menu = hub().Uni_->object();
    const struct {
        int month, week;
        float energy, hungry;
        bool opens;
        std::string says;
    } cases[]{{7, 1, 1000, 100, false, T::S(542)},
              {6, 4, 1000, 100, false, T::S(542)},
              {6, 3, 1000, 100, true, ""},
              {3, 1, 50, 20, true, "Energy is running low."},
              {3, 1, 1000, 20, true, T::S(30)}};
    for (auto& [month, week, energy, hungry, opens, says] : cases) {
        // Turns count weeks, four to a month: the first week of July is 48 + 24 + 0 = 72 and the
        // last of June is 71. Both keep the menu shut, while 70 opens it.
        saved().Characterdata.isDay = 48 + (month - 1) * 4 + week - 1;
        hub().calendar->WeekTextsetting();
        needs.isEnergy = energy;
        // With energy 50 and fullness 20 both are low, but the toast names energy alone.
        needs.St_isHungry = hungry;
        buttons.Btn_GoUniversity();
        EXPECT_EQ(menu.shown(), opens) << month;
        EXPECT_EQ(OpenWindow::any(), opens) << month;
        EXPECT_EQ(warning(), says) << month;
        // A second press closes the menu, so the next case starts without an open window.
        if (opens) buttons.Btn_GoUniversity();
        EXPECT_FALSE(menu.shown());
        EXPECT_FALSE(OpenWindow::any());
    }
}

TEST_F(HeadUpButtonsTest, TheBackKeyClosesWhatTheButtonsOpened) {
    needs.isEnergy = 0;
    buttons.Btn_GoAlba2();
    EXPECT_TRUE(hub().Alba2_->object().shown());
    EXPECT_EQ(warning(), "") << "energy is told in the list itself";
    hub().backKey->HandleBackKey();
    EXPECT_FALSE(hub().Alba2_->object().shown());
    EXPECT_EQ(OpenWindow::currentState(), BackKey::MainScreen);
}

}  // namespace
