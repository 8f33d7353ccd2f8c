#include "home/Costumes.h"

#include "data/records/MyAccData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/MyHairData.h"
#include "data/records/PetCostumeData.h"
#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "home/HomePets.h"
#include "home/PlayerOutfit.h"
#include "hub/hud/NeedBars.h"

namespace {

// In the order of CostumeKind
constexpr Costumes table[]{
    {CostumeKind::PetAccessory, RewardKind::PetCostume, Flight::PetCostume, "Costume/PetAcc", "Costume/PetAccBack", 516,
     1013, PetAccCountMAX, NeedBars::Energy, nullptr},
    {CostumeKind::Clothes, RewardKind::Clothes, Flight::Clothes, "Costume/Cos", "Costume/CosBack", 169, 169,
     CosCountMax, NeedBars::Fun, &CharacterData::Cos_isMyCostume},
    {CostumeKind::Hair, RewardKind::Hair, Flight::Hair, "Costume/Hair", "Costume/HairBack", 168, 1011, HairCountMax,
     NeedBars::Hungry, &CharacterData::Cos_isMyHair},
    {CostumeKind::Accessory, RewardKind::Accessory, Flight::Accessory, "Costume/Acc", "Costume/AccBack", 176, 1012,
     AccCountMax, NeedBars::Clean, &CharacterData::Cos_isMyAcc},
};

// Each dictionary has a type of its own.
auto inDictionary(CostumeKind kind, auto work) {
    if (kind == CostumeKind::PetAccessory) return work(PetCostumeList::PetCostumeDataDic);
    if (kind == CostumeKind::Clothes) return work(MyCostumeList::MyCostumeDataDic);
    if (kind == CostumeKind::Hair) return work(MyHairList::MyHairDataDic);
    return work(MyAccList::MyAccDataDic);
}

}  // namespace

const Costumes& costumes(CostumeKind kind) { return table[static_cast<int>(kind)]; }

const Costumes& costumes(RewardKind kind) {
    const auto found = std::ranges::find(table, kind, &Costumes::reward);
    if (found == std::end(table)) throw std::invalid_argument("not a costume");
    return *found;
}

int Costumes::rank(int uid) const {
    return inDictionary(kind, [uid](auto& pieces) {
        const auto* piece = pieces.find(uid);
        return piece ? piece->Rank : 0;
    });
}

void Costumes::setRank(int uid, int rank) const {
    auto& hairs = MyHairList::MyHairDataDic;
    if (kind == CostumeKind::Hair && !hairs.contains(uid)) hairs[uid].Color = uid;
    inDictionary(kind, [=](auto& pieces) { change(pieces)[uid].Rank = std::min(rank, topRank); });
}

void Costumes::discard(int uid) const {
    inDictionary(kind, [uid](auto& pieces) { change(pieces).erase(uid); });
}

std::vector<int> Costumes::owned() const {
    return inDictionary(kind, [](auto& pieces) {
        std::vector<int> uids;
        for (const auto& piece : pieces) uids.push_back(piece.first);
        return uids;
    });
}

int Costumes::shownAs(int uid) const {
    const MyHairData* hair = kind == CostumeKind::Hair ? MyHairList::MyHairDataDic.find(uid) : nullptr;
    return hair ? hair->Color : uid;
}

int Costumes::underneath() const {
    if (kind == CostumeKind::Hair)
        for (int hair : owned())
            if (hair < firstHairs) return hair;
    return 0;
}

bool Costumes::isWorn(int uid) const {
    if (!worn) return contains(HomePets::PetCostumeStringList(), uid);
    return saved().Characterdata.*worn == shownAs(uid);
}

bool Costumes::isInUse(int uid) const {
    if (kind != CostumeKind::Hair) return isWorn(uid);
    const auto plain = PlayerOutfit::HairOriginNumer;
    return uid == underneath() || plain(saved().Characterdata.Cos_isMyHair) == plain(shownAs(uid));
}
