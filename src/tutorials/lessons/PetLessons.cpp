// From the wish for a larger home to a pet with a hat. Each lesson ends with the task that leads to the next.

#include "home/RoomControll.h"
#include "home/bag/NewCosInven.h"
#include "hub/floor/Rewards.h"
#include "hub/start/EnterGame.h"
#include "pets/PetGroups.h"
#include "pets/walking/Patrol2.h"
#include "quests/GuideBubbles.h"
#include "tutorials/lessons/Lesson.h"
#include "ui/dialogs/TrsBG.h"
#include "world/player/isPlayerPet.h"

namespace {

Routine beginMidRoom() {
    hub()._trsBG->object().hide();
    hub().inventory->object().hide();
    birdTakesTheFloor(PlayerStands::MidRoom);
    co_await curtainUp();
    co_await seconds(1);
}

Routine Cor_MoveHouse() {
    birdTakesTheFloor();
    co_await curtainUp();
    sfx(Sfx::Knock);
    you().pose(Stance::Sighs).feels(Feeling::Speechless);
    co_await say(Voice::Player, 224);  // “This room is so tiny...”
    co_await seconds(1);
    birdHops();
    you().calm().pose(Stance::Stands);
    co_await say(Voice::Bird, 225,  // “Then let's find a bigger nest!”
                 226);              // “Buy better furniture first. Then we can move.”
    askTo(Advice::FurnishOrMove);
    markSeen().Tuto6_MoveHouse[0] = true;
    sfx(Sfx::Fanfare);
    stage().clear();
    showNews();
}

Routine Cor_PetSet() {
    co_await beginMidRoom();
    co_await say(Voice::Bird, 227, 228,  // “A bigger home! Hear that echo?” “You know what it needs? Paws.”
                 229,                    // “A pet you take along gives you a little bonus.”
                 302);                   // “Here, three tickets for the pet shop. Pick someone nice!”
    claim(markSeen().Tuto7_PetDraw[0], {Reward::tickets(RewardKind::PetTicket, 3)});
    askTo(Advice::DrawAPet);
}

Routine Cor_PetSetComplete() {
    markSeen().Tuto8_PetWaer[0] = true;
    const auto pets = hub().Player_isPet;
    for (Vec2 place = middleOfTheRoom(); auto& pet : pets) {
        pet->_patrol->StopMotion();
        pet->object().setWorldPosition(place += Vec2{0.8f, 0});
    }
    co_await beginMidRoom();
    co_await say(Voice::Bird, 231, 232,  // “Look at us. A real pack!” “Pets you take along share their bonus with you.”
                 234);                   // “But not on an empty stomach. Go top up the bowl!”
    markSeen().Tuto8_PetWaer[1] = true;
    hub().MM->NowRoom_->pointAtBowl();
    askTo(Advice::FillTheBowl);
    for (auto& pet : pets)
        if (pet) pet->_patrol->FirstMovintSetting();
}

Routine Cor_PetCosWear() {
    markSeen().Tuto9_Petfeed[0] = true;
    hub().MM->NowRoom_->pointAtBowl();
    hub().guides->hide(Topic::HomeAndPets);
    co_await beginMidRoom();
    co_await say(Voice::Bird, 235,  // “Crunch, crunch. The sound of happiness.”
                 233,               // “Keep the bowl full. No food, no bonus.”
                 236);              // “One thing is missing: something to wear. Here!”
    claim(markSeen().Tuto9_Petfeed[1], {Reward::tickets(RewardKind::PetCostumeTicket, 3)});
    askTo(Advice::DrawAPetCostume);
}

Routine Cor_PetCosFinish() {
    markSeen().Tuto10_PetCosWear[1] = true;
    co_await beginMidRoom();
    co_await say(Voice::Bird, 307, 308,  // “Oh my. Look at that!” “Every pet accessory raises your energy limit, too.”
                 309);                   // “That's all I know about pets. Ask them for the rest.”
    markSeen().Tuto10_PetCosWear[2] = true;
    hub().guides->hide(Topic::HomeAndPets);
}

bool firstPetCameAlong() {
    const bool any = std::ranges::any_of(petGroups, [](PetGroup group) { return !PetGroups::along(group).empty(); });
    return seen().Tuto7_PetDraw[0] && seen().Tuto7_PetDraw[1] && !seen().Tuto8_PetWaer[0] && any;
}

}  // namespace

bool resumePetLesson() {
    if (!seen().Tuto6_MoveHouse[0]) return teach(Cor_MoveHouse());
    if (seen().Tuto6_MoveHouse[1] && !seen().Tuto7_PetDraw[0]) return teach(Cor_PetSet());
    if (underWay(seen().Tuto8_PetWaer)) return teach(Cor_PetSetComplete());
    if (underWay(seen().Tuto9_Petfeed)) return teach(Cor_PetCosWear());
    if (seen().Tuto10_PetCosWear[1] && !seen().Tuto10_PetCosWear[2]) return teach(Cor_PetCosFinish());
    return false;
}

bool hearOfPets(Event event, int number) {
    switch (event) {
        case Event::MovedIn:
            return number == 1 && !seen().Tuto7_PetDraw[0] && teach(Cor_PetSet());
        case Event::PetDrawn:
            if (!underWay(seen().Tuto7_PetDraw)) return false;
            markSeen().Tuto7_PetDraw[1] = true;
            askTo(Advice::TakeThePetAlong);
            return false;
        case Event::CardsClosed:  // the very first pet brings a card before the bird has its say
            if (number != PetGroups::firstPetCard) return false;
            [[fallthrough]];
        case Event::PetTakenAlong:
            return firstPetCameAlong() && teach(Cor_PetSetComplete());
        case Event::PetFoodBought:
            return seen().Tuto8_PetWaer[1] && !seen().Tuto9_Petfeed[0] && teach(Cor_PetCosWear());
        case Event::PetCostumeDrawn:
            if (!seen().Tuto9_Petfeed[1] || seen().Tuto10_PetCosWear[0]) return false;
            markSeen().Tuto10_PetCosWear[0] = true;
            askTo(Advice::DressThePet);
            return false;
        case Event::PetAccessoryPutOn:
            return underWay(seen().Tuto10_PetCosWear) && teach(Cor_PetCosFinish());
        default:
            return false;
    }
}
