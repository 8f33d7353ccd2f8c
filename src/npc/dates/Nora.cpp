// Nora, who understands mushrooms better than people

#include "data/texts/T.h"
#include "hub/ControllCenter.h"
#include "npc/dates/Screenplay.h"
#include "world/player/isPlayerState.h"

namespace {

Actor zenoAt(Date& date, Vec2 position) {
    constexpr int ofTheAlchemyClub = 1;
    return date.extra(position, &EmtyNPC::CharacterSetting_nomal, ofTheAlchemyClub);
}

Routine theShyBrew(Date& date) {
    constexpr int pot = 36, shards = 30;
    stage().look({-8, 3.5f});
    const Actor nora = date.partner({-8.5f, 4.5f}), zeno = zenoAt(date, {-9.5f, 7.5f});
    const Role you = date.player({-9, 7}).pose(Busy).face(Face::Surprised);
    const Ref<ObjItem> brew = date.prop(ObjItem::Thing, pot, {-7.5f, 3.5f});
    co_await fromBlack();

    nora.pose(Busy);
    co_await seconds(3);
    nora.pose(Talks).face(Face::Proud);
    co_await nora.says(1009,   // “This is my own recipe. Its steam shows what the cook is feeling.”
                       1010,   // “Now it has to simmer. It's shy, and it hates being stirred.”
                       1011);  // “Zeno says it's far too slow. What do you think?”

    you.pose(Stands);
    if (co_await date.ask()) {
        co_await nora.walksTo(-8, 5);
        sfx(Sfx::Pop);
        nora.person->object().setPosition({-7.5f, 7.5f});
        co_await seconds(1);
        nora.pose(Talks).face(Face::Blushing);
        co_await nora.says(1012,   // “There, it's puffing. That's a mushroom... no. Oh. That's a heart.”
                           1013);  // “So it works. I'd rather hoped it would be less clear.”
    } else {
        co_await nora.walksTo(-9, 3);
        sfx(Sfx::Knock);
        brew->ObjItemFirstSetting(ObjItem::Thing, shards);
        you.pose(Busy).feels(Surprise);
        zeno.pose(Busy);
        co_await seconds(3);
        you.face(Face::Flustered);
        sfx(Sfx::SadSlide);
        co_await nora.says(1014);  // “That was the bang. ...You have lovely eyes. They're all I can see of you.”
    }
}

Routine hairLikeMoss(Date& date) {
    constexpr int uncorked = 37, forEyebrows = 38, bald = 36;
    stage().look({-15.5f, -4.5f});
    const Actor nora = date.partner({-14.5f, -3.5f}), zeno = zenoAt(date, {-16.5f, -3.5f});
    const Role you = date.player({-16, -4});
    isPlayerState& player = *hub().Player_isMe;
    const Look own = player.worn();
    co_await fromBlack();

    sfx(Sfx::Pop);
    nora.holds(Goods, Item::PepPotion);
    co_await seconds(1);
    nora.pose(Talks).face(Face::Proud);
    co_await nora.says(1015,   // “I brewed this just for you. It makes hair as soft as moss.”
                       1016);  // “I tested it on Sir Cap-a-lot, and he had no complaints.”

    nora.pose(Stands);
    you.face(Face::Blushing).feels(Love);
    co_await seconds(3);
    sfx(Sfx::Pop);
    nora.emptyHanded();
    you.holds(Thing, uncorked);
    co_await seconds(1);
    you.calm().pose(Talks);
    co_await seconds(3);
    sfx(Sfx::Knock);
    you.emptyHanded().pose(Stands);
    player.wear({.hair = bald, .clothes = own.clothes, .skin = own.skin});
    co_await seconds(3);
    you.feels(Puzzled);
    sfx(Sfx::SadSlide);
    co_await seconds(3);
    zeno.pose(Busy);
    nora.pose(Talks).face(Face::Blushing);
    co_await nora.says(1017,   // “Oh. Of course. He hasn't any hair.”
                       1018);  // “You look just like a button mushroom. I can't take my eyes off you.”

    sfx(Sfx::SadSlide);
    you.pose(Busy).calm();
    nora.pose(Stands);
    zeno.pose(Stands);
    co_await seconds(3);
    you.pose(Stands);

    const bool liked = co_await date.ask();
    co_await seconds(1);
    sfx(Sfx::Pop);
    player.wear(own);
    if (liked) {
        you.face(Face::Delighted);
        co_await seconds(1);
        sfx(Sfx::Pop);
        nora.pose(Talks).holds(Thing, forEyebrows).face(Face::Blushing);
        co_await nora.says(1019,   // “There, it's growing back. It only lasts a minute.”
                           1020);  // “You laughed! Nobody laughs at my mistakes with me. ...This one's for eyebrows.”
    } else {
        you.face(Face::Cross);
        co_await seconds(3);
        nora.pose(Talks);
        co_await nora.says(1019,   // “There, it's growing back. It only lasts a minute.”
                           1021);  // “I'm sorry. Do take this towel. It sometimes comes off again.”
    }
}

// On and on, without a word that the player could follow
Routine talkShop(const Actor nora, const Actor zeno) {
    for (int round = 0; round < 2; ++round) {
        sfx(Sfx::Pop);
        nora.pose(Talks).feels(Speechless);
        zeno.pose(Stands).calm();
        co_await seconds(3);
        sfx(Sfx::Pop);
        nora.pose(Stands).calm();
        zeno.pose(Busy).feels(Speechless);
        co_await seconds(3);
    }
    zeno.pose(Stands).calm();
}

Routine threeIsACrowd(Date& date) {
    stage().look({-3.5f, 5.5f});
    const Actor nora = date.partner({-2.5f, 6.5f}), zeno = zenoAt(date, {-4.5f, 6.5f});
    const Role you = date.player({-4, 6});
    co_await fromBlack();

    co_await talkShop(nora, zeno);
    you.feels(Shock).face(Face::Cross);
    sfx(Sfx::SadSlide);
    co_await seconds(3);
    sfx(Sfx::Ping);
    zeno.feels(Surprise);
    you.calm();
    co_await seconds(3);
    zeno.pose(Busy).calm();
    co_await zeno.says(1022);  // “...and that's just the first kind of mould! Oh. Is this a date? I'll be off.”

    co_await zeno.walksTo(-13, 6);
    zeno.leaves();
    nora.feels(Speechless).face(Face::Cross);
    co_await seconds(3);
    nora.pose(Talks).calm();
    co_await nora.says(1023,   // “You scowled him away. He'd only just got to the spores.”
                       1024);  // “You've been quiet for an hour. I can't guess things. Please just tell me.”

    nora.pose(Stands);
    if (co_await date.ask()) {
        co_await seconds(1);
        nora.feels(Speechless).face(Face::Surprised);
        co_await seconds(3);
        nora.feels(Love).pose(Talks).face(Face::Blushing);
        co_await nora.says(1025,   // “Jealous? Of Zeno? Because of me? ...Oh, that's a warm feeling.”
                           1026);  // “With him I talk about mushrooms. With the mushrooms I talk about you.”
    } else {
        nora.pose(Talks);
        co_await nora.says(1027);  // “Oh, good! Zeno! Come back! We'd love to hear the other ninety kinds!”
    }
}

Routine twoHoursLate(Date& date) {
    stage().look({21.5f, -15.5f});
    const Actor nora = date.partner({4.5f, -16.5f});
    const Role you = date.player({22, -15});
    co_await fromBlack();

    co_await seconds(3);
    sfx(Sfx::Pop);
    you.feels(Speechless);
    co_await seconds(3);
    sfx(Sfx::Knock);
    you.face(Face::Cross);
    co_await playerSays(std::vector(1, T::S(1028)));  // “Two hours... Even the pigeons have gone home...”

    co_await nora.walksTo(21, -15);
    nora.feels(Flustered).pose(Talks).face(Face::Flustered);
    co_await nora.says(1029,   // “I'm here! I'm so sorry! I set out early, truly I did!”
                       1030,   // “But I passed a lovely spot, and then another, and I had to write them all down.”
                       1031);  // “It's a list of all the places I want to see with you.”

    nora.pose(Stands).calm();
    if (co_await date.ask()) {
        nora.feels(Love).pose(Talks);
        co_await nora.says(1031,   // “It's a list of all the places I want to see with you.”
                           1032);  // “There are ninety-four so far. It may take all our lives. Would you mind?”
    } else {
        nora.feels(Flustered).pose(Talks);
        co_await nora.says(1033,   // “I know. Mushrooms never mind waiting, and I forget that people do.”
                           1034);  // “Number one was this street at sunset. ...We've just missed it.”
    }
}

}  // namespace

const Romance withNora{.done = &NPCInfoData::NPC6Mry,
                       .firstMemory = 50,
                       // “Leave it. Come and wait with me.” “Give it a good stir!”
                       .outings{{{PlaceId::University, theShyBrew, "M795", "M796", 0},
                                 // “Give me my hair back!” “Go on, then. You may pat it.”
                                 {PlaceId::University, hairLikeMoss, "M797", "M798", 1},
                                 // “I was jealous.” “It's nothing. I love mould.”
                                 {PlaceId::University, threeIsACrowd, "M799", "M800", 0},
                                 // “Say that last bit again?” “You're always late.”
                                 {PlaceId::MainStreet, twoHoursLate, "M801", "M802", 0}}}};
