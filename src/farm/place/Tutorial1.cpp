/*
 * Sets out one map as field or as yard and brings its figures into line with the save.
 * FarmSetting() and YardSetting() both begin with layOut(), which switches the fixed parts; the
 * field is then filled with plots, helpers and animals. The setters can be run again whenever the
 * save has changed: plots, helpers and remaining animals are reused, while produce is laid anew.
 * Animals, produce and helpers are created under ObjFarm, which layOut() hides for the yard.
 */
#include "farm/place/Tutorial1.h"

#include "creatures/CretureMotion.h"
#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "farm/Crops.h"
#include "farm/Livestock.h"
#include "farm/pickups/Finds.h"
#include "farm/place/AutoAction.h"
#include "farm/place/AutoAction_Fish.h"
#include "farm/place/EggHarvest.h"
#include "farm/place/FarmObj.h"
#include "farm/place/FieldLesson.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "pets/walking/PetDummy.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

// Gives null both before the farm has been made and while it is hidden, so callers need just one
// check.
Tutorial1* Tutorial1::here() {
    Tutorial1* farm = hub().MM->_ChickenFarm.get();
    return farm && farm->object().shown() ? farm : nullptr;
}

void Tutorial1::bind(Binder& b) {
    b("Obj_Chicken", Obj_Chicken);
    b("_bird", _bird);
    b("Objchcikhouse", Objchcikhouse);
    b("ObjFarm", ObjFarm);
    b("TrsFarmObj", TrsFarmObj);
    b("Borderline0", Borderline0);
    b("Borderline1", Borderline1);
    b("Dog0", Dog0);
    b("Dog1", Dog1);
    b("pet_Tux", pet_Tux);
    b("Obj_ChcikHomeTreeStep", Obj_ChcikHomeTreeStep);
    b("Obj_fish", Obj_fish);
    eggs = object().add("Eggs").add<EggHarvest>();
    lesson = object().add("Lesson").add<FieldLesson>();
}

void Tutorial1::layOut(bool asField) {
    for (const auto& ofField : {ObjFarm, Borderline1}) ofField->setShown(asField);
    // Dog1 is left to the callers: the field hides it, and in the yard it depends on
    // hasSecondDog().
    for (const auto& ofYard : {Objchcikhouse, Borderline0, Dog0}) ofYard->setShown(!asField);
    for (const auto& hen : Obj_Chicken) hen->object().setShown(!asField);
    _bird->hide();
    ChickTreeHomeSetting();
}

void Tutorial1::FarmSetting() {
    constexpr int farmCat = 3;  // among the strays
    layOut(true);
    Dog1->hide();
    // The cat is here only as long as its entry in QpetEat is false.
    pet_Tux->object().setShown(!saved().Questdata.QpetEat.at(farmCat));
    FarmObjSetting();
    Set_Alpaca();
    Set_Animal();
}

void Tutorial1::YardSetting() {
    layOut(false);
    Dog1->setShown(hasSecondDog());
}

bool Tutorial1::hasSecondDog() {
    constexpr int aboutTheDog = 2;
    const MessageData* mum = MessageList::MessageDataDic.find(Friend::Mum);
    return mum && mum->Quest.at(aboutTheDog);
}

// Plots are created when they are missing and hidden when they are too many, never destroyed. With
// two plots there and five owned, numbers 2 to 4 are added.
void Tutorial1::FarmObjSetting() {
    constexpr int inARow = 4;
    // Until the lesson has begun, whatever the save holds about plots is emptied, so owned becomes
    // 0 below and no plot shows.
    if (!FieldLesson::begun()) {
        change(saved().Characterdata).FarmEx = 0;
        change(saved().StatData).FramKind.clear();
        saved().StatData.FramGrow.clear();
    }
    const auto& plots = TrsFarmObj->children();
    const int owned = std::min(static_cast<int>(saved().StatData.FramGrow.size()), mostPlots);
    for (int next = static_cast<int>(plots.size()); next < owned; ++next) {
        Object& plot = templates().create("farm/plot", *TrsFarmObj);
        plot.name = "Plot" + std::to_string(next);
        // The minus sign makes the rows grow to the left and downwards. Number 5 comes from column
        // 1, row 1.
        plot.setPosition(-Cell{next % inARow, next / inARow}.middle());
    }
    for (int number = 0; number < std::ssize(plots); ++number) {
        if (number < owned) plots[number]->get<FarmObj>().FarmFirstSetting(number);
        plots[number]->setShown(number < owned);
    }
}

