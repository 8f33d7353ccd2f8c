#include "endings/Achievements.h"

#include "creatures/Rarity.h"
#include "data/records/ItemData.h"
#include "data/save/DataManager.h"
#include "home/Costumes.h"
#include "hub/Guide.h"
#include "hub/floor/Cards.h"

namespace {

// Cards with numbers that follow each other
void awardFrom(int firstCard, std::int64_t count, std::initializer_list<std::int64_t> thresholds) {
    for (std::int64_t threshold : thresholds) {
        if (count >= threshold) award(firstCard);
        ++firstCard;
    }
}

constexpr std::int64_t million = 1'000'000, billion = 1000 * million;

void lotteryCheck(const Rewards& batch) {
    constexpr int tenBlanks = 73;
    const auto cards = std::ranges::count_if(batch, [](const Reward& reward) {
        return reward.kind >= RewardKind::LotteryBlank && reward.kind <= RewardKind::FifthPrize;
    });
    const auto count = [&](RewardKind kind) { return std::ranges::count(batch, kind, &Reward::kind); };
    if (cards == 10 && count(RewardKind::LotteryBlank) == cards) award(tenBlanks);
    for (int card = 74; RewardKind prize : {RewardKind::FifthPrize, RewardKind::FourthPrize, RewardKind::ThirdPrize,
                                            RewardKind::SecondPrize, RewardKind::FirstPrize})
        awardFrom(card++, count(prize), {1});
}

}  // namespace

void HomeEventCheck() {
    const SkillData& skills = saved().Skilldata;
    awardFrom(143, skills.D_Twitter, {10'000});
    awardFrom(144, skills.D_Youtube, {100'000, million, 10 * million});
    awardFrom(147, skills.D_Game, {10'000});
    for (int card = 148; auto skill : {skills.S_Cook, skills.S_Clean, skills.S_Talking, skills.S_Study, skills.S_Power})
        awardFrom(card++, skill, {5000});
}

void OTL_SpendCheck() {
    award(saved().Characterdata.Me_Reg, runCards);
    awardFrom(13, saved().Goodsdata.TotalUseMoney,
              {5 * million, 10 * million, 100 * million, billion, 10 * billion, 100 * billion});
}

void OTL_IncomeCheck() {
    constexpr int runningOnFumes = 2;
    const StatData& needs = saved().StatData;
    if (needs.St_isHungry <= 0 && needs.St_isClean <= 0 && needs.St_isFun <= 0) award(runningOnFumes);
    awardFrom(19, saved().Goodsdata.TotalGetMoney,
              {million, 10 * million, 100 * million, billion, 10 * billion, 100 * billion, 1000 * billion});
}

void FishOtlCheck() { awardFrom(172, saved().Recipedata.Fishing, {1, 50, 100, 300, 500}); }

void OTLCheck(const Rewards& batch) {
    constexpr int goldenAlpaca = 99;
    for (int card = 41; CostumeKind kind : costumeKinds)
        awardFrom(std::exchange(card, card + 3), std::ssize(costumes(kind).owned()), {10, 50, 100});
    lotteryCheck(batch);
    awardFrom(83, saved().Characterdata.AlpacaEx, {100, 500, 1000, 1500});
    if (ItemList::ItemDataDic.contains(Item::GoldenAlpaca)) award(goldenAlpaca);
}

void villageOTLCheck() {
    const CharacterData& done = saved().Characterdata;
    const ClubData& club = saved().ClubData;
    awardFrom(79, done.TrashEx, {10, 100, 500, 1000});
    awardFrom(87, done.GymEx, {100, 500, 1000, 5000});
    awardFrom(91, done.StudyEx, {100, 500, 1000, 5000});
    awardFrom(100, done.AreanEx, {1, 10, 50, 100, 500, 1000});
    awardFrom(106, std::ssize(ownedCreatures()), {10, 20, 30});
    awardFrom(158, club.Music, {1});
    awardFrom(159, club.Done, {1, million + 1, 5 * million + 1, 10 * million + 1});
}

void listenForAchievements(Component& owner) {
    guide().listen(owner, [](Event event, int) {
        if (event == Event::SkillTrained || event == Event::HadFun) HomeEventCheck();
        if (event == Event::PhoneClosed || event == Event::BillPaid || event == Event::ClassEnded) OTL_SpendCheck();
        if (event == Event::WorkEnded || event == Event::WorkLeft || event == Event::MoneyEarned) OTL_IncomeCheck();
        return false;
    });
}
