#include "endings/Achievements.h"
#include "endings/EndingRank.h"
#include "endings/MemoryStand.h"
#include "endings/OTLWindow.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "online/AdManager.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/scenes/Stage.h"

void registerEndings(ControllCenter& hub) {
    hub.Ending_ = hub.manager<EndingRank>();
    templates().component<OTLWindow>();
    hub.OTL_ = templates().create("endings/card", layer("results")).get<OTLWindow>();
    for (AdKind kind : {AdKind::Card, AdKind::Memory})
        hub._admanager->kinds.add(kind, [&hub] { hub.OTL_->GetAdsGem(); });
    hub.backKey->states.add(BackKey::Card, [] {});  // a card is left by its buttons, which pay
    listenForAchievements(*hub.OTL_);
    addMemoryStand(*hub.purchase);

    hub.stage->after({{1, 1}, {2, 2}, {3, 4}, {22, 6}, {23, 7}, {24, 8}, {25, 9}},
                     [&hub](int step) { return hub.Ending_->GraduationSetting(step); });
}
