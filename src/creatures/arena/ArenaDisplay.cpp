#include "creatures/arena/ArenaDisplay.h"

#include "creatures/Rarity.h"
#include "creatures/arena/Acade_10001.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Sounds.h"
#include "ui/scenes/CStringAni.h"

void showFighter(Object& card, int creature) {
    card.find("img_icon")->get<Image>().show("ItemSprite", creature);
    card.find("text_Atk")->get<Text>().set(wholeNumber(attackOf(creature)));
    card.find("text_Swpan")->get<Text>().set(std::to_string(rarityOf(creature).cost));
}

void ArenaDisplay::bind(Binder& b) {
    b("UI_Bot_textArenaDamage", UI_Bot_textArenaDamage);
    b("UI_Bot_textArenaExp", UI_Bot_textArenaExp);
    b("UI_Bot_textArenaTime", UI_Bot_textArenaTime);
    b("PosArenaTimeBar", PosArenaTimeBar);
    b("time", time);
    b("Trs_ArenaCard2", hand);
    b("ObjCard", ObjCard);
}

void ArenaDisplay::show(const Match& match) {
    constexpr double soonOver = 10;
    UI_Bot_textArenaDamage->set(pointsText(static_cast<double>(match.DAMAGE)));
    UI_Bot_textArenaExp->set(std::to_string(match.currentExp()));
    UI_Bot_textArenaTime->set(format("{0:F1}{1}", match.remainingTime, T::W(329)));  // “s”
    PosArenaTimeBar->part = static_cast<float>(match.remainingTime / Match::gameDuration);
    time->wear("low", match.remainingTime <= soonOver);
    const bool beside = canvas().widerThanTall();  // it would hide the saucer
    hand->wear("beside", beside);
    hand->object().setShown(!match.cards.empty() && (beside || !hub().CString_->talking()));
    for (int i = 0; i < std::ssize(match.cards); ++i) ObjCard.at(i)->show(match, i);
}

void CreatureCard2::bind(Binder& b) {
    b("btn_Summon", btn_Summon, &CreatureCard2::Btn_Drop);
    b("img_bar", img_bar);
    b("img_Lock", img_Lock);
    b("ObjArrow", ObjArrow);
}

void CreatureCard2::show(const Match& match, int index) {
    const Match::Card& card = match.cards.at(index);
    if (std::exchange(MyIndex, index) != index) showFighter(object(), card.UID);
    btn_Summon->wear("chosen", match.chosen == index);
    btn_Summon->wear("rest", !match.isReady(index));
    img_Lock->setShown(!match.affords(index));
    img_bar->object().setShown(card.CoolTime > 0);
    img_bar->part = static_cast<float>(card.CoolTime / Match::cooldown);
    ObjArrow->setShown(arena().teaches && match.isReady(index) && !match.chosen);
}

void CreatureCard2::Btn_Drop() {
    if (arena().match.choose(MyIndex)) sfx(Sfx::Click);
}
