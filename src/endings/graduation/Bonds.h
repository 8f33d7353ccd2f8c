#pragma once

// How things stand with parents and friends when the run ends

#include <optional>
#include <utility>
#include <vector>

struct Guests {
    bool mum = false, dad = false;  // as long as they are on speaking terms with the player
    bool proud = false;             // both of them, and beaming
    std::vector<int> friends;       // who graduate beside the player; four at most
};
Guests graduationGuests();

std::vector<int> goodFriends();        // parents and professors too; each has a page
std::optional<int> happyEndingWith();  // the sweetheart, after all four dates and with love enough
int GetTotalNPCLove();

using Couples = std::vector<std::pair<int, int>>;  // the smaller number first
Couples findCouples();
bool hasCoupleOverlap(const Couples& couples);  // the first two share a person
