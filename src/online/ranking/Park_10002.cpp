/*
 * Fills the park with figures whenever it is shown, from three sources: the player's pet groups,
 * the save and the ranking cache. The player's own pets are objects made on demand and remembered
 * in _petInstances, while the bred pet and the winners are figures bound from the scene that are
 * dressed or hidden.
 */
#include "online/ranking/Park_10002.h"

#include "data/save/DataManager.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "figures/drawings/PetDrawing.h"
#include "hub/ControllCenter.h"
#include "npc/EmtyNPC.h"
#include "online/ranking/RankingManager.h"
#include "pets/PetGroups.h"
#include "pets/walking/PetDummy.h"
#include "world/player/isPlayerPet.h"
#include "world/travel/Place.h"

void Park_10002::bind(Binder& b) {
    b("_pet", _pet);
    b("_Rankingpet", rankingPets);
    b("NPC_Ranker", NPC_Ranker);
}

void Park_10002::shown() {
    PlayerPetSetting();
    PetSetting();
    RankingPetSetting();
}

// Brings the figures in line with the group. If A and B stroll and the group now holds B and C,
// then A goes, B is left alone and C is added.
void Park_10002::PlayerPetSetting() {
    PetGroups::forgetMissing();
    const auto& along = PetGroups::along(PetGroup::Home);
    for (auto& [key, figure] : _petInstances)
        if (figure && !PetGroups::holds(PetGroup::Home, key)) figure->destroy();
    // Relies on a Ref to a destroyed object testing as empty. Erasing in a second pass keeps the
    // loop above from changing the map it walks through.
    std::erase_if(_petInstances, [](const auto& pet) { return !pet.second; });

    for (const std::string& key : along)
        if (!_petInstances.contains(key)) letStroll(key);
}

void Park_10002::letStroll(const std::string& pet) {
    Object& figure = *(_petInstances[pet] = object().add("ParkPet"));
    figure.setWorldPosition(dice().oneOf(object().get<Place>().spots("PetStart")));
    isPlayerPet& walker = figure.add<isPlayerPet>();
    // Set before PetFirstSetting, so the setup already finds it.
    walker.NoEat = true;
    walker.PetFirstSetting(pet);
}

void Park_10002::PetSetting() {
    const BrideData& bred = saved().BrideData;
    _pet->object().setShown(bred.Week == 0);
    if (bred.Week == 0) _pet->wear({bred.Head, bred.Body, bred.Leg, bred.Wing, bred.Tail});
}

// Asks only the cache and never the server, so without a cached board all these figures are
// hidden.
void Park_10002::RankingPetSetting() {
    const RankingList* board = hub().ranking->cached(Board::Pets);
    // A copy, because the erasing and shuffling below must not touch the list that other readers
    // share.
    RankingList winners = board ? *board : RankingList();
    // Entries without a pet must go first, since the loop dereferences winner.Pet.
    std::erase_if(winners, [](const RankingEntry& entry) { return !entry.Pet; });
    dice().shuffle(winners);
    // One index serves a pet and its owner, so NPC_Ranker needs at least as many figures as
    // rankingPets. With two winners for three places, the third pair is hidden.
    for (std::size_t i = 0; i < rankingPets.size(); ++i) {
        rankingPets[i]->object().setShown(i < winners.size());
        NPC_Ranker[i]->object().setShown(i < winners.size());
        if (i >= winners.size()) continue;
        const RankingEntry& winner = winners[i];
        rankingPets[i]->wear(lookOf(*winner.Pet));
        NPC_Ranker[i]->CharacterSetting_Ranker(winner.Hair, winner.Costume, winner.Acc, winner.UserName);
    }
}
