#pragma once

#include <string>
#include <string_view>

#include "engine/scene/Object.h"

// A page of the info window is some dozens of labels that are written once and never read: they go by their names.
class InfoPage {
   public:
    explicit InfoPage(Object& page) : page(page) {}

    Object& operator[](std::string_view name) const;  // throws when the template hasn't it
    Object& operator()(std::string_view name, int number) const {
        return (*this)[std::string(name) + std::to_string(number)];
    }

    void write(std::string_view name, std::string text) const;
    void write(std::string_view name, int number, std::string text) const;

   private:
    Object& page;
};

void HouseInfoSetting(const InfoPage& page);
void UniverInfoSetting(const InfoPage& page);
void MeInfoSetting(const InfoPage& page);
void showNeeds(const InfoPage& page);  // parts of the last one
void showPotions(const InfoPage& page);

// What the pets at home save of a fee, by the number of that bonus's name. The line is hidden when there are none.
enum class BonusKind;
void showDiscount(Object& line, BonusKind kind, int name, int saving);
