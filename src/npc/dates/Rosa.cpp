// Rosa, who is strong and always sunny

#include "data/texts/T.h"
#include "npc/dates/Screenplay.h"

namespace {

constexpr int shaker = 44;

// Her grin outlasts every pose.
void grinning(const Actor& rosa, Stance stance) { rosa.pose(stance).face(Face::Grinning); }

Routine opensTheNextFloor(const Actor rosa, Ref<ObjItem> box, int picture) {
    sfx(Sfx::Pop);
    rosa.emptyHanded();
    grinning(rosa, Busy);
    co_await seconds(1);
    sfx(Sfx::Pop);
    box->ObjItemFirstSetting(ObjItem::Thing, picture);
    grinning(rosa, Stands);
    co_await seconds(1);
}

Routine aLittleSnack(Date& date) {
    constexpr int closed = 40, full = 41, halfEmpty = 42, lastBite = 43;
    stage().hide(Date::campus().NPC_instQuest.at(0)->object());
    stage().look({-6.5f, 0.5f});
    const Actor rosa = date.partner({-5.5f, 1.5f});
    const Role you = date.player({-8, 1});
    co_await fromBlack();

    sfx(Sfx::Pop);
    rosa.face(Face::Grinning).holds(Thing, closed);
    co_await seconds(3);
    sfx(Sfx::Pop);
    rosa.emptyHanded();
    const Ref<ObjItem> box = date.prop(ObjItem::Thing, closed, {-6.9f, 1.5f});  // drawn beside a hand
    grinning(rosa, Talks);
    co_await rosa.says(1059);  // “I made us a little snack! It only just fitted through the door.”

    grinning(rosa, Stands);
    you.pose(Busy).face(Face::Grinning).feels(Love);
    co_await seconds(3);
    co_await opensTheNextFloor(rosa, box, full);
    you.pose(Stands).face(Face::Plain).feels(Puzzled);
    co_await seconds(3);
    rosa.holds("HouseIconSprite", Emblem::WhiteEgg);
    grinning(rosa, Talks);
    co_await rosa.says(1060,   // “First, eggs! Twelve each. They're good for the arms.”
                       1061);  // “Why that face? This is only the top floor.”

    grinning(rosa, Stands);
    you.feels(Speechless);
    co_await seconds(3);
    co_await opensTheNextFloor(rosa, box, halfEmpty);
    rosa.holds(Food, Snack::RiceBall);
    grinning(rosa, Talks);
    co_await rosa.says(1062);  // “Rice balls, for the legs! I shaped each one like your head.”

    you.face(Face::Cross);
    grinning(rosa, Stands);
    co_await seconds(3);
    co_await opensTheNextFloor(rosa, box, lastBite);
    rosa.holds(Food, Snack::Salad);
    grinning(rosa, Talks);
    co_await rosa.says(1063);  // “And last, pumpkin salad. That's for the heart. I got up at four for this one.”

    rosa.pose(Stands);
    if (co_await date.ask()) {
        co_await seconds(1);
        rosa.pose(Talks).face(Face::Blushing);
        co_await rosa.says(1064);  // “You finished it! I'm no good with words, so I cook. And you just read all of it.”
        rosa.holds(Thing, shaker);
        sfx(Sfx::Pop);
        co_await rosa.says(1066);  // “And now the P.S.! It's spinach flavour.”
    } else {
        sfx(Sfx::Knock);
        rosa.feels(Surprise).pose(Talks).face(Face::Flustered);
        co_await rosa.says(1065);  // “Oh! Of course. That's fine. I'll carry it home. It's good for the back.”
    }
}

Routine twoHundredSquats(Date& date) {
    stage().show(*Date::street().Inside_Gym);
    stage().look({10, -11.5f});
    const Actor rosa = date.partner({10.5f, -10.5f});
    const Role you = date.player({11, -11}).pose(Busy);
    rosa.pose(Busy);
    co_await fromBlack();

    grinning(rosa, Busy);
    co_await seconds(3);
    grinning(rosa, Talks);
    co_await rosa.says(1067,   // “Now this is romance! You, me and two hundred squats.”
                       1068);  // “I mostly train alone. Nobody comes a second time, I can't think why. Go!”

    grinning(rosa, Busy);
    you.face(Face::Shy);
    co_await seconds(3);
    you.feels(Flustered);
    co_await seconds(3);
    you.face(Face::Pale);
    co_await seconds(3);
    sfx(Sfx::SadSlide);
    co_await date.playerWalksTo(11, -10);
    co_await seconds(3);
    rosa.feels(Puzzled);
    co_await seconds(3);
    sfx(Sfx::Pop);
    co_await rosa.walksTo(9, -10);
    co_await rosa.walksTo(10, -10);
    rosa.pose(Talks);
    co_await rosa.says(1069);  // “Where did you go? You're as white as a towel! That was the warm-up...”

    rosa.pose(Stands);
    const bool liked = co_await date.ask();
    rosa.calm().pose(Talks);
    if (liked)
        co_await rosa.says(1070,   // “Every week? You'd come back? With those legs shaking like that?”
                           1071,   // “I was so happy that I forgot to look round. A team stays together.”
                           1072);  // “One barbell, then. You hold the bar, I'll hold the weight.”
    else
        co_await rosa.says(1073,   // “That's what the others said. With the same little pauses.”
                           1074);  // “Hop on, I'll carry you home. At least it counts as training.”
}

Routine chocolateCake(Date& date) {
    const Date::Table table = date.tableIn(*Date::street().Inside_cafe);
    const Actor rosa = date.partner(table.theirs);
    const Role you = date.player(table.yours);
    rosa.face(Face::Grinning);
    co_await fromBlack();

    you.pose(Busy);
    co_await seconds(1);
    sfx(Sfx::Pop);
    you.pose(Stands);
    date.onTable(table, ObjItem::Food, Snack::Cake, {0, 0});
    co_await seconds(3);
    rosa.face(Face::Surprised);
    you.feels(Love).face(Face::Delighted);
    co_await seconds(3);
    sfx(Sfx::SadSlide);
    rosa.feels(Puzzled).pose(Talks).face(Face::Surprised);
    co_await rosa.says(1076);  // “Chocolate cake?! A whole one? In broad daylight?”

    rosa.pose(Stands).calm();
    you.face(Face::Plain).feels(Puzzled);
    co_await seconds(3);
    rosa.pose(Talks);
    co_await rosa.says(1077);  // “I've had none for three years. I never even think of it. ...Is it the gooey kind?”

    rosa.pose(Stands);
    const bool liked = co_await date.ask();
    rosa.holds(Thing, shaker).pose(Talks);
    if (liked)
        co_await rosa.says(1081,   // “Well, I did bring my spinach shake.”
                           1079,   // “...It can watch. Give me that spoon.”
                           1080);  // “Oh. OH. So there's a muscle for this, too. We must train it every Sunday.”
    else
        co_await rosa.says(1081,   // “Well, I did bring my spinach shake.”
                           1082);  // “Four thousand and twelve. There, now neither of us wants it. ...Cheers.”
}

Routine aCloudyDay(Date& date) {
    stage().look({-4.5f, 6});
    const Actor rosa = date.partner({-3.5f, 6.5f});
    const Role you = date.player({-12, 13});
    rosa.face(Face::Flustered).holds(Thing, shaker);
    co_await fromBlack();

    co_await date.playerWalksTo(-4, 9);
    you.feels(Surprise);
    co_await seconds(1);
    sfx(Sfx::Pop);
    you.pose(Stands);
    co_await seconds(3);
    you.calm();
    co_await date.playerWalksTo(-5, 6);
    co_await seconds(3);
    you.pose(Busy);
    co_await seconds(1);
    you.pose(Stands);
    sfx(Sfx::SadSlide);
    rosa.feels(Surprise).pose(Talks).face(Face::Surprised);
    co_await rosa.says(1083,   // “Oh! It's you. I'm not sad. I'm only resting my face.”
                       1084);  // “The art show sent my painting back. They thanked me for the lovely potatoes.”

    rosa.pose(Stands).face(Face::Surprised).calm();
    co_await seconds(3);
    rosa.feels(Speechless);
    co_await seconds(3);
    sfx(Sfx::SadSlide);
    rosa.face(Face::Flustered);
    co_await seconds(3);
    rosa.pose(Talks).face(Face::Flustered);
    co_await rosa.says(1085);  // “It was us two. ...Everybody counts on me to be sunny. Today I can't.”

    rosa.pose(Stands).face(Face::Flustered);
    const bool liked = co_await date.ask();
    rosa.calm().pose(Talks).face(Face::Flustered);
    if (liked) co_await rosa.says(1086);  // “...Then lend me your shoulder. Nobody's ever carried me before.”
    else co_await rosa.says(loudly(1087, 15), loudly(1088, 15));  // “YES, COACH!” “SEE? ALL SUNNY!”
}

}  // namespace

const Romance withRosa{.done = &NPCInfoData::NPC9Mry,
                       .firstMemory = 59,
                       // “For that I have room. Two spoons!” “No thanks, I'm full.”
                       .outings{{{PlaceId::University, aLittleSnack, "M909", "M910", 0},
                                 // “Slower, and I'll come every week.” “Never. Again.”
                                 {PlaceId::MainStreet, twoHundredSquats, "M911", "M912", 0},
                                 // “I asked for two spoons.” “You're right. Let's count the calories.”
                                 {PlaceId::MainStreet, chocolateCake, "M913", "M914", 0},
                                 // “Chin up! Winners never quit!” “You needn't be. I'm here.”
                                 {PlaceId::University, aCloudyDay, "M915", "M916", 1}}}};
