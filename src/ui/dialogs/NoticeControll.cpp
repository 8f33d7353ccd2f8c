#include "ui/dialogs/NoticeControll.h"

#include "data/save/DataManager.h"
#include "economy/cells/Cells.h"
#include "engine/scene/Object.h"
#include "ui/effects/ObjAni.h"

void NoticeControll::created() { object().add<ObjAni>(); }

void NoticeControll::shown() {
    std::vector<PictureHandle> wingbeat;
    for (const auto& [family, number] : birdCell(saved().Characterdata.Cos_isBird).frames)
        wingbeat.push_back(pictures().get(family, number));
    wingbeat.push_back(wingbeat.back());  // it glides for a moment
    object().get<ObjAni>().AniImageSetting(std::move(wingbeat));
}
