/*
 * Runs a race for concert seats: a routine sells a grid of 140 while the player picks one and
 * tries to book it. Each showing resets the seats and counts down, then sells free seats in small
 * batches, the early rows more readily. The player's pick is kept apart from a seat's taken flag,
 * and the booking button compares the two. A booking stops the routine and wins; if the routine
 * sells the last seat first, the game is lost.
 */
#include "quests/games/Event_stage.h"

#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "engine/ui/ToCatch.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "npc/TownLooks.h"
#include "phone/EventResult.h"
#include "quests/games/SeatButton.h"

namespace {

constexpr int rows = 10, seatsInRow = 14, AllSeat = rows * seatsInRow, starStruck = 17;

// Rows run from 1 to 10. Row 1 pays 10 + 1 - 1 = 10 costume tickets and row 10 pays 1; rows 1 to 4
// get the first of the two texts.
void tellBooked(int row) {
    constexpr int frontRows = 4, bookedCard = 32;
    // “Row {0} booked!”
    hub().eventResult->Cor_EReultWindow({true, friendLook(Friend::Lila), starStruck, format(T::W(1917), row),
                                         T::S(row <= frontRows ? 369 : 370), [row] {  // “So close you can smell...”
                                             give({Reward::tickets(RewardKind::CostumeTicket, rows + 1 - row)});
                                             EventResult::finishRequest(Friend::Lila, bookedCard);
                                         }});
}

void tellSoldOut() {
    constexpr int soldOutCard = 31;
    hub().eventResult->Cor_EReultWindow({false, friendLook(Friend::Lila), starStruck, T::W(354),  // “Sold out!”
                                         T::S(371),  // “Every seat is gone. The hallway has nice acoustics, though.”
                                         [] { EventResult::finishRequest(Friend::Lila, soldOutCard); }});
}

}  // namespace

void Event_stage::bind(Binder& b) {
    b("Trs_SeatList", Trs_SeatList);
    b("Panel_Result", Panel_Result);
    b("text_Open", text_Open);
    b("text_Pick", text_Pick);
    b("text_Countdown", text_Countdown);
    b("Btn_Booknow", &Event_stage::Btn_Booknow);
    for (int i = 0; i < AllSeat; ++i) {
        Object& cell = templates().create("quests/games/seat", *Trs_SeatList);
        const Ref<SeatButton> seat = SeatList.emplace_back(cell.get<SeatButton>());
        cell.name = format("Seat_{0}", i);
        cell.add<ToCatch>();
        cell.get<Button>().onTap = [this, seat] {
            // This also holds for a picked seat that was sold meanwhile: tapping it again tells
            // the player nothing.
            if (seat->isSelect) return;
            sfx(Sfx::Click);
            pick(seat);
        };
        cell.show();
    }
}

void Event_stage::shown() {
    // Index 20 becomes row 20 / 14 + 1 = 2, number 20 % 14 + 1 = 7. This also frees the seat, so
    // it has to come before the open seats are counted.
    for (int i = 0; i < AllSeat; ++i) SeatList[i]->SeatSetting(i / seatsInRow + 1, i % seatsInRow + 1);
    pick({});
    showOpenSeats();
    buyers = start(SelectSeatsUntilNoneLeft());
}

std::vector<Ref<SeatButton>> Event_stage::freeSeats() const {
    std::vector<Ref<SeatButton>> seats = SeatList;
    std::erase_if(seats, [](auto& seat) { return seat->isSelect; });
    return seats;
}

void Event_stage::showOpenSeats() {
    text_Open->set(labelled(T::W(350), format("{0} / {1}", freeSeats().size(), AllSeat)));  // “Seats left”
}

Routine Event_stage::countDown() {
    Panel_Result->show();
    const std::string calls[]{"3", "2", "1", T::S2(102)};  // “START”
    for (const std::string& call : calls) {
        sfx(Sfx::Pop);
        text_Countdown->set(call);
        co_await seconds(1);
    }
    Panel_Result->hide();
}

Routine Event_stage::SelectSeatsUntilNoneLeft() {
    constexpr double delay = 0.05;
    constexpr int mostAtOnce = 4;
    co_await countDown();
    // The list is taken once. Each sale flags a seat and erases it here too, so flags and list
    // stay in step.
    for (auto seats = freeSeats(); !seats.empty();) {
        for (int sold = dice().between(1, mostAtOnce + 1); sold > 0 && !seats.empty(); --sold) {
            std::vector<double> wanted;
            // The first free seat weighs most: with three left the weights are 9, 4 and 1, so it
            // goes 9 times in 14. They are rebuilt for each sale because the list has shrunk.
            for (std::size_t behind = seats.size(); behind > 0; --behind) wanted.push_back(std::pow(behind, 2));
            const auto seat = seats.begin() + dice().weighted(wanted);
            (*seat)->AISelectsetting();
            seats.erase(seat);
        }
        showOpenSeats();
        co_await seconds(delay);
    }
    // Clearing the pick lets a seat that was sold under it show as taken.
    pick({});
    tellSoldOut();
}

// An empty seat means no choice. The old seat is unmarked first, so tapping the same one twice
// leaves it picked.
void Event_stage::pick(Ref<SeatButton> seat) {
    if (NowSelect) NowSelect->setPicked(false);
    NowSelect = seat;
    if (seat) seat->setPicked(true);
    text_Pick->set(seat ? format("{0}{1}-{2}", seat->Line, T::W(352), seat->Number) : "-");  // “R”
}

void Event_stage::Btn_Booknow() {
    if (!NowSelect) return refuse(T::S2(101));  // “Pick a seat first.”
    // The look of a picked seat hides a sale, so only the flag can tell here.
    if (NowSelect->isSelect) {
        pick({});
        return refuse(T::S2(103));  // “Someone snatched that seat!”
    }
    sfx(Sfx::Click);
    // Left running, the routine would sell on and report a sold-out hall after the booking.
    buyers.stop();
    tellBooked(NowSelect->Line);
}
