#include "home/bag/BagPreview.h"

#include "data/records/PetData.h"
#include "data/tables/Fish.h"
#include "data/tables/ItemLists.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/cells/ItemControll.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "life/Buffs.h"
#include "pets/OwnPets.h"
#include "ui/portraits/isMeState.h"

namespace {

// By panel: costumes, pets and items
const std::array<std::vector<int>, 3> tips{{
    {991, 992, 993, 994, 250, 255, 997},
    {996, 997, 248, 254, 423},
    {423, 575, 576, 988, 989, 990, 986, 987, 1005},
}};

std::string nameOf(BagTab tab, int uid) {
    if (tab == BagTab::Food) return foodName(uid);
    if (tab != BagTab::Fish) return TextSetting::Txt_Item_Lang.at(uid);
    return format("<color=#D97F0E><size=8>{0}</size></color>\n{1}", starsText(GetFishStar(uid)), T::Fish(uid));
}

std::string descriptionOf(BagTab tab, int uid) {
    const bool needsWords = contains(Ingredient_num, uid) || contains(Potion_num, uid) || contains(QuestItme_num, uid);
    return tab == BagTab::Items && needsWords ? TextSetting::Txt_Item_EX.at(uid) : "";
}

void showUnlessEmpty(Text& text, std::string words) {
    text.object().setShown(!words.empty());
    text.set(std::move(words));
}

}  // namespace

void BagPreview::bind(Binder& b) {
    b("_isMeInven", _isMeInven);
    b("_isItem", _isItem);
    b("Img_Nothing", Img_Nothing);
    b("Text_Name", Text_Name);
    b("Text_buff", Text_buff);
    b("Text_ex", Text_ex);
    b("text_tip", text_tip);
    b("Bar_PetLove", Bar_PetLove);
}

void BagPreview::show(Object& picture, std::string name, std::string description) {
    for (Object* one : {&_isMeInven->object(), &_isItem->object(), &*Img_Nothing}) one->hide();
    picture.show();  // anew, so that it forgets what it showed before
    text_tip->object().setShown(description.empty());
    showUnlessEmpty(*Text_Name, std::move(name));
    showUnlessEmpty(*Text_ex, std::move(description));
    Text_buff->object().hide();
    Bar_PetLove->object().hide();
}

void BagPreview::showPlayer(const Look& look) {
    _isMeInven->wear(look);
    show(_isMeInven->object());
}

void BagPreview::showPet(const PetData& pet) {
    constexpr float mostLove = 1000;
    const char* gender = pet.Gender == 0 ? " <color=#2F7FB8>♂</color>" : " <color=#C9503F>♀</color>";
    _isItem->ItemSetting(petOnShow(pet));
    show(_isItem->object(), format("{0}{1}\n<color=#FF7CAD>♥</color>{2:n0}", asName(pet.Name), gender, pet.Love),
         isAtPetCentre(pet.Code) ? T::S(1147) : "");  // “This pet is at the pet centre right now.”
    showUnlessEmpty(*Text_buff, Buffs::BuffText(pet.Num, pet.Rank, Buffs::Plain));
    Bar_PetLove->part = std::min(pet.Love / mostLove, 1.f);
    Bar_PetLove->object().show();
}

void BagPreview::showPetWearing(const PetData& pet, int accessory) {
    CellLook look = petOnShow(pet);
    look.pet->accessory = accessory;
    _isItem->ItemSetting(look);
    show(_isItem->object(), asName(pet.Name));
}

void BagPreview::showThing(BagTab tab, const BagEntry& entry) {
    CellLook look = bagCell(tab, entry);
    look.mark.reset();
    _isItem->ItemSetting(look);
    if (costumeKindOf(tab)) show(_isItem->object());
    else show(_isItem->object(), nameOf(tab, entry.uid), descriptionOf(tab, entry.uid));
}

void BagPreview::showNothing(std::string_view icon) {
    Img_Nothing->get<Image>().show(icon);
    show(*Img_Nothing);
}

void BagPreview::Tip_Setting(int panel) {
    text_tip->set(fill(T::S2(1302), {{"tip", T::S(dice().oneOf(tips.at(panel)))}}));  // “Tip: {tip}”
}
