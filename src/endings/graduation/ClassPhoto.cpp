#include "endings/graduation/ClassPhoto.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "endings/EndingRules.h"
#include "endings/graduation/Bonds.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "figures/Feeling.h"
#include "figures/drawings/PeoplePictures.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "life/sky/SkyControll.h"
#include "npc/TownLooks.h"

namespace {

enum Story { Beaming, Stiff, WithDad, WithMum, Alone, FairSky, GreySky };  // StorySprite

struct Faculty {
    const char *house, *colours;
};
constexpr Faculty faculties[]{
    {"humanities", "brick slate"}, {"science", "mist teal"}, {"arts", "butter leaf"}, {"liberal-arts", "lilac plum"}};

std::string inSnow(Faculty faculty) {
    return format("campus/{0}: cloth {1} + campus/{0}.winter: cloth {1}", faculty.house, faculty.colours);
}

Story storyOf(const Guests& guests) {
    if (guests.mum && guests.dad) return guests.proud ? Beaming : Stiff;
    return guests.dad ? WithDad : guests.mum ? WithMum : Alone;
}

void portray(Image& place, bool came, Look look, std::optional<int> face, int frame = 0) {
    look.face = face.value_or(-1);
    place.object().setShown(came);
    if (came) place.show(personPicture(look, frame));
}

}  // namespace

void ClassPhoto::bind(Binder& b) {
    b("Print", Print);
    b("Img_GraduationBG", Img_GraduationBG);
    b("Img_Faculty", Img_Faculty);
    b("Img_Graduation", Img_Graduation);
    b("_me", _me);
    b("Img_Mum", Img_Mum);
    b("Img_Dad", Img_Dad);
    b("Img_Friend", Img_Friend);
    b("text_PrintText", text_PrintText);
    b("_btn_goscore", _btn_goscore, [this] { turn(); });
}

// Who stands in the front row moves up to the middle by itself.
void ClassPhoto::compose(const Guests& guests) {
    const bool fair = Weather{saved().Characterdata.isWeather} == Weather::Clear;
    Img_GraduationBG->show("StorySprite", fair ? FairSky : GreySky);
    Img_Faculty->show(inSnow(faculties[GetTopScoreNum()]));
    Img_Graduation->show("StorySprite", storyOf(guests));

    const auto ifProud = [&](int face) { return guests.proud ? std::optional(face) : std::nullopt; };
    portray(*_me, true, inGown({.hair = saved().Characterdata.Cos_isMyHair}), ifProud(Face::Proud));
    portray(*Img_Mum, guests.mum, parentLook(Friend::Mum), ifProud(Face::Beaming));
    portray(*Img_Dad, guests.dad, parentLook(Friend::Dad), ifProud(Face::Tearful));
    for (std::size_t i = 0; i < guests.friends.size(); ++i)
        portray(*Img_Friend.at(i), true, inGown(friendLook(guests.friends[i])), {},
                i < 2 ? PersonFrame::cheers : PersonFrame::waves);
}

Routine ClassPhoto::develop(Guests guests) {
    compose(guests);
    _btn_goscore->enable(false);
    co_await ScaleAndRotate();
    co_await TypeText(T::S(148));  // “Four years in one picture.”
    sfx(Sfx::Harp);
    hub().Fanfare->show();
    _btn_goscore->enable(true);
    co_await untilTurned();
}

Routine ClassPhoto::lifeGoesOn() {
    _btn_goscore->enable(false);
    co_await TypeText(T::S(149));  // “And then life went on...”
    co_await seconds(1);
}

Routine ClassPhoto::ScaleAndRotate() {
    constexpr float askew = 2;
    Print->setScale(0.01f);
    co_await tween(*Print).scale(1, 1).number(360 + askew, askew, 1, [this](float turn) { Print->setRotation(turn); });
    sfx(Sfx::Fanfare);
}

Routine ClassPhoto::TypeText(std::string text) {
    text_PrintText->set(std::move(text));
    co_await text_PrintText->typeOut(10);
    music(Music::Silence);
}
