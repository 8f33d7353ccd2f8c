#include "phone/messages/FollowUps.h"

#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "engine/base/Random.h"
#include "hub/floor/Things.h"
#include "phone/messages/Messages.h"

namespace {

using namespace Friend;
using enum FollowUp::Handover;
using Lines = std::vector<TxtData>;

Lines lines(std::initializer_list<int> numbers) {
    Lines all;
    for (int number : numbers) all.push_back({number, 0, Messages::Other});
    return all;
}

Lines photo(int number) { return {{Messages::photoLine, number, Messages::Other}}; }

Lines operator+(Lines first, const Lines& second) {
    first.insert(first.end(), second.begin(), second.end());
    return first;
}

constexpr Reward allowance = Reward::money(1'000'000);

Rewards dadsParcel() {
    Rewards parcel(3, Reward::food(61));
    parcel.insert(parcel.end(), 3, Reward::food(41));
    parcel.insert(parcel.end(), {Reward::tickets(RewardKind::CostumeTicket, 5), allowance});
    return parcel;
}

void whileSharingTheRoom(FollowUp& own) {
    if (saved().FurData.HouseLV > 0) own.lines.pop_back();
}

void knitSomething(FollowUp& own) { own.rewards = {Reward::petCostume(dice().between(1, PetAccCountMAX))}; }

void drawRequest(FollowUp& own) { change(saved().Questdata).NPCQuest.at(own.npc) = dice().below(3); }

void drawRequestOnce(FollowUp& own) {
    if (saved().Questdata.NPCQuest.at(own.npc) == -1) drawRequest(own);
}

}  // namespace

std::span<const FollowUp> followUps() {
    static const FollowUp table[]{
        {Mum, 0, 10, {}, {allowance}, Transfer},
        {Mum, 0, 11, {}, {allowance}, Transfer},
        {Mum, 1, 13, photo(1)},
        {Mum, 2, 44, photo(8)},
        {Mum, 2, 45, photo(8)},
        {Mum, 3, 46, photo(9)},
        {Mum, 4, 78, photo(12)},
        {Mum, 4, 79, lines({80})},
        {Dad, 0, 86, {}, dadsParcel(), Parcel},
        {Dad, 4, 120, lines({122, 123, 124})},
        {ProfGinger, 0, 49, lines({54})},
        {ProfGinger, 1, 52, lines({55}), {Reward::accessory(82)}},
        {ProfGinger, 2, 53, lines({56}), {Reward::petCostume(55)}},
        {ProfSaffron, 4, 146, {}, {Reward::item(Item::Blaster)}},
        {Nora,
         0,
         170,
         lines({171, 172, 173, 175}),
         {Reward::item(Item::YellowMushroom, 15), Reward::item(Item::BlueMushroom, 15)}},
        {Nora, 1, 178, lines({179})},
        {Nora, 2, 182, lines({183, 184})},
        {Nora, 3, 187, lines({188, 189, 190})},
        {Timo, 0, 18, lines({19, 20}), {Reward::pet(0, 1)}, BeforeTheLines, whileSharingTheRoom},
        {Timo, 1, 58, {}, {}, BeforeTheLines, knitSomething},
        {Lila, 0, 27, lines({29, 30, 31, 34, 32, 33})},
        {Lila, 1, 61, lines({63, 64}) + photo(10)},
        {Lila, 1, 62, lines({63, 64}) + photo(10)},
        {Lila, 3, 69, lines({74, 75})},
        {Rosa, 0, 209, lines({210, 211, 212}), Rewards(3, Reward::food(33))},
        {Rosa, 1, 215, lines({216, 217})},
        {Rosa, 2, 220, lines({221}), {}, AfterTheLines, drawRequestOnce},
        {Rosa, 3, 224, lines({225})},
        {Mika, 0, 92, lines({97, 91, 93, 94, 96}) + photo(13), {Reward::item(Item::Desktop, 10)}, BeforeTheLines},
        {Mika, 1, 102, lines({103, 104})},
        {Mika, 2, 107, lines({108})},
        {Mika, 3, 111, lines({112, 113, 114})},
        {Hugo, 0, 150, lines({151, 152}), {Reward::food(11), Reward::food(12), Reward::food(13)}},
        {Hugo, 1, 155, lines({156, 157, 158, 159})},
        {Hugo, 3, 165, lines({166, 168})},
        {Elio, 0, 192, photo(14) + lines({193}), {Reward::item(Item::DaisyAlpaca)}},
        {Elio, 1, 196, {}, {}, AfterTheLines, drawRequest},
        {Elio, 2, 200, lines({201})},
        {Elio, 3, 204, lines({205, 206})},
    };
    return table;
}

FollowUp followUpOf(int npc, int question, int reply) {
    for (const FollowUp& one : followUps())
        if (one.npc == npc && one.question == question && one.reply == reply) return one;
    return {npc, question, reply};
}
