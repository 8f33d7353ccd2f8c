/*
 * Fills the Me page of the info window from the save and the live managers. MeInfoSetting calls
 * one function per section, and each writes labels of its own. Pets, potions and fish first become
 * a list of cell looks, which fillSlots lays over the cells that the template provides. showNeeds
 * and showPotions stand outside the unnamed namespace because the window also calls them alone, to
 * renew those sections between full fillings.
 */
#include "data/records/PetData.h"
#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/Potions.h"
#include "economy/cells/ItemControll.h"
#include "engine/base/Format.h"
#include "engine/base/Split.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "home/PlayerOutfit.h"
#include "home/info/InfoPage.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Counting.h"
#include "hub/hud/NeedBars.h"
#include "life/Buffs.h"
#include "life/Skills.h"
#include "npc/Sweetheart.h"
#include "pets/PetGroups.h"
#include "phone/messages/Company.h"
#include "phone/messages/Messages.h"
#include "phone/messages/Threads.h"
#include "quests/Collections.h"
#include "ui/portraits/HEAD.h"
#include "university/clubs/ClubTexts.h"

namespace {

const std::string& bonusName(int number) { return TextSetting::Txt_Buff_Lang.at(number); }

// Those beyond the usable ones come with a larger home.
void fillSlots(Object& row, const std::vector<CellLook>& taken, int usable) {
    // The template decides how many cells there are, and entries beyond them aren't drawn. With
    // five cells, two taken and three usable, two are filled, one is plain and two are locked. A
    // taken entry is shown even past the usable number.
    for (int slot = 0; const auto& cell : row.children()) {
        const CellLook free{.state = slot < usable ? CellLook::Plain : CellLook::Locked};
        cell->get<ItemControll>().ItemSetting(slot < std::ssize(taken) ? taken[slot] : free);
        ++slot;
    }
}

// The first parameter is the number of a word, not the word: two of three slots taken gives (2/3)
// after it.
std::string slotsHeading(int word, std::size_t taken, int usable) {
    return format("{0} ({1}/{2}) <color=#FF0000>(+1)</color>", T::W(word), taken, usable);
}

}  // namespace

// Runs every quarter of a second while the page is open, so it keeps to the four needs. The
// highest values come from the need bars, the present ones from the save.
void showNeeds(const InfoPage& page) {
    const StatData& now = saved().StatData;
    const NeedBars& most = *hub().needs;
    const struct {
        float value, most;
        int hearts;
    } needs[]{{now.St_isHungry, most.isHungryMAX, PlayerOutfit::isHungryPlus()},
              {now.St_isFun, most.isFunMAX, PlayerOutfit::isFunPlus()},
              {now.St_isClean, most.isCleanMAX, PlayerOutfit::isCleanPlus()},
              {now.isEnergy, most.isEnergyMAX, bonus(BonusKind::MaxEnergy).whole()}};
    // The rows above must follow the numbering of the needs from NeedBars::Hungry on, since the
    // counter picks the labels and the heart.
    for (int need = NeedBars::Hungry; const auto& one : needs) {
        // The bar stays between empty and full while the label tells the real number: 120 of 100
        // fills the bar and reads 120/100.
        page("Bar_Need", need).get<Level>().part = std::clamp(one.value / one.most, 0.f, 1.f);
        page.write("text_Need", need, format("{0:n0}<size=7>/{1:n0}</size>", one.value, one.most));
        page.write("text_Hearts", need, format("+{0}{1}", heart(need), one.hearts));
        ++need;
    }
}

