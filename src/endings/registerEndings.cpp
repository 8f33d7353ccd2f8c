/*
 * Connects the endings to the hub: registers their components, creates the card, and adds handlers
 * for panels, notices, ads, the back key, the guide and the phone. The handlers keep a reference
 * to the hub and look up its members when they are called, so the hub has to outlive them. The
 * parts of the hub used directly here, such as its notice and its phone, must exist before
 * registerEndings() runs.
 */
#include "data/save/DataManager.h"
#include "endings/Achievements.h"
#include "endings/MemoryStand.h"
#include "endings/OTLWindow.h"
#include "endings/album/AlbumControll.h"
#include "endings/album/EndingGroups.h"
#include "endings/album/LoveMemory.h"
#include "endings/album/LovePage.h"
#include "endings/album/OTLObj.h"
#include "endings/graduation/ClassPhoto.h"
#include "endings/graduation/EndingCafe.h"
#include "endings/graduation/EndingRank.h"
#include "endings/graduation/EndingSelect.h"
#include "endings/graduation/FriendPages.h"
#include "endings/graduation/ObjEndingBuff.h"
#include "endings/graduation/ObjFriend.h"
#include "endings/graduation/ScorePages.h"
#include "endings/graduation/WayBack.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "hub/Guide.h"
#include "online/AdManager.h"
#include "phone/PhoneControll.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/dialogs/TrsBG.h"

namespace {

// Whoever quit on the way to the new run comes back to the graduation.
bool resumeGraduation(Event event, int) {
    // RunOver comes from the save, so the answer outlasts a restart. Other events and unfinished
    // runs open nothing.
    if (event != Event::Started || !saved().Characterdata.RunOver) return false;
    EndingRank::open();
    return true;
}

void addGraduation(ControllCenter& hub) {
    templates()
        .component<EndingRank, ClassPhoto, EndingSelect, FriendPages, ObjFriend, ScorePage, RankingPage, ObjEndingBuff,
                   WayBack>();
    // Ending_ is filled when the panel is made, not here. The answers to the notice below go
    // through it, so the panel has to be made before the notice is answered.
    hub._trsBG->panels.add(Popup::Ending, {.file = "endings/ObjEnding",
                                           .made = [&hub](Object& panel) { hub.Ending_ = panel.get<EndingRank>(); },
                                           .veil = "Transparent_Black"});
    // Both ways out reach the same method: OK passes true, closing passes false.
    hub.notice->codes.add(Notice::NewRun, {.ok = [&hub] { hub.Ending_->RegSetting(true); },
                                           .close = [&hub] { hub.Ending_->RegSetting(false); },
                                           .answers = true,
                                           .stays = true});
    addEndingCafe(*hub.MM);
    guide().listen(hub, resumeGraduation);
}

void addAlbum(ControllCenter& hub) {
    templates().component<AlbumControll, OTLObj, EndingQControll, LovePage, LoveMemory>();
    hub.PC_->apps.add(PhoneApp::Album, {"endings/album"});
}

}  // namespace

void registerEndings(ControllCenter& hub) {
    // Registered ahead of create(), because the card's OTLWindow is fetched right after it.
    templates().component<OTLWindow>();
    // Has to be set before listenForAchievements() below, which is handed the window itself.
    hub.OTL_ = templates().create("endings/card", layer("results")).get<OTLWindow>();
    // Both kinds of ad end in the same call on the card.
    for (AdKind kind : {AdKind::Card, AdKind::Memory})
        hub._admanager->kinds.add(kind, [&hub] { hub.OTL_->GetAdsGem(); });
    hub.backKey->states.add(BackKey::Card, [] {});  // a card is left by its buttons, which pay
    listenForAchievements(*hub.OTL_);
    addMemoryStand(*hub.purchase);
    addGraduation(hub);
    addAlbum(hub);
}
