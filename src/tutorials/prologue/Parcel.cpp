/*
 * Leads the player through a message with a parcel, a ticket draw, a new hairstyle and a lunch
 * that the bird steals. Most steps point at one control and wait for the event by which the
 * feature itself reports that it is done. The order matters: the phone stays open from the message
 * to the end of the draw, and the buttons for bag and closet appear only after the rewards have
 * been seen.
 */
#include <list>

#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "data/texts/TextSetting.h"
#include "endings/OTLWindow.h"
#include "engine/ui/Box.h"
#include "home/Costumes.h"
#include "home/bag/NewCosInven.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Things.h"
#include "hub/hud/NeedBars.h"
#include "phone/PhoneControll.h"
#include "phone/TicketPanel.h"
#include "phone/messages/Messages.h"
#include "tutorials/Pointing.h"
#include "tutorials/Script.h"
#include "tutorials/prologue/Chapters.h"
#include "tutorials/prologue/Prologue.h"

namespace {

// Serves both as the key into FoodInfo and as the number of the food in the player's hand. The key
// must exist there, as at() throws otherwise.
constexpr int lunch = 61;

Object& onThePhone(std::string_view name) { return control(hub().PC_->object(), name); }

// Empties recipes and messages, so that Dad's thread is the one at the front of the list when
// aMessageFromDad() points there. The count is refreshed last, to match the emptied list.
void ResettingData_TutoParcel() {
    bird().object().setPosition({-2, 1});
    std::ranges::fill(change(saved().Recipedata).Get, 0);
    change(MessageList::MessageDataDic).clear();
    hub().messages->MessageCount();
}

Routine aMessageFromDad() {
    hub().messages->MakeMessage(Friend::Dad, 0);
    you().feels(Feeling::Surprise).holds("ItemSprite", Item::Smartphone);
    co_await pointAt(hub().UI_Bot_Phone, Event::PhoneOpened, Veil::Pale);
    co_await pointAt(onThePhone("App2"), Event::AppOpened);
    layOut();
    co_await pointAt(*onThePhone("Trs_List").children().front(), Event::ThreadOpened);
    {
        // The block ends both helpers once the parcel has arrived, before the rewards are shown.
        const Within chat(onThePhone("Trs_List2"));
        const Pointing answers(*hub().PC_->object().find("Img_Btn2_Trs"));
        co_await guide().next(Event::ParcelReceived);
    }
    co_await rewardsSeen();
    hub().UI_Bot_iconObj[BottomButton::Bag]->show();
    // The way back to the phone's start page is reported with the same event as the opening of an
    // app.
    co_await pointAt(onThePhone("BTN_BACK"), Event::AppOpened);
}

Routine drawAnOutfit() {
    Object& tickets = hub().ticketUse->object();
    co_await pointAt(onThePhone("App8"), Event::AppOpened);
    co_await pointAt(onThePhone("Btn_InappDraw"), Event::DrawOpened);
    co_await pointAt(control(tickets, "Btn_EXPlusMAXMAX"), Event::MostTicketsChosen);
    co_await pointAt(control(tickets, "Btn_PuechaseOK"), Event::DrawConfirmed);
    co_await rewardsSeen();
    hub().UI_Bot_iconObj[BottomButton::Closet]->show();
    co_await pointAt(onThePhone("BTN_EXIT"), Event::PhoneClosed);
    you().emptyHanded().calm();
}

Routine chooseANewHair() {
    NewCosInven& closet = *hub().inventory;
    layOut();
    // A list builds each Pointing in place and never moves it when more are added.
    std::list<Pointing> newHairs;
    for (int index = 0; const BagEntry& hair : closet.listed())
        if (Object* cell = closet.cell(index++); cell && !costumes(CostumeKind::Hair).isWorn(hair.key))
            newHairs.emplace_back(*cell);
    // Without a new hair nothing is pointed at, and waiting for a choice would hold up the story.
    if (!newHairs.empty()) co_await guide().next(Event::HairChosen);
}

Routine dressUp() {
    co_await pointAt(hub().UI_Bot_iconObj[BottomButton::Closet], Event::InventoryOpened, Veil::Pale);
    co_await chooseANewHair();
    Object& closet = hub().inventory->object();
    // The button is left out if it isn't shown, since its event could not come then.
    if (Object* wear = closet.find("btn_Select0"); wear->shown()) co_await pointAt(*wear, Event::ClothesPutOn);
    closet.hide();
    co_await say(Voice::Player, 189,  // “Not bad!”
                 190);                // “New town, new hair, empty stomach. Wasn't there food in that parcel?”
}

Routine haveLunch() {
    NewCosInven& bag = *hub().inventory;
    co_await pointAt(hub().UI_Bot_iconObj[BottomButton::Bag], Event::InventoryOpened, Veil::Pale);
    co_await pointAt(control(bag.object(), "btn_Select4"), Event::Eats);
    // Prologue::hear() takes the Eats event for the story, so this scene closes the bag, fills the
    // hunger bar and puts the food in the player's hand itself.
    bag.Panel_Exit();
    hub().needs->StatuPlusSetting(NeedBars::Hungry, TextSetting::FoodInfo.at(lunch).Hungry);
    you().holds("FoodSprite", lunch);
}

Routine theBirdWantsSome() {
    constexpr int stolenLunch = 0;  // the first card of the album
    // One cell below the player: feet at (2, -1) give near at (2, -2).
    const Cell feet = hub().Player_isMe->walker->cell(), near{feet.x, feet.y - 1};
    hub().CString_->onSkip = nullptr;
    bird().object().start(bird().flyTo(near));
    co_await say(Voice::Bird, 94);  // “Chirp.”
    you().feels(Feeling::Puzzled);
    co_await seconds(2);
    co_await say(Voice::Bird, 95);  // “Chirp, chirp?”

    sfx(Sfx::Sting);
    you().feels(Feeling::Surprise);
    co_await seconds(2);
    you().calm();
    // Each round ends at near, so the bird is beside the player again when the lunch is gone.
    for (int peck = 0; peck < 2; ++peck) {
        co_await bird().flyTo(feet);
        sfx(Sfx::Pop);
        co_await bird().flyTo(near);
    }
    you().emptyHanded();
    birdHops();
    co_await say(Voice::Bird, 96);  // “CHIRP!”

    sfx(Sfx::Sting);
    you().pose(Stance::Busy);
    co_await callOut(nameOf(Voice::Player), loudly(97, 20));  // “Hey! That was MY lunch!”
    // No fromBlack() follows in this chapter, so it ends with the screen still dark.
    co_await toBlack();
    hub().CString_->object().hide();
    hub().OTL_->OTLFirstSetting(stolenLunch, OTLWindow::Kind::Achievement);
    co_await guide().next(Event::CardsClosed);
}

}  // namespace

Routine Cor_TutoParcelSetting() {
    co_await toBlack();
    ResettingData_TutoParcel();
    co_await fromBlack();
    // Needed again, because the chapter before took the skip button away in its farewell.
    offerSkip();
    you().feels(Feeling::Speechless);
    co_await say(Voice::Player, 106);  // “It's so quiet here...”
    co_await aMessageFromDad();
    co_await drawAnOutfit();
    co_await dressUp();
    co_await haveLunch();
    co_await theBirdWantsSome();
}
