/*
 * Moves pets between a working list and three presets for each group, all of it inside the saved
 * CharacterData and reached through one table of member pointers. Adding and removing edit the
 * list and then write it into the chosen preset; choosing and aligning go the other way and fill
 * the list from a preset with the pets that exist, are not on a trip and fit in. The whyNot
 * methods change nothing. add() asks its own, but remove() and choose() do not, so their callers
 * must ask first.
 */
#include "pets/PetGroups.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "pets/OwnPets.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerPet.h"

namespace {

using Pets = PetGroups::Pets;
using C = CharacterData;

struct Fields {
    Pets C::* list;
    int C::* chosen;
    std::array<Pets C::*, PetGroups::presets> presets;
};
// Indexed by the number of a PetGroup, so the rows must keep the order Home, Job, University.
constexpr Fields groups[]{
    {&C::PlayerPetInfo, &C::PlayerPetPreset, {&C::PlayerPetInfo_set1, &C::PlayerPetInfo_set2, &C::PlayerPetInfo_set3}},
    {&C::PlayerPetInfo_alba,
     &C::PlayerPetPreset_alba,
     {&C::PlayerPetInfo_alba_set1, &C::PlayerPetInfo_alba_set2, &C::PlayerPetInfo_alba_set3}},
    {&C::PlayerPetInfo_uni,
     &C::PlayerPetPreset_uni,
     {&C::PlayerPetInfo_uni_set1, &C::PlayerPetInfo_uni_set2, &C::PlayerPetInfo_uni_set3}},
};

const Fields& fields(PetGroup group) { return groups[static_cast<int>(group)]; }
Pets& GetCurrentList(PetGroup group) { return saved().Characterdata.*fields(group).list; }
// Presets count from 1 and the array from 0; at() throws for a number outside 1 to 3.
Pets& GetPresetList(PetGroup group, int preset) { return saved().Characterdata.*fields(group).presets.at(preset - 1); }

bool among(const Pets& pets, const std::string& pet) { return std::ranges::find(pets, pet) != pets.end(); }

// Whoever is on a trip keeps their place, behind those who are here.
void SaveCurrentListToPreset(PetGroup group) {
    Pets& preset = GetPresetList(group, PetGroups::chosenPreset(group));
    // Clears the preset but for pets on a trip, then puts the list in front: a preset of a, b, c
    // with b away and a list of a, d becomes a, d, b.
    std::erase_if(preset, [](const std::string& pet) { return !isAtPetCentre(pet); });
    preset.insert(preset.begin(), GetCurrentList(group).begin(), GetCurrentList(group).end());
    save(saved().Characterdata);
}

// A preset may hold more than there is room for, and pets that are on a trip.
Pets thoseWhoFit(const Pets& preset) {
    Pets pets;
    for (const std::string& pet : preset) {
        const bool isHere = PetList::PetDataDic.contains(pet) && !isAtPetCentre(pet);
        if (isHere && !among(pets, pet) && std::ssize(pets) < PetGroups::slots()) pets.push_back(pet);
    }
    return pets;
}

void eraseFromAllLists(auto goes) {
    std::size_t gone = 0;
    for (const Fields& group : groups) {
        gone += std::erase_if(saved().Characterdata.*group.list, goes);
        for (auto preset : group.presets) gone += std::erase_if(saved().Characterdata.*preset, goes);
    }
    if (gone > 0) save(saved().Characterdata);
}

}  // namespace

const Pets& PetGroups::along(PetGroup group) { return GetCurrentList(group); }

bool PetGroups::holds(PetGroup group, const std::string& pet) { return among(along(group), pet); }

int PetGroups::slots() { return slotsIn(saved().FurData.HouseLV); }
int PetGroups::slotsIn(int house) { return TextSetting::Txt_House_Pet.at(house) + 1; }

int PetGroups::chosenPreset(PetGroup group) {
    const int chosen = saved().Characterdata.*fields(group).chosen;
    // A saved number outside 1 to 3, such as 0, counts as the first preset.
    return chosen >= 1 && chosen <= presets ? chosen : 1;
}

// An empty Refusal means yes. A full group answers with its room even for a pet that it already
// holds.
Refusal PetGroups::whyNotAdd(PetGroup group, const std::string& pet) {
    // “This group has room for {num}.”
    if (std::ssize(along(group)) >= slots()) return fill(T::S(230), {{"num", slots()}});
    if (holds(group, pet)) return T::S(6);  // “It's in use right now.”
    return {};
}

void PetGroups::add(PetGroup group, const std::string& pet) {
    if (!PetList::PetDataDic.contains(pet) || whyNotAdd(group, pet)) return;
    GetCurrentList(group).push_back(pet);
    SaveCurrentListToPreset(group);
}

Refusal PetGroups::whyNotLeaveHome(const std::string& pet) {
    const auto& playmate = GameManager::GM_->_NowGetPet;
    if (playmate && playmate->Pet_Key == pet) return T::S(286);  // “Not now, we're playing!”
    return {};
}

void PetGroups::remove(PetGroup group, std::string pet) {
    if (std::erase(GetCurrentList(group), pet) > 0) SaveCurrentListToPreset(group);
}

void PetGroups::removeEverywhere(std::string pet) {
    for (PetGroup group : petGroups) remove(group, pet);
}

void PetGroups::forget(const std::string& pet) {
    // The copy in the lambda matters: pet could refer to an entry that the erasing moves or
    // destroys.
    eraseFromAllLists([pet](const std::string& one) { return one == pet; });
}

Refusal PetGroups::whyNotChoose(PetGroup group, int preset) {
    if (group != PetGroup::Home || preset == chosenPreset(group)) return {};
    const Pets next = thoseWhoFit(GetPresetList(group, preset));
    // A playmate that is in the next preset as well stays home, so it is no obstacle.
    for (const std::string& pet : along(group))
        if (Refusal why = whyNotLeaveHome(pet); why && !among(next, pet)) return why;
    return {};
}

void PetGroups::choose(PetGroup group, int preset) {
    if (preset < 1 || preset > presets) return;
    // The outgoing list needs no saving here, as add() and remove() have already written it to its
    // preset.
    GetCurrentList(group) = thoseWhoFit(GetPresetList(group, preset));
    change(saved().Characterdata).*fields(group).chosen = preset;
}

void PetGroups::forgetMissing() {
    eraseFromAllLists([](const std::string& pet) { return !PetList::PetDataDic.contains(pet); });
}

void PetGroups::align() {
    // Vanished pets go first; a preset that held just them must count as empty below.
    forgetMissing();
    CharacterData& player = change(saved().Characterdata);
    for (PetGroup group : petGroups) {
        const auto isEmpty = [&](auto preset) { return (player.*preset).empty(); };
        player.*fields(group).chosen = chosenPreset(group);
        // With three empty presets the next line would empty the list, so it first becomes the
        // chosen preset.
        if (std::ranges::all_of(fields(group).presets, isEmpty)) SaveCurrentListToPreset(group);
        GetCurrentList(group) = thoseWhoFit(GetPresetList(group, chosenPreset(group)));
    }
}
