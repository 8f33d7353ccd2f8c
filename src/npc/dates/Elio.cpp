// Elio, the shy poet

#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "npc/dates/Screenplay.h"

namespace {

// His table in the café, with the laptop and the alpaca
Date::Table hisTable(Date& date) {
    const Date::Table table = date.tableIn(*Date::street().Inside_cafe);
    date.onTable(table, ObjItem::Item, Item::Laptop, {0.28f, 0});
    date.onTable(table, ObjItem::Item, Item::DaisyAlpaca, {-0.28f, 0});
    return table;
}

Routine heBlushes(const Actor elio, const Role you) {
    co_await seconds(1);
    you.pose(Stands);
    elio.pose(Talks).face(Face::Blushing);
}

void heStarts(const Actor& elio, int face) {
    sfx(Sfx::Knock);
    elio.feels(Surprise).pose(Talks).face(face);
}

Routine theEatenScript(Date& date) {
    const Date::Table table = hisTable(date);
    const Actor elio = date.partner(table.theirs);
    const Role you = date.player(table.yours);
    elio.face(Face::Cross);
    co_await fromBlack();

    elio.pose(Talks).face(Face::Cross);
    co_await elio.says(1090, 1091);

    elio.pose(Stands).face(Face::Flustered);
    sfx(Sfx::SadSlide);
    co_await seconds(3);
    elio.pose(Talks).face(Face::Flustered);
    co_await elio.says(1092, 1093, 1094);
    elio.face(Face::Cross);
    co_await elio.says(1095);

    elio.pose(Stands);
    if (co_await date.ask()) {
        co_await heBlushes(elio, you);
        co_await elio.says(1096, 1097);
    } else {
        heStarts(elio, Face::Flustered);
        co_await elio.says(1098, 1099);
    }
}

Routine aPinkDrink(Date& date) {
    const Date::Table table = hisTable(date);
    const Actor elio = date.partner(table.theirs);
    const Role you = date.player(table.yours);
    co_await fromBlack();

    you.feels(Puzzled).pose(Talks);
    co_await seconds(3);
    you.calm().pose(Stands);
    elio.pose(Talks).face(Face::Cross);
    co_await elio.says(1100, 1101);

    elio.pose(Busy).face(Face::Flustered);
    co_await seconds(3);
    sfx(Sfx::Pop);
    elio.feels(Puzzled).face(Face::Surprised);
    co_await seconds(3);
    sfx(Sfx::Pop);
    elio.calm().pose(Talks).face(Face::Surprised);
    co_await elio.says("????????????????????", 1102, 1103);

    elio.pose(Stands);
    if (co_await date.ask()) {
        co_await heBlushes(elio, you);
        co_await elio.says(1104, 1105);
    } else {
        heStarts(elio, Face::Shouting);
        co_await elio.says(1106, 1107);
    }
}

Routine theWholeStreet(Date& date) {
    stage().look({6.5f, -16});
    const Actor elio = date.partner({6.5f, -15.5f});
    date.player({7, -16});
    const Actor pia = date.borrow(*Date::street().NPC_nomal.at(1)), romy = date.borrow(*Date::street().NPC_nomal.at(4));
    const auto naming = [&](int sentence) { return fill(T::S(sentence), {{"othername", elio.person->name()}}); };
    co_await fromBlack();

    co_await seconds(3);
    elio.pose(Talks);
    co_await elio.says(1108);

    pia.feels(Surprise);
    elio.pose(Stands);
    co_await seconds(3);
    pia.pose(TurnedAway);
    sfx(Sfx::Pop);
    co_await seconds(3);
    elio.feels(Puzzled);
    co_await seconds(3);
    pia.pose(BusyTurnedAway);
    co_await pia.says(naming(1109), 1110);

    pia.pose(TurnedAway).calm();
    elio.calm().pose(Talks).face(Face::Blushing);
    co_await elio.says(1111);

    elio.pose(Stands);
    romy.pose(Talks).face(Face::Blushing);
    co_await romy.says(naming(1112));

    pia.pose(BusyTurnedAway);
    romy.pose(Stands);
    co_await pia.says(1113);

    if (co_await date.ask()) {
        co_await seconds(1);
        co_await pia.says(1114, 1115);
    } else {
        pia.pose(TurnedAway);
        heStarts(elio, Face::Shouting);
        co_await elio.says("??????????????????", 1116);
    }
}

Routine theHighScore(Date& date) {
    stage().show(*Date::street().Inside_Acade);
    for (int player : {0, 3}) stage().hide(Date::street().NPC_Acadenomal.at(player)->object());
    stage().look({16, -14});
    const Actor elio = date.partner({15.5f, -13.5f});
    const Role you = date.player({15, -12}).holds(Goods, Item::Smartphone);
    elio.pose(TurnedAway);
    co_await fromBlack();

    co_await seconds(3);
    elio.pose(BusyTurnedAway);
    co_await elio.says(1117);

    elio.feels(Speechless).pose(TurnedAway);
    co_await seconds(3);
    elio.calm();
    co_await elio.says(1118);

    co_await elio.walksTo(15, -13);
    you.emptyHanded();
    sfx(Sfx::Pop);
    co_await elio.walksTo(15, -14);
    elio.holds(Goods, Item::Smartphone).feels(Speechless);
    co_await seconds(3);
    sfx(Sfx::SadSlide);
    elio.pose(BusyTurnedAway).calm();
    co_await elio.says(1119);

    const bool liked = co_await date.ask();
    co_await seconds(1);
    if (liked) {
        elio.pose(TurnedAway).emptyHanded();
        sfx(Sfx::Pop);
        you.holds(Goods, Item::Smartphone);
        co_await seconds(1);
        elio.pose(BusyTurnedAway);
        co_await elio.says(1120, 1121);
    } else {
        co_await elio.says(1122, 1123);
    }
}

}  // namespace

const Romance withElio{.done = &NPCInfoData::NPC12Mry,
                       .firstAnswer = 1023,
                       .firstMemory = 68,
                       .outings{{{PlaceId::MainStreet, theEatenScript, 0},
                                 {PlaceId::MainStreet, aPinkDrink, 0},
                                 {PlaceId::MainStreet, theWholeStreet, 0},
                                 {PlaceId::MainStreet, theHighScore, 0}}}};
