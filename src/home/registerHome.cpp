/*
 * Registers the components, tags, purchases and managers of the home with the engine and the hub.
 * The hub's phone, purchase dialog, panels and back key must exist by then, because the functions
 * called here add to them.
 */
#include "engine/scene/Templates.h"
#include "engine/world/WorldTags.h"
#include "home/GridControll.h"
#include "home/HomePets.h"
#include "home/PlayerOutfit.h"
#include "home/RoomControll.h"
#include "home/RoomGuests.h"
#include "home/bag/registerBag.h"
#include "home/furniture/FurShopControll.h"
#include "home/furniture/GemTree.h"
#include "home/furniture/PetBowl.h"
#include "home/furniture/RealE.h"
#include "home/info/InfoControll.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"

void registerHome(ControllCenter& hub) {
    templates().component<RoomControll>();
    templates().tags.add("furniture", [](Object& object, const Element& element) {
        // The object gets its place before the grid component is added and configured from the
        // same element.
        place(object, element);
        object.add<GridControll>().configure(element);
    });
    templates().component<GemTree>();
    registerFurnitureShop(hub);
    registerRealEstate(hub);
    registerPetBowl(hub);

    hub.outfit = hub.manager<PlayerOutfit>();
    hub.pets = hub.manager<HomePets>();
    registerBag(hub);
    registerInfo(hub);
    hub.guests = hub.manager<RoomGuests>();
}
