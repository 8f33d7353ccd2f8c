/*
 * Unveils one card at a time: write() fills the window for the kind of card, a routine plays the
 * unveiling, and a button closes it with the usual gems or asks for an ad. Waiting achievements
 * form a queue in the save: the front one is shown, closing it moves it into the album, and the
 * next one opens in the same window. Endings and memories come singly and leave by ways of their
 * own. Gems booked and gems counted up on the display are separate steps, since some were booked
 * before the window opened.
 */
#include "endings/OTLWindow.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/MoneyControll.h"
#include "economy/rewards/ItemGet.h"
#include "endings/Memories.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "npc/dates/LoveDateManager.h"
#include "online/AdManager.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/ScreenFade.h"
#include "world/travel/Travel.h"

namespace {

constexpr int freeGems = 25;

struct Side {
    int emblem, word;
    const char* pictures;
    const TextSetting::Texts &name, &story;
    int gems;
};

const Side& sideOf(OTLWindow::Kind kind) {
    using Set = TextSetting;
    // Static, because the function returns a reference to one of them. Ending and BoughtEnding
    // share the last case.
    static const Side achievement{Emblem::Achievement,   250, "OTL", Set::Txt_OTL_Lang, Set::Txt_OTL_Lang2,
                                  OTLWindow::gemsOfACard},
        ending{Emblem::Ending, 256, "Ending", Set::Txt_Ending_Name, Set::Txt_Ending_EX, OTLWindow::endingGems},
        memory{Emblem::Memory, 465, "MSG", Set::Txt_Love_Lang, Set::Txt_Love_Lang2, OTLWindow::gemsOfACard};
    return kind == OTLWindow::Kind::Achievement ? achievement : kind == OTLWindow::Kind::Memory ? memory : ending;
}

}  // namespace

void OTLWindow::bind(Binder& b) {
    b("text_Ttile", text_Ttile);
    b("text_OTLtxt", text_OTLtxt);
    b("text_Ex", text_Ex);
    b("text_Gems", text_Gems);
    b("text_Choice", text_Choice);
    b("Img", Img);
    b("Img_Icon", Img_Icon);
    b("Img_Wrapped", Img_Wrapped);
    b("Obj_Scale", Obj_Scale);
    b("Confetti", Confetti);
    b("Glow", Glow);
    b("Dawn", Dawn);
    b("Btn_Overcoming", OkButton, &OTLWindow::Btn_Overcoming);
    b("Btn_Ads", FreeButton, &OTLWindow::Btn_Ads);
}

void OTLWindow::OTLOnSetting() {
    const auto& waiting = saved().Albumdata.NowGetOTL;
    // If a card is open, nothing has to be done: Cor_OTLExit() goes on with the queue by itself,
    // including cards that joined it meanwhile.
    if (waiting.empty() || object().shown()) return;
    if (hub().IG_->object().shown()) return hub().IG_->showCardsAfterwards();
    OTLFirstSetting(waiting.front(), Kind::Achievement);
}

void OTLWindow::OTLFirstSetting(int number, Kind kind) {
    _myNum = number;
    _myKind = kind;
    write();
    // Between two queued achievements the window is not hidden, so the hold from the first is
    // still there and is kept. hidden() lets go of it.
    if (kind == Kind::Achievement && !pause) pause.emplace();
    hub().Fanfare->hide();
    music(Music::Card);
    Confetti->hide();
    Obj_Scale->hide();
    object().toBack();  // a reward that comes meanwhile lies over it
    object().show();
    OpenWindow::hold(object(), BackKey::Card);
    // The next achievement can open while the unveiling of the last one is still running; two
    // routines at once would fight over the same objects.
    object().stopRoutines();
    start(Cor_OTLWindow());
}

void OTLWindow::write() {
    const Side& side = sideOf(_myKind);
    text_Ttile->set(format(T::W(2290), T::W(side.word), T::W(136)));  // “{0} {1}” “Album”
    text_OTLtxt->set(side.name.at(_myNum));
    text_Ex->set(_myKind == Kind::Memory ? memoryText(_myNum) : side.story.at(_myNum));
    text_Gems->set("+" + std::to_string(side.gems));
    Img->show(side.pictures, _myNum);
    Img_Icon->show("HouseIconSprite", side.emblem);
    Img_Wrapped->show("HouseIconSprite", side.emblem);
    const bool choice = _myKind == Kind::Achievement || _myKind == Kind::Memory;
    // The free button stands out when an ad can be had and no tutorial runs; otherwise the plain
    // button does. For endings the free button is missing altogether, so OkButton always wears
    // "main".
    const bool better = choice && !AdManager::whyNot() && !CStringAni::NowTuto;
    FreeButton->setShown(choice);
    FreeButton->get<Box>().wear("main", better);
    FreeButton->get<Box>().wear("rest", !better);
    OkButton->get<Box>().wear("main", !better);
    text_Choice->object().setShown(choice);
}

