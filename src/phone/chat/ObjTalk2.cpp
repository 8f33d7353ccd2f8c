#include "phone/chat/ObjTalk2.h"

#include "data/tables/Ids.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "life/Calendar.h"
#include "phone/chat/ProfileSetting.h"
#include "phone/messages/Messages.h"
#include "phone/messages/Threads.h"

namespace {

// The player's other lines are pink: wrong answers, and what came to nothing.
constexpr auto goodNews = ids<11>({{2, 4},
                                   {Messages::firstLoveTalkLine, Messages::firstLoveTalkLine + 3},
                                   Messages::giftLine,
                                   Messages::invitedLine,
                                   Messages::coupleLine,
                                   Messages::roommateLine});

}  // namespace

void ObjTalk2::bind(Binder& b) {
    b("BG", BG);
    b("_text", _text);
    b("date", date);
    b("img_Photo", img_Photo);
    BG->object().add<Button>().onTap = [] { hub().profile->followLink(); };
}

void ObjTalk2::FirstSetting(int npc, std::size_t index) {
    const TxtData& line = threadWith(npc).Txtdata.at(index);
    const bool isDate = line.Me != Messages::Player && line.Me != Messages::Other;
    const bool mine =
        line.Me == Messages::Player || line.Txtnum == Messages::giftLine || line.Txtnum == Messages::giftBackLine;
    const bool photo = line.Photonum != 0;
    object().stopRoutines();
    stopTweens(BG->object());
    BG->object().setScale(1);
    BG->object().setRotation(0);

    date->object().setShown(isDate);
    BG->object().setShown(!isDate);
    if (isDate) return date->set(Calendar::DateCal(line.Me));

    _text->set(lineText(npc, index, Room::Bubble));
    _text->showAll();
    _text->object().setShown(!photo);
    img_Photo->object().setShown(photo);
    if (photo) img_Photo->show("MSG", line.Photonum - 1);

    const bool link = _text->markup().find("https") != std::string::npos;
    BG->object().get<Button>().enable(link);
    BG->wear("link", link);
    BG->wear("photo", photo);
    BG->wear("me", mine);
    BG->wear("alas", mine && !contains(goodNews, line.Txtnum));
    BG->wear("machine", !mine && npc == Friend::ProfGinger);
    if (!mine) playTrick(line.Txtnum);
}

Routine ObjTalk2::typeOut() {
    constexpr double lettersPerSecond = 100;
    return _text->typeOut(lettersPerSecond);
}

// Prof. Ginger's machines reach into the phone.
void ObjTalk2::playTrick(int line) {
    constexpr int breathes = 49, bounces = 52, turns = 53;
    if (line == breathes) start(swell({1.2f, 1.2f}));
    if (line == bounces) start(swell({1, 1.2f}));
    if (line == turns)
        tween(BG->object()).number(0, 360, 2, [plate = BG](float degrees) { plate->object().setRotation(degrees); });
}

Routine ObjTalk2::swell(Vec2 to) {
    constexpr float scaleSpeed = 0.5f;
    const double length = (to - Vec2{1, 1}).length() / scaleSpeed;
    for (;;) co_await tween(BG->object()).scale(to, length).then().scale(1, length);
}
