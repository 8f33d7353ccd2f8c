/*
 * Shows one quest card that turns three saved stamps into a pet. GetSetting builds the whole card
 * from the save, when the component is shown and again after a claim, so the card has no count of
 * its own to keep in step. The claim only changes the save and gives the pet, and an info button
 * lists the pet's buffs for each number of stars.
 */
#include "quests/festivals/ObjAniver.h"

#include "data/save/DataManager.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "life/Buffs.h"
#include "pets/OwnPets.h"
#include "quests/cards/QuestRow.h"
#include "quests/events/EventParts.h"

namespace {

constexpr int stampsForPet = 3, partyPet = 17, firstYear = 2025;

void Btn_Get(Object&) {
    // Further stamps stay: 4 become 1, and the redraw shows 1 of 3.
    change(saved().Characterdata).AniverEx -= stampsForPet;
    give({Reward::pet(partyPet)});
}

void Btn_Info() {
    std::string text = format("{0}(★1~★5)\n", speciesName(partyPet));
    for (int stars = 1; stars <= mostStars; ++stars)
        text += "\n" + Buffs::BuffText(partyPet, stars, Buffs::RankWithoutSuper);
    inform(text);
}

}  // namespace

void ObjAniver::bind(Binder& b) {
    b("Card", card);
    b("Btn_Info", Btn_Info);
    card->onClaimed = [this] { GetSetting(); };
}

void ObjAniver::GetSetting() {
    const Progress stamps{static_cast<double>(saved().Characterdata.AniverEx), stampsForPet};
    card->show({.picture = speciesCell(partyPet),
                .title = format(T::S2(53), static_cast<int>(realDate().year()) - firstYear),  // “Anniversary No. {0}”
                .note = T::S2(52) + "\n" + untilEndOf(EventType::Aniver),  // “Graduate during the party and get a...”
                .progress = stamps,
                .state = stateOf(stamps),
                .label = T::W(154),  // “Get”
                .claim = Btn_Get});
}
