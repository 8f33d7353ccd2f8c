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
    constexpr std::array<Vec2, 4> plates{{{-0.2f, 0.02f}, {0.25f, 0.02f}, {-0.25f, -0.15f}, {0.2f, -0.15f}}};
    const Date::Table table = date.tableIn(*Date::street().Inside_fastfood);
    const Actor lila = date.partner(table.theirs);
    const Role you = date.player(table.yours).holds(Food, Snack::Burger);
    std::vector<Ref<ObjItem>> burgers;
    for (const Vec2 plate : plates) burgers.push_back(date.onTable(table, ObjItem::Food, Snack::Burger, plate));
    lila.holds(Food, Snack::Burger);
    co_await fromBlack();

    co_await aBurgerVanishes(lila);
    lila.pose(Talks);
    co_await lila.says(884,   // “I've ordered a few burgers. Not to eat! For one perfect photo.”
                       885,   // “...Where did that one go?”
                       886);  // “It had no good side anyway. Next model, please!”

    co_await aBurgerVanishes(lila);
    lila.pose(Talks).face(Face::Cross);
    co_await lila.says(914);  // “That one blinked. It had to go.”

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
    co_await lila.says(887,   // “All gone, and not one picture! This phone is SO slow!”
                       888,   // “It's the phone's fault. I was only holding them near my face.”
                       889);  // “...Fine. I spent lunchtime getting ready for you. And now there's sauce on my nose.”

    if (co_await onTheSpot(date, lila, you, Speechless))
        co_await lila.says(890,    // “Three hours of make-up, and you fall for the sauce.”
                           891,    // “One more, then. You start from that side, I start from this one.”
                           892);   // “And no photo. This one is just for us.”
    else co_await lila.says(893);  // “You COUNTED?! ...Oh. Now that I know the number, I feel a bit green.”
}

Routine theSweetheartSpecial(Date& date) {
    constexpr int twoStraws = 35, empty = 33;
    const Date::Table table = date.tableIn(*Date::street().Inside_cafe);
    const Actor lila = date.partner(table.theirs);
    const Role you = date.player(table.yours);
    lila.holds(Thing, twoStraws);
    co_await fromBlack();

    lila.pose(Talks);
    co_await lila.says(894,   // “Ta-da! The Sweetheart Special. Two litres, two straws, couples only!”
                       895,   // “It's like in the films. Our noses meet, music plays. I've rehearsed it for years.”
                       896);  // “I'll just take a tiny sip first, to test the straw.”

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
    co_await lila.says("???????????", 897,  // “It's empty. Why is it empty? There must be a hole!”
                       898);                // “...There's no hole. I drank our big scene, in one take.”

    if (co_await onTheSpot(date, lila, you)) {
        lila.face(Face::Tearful);
        co_await lila.says(899, ".......",  // “A second take? For me? You're the director of my dreams!”
                           900);            // “You drink, I'll just do the nose. I'm so full that I slosh.”
    } else {
        co_await lila.says(901);  // “Wait, here comes one! ...No. That was a tear.”
    }
}

Routine whatShinesMost(Date& date) {
    stage().show(*Date::street().Inside_Jewely);
    stage().look({2, -12});
    const Actor lila = date.partner({3.5f, -11.5f});
    const Role you = date.player({2, -12});
    co_await fromBlack();

    lila.pose(Talks).face(Face::Blushing);
    co_await lila.says(902,   // “Everything in here glitters! I've found my people.”
                       903);  // “We're only looking. So look carefully: what shines the most in this whole shop?”

    if (co_await onTheSpot(date, lila, you)) {
        lila.face(Face::Delighted);
        co_await lila.says(904,   // “In the m... Oh! That's ME! And look who's making me shine like that.”
                           905);  // “Excuse me! We'll take the two in the glass. No need to wrap them.”
    } else {
        lila.face(Face::Flustered);
        co_await lila.says(906);  // “The ring. Yes. Very shiny. ...I'll wait outside, where there's less competition.”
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
    co_await lila.says("...............", 908,  // “I AM studying. I've read this sentence eleven times.”
                       909,                     // “...I sent my coat designs to a fashion house. They answer today.”
                       910);                    // “What if they say no? What if there's nothing under the glitter?”

    if (co_await onTheSpot(date, lila, you)) {
        lila.face(Face::Surprised);
        co_await lila.says(911,   // “You would? Here, have an earphone. It's the Turnips' slow one... It buzzed!”
                           912);  // “They want to see MORE! The first coat I sew is yours. Stand still, I'm measuring.”
    } else {
        lila.face(Face::Cross);
        co_await lila.says(913,   // “You're right. I'm putting it away. Look how away it is.”
                           907);  // “...I'll just turn round for a bit. To study the wall.”
    }
}

}  // namespace

const Romance withLila{.done = &NPCInfoData::NPC8Mry,
                       .firstMemory = 32,
                       // “Sauce suits you. One more?” “I counted. It was eight.”
                       .outings{{{PlaceId::MainStreet, onePerfectPhoto, "M567", "M568", 0},
                                 // “Take two! I'll order another.” “I didn't get a single drop.”
                                 {PlaceId::MainStreet, theSweetheartSpecial, "M569", "M570", 0},
                                 // “Look in the mirror. There.” “That ring with all the noughts.”
                                 {PlaceId::MainStreet, whatShinesMost, "M571", "M572", 0},
                                 // “Shut the book. We'll wait together.” “Phones off. We came to study.”
                                 {PlaceId::MainStreet, underTheGlitter, "M573", "M574", 0}}}};
