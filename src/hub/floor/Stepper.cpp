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
    b("Btn_EXPlus", &Stepper::Btn_EXPlus);
    b("Btn_EXPlusMAX", [this] { raise(10); });
    b("Btn_EXPlusMAXMAX", &Stepper::Btn_EXPlusMAXMAX);
    b("Btn_EXMinus", [this] { lower(quantity - 1); });
    b("Btn_EXMinusMAX", [this] { lower(quantity - 10); });
    b("Btn_EXMinusMAXMAX", [this] { lower(0); });
}

void Stepper::begin(Range next, int first) {
    range = std::move(next);
    Btn_MAXMAX->setShown(range.toMost);
    textOfLeast->set(wholeNumber(range.least));
    set(first);
}

void Stepper::Btn_EXPlus() {
    if (range.mostByOne && quantity >= *range.mostByOne) step(quantity, true);
    else raise(1);
}

void Stepper::Btn_EXPlusMAXMAX() { step(range.most, quantity >= range.most); }

void Stepper::raise(int by) {
    const int wanted = quantity + by;
    step(std::min(wanted, range.most), range.warnsAtMost ? wanted >= range.most : wanted > range.most);
}

void Stepper::lower(int to) {
    if (to >= 1 || !range.belowOne) return step(to);
    refuse(T::S(*range.belowOne));
    set(1);
}

void Stepper::step(int next, bool atLimit) {
    if (atLimit) refuse(T::S(3));
    else sfx(Sfx::Click);
    set(next);
}

void Stepper::set(int next) {
    quantity = std::max(next, range.least);
    Text_Quantity->set(wholeNumber(quantity) + range.unit);
    if (onChange) onChange(quantity);
}
