#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "pets/BirdLooks.h"
#include "pets/BrideControll.h"
#include "pets/PanelMiniGame.h"
#include "pets/PetDummy.h"
#include "pets/PetEnhance.h"
#include "pets/PetMall.h"
#include "pets/walking/BirdDummy.h"
#include "pets/walking/isDog_Action.h"

void registerPets(ControllCenter& hub) {
    templates().component<PetDummy>();
    templates().component<isDog_Action>();
    templates().component<BirdDummy>();
    hub.petEnhance = hub.manager<PetEnhance>();
    hub.petMall = hub.manager<PetMall>();
    hub._bride = hub.manager<BrideControll>();
    hub.Mini_ = hub.manager<PanelMiniGame>();
    addBirdChooser(*hub._getpanel);
}
