#pragma once

// How things look in a cell. Every list of the game is filled with these; change what yours shows differently:
//     CellLook look = fishCell(fish);
//     look.caption = T::Fish(fish);

#include <optional>
#include <string>
#include <vector>

#include "figures/drawings/PetDrawing.h"
#include "home/Costumes.h"

struct PetData;

struct CellLook {
    struct Frame {
        std::string_view family;
        int number;
    };
    std::vector<Frame> frames = {};  // its picture; several follow each other
    std::string caption = {};
    double pace = 1;                  // seconds a frame
    std::optional<PetLook> pet = {};  // in place of frames
    int accessory = 0;                // that a creature wears

    enum State { Plain, Owned, Rare, Resting, Locked } state = Plain;
    std::optional<int> mark = {};  // Icon::Worn or Icon::InUse
    bool crown = false;
};

CellLook itemCell(int uid);  // with as many as there are in the bag
CellLook itemCell(int uid, int count);
CellLook foodCell(int food);
CellLook fishCell(int uid);
CellLook fishCell(int uid, int count);
CellLook birdCell(int look);  // in flight; pale while it isn't owned
CellLook emblemCell(int emblem, std::string caption);

CellLook costumeCell(CostumeKind kind, int uid);              // with its rank, and ticked when it is worn
CellLook costumeOnShow(CostumeKind kind, int uid, int rank);  // hair and clothes turn round; rank 0 shows none
CellLook costumeInCatalogue(CostumeKind kind, int uid);       // pink when it is owned

CellLook petCell(const PetData& pet);         // with its stars, and whether it is in use, away or a favourite
CellLook petByName(const PetData& pet);       // and its name, where it can be given up for good
CellLook petOnShow(const PetData& pet);       // with its stars alone
CellLook speciesCell(int row, int rank = 0);  // of the pet table
PetLook lookOf(const PetData& pet);
std::string loveCaption(const PetData& pet);

CellLook rewardCell(Reward reward);  // as the reward window shows it; also for what is still to be won

std::string heart(int need);      // in the colour of that need
std::string starsText(int rank);  // five at most
