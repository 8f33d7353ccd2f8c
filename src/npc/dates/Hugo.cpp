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
    co_await hugo.says(931,   // “Sorry. My share. It's been falling since we came in.”
                       932);  // “It's like milk. Somebody has to watch it, or it burns.”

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
        co_await hugo.says(933,   // “You'd watch it? For me? Nobody ever offered.”
                           934);  // “...No. Let it burn. I was watching the wrong thing.”
        hisCup->object().hide();
        hugo.pose(Stands).holds(Food, Snack::Coffee);
        co_await seconds(2);
        hugo.pose(Talks).face(Face::Delighted);
        co_await hugo.says(937,   // “Huh. Good coffee. I've never had it hot before.”
                           938);  // “Look in yours. I made the foam. It's a heart. Or a potato. Heart.”
    } else {
        sfx(Sfx::SadSlide);
        you.calm();
        hugo.calm().pose(Talks).face(Face::Surprised);
        co_await hugo.says(935,   // “Oh. You, of course. I'll sell it. At once.”
                           936);  // “No signal in here. Wait. I'll be right back.”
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
    co_await hugo.says("...........", 939,  // “I prepared three topics. For talking.”
                       940,                 // “One was mustard. I forget the others.”
                       941);                // “I'm happy just being here. But you must be bored.”

    hugo.pose(Stands);
    if (co_await date.ask()) {
        sfx(Sfx::Fanfare);
        hugo.pose(Talks).face(Face::Tearful);
        co_await hugo.says(942,   // “...Everybody always asks what's wrong. Nothing was ever wrong.”
                           943);  // “I'm not crying. It's topic one.”
    } else {
        sfx(Sfx::SadSlide);
        hugo.pose(Talks).face(Face::Shouting);
        co_await hugo.says(944, 945);  // “MUSTARD! IS YELLOW!” “THAT'S ALL I HAD!”
    }
}

Routine aLongTermInvestment(Date& date) {
    constexpr int icedDrink = 34, ofTheStockClub = 11;
    const Date::Table table = date.tableIn(*Date::street().Inside_cafe);
    const Actor hugo = date.partner(table.theirs);
    const Role you = date.player(table.yours);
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
    co_await hugo.says(946);  // “Oh no. Ravi, from the Stock Club. Quick. Look like furniture.”

    hugo.pose(Stands);
    const Actor ravi = date.extra({10, -5}, &EmtyNPC::CharacterSetting_Instant, ofTheStockClub);
    co_await ravi.walksTo(10, -3);
    ravi.pose(Talks).face(Face::Cross);
    co_await ravi.says(947,   // “There you are! You've missed three meetings. Three!”
                       948,   // “Your share went up twelve per cent, and you didn't even notice.”
                       949);  // “You there, the chair. What is he investing all his time in?”

    ravi.pose(Stands);
    if (co_await date.ask()) {
        sfx(Sfx::Fanfare);
        ravi.pose(Talks).face(Face::Cross);
        co_await ravi.says(950,   // “Long-term. Hm. Steady growth? Low risk? Paid out in cake?”
                           951);  // “Bother. I can't beat that. My advice: never sell.”
        co_await ravi.walksTo(15, -4);
        co_await seconds(3);
        sfx(Sfx::SadSlide);
        hugo.feels(Speechless);
        co_await seconds(3);
        hugo.pose(Talks).face(Face::Flustered);
        co_await hugo.says(954);  // “...Long-term. You said that. Out loud. I'm keeping your hand now.”
    } else {
        sfx(Sfx::SadSlide);
        you.calm();
        hugo.calm().pose(Talks).face(Face::Surprised);
        co_await hugo.says(952,   // “Oh. He's staying. He's brought charts.”
                           953);  // “I'll get a third cup. ...I had something to tell you. It'll keep.”
    }
}

Routine somethingThatStays(Date& date) {
    const Actor hugo = date.partner({-3.5f, 6.5f});
    const Role you = date.player({-5, 6});
    hugo.pose(Talks);
    co_await eatInSilence(hugo, you);

    you.calm();
    hugo.calm().pose(Talks);
    co_await hugo.says("{name}.........", 955);  // “I sold my share.”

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
    co_await hugo.says(956);  // “It bought this. You gave me one, so. I wanted something that stays.”

    hugo.pose(Stands);
    if (co_await date.ask()) {
        sfx(Sfx::Fanfare);
        hugo.pose(Talks).face(Face::Tearful);
        co_await hugo.says(957,   // “It's the first time I was ever sure about anything!”
                           958);  // “It fits. ...I'll bake something. Something with floors.”
    } else {
        sfx(Sfx::SadSlide);
        hugo.pose(Talks).face(Face::Shouting);
        co_await hugo.says(957, "..........",  // “It's the first time I was ever sure about anything!”
                           959);               // “I'll keep it in the flour tin. Until you ask.”
    }
}

}  // namespace

const Romance withHugo{.done = &NPCInfoData::NPC11Mry,
                       .firstMemory = 41,
                       // “It's me or that share.” “I'll watch it. You drink.”
                       .outings{{{PlaceId::MainStreet, theFallingShare, "M681", "M682", 1},
                                 // “Go on, then. Say something!” “I like it quiet, with you.”
                                 {PlaceId::University, threeTopics, "M683", "M684", 1},
                                 // “No idea. Do join us!” “In me. It's long-term.”
                                 {PlaceId::MainStreet, aLongTermInvestment, "M685", "M686", 1},
                                 // “You sold it? It was going up!” “I'm staying. Put it on me.”
                                 {PlaceId::University, somethingThatStays, "M687", "M688", 1}}}};
