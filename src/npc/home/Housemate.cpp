// NPCWalk, as far as it is about whoever shares one of the first four homes

#include "data/records/MessageData.h"
#include "data/texts/TextSetting.h"
#include "engine/scene/Scene.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/UseCheck.h"
#include "hub/floor/Things.h"
#include "life/activities/Doing.h"
#include "npc/home/NPCWalk.h"
#include "npc/home/NPC_Controll.h"

namespace {

// A housemate books nothing. They take the last seat of a piece, and make room for whoever books it.
struct Spot {
    Ref<GridControll> piece;

    // The last entry of UseList belongs to the last seat: with four entries, cell gives seat 3 and
    // this looks at the fourth entry.
    bool wanted() const { return piece && piece->UseList.back(); }
    Cell cell(Cell otherwise) const {
        return piece ? piece->seat(static_cast<int>(piece->UseList.size()) - 1) : otherwise;
    }
};

Spot spotFor(int mode, const RoomControll& room) {
    static const std::map<int, int> furniture{{Mode::Nap, Furniture::Bed},       {Mode::Wash, Furniture::Washstand},
                                              {Mode::Toilet, Furniture::Toilet}, {Mode::Meal, Furniture::Table},
                                              {Mode::Dishes, Furniture::Basin},  {Mode::Desk, Furniture::Desk},
                                              {Mode::Shower, Furniture::Bath}};
    // Modes missing from the table, such as Lounge or Exercise, get no piece. Such a spot is never
    // wanted, and its cell is the housemate's own corner.
    return {furniture.contains(mode) ? room.grid(furniture.at(mode)) : nullptr};
}

}  // namespace

// Never the same thing twice in a row
Routine NPCWalk::RandomActionCheck() {
    const std::vector<int> modes = TextSetting::NPCNameInfo.at(npc()).Mode;
    // With a single mode each roll would repeat NowMode and be thrown away, so the loop needs at
    // least two. NowMode starts at 0, so the very first pick is never the first entry.
    while (modes.size() > 1) {
        ResetNPC();
        co_await seconds(0.02);
        const int index = whims.below(static_cast<int>(modes.size())), mode = modes[index];
        const Spot spot = spotFor(mode, room());
        const Cell goal = spot.cell(ownCorner);
        // A rejected roll goes back to the top, where the short wait lets the game run on before
        // the next one.
        if (index == NowMode || spot.wanted() || RoomControll::isPlayerOn(goal)) continue;
        // Noted before the walk, so a mode whose place can't be reached isn't tried again straight
        // away.
        NowMode = index;
        if (!co_await MovePath(goal)) continue;
        if (mode == Mode::Exercise) {
            // It keeps its own time, and as it uses no furniture there is no seat to give up.
            co_await exercise();
            continue;
        }
        takeUpAtHome(mode);
        // Ends after the pastime, or as soon as somebody books the last seat. The reset at the top
        // of the loop then undoes the activity.
        co_await until(
            [spot, end = scene().clock.game() + pastime] { return spot.wanted() || scene().clock.game() >= end; });
    }
}

void NPCWalk::takeUpAtHome(int mode) {
    switch (mode) {
        case Mode::Nap:
            return Motion_Bed();
        case Mode::Shower:
            // A shower is a wash without clothes, so it goes on into the next case. plainLook ends
            // both.
            _NPC->setNude(true);
            [[fallthrough]];
        case Mode::Wash:
            return Motion_Wash();
        case Mode::Toilet:
            return Motion_Toilet();
        case Mode::Meal:
            return Motion_Meal(favouriteFood());
        case Mode::Dishes:
            return takeUp(dishesIcon, Stance::BusyTurnedAway);
        case Mode::Lounge:
            return Motion_Phone();
        case Mode::Desk:
            return sitAtTheDesk();
    }
}

// In plain clothes, and with nothing on the head
void NPCWalk::Motion_Wash() {
    Look look = _NPC->worn();
    look.clothes = look.accessory = 0;
    _NPC->wear(look);
    takeUp(showerIcon, Stance::BusyTurnedAway);
}

// Mika plays until she has met the player, and takes to her books when she likes them.
void NPCWalk::sitAtTheDesk() {
    constexpr int books = 58, fondFrom = 15;
    const MessageData* thread = MessageList::MessageDataDic.find(npc());
    if (npc() == Friend::Lila) {
        takeUp(Icon::Posts, Stance::BendsOver);
        // This face lasts 10 seconds, half of the pastime she spends at the desk.
        _NPC->MaskSkinSetting(NPC_Controll::Scrolling, 0);
    } else if (npc() != Friend::Mika || !thread) {
        takeUp(Icon::Games, Stance::Busy);
    } else {
        takeUp(books, Stance::Busy);
        // Takes away only what takeUp has put over her head; the busy stance stays. At a Love of
        // 14 no books show, at 15 they do.
        if (thread->Love < fondFrom) _NPC->EmotionOff();
    }
}

Routine NPCWalk::exercise() {
    constexpr int rounds = 3;
    constexpr double beat = 2;
    for (int round = 0; round < rounds; ++round)
        for (const Stance stance : {Stance::Busy, Stance::Stretches}) {
            takeUp(Icon::Fitness, stance);
            co_await seconds(beat);
        }
    // Three rounds of two stances at 2 seconds take 12 seconds. The last stance is held for the
    // remaining 8, so exercise fills the same 20 as other pastimes.
    co_await seconds(pastime - 2 * rounds * beat);
}
