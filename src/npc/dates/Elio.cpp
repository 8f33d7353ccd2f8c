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
    co_await elio.says(1090,   // “Don't be alarmed. This is my relaxed face.”
                       1091);  // “I wrote out our whole conversation beforehand. You begin with "Hello".”

    elio.pose(Stands).face(Face::Flustered);
    sfx(Sfx::SadSlide);
    co_await seconds(3);
    elio.pose(Talks).face(Face::Flustered);
    co_await elio.says(1092, 1093,  // “Oh no. The pages. They were right here.” “The alpaca is chewing.”
                       1094);       // “Eleven pages. You were very witty in them.”
    elio.face(Face::Cross);
    co_await elio.says(1095);  // “Now I can't even lift my cup. Am I the only one here whose hands shake?”

    elio.pose(Stands);
    if (co_await date.ask()) {
        co_await heBlushes(elio, you);
        co_await elio.says(1096,   // “Yours too? Listen, the cups are clinking all by themselves.”
                           1097);  // “That wasn't in the script. It's my favourite line so far.”
    } else {
        heStarts(elio, Face::Flustered);
        co_await elio.says(1098,   // “Aah! The cup! The laptop! The alpaca!”
                           1099);  // “That's the cure for hiccups. ...Hic. Oh, now I have those, too.”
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
    co_await elio.says(1100,   // “Mine? Black coffee. Poets have to. I've hated it for years.”
                       1101);  // “Yours is pink and has a biscuit in it. That isn't literature. ...One sip, then.”

    elio.pose(Busy).face(Face::Flustered);
    co_await seconds(3);
    sfx(Sfx::Pop);
    elio.feels(Puzzled).face(Face::Surprised);
    co_await seconds(3);
    sfx(Sfx::Pop);
    elio.calm().pose(Talks).face(Face::Surprised);
    co_await elio.says("????????????????????", 1102,  // “It tastes like a birthday. Like the first day of the...”
                       1103);                         // “But if I go and be happy, what will I write about?”

    elio.pose(Stands);
    if (co_await date.ask()) {
        co_await heBlushes(elio, you);
        co_await elio.says(1104,   // “A happy poem. Is that allowed? I'd need a new word for "sweet".”
                           1105);  // “I think I'll use "{name}". I use it for everything nice.”
    } else {
        heStarts(elio, Face::Shouting);
        co_await elio.says(1106,   // “Bleurgh! Now it's bitter AND pink!”
                           1107);  // “Thank you! That's enough suffering for three volumes!”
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
    co_await elio.says(1108);  // “One day I'd like to tell this whole street about us. I just can't get it out.”

    pia.feels(Surprise);
    elio.pose(Stands);
    co_await seconds(3);
    pia.pose(TurnedAway);
    sfx(Sfx::Pop);
    co_await seconds(3);
    elio.feels(Puzzled);
    co_await seconds(3);
    pia.pose(BusyTurnedAway);
    co_await pia.says(naming(1109),  // “{othername}! Is that you? Who's that? Why are your ears red?”
                      1110);         // “Are you cousins? Is it a study group? Are you being sold something?”

    pia.pose(TurnedAway).calm();
    elio.calm().pose(Talks).face(Face::Blushing);
    co_await elio.says(1111);  // “We are... that is... it's a sort of... Would anybody like to pick a card?”

    elio.pose(Stands);
    romy.pose(Talks).face(Face::Blushing);
    co_await romy.says(naming(1112));  // “Oh, Pia, just look at them. I've had {othername} on my list for years!”

    pia.pose(BusyTurnedAway);
    romy.pose(Stands);
    co_await pia.says(1113);  // “Then I'll ask you instead. Are you two together? Yes or no?”

    if (co_await date.ask()) {
        co_await seconds(1);
        co_await pia.says(1114,   // “Really? Since when? Who asked first? Why is he smiling like that?”
                          1115);  // “...Oh. That answers everything. LISTEN, EVERYBODY! THEY'RE TOGETHER!”
    } else {
        pia.pose(TurnedAway);
        heStarts(elio, Face::Shouting);
        co_await elio.says("??????????????????", 1116);  // “The same way?! I've written forty sonnets about that way!”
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
    co_await elio.says(1117);  // “One more go. Whoever comes first may type in a name, and I have one ready.”

    elio.feels(Speechless).pose(TurnedAway);
    co_await seconds(3);
    elio.calm();
    co_await elio.says(1118);  // “...Second place. Again. Wait, were you filming? May I see?”

    co_await elio.walksTo(15, -13);
    you.emptyHanded();
    sfx(Sfx::Pop);
    co_await elio.walksTo(15, -14);
    elio.holds(Goods, Item::Smartphone).feels(Speechless);
    co_await seconds(3);
    sfx(Sfx::SadSlide);
    elio.pose(BusyTurnedAway).calm();
    co_await elio.says(1119);  // “Your phone is full of me. Losing. Thirty times. Why would you keep these?”

    const bool liked = co_await date.ask();
    co_await seconds(1);
    if (liked) {
        elio.pose(TurnedAway).emptyHanded();
        sfx(Sfx::Pop);
        you.holds(Goods, Item::Smartphone);
        co_await seconds(1);
        elio.pose(BusyTurnedAway);
        co_await elio.says(1120,   // “Then take it back and film one more. Look, my hands have stopped shaking.”
                           1121);  // “First place! There's no room for both our names, so I'm writing "US".”
    } else {
        co_await elio.says(1122,   // “You sent them. To people. With eyes.”
                           1123);  // “I'll stay facing this machine for a while. A year or so.”
    }
}

}  // namespace

const Romance withElio{.done = &NPCInfoData::NPC12Mry,
                       .firstMemory = 68,
                       // “Mine too. First sip together?” “BOO! Better now?”
                       .outings{{{PlaceId::MainStreet, theEatenScript, "M1023", "M1024", 0},
                                 // “About this. Have some more.” “True. Let's pour your coffee in.”
                                 {PlaceId::MainStreet, aPinkDrink, "M1025", "M1026", 0},
                                 // “Yes! Tell the whole street!” “We're just going the same way.”
                                 {PlaceId::MainStreet, theWholeStreet, "M1027", "M1028", 0},
                                 // “I love how you try again.” “They're funny! I sent them round.”
                                 {PlaceId::MainStreet, theHighScore, "M1029", "M1030", 0}}}};
