/*
 * Runs the pairing window. shown() clears the choice and lists the males; a tap in the scroller
 * fills the place of the listed gender, and Btn_Next() opens the second page once both are there.
 * Btn_Ok() shows the warning, askForPrice() opens the purchase at the combined price, and
 * Btn_Ok2() has breed() do the pairing. Parents are kept as codes and looked up in PetDataDic when
 * needed, while _filteredPetKeys must match the cells on show, because a tap gives just an index.
 */
#include "pets/breeding/BrideControll.h"

#include "data/records/PetData.h"
#include "data/texts/T.h"
#include "economy/cells/CellGrid.h"
#include "economy/cells/ItemControll.h"
#include "economy/counters/SanginControll.h"
#include "economy/purchases/PurchaseDialog.h"
#include "engine/base/Format.h"
#include "engine/base/Split.h"
#include "engine/scene/Binder.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "life/Buffs.h"
#include "pets/breeding/Breeding.h"

namespace {

// The values are places in _UI, so the pages must be bound in this order.
enum Page { Parents, Child };

// For every rank between those of the parents, the highest first
std::string buffCandidates(const PetData& dad, const PetData& mom) {
    std::vector<std::string> ranks;
    // Parents of ranks 2 and 4 give blocks for 4, 3 and 2; the count never goes below 1.
    for (int rank = std::max(dad.Rank, mom.Rank); rank >= std::max(1, std::min(dad.Rank, mom.Rank)); --rank) {
        std::vector<std::string> lines{format("<color=#F8A904>{0}</color>", starsText(rank))};
        // Species may share a text at one rank; it is then listed once.
        for (int species : BuildAvailableBuffList(dad.Num, mom.Num))
            if (const auto line = Buffs::BuffText(species, rank, Buffs::Plain); std::ranges::count(lines, line) == 0)
                lines.push_back(line);
        ranks.push_back(joined(lines, "\n"));
    }
    return joined(ranks, "\n\n");
}

// The argument order is not the reading order: {3}, the question, stands last and outside the red.
void Btn_Ok() {
    // “Please Note”
    notice(Notice::Breed, format("<color=#FF0000>[{0}]\n\n{1}\n\n{2}\n\n{4}\n\n{5}</color>\n\n{3}", T::W(494),
                                 T::S2(0),    // “Both parents will leave home for good.”
                                 T::S2(1),    // “The little one is born in 4 weeks.”
                                 T::S2(2),    // “Shall they become a couple?”
                                 T::S2(4),    // “It gets the lower star rank of the two.”
                                 T::S2(6)));  // “Worn accessories are not passed on.”
}

}  // namespace

void BrideControll::bind(Binder& b) {
    b("_UI", _UI);
    b("Img_menu", Img_menu);
    b("_myPet", _myPet);
    b("PrePet", PrePet);
    b("scroller", scroller);
    b("Obj_Empty", Obj_Empty);
    b("Previews", previews);
    b("text_BuffCandidates", text_BuffCandidates);
    b("text_Cost", text_Cost);
    // Four buttons, Img_menu0 to _myPet1: the tab and the parent's own cell both open the list of
    // that gender.
    for (Gender gender : {Male, Female})
        for (const char* name : {"Img_menu", "_myPet"})
            b(name + std::to_string(gender), [this, gender] {
                sfx(Sfx::Click);
                Btn_Gender(gender);
            });
    b("Btn_Next", &BrideControll::Btn_Next);
    b("Btn_Back", [this] {
        sfx(Sfx::Click);
        showPage(Parents);
    });
    b("Btn_Ok", Btn_Ok);
    b("Btn_Exit", &BrideControll::Btn_Exit);
    scroller->onTap = [this](int index) {
        parents[listed] = _filteredPetKeys.at(index);
        showParents();
    };
}

// Null for a code that PetDataDic does not hold, so callers test it before use.
const PetData* BrideControll::parent(Gender gender) const { return PetList::PetDataDic.find(parents[gender]); }

