#include "economy/rewards/LuckyTicket.h"

#include "economy/rewards/Currencies.h"
#include "hub/floor/Flights.h"

bool winsTicket(int lot, Object& from) {
    constexpr std::array tickets{RewardKind::CostumeTicket, RewardKind::PetCostumeTicket, RewardKind::PetTicket};
    if (lot >= std::ssize(tickets)) return false;
    keep(Reward::tickets(tickets[lot]));
    fly(Flight::Ticket, currencyOf(tickets[lot]).emblem, from);
    return true;
}
