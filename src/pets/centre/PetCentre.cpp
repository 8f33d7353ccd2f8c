/*
 * Draws the three trips and the boost, and handles their buttons. weeksLeft() decides what a
 * trip's button does: below 0 it opens the chooser, whose OK sends the pet off; above 0 it is
 * disabled; at 0 it fetches the pet. addPetCentre() registers the chooser and the ad reward that
 * the buttons here call up.
 */
#include "pets/centre/PetCentre.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "economy/counters/CreatureOdds.h"
#include "economy/counters/SanginControll.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "figures/drawings/PeoplePictures.h"
#include "home/HomePets.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "online/AdManager.h"
#include "pets/OwnPets.h"
#include "pets/PetGroups.h"
#include "ui/dialogs/GetPanel.h"

namespace {

// Words: where it goes, and what it may find there
struct Destination {
    // The number of a word for T::W, as are the finds.
    int place;
    std::vector<int> finds;
};
// Indexed by the number of a Trip, so the entries must stay in that enum's order.
const Destination destinations[]{{447, {28, 1015}}, {498, {602, 466}}, {521, {1014}}};
constexpr Trip allTrips[]{Trip::MainStreet, Trip::University, Trip::Forest};

// Set before the chooser opens and read by leavePet(), which is handed just the picked pets and
// not the trip.
Trip PetcenterBtnNum;  // for which the chooser is open

std::string weeksText(int weeks) { return fill(T::W(185), {{"num", weeks}}); }  // “{num} wk left”

void Btn_PetCenter(Trip trip) {
    sfx(Sfx::Click);
    if (weeksLeft(trip) == 0) {
        // The fetch comes first, for align() leaves out pets still at the centre; after it, this
        // one can return to the lists, and PlayerPetSetting() brings the room and the bonuses into
        // line.
        fetchFromTrip(trip);
        PetGroups::align();
        hub().pets->PlayerPetSetting();
        toast(T::S(1149));  // “Your pet is back and very proud of itself!”
        return hub()._sangin->refresh();
    }
    if (PetList::PetDataDic.empty()) return refuse(T::S(929));  // “You don't have a pet yet.”
    PetcenterBtnNum = trip;
    hub()._getpanel->GetPanelSetting(ChooserKind::PetForCentre);
}

Choices petsWithTime(int) {
    Choices pets;
    for (const std::string& code : idlePets())
        pets.push_back({.look = petCell(PetList::PetDataDic[code]), .key = code});
    return pets;
}

bool leavePet(const Choices& picked) {
    // picked must hold an entry; its key is the pet's code from petsWithTime().
    sendOnTrip(PetcenterBtnNum, picked.front().key);
    hub()._sangin->refresh();
    toast(T::S(1148));  // “Have fun out there!”
    return true;
}

}  // namespace

void PetCentre::bind(Binder& b) {
    b("Trip", trips);
    // The number in the name is the trip's, and ApplyPetCenterSlot() finds the button by the same
    // name.
    for (Trip trip : allTrips) b(format("Btn_petcenter{0}", static_cast<int>(trip)), [trip] { Btn_PetCenter(trip); });
    b("text_Boost", text_Boost);
    b("Btn_prodAlpa3", [] {
        sfx(Sfx::Click);
        inform(petCentreOdds());
    });
    b("Btn_AdsPetCenter", Btn_AdsPetCenter, [this] {
        sfx(Sfx::Click);
        hub()._admanager->ShowRewardedVideoButtonClicked(AdKind::PetCentre);
        PetCenter_adsSetting();
    });
}

void PetCentre::PetCenterFirstSetting() {
    for (Trip trip : allTrips) ApplyPetCenterSlot(trip);
    PetCenter_adsSetting();
}

void PetCentre::ApplyPetCenterSlot(Trip trip) {
    // Weeks have three cases: 3 gives a disabled “3 wk left”, 0 gives “Get”, and -1 gives “Leave a
    // pet”.
    const int slot = static_cast<int>(trip), weeks = weeksLeft(trip);
    Object& row = *trips.at(slot);
    std::vector<std::string> finds;
    for (int word : destinations[slot].finds) finds.push_back(T::W(word));
    row.find("Name")->get<Text>().set(fill(T::S(850), {{"place", T::W(destinations[slot].place)}}));  // “Trip: {place}”
    row.find("Finds")->get<Text>().set(labelled(T::W(1612), listed(finds)));                          // “Finds”

    const PetData* pet = PetList::PetDataDic.find(saved().StatData.PetCenterPet.at(slot));
    // Without a known pet in this slot the picture is hidden.
    row.find("ObjPet")->setShown(pet);
    if (pet) row.find("ObjPet")->get<Image>().show(petPicture(lookOf(*pet), weeks == 0 ? PetFrame::begs : 0));

    Object& button = *row.find(format("Btn_petcenter{0}", slot));
    button.get<Button>().enable(weeks <= 0);
    button.get<Box>().wear("off", weeks > 0);
    button.get<Box>().wear("ready", weeks == 0);
    // “Get” “Leave a pet”
    button.find("text")->get<Text>().set(weeks > 0 ? weeksText(weeks) : T::W(weeks == 0 ? 154 : 522));
}

void PetCentre::PetCenter_adsSetting() {
    const int weeks = saved().Characterdata.PetcentadsWeek;
    Btn_AdsPetCenter->wear("chosen", weeks > 0);
    text_Boost->set(weeks > 0 ? labelled(T::W(330), format("{0} ({1})",                    // “ON”
                                                           T::S(1159), weeksText(weeks)))  // “Triple Presents”
                              : labelled(T::W(137), T::S(1159)));                          // “Free” “Triple Presents”
}

void addPetCentre(ControllCenter& hub) {
    // The chooser takes its cells from petsWithTime() and hands the picked ones to leavePet().
    hub._getpanel->kinds.add(ChooserKind::PetForCentre,
                             {.title = 522, .list = petsWithTime, .ok = leavePet, .nothingPicked = 223});
    hub._admanager->kinds.add(AdKind::PetCentre, PetCneter_adsGet);
}
