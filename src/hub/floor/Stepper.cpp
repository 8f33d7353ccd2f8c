/*
 * Keeps a quantity between a least and a most while buttons raise and lower it. begin() sets the
 * range and has to come first. Taps then go through raise() or lower() to step(), which clicks or
 * refuses, and end in set(), which stores, shows and reports the number.
 */
#include "hub/floor/Stepper.h"

#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"

void Stepper::bind(Binder& b) {
    b("Text_Quantity", Text_Quantity);
    b("Btn_MAXMAX", Btn_MAXMAX);
    b("Btn_EXMinusMAXMAX/text", textOfLeast);
    b("Btn_EXPlusMAXMAX/text", textOfMost);
    b("Btn_EXPlus", &Stepper::Btn_EXPlus);
    b("Btn_EXPlusMAX", [this] { raise(10); });
    b("Btn_EXPlusMAXMAX", [this] { raise(range.outer); });
    b("Btn_EXMinus", [this] { lower(quantity - 1); });
    b("Btn_EXMinusMAX", [this] { lower(quantity - 10); });
    b("Btn_EXMinusMAXMAX", [this] { lower(quantity - range.outer); });
}

// The range has to be in place before set(), which reads its least and unit. onChange already
// hears the first quantity here.
void Stepper::begin(Range next, int first) {
    range = std::move(next);
    Btn_MAXMAX->setShown(range.outer > 0);
    textOfLeast->set(range.outer == all ? T::W(1030) : "−" + wholeNumber(range.outer));  // “MIN”
    textOfMost->set(range.outer == all ? T::W(1031) : "+" + wholeNumber(range.outer));   // “MAX”
    set(first);
}

void Stepper::Btn_EXPlus() {
    if (range.mostByOne && quantity >= *range.mostByOne) step(quantity, true);
    else raise(1);
}

// Compares with the room that is left, as quantity + by would overflow when by is all. With 5 of
// 12, +10 finds room for 7 and lands on 12.
void Stepper::raise(int by) { step(by < range.most - quantity ? quantity + by : range.most, warnsOf(by)); }

// All that there are is never too much.
bool Stepper::warnsOf(int by) const {
    const int room = range.most - quantity;
    if (by > range.loudest) return false;
    // With 2 of 12 the room is 10: +10 warns here and under Reached, but not under Passed.
    if (range.warns == Warns::Leapt) return by > 1 ? by >= room : by > room;
    if (by == all || range.warns == Warns::Stuck) return room <= 0;
    return range.warns == Warns::Reached ? by >= room : by > room;
}

void Stepper::lower(int to) {
    if (to >= 1 || !range.belowOne) return step(to);
    refuse(T::S(*range.belowOne));
    set(1);
}

void Stepper::step(int next, bool atLimit) {
    if (atLimit) refuse(range.limit.empty() ? T::S(3) : range.limit);  // “That's the limit!”
    else sfx(Sfx::Click);
    set(next);
}

// Only the lower end is enforced here; raise() minds the upper one.
void Stepper::set(int next) {
    quantity = std::max(next, range.least);
    Text_Quantity->set(wholeNumber(quantity) + range.unit);
    if (onChange) onChange(quantity);
}
