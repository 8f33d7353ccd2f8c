#pragma once

#include <string_view>
#include <vector>

#include "hub/floor/Flights.h"
#include "hub/floor/Rewards.h"

struct CharacterData;

enum class CostumeKind { PetAccessory, Clothes, Hair, Accessory };

inline constexpr int firstHairs = 2;  // a boy's and a girl's

// All in which the four kinds differ, so that one rule serves them all:
//     costumes(CostumeKind::Hair).rank(12)
struct Costumes {
    static constexpr int topRank = 999;

    CostumeKind kind;
    RewardKind reward;
    Flight flight;
    std::string_view front, back;  // families of pictures
    int word, tab;                 // the name of the kind, and of many such pieces
    int count;                     // how many there are
    int need;                      // whose maximum its rank raises (NeedBars::Need)
    int CharacterData::* worn;     // none for those of the pets, who each wear their own

    // A piece's rank is the number of its copies: 0 when it isn't owned. All changes are saved.
    int rank(int uid) const;
    void setRank(int uid, int rank) const;
    void discard(int uid) const;
    std::vector<int> owned() const;  // in the order in which they came
    int shownAs(int uid) const;      // a hair in the colour that it was given
    int underneath() const;          // shows when one is taken off: number 0, or the hair that the player began with

    bool isWorn(int uid) const;   // a pet's accessory by any pet
    bool isInUse(int uid) const;  // isn't given away, nor are other colours of the worn hair or the first one
};

const Costumes& costumes(CostumeKind kind);
const Costumes& costumes(RewardKind kind);  // throws for what is no costume

inline constexpr CostumeKind costumeKinds[]{CostumeKind::Hair, CostumeKind::Clothes, CostumeKind::Accessory,
                                            CostumeKind::PetAccessory};
