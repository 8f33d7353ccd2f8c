#pragma once

#include <string>
#include <vector>

#include "hub/floor/Telling.h"

enum class PetGroup { Home, Job, University };
inline constexpr PetGroup petGroups[]{PetGroup::Home, PetGroup::Job, PetGroup::University};

// The pets that are taken along, by their codes. Each group has three presets, and its list is the working copy of the
// chosen one, without pets on a trip: whatever changes the list changes that preset, too. Nobody else writes these
// lists. All changes are saved. The room and the bonuses follow with hub().pets->PlayerPetSetting().
class PetGroups {
   public:
    using Pets = std::vector<std::string>;
    static constexpr int firstPetCard = 11;  // comes with the first pet that is taken along
    static constexpr int presets = 3;

    static const Pets& along(PetGroup group);
    static bool holds(PetGroup group, const std::string& pet);
    static int slots();                       // of each group, in this home
    static int slotsIn(int house);            // told before one moves there
    static int chosenPreset(PetGroup group);  // from 1

    static Refusal whyNotAdd(PetGroup group, const std::string& pet);
    static void add(PetGroup group, const std::string& pet);

    static Refusal whyNotLeaveHome(const std::string& pet);  // before it is removed from that group in any way
    static void remove(PetGroup group, std::string pet);     // which may be an entry of these lists
    static void removeEverywhere(std::string pet);           // from the three groups; other presets keep it
    static void forget(const std::string& pet);              // from all presets, too

    static Refusal whyNotChoose(PetGroup group, int preset);
    static void choose(PetGroup group, int preset);

    static void forgetMissing();  // pets that are gone give up their places
    static void align();          // before the presets are shown, which older games don't have, and when a pet is back
};
