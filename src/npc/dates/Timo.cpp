// Timo, who works nights and writes songs

#include "data/texts/Signs.h"
#include "hub/ControllCenter.h"
#include "npc/dates/Screenplay.h"
#include "world/player/isPlayerState.h"

namespace {

void heGrins(const Actor& timo) {
    sfx(Sfx::Fanfare);
    timo.pose(Talks).face(Face::Grinning);
}

void heIsLetDown(const Actor& timo, const Role& you) {
    sfx(Sfx::SadSlide);
    you.calm();
    timo.pose(Talks);
}

Routine theOneToShare(Date& date) {
    stage().look(Shot::Lawn);
    const Actor timo = date.partner({-2.5f, 6.5f});
    const Role you = date.player({-5, 6}).holds(Food, Snack::Doughnut).pose(Talks);
    date.prop(ObjItem::Food, Snack::Doughnut, {-3.5f, 6.5f});
    co_await fromBlack();

    timo.pose(Talks);
    co_await timo.says(820);  // “I brought doughnuts from the shop. One each, and one to share.”

    timo.pose(Stands);
    sfx(Sfx::Click);
    you.feels(Love);
    co_await seconds(3);
    timo.pose(Talks).face(Face::Blushing);
    co_await timo.says(821);  // “You look so happy that I got nervous and... nibbled the one to share. Quite far.”

    timo.pose(Stands);
    you.face(Face::Surprised).feels(Puzzled);
    co_await seconds(3);
    sfx(Sfx::SadSlide);
    you.pose(Stands).feels(Hurt).face(Face::Cross);
    co_await seconds(3);

    if (co_await date.ask()) {
        you.calm().ownFace();
        heGrins(timo);
        co_await timo.says(822,   // “There is! Just one. It's the bit with the most sprinkles.”
                           823,   // “You pull that side, I pull this one. Nobody sneeze.”
                           824);  // “Funny. Half a crumb, and I've never felt so full.”
    } else {
        heIsLetDown(timo, you);
        timo.face(Face::Flustered);
        co_await timo.says(825,   // “I know! I'm sorry! When I'm nervous, I chew.”
                           826,   // “...Oh no. That was the last bite.”
                           827);  // “Would you like the bag? There's some sugar left in it.”
    }
}

Routine amongThePuppies(Date& date) {
    Road10000& street = Date::street();
    stage().show(*street.Inside_petcenter);
    stage().look(Shot::PetCentre);
    const Actor timo = date.partner({22.5f, -11.5f});
    const Actor mimi = date.borrow(*street.NPC_no_Petcenter), customer = date.borrow(*street.NPC_nomal.at(9));
    const Role you = date.player({22, -14});
    timo.pose(TurnedAway);
    co_await fromBlack();

    co_await timo.says(828);  // “Who has the loveliest eyes in town? You do! Well, after {name}.”

    customer.pose(Busy).face(Face::Delighted);
    mimi.pose(Talks).face(Face::Delighted);
    co_await mimi.says(829,   // “He comes every day, you know. He tells the puppies all about his sweetheart.”
                       830);  // “They wag when they hear the name by now. Oh! Is that you?”

    mimi.pose(Stands).face(Face::Delighted);
    timo.feels(Puzzled);
    co_await seconds(3);
    sfx(Sfx::Pop);
    timo.pose(Stands);
    co_await seconds(3);
    sfx(Sfx::Ping);
    timo.face(Face::Surprised).feels(Surprise);
    co_await seconds(3);
    timo.calm();
    sfx(Sfx::Pop);
    co_await timo.walksTo(23, -14);
    timo.pose(Talks).face(Face::Blushing);
    co_await timo.says(withSigns("{name}", "!"), 831);  // “How long have you been there? I was only... delivering...”

    mimi.pose(Stands);
    customer.pose(Stands);
    if (co_await date.ask()) {
        heGrins(timo);
        co_await timo.says(832,   // “Really? Sit here! This is Biscuit, and this is Other Biscuit.”
                           833);  // “Everybody, this is who I told you about. See? I wasn't making it up.”
    } else {
        heIsLetDown(timo, you);
        timo.face(Face::Proud);
        co_await timo.says(834);  // “Me? Certainly not. And my jacket always wags like this.”
    }
}

Routine aCustomerInDisguise(Date& date) {
    constexpr int disguise = 129, apron = 71;
    Road10000& street = Date::street();
    stage().show(*street.Inside_CVS);
    stage().hide(street.NPC_nomal.at(5)->object());
    stage().hide(street.NPC_no_CSV->object());
    stage().look(Shot::CornerShop);
    const Actor timo = date.partner({1.5f, -5.5f});
    const Role you = date.player({0, -2}).pose(Busy);
    Look disguised = timo.person->worn();
    disguised.accessory = disguise;
    timo.person->wear(disguised);
    timo.pose(TurnedAway);
    hub().Player_isMe->CostumeSetting(apron);
    co_await fromBlack();

    co_await seconds(3);
    sfx(Sfx::Ping);
    you.pose(Stands).feels(Surprise);
    co_await seconds(3);
    sfx(Sfx::Ping);
    timo.feels(Love);
    co_await seconds(3);
    timo.calm();
    you.calm();
    co_await timo.walksTo(1, -2);
    timo.pose(Talks).face(Face::Blushing);
    co_await timo.says(835,   // “Good evening. I am a customer. You have never seen me before.”
                       836);  // “I'm looking for something sweet. About your height, in an apron.”

    if (co_await date.ask()) {
        heGrins(timo);
        co_await timo.says(837,   // “I'll take it! No bag, thank you. We'll walk home together.”
                           838);  // “It's me, by the way! It's my day off, and I missed you by lunchtime.”
    } else {
        heIsLetDown(timo, you);
        co_await timo.says(839,   // “Oh. Yes. The left. Then, um, forty packets of gum, please.”
                           840);  // “And the receipt. ...The disguise is too good, isn't it?”
    }
}

// Six passers-by in a row, who mind their own business
std::vector<Actor> passersBy(Date& date) {
    constexpr std::array<std::pair<float, Stance>, 6> row{{{-8.5f, TurnedAway},
                                                           {-7.5f, TurnedAway},
                                                           {-6.5f, BusyTurnedAway},
                                                           {-0.5f, TurnedAway},
                                                           {0.5f, BusyTurnedAway},
                                                           {1.5f, TurnedAway}}};
    std::vector<Actor> all;
    for (auto [x, stance] : row) all.emplace_back(date.extra({x, 3.5f}, &EmtyNPC::DummyFirstSetting, 0)).pose(stance);
    return all;
}

Routine comesToListen(const Actor who, int x, int y) {
    co_await who.walksTo(x, y);
    sfx(Sfx::Pop);
    who.pose(BusyTurnedAway);
}

Routine aCrowdGathers(const std::vector<Actor> crowd, const Actor timo, const Role you) {
    crowd[3].feels(Surprise);
    co_await seconds(2);
    crowd[3].calm();
    co_await comesToListen(crowd[3], -4, 3);
    timo.feels(Surprise).face(Face::Surprised);
    you.feels(Surprise);
    co_await seconds(2);
    co_await comesToListen(crowd[4], -3, 3);
    co_await seconds(1);
    co_await comesToListen(crowd[2], -5, 3);
    co_await seconds(1);
    co_await comesToListen(crowd[5], -3, 2);
    timo.face(Face::Blushing);
    co_await seconds(1);
    co_await comesToListen(crowd[1], -4, 2);
    co_await seconds(1);
    co_await comesToListen(crowd[0], -5, 2);
}

Routine theConcert(Date& date) {
    stage().show(*Date::campus().ObjMonthEvent.at(2));
    stage().hide(*Date::campus().object().find("NPC_inst4"));  // the stage stands before her bench
    stage().look(Shot::Concert);
    const Actor timo = date.partner({-3, 5});
    const Role you = date.player({-4.5f, 4.5f});
    const std::vector<Actor> crowd = passersBy(date);
    co_await fromBlack();

    timo.pose(Talks);
    co_await timo.says(841,                 // “Good evening, everybody! This song is for the one who was here first!”
                       842, "..........");  // “Please don't push. There's room for all of you.”

    timo.pose(Stands);
    co_await seconds(3);
    sfx(Sfx::SadSlide);
    timo.face(Face::Flustered);
    co_await seconds(3);
    you.feels(Flustered);
    co_await seconds(3);
    timo.pose(Talks).face(Face::Cool);
    co_await timo.says(843,   // “Nobody's coming. I put up thirty posters. I may have left out the day.”
                       844);  // “It took a year of night shifts to write. I only wanted one person to hear it.”

    you.calm();
    if (co_await date.ask()) {
        timo.pose(Stands);
        co_await seconds(3);
        timo.feels(Speechless);
        co_await seconds(3);
        you.feels(Speechless);
        co_await seconds(3);
        co_await aCrowdGathers(crowd, timo, you);
        timo.pose(Talks).face(Face::Crying).calm();
        you.calm();
        co_await timo.says(841);  // “Good evening, everybody! This song is for the one who was here first!”
    } else {
        timo.pose(Talks).face(Face::Flustered);
        co_await timo.says(845,   // “Yes. You're right. It only had three chords anyway.”
                           846);  // “You go ahead. I'll hum it to that dog. He seems to have time.”
    }
}

}  // namespace

const Romance withTimo{.done = &NPCInfoData::NPC7Mry,
                       .firstMemory = 14,
                       // “That was OUR doughnut!” “Is there a bite left for two?”
                       .outings{{{PlaceId::University, theOneToShare, "M339", "M340", 1},
                                 // “Move over. I want a cuddle, too.” “Was that baby talk?”
                                 {PlaceId::MainStreet, amongThePuppies, "M341", "M342", 0},
                                 // “Sweets are on the left. Next, please!” “One left. I've kept it for you.”
                                 {PlaceId::MainStreet, aCustomerInDisguise, "M343", "M344", 1},
                                 // “Let's go home. Another time.” “I'm listening. Sing!”
                                 {PlaceId::University, theConcert, "M345", "M346", 1}}}};
