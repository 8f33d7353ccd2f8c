#pragma once

#include "data/save/DataManager.h"
#include "figures/drawings/PersonDrawing.h"

// The player's own hair, clothes and accessory, whatever a job or a scene has put on the figure
inline Look wornLook() {
    const CharacterData& me = saved().Characterdata;
    return {me.Cos_isMyHair, me.Cos_isMyCostume, me.Cos_isMyAcc};
}
