#include "tutorials/opening/Tutorial3.h"

#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Text.h"
#include "hub/floor/Things.h"
#include "npc/EmtyNPC.h"
#include "phone/PhoneControll.h"
#include "phone/calls/DummyBank.h"
#include "tutorials/Pointing.h"
#include "tutorials/Script.h"

namespace {

constexpr Cell doors[]{{1, 0}, {6, 0}}, stairs{16, -4};
constexpr float atThePlatform = 3, farAway = -25;

Cell doorFor(const EmtyNPC& passenger) { return doors[passenger.object().position().x > atThePlatform ? 1 : 0]; }

Routine board(Ref<EmtyNPC> passenger) {
    passenger->HandItem->hide();
    return passenger->MovePath2(doorFor(*passenger));
}

}  // namespace

void Tutorial3::bind(Binder& b) {
    b("Obj_Subway", Obj_Subway);
    b("DummyList", DummyList);
}

Routine Tutorial3::Tuto3FirstSetting() {
    constexpr int platform = 3;
    sfx(Sfx::Train);
    stage().look(platform);
    you().leaves();
    bird().object().hide();
    co_await fromBlack();
    co_await say(Voice::Loudspeaker, 57,  // “Next stop: Dandelby. Dandelby!”
                 58);                     // “Please mind the gap, and don't forget your dreams.”
    co_await theRide();
    co_await say(Voice::Player, 59, 60,  // “So this is it. My new town.” “Nobody knows me here.”
                 61,                     // “Nobody wakes me up, either.”
                 loudly(62, 15),         // “I can do whatever I want!”
                 63,                     // “...As long as I can pay for it.”
                 64,                     // “Rent. Tuition. Food. Socks.”
                 65);                    // “How much can it be, really?”
    co_await theBill();
}

Routine Tutorial3::theRide() {
    co_await MoveObject(atThePlatform);
    co_await seconds(1);
    for (const Cell door : doors) {
        const Ref<EmtyNPC> arrival = stage().enter(door.middle());
        arrival->DummyFirstSetting(0);
        arrival->object().start(arrival->MovePath2(stairs));
    }
    co_await seconds(2);
    you().at(doors[1].middle()).appears();
    birdAppears({0, 0});
    co_await walkTo(3, -3);

    const Ref<EmtyNPC> dreamer = DummyList.back();
    for (auto& passenger : DummyList)
        if (passenger != dreamer) passenger->object().start(board(passenger));
    co_await seconds(1);
    dreamer->EmotionSetting(Feeling::Surprise);
    co_await seconds(1);
    dreamer->EmotionSetting(Feeling::Flustered);
    co_await board(dreamer);
    start(MoveObject(farAway));
    co_await seconds(2);
}

// The parents have paid this one: nothing is charged.
Routine Tutorial3::theBill() {
    hub().CString_->onSkip = nullptr;
    you().holds("ItemSprite", Item::Smartphone);
    co_await callOut(nameOf(Voice::Player), 105);  // “Huh? My phone. The bank?!”
    co_await seconds(1);
    hub().CString_->object().hide();
    hub().UI_Top_icon_DayOBJ->find("TextisWeek")->get<Text>().set(T::W(315));  // “Moving Day”
    for (auto& group : {hub().UI_Top_All, hub().UI_Top_Right}) group->show();
    const Within phone(hub().PC_->object());
    const Pointing ringing(*hub().UI_Bot_PhoneDummy);
    co_await DummyBank::collect(Call::FirstTuition);
}

Routine Tutorial3::MoveObject(float moveDistance) {
    constexpr float moveSpeed = 5;
    const double length = (Obj_Subway->position().x - moveDistance) / moveSpeed;
    co_await tween(*Obj_Subway).x(moveDistance, length, Ease::inOutSine);
}
