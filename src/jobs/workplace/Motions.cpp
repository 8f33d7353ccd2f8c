// What an hour of work looks like when it goes well, and when it doesn't

#include "engine/world/Sprite.h"
#include "hub/ControllCenter.h"
#include "jobs/Job.h"
#include "jobs/workplace/StoreControll.h"
#include "npc/DummyControll.h"
#include "npc/EmtyNPC.h"
#include "world/player/isPlayerState.h"

namespace {

using enum Stance;

// The two frames of the same picture set that a scene swaps to turn a whole parcel into a broken
// one in the player's hands.
constexpr int wholeParcel = 2, brokenParcel = 13;  // of ItemSprite2

// What a scene needs, gathered from the store when the hour starts. The scenes take it by value
// because they are coroutines: their copy lives in the coroutine frame, while the Hour made in
// SucMotion or FailMotion is gone once that function returns. A reference parameter would dangle
// after the first wait. Colleague and guest are built from null pointers where the place has none.
struct Hour {
    Hour(StoreControll& store, double length)
        : store(store),
          me(hub().Player_isMe.get()),
          colleague(store.WithNPC.get()),
          guest(store.SPNPC.get()),
          length(length) {}

    Ref<StoreControll> store;
    Role me, colleague, guest;
    double length;

    // Waits are counted in beats, so one length sets the pace of a scene: at 0.5 seconds to the
    // beat, beat(2) waits one second.
    auto beat(int count = 1) const { return seconds(count * length); }
    // A number beyond the crowd gives a Role built from nullptr instead of reading past the end of
    // DummyNPC, so crew can name customers 0 to 2 without counting them first.
    Role customer(int number) const {
        return number < std::ssize(store->DummyNPC) ? store->DummyNPC[number].get() : nullptr;
    }
    void everybody(Stance stance, int face = -1) const {
        for (auto& one : store->DummyNPC) Role(one.get()).pose(stance).face(face);
    }
    // The first of the crew does one thing, the two others another.
    void crew(Stance first, Stance others) const {
        // Only customers 0, 1 and 2 are reached here; further ones keep the pose they had.
        customer(0).pose(first);
        for (int number : {1, 2}) customer(number).pose(others);
    }
};

Routine serve(Hour hour) {
    // Chosen once and kept, because anyGoods picks at random: a second call could put something
    // else into the guest's hand than lay on the counter.
    const std::string goods = hour.store->anyGoods();
    hour.store->showItem(0, goods);
    hour.me.pose(Busy);
    hour.guest.pose(TurnedAway);
    co_await hour.beat();
    hour.me.pose(Stands);
    hour.store->hideItems({0});
    // The hand item is reached through the figure itself and not through the Role, so this step
    // needs its own check for a place without a special customer.
    if (const auto& guest = hour.store->SPNPC) {
        guest->HandItem->get<Sprite>().show(goods);
        guest->HandItem->show();
    }
    hour.guest.pose(Talks).face(Face::Delighted);
    co_await hour.beat();
    hour.guest.calm();
}

Routine getComplaint(Hour hour) {
    // FailMotion does not call nextInLine as SucMotion does, so a bad scene that wants a fresh
    // guest at the start spot calls it itself, as here, in loseThePupils and in dropTheParcel. The
    // other bad scenes go on with whoever is there.
    hour.store->nextInLine();
    // Only the visibility changes: item 0 keeps whatever picture it had last.
    hour.store->showItems({0});
    hour.me.pose(Stands);
    hour.guest.pose(BusyTurnedAway);
    co_await hour.beat();
    hour.me.pose(Bows);
    hour.guest.feels(Feeling::Shock).pose(Shouts);
    co_await hour.beat();
    hour.guest.pose(Stands).calm().leaves();
    hour.store->hideItems({0});
}

Routine cook(Hour hour) {
    hour.store->showItem(0, "FoodSprite/33");
    hour.me.pose(BusyTurnedAway);
    hour.guest.pose(Talks);
    co_await hour.beat();
    hour.store->hideItems({0});
    hour.guest.feels(Feeling::Pleased).pose(Talks).face(Face::Delighted);
    co_await hour.beat();
    hour.guest.calm();
}

Routine burnTheDish(Hour hour) {
    hour.store->showItem(0, "FoodSprite/83");
    // Needs a second WithNPCPos spot in the place. The colleague stays there until
    // AlbaStartResetting draws a spot for the next hour.
    hour.colleague.at(hour.store->spot("WithNPCPos", 1)).pose(Stands);
    hour.me.pose(Stands);
    hour.guest.pose(Talks);
    co_await hour.beat();
    hour.me.pose(Bows);
    hour.guest.feels(Feeling::Shock).pose(Shouts);
    hour.colleague.pose(Bows);
    co_await hour.beat();
    hour.store->hideItems({0});
}

Routine playAtTheTill(Hour hour) {
    hour.guest.leaves();
    hour.store->showItem(0, "ItemSprite/4");
    hour.me.pose(Sighs);
    // One wait of two beats, as long as the two single beats of serve, so a good and a bad hour in
    // the shop take the same time.
    co_await hour.beat(2);
    hour.store->hideItems({0});
}

// Items 1 and 3 are the state before the beat, items 0, 2 and 4 the state after it. Both steps set
// all five, so the result does not depend on what the last hour left standing.
Routine pack(Hour hour) {
    hour.store->hideItems({0, 2, 4});
    hour.store->showItems({1, 3});
    hour.me.holds("ItemSprite2", wholeParcel).pose(Busy);
    hour.crew(Stands, Busy);
    hour.colleague.pose(Stands);
    co_await hour.beat();
    hour.store->hideItems({1, 3});
    hour.store->showItems({0, 2, 4});
    hour.me.emptyHanded().pose(Stands);
    hour.crew(Stands, Stands);
    hour.guest.calm();
}

Routine breakTheBox(Hour hour) {
    hour.store->hideItems({2, 4});
    hour.store->showItems({0, 1, 3});
    hour.me.holds("ItemSprite2", wholeParcel).calm().pose(Busy);
    co_await hour.beat();
    hour.store->hideItems({1, 3});
    hour.store->showItems({2, 4});
    hour.me.holds("ItemSprite2", brokenParcel).pose(Sighs).feels(Feeling::Surprise);
    co_await hour.beat();
    hour.me.calm();
}

Routine takeACall(Hour hour) {
    hour.me.pose(Busy);
    co_await hour.beat();
    hour.me.pose(Talks);
    co_await hour.beat();
}

Routine hangUp(Hour hour) {
    hour.me.pose(Talks);
    co_await hour.beat();
    hour.me.pose(Shouts).feels(Feeling::Shock);
    co_await hour.beat();
}

Routine amuse(Hour hour) {
    hour.me.pose(Busy);
    hour.guest.pose(Stands);
    co_await hour.beat(2);
    hour.guest.calm();
}

Routine annoy(Hour hour) {
    hour.me.pose(Busy).feels(Feeling::Surprise);
    hour.guest.feels(Feeling::Shock).pose(Talks).face(Face::Cross);
    co_await hour.beat(2);
    hour.me.calm();
    hour.guest.calm().ownFace();
}

Routine teach(Hour hour) {
    hour.store->showItem(0, hour.store->anyGoods());
    hour.me.pose(Busy);
    hour.guest.pose(Stands);
    hour.everybody(Stretches, Face::Delighted);
    co_await hour.beat();
    hour.guest.face(Face::Delighted);
    co_await hour.beat();
    hour.me.pose(Stands);
    hour.crew(Stands, Stands);
}

Routine loseThePupils(Hour hour) {
    hour.store->nextInLine();
    hour.store->showItem(0, hour.store->anyGoods());
    hour.me.pose(Stands);
    hour.everybody(TurnedAway);
    // Has to follow everybody, which would otherwise turn this pupil away with the rest.
    hour.customer(0).pose(Dozes);
    co_await hour.beat();
    hour.me.feels(Feeling::Speechless).pose(Bows);
    hour.guest.face(Face::Cross);
    co_await hour.beat();
}

Routine lecture(Hour hour) {
    hour.me.pose(Busy);
    hour.everybody(BusyTurnedAway);
    co_await hour.beat();
    hour.me.pose(Claps);
    hour.everybody(ClapsTurnedAway, Face::Delighted);
    co_await hour.beat();
    hour.everybody(TurnedAway);
}

Routine bore(Hour hour) {
    hour.me.pose(Busy);
    hour.everybody(TurnedAway);
    co_await hour.beat();
    hour.me.pose(Sighs).feels(Feeling::Surprise);
    hour.everybody(Stands, Face::Sleepy);
    co_await hour.beat();
    hour.me.calm();
    hour.everybody(TurnedAway);
}

// Goes through three states: items 2 and 3, then 1, 4 and 5, then 1, 6 and 7. Item 1 stays on view
// from the second state on, and the next call starts by hiding it again.
Routine load(Hour hour) {
    hour.store->hideItems({1, 4, 5, 6, 7});
    hour.store->showItems({2, 3});
    hour.me.holds("ItemSprite2", wholeParcel).pose(Busy);
    hour.crew(Stands, Busy);
    hour.colleague.pose(Stands);
    hour.guest.pose(Stands);
    co_await hour.beat();
    hour.store->hideItems({2, 3});
    hour.store->showItems({1, 4, 5});
    hour.me.emptyHanded().pose(Stands);
    hour.crew(Busy, Stands);
    hour.colleague.pose(Busy);
    // Waiting for the walk keeps items 4 and 5 on view until the courier has reached the door.
    // This stage therefore lasts as long as the walk and not a number of beats; without a courier
    // it passes with no wait at all.
    if (const auto& courier = hour.store->SPNPC)
        co_await courier->MovePath_alba(Cell::at(hour.store->spot("Pos_Door")), false);
    hour.store->hideItems({4, 5});
    hour.store->showItems({6, 7});
    hour.crew(Stands, Stands);
    hour.colleague.pose(Stands);
    hour.guest.calm();
}

Routine dropTheParcel(Hour hour) {
    hour.store->nextInLine();
    hour.store->hideItems({1, 4, 5, 6, 7});
    hour.store->showItems({2, 3});
    hour.me.holds("ItemSprite2", wholeParcel).calm().pose(Busy);
    co_await hour.beat();
    hour.store->hideItems({2, 3});
    hour.store->showItems({4, 5});
    hour.me.holds("ItemSprite2", brokenParcel).pose(Sighs).feels(Feeling::Surprise);
    hour.guest.feels(Feeling::Surprise).face(Face::Cross);
    co_await hour.beat();
    hour.store->hideItems({4, 5});
    hour.me.calm();
    hour.guest.calm();
}

Routine build(Hour hour) {
    hour.me.pose(Busy);
    co_await hour.beat(2);
}

Routine burstAPipe(Hour hour) {
    // The scene ends with item 0 on view, so a second failed hour must hide it first for it to
    // appear anew at the second beat.
    hour.store->hideItems({0});
    hour.everybody(Busy);
    hour.me.feels(Feeling::Puzzled).pose(Busy);
    hour.guest.pose(TurnedAway);
    co_await hour.beat();
    hour.store->showItems({0});
    hour.everybody(Stands);
    hour.me.feels(Feeling::Speechless).pose(Sighs);
    hour.guest.pose(Stands).face(Face::Shouting);
    co_await hour.beat();
}

// The co_return makes this a coroutine that ends at once. It fills the library's row so that
// SucMotion and FailMotion can call the table's pointers without a null check.
Routine nothing(Hour) { co_return; }

struct Motions {
    Routine (*good)(Hour);
    Routine (*bad)(Hour);
};
// The row number is the job number. A new job needs its row at the same position here and in
// staffOf; the static_assert notices a missing row but not two that are swapped.
constexpr auto motions = std::to_array<Motions>({
    {serve, getComplaint},   // café
    {serve, getComplaint},   // fast food
    {cook, burnTheDish},     // restaurant
    {serve, playAtTheTill},  // corner shop
    {serve, getComplaint},   // supermarket
    {pack, breakTheBox},     // movers
    {serve, getComplaint},   // costume shop
    {takeACall, hangUp},     // call centre
    {amuse, annoy},          // fun fair
    {teach, loseThePupils},  // tutoring
    {lecture, bore},         // academy
    {nothing, nothing},      // library
    {load, dropTheParcel},   // parcels
    {build, burstAPipe},     // building site
});
static_assert(motions.size() == Job::count);

}  // namespace

// Not a coroutine itself: the player's move and the new guest happen during the call, and the
// returned Routine holds the scene. The player stands at MyPos 0 in a good hour and at MyPos 1 in
// a bad one, so a place needs both spots.
Routine StoreControll::SucMotion(double beat) {
    const Hour hour(*this, beat);
    hour.me.at(spot("MyPos", 0));
    nextInLine();
    return motions.at(Num_NowAlba).good(hour);
}

Routine StoreControll::FailMotion(double beat) {
    const Hour hour(*this, beat);
    hour.me.at(spot("MyPos", 1));
    // The guest is not renewed here and may still hold the pose of the hour before. Scenes such as
    // breakTheBox and hangUp don't pose the guest, so it is done for them.
    hour.guest.pose(Stands);
    return motions.at(Num_NowAlba).bad(hour);
}
