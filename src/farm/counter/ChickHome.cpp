/*
 * Shows how far the tree house has grown and lets the player put wood into it. The button builds
 * first, then announces the result and calls farmChanged, so the counter and the farm catch up.
 * What the card shows is read from the save and the bag on each fill; it keeps no progress of its
 * own.
 */
#include "farm/counter/ChickHome.h"

#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "farm/Livestock.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"

namespace {

void Btn_FarmChickHomeTree() {
    sfx(Sfx::Click);
    if (itemCount(Item::Wood) < 1) return refuse(T::S2(81));  // “You have no wood. Some trees on the farm fall if...”
    buildChickHome();
    // This is asked after building, so the tap that completes the house already gets the finished
    // message.
    toast(T::S2(chickHomeFinished() ? 2003 : 2002));  // “The tree house is finished!” “The tree house grows!”
    farmChanged();
}

}  // namespace

void ChickHome::bind(Binder& b) {
    b("Obj_ChickUI", Obj_ChickUI);
    b("Picture", picture);
    b("text_chickhomeTitle", text_chickhomeTitle);
    b("text_wood", text_wood);
    b("text_chickTreeEx", text_chickTreeEx);
    b("img_chickhomeTree", img_chickhomeTree);
    b("Btn_FarmChickHomeTree", Btn_FarmChickHomeTree);
}

void ChickHome::fill() {
    const FurnitureData& home = saved().FurData;
    // The leading :: is needed, because inside this class a plain fill means the method and hides
    // the text helper.
    const std::string wood = ::fill(T::W(668), {{"item", TextSetting::Txt_Item_Lang.at(Item::Wood)}});  // “Your {item}”
    Obj_ChickUI[0]->setShown(!chickHomeFinished());
    Obj_ChickUI[1]->setShown(chickHomeFinished());
    // Pictures are numbered from 1 while steps count from 0. With two steps, step 0 shows picture
    // 1 and step 2 shows picture 3, and the cap keeps higher values there too.
    picture->show(format("farm/tree-house-{0}", std::min(home.chickhomeStep, chickHomeSteps) + 1));
    // “Building: stage {0} of {1}”
    text_chickhomeTitle->set(format(T::W(2013), home.chickhomeStep + 1, chickHomeSteps));
    text_wood->set(labelled(wood, format("{0:n0}", itemCount(Item::Wood))));
    text_chickTreeEx->set(format("{0:n0} / {1:n0}", home.TreeEx, woodForAStep));
    // The cast gives a fraction: 25 of 100 wood would fill 0.25 of the bar.
    img_chickhomeTree->part = std::clamp(static_cast<float>(home.TreeEx) / woodForAStep, 0.f, 1.f);
}
