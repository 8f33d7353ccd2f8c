// Hugo, a man of few words

#include "npc/dates/Screenplay.h"

namespace {

Routine theFallingShare(Date& date) {
    const Date::Table table = date.tableIn(*Date::street().Inside_cafe);
    const Actor hugo = date.partner(table.theirs);
    const Role you = date.player(table.yours);
    const Ref<ObjItem> hisCup = date.onTable(table, ObjItem::Food, Snack::Coffee, {0.25f, 0});
    date.onTable(table, ObjItem::Food, Snack::Coffee, {-0.25f, 0});
    hugo.holds(Goods, Item::Smartphone).face(Face::Cross);
    co_await fromBlack();

    co_await seconds(2);
    you.feels(Speechless);
    co_await seconds(3);
    you.calm();
    hugo.feels(Surprise).ownFace();
    co_await seconds(2);
    hugo.calm().pose(Talks);
    co_await hugo.says(931, 932);

    hugo.pose(Stands).face(Face::Cross);
    co_await seconds(2);
    you.feels(Speechless);
    co_await seconds(2);
    hugo.feels(Speechless);
    co_await seconds(2);

    if (co_await date.ask()) {
        sfx(Sfx::Fanfare);
        you.calm();
        hugo.feels(Surprise);
        co_await seconds(3);
        hugo.calm().pose(Talks).face(Face::Flustered);
        co_await hugo.says(933, 934);
        hisCup->object().hide();
        hugo.pose(Stands).holds(Food, Snack::Coffee);
        co_await seconds(2);
        hugo.pose(Talks).face(Face::Delighted);
        co_await hugo.says(937, 938);
    } else {
        sfx(Sfx::SadSlide);
        you.calm();
        hugo.calm().pose(Talks).face(Face::Surprised);
        co_await hugo.says(935, 936);
        hugo.pose(Stands);
        you.feels(Surprise);
        co_await seconds(2);
        hugo.emptyHanded();
        co_await hugo.walksTo(6, -14);
    }
}

// Two hot dogs on the lawn, and nobody says a word.
Routine eatInSilence(const Actor hugo, const Role you) {
    stage().look({-4, 5.5f});
    hugo.holds(Food, Snack::HotDog);
    you.holds(Food, Snack::HotDog).pose(Talks);
    co_await fromBlack();
    hugo.feels(Speechless);
    co_await seconds(3);
    you.feels(Puzzled);
    co_await seconds(3);
}

Routine threeTopics(Date& date) {
    const Actor hugo = date.partner({-3.5f, 6.5f});
    const Role you = date.player({-5, 6});
    co_await eatInSilence(hugo, you);

    sfx(Sfx::SadSlide);
    hugo.face(Face::Flustered);
    co_await seconds(3);
    you.pose(Stands).feels(Surprise);
    co_await seconds(3);
    you.calm();
    hugo.calm().pose(Talks).face(Face::Flustered);
    co_await hugo.says("...........", 939, 940, 941);

    hugo.pose(Stands);
    if (co_await date.ask()) {
        sfx(Sfx::Fanfare);
        hugo.pose(Talks).face(Face::Tearful);
        co_await hugo.says(942, 943);
    } else {
        sfx(Sfx::SadSlide);
        hugo.pose(Talks).face(Face::Shouting);
        co_await hugo.says(944, 945);
    }
}

Routine aLongTermInvestment(Date& date) {
    constexpr int icedDrink = 34, ofTheStockClub = 11;
    stage().hide(Date::street().NPC_nomal.at(13)->object());
    stage().look({26.5f, -4});
    const Actor hugo = date.partner({27, -3.5f});
    const Role you = date.player({25, -4});
    hugo.holds(Thing, icedDrink).face(Face::Cross);
    co_await fromBlack();

    co_await seconds(2);
    you.feels(Speechless);
    co_await seconds(3);
    sfx(Sfx::SadSlide);
    you.calm();
    hugo.feels(Surprise).ownFace();
    co_await seconds(2);
    hugo.pose(Talks).feels(Flustered).face(Face::Flustered);
    co_await hugo.says(946);

    hugo.pose(Stands);
    const Actor ravi = date.extra({14.5f, -3.5f}, &EmtyNPC::CharacterSetting_Instant, ofTheStockClub);
    co_await ravi.walksTo(24, -4);
    ravi.pose(Talks).face(Face::Cross);
    co_await ravi.says(947, 948, 949);

    ravi.pose(Stands);
    if (co_await date.ask()) {
        sfx(Sfx::Fanfare);
        ravi.pose(Talks).face(Face::Cross);
        co_await ravi.says(950, 951);
        co_await ravi.walksTo(15, -4);
        co_await seconds(3);
        sfx(Sfx::SadSlide);
        hugo.feels(Speechless);
        co_await seconds(3);
        hugo.pose(Talks).face(Face::Flustered);
        co_await hugo.says(954);
    } else {
        sfx(Sfx::SadSlide);
        you.calm();
        hugo.calm().pose(Talks).face(Face::Surprised);
        co_await hugo.says(952, 953);
    }
}

Routine somethingThatStays(Date& date) {
    const Actor hugo = date.partner({-3.5f, 6.5f});
    const Role you = date.player({-5, 6});
    hugo.pose(Talks);
    co_await eatInSilence(hugo, you);

    you.calm();
    hugo.calm().pose(Talks);
    co_await hugo.says("{name}.........", 955);

    you.feels(Puzzled);
    hugo.pose(Stands);
    co_await seconds(3);
    hugo.feels(Speechless);
    co_await seconds(3);
    you.pose(Stands);
    hugo.holds(Goods, Item::StarRing).calm().face(Face::Blushing);
    sfx(Sfx::Pop);
    co_await seconds(3);
    you.feels(Surprise);
    co_await hugo.says(956);

    hugo.pose(Stands);
    if (co_await date.ask()) {
        sfx(Sfx::Fanfare);
        hugo.pose(Talks).face(Face::Tearful);
        co_await hugo.says(957, 958);
    } else {
        sfx(Sfx::SadSlide);
        hugo.pose(Talks).face(Face::Shouting);
        co_await hugo.says(957, "..........", 959);
    }
}

}  // namespace

const Romance withHugo{.done = &NPCInfoData::NPC11Mry,
                       .firstAnswer = 681,
                       .firstMemory = 41,
                       .outings{{{PlaceId::MainStreet, theFallingShare, 1},
                                 {PlaceId::University, threeTopics, 1},
                                 {PlaceId::MainStreet, aLongTermInvestment, 1},
                                 {PlaceId::University, somethingThatStays, 1}}}};
