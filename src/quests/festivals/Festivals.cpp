#include "quests/festivals/Festivals.h"

#include "data/tables/Creatures.h"
#include "data/tables/ItemLists.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"

namespace {

constexpr RewardKind Hair = RewardKind::Hair, Clothes = RewardKind::Clothes, Accessory = RewardKind::Accessory;

constexpr int slot = 5;  // the chance of each costume and item
constexpr Reward petTicket = Reward::tickets(RewardKind::PetTicket),
                 costumeTicket = Reward::tickets(RewardKind::CostumeTicket),
                 petCostumeTicket = Reward::tickets(RewardKind::PetCostumeTicket);
constexpr Band oneGem{100, Reward::gems(1)};
constexpr auto everydayFoods = ids<93>({{0, 92}});

Bands slots(RewardKind kind, std::initializer_list<int> uids, int perMille = slot) {
    Bands bands;
    for (int uid : uids) bands.push_back({perMille, {kind, uid}});
    return bands;
}

Bands joined(std::initializer_list<Bands> parts) {
    Bands bands;
    for (const Bands& part : parts) bands.insert(bands.end(), part.begin(), part.end());
    return bands;
}

Bands outfits(std::initializer_list<int> clothes, std::initializer_list<int> accessories, const Bands& others) {
    return joined({slots(Clothes, clothes), slots(Accessory, accessories), others, {oneGem}});
}

Bands summerDay() {
    constexpr int cauldron = 151, someDish = 76;
    return {{slot, Reward::item(Item::Blaster)},
            {slot, Reward::item(Item::PayPotion), Potion_num_nomal, cauldron},
            {slot, Reward::item(Item::SpecialPetTreat)},
            {slot, Reward::item(Item::DeluxeCreatureBox), CreatureRank_rare},
            {slot, Reward::item(Item::GemRing)},
            {slot, Reward::food(someDish), everydayFoods},
            {slot, costumeTicket},
            {slot, petCostumeTicket},
            {slot, petTicket},
            {slot, Reward::gems(10)},
            {30, Reward::stars(10)},
            {100, Reward::money(5000)}};
}

// clang-format off
const Festival festivals[]{  // in the order of EventType
    {"W554", "S1040", 159, 29, "icons/moon",  // “Happy Holidays!” “The harvest moon is up and a rabbit is loose....”
     outfits({219, 220, 221, 222, 223, 224, 225, 226}, {130, 131, 134}, {{30, petTicket}})},
    {"S2:130", "S1089", 161, 32, "icons/pumpkin",  // “Trick or Treat!” “The rabbit wears a sheet and calls itself...”
     outfits({227, 228, 229, 230, 231}, {148, 150, 147, 149, 151}, {{30, costumeTicket}, {5, petTicket}})},
    {"W566", "S1146", 16, 34, "icons/pencil",  // “Exams Are Over!” “Pencils down, party hats on! Tap the rabbit...”
     outfits({238, 239, 240, 241, 242, 243, 244, 245}, {162, 163}, {{30, costumeTicket}, {5, petTicket}})},
    {"W573", "S1154", 39, 35, "icons/fir",  // “Merry Christmas!” “The rabbit has borrowed Santa's sack. Tap it and...”
     outfits({248, 249, 250, 251, 252, 253, 198, 197}, {168, 169, 170}, {{30, petTicket}})},
    {"W554", "S1170", 162, 41, "icons/lucky-envelope",  // “Happy Holidays!” “Happy New Year! The rabbit brings...”
     outfits({255, 256, 257, 258, 259}, {172, 173, 174, 175, 176, 177}, {{30, petTicket}})},
    {"W622", "S1174", 159, 43, "icons/love-letter",  // “Family Month!” “Call home, hug someone, tap the rabbit....”
     outfits({260, 261, 262, 263, 264}, {178, 179, 180, 181, 182}, {{35, petTicket}})},
    {"W632", "S2:44", 163, 46, "icons/carrot",  // “Harvest Help!” “The rabbit is in the vegetable patch! Tap it...”
     joined({slots(RewardKind::Item, {110, 111, 112, 113, 114, 115, 116, 117, 118, 119}),
             slots(RewardKind::Item, {120, 121}, 35), {oneGem}})},
    {"W637", "S2:48", 138, 47, "icons/flask",  // “Potion Fair!” “Something is bubbling in the rabbit's hat. Tap it...”
     joined({slots(RewardKind::Item, {28, 29, 35, 41, 44, 47, 85, 86, 87, 88, 89}),
             {{100, Reward::stars(10)}, {30, Reward::gems(1)}}})},
    {"S2:131", "S2:54", 39, 49, "icons/birthday-cake",  // “Anniversary!” “It's our birthday and the rabbit baked a...”
     joined({slots(Hair, {196, 198}),
             outfits({191, 192, 193, 194, 206, 207}, {187}, {{5, costumeTicket}, {30, petCostumeTicket}, {5, petTicket}})})},
    {"S2:132", "S2:61", 159, 50, "icons/fireworks",  // “SUMMER NIGHT!” “Too hot to hurry, says the rabbit. Tap it...”
     outfits({265, 266, 267, 268, 269}, {190, 191, 192, 193, 194, 195}, {{30, petTicket}})},
    {"S2:133", "S2:61", 165, 51, "icons/beach", summerDay()},  // “SUMMER DAY!” “Too hot to hurry, says the rabbit....”
};
// clang-format on

}  // namespace

const Festival& festivalOf(EventType event) { return festivals[static_cast<int>(event) - 1]; }

const Festival* festivalThatGives(int birdLook) {
    const auto festival = std::ranges::find(festivals, birdLook, &Festival::bird);
    return festival == std::end(festivals) ? nullptr : festival;
}

std::string rabbitOf(EventType event) {
    const int costume = static_cast<int>(event) - 1;
    return "SelectImg" + (costume > 0 ? std::to_string(costume) : "");
}

std::string Festival::name() const { return labelled(T::W(1923), T::byKey(title)); }  // “EVENT”

// The bird comes once in a life: a second one is a blank.
Rewards Festival::draw(int rolls, bool ownsBird) const {
    const Reward rareBird = Reward::birdLook(bird);
    Rewards won = drawOneByOne(joined({{{1, rareBird}}, prizes}), rolls);
    if (std::erase(won, rareBird) > 0 && !ownsBird) won.insert(won.begin(), rareBird);
    won.resize(rolls, blank);
    return won;
}
