/*
 * Fills the home page of the info window: the house with its rent, and a list of the furniture
 * offered at that house level. HouseInfoSetting writes the fixed labels and gives the list a
 * callback, which has InfoFurFirstSetting fill one cell per kind.
 */
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/ui/Image.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "home/furniture/Furniture.h"
#include "home/info/InfoPage.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Rewards.h"
#include "life/Fees.h"

namespace {

std::string furnitureTitle(int kind) {
    constexpr std::array<int, 3> onlyPretty{Furniture::RoommatesLamp, Furniture::RoommatesRug,
                                            Furniture::LivingRoomRug};
    // Ranks count from 0 and stars from 1: rank 2 with a gain of 5 reads ★3 (+5). The kinds in
    // onlyPretty end after the stars.
    std::string title = format("{0}\n★{1}", furnitureName(kind), furnitureRank(kind) + 1);
    if (!contains(onlyPretty, kind)) title += format(" <color=#D97F0E>(+{0})</color>", furnitureGain(kind));
    return title;
}

// Sets the sign for the highest rank and the look both on and off, so a cell that is filled again
// for another kind keeps neither from the last one.
void InfoFurFirstSetting(Object& object, int kind) {
    const InfoPage cell(object);
    cell["_Img"].get<Image>().show(furniturePictures(kind), furnitureRank(kind));
    cell["_iconImg"].get<Image>().show("IconSprite", furnitureIcon(kind));
    cell.write("text_title", furnitureTitle(kind));
    cell["text_Max"].setShown(furnitureAtCap(kind));
    object.get<Box>().wear("complete", furnitureAtCap(kind));
}

}  // namespace

void HouseInfoSetting(const InfoPage& page) {
    const int house = saved().FurData.HouseLV;
    const Fee rent = HouseFee();

    page["Img_House"].get<Image>().show("RealESprite", house);
    page.write("text_realE2", format("LV.{0} {1}", house + 1, TextSetting::Txt_House_Name.at(house)));
    page.write("text_Fee2", moneyText(rent.due()) + rentRemark());
    showDiscount(page["text_MinusFee"], BonusKind::Rent, 1, rent.discount);

    const std::span<const int> kinds = furnitureOffered(house);
    page["scroller"].get<ScrollView>().scrollTo(0);
    // The lambda copies the span, not the numbers behind it, so the array that furnitureOffered
    // points to must live as long as the list may call back.
    page["scroller"].get<List>().show(static_cast<int>(kinds.size()),
                                      [kinds](Object& cell, int index) { InfoFurFirstSetting(cell, kinds[index]); });
}