namespace {

void showPets(const InfoPage& page) {
    std::vector<CellLook> cells;
    std::vector<std::string> effects;
    // A code without pet data is skipped, so the cells, the effects and the count in the heading
    // agree. A pet that doesn't help at present is still listed, with its effect worded as
    // resting.
    for (const std::string& code : PetGroups::along(PetGroup::Home))
        if (const PetData* pet = PetList::PetDataDic.find(code)) {
            cells.push_back(petOnShow(*pet));
            effects.push_back(Buffs::BuffText(pet->Num, pet->Rank, petHelps(code) ? Buffs::Plain : Buffs::Resting));
        }
    // “The pet bowl is empty. Fill it up!”
    if (!cells.empty() && !petsAreFed()) effects.push_back(format("<span class=\"alert\">{0}</span>", T::S(569)));
    fillSlots(page["Info_pet"], cells, PetGroups::slots());
    page.write("text_NowBuff", slotsHeading(37, cells.size(), PetGroups::slots()));  // “Pet”
    page.write("text_NowBuff2", cells.empty() ? T::S(263) : joined(effects, "\n"));  // “Nothing selected.”
}

void showSkills(const InfoPage& page) {
    // One text for each hobby, counted from Skill::Films. The third and fourth share text 315, so
    // the repeated number is needed to keep the fifth in its place.
    constexpr std::array audiences{313, 314, 315, 315, 316};
    const auto points = [](int skill) { return format("{0:n0}", skillPoints(skill)); };
    for (int skill = Skill::Cooking; skill <= Skill::Fitness; ++skill) page.write("text_Skill", skill, points(skill));
    // Labels 5 and 6 get their values from the club and recipe data, not from skillPoints like
    // those in the loop above.
    page.write("text_Skill5", wholeNumber(saved().ClubData.Music));
    page.write("text_Skill6", wholeNumber(saved().Recipedata.Fishing));
    for (int hobby = 0; hobby < std::ssize(audiences); ++hobby)
        page.write("text_Dophamin", hobby, fill(T::S(audiences[hobby]), {{"num", points(Skill::Films + hobby)}}));
}

// Somebody's face, or the sign that stands in their place
void showHead(Object& frame, std::optional<int> npc) {
    const InfoPage parts(frame);
    parts["Nobody"].setShown(!npc);
    parts["Head"].setShown(npc.has_value());
    // Without anybody the face is hidden, so it needs no new picture.
    if (npc) parts["Head"].get<HEAD>().NPCHead(*npc);
}

std::string sweetheartText(int npc) {
    constexpr int firstWord = 487;
    // Raised to at least loveForARing, so the difference passed on below can't be negative. If the
    // ring took 1,000, a love of 1,250 would pass on 250 and a love of 900 would pass on 0.
    const int love = std::max(loveOf(npc), loveForARing);
    // The words for the tiers lie in a row in the table: tier 2 takes word 489.
    const std::string what = format("<color=#FF0000>{0}</color>", T::W(firstWord + loveTier(love)));
    return labelled(what, Messages::GetNPCName(npc)) + "\n" + Buffs::SettingBuffText_love(npc, love - loveForARing);
}

std::string roommateText(int npc) {
    std::vector<std::string> dishes;
    for (int food : TextSetting::MessageInfo.at(npc).LoveFood) dishes.push_back(foodName(food));
    // “{name}'s favourite dishes”
    return format("<color=#D97F0E>{0}</color>\n{1}", fill(T::S(963), {{"name", Messages::GetNPCName(npc)}}),
                  listed(dishes));
}

// Sweetheart, roommate and club may each be absent, and each then gets a sentence instead. For the
// roommate, a reason why there can be none comes before the general invitation.
void showCompany(const InfoPage& page) {
    const CharacterData& player = saved().Characterdata;
    const std::optional<int> lover = sweetheart(), mate = roommate();
    showHead(page["_loveHead"], lover);
    page.write("text_lovehead", lover ? sweetheartText(*lover) : T::S(972));  // “No sweetheart yet. Your phone is...”
    showHead(page["_roommateHead"], mate);
    // “No roommate yet. Who would you like to ask?”
    page.write("text_roommatehead", mate ? roommateText(*mate) : whyNoRoommate().value_or(T::S(971)));
    page.write("text_clubData", player.Club == Club::None
                                    ? T::S(970)  // “You're not in a club yet.”
                                    : format("<b>{0}</b>\n{1}", clubName(player.Club), clubPerks(player.Club)));
}

// Names one bonus at most, the first in this order that reaches 1. With farm growth at 3 and
// attack at 5 it shows farm growth; an amount of 0.5 counts as none.
std::string pondBonus() {
    for (auto [kind, name] : {std::pair{BonusKind::MaxEnergy, 5}, {BonusKind::FarmGrowth, 23}, {BonusKind::Attack, 21}})
        if (const float amount = bonus(kind).from(BonusSource::Pond); amount >= 1)
            return format("{0} +{1}", bonusName(name), amount);
    return "-";
}

void FishInfoSetting(const InfoPage& page) {
    std::vector<CellLook> cells;
    for (int fish : saved().Characterdata.Fish_pond)
        cells.push_back(fish < 0 ? CellLook{.state = CellLook::Locked} : CellLook{{{"Fish", fish}}, T::Fish(fish)});
    // With 0 usable, cells beyond the entries of the pond are locked too. An open place must
    // therefore come from the list itself.
    fillSlots(page["Info_fish"], cells, 0);
    for (int water = 0; int word : {664, 666, 667})
        page.write("text_FishBuffT", water++, format("<{0}> {1}", T::W(82), T::W(word)));  // “Bonus”
    page.write("text_FishBuff0", pondBonus());
}

void showTotals(const InfoPage& page) {
    const AlbumData& album = saved().Albumdata;
    const auto counted = [](int count, int unit) { return format("{0:n0}{1}", count, T::W(unit)); };
    constexpr int hours = 24, times = 253;
    // The number of endings seen is also the bonus in percent: 12 endings read +12% in the next
    // label.
    page.write("text_endingEX", format("{0}{1}", album.Ending.size(), T::W(167)));
    page.write("text_endingBuff", format("{0} +{1}%", bonusName(17), album.Ending.size()));
    page.write("text_TotalGetMoney2", moneyText(saved().Goodsdata.TotalGetMoney));
    page.write("text_TotalUseMoney2", moneyText(saved().Goodsdata.TotalUseMoney));
    page.write("text_TotalAlba2", counted(album.OTL_AlbaEx, hours));
    page.write("text_TotalClass2", counted(album.OTL_ClassEx, hours));
    page.write("text_TotalInvite2", counted(album.OTL_InviteEx, times));
    page.write("text_TotalGift2", counted(album.OTL_GiftEx, times));
    page.write("text_TotalCos2", format("♥{0:n0}", GetTotalCos()));
    page.write("text_TotalItem2", format("★{0:n0}", GetTotalItem()));
}

}  // namespace

// Each cell shows the week against the potion's last one, such as 2/4. The slots that are usable
// come from potionSlots(), for the cells and the heading alike.
void showPotions(const InfoPage& page) {
    std::vector<CellLook> cells;
    for (const auto& [uid, potion] : PotionList::PotionDataDic)
        cells.push_back({{{"ItemSprite", uid}}, format("{0}/{1}", potion.Week, potion.MaxWeek)});
    fillSlots(page["Info_potion"], cells, potionSlots());
    page.write("text_Potions", slotsHeading(602, cells.size(), potionSlots()));  // “Potions”
}

void MeInfoSetting(const InfoPage& page) {
    showNeeds(page);
    showPets(page);
    showPotions(page);
    showSkills(page);
    showCompany(page);
    FishInfoSetting(page);
    showTotals(page);
}
