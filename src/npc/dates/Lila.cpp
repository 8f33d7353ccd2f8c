// Lila, for whom life is a film

#include "npc/dates/Screenplay.h"

namespace {

// She always puts the player on the spot, and a good answer leaves her without words for a moment.
RoutineOf<bool> onTheSpot(Date& date, const Actor lila, const Role you, Feeling touched = Surprise) {
    you.feels(Flustered);
    sfx(Sfx::SadSlide);
    lila.pose(Stands);
    co_await seconds(3);
    const bool liked = co_await date.ask();
    sfx(liked ? Sfx::Fanfare : Sfx::SadSlide);
    you.calm();
    if (liked) {
        lila.feels(touched);
        co_await seconds(3);
    }
    if (!liked || touched == Surprise) lila.calm();
    lila.pose(Talks);
    co_return liked;
}

constexpr int wrapper = 32;

Routine aBurgerVanishes(const Actor lila) {
    lila.holds(Food, Snack::Burger).pose(Busy);
    co_await seconds(2);
    lila.pose(Stands).holds(Thing, wrapper);
    sfx(Sfx::Pop);
    co_await seconds(2);
}

Routine onePerfectPhoto(Date& date) {
    constexpr std::array<Vec2, 4> plates{{{-0.2f, 0.15f}, {0.25f, 0.15f}, {-0.25f, -0.1f}, {0.2f, -0.1f}}};
    const Date::Table table = date.tableIn(*Date::street().Inside_fastfood);
    const Actor lila = date.partner(table.theirs);
    const Role you = date.player(table.yours).holds(Food, Snack::Burger);
    std::vector<Ref<ObjItem>> burgers;
    for (const Vec2 plate : plates) burgers.push_back(date.onTable(table, ObjItem::Food, Snack::Burger, plate));
    lila.holds(Food, Snack::Burger);
    co_await fromBlack();

    co_await aBurgerVanishes(lila);
    lila.pose(Talks);
    co_await lila.says(884, 885, 886);

    co_await aBurgerVanishes(lila);
    lila.pose(Talks).face(Face::Cross);
    co_await lila.says(914);

    co_await aBurgerVanishes(lila);
    lila.face(Face::Cross);
    co_await seconds(2);
    co_await aBurgerVanishes(lila);
    lila.face(Face::Cross);
    for (auto& burger : burgers) burger->ObjItemFirstSetting(ObjItem::Thing, wrapper);
    sfx(Sfx::Pop);
    co_await seconds(2);
    sfx(Sfx::SadSlide);
    lila.holds(Goods, Item::Smartphone).pose(Talks).face(Face::Cross);
    co_await lila.says(887, 888, 889);

    if (co_await onTheSpot(date, lila, you, Speechless)) co_await lila.says(890, 891, 892);
    else co_await lila.says(893);
}

Routine theSweetheartSpecial(Date& date) {
    constexpr int twoStraws = 35, empty = 33;
    const Date::Table table = date.tableIn(*Date::street().Inside_cafe);
    const Actor lila = date.partner(table.theirs);
    const Role you = date.player(table.yours);
    lila.holds(Thing, twoStraws);
    co_await fromBlack();

    lila.pose(Talks);
    co_await lila.says(894, 895, 896);

    lila.pose(Busy);
    co_await seconds(2);
    lila.pose(Stands).holds(Thing, empty);
    sfx(Sfx::Pop);
    co_await seconds(2);
    sfx(Sfx::SadSlide);
    lila.face(Face::Surprised);
    you.feels(Puzzled);
    co_await seconds(2);
    lila.pose(Talks).face(Face::Flustered);
    co_await lila.says("???????????", 897, 898);

    if (co_await onTheSpot(date, lila, you)) {
        lila.face(Face::Tearful);
        co_await lila.says(899, ".......", 900);
    } else {
        co_await lila.says(901);
    }
}

Routine whatShinesMost(Date& date) {
    stage().show(*Date::street().Inside_Jewely);
    stage().look({2, -12});
    const Actor lila = date.partner({3.5f, -11.5f});
    const Role you = date.player({2, -12});
    co_await fromBlack();

    lila.pose(Talks).face(Face::Blushing);
    co_await lila.says(902, 903);

    if (co_await onTheSpot(date, lila, you)) {
        lila.face(Face::Delighted);
        co_await lila.says(904, 905);
    } else {
        lila.face(Face::Flustered);
        co_await lila.says(906);
    }
}

Routine underTheGlitter(Date& date) {
    stage().show(*Date::street().Inside_studycafe);
    stage().show(Date::street().Img_book->object());
    stage().look({11, -12});
    const Actor lila = date.partner({11.5f, -11.5f});
    const Role you = date.player({10, -12});
    co_await fromBlack();

    lila.face(Face::Cross);
    for (int glance = 0; glance < 2; ++glance) {
        lila.holds(Goods, Item::Smartphone);
        sfx(Sfx::Pop);
        co_await seconds(2);
        lila.emptyHanded();
        sfx(Sfx::Pop);
        co_await seconds(2);
    }
    sfx(Sfx::SadSlide);
    you.feels(Puzzled);
    co_await seconds(2);
    lila.pose(Talks).face(Face::Cross);
    co_await lila.says("...............", 908, 909, 910);

    if (co_await onTheSpot(date, lila, you)) {
        lila.face(Face::Surprised);
        co_await lila.says(911, 912);
    } else {
        lila.face(Face::Cross);
        co_await lila.says(913, 907);
    }
}

}  // namespace

const Romance withLila{.done = &NPCInfoData::NPC8Mry,
                       .firstAnswer = 567,
                       .firstMemory = 32,
                       .outings{{{PlaceId::MainStreet, onePerfectPhoto, 0},
                                 {PlaceId::MainStreet, theSweetheartSpecial, 0},
                                 {PlaceId::MainStreet, whatShinesMost, 0},
                                 {PlaceId::MainStreet, underTheGlitter, 0}}}};
