/*
 * Acts out the plan that was chosen. beginPastime poses the player and hands out whatever is
 * needed, then returns a function for the caller to run when the time is up. That function gives
 * the points or the word about it and refills one need. It runs seconds later, after the function
 * that made it has returned, so it captures what it needs by value instead of referring to locals.
 */
#include "life/activities/Pastimes.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/Pantry.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/text/TextLayout.h"
#include "engine/world/Sprite.h"
#include "home/RoomControll.h"
#include "home/UseCheck.h"
#include "home/furniture/Furniture.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Telling.h"
#include "hub/hud/NeedBars.h"
#include "life/Skills.h"
#include "life/activities/Doing.h"
#include "life/activities/HomePlans.h"
#include "pets/walking/Patrol2.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerPet.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"

namespace {

using Outcome = std::function<void()>;

RoomControll& room() { return *hub().MM->NowRoom_; }
int house() { return saved().FurData.HouseLV; }
int craze() { return saved().Characterdata.Me_Myboom; }
// GetRandomFood goes below 0 when it has no dish to give; dish 0 takes its place.
int knownFood() { return std::max(0, Pantry::GetRandomFood()); }

// Whatever is used, the three pieces that every home has say how much it helps.
void restoreFullness() { restore(NeedBars::Hungry, Furniture::Basin); }
void restoreFun() { restore(NeedBars::Fun, Furniture::Desk); }
void restoreHygiene() { restore(NeedBars::Clean, Furniture::Toilet); }

int anyApp() { return dice().between(Skill::Films, Skill::Games); }
// A craze that is a hobby is always chosen. Otherwise four in five draws go to anyApp and the rest
// to Games.
int anyHobby() { return isHobby(craze()) ? craze() : dice().chance(0.8f) ? anyApp() : Skill::Games; }

Outcome hobby(int which, Stance stance = Stance::Stands) {
    takeUp(skillIcon(which), stance);
    // The hobby is fixed now, so that the points go to the one whose icon was shown.
    return [which] {
        enjoy(which);
        restoreFun();
    };
}

Outcome hobbyInHand(int which) {
    player().ToolSetting(which == Skill::Games ? Pantry::GetHandTool() : Item::Smartphone);
    return hobby(which);
}

// Gives a point for Study but refills Fun, as the time was spent on leisure.
Outcome learning(int sentence) {
    return [sentence] {
        enjoyLearning(sentence);
        restoreFun();
    };
}

Outcome aBook() {
    player().ToolSetting(Item::ThickBook);
    takeUp(Icon::Study);
    return learning(265);  // “One chapter wiser!”
}

Outcome atTheDesk() {
    const int which = anyHobby();
    room().lendDeskItem(Item::Smartphone);
    return hobby(which, isHobby(craze()) || which == Skill::Films ? Stance::Stands : Stance::Busy);
}

// What is plugged into the television is used most.
Outcome beforeTheTelevision() {
    enum Programme { Phone, Game, Book, Documentary };
    const auto choose = []() -> int {
        const int plugged = saved().Characterdata.NowTVItem;
        // The odds with a console plugged in: a quarter goes to the phone at once, 0.75 * 0.55 =
        // 0.41 to the game, and the remaining 0.34 is shared equally by all four. The game comes
        // to about one half in all.
        if (dice().chance(0.25f)) return Phone;
        // With neither device, the rest is split 2 to 1 to 1 among the first three programmes,
        // which makes the phone 0.25 + 0.75 * 0.5 = 0.625. The documentary is not among them.
        if (plugged != Item::GameConsole && plugged != Item::DiscPlayer) return dice().weighted(std::array{2, 1, 1});
        if (dice().chance(0.55f)) return plugged == Item::GameConsole ? Game : Documentary;
        return dice().below(4);
    };
    switch (choose()) {
        case Phone:
            return hobbyInHand(anyApp());
        case Game:
            player().ToolSetting(Item::Controller);
            return hobby(Skill::Games);
        case Book:
            return aBook();
        default:
            player().EmotionSetting(Feeling::Laughing);
            return learning(266);  // “That show taught me something!”
    }
}

Outcome resting() {
    if (room().grid(Furniture::TV)) return beforeTheTelevision();
    if (isHobby(craze())) return hobbyInHand(craze());
    const float mood = dice().real(0, 1);
    // Without a television or a hobby as craze: 70 percent an app, 15 percent a game and 15
    // percent a book.
    return mood < 0.7f ? hobbyInHand(anyApp()) : mood < 0.85f ? hobbyInHand(Skill::Games) : aBook();
}

Outcome cleaning() {
    takeUp(Icon::Cleaning, Stance::BusyTurnedAway);
    return [] {
        practise(Skill::Cleaning, 267);  // “Spick and span!”
        restoreHygiene();
    };
}

Outcome studying() {
    // The same level from which HomePlans offers the bookcase; the two numbers have to change
    // together.
    const bool atTheBookcase = house() >= 7;
    if (atTheBookcase) player().ToolSetting(Item::ThickBook);
    else room().lendDeskItem(Item::Notebook);
    takeUp(Icon::Study, atTheBookcase ? Stance::Stands : Stance::Busy);
    return [] {
        practise(Skill::Study, 269);  // “I think my brain grew.”
        restoreFun();
    };
}

Outcome cooking() {
    takeUp(Icon::Cooking, Stance::BusyTurnedAway);
    return [] {
        practise(Skill::Cooking, 270);  // “Smells good. Mostly.”
        // Rolls 0 to 94 bring nothing, 95 to 98 a portion of a known dish, and 99 one asked for as
        // anyFood.
        if (const int luck = dice().below(100); luck >= 95)
            hub().pantry->GetFood(luck == 99 ? Pantry::anyFood : knownFood());
        restoreFullness();
    };
}

Outcome exercise() {
    takeUp(Icon::Fitness, Stance::Busy);
    // Below level 5 HomePlans sends the exercise to the desk, and from 5 on to the sofa, where no
    // desk item is lent. Keep both limits the same.
    if (house() < 5) room().lendDeskItem(Item::Smartphone);
    return [] {
        practise(Skill::Fitness, 271);  // “Ow. That means it works!”
        restoreFun();
    };
}

Outcome eating() {
    takeUp(Icon::Yummy, Stance::Talks);
    // With guests the player eats the dish that the room remembers from the last cooking; alone, a
    // known dish is put on the table.
    if (!hub().InviteNum.empty()) player().FoodSetting(room()._inviteFood);
    else serve(*room().Img_Food, knownFood());
    return [] {
        restoreFullness();
        room().clearTable();
        bubble(Bubble::AtHome, Icon::Yummy, T::S(272));  // “Yum! I needed that.”
    };
}

// A dog is always petted. Others are also watched, or photographed.
Outcome playing(isPlayerPet& pet) {
    enum Game { Watching, Petting, Photo };
    const PetData* record = PetList::PetDataDic.find(pet.Pet_Key);
    // A pet without a record is treated like one that is no dog, and any of the three games may
    // come up.
    const int game = record && record->Kind == "Dog" ? Petting : dice().below(3);
    pet.EmotionOff();
    takeUp(Icon::HappyFace, game == Photo ? Stance::Stands : Stance::Busy);
    if (game == Photo) player().ToolSetting(Item::Smartphone);
    // The array is indexed by the game, so its order must follow the enum: Watching, Petting,
    // Photo.
    pet._patrol->MotionChange(std::array{PetIdle::LiesOnItsBack, PetIdle::Sits, PetIdle::Plays}[game], game == Petting);
    // Only the key is kept, and the record is looked up again at the end, so the pet need not last
    // through the wait. If the record is gone, the love is skipped and the rest still happens.
    return [key = pet.Pet_Key, name = record ? record->Name : ""] {
        if (PetData* loved = change(PetList::PetDataDic).find(key)) ++loved->Love;
        restoreFun();
        bubble(Bubble::AtHome, Icon::Yummy, fill(T::S(1006), {{"pet", asName(name)}}));  // “{pet} had the best time!”
    };
}

// Where somebody else has taken the tub, the kitchen sink will do.
Outcome washing() {
    // Use was set when the seat was booked. The washstand sets its own kind and the sink sets 10,
    // so only the bath undresses the player.
    const bool bathes = GameManager::GM_->_MyUse->Use == Furniture::Bath;
    player().AccSetting(noAccessory);
    player().setNude(bathes);
    takeUp(showerIcon, bathes ? Stance::Busy : Stance::BusyTurnedAway);
    return [] {
        bubble(Bubble::AtHome, showerIcon, T::S(268));  // “Fresh as a daisy!”
        restoreHygiene();
    };
}

}  // namespace

// A plan WithAPet must hold a pet that still exists, since it is dereferenced here. The seat must
// still be booked, for washing() reads it.
std::function<void()> beginPastime(const HomePlan& plan) {
    switch (plan.pastime) {
        case Pastime::OnTheBed:
            return hobbyInHand(anyHobby());
        case Pastime::AtTheDesk:
            return atTheDesk();
        case Pastime::Cleaning:
            return cleaning();
        case Pastime::Resting:
            return resting();
        case Pastime::Studying:
            return studying();
        case Pastime::Cooking:
            return cooking();
        case Pastime::Exercise:
            return exercise();
        case Pastime::Eating:
            return eating();
        case Pastime::WithAPet:
            return playing(*plan.pet);
        case Pastime::Washing:
            return washing();
    }
    // All ten pastimes return above. A new one needs its own case, because the caller runs the
    // result without testing it.
    return {};
}