// An animal that stays keeps its figure, and its place.
void Tutorial1::Set_Animal() {
    // The old list is emptied into leaving. Each figure whose uid is still in the save moves back
    // into animals, in the order of the save, and what remains in leaving at the end is destroyed.
    std::vector<Ref<AutoAction>> leaving = std::exchange(animals, {});
    for (int uid : saved().Characterdata.AnimalFarm) {
        if (!contains(LivestackList, uid)) continue;
        const auto stays = std::ranges::find(leaving, uid, [](const auto& animal) { return animal->UID; });
        animals.push_back(stays == leaving.end() ? Ref(bringAnimal(uid)) : *stays);
        // Taken out at once, so that a uid saved twice cannot claim the same figure twice. The Ref
        // has to be copied first, as erase() ends the iterator.
        if (stays != leaving.end()) leaving.erase(stays);
    }
    for (const auto& animal : leaving) animal->object().destroy();
    Set_AnimalIngredient();
}

AutoAction& Tutorial1::bringAnimal(int uid) {
    Object& figure = templates().create("farm/animal", *ObjFarm);
    figure.setWorldPosition(dice().oneOf(object().get<Place>().spots("AnimalVec")));
    figure.get<AutoAction>().SetAnimalUID(uid);
    figure.show();
    return figure.get<AutoAction>();
}

// Slots move up when an animal leaves, so all is laid out anew.
void Tutorial1::Set_AnimalIngredient() {
    for (const auto& find : std::exchange(produce, {}))
        if (find) find->destroy();
    // The spots are shuffled and then used in turn. With five spots, slot 7 shares the one of slot
    // 2. The place must have at least one spot once any slot has produce.
    auto spots = object().get<Place>().spots("AnimalIngredientPos");
    dice().shuffle(spots);
    for (int slot = 0; slot < std::ssize(saved().Characterdata.AnimalFarm); ++slot)
        if (hasProduce(slot)) produce.emplace_back(layProduce(*ObjFarm, spots[slot % spots.size()], slot));
}

void Tutorial1::Set_Alpaca() {
    constexpr int basket = 1, bundleOfWood = 4, sack = 5;  // of MapSprite
    for (const FarmHelper slot : {AtThePlots, InTheYard}) {
        Ref<CretureMotion>& helper = helpers[slot];
        const int creature = saved().ClubData.FarmAlpaca[slot];
        if (helper && creature == noHelper) helper->object().hide();
        if (creature == noHelper) continue;
        // A helper's figure is made the first time its slot is filled and serves later creatures
        // too; an emptied slot only hides it.
        if (!helper) {
            Object& figure = templates().create("creatures/isCreature", *ObjFarm);
            figure.name = "FarmAlpaca_" + std::to_string(slot);
            figure.setWorldPosition(object().get<Place>().spots("AnimalVec").at(slot));
            helper = figure.get<CretureMotion>();
        }
        helper->UID = creature;
        helper->object().show();
        helper->FirstSetting();
        // The helper at the plots has a basket. The one in the yard brings wood until the hens'
        // house is finished, and a sack from then on.
        helper->carry(slot == AtThePlots ? basket : chickHomeFinished() ? sack : bundleOfWood);
    }
}

void Tutorial1::FishPondSetting() {
    const std::vector<int>& pond = saved().Characterdata.Fish_pond;
    // Goes by the figures, not by the save: figures past the end of Fish_pond are hidden, and
    // saved fish beyond the last figure are not shown.
    for (std::size_t slot = 0; slot < Obj_fish.size(); ++slot) {
        if (slot < pond.size()) Obj_fish[slot]->ImageSetting(pond[slot]);
        Obj_fish[slot]->object().setShown(slot < pond.size());
    }
}

void Tutorial1::ChickTreeHomeSetting() {
    // Stages add up: with chickhomeStep at 2, stages 0, 1 and 2 are shown together.
    for (int step = 0; const auto& stage : Obj_ChcikHomeTreeStep)
        stage->setShown(step++ <= saved().FurData.chickhomeStep);
}