void BrideControll::shown() {
    pause.emplace();
    OpenWindow::hold(object(), BackKey::Breeding);
    // showParents() and Btn_Gender() read the choice, so it is cleared before them.
    parents = {};
    showPage(Parents);
    showParents();
    Btn_Gender(Male);
}

void BrideControll::showPage(int page) {
    for (int one : {Parents, Child}) _UI[one]->setShown(one == page);
}

// Makes no sound itself, as shown() calls it too; the buttons play the click.
void BrideControll::Btn_Gender(Gender gender) {
    listed = gender;
    for (Gender one : {Male, Female}) Img_menu[one]->wear("chosen", one == gender);
    _filteredPetKeys = possibleParents(gender);
    std::vector<CellLook> cells;
    for (const std::string& code : _filteredPetKeys) cells.push_back(petByName(PetList::PetDataDic[code]));
    // Emptiness is asked before cells is moved away.
    Obj_Empty->setShown(cells.empty());
    scroller->object().setShown(!cells.empty());
    scroller->show(std::move(cells));
    // Coming back to a gender picks its chosen pet again in the new cells.
    if (const auto chosen = std::ranges::find(_filteredPetKeys, parents[gender]); chosen != _filteredPetKeys.end())
        scroller->pick(static_cast<int>(chosen - _filteredPetKeys.begin()));
}

void BrideControll::showParents() {
    for (Gender gender : {Male, Female}) {
        const PetData* pet = parent(gender);
        _myPet[gender]->ItemSetting(pet ? petOnShow(*pet)
                                        : CellLook{.frames = {{"IconSprite", Icon::Paws}},
                                                   .caption = gender == Male ? "♂" : "♀",
                                                   .state = CellLook::Locked});
    }
}

void BrideControll::Btn_Next() {
    if (!parent(Male) || !parent(Female)) return refuse(T::S(701));  // “Your choice isn't complete yet.”
    sfx(Sfx::Click);
    showPage(Child);
    UI2Setting(*parent(Male), *parent(Female));
}

void BrideControll::UI2Setting(const PetData& dad, const PetData& mom) {
    const std::vector<PetBreedPreviewItem> children = GenerateAllBreedPreviews(dad, mom);
    // The cell follows the parent of lower rank, since the child gets the lower rank: with dad at
    // 2 and mom at 3 it is dad's, in a tie mom's. After that just the look changes.
    CellLook cell = petOnShow(dad.Rank < mom.Rank ? dad : mom);
    // Cells beyond the children are hidden, and children beyond the cells are not shown, though
    // breed() may still draw them.
    for (std::size_t i = 0; i < PrePet.size(); ++i) {
        PrePet[i]->object().setShown(i < children.size());
        if (i >= children.size()) continue;
        cell.pet = children[i].look;
        PrePet[i]->ItemSetting(cell);
    }
    text_BuffCandidates->set(buffCandidates(dad, mom));
    text_Cost->set(priceText(BreedCost(dad.Rank, mom.Rank)));
    previews->scrollTo(0);
}

void BrideControll::askForPrice() {
    if (!parent(Male) || !parent(Female)) return;
    hub().purchase->NomalPurchaseSetting({.kind = PurchaseKind::Breeding,
                                          .name = T::W(181),  // “Pet Breeding”
                                          .price = BreedCost(parent(Male)->Rank, parent(Female)->Rank)});
}

bool BrideControll::Btn_Ok2() {
    // If breed() refuses, the window stays open and false tells the caller that nothing was done.
    if (!breed(parents[Male], parents[Female])) return false;
    object().hide();
    hub()._sangin->refresh();
    hub().Fanfare->show();
    tell(T::S2(3));  // “It's a match! Come back in 4 weeks.”
    return true;
}

void BrideControll::Btn_Exit() {
    sfx(Sfx::Click);
    object().hide();
}
