/*
 * Opens and closes the phone as a player would and checks which windows survive, which buttons can
 * be reached and who may keep a window open. The fixture swaps the app registry for one with four
 * plain screens, so the tests depend on the shell and not on what the apps contain. Time has to
 * run after a call starts or ends before the touch checks are made.
 */
#include "GameTest.h"
#include "data/save/DataManager.h"
#include "engine/drawing/Camera.h"
#include "engine/ui/Canvas.h"
#include "hub/Guide.h"
#include "hub/floor/Cards.h"
#include "hub/hud/HeadUpButtons.h"
#include "phone/PhoneControll.h"
#include "ui/dialogs/BackButtonHandler.h"

namespace {

struct PhoneShellTest : GameTest {
    PhoneControll& phone = *hub().PC_;

    // Any screen will do.
    PhoneShellTest() {
        using enum PhoneApp;
        // The whole registry is replaced before a test opens anything, so an app that a new test
        // needs must be added to the list below.
        phone.apps = Registry<PhoneApp, PhoneControll::App>("phone app");
        for (PhoneApp app : {Bank, ReportCard, Furniture, CostumeMall}) phone.apps.add(app, {"hub/settings"});
    }

    // Asks the canvas what a touch at the button's middle would hit, then climbs the parents. A
    // hit on a child of the button counts, while anything lying over it makes the result false.
    static bool canBeTapped(const Object& button) {
        const Object* hit = canvas().touch.at(camera().toPixels(button.worldPosition()));
        while (hit && hit != &button) hit = hit->parent();
        return hit;
    }
};

TEST_F(PhoneShellTest, ABillRingsOverEverythingAndHasNoWayOut) {
    int answered = 0;
    // Adds one only if the bank window is already open when the call is answered, so answered == 1
    // proves both the order and that it happened once.
    phone.ring(Call::Rent, [&] { answered += phone.window(PhoneApp::Bank)->shown(); });
    run(0.2);
    EXPECT_TRUE(canBeTapped(*hub().UI_Bot_PhoneDummy));
    EXPECT_FALSE(canBeTapped(*hub().UI_Bot_iconObj[0]));

    hub().buttons->Btn_OpenDummyPhone();
    // The back key must not get the player out of a bill: the bank stays open and Btn_Bot stays
    // hidden.
    hub().backKey->HandleBackKey();
    EXPECT_EQ(answered, 1);
    EXPECT_TRUE(phone.window(PhoneApp::Bank)->shown());
    EXPECT_FALSE(phone.Btn_Bot->shown());

    phone.object().hide();
    // The call was used up by the first answer, so the same button no longer opens the phone.
    hub().buttons->Btn_OpenDummyPhone();
    run(0.2);
    EXPECT_FALSE(phone.object().shown()) << "nobody calls any more";
    EXPECT_TRUE(canBeTapped(*hub().UI_Bot_iconObj[0]));
    hub().buttons->Btn_OpenPhone();
    EXPECT_TRUE(phone.Btn_Bot->shown());
}

TEST_F(PhoneShellTest, ClosingForgetsTheLongListsAndBringsTheCooksCard) {
    // A Ref reads false once its object is gone. Both are taken before anything closes, to tell
    // the destroyed furniture window from the mall, which is kept.
    const Ref<Object> furniture = phone.window(PhoneApp::Furniture), mall = phone.window(PhoneApp::CostumeMall);
    // Nine known recipes are one too few for card 140; closing the phone with ten brings it.
    for (int known : {9, 10}) {
        std::fill_n(saved().Recipedata.Get.begin(), known, 2);
        phone.btn_GoApp(PhoneApp::Furniture);
        phone._Exit();
        EXPECT_EQ(earned(140), known == 10);
    }
    EXPECT_FALSE(furniture);
    EXPECT_TRUE(mall);
}

TEST_F(PhoneShellTest, TheReportCardStaysWhileTheBirdHasMoreToSay) {
    // Returning true takes the event over, and the phone then leaves the report card open on exit.
    guide().listen(phone, [](Event event, int) { return event == Event::ReportCardClosed; });
    phone.btn_GoApp(PhoneApp::ReportCard);
    phone._Exit();
    EXPECT_TRUE(phone.window(PhoneApp::ReportCard)->shown());
}

}  // namespace
