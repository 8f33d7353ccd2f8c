#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "pets/BirdLooks.h"
#include "pets/BrideControll.h"
#include "pets/PanelMiniGame.h"
#include "pets/PetDummy.h"
#include "pets/PetEnhance.h"
#include "pets/Peticon.h"
#include "pets/shop/PetMall.h"
#include "pets/shop/PetOffers.h"
#include "pets/walking/BirdDummy.h"
#include "pets/walking/isDog_Action.h"
#include "phone/PhoneControll.h"

void registerPets(ControllCenter& hub) {
    templates().component<PetDummy>();
    templates().component<isDog_Action>();
    templates().component<BirdDummy>();
    hub.petEnhance = hub.manager<PetEnhance>();
    templates().component<Peticon>();
    templates().component<PetMall>();
    hub.PC_->apps.add(PhoneApp::PetShop, {"pets/shop", [&hub](Object& app) { hub.petMall = app.get<PetMall>(); }});
    addPetOffers(hub);
    hub._bride = hub.manager<BrideControll>();
    hub.Mini_ = hub.manager<PanelMiniGame>();
    addBirdChooser(*hub._getpanel);
}
