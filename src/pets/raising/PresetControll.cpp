/*
 * Shows the three pet groups with their members and presets, and changes them for the pet that the
 * inventory shows. What is in a group is kept by PetGroups; the window itself holds only the code
 * of its pet, set in shown and handed back to the inventory in hidden. The handlers that change a
 * group follow one path: ask PetGroups for a reason against it, make the change, then call
 * RefreshAfterPresetChange, which fills all three cards again.
 */
#include "pets/raising/PresetControll.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/Labels.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/cells/Cells.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "home/HomePets.h"
#include "home/bag/NewCosInven.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Cards.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Windows.h"
#include "life/Buffs.h"
#include "pets/PetPlace.h"
#include "ui/Rows.h"
#include "ui/dialogs/TrsBG.h"

namespace {

// Each group, with the species whose gifts count there
struct Group {
    int word;
    const char* picture;
    std::vector<int> species;
};
// Indexed by the value of PetGroup, so the order here must follow that enum. A species may stand
// in several groups, as 6 does in the second and third.
const Group groupsOfPets[]{
    {429, "icons/house", {1,  2,  4,  5,  7,  8,  9,  10, 14, 15, 16, 20, 21,
                          22, 23, 24, 26, 27, 29, 30, 33, 34, 36, 37, 39, 40}},
    {63, "icons/apron", {0, 6, 11, 13, 17, 18, 19, 25, 31, 32, 38}},
    {60, "icons/school", {3, 6, 12, 13, 17, 18, 28, 31, 35, 38}},
};

// Builds its text from groupsOfPets, the table that giftIn reads too, so the explanation and the
// grey marks agree.
void Btn_PetPresetInfo() {
    std::string text = T::W(671);  // “Where pet bonuses count”
    for (const Group& group : groupsOfPets) {
        std::vector<std::string> names;
        for (int species : group.species) names.push_back(speciesName(species));
        text += format("\n\n<color=#4C64F1>[{0}]</color>\n<size=8>{1}</size>", T::W(group.word), listed(names));
    }
    sfx(Sfx::Click);
    inform(text);
}

// Grey where it doesn't count
std::string giftIn(PetGroup group, const PetData& pet) {
    // Species 3 stands in the third group alone, so there it gets its normal text, and in the
    // other two the soft stars and the resting one.
    if (contains(groupsOfPets[static_cast<int>(group)].species, pet.Num))
        return Buffs::BuffText(pet.Num, pet.Rank, Buffs::Stars);
    return format("<span class=\"soft\">{0}</span> {1}", starsText(pet.Rank),
                  Buffs::BuffText(pet.Num, pet.Rank, Buffs::Resting));
}

Text& text(Object& in, std::string_view name) { return in.find(name)->get<Text>(); }

}  // namespace

// The cards have to be bound before the loop, because card() looks each one up by the value of its
// group and throws if there are too few.
void PresetControll::bind(Binder& b) {
    b("Group", cards);
    b("Groups", groups);
    b("_mePet", _mePet);
    b("text_meName", text_meName);
    b("text_mePet", text_mePet);
    b("Btn_PetPresetInfo", Btn_PetPresetInfo);
    b("Btn_ReleasePet", &PresetControll::Btn_ReleasePet);
    b("Btn_Exit", &PresetControll::Btn_Exit);
    for (PetGroup group : petGroups) {
        const Group& about = groupsOfPets[static_cast<int>(group)];
        text(card(group), "Title").setKey(format("W{0}", about.word));
        card(group).find("Sign")->get<Image>().show(about.picture);
        // Looks names up inside one card, so that Btn_OK and Preset1 can be used again in each of
        // them.
        Binder inCard(*this, card(group));
        inCard("Btn_OK", [this, group] { Btn_OK(group); });
        for (int preset = 1; preset <= PetGroups::presets; ++preset)
            inCard(format("Preset{0}", preset), [this, group, preset] { ApplyPreset(group, preset); });
    }
}

void PresetControll::shown() {
    sfx(Sfx::Click);
    OpenWindow::hold(object(), BackKey::PetPresets);
    code = hub().inventory->NowGetNum_pet;
    // This may be null when the code has no record; the name and gift are then left empty, and no
    // card offers to add a pet.
    const PetData* pet = PetList::PetDataDic.find(code);
    _mePet->show(pet);
    text_meName->set(pet ? asName(pet->Name) : "");
    text_mePet->set(pet ? Buffs::BuffText(pet->Num, pet->Rank, Buffs::Stars) : "");
    groups->scrollTo(0);
    // A copy, not a reference, since it has to keep the state from before align. The pets at home
    // are set out again only if the two differ.
    const PetGroups::Pets atHome = PetGroups::along(PetGroup::Home);
    PetGroups::align();
    if (atHome != PetGroups::along(PetGroup::Home)) hub().pets->PlayerPetSetting();
    PreSetFirstSetting();
}

