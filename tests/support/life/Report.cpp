// live report     what the player made of code has by now
#include <fmt/chrono.h>
#include <fmt/ranges.h>

#include "Player.h"
#include "data/records/ItemData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "engine/scene/Clock.h"

namespace {

void report(Player& player, const Words&) {
    const Player::Lived& lived = player.memory.lived;
    const GoodsData& goods = saved().Goodsdata;
    const std::tm date = fmt::gmtime(player.time().time_since_epoch().count());
    fmt::print("seed {}: run {}, week {}, after {:.1f} hours of play and {} starts, on {:%F %T}\n", lived.seed,
               saved().Characterdata.Me_Reg + 1, saved().Characterdata.isDay, lived.ticks * Clock::tick / 3600,
               lived.starts, date);
    fmt::print("  {:.1f} million, {} gems, {} stars, home {}, jobs {} at levels {}\n", goods.Me_isMoney / 1e6,
               goods.Me_isGem, goods.Me_isStar, saved().FurData.HouseLV, saved().Albadata.GetAlba, saved().Albadata.LV);
    fmt::print("  endings {}, {} cards, {} pets, {} clothes, {} kinds of things\n", saved().Albumdata.Ending,
               saved().Albumdata.OTL.size(), PetList::PetDataDic.size(), MyCostumeList::MyCostumeDataDic.size(),
               ItemList::ItemDataDic.size());
    fmt::print("  deeds: {}\n", lived.deeds);
}

const Step step{"live report", 0, report};

}  // namespace
