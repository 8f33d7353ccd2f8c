#include "endings/graduation/EndingRank.h"

#include "creatures/critters/Cockroach.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "endings/EndingRules.h"
#include "endings/OTLWindow.h"
#include "endings/graduation/Ceremony.h"
#include "endings/graduation/ClassPhoto.h"
#include "endings/graduation/EndingSelect.h"
#include "endings/graduation/FriendPages.h"
#include "endings/graduation/ObjEndingBuff.h"
#include "endings/graduation/ScorePages.h"
#include "endings/graduation/WayBack.h"
#include "engine/base/Log.h"
#include "engine/scene/Binder.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Day.h"
#include "hub/floor/Places.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "life/week/StatuControll.h"
#include "online/ranking/RankingEntry.h"
#include "online/ranking/RunScores.h"
#include "ui/dialogs/TrsBG.h"
#include "ui/scenes/Stage.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MapManager.h"

void EndingRank::bind(Binder& b) {
    b("Dim", Dim);
    b("Festive", Festive);
    b("Black", Black);
    b("Pages", Pages);
    b("ClassPhoto", photo);
    b("EndingSelect", selection);
    b("FriendPages", friendPages);
    b("ScorePage", scorePage);
    b("RankingPage", rankingPage);
    b("objendingbuff", objendingbuff);
    b("WayBack", wayBack);
}

void EndingRank::show(Backdrop backdrop, Component* page) {
    openPopup(Popup::Ending);
    hub().Fanfare->hide();
    Dim->setShown(backdrop == Backdrop::Dim);
    Festive->setShown(backdrop == Backdrop::Festive);
    Black->setShown(backdrop == Backdrop::Black);
    for (const auto& one : Pages->children()) one->setShown(page && one.get() == &page->object());
}

void EndingRank::open() {
    openPopup(Popup::Ending);
    hub().Ending_->EndingRankFirstSetting();
}

// The stage doesn't take the player: that would keep the taps off these pages, too.
void EndingRank::EndingRankFirstSetting() {
    if (std::exchange(isEndingRankStarted, true)) return logWarning("EndingRankFirstSetting 중복 호출 차단");
    GameManager::GM_->StopCor();
    GameManager::GM_->UseFur = true;
    hub().Player_isMe->MyMode = isPlayerState::Locked;
    hub()._cockroach->StopSetting();
    HeadUp::nothing.show();
    stage().end();
    stage().play(lookBack());
}

Routine EndingRank::lookBack() {
    co_await GraduationSetting();
    co_await RealEndingCal();
    co_await EndingWindowSetting();

    show(Backdrop::Festive, friendPages.get());
    co_await friendPages->FriendEnding(EndingNum);

    const FinalScore score = finalScore();
    _totalScore = score.total();
    show(Backdrop::Festive, scorePage.get());
    co_await scorePage->FinalScoreCheck(score);
    show(Backdrop::Festive, rankingPage.get());
    co_await rankingPage->showFigures(ConvertToLongWithClamp(_totalScore));
    hub().Fanfare->hide();
    notice(Notice::NewRun, T::S(280));  // “Post your score to the ranking?”
}

Routine EndingRank::GraduationSetting() {
    Ceremony ceremony;
    co_await ceremony.poseForPhoto();
    show(Backdrop::Dim, photo.get());
    co_await photo->develop(ceremony.guests);
    if (saved().Characterdata.Me_Reg >= 1) {
        co_await photo->lifeGoesOn();
        co_return;
    }
    show(Backdrop::Clear);
    co_await ceremony.parentsStepAside();
    show(Backdrop::Dim);
    co_await ceremony.regret();
    show(Backdrop::Clear);
    co_await ceremony.birdGrantsAWish();
}

Routine EndingRank::RealEndingCal() {
    const std::vector<int> endings = GetPossibleEndings();
    EndingNum = endings.front();
    if (endings.size() == 1) co_return;
    show(Backdrop::Dim, selection.get());
    EndingNum = co_await selection->EndingSelectWindowSetting(endings);
}

Routine EndingRank::EndingWindowSetting() {
    show(Backdrop::Festive);
    hub().OTL_->OTLFirstSetting(EndingNum, OTLWindow::Kind::Ending);
    co_await until([] { return !hub().OTL_->object().shown(); });
}

void EndingRank::RegSetting(bool RankingGo) {
    if (RankingGo && online()) postRunScores(ConvertToLongWithClamp(_totalScore), proudestCreature());
    else if (RankingGo) refuse(T::S(274));  // “No internet right now.”
    MutualLoverKeys = findCouples();
    if (MutualLoverKeys.empty()) GoRegScreen();
    else hub().MM->VillageCheck(PlaceId::EndingCafe);
}

void EndingRank::darken() { show(Backdrop::Black); }

void EndingRank::GoRegScreen() {
    show(Backdrop::Festive);
    start(beginAgain());
}

Routine EndingRank::beginAgain() {
    PotionCart cart{GetTotalNPCLove(), saved().Characterdata.Me_Reg};
    if (cart.most() > 0) {
        show(Backdrop::Festive, objendingbuff.get());
        cart = co_await objendingbuff->ObjEndingBuffFirstSetting(cart);
    }
    show(Backdrop::Clear, wayBack.get());
    co_await wayBack->CountDownRoutine();
    co_await toBlack();

    ApplyEndingSideEffect(EndingNum);
    for (const auto& [uid, count] : cart.rows()) addItem(uid, count);
    hub()._trsBG->object().hide();
    hub().Statu_->EndingCheck(EndingNum);
    object().destroy();
}
