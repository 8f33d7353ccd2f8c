// Mika, who has worked everything out

#include "npc/dates/Screenplay.h"
#include "pets/walking/PetDummy.h"

namespace {

// She asks, hears the answer, and has hers ready at once.
RoutineOf<bool> answered(Date& date, const Actor mika, const Role you) {
    const bool liked = co_await date.ask();
    sfx(liked ? Sfx::Fanfare : Sfx::SadSlide);
    you.calm();
    mika.calm().pose(Talks);
    co_return liked;
}

Routine fortyFormulas(Date& date) {
    stage().show(*Date::campus().ObjClassInside.at(0));
    stage().hide(Date::campus().NPC_instQuest.at(2)->object());
    stage().look(Shot::Classroom);
    const Actor mika = date.partner({-24.5f, 3.5f});
    const Role you = date.player({-24, 3}).holds(Goods, Item::Jelly);
    co_await fromBlack();

    mika.pose(Busy);
    co_await seconds(3);
    mika.pose(Talks);
    co_await mika.says(858, 859);

    mika.pose(Busy);
    co_await seconds(3);
    you.feels(Speechless);
    co_await seconds(3);
    sfx(Sfx::SadSlide);
    you.feels(Shock).pose(Wields).face(Face::Shouting);
    co_await seconds(3);
    mika.pose(Talks).face(Face::Blushing);
    co_await mika.says(860);

    if (co_await date.ask()) {
        sfx(Sfx::Fanfare);
        mika.pose(Stands).feels(Flustered);
        co_await seconds(3);
        you.calm().ownFace().pose(Stands);
        mika.pose(Talks);
        co_await mika.says(861, 862, 863);
    } else {
        sfx(Sfx::SadSlide);
        mika.pose(Stands).feels(Puzzled);
        co_await seconds(1);
        mika.pose(Talks);
        co_await mika.says(864);
    }
}

Routine theCouponThief(Date& date) {
    constexpr int dachshund = 8;
    constexpr std::array<Cell, 4> lap{{{-7, 5}, {-7, 1}, {-2, 1}, {-3, 6}}};
    stage().look(Shot::Lawn);
    const Actor mika = date.partner({-3.5f, 6.5f});
    const Role you = date.player({-5, 6});
    const Ref<PetDummy> dog = date.pet(dachshund, {-1.5f, 5.5f});
    co_await fromBlack();

    for (const Cell corner : lap) {
        dog->FirstOneMovintSetting(corner.x, corner.y);
        co_await seconds(3);
    }
    mika.pose(Talks);
    co_await mika.says(865, 866);

    mika.pose(Stands);
    you.feels(Speechless);
    co_await seconds(3);
    mika.feels(Puzzled);
    co_await seconds(3);
    if (co_await answered(date, mika, you)) co_await mika.says(867, 868, 869);
    else co_await mika.says(870, 871);
}

Routine twoForOne(Date& date) {
    const Date::Table table = date.tableIn(*Date::street().Inside_fastfood);
    const Actor mika = date.partner(table.theirs);
    const Role you = date.player(table.yours).holds(Food, Snack::Burger);
    mika.holds(Food, Snack::Burger);
    co_await fromBlack();

    mika.pose(Talks);
    co_await mika.says(872, 873, 874);

    mika.pose(Stands).feels(Puzzled);
    you.feels(Speechless);
    co_await seconds(3);
    if (co_await answered(date, mika, you)) co_await mika.says(875, 876);
    else co_await mika.says(877);
}

Routine flowersAtFullPrice(Date& date) {
    constexpr int flowers = 31;
    stage().hide(Date::street().NPC_nomal.at(4)->object());
    stage().look({7, -15});
    const Actor mika = date.partner({16.5f, -16.5f});
    const Role you = date.player({6, -15});
    mika.holds(Thing, flowers);
    co_await fromBlack();

    co_await mika.walksTo(7, -15);
    mika.pose(Talks);
    co_await mika.says(878, 879);

    sfx(Sfx::SadSlide);
    mika.pose(Stands).feels(Flustered);
    you.feels(Flustered);
    co_await seconds(3);
    if (co_await answered(date, mika, you)) co_await mika.says(880, 881, 882);
    else co_await mika.says(883);
}

}  // namespace

const Romance withMika{.done = &NPCInfoData::NPC10Mry,
                       .firstAnswer = 453,
                       .firstMemory = 23,
                       .outings{{{PlaceId::University, fortyFormulas, 0},
                                 {PlaceId::University, theCouponThief, 0},
                                 {PlaceId::MainStreet, twoForOne, 1, true},
                                 {PlaceId::MainStreet, flowersAtFullPrice, 0}}}};
