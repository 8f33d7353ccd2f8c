#include "endings/graduation/Ceremony.h"

#include "data/texts/T.h"
#include "endings/EndingRules.h"
#include "engine/base/Random.h"
#include "engine/drawing/Camera.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Canvas.h"
#include "figures/Role.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Things.h"
#include "life/sky/SkyControll.h"
#include "npc/EmtyNPC.h"
#include "npc/TownLooks.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/RealSelect.h"
#include "ui/scenes/ScreenFade.h"
#include "ui/scenes/Stage.h"
#include "ui/scenes/Voices.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

constexpr std::array<Vec2, 4> playersPlaces{{{2, -9}, {11, -6}, {9, -10}, {3, -9}}};  // by faculty
constexpr int firstView = 8, bouquet = 8;
constexpr float aboveTheTalk = 2.5f;  // on a wide screen the talk box would lie on the photographer

// From the player. Friends begin in the player's row, and then watch from the photographer's.
constexpr float photographersRow = -3;
constexpr struct {
    float begins, watches;
} friendsPlaces[]{{1, 2}, {-1, -2}, {2, 3}, {-2, -3}};

Routine MoveFriendAndSetAnimation(Ref<EmtyNPC> graduate, Cell target) {
    co_await graduate->MovePath(target);
    graduate->AnimSetting(Stance::TurnedAway);
}

}  // namespace

Ceremony::Ceremony() {
    const int BuildingNum = GetTopScoreNum();
    MyPos = playersPlaces.at(BuildingNum);
    music(Music::Stroll);
    hub().MM->NowPlace_->object().hide();
    hub().MM->EndingMapCheck(classroomOf(BuildingNum));
    hub().sky->SkySetting(SkyControll::Day);
    stage().look(firstView + BuildingNum);
    if (canvas().widerThanTall()) camera().position.y -= aboveTheTalk;
    hub().Player_Bird->object().hide();

    Role(&player()).at(MyPos).pose(Stance::Stands).holds("ItemSprite2", bouquet);
    player().wear(inGown(player().worn()));
    _ObjCameraman = enter({0, photographersRow});
    _ObjCameraman->CameraManSetting();
    bringGuests();
}

Ref<EmtyNPC> Ceremony::enter(Vec2 fromPlayer) {
    const Ref<EmtyNPC> somebody = stage().enter({});
    somebody->object().setWorldPosition(MyPos + fromPlayer);
    return somebody;
}

void Ceremony::bringGuests() {
    constexpr std::pair<Stance, int> moods[]{
        {Stance::Stretches, Face::Delighted}, {Stance::Stands, Face::Crying}, {Stance::Busy, Face::Laughing}};
    for (const int uid : guests.friends) {
        const Ref<EmtyNPC> graduate = enter({friendsPlaces[_ObjFriend.size()].begins, 0});
        graduate->CharacterSetting(uid);
        graduate->CharacterSetting_Gradu();
        const auto [stance, face] = dice().oneOf(moods);
        Role(graduate.get()).pose(stance).face(face);
        _ObjFriend.push_back(graduate);
    }
    const auto bring = [this](int parent, float side) {
        parents.push_back({enter({side, photographersRow}), side});
        parents.back().figure->ParentSetting(parent);
    };
    if (guests.mum) bring(Friend::Mum, 1);
    if (guests.dad) bring(Friend::Dad, -1);
}

Routine Ceremony::poseForPhoto() {
    constexpr Colour flash{255, 255, 255};
    co_await seconds(3);
    co_await fromBlack();
    co_await say(Voice::Photographer, 141);  // “Class photo! Graduates, line up, please!”
    co_await FriendMove();
    co_await seconds(0.5);
    if (parents.empty()) {
        co_await say(Voice::Photographer, 146, 147);  // “Ready?” “One, two... cheese!”
    } else {
        co_await callParents();
        co_await say(Voice::Photographer, 145, 146, 147);  // “Squeeze in, everybody!” “Ready?” “One, two... cheese!”
    }
    sfx(Sfx::Pop);
    co_await hub().Panel_Black->fade(flash, flash, 0.3);
    hub().Panel_Black->object().start(hub().Panel_Black->fade(flash, flash.withAlpha(0), 0.3));
}

// The outermost go first.
Routine Ceremony::FriendMove() {
    std::vector<Running> walks;
    for (std::size_t i = _ObjFriend.size(); i-- > 0;) {
        const Cell target = Cell::at(MyPos + Vec2{friendsPlaces[i].watches, photographersRow});
        walks.push_back(_ObjFriend[i]->object().start(MoveFriendAndSetAnimation(_ObjFriend[i], target)));
        co_await seconds(dice().real(0.2f, 0.5f));
    }
    for (const Running& walk : walks) co_await walk;
}

Routine Ceremony::callParents() {
    co_await feels(*_ObjCameraman, Feeling::Surprise, 1);
    co_await say(Voice::Photographer, !guests.dad   ? 142    // “Oh, is that your mother? Come over here!”
                                      : !guests.mum ? 143    // “Oh, is that your father? Come over here!”
                                                    : 144);  // “And your parents came, too! Come closer!”
    for (const Parent& parent : parents) parent.figure->EmotionSetting(Feeling::Surprise);
    co_await seconds(1);
    for (const Parent& parent : parents) parent.figure->EmotionOff();
    for (const auto& [figure, side] : parents) co_await figure->MovePath(Cell::at(MyPos + Vec2{side, 0}));
    co_await seconds(1);
}

Routine Ceremony::parentsStepAside() {
    for (const auto& [figure, side] : parents) {
        co_await figure->MovePath(Cell::at(MyPos + Vec2{side, photographersRow + 1}));
        figure->AnimSetting(Stance::Talks);
    }
    co_await seconds(1);
}

Routine Ceremony::regret() {
    const std::string silence = "(........)";
    co_await say(Voice::Player, silence, 382, 383,  // “So that was it.” “Four years, gone like a coffee break.”
                 384,                               // “Did I do well?”
                 385, silence,                      // “There was so much I wanted to do differently.”
                 389,                               // “If only I could...”
                 390);                              // “...try it all again.”
}

// So that everybody stands above the answers
void Ceremony::lookBelow() const {
    const float below = canvas().widerThanTall() ? 1.7f : 4;
    tween(player().object()).number(camera().position.y, MyPos.y - below, 1, [](float y) { camera().position.y = y; });
}

Routine Ceremony::birdGrantsAWish() {
    player().AnimSetting(Stance::Bows);
    co_await seconds(3);
    sfx(Sfx::Pop);
    hub().Player_Bird->object().show();
    hub().Player_Bird->object().setWorldPosition(MyPos + Vec2{1, 1});
    co_await say(Voice::Bird, 202);  // “Psst. Over here.”

    player().AnimSetting(Stance::Stands);
    music(Music::Adventure);
    co_await say(Voice::Player, "????????????");
    co_await say(Voice::Bird, 386,  // “Still here. Still a bird.”
                 387);              // “Same question as back then: what do you wish for?”
    player().EmotionSetting(Feeling::Surprise);
    lookBelow();
    co_await hub().RSelect->askInVain({T::S(195),                 // “I wish I were rich.”
                                       T::S(196), "?????????"});  // “I wish I weren't alone.”

    sfx(Sfx::Fanfare);
    co_await callOut(nameOf(Voice::Bird), 388);  // “One more time it is! See you in March!”
    co_await seconds(2);
    hub().CString_->object().hide();
}