// The dark glows twice like a heartbeat; then it dawns, and the card grows out of the album.
Routine OTLWindow::Cor_OTLWindow() {
    Object& album = Img_Wrapped->object();
    // An earlier unveiling left Dawn at full opacity and the wrapped picture hidden, so both are
    // put back first.
    Glow->get<Box>().opacity = Dawn->get<Box>().opacity = 0;
    album.show();
    for (int beat = 0; beat < 2; ++beat) {
        // Not awaited: the album swells and shrinks while the glow on the next line rises and
        // fades. Both take 1 up and 1 down, so the beats stay together. Real time keeps them
        // moving while the game's time is held.
        tween(album).scale(1.25f, 1, Ease::inOutSine).then().scale(1, 1, Ease::inOutSine).inRealTime();
        co_await tween(*Glow).opacity(1, 1).then().opacity(0, 1).inRealTime();
    }
    co_await tween(*Dawn).opacity(1, 2).inRealTime();
    // A tween left over from the last card would go on changing the scale that is set here.
    stopTweens(*Obj_Scale);
    Obj_Scale->setScale(0.01f);
    Obj_Scale->show();
    co_await tween(*Obj_Scale).scale(1, 1).inRealTime();
    Img_Wrapped->object().hide();
    Confetti->show();
    sfx(Sfx::Fanfare);
}

// The gems of an ending come with the new run, or came with its purchase.
void OTLWindow::Btn_Overcoming() {
    flyGems(text_Gems->object());
    // Leaves before leaveWith(), which would book gems a second time.
    if (_myKind == Kind::Ending || _myKind == Kind::BoughtEnding) return leaveEnding();
    sfx(Sfx::Click);
    leaveWith(gemsOfACard);
}

void OTLWindow::Btn_Ads() {
    if (refused(AdManager::whyNot())) return;
    if (CStringAni::NowTuto) return refuse(T::S(287));  // “Not during the tutorial.”
    // Nothing is paid at this point, and the window stays open; GetAdsGem() books the gems and
    // closes it.
    hub()._admanager->GiveUserReward(_myKind == Kind::Memory ? AdKind::Memory : AdKind::Card);
}

void OTLWindow::GetAdsGem() { leaveWith(freeGems); }

// An achievement waits until it has been seen. A memory doesn't come again, and its usual gems were booked with it.
void OTLWindow::leaveWith(int gems) {
    const bool memory = _myKind == Kind::Memory;
    // The display counts the full sum, but a memory books just what goes beyond its usual 5: with
    // an ad 25 - 5 = 20, without one 5 - 5 = 0. An achievement books the whole 5 or 25.
    keep(Reward::gems(memory ? gems - gemsOfACard : gems));
    hub().MoneyCont->countGems(gems);
    memory ? DateExit() : Cor_OTLExit();
}

void OTLWindow::Cor_OTLExit() {
    AlbumData& album = change(saved().Albumdata);
    // Has to come before the look at the front of the queue, or the same card would open again. It
    // removes every copy of the number, and the album takes it once.
    std::erase(album.NowGetOTL, _myNum);
    if (!contains(album.OTL, _myNum)) album.OTL.push_back(_myNum);
    // Returns with the window still open, so the home music and the guide's event wait for the
    // last card of the queue.
    if (!album.NowGetOTL.empty()) return OTLFirstSetting(album.NowGetOTL.front(), Kind::Achievement);
    object().hide();
    music(Music::Home);
    guide().on(Event::CardsClosed, _myNum);
}

void OTLWindow::DateExit() {
    constexpr Colour black{0, 0, 0};
    object().hide();
    hub()._lovedate->FinishObjReset();
    // From black to black: the panel keeps one colour while the date is cleared away and the way
    // home begins.
    hub().Panel_Black->object().start(hub().Panel_Black->fade(black, black, Clock::tick));
    hub().travel->Btn_Tohome_village_date();
}

void OTLWindow::leaveEnding() {
    music(Music::Card);
    object().hide();
    if (_myKind == Kind::BoughtEnding) hub().MoneyCont->countGems(endingGems);
}
