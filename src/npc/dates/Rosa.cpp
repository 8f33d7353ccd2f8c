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
    const Ref<ObjItem> box = date.prop(ObjItem::Thing, closed, {-6.5f, 1.5f});
    grinning(rosa, Talks);
    co_await rosa.says(1059);

    grinning(rosa, Stands);
    you.pose(Busy).face(Face::Grinning).feels(Love);
    co_await seconds(3);
    co_await opensTheNextFloor(rosa, box, full);
    you.pose(Stands).face(Face::Plain).feels(Puzzled);
    co_await seconds(3);
    rosa.holds("HouseIconSprite", Emblem::WhiteEgg);
    grinning(rosa, Talks);
    co_await rosa.says(1060, 1061);

    grinning(rosa, Stands);
    you.feels(Speechless);
    co_await seconds(3);
    co_await opensTheNextFloor(rosa, box, halfEmpty);
    rosa.holds(Food, Snack::RiceBall);
    grinning(rosa, Talks);
    co_await rosa.says(1062);

    you.face(Face::Cross);
    grinning(rosa, Stands);
    co_await seconds(3);
    co_await opensTheNextFloor(rosa, box, lastBite);
    rosa.holds(Food, Snack::Salad);
    grinning(rosa, Talks);
    co_await rosa.says(1063);

    rosa.pose(Stands);
    if (co_await date.ask()) {
        co_await seconds(1);
        rosa.pose(Talks).face(Face::Blushing);
        co_await rosa.says(1064);
        rosa.holds(Thing, shaker);
        sfx(Sfx::Pop);
        co_await rosa.says(1066);
    } else {
        sfx(Sfx::Knock);
        rosa.feels(Surprise).pose(Talks).face(Face::Flustered);
        co_await rosa.says(1065);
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
    co_await rosa.says(1067, 1068);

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
    co_await rosa.says(1069);

    rosa.pose(Stands);
    const bool liked = co_await date.ask();
    rosa.calm().pose(Talks);
    if (liked) co_await rosa.says(1070, 1071, 1072);
    else co_await rosa.says(1073, 1074);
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
    co_await rosa.says(1076);

    rosa.pose(Stands).calm();
    you.face(Face::Plain).feels(Puzzled);
    co_await seconds(3);
    rosa.pose(Talks);
    co_await rosa.says(1077);

    rosa.pose(Stands);
    const bool liked = co_await date.ask();
    rosa.holds(Thing, shaker).pose(Talks);
    if (liked) co_await rosa.says(1081, 1079, 1080);
    else co_await rosa.says(1081, 1082);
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
    co_await rosa.says(1083, 1084);

    rosa.pose(Stands).face(Face::Surprised).calm();
    co_await seconds(3);
    rosa.feels(Speechless);
    co_await seconds(3);
    sfx(Sfx::SadSlide);
    rosa.face(Face::Flustered);
    co_await seconds(3);
    rosa.pose(Talks).face(Face::Flustered);
    co_await rosa.says(1085);

    rosa.pose(Stands).face(Face::Flustered);
    const bool liked = co_await date.ask();
    rosa.calm().pose(Talks).face(Face::Flustered);
    if (liked) co_await rosa.says(1086);
    else co_await rosa.says(loudly(1087, 15), loudly(1088, 15));
}

}  // namespace

const Romance withRosa{.done = &NPCInfoData::NPC9Mry,
                       .firstAnswer = 909,
                       .firstMemory = 59,
                       .outings{{{PlaceId::University, aLittleSnack, 0},
                                 {PlaceId::MainStreet, twoHundredSquats, 0},
                                 {PlaceId::MainStreet, chocolateCake, 0},
                                 {PlaceId::University, aCloudyDay, 1}}}};
