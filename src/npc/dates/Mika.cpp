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
    co_await mika.says(858,   // “I booked us a classroom. They're free after six. Hold this jelly.”
                       859);  // “Today's topic: why it wobbles. Only forty formulas. If you're lost, say so.”

    mika.pose(Busy);
    co_await seconds(3);
    you.feels(Speechless);
    co_await seconds(3);
    sfx(Sfx::SadSlide);
    you.feels(Shock).pose(Wields).face(Face::Shouting);
    co_await seconds(3);
    mika.pose(Talks).face(Face::Blushing);
    co_await mika.says(860);  // “...and that was the easy half. Isn't it beautiful? I never show anybody my notes.”

    if (co_await date.ask()) {
        sfx(Sfx::Fanfare);
        mika.pose(Stands).feels(Flustered);
        co_await seconds(3);
        you.calm().ownFace().pose(Stands);
        mika.pose(Talks);
        co_await mika.says(861,   // “C-closer? Distance has no effect on the result.”
                           862,   // “...Odd. Now I've forgotten formula one. And I'm the one who's wobbling.”
                           863);  // “Stay where you are. This needs further research.”
    } else {
        sfx(Sfx::SadSlide);
        mika.pose(Stands).feels(Puzzled);
        co_await seconds(1);
        mika.pose(Talks);
        co_await mika.says(864);  // “Really? Then explain it to me. I made a mistake in number twelve.”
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
    co_await mika.says(865,   // “That dachshund has my coupon. Ninety per cent off. It ends today.”
                       866);  // “I've timed it. Twelve seconds a lap, and it always ends right here. Ideas?”

    mika.pose(Stands);
    you.feels(Speechless);
    co_await seconds(3);
    mika.feels(Puzzled);
    co_await seconds(3);
    if (co_await answered(date, mika, you))
        co_await mika.says(867,   // “Got you! ...You listened to my figures. That's very attractive.”
                           868,   // “The coupon is soaked. It's ninety per cent dog.”
                           869);  // “Never mind. An afternoon on the grass with you, for free. No shop beats that.”
    else
        co_await mika.says(870,   // “Wait, not that way! Mind my... oof.”
                           871);  // “Its legs are ten centimetres long. We will never speak of this.”
}

Routine twoForOne(Date& date) {
    const Date::Table table = date.tableIn(*Date::street().Inside_fastfood);
    const Actor mika = date.partner(table.theirs);
    const Role you = date.player(table.yours).holds(Food, Snack::Burger);
    mika.holds(Food, Snack::Burger);
    co_await fromBlack();

    mika.pose(Talks);
    co_await mika.says(872,   // “Two for one. I only come here when it's two for one.”
                       873,   // “Anything gets cheaper if you wait. Only what people really love sells out first.”
                       874);  // “So, a survey. If I stood in a shop window, would you wait for the sale?”

    mika.pose(Stands).feels(Puzzled);
    you.feels(Speechless);
    co_await seconds(3);
    if (co_await answered(date, mika, you))
        co_await mika.says(875,    // “Full price?! That's reckless. That's... the nicest thing I've ever heard.”
                           876);   // “Raise your burger. To bad bargains!”
    else co_await mika.says(877);  // “Correct. Very sensible. Full marks. ...My fries have gone cold.”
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
    co_await mika.says(878,   // “Wait! Stay... right there. I ran... all the way... from the florist.”
                       879);  // “These are for you. They go down to half price at six. It's five.”

    sfx(Sfx::SadSlide);
    mika.pose(Stands).feels(Flustered);
    you.feels(Flustered);
    co_await seconds(3);
    if (co_await answered(date, mika, you))
        co_await mika.says(880,    // “I stood in front of them with my stopwatch, and I just couldn't wait.”
                           881,    // “I did the sum. Seeing your face an hour sooner came out cheaper.”
                           882);   // “Don't tell anybody. I didn't even keep the receipt.”
    else co_await mika.says(883);  // “I know. I know that better than anybody. That was... the present.”
}

}  // namespace

const Romance withMika{.done = &NPCInfoData::NPC10Mry,
                       .firstMemory = 23,
                       // “I'm lost. Again, but come closer?” “Yes, yes. All perfectly clear.”
                       .outings{{{PlaceId::University, fortyFormulas, "M453", "M454", 0},
                                 // “We stand still and let it come.” “After it! Run!”
                                 {PlaceId::University, theCouponThief, "M455", "M456", 0},
                                 {PlaceId::MainStreet, twoForOne, "M458", "M457", 1},  // “Of course. You taught me...”
                                 // “You paid full price? For me?” “You could have saved half!”
                                 {PlaceId::MainStreet, flowersAtFullPrice, "M459", "M460", 0}}}};
