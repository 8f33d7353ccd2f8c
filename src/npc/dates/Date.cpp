/*
 * Gives the scenes of a date their people, things and places. A scene brings in figures of its own
 * or borrows townspeople who are already there, sets props on the floor or on a table, and asks
 * the date's question. The player and the borrowed people outlast the scene, so putBack() has to
 * follow to restore their looks and poses.
 */
#include "npc/dates/Date.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "hub/ControllCenter.h"
#include "npc/EmtyNPC.h"
#include "npc/dates/LoveDateManager.h"
#include "npc/dates/ObjItem.h"
#include "pets/walking/PetDummy.h"
#include "ui/scenes/RealSelect.h"
#include "ui/scenes/Stage.h"
#include "world/places/RealUnivControll.h"
#include "world/places/Road10000.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

Date::Date(int partner, Question question) : sweetheart(partner), question(question) {}

Actor Date::partner(Vec2 position) { return extra(position, &EmtyNPC::CharacterSetting, sweetheart); }

Actor Date::extra(Vec2 position, void (EmtyNPC::*dress)(int), int as) {
    EmtyNPC& figure = *stage().enter(position);
    (figure.*dress)(as);
    return Actor(figure);
}

Role Date::player(Vec2 position) {
    isPlayerState& figure = *hub().Player_isMe;
    figure.object().setPosition(position);
    return &figure;
}

Actor Date::borrow(EmtyNPC& townsperson) {
    // The pose is copied before the scene can change it; putBack() writes this copy back.
    borrowed.push_back({townsperson, *townsperson.anim});
    townsperson.EmotionOff();
    return Actor(townsperson);
}

Ref<ObjItem> Date::prop(int kind, int number, Vec2 position) {
    Object& object = stage().add("prop", position);
    object.setScale(0.8f);
    ObjItem& thing = object.add<ObjItem>();
    thing.Img = object.add<Sprite>();
    thing.Img->ground = -8;  // it stands there
    thing.ObjItemFirstSetting(kind, number);
    return thing;
}

Date::Table Date::tableIn(Object& room) {
    constexpr float height = 0.66f;
    constexpr Vec2 left{-1.3f, 0.05f}, right{1.35f, 0.05f}, view{0.5f, -0.3f};
    const Object& table = *room.find("TableForTwo");
    // Two coordinate systems are in use: middle is in the world, foot in the street's own space.
    // Of the two places returned beside the table, the left one is therefore in world coordinates
    // and the right one in the street's.
    const Vec2 middle = table.worldPosition(), foot = street().object().toWorld().undo(middle);
    stage().show(room);
    stage().look(middle + view);
    return {foot, height * table.scale().y, middle + left, foot + right};
}

// It stands just before the table's foot, so that it is drawn over the table, and its picture is lifted to the top.
Ref<ObjItem> Date::onTable(Table table, int kind, int number, Vec2 fromItsMiddle) {
    constexpr float size = 0.55f, pictureHeight = 90;
    const Ref<ObjItem> thing =
        prop(kind, number, {table.foot.x + fromItsMiddle.x, table.foot.y - 0.05f + fromItsMiddle.y / 100});
    thing->object().setScale(size);
    // The object is drawn at 0.55, so the lift is divided by that to come out at full height. A
    // table 0.66 high and no offset give 90 + 1.2 * pixelsPerCell.
    thing->Img->ground = pictureHeight + (table.height + fromItsMiddle.y) * pixelsPerCell / size;
    return thing;
}

Ref<PetDummy> Date::pet(int species, Vec2 position) {
    PetDummy& pet = stage().add("pet", position).add<PetDummy>();
    pet.PetFirstSetting(species);
    return pet;
}

Routine Date::playerWalksTo(int x, int y) { return GameManager::GM_->MoveTargetPos({x, y}); }

RoutineOf<bool> Date::ask() {
    std::vector answers{T::byKey(question.upper), T::byKey(question.lower)};
    // The result also stays in the static that LoveDateManager::ask() writes, so both ways of
    // asking share the last answer.
    LoveDateManager::_loveSunFail = co_await hub().RSelect->askOnDate(std::move(answers), question.right);
    co_return LoveDateManager::_loveSunFail;
}

void Date::putBack() {
    // The list is emptied as it is read, so a second call does not restore old poses again. Anyone
    // who has gone meanwhile is skipped.
    for (auto& [who, pose] : std::exchange(borrowed, {})) {
        if (!who) continue;
        static_cast<AnimationNumbers&>(*who->anim) = pose;
        who->MaskOff();
        who->EmotionOff();
        // borrow() switched the emotion off, so a reward that still waits has to be shown anew.
        who->InstNPCQuestCheck();
    }
    isPlayerState& player = *hub().Player_isMe;
    // Only the hair is taken from the saved game here; the rest of the worn Look is passed on as
    // it is.
    Look own = player.worn();
    own.hair = saved().Characterdata.Cos_isMyHair;
    player.wear(own);
    player.CostumeSetting(-1);
    player.plainLook();
}

Road10000& Date::street() { return hub().MM->NowPlace_->object().get<Road10000>(); }

RealUnivControll& Date::campus() { return hub().MM->NowPlace_->object().get<RealUnivControll>(); }