// Those that go along now stand first.
void PresetControll::hidden() { hub().inventory->showPet(code); }

void PresetControll::PreSetFirstSetting() {
    for (PetGroup group : petGroups) RefreshPresetSlots(group);
}

void PresetControll::RefreshPresetSlots(PetGroup group) {
    Object& shownGroup = card(group);
    const PetGroups::Pets& along = PetGroups::along(group);
    text(shownGroup, "Count").set(format("{0}/{1}", along.size(), PetGroups::slots()));
    // Presets count from 1, in the names of the buttons as well as in PetGroups.
    for (int preset = 1; preset <= PetGroups::presets; ++preset)
        shownGroup.find(format("Preset{0}", preset))
            ->get<Box>()
            .wear("chosen", preset == PetGroups::chosenPreset(group));

    Object& members = *shownGroup.find("Members");
    // Each code in a group needs a record at this point, because the result of find is used
    // without a test.
    showRows(members, "pets/group-member", along.size(), [&](Object& row, int index) {
        row.name = format("Member_{0}", index);
        showMember(row, group, *PetList::PetDataDic.find(along[index]));
    });
    members.setShown(!along.empty());

    const PetData* placed = PetList::PetDataDic.find(code);
    // With no pet to place, or one that is in this group already, the button is hidden. If another
    // reason stands against adding, it is shown as off, and Btn_OK tells that reason.
    shownGroup.find("Btn_OK")->setShown(placed && !PetGroups::holds(group, code));
    shownGroup.find("Btn_OK")->get<Box>().wear("off", PetGroups::whyNotAdd(group, code).has_value());
    if (placed) text(shownGroup, "text_Add").setPlain(placed->Name);
}

void PresetControll::showMember(Object& row, PetGroup group, const PetData& pet) {
    // The handler below gets its own copy of the code, so it doesn't depend on the record that
    // filled the row.
    const std::string member = pet.Code;
    row.get<Box>().wear("chosen", member == code);
    row.find("Place")->get<PetPlace>().show(&pet);
    text(row, "Name").setPlain(pet.Name);
    text(row, "Buff").set(giftIn(group, pet));
    row.find("Btn_Delete")->get<Button>().onTap = [this, group, member] { Btn_Delete(group, member); };
}

// The common end of each change. PetGroups must hold the new state before this is called, since
// the cards are read from it.
void PresetControll::RefreshAfterPresetChange() {
    hub().pets->PlayerPetSetting();
    PreSetFirstSetting();
    sfx(Sfx::Click);
}

// A lesson that waits for this closes the window, unless the card of the first pet comes first.
void PresetControll::Btn_OK(PetGroup group) {
    if (told(PetGroups::whyNotAdd(group, code))) return;
    PetGroups::add(group, code);
    RefreshAfterPresetChange();
    // On the way through the first card the guide isn't asked at all, so that first adding doesn't
    // count as the event for it.
    if (!contains(saved().Albumdata.OTL, PetGroups::firstPetCard)) {
        award(PetGroups::firstPetCard);
        showCards();
    } else if (guide().on(Event::PetTakenAlong, static_cast<int>(group))) {
        Btn_Exit();
    }
}

void PresetControll::Btn_Delete(PetGroup group, std::string pet) {
    // Only leaving home can be refused here; the other groups let a pet go without a question.
    if (group == PetGroup::Home && told(PetGroups::whyNotLeaveHome(pet))) return;
    PetGroups::remove(group, pet);
    RefreshAfterPresetChange();
}

void PresetControll::Btn_ReleasePet() {
    // Letting go of the pet altogether includes home, so the same question comes before anything
    // is forgotten.
    if (told(PetGroups::whyNotLeaveHome(code))) return;
    PetGroups::forget(code);
    RefreshAfterPresetChange();
}

void PresetControll::ApplyPreset(PetGroup group, int preset) {
    if (told(PetGroups::whyNotChoose(group, preset))) return;
    PetGroups::choose(group, preset);
    RefreshAfterPresetChange();
}

void PresetControll::Btn_Exit() { closePopup(); }
