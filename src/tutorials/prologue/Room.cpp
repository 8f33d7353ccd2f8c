#include "data/save/DataManager.h"
#include "engine/base/OnExit.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/furniture/FurShopControll.h"
#include "home/furniture/Furniture.h"
#include "hub/floor/Rewards.h"
#include "hub/start/NewGame.h"
#include "life/activities/GoingToFurniture.h"
#include "npc/Actor.h"
#include "npc/EmtyNPC.h"
#include "phone/PhoneControll.h"
#include "phone/PhoneDummy.h"
#include "tutorials/Pointing.h"
#include "tutorials/Script.h"
#include "tutorials/prologue/Chapters.h"
#include "tutorials/prologue/Prologue.h"

using enum Stance;

namespace {

// He has a word about something of the head-up display, which shines out of the dark meanwhile.
Routine explains(const Actor ludo, Ref<Object> part, int sentence) {
    const Pointing pointer(*part, Veil::Dark);
    const CStringAni::Raised outOfTheWay(part->worldPosition().y < hub().UI_Bot_All->worldPosition().y);
    co_await ludo.says(sentence);
}

// The display comes piece by piece.
void hideDisplay() {
    for (auto& part : {hub().UI_Top_Left, hub().UI_Top_icon_Energy, hub().UI_Top_icon_Hungry, hub().UI_Top_icon_Fun,
                       hub().UI_Bot_Left, hub().UI_Bot_Right, hub().UI_Bot_PhonePivot, hub().Trs_TalkNotice})
        part->hide();
    for (auto& button : hub().UI_Bot_iconObj) button->hide();
}

Routine welcome(const Actor ludo) {
    ludo.pose(Talks);
    co_await ludo.says(69);  // “Hello, hello! You must be {name}.”
    offerSkip();
    co_await ludo.says(70);  // “I'm the estate agent, and this is your new home! Timo lives here, too. He's at work.”
    co_await explains(ludo, hub().UI_Top_icon_DayOBJ, 71);  // “Up here is the date. Every time you sleep, a week...”
    hub().UI_Bot_PhonePivot->show();
    hub().PCDummy_->nudge();
    const OnExit quiet([] { hub().PCDummy_->stopNudging(); });
    co_await explains(ludo, hub().UI_Bot_Phone, 72);  // “And that's your phone. It rings when something matters....”
}

// A button that can't be seen lies over the piece, so that all else in the room stays deaf.
Routine pointAtFurniture(int kind) {
    GridControll& piece = *hub().MM->NowRoom_->grid(kind);
    Object& spot = templates().create("tutorials/in-the-room", layer("hud"));
    const OnExit gone([spot = Ref(spot)] {
        if (spot) spot->destroy();
    });
    bool tapped = false;
    spot.get<Button>().onTap = [&tapped] { tapped = true; };
    spot.show();
    const Pointing pointer(spot);
    co_await until([&] {
        spot.setWorldPosition(piece.seat(0).middle() + Vec2{0, 0.5f});
        return tapped;
    });
    sfx(Sfx::Click);
    goToFurniture(piece);
}

Routine freshenUp(const Actor ludo) {
    ludo.pose(Stands);
    you().pose(Talks);
    co_await seconds(2);
    you().pose(Stands);
    ludo.pose(Talks);
    co_await ludo.says(73);  // “My, you look dusty from the trip.”
    hub().UI_Top_Left->show();
    co_await explains(ludo, hub().UI_Top_icon_Clean, 74);  // “See? Your hygiene is low. Go on, freshen up!”
    ludo.pose(Stands);
    co_await pointAtFurniture(Furniture::Toilet);
    co_await guide().next(Event::ActivityEnded);

    co_await walkTo(0, -1);
    ludo.pose(Talks);
    co_await explains(ludo, hub().UI_Top_icon_Clean, 75);  // “Fresh as a daisy! Your hygiene went up.”
    for (auto& need : {hub().UI_Top_icon_Hungry, hub().UI_Top_icon_Fun}) need->show();
    co_await explains(ludo, hub().UI_Top_icon_Fun, 76);  // “Fullness and fun work the same way. Don't let them hit...”
    hub().UI_Top_icon_Energy->show();
    co_await explains(ludo, hub().UI_Top_icon_Energy, 77);  // “Energy is what jobs and classes cost. Sleep brings...”
    co_await ludo.says(78,                                  // “Better furniture helps you recover faster.”
                       79);  // “Speaking of furniture... yours is older than I am. Take out your phone!”
    ludo.pose(Stands);
}

Routine furnish() {
    Object& phone = hub().PC_->object();
    co_await pointAt(hub().UI_Bot_Phone, Event::PhoneOpened, Veil::Pale);
    co_await pointAt(control(phone, "App7"), Event::AppOpened);
    layOut();
    const OnExit allForSale([shop = hub().FurShop_] {
        if (shop) shop->sellOnly({});
    });
    for (const int kind : basicFurniture) {
        hub().FurShop_->sellOnly(kind);
        const Pointing piece(*hub().FurShop_->cellOf(kind));
        co_await until([kind] { return furnitureRank(kind) > 0; });
    }
    co_await pointAt(control(phone, "BTN_EXIT"), Event::PhoneClosed);
}

Routine aBirdMovesIn(const Actor ludo) {
    ludo.pose(Talks);
    co_await ludo.says(82);  // “A sink, a desk, a toilet and a bed. What a palace!”
    you().feels(Feeling::Puzzled);
    co_await ludo.says(83, 84);  // “You'll swap them for nicer ones in no time.” “Hm? Do you hear flapping, {name}?”
    ludo.pose(Stands);
    you().feels(Feeling::Surprise);
    co_await seconds(1);
    sfx(Sfx::Pop);
    you().calm().pose(Busy);
    birdAppears({0, -5});
    co_await bird().flyTo({-2, 0});
    you().pose(Stands);
    co_await seconds(2);

    ludo.pose(Talks);
    co_await ludo.says(85);  // “A bird! It must have followed you.”
    hub().UI_Bot_Left->show();
    hub().UI_Bot_iconObj[BottomButton::Info]->show();
    co_await explains(ludo, hub().UI_Bot_iconObj[BottomButton::Info], 86);  // “Tap here to see all about yourself....”
    co_await ludo.says(87,   // “Lucky you. Birds live here free of charge.”
                       88);  // “And here's a little housewarming gift.”
    ludo.pose(Stands);
}

Routine takeLeave(const Actor ludo) {
    give({Reward::gems(100)});
    co_await rewardsSeen();
    ludo.pose(Talks);
    co_await ludo.says(89);  // “Spend them wisely. Or on hats. I won't judge.”
    ludo.pose(Stands);
    hub().CString_->onSkip = nullptr;
    co_await callOut(ludo.person->name(), 98);  // “Well, I'm off. Rent is due in week four. Bye!”
    co_await ludo.person->MovePath2(hub().MM->home->cell("GatePos"));
    hub().CString_->object().hide();
}

}  // namespace

Routine Cor_TutoRoomSetting() {
    constexpr int estateAgent = 0;
    hideDisplay();
    bird().object().hide();
    const Actor ludo(*stage().enter(hub().MM->home->spot("Start_Room") + Vec2{1.8f, 0}));
    ludo.person->CharacterSetting_nomal(estateAgent);
    co_await fromBlack();
    co_await welcome(ludo);
    co_await freshenUp(ludo);
    co_await furnish();
    co_await aBirdMovesIn(ludo);
    co_await takeLeave(ludo);
}
