/*
 * Fills one page with a picture, a name and a few words, for an ending, a friend or a couple. A
 * friend's page also has a moving figure: showFriend() notes the uid, and shown() starts move(),
 * which redraws the figure and places the thing in its hand. So showFriend() has to come before
 * shown() for the figure to move.
 */
#include "endings/graduation/ObjFriend.h"

#include "data/tables/GameTables.h"
#include "data/texts/TextSetting.h"
#include "endings/Memories.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "figures/Feeling.h"
#include "figures/drawings/PeoplePictures.h"
#include "hub/floor/Things.h"
#include "npc/TownLooks.h"
#include "phone/messages/Messages.h"

namespace {

using namespace PersonFrame;

// Each pose changes between a frame and the next. Parents and professors wink now and then.
constexpr int winksAtWork = 38, winksAndCheers = 40;
// The index is the friend's uid, so the order matters. `frame` and `wink` name the first of two
// neighbouring frames; without a wink, the usual pair stands in for it.
constexpr struct {
    int frame;
    std::optional<int> item = {}, face = {}, wink = {};
} poses[Friend::count]{{works, {}, {}, winksAtWork},
                       {cheers, Item::EggBasket, {}, winksAndCheers},
                       {cheers, Item::Smartphone, {}, winksAndCheers},
                       {cheers, {}, {}, winksAndCheers},
                       {cheers, {}, {}, winksAndCheers},
                       {cheers, Item::Blaster, {}, winksAndCheers},
                       {cheers, {}, Face::Laughing},
                       {waves},
                       {works},
                       {stands, {}, Face::Cool},
                       {works},
                       {cheers, Item::Smartphone, Face::Delighted},
                       {works}};

}  // namespace

void ObjFriend::bind(Binder& b) {
    b("Img_photo", Img_photo);
    b("Img_photo_back", Img_photo_back);
    b("_me", _me);
    b("Item", inHand);
    b("text_Name", text_Name);
    b("text_Ex", text_Ex);
}

void ObjFriend::showEnding(int ending) {
    Img_photo->show("Ending", ending);
    text_Name->set(TextSetting::Txt_Ending_Name.at(ending));
    text_Ex->set(TextSetting::Txt_Ending_EX2.at(ending));
}

void ObjFriend::showCouple(int memory) {
    Img_photo->show("MSG", memory);
    Img_photo->object().parent()->get<Box>().wear("landscape");
    text_Name->set(TextSetting::Txt_Love_Lang.at(memory));
    text_Ex->set(memoryText(memory));
}

void ObjFriend::showFriend(int uid) {
    friendShown = uid;
    Img_photo->show("FriendSprite", uid);
    Img_photo_back->show("FriendSprite_Back", uid);
    Img_photo->object().parent()->get<Box>().wear("upright");
    if (poses[uid].item) inHand->show("ItemSprite", *poses[uid].item);

    std::string line = TextSetting::MessageInfo.at(uid).Ending[TextSetting::Langint];
    // The texts carry '#' in place of a comma. It is replaced before the name goes in, so a '#'
    // within a name stays.
    std::ranges::replace(line, '#', ',');
    text_Name->set(Messages::GetNPCName(uid));
    text_Ex->set(fill(line, {{"name", Messages::GetNPCName(uid)}}));
}

void ObjFriend::shown() {
    // On the pages of an ending or a couple no uid was noted, so no figure moves.
    if (friendShown) start(move(*friendShown));
}

Routine ObjFriend::move(int uid) {
    constexpr Vec2 canvasMiddle{80, 100}, middleOfPhoto{0, -22};
    constexpr float zoom = 2;  // of the places in the photograph
    constexpr int untilAWink = 6;
    Look look = friendLook(uid);
    look.face = poses[uid].face.value_or(-1);
    const int first = poses[uid].frame, wink = poses[uid].wink.value_or(first);
    // Both pairs are made before the loop, which then just picks from them.
    const std::array frames{personPicture(look, first), personPicture(look, first + 1)};
    const std::array winks{personPicture(look, wink), personPicture(look, wink + 1)};

    layOut();
    // A place of {10, 5} ends up at {20, -12}: doubled, then moved down by 22.
    _me->object().setPosition(middleOfPhoto + FriendEndingPos.at(uid) * zoom);
    // The figure's canvas is 160 wide, so a box of 320 gives a size of 2.
    const float size = _me->object().get<Box>().size().x / (2 * canvasMiddle.x);
    for (int time = 0;; ++time) {
        const int beat = time % 2;
        // Measured from the middle of the canvas, then scaled. With size 2, a hand at {100, 120}
        // gives {40, 40}; y is turned round below, since the canvas counts downwards.
        const Vec2 hand = (handPlace(people().poses().at(first + beat)) - canvasMiddle) * size;
        // Steps 5, 11, 17 and so on wink, which is 0.4 seconds out of every 2.4.
        _me->show((time % untilAWink == untilAWink - 1 ? winks : frames).at(beat));
        inHand->object().setPosition({hand.x, -hand.y});
        co_await seconds(0.4);
    }
}
