/*
 * Offers a set of new looks for each half of certain months, with a cycling preview and a draw
 * paid in tickets. newLooksOn finds the set by date, and shown keeps it for the preview and the
 * draw, so both rely on shown having found one. The tickets are counted in the save.
 */
#include "quests/events/NewHairEvent.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "quests/events/EventParts.h"
#include "quests/events/PrizeDraw.h"

namespace {

using enum CostumeKind;

// The outer month and half say when a set is on, the inner numbers what its title says. They may
// differ: the second half of May already shows the first set of June.
const struct {
    unsigned month, half;
    NewHairEventData set;
} NewHairData[]{
    {5, 2, {6, 1, Hair, {252, 253, 254, 255, 256}}},
    {6, 1, {6, 1, Hair, {252, 253, 254, 255, 256}}},
    {6, 2, {6, 2, Hair, {257, 258, 259, 260, 261}}},
    {7, 1, {7, 1, Accessory, {183, 184, 185, 186}}},
    {7, 2, {7, 2, Accessory, {188, 196, 197, 198, 199, 200}}},
    {8, 1, {8, 1, Hair, {262, 263, 264, 265, 266}}},
    {8, 2, {8, 2, Accessory, {201, 202, 203, 204, 205}}},
    {9, 1, {9, 1, Hair, {267, 268, 269, 270, 271}}},
    {9, 2, {9, 2, Accessory, {206, 207, 208, 209, 210, 211, 212}}},
    {10, 1, {10, 1, Hair, {272, 273, 274, 275, 276, 277}}},
    {10, 2, {10, 2, Hair, {278, 279, 280, 284, 285}}},
    {11, 1, {11, 1, Hair, {281, 282, 283, 286, 287}}},
    {11, 2, {11, 1, Hair, {288, 289, 290, 291, 292}}},
};

// The 14th still belongs to the first half, the 15th to the second.
constexpr unsigned secondHalf = 15;

unsigned GetWeekGroup(EventSchedule::Date date) { return static_cast<unsigned>(date.day()) < secondHalf ? 1 : 2; }

}  // namespace

// The pointer leads into the constant table, so it stays valid and needs no freeing; null means
// that no set is on.
const NewHairEventData* newLooksOn(EventSchedule::Date date) {
    for (const auto& [month, half, set] : NewHairData)
        if (month == static_cast<unsigned>(date.month()) && half == GetWeekGroup(date)) return &set;
    return nullptr;
}

std::string GetEventPeriodText(EventSchedule::Date date) {
    const bool first = GetWeekGroup(date) == 1;
    // The calendar works out the month's last day, leap years included. 20 July gives “07/15 ~
    // 07/31”, 3 June “06/01 ~ 06/14”.
    const auto lastDay = static_cast<unsigned>((date.year() / date.month() / std::chrono::last).day());
    return format("{0:D2}/{1:D2} ~ {0:D2}/{2:D2}", static_cast<unsigned>(date.month()), first ? 1 : secondHalf,
                  first ? secondHalf - 1 : lastDay);
}

void NewHairEvent::bind(Binder& b) {
    b("text_Title", text_Title);
    b("text_ex", text_ex);
    b("text_DrawEx", text_DrawEx);
    b("Img_HairPreview", Img_HairPreview);
    b("Btn_NewGetHair", &NewHairEvent::Btn_NewGetHair);
}

void NewHairEvent::shown() {
    set = newLooksOn(realDate());
    // Leaves before set is used, so neither texts nor preview run without one.
    if (!set) return object().hide();
    text_Title->set(format("{0}{1}{2}", TextSetting::GetMonth(set->Month), T::S2(134), set->Group));  // “: NEW COSTUME”
    text_ex->set(format("{0}\n{1}\n{2}", T::S2(46),  // “Brand-new looks, for two weeks only!”
                        T::S2(47),                   // “Pay your rent and get a draw ticket every month.”
                        GetEventPeriodText(realDate())));
    DrawEXSetting();
    start(CycleHairImage());
}

Routine NewHairEvent::CycleHairImage() {
    constexpr double cycleInterval = 1.2;
    while (true)
        for (int uid : set->HairIDs) {
            Img_HairPreview->show(costumes(set->Type).front, uid);
            co_await seconds(cycleInterval);
        }
}

// “Draws left: {0}”
void NewHairEvent::DrawEXSetting() { text_DrawEx->set(format(T::W(1920), saved().Characterdata.HairDrowEx)); }

void NewHairEvent::Btn_NewGetHair() {
    if (saved().Characterdata.HairDrowEx < 1) return refuseEmptyDraw();
    // The ticket is gone before the draw, so a blank costs one too.
    --change(saved().Characterdata).HairDrowEx;
    DrawEXSetting();
    // One roll on a single band of 500 in a thousand: half the tickets win, and the look is then
    // picked from the set. The band only views the ids, which the constant table keeps alive.
    give(drawOneByOne({{500, {costumes(set->Type).reward}, set->HairIDs}}, 1));
}
