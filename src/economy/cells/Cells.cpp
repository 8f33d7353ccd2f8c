/*
 * Turns records and tables into CellLooks, the plain descriptions that an ItemControll draws.
 * Items, foods, fish, birds and costumes get picture frames, pets get body parts instead. The
 * helpers on top build captions as rich text, with colour tags round hearts and stars. Pet looks
 * build on each other: petOnShow gives the stars, petCell adds state, crown and mark, and
 * petByName adds the name.
 */
#include "economy/cells/Cells.h"

#include "data/records/ItemData.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/Creatures.h"
#include "data/tables/ItemLists.h"
#include "data/texts/DateWords.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "figures/drawings/BirdDrawing.h"
#include "home/HomePets.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Counting.h"
#include "hub/hud/NeedBars.h"
#include "pets/NewPet.h"
#include "pets/OwnPets.h"

namespace {

std::string coloured(std::string_view colour, const std::string& text) {
    return format("<color={0}>{1}</color>", colour, text);
}

// What gets better with every copy shows its count behind a star.
bool isOnlyCounted(int uid) {
    // Asked before the lists, so these two keep their star even if a list holds them.
    if (uid == Item::LuckyCat || uid == Item::Paperback) return false;
    const std::span<const int> lists[]{Potion_num, Ingredient_num, seed_num, Farm_num, QuestItme_num, JustItme_num};
    return uid == Item::SkillUpHeart || std::ranges::any_of(lists, [uid](auto list) { return contains(list, uid); });
}

std::string countCaption(int uid, int count) {
    // For this list the count is written as weeks. Of the rest, 3 potions show 3, and what isn't
    // only counted shows a star and 3.
    if (contains(LivestackList, uid)) return weeksInLabel(count);
    const std::string number = wholeNumber(count);
    return isOnlyCounted(uid) ? number : coloured("#EB9A10", "★") + number;
}

std::string rankCaption(const Costumes& kind, int rank) {
    return rank > 0 ? heart(kind.need) + std::to_string(rank) : "";
}

std::string starsCaption(int rank) { return coloured(rank >= mostStars ? "#D84C84" : "#D97F0E", starsText(rank)); }

CellLook::State stateOf(const PetData& pet) {
    // The first match wins: a pet with SP shows as Owned even while it is at the pet centre, and a
    // super pet there shows as Resting, not Rare.
    if (pet.SP) return CellLook::Owned;
    if (isAtPetCentre(pet.Code)) return CellLook::Resting;
    return isSuperPet(pet.Num) ? CellLook::Rare : CellLook::Plain;
}

}  // namespace

std::string heart(int need) {
    // need is the index, 0 to 3; at throws for any other.
    constexpr std::array colours{"#E0493B", "#4FA23F", "#2F94C9", "#EB9A10"};
    return coloured(colours.at(need), "♥");
}

std::string starsText(int rank) {
    std::string text;
    for (int star = 0; star < std::min(rank, mostStars); ++star) text += "★";
    return text;
}

CellLook itemCell(int uid) { return itemCell(uid, itemCount(uid)); }

CellLook itemCell(int uid, int count) {
    CellLook look{{{"ItemSprite", uid}}, countCaption(uid, count)};
    // Two lists share a name: this one decides what can show an accessory, the saved one below
    // decides what gets the InUse mark.
    if (const ItemData* held = ItemList::ItemDataDic.find(uid); held && contains(CreatureList, uid))
        look.accessory = held->Acc;
    if (contains(saved().Characterdata.CreatureList, uid)) look.mark = Icon::InUse;
    return look;
}

// The first need that it serves stands below it.
CellLook foodCell(int food) {
    const FoodTableData& dish = TextSetting::FoodInfo.at(food);
    CellLook look{{{"FoodSprite", food}}};
    // need counts the gains of 0 too, as the position picks the heart: gains 0, 20, 5 give the
    // second colour and 20.
    for (int need = 0; float gain : dish.gains()) {
        if (gain > 0 && look.caption.empty()) look.caption = heart(need) + format("{0}", gain);
        ++need;
    }
    return look;
}

CellLook fishCell(int uid) { return fishCell(uid, fishCount(uid)); }
CellLook fishCell(int uid, int count) { return {{{"Fish", uid}}, wholeNumber(count)}; }

CellLook birdCell(int look) {
    CellLook cell{.caption = T::birdName(look), .pace = 0.1};
    // Picture 4 comes twice and so stays for 0.2 seconds; a round takes 0.5. Look 2 starts at 2 *
    // BirdDrawing::frames + 1.
    for (int frame : {1, 2, 3, 4, 4}) cell.frames.push_back({"Animations/Bird", look * BirdDrawing::frames + frame});
    if (!contains(saved().Characterdata.Cos_GetBird, look)) cell.state = CellLook::Locked;
    return cell;
}

CellLook emblemCell(int emblem, std::string caption) { return {{{"HouseIconSprite", emblem}}, std::move(caption)}; }

CellLook costumeCell(CostumeKind kind, int uid) {
    const Costumes& pieces = costumes(kind);
    CellLook look{{{pieces.front, pieces.shownAs(uid)}}, rankCaption(pieces, pieces.rank(uid))};
    if (pieces.isWorn(uid)) look.mark = kind == CostumeKind::PetAccessory ? Icon::InUse : Icon::Worn;
    return look;
}

// Takes the picture of uid itself, where costumeCell asks shownAs, and the rank it is given, not
// the player's. With a second frame the cell changes between front and back every second, the
// default pace.
CellLook costumeOnShow(CostumeKind kind, int uid, int rank) {
    const Costumes& pieces = costumes(kind);
    CellLook look{{{pieces.front, uid}}, rankCaption(pieces, rank)};
    // Little or nothing is left of glasses, a clip or a medal from behind.
    if (kind == CostumeKind::Hair || kind == CostumeKind::Clothes) look.frames.push_back({pieces.back, uid});
    return look;
}

CellLook costumeInCatalogue(CostumeKind kind, int uid) {
    const Costumes& pieces = costumes(kind);
    return {.frames = {{pieces.front, uid}}, .state = pieces.rank(uid) > 0 ? CellLook::Owned : CellLook::Plain};
}

// The parts are passed by position, so their order must stay that of PetLook's fields.
PetLook lookOf(const PetData& pet) { return {pet.Head, pet.Body, pet.Leg, pet.Wing, pet.Tail, pet.Acc}; }

CellLook petOnShow(const PetData& pet) { return {.caption = starsCaption(pet.Rank), .pet = lookOf(pet)}; }

CellLook petCell(const PetData& pet) {
    CellLook look = petOnShow(pet);
    look.state = stateOf(pet);
    look.crown = pet.SP;
    if (HomePets::inUse(pet.Code)) look.mark = Icon::InUse;
    return look;
}

CellLook petByName(const PetData& pet) {
    CellLook look = petCell(pet);
    look.caption += "<br/><size=7>" + asName(pet.Name) + "</size>";
    return look;
}

CellLook speciesCell(int row, int rank) {
    const QpetTableData& pet = TextSetting::QpetInfo.at(row);
    return {.caption = rank > 0 ? starsCaption(rank) : "",
            .pet = PetLook{pet.Head, pet.Body, pet.Leg, pet.Wing, pet.Tail}};
}

std::string loveCaption(const PetData& pet) { return heart(NeedBars::Hungry) + format("{0:n0}", pet.Love); }
