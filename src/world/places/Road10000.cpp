/*
 * Keeps Main Street going. When created, it links the cars so that one sets off the next; each
 * time it is shown, it closes the shop interiors, sets pets and townspeople by the saved state,
 * drops litter if that is still due, and starts the traffic. Only the first group of cars is
 * started by the clock, and the other two follow through the links.
 */
#include "world/places/Road10000.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/world/Sprite.h"
#include "farm/pickups/Finds.h"
#include "hub/ControllCenter.h"
#include "npc/EmtyNPC.h"
#include "pets/walking/PetDummy.h"
#include "phone/PhoneControll.h"
#include "university/Subjects.h"
#include "world/scenery/CarMove.h"
#include "world/travel/Place.h"

void Road10000::bind(Binder& b) {
    b("Inside_CVS", Inside_CVS);
    b("Inside_Gym", Inside_Gym);
    b("Inside_studycafe", Inside_studycafe);
    b("Inside_Jewely", Inside_Jewely);
    b("Inside_Acade", Inside_Acade);
    b("Inside_petcenter", Inside_petcenter);
    b("Inside_fastfood", Inside_fastfood);
    b("Inside_cafe", Inside_cafe);
    b("Img_book", Img_book);
    b("Img_drink", Img_drink);
    b("BorderLine_lo", BorderLine_lo);
    b("NPC_no_CSV", NPC_no_CSV);
    b("NPC_no_Petcenter", NPC_no_Petcenter);
    b("NPC_nomal", NPC_nomal);
    b("NPC_Acadenomal", NPC_Acadenomal);
    b("pet_Tux", pet_Tux);
    b("pet_petcenter", pet_petcenter);
    b("group1Cars", group1Cars);
    b("group2Cars", group2Cars);
    b("group3Cars", group3Cars);
}

// Each car that is out of sight sends the next one of its lane.
void Road10000::created() {
    constexpr int cat = 21;
    pet_Tux->PetFirstSetting(cat);
    // Cars with the same index form a lane: group1Cars[0] sends group2Cars[0], which sends
    // group3Cars[0]. If one group is longer, its extra cars send nobody. The next car is captured
    // by value, as the callback runs long after this loop.
    const auto connect = [](const std::vector<Ref<CarMove>>& from, const std::vector<Ref<CarMove>>& to) {
        for (std::size_t i = 0; i < std::min(from.size(), to.size()); ++i)
            from[i]->onReachedTrigger = [next = to[i]] { next->StartMoving(); };
    };
    connect(group1Cars, group2Cars);
    connect(group2Cars, group3Cars);
}

void Road10000::shown() {
    constexpr std::size_t tux = 2;
    closeRooms();
    NPC_Acadenomal.at(1)->MaskSkinSetting(Face::Beaming);
    BorderLine_lo->setShown(hub().PC_->ReviewQuestCheck);
    pet_Tux->object().setShown(!saved().Questdata.QpetEat.at(tux));
    PetCenter_PetSetting();
    for (const auto* group : {&NPC_nomal, &NPC_Acadenomal})
        for (auto& one : *group) one->InstNPCQuestCheck();
    SpawnTrash();
    start(startCars());
}

void Road10000::closeRooms() {
    // Goes by the name, so a new interior is closed too if it is a direct child whose name starts
    // with Inside_.
    for (auto& child : object().children())
        if (child->name.starts_with("Inside_")) child->hide();
    Img_book->object().hide();
}

Routine Road10000::startCars() {
    for (auto& car : group1Cars) {
        // The waits add up: the first car leaves after 1 to 6 seconds, the second 2 to 12 seconds
        // after the start.
        co_await seconds(dice().real(1, 6));
        car->StartMoving();
    }
}

// A pet that is boarded may be anywhere in town.
void Road10000::PetCenter_PetSetting() {
    const std::string& code = saved().StatData.PetCenterPet.at(0);
    // A code that is not in the list gives null, and the pet's figure is then hidden instead of
    // placed.
    const PetData* pet = PetList::PetDataDic.find(code);
    pet_petcenter->object().setShown(pet != nullptr);
    if (!pet) return;
    const auto places = object().get<Place>().spots("PetcenterPetPos");
    pet_petcenter->object().setWorldPosition(places[dice().below(static_cast<int>(places.size()))]);
    pet_petcenter->PetFirstSetting(pet->Num);
}

// Once a week
void Road10000::SpawnTrash() {
    constexpr std::size_t most = 10;
    // Sets the flag and reads its old value in one step: false lets this visit go on, and later
    // visits return here until the flag is cleared.
    if (std::exchange(saved().Questdata.TrashCheck, true)) return;
    save(saved().Questdata);
    auto places = object().get<Place>().spots("TrashPos");
    dice().shuffle(places);
    // Shuffling first makes it chance which spots are cut: 14 spots leave 10, while 6 all stay, as
    // the minimum keeps resize from adding empty ones.
    places.resize(std::min(places.size(), most));
    for (Vec2 place : places) dropLitter(object(), place);
}

void Road10000::MeToolSetting(Sprite& picture) {
    picture.show("ItemSprite", bestStudyTool());
    picture.object().show();
}
