/*
 * Finds the labels of a page by name and writes them, and words the line about what pets save of a
 * fee.
 */
#include "home/info/InfoPage.h"

#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/ui/Text.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Rewards.h"

Object& InfoPage::operator[](std::string_view name) const {
    // A name missing from the template ends in an exception with the page's path, not in a silent
    // gap.
    if (Object* part = page.find(name)) return *part;
    throw std::out_of_range(format("{0} has no {1}", page.path(), name));
}

void InfoPage::write(std::string_view name, std::string text) const { (*this)[name].get<Text>().set(std::move(text)); }

// The number is joined to the name: text_Need with 2 goes to text_Need2.
void InfoPage::write(std::string_view name, int number, std::string text) const {
    (*this)(name, number).get<Text>().set(std::move(text));
}

void showDiscount(Object& line, BonusKind kind, int name, int saving) {
    // Takes the pets' share of the bonus alone. The sum saved comes from the caller and isn't
    // derived from this percentage.
    const float percent = bonus(kind).from(BonusSource::Pet);
    line.setShown(percent > 0);
    const std::string discount =
        format("{0} ({1}%) -{2}", TextSetting::Txt_Buff_Lang.at(name), percent, moneyText(saving));
    line.get<Text>().set(format(T::W(1312), discount));  // “Included: {0}”
}
