#include "home/GridControll.h"

#include <array>

#include "data/save/DataManager.h"
#include "engine/drawing/Graphic.h"
#include "engine/scene/Object.h"
#include "home/UseCheck.h"

int& furnitureRank(int kind) {
    using F = FurnitureData;
    static constexpr std::array ranks{&F::Fur_isTable,      &F::Fur_isBasin,    &F::Fur_isDesk,     &F::Fur_isSofa,
                                      &F::Fur_isToilet,     &F::Fur_isWash,     &F::Fur_isBath,     &F::Fur_isBed,
                                      &F::Fur_isTV,         &F::Fur_isBookCase, &F::Fur_isWasher,   &F::Fur_isPlant,
                                      &F::Fur_isRug,        &F::Fur_isStand,    &F::Fur_isSofaTB,   &F::Fur_isCloset,
                                      &F::Fur_isIsland,     &F::Fur_isRMbed,    &F::Fur_isRMdesk,   &F::Fur_isRMbook,
                                      &F::Fur_isRMstand,    &F::Fur_isRMrug,    &F::Fur_isRMCloset, &F::Fur_Recliner,
                                      &F::Fur_isRMRecliner, &F::Fur_isLivingRug};
    return saved().FurData.*ranks.at(kind);
}

void GridControll::created() {
    for (auto& child : object().children())
        if (child->tag == "Spot") UseList.emplace_back();
}

void GridControll::SprtieSetting() {
    const int rank = furnitureRank(Kind);
    for (auto& child : object().children())
        for (auto& component : child->components())
            if (auto* picture = dynamic_cast<Graphic*>(component.get()))
                for (auto family : {"Fur/", "SUM/"}) picture->renumber(family, rank);
}
