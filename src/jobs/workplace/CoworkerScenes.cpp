/*
 * Plays the scenes between the player and a colleague after a shift. afterHours is the way in: it
 * looks up the friend at the job and runs either the first meeting or the first story that is due.
 * A story is a coroutine that places its figures while the screen is black, lifts the black, and
 * then strings moves, looks and pauses together with co_await. The scenes work on the store that
 * the hub now points to and on its colleague, so both have to stay there until the end.
 */
#include "jobs/workplace/CoworkerScenes.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Things.h"
#include "jobs/Job.h"
#include "jobs/workplace/StoreControll.h"
#include "life/work/FirstMeeting.h"
#include "life/work/Stories.h"
#include "npc/DummyControll.h"
#include "npc/EmtyNPC.h"
#include "ui/scenes/Stage.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"

namespace {

using enum Stance;

constexpr auto speechless = "................????????";

// The store and its figures are looked up at each call and not kept, so the helpers below follow
// whichever store is current.
StoreControll& store() { return *hub().MM->_NowStore; }
Role me() { return hub().Player_isMe.get(); }
Role colleague() { return store().WithNPC.get(); }
Routine meTo(Cell cell) { return GameManager::GM_->MoveTargetPos(cell); }
Routine colleagueTo(Cell cell) { return store().WithNPC->MovePath(cell); }
void pop() { sfx(Sfx::Pop); }

// The talk can be awaited at once or kept while the figures go on acting. Shouted lines use size
// 20, the muttered ones 6.
Running colleagueSays(std::vector<std::string> lines, int size = 10) { return talkAs(*store().WithNPC, lines, size); }

// Clears the shop and ends whatever pose the work has left, so that a story starts from a known
// state. The two rush hour stories do without it, as they need the crowd.
void closeTheShop() {
    store().sendCustomersHome();
    me().pose(Stands);
    colleague().pose(Stands);
}

Routine thePriceGun() {
    closeTheShop();
    // Places are set before the black lifts, so nobody is seen jumping there.
    colleague().at({4, -5});
    co_await fromBlack();
    for (Cell corner : {Cell{0, -5}, Cell{8, -5}}) {
        // The puzzled look of the last corner has to go before the next walk.
        colleague().calm();
        co_await colleagueTo(corner);
        pop();
        colleague().pose(TurnedAway).feels(Feeling::Puzzled);
        co_await seconds(1);
    }
    me().feels(Feeling::Puzzled);
    co_await meTo({3, -5});
    pop();
    colleague().feels(Feeling::Surprise).pose(Stands);
    co_await seconds(1);
    me().calm();
    colleague().calm();
    co_await colleagueTo({4, -5});
    co_await says(store().WithNPC, {T::S(503),    // “I've been looking for the price gun all day.”
                                    T::S(504)});  // “It was in my other hand.”
}

Routine losingCount() {
    closeTheShop();
    colleague().at({2, 0});
    co_await fromBlack();
    colleague().feels(Feeling::Sigh).face(Face::Cool);
    me().feels(Feeling::Puzzled);
    co_await seconds(3);
    co_await meTo({3, 0});
    co_await seconds(3);
    colleague().calm().face(Face::Insisting);
    // The talk is kept and not awaited, so that the player can start back one second into it.
    const Running talk = colleagueSays({T::S(505)}, 20);  // “I LOST COUNT AGAIN!!”
    co_await seconds(1);
    me().face(Face::Surprised).feels(Feeling::Surprise).pose(Busy);
    // Without this wait the story would end here, and afterHours would go to black in the middle
    // of the talk.
    co_await until([=] { return !talk.running(); });
}

Routine theSameShifts() {
    closeTheShop();
    colleague().at({4, -3});
    co_await fromBlack();
    co_await seconds(1);
    // Each pair is the time turned away and the time facing the player: 0.5 and 2 seconds first.
    // Only the first pair names its type, which gives the list its element type.
    for (auto [glance, pause] : {std::pair{0.5, 2.}, {0.3, 1.}, {0.5, 1.}}) {
        colleague().pose(TurnedAway);
        co_await seconds(glance);
        colleague().pose(Stands);
        co_await seconds(pause);
    }
    me().feels(Feeling::Puzzled);
    co_await seconds(1);
    colleague().feels(Feeling::Speechless);
    co_await seconds(1);
    co_await colleagueTo({4, 0});
    colleague().calm().pose(Stands).face(Face::Shy);
    me().calm();
    const Running talk = colleagueSays({T::S(506), T::S(507),  // “(um...)” “(so, the thing is...)”
                                        T::S(508),             // “(I only take the shifts you're on.)”
                                        T::S(509)},            // “(okay, back to the noodles!)”
                                       6);
    // The player's face changes while the colleague is still talking, so the end of the talk is
    // awaited separately below.
    co_await seconds(1);
    me().face(Face::Delighted);
    co_await until([=] { return !talk.running(); });
}

Routine beingWatched() {
    closeTheShop();
    colleague().at({4, 1}).pose(BusyTurnedAway);
    me().at({2, 1}).holds("ItemSprite", Item::Smartphone);
    co_await fromBlack();
    co_await seconds(1);
    // A round takes three seconds: the colleague looks for two of them, and the player notices
    // only in the second. By then it is too late to catch more than a back.
    for (int glance = 0; glance < 3; ++glance) {
        pop();
        colleague().pose(Stands);
        co_await seconds(1);
        me().feels(Feeling::Puzzled);
        co_await seconds(1);
        colleague().pose(BusyTurnedAway);
        me().calm();
        co_await seconds(1);
    }
    // The phone is put away before the player speaks.
    me().feels(Feeling::Puzzled).emptyHanded();
    co_await stage().talk(T::W(131), {speechless});  // “Me”
}

Routine theRip() {
    closeTheShop();
    colleague().at({3, -2}).pose(Busy);
    me().at({4, -2}).pose(Busy);
    co_await fromBlack();
    co_await seconds(1);
    // The sound comes a second before the colleague reacts, and the player looks up only later,
    // after both have been at work side by side.
    sfx(Sfx::Ping);
    co_await seconds(1);
    colleague().pose(Stands).feels(Feeling::Surprise);
    co_await seconds(2);
    colleague().calm().holds("ItemSprite", Item::Smartphone);
    co_await seconds(1);
    colleague().feels(Feeling::Surprise).face(Face::Surprised);
    me().pose(Stands);
    co_await seconds(1);
    me().feels(Feeling::Puzzled);
    co_await seconds(2);
    colleague().pose(Talks).face(Face::Surprised).feels(Feeling::Pleased);
    me().calm().face(Face::Surprised);
    co_await colleagueSays({T::S(511)}, 20);  // “IT WAS LIKE THAT BEFORE!!”
}

Routine keptBack() {
    closeTheShop();
    colleague().at({1, 1}).holds("ItemSprite", Item::Smartphone);
    me().at({4, 1}).holds("ItemSprite", Item::Smartphone);
    co_await fromBlack();
    colleague().face(Face::Delighted);
    // The colleague walks from column 1 to column 3 and stops next to the player, who stands in
    // column 4.
    co_await colleagueTo({3, 1});
    me().feels(Feeling::Puzzled).emptyHanded();
    co_await seconds(1);
    me().calm();
    colleague().pose(Talks).face(Face::Surprised);
    co_await colleagueSays({T::S(512), T::S(513),  // “I kept one piece back from the new rack.” “It's your colour.”
                            T::S(514)});           // “Don't tell the boss. Or anyone. Ever.”
}

// Hugo is on the phone, and the queue goes round the corner. It goes with the café.
std::vector<Role> rushHour(int waiting) {
    // The places in line, from the front to the back. At most 7 may wait, as first() must not
    // reach past them. Four make a straight row, and the other three go round the corner.
    constexpr std::array<Vec2, 7> line{{{4, -2}, {3, -2}, {2, -2}, {1, -2}, {1, -3}, {1, -4}, {1, -5}}};
    Role(store().SPNPC.get()).leaves();
    colleague().pose(Stands).at({1, 0}).holds("ItemSprite", Item::Smartphone).feels(Feeling::Speechless);
    store().showItems({0});
    me().pose(Busy).at({4, 0});
    std::vector<Role> queue;
    for (Vec2 place : std::span(line).first(waiting)) {
        // The figures are created under the store's object, and the queue only holds roles to
        // direct them with.
        auto& one = templates().create("figures/EmtyNPC", store().object()).get<EmtyNPC>();
        queue.emplace_back(&one).at(place).appears();
        one.DummyFirstSetting(1);
    }
    return queue;
}

// One beat of work: a new stance with its sound, held for the given seconds.
Routine toil(Stance stance, double length) {
    me().pose(stance);
    pop();
    co_await seconds(length);
}

Routine aloneAtTheCounter() {
    // Nobody in the queue acts in this story, so the returned roles are not kept.
    rushHour(7);
    co_await fromBlack();
    co_await seconds(1.1);
    // The player goes back and forth between two cells and changes stance at each stop, while the
    // colleague stays on the phone. The uneven lengths keep the work from looking mechanical.
    co_await toil(BusyTurnedAway, 2);
    pop();
    co_await meTo({3, 0});
    co_await toil(Busy, 2);
    co_await meTo({4, 0});
    co_await toil(Busy, 1.1);
    co_await toil(BusyTurnedAway, 2);
    co_await toil(Busy, 1);
    co_await meTo({3, 0});
    co_await toil(Busy, 2.1);
    co_await toil(BusyTurnedAway, 2);
    me().feels(Feeling::Speechless);
    co_await toil(Stands, 2);
    co_await meTo({2, 0});
    co_await seconds(2);
    me().face(Face::Shouting).feels(Feeling::Shock).emptyHanded();
    sfx(Sfx::SadSlide);
    co_await stage().talk(T::W(131), {speechless});  // “Me”
}

Routine aSlipOfTheTongue() {
    // The roles are kept here because the whole queue reacts later on.
    const std::vector<Role> queue = rushHour(4);
    co_await fromBlack();
    co_await seconds(2);
    pop();
    colleague().feels(Feeling::Puzzled);
    co_await seconds(2);
    pop();
    colleague().face(Face::Surprised).feels(Feeling::Surprise);
    co_await seconds(2);
    colleague().pose(Talks).face(Face::Surprised);
    me().pose(Stands).feels(Feeling::Surprise).face(Face::Surprised);
    for (auto& one : queue) one.face(Face::Surprised).feels(Feeling::Surprise);
    // The rush hour does not send the shop's own customers home, so they are startled along with
    // the queue.
    for (auto& one : store().DummyNPC) Role(one.get()).pose(Stands).feels(Feeling::Surprise);
    co_await colleagueSays(
        {T::S(554), fill(T::S(555), {{"name", store().WithNPC->name()}}),  // “I just called a customer "Mum".”
         T::S(556)},                                                       // “They all heard. All of them.”
        15);
}

Routine oneCupLeft() {
    closeTheShop();
    colleague().at({1, 0}).holds("ItemSprite", Item::Smartphone).face(Face::Cool);
    me().at({5, 0}).pose(BusyTurnedAway);
    co_await fromBlack();
    co_await seconds(2);
    // The player turns round from work and waits two seconds before walking over.
    co_await toil(Stands, 2);
    co_await meTo({2, 0});
    co_await seconds(2);
    colleague().feels(Feeling::Puzzled);
    co_await seconds(2);
    colleague().pose(Talks).face(Face::Cool).calm();
    co_await colleagueSays({T::S(557), T::S(558),  // “One cup left over. It's yours.” “I made it before you asked.”
                            T::S(559)});           // “I always know when you're about to ask.”
}

// The first row that fits the friend and is due gets told, so the order matters if two of one
// friend's rows are due at once.
constexpr Story stories[]{
    {Friend::Timo, 0, thePriceGun},       {Friend::Timo, 2, losingCount},      {Friend::Timo, 3, theSameShifts},
    {Friend::Lila, 0, beingWatched},      {Friend::Lila, 2, theRip},           {Friend::Lila, 3, keptBack},
    {Friend::Hugo, 0, aloneAtTheCounter}, {Friend::Hugo, 1, aSlipOfTheTongue}, {Friend::Hugo, 3, oneCupLeft},
};

// This is no coroutine itself: the figures are placed as soon as it is called, and the routine of
// the meeting is handed back to be awaited. The job must have a friend, which afterHours has
// checked.
Routine MessageTutoSetting(int job) {
    closeTheShop();
    // The last choice stands for the costume shop, the only other job with a friend. In each shop
    // the two stand side by side, one cell apart.
    colleague().at(job == Job::Cafe ? Vec2{3, 0} : job == Job::CornerShop ? Vec2{4, 0} : Vec2{4, 1});
    me().at(job == Job::Cafe ? Vec2{4, 0} : job == Job::CornerShop ? Vec2{3, 0} : Vec2{3, 1});
    return firstMeeting(store().WithNPC, *friendAt(job));
}

}  // namespace

Routine afterHours(int job) {
    const std::optional<int> who = friendAt(job);
    // A job without a friend ends here, before the fade, so the screen is left as it was.
    if (!who) co_return;
    // Only hours that bookShift has already added count towards a meeting or a story.
    const int hours = saved().Albadata.RegEx.at(job);
    const auto story = std::ranges::find_if(
        stories, [&](const Story& one) { return one.friendNumber == *who && one.due(hours, hoursToJobStories); });
    // The first meeting goes before any story, even if one is due by now. If there is neither,
    // only the fade to black remains.
    if (stillToMeet(*who, hours)) co_await MessageTutoSetting(job);
    else if (story != std::end(stories)) co_await story->tell();
    co_await toBlack();
}
