/*
 * Hooks the pet features into the hub: component types for the templates, popups, back key states,
 * answers to notices, a kind of purchase and two counters. Most entries are callbacks that run
 * later and reach their window through a reference in the hub. That reference is filled by keptIn
 * when the popup makes its window, so a callback relies on its window having been made by then.
 */
#include "data/texts/T.h"
#include "economy/counters/SanginControll.h"
#include "economy/purchases/PurchaseDialog.h"
#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "hub/floor/OpenWindow.h"
#include "npc/TownLooks.h"
#include "pets/BirdLooks.h"
#include "pets/PetPlace.h"
#include "pets/Peticon.h"
#include "pets/breeding/BrideControll.h"
#include "pets/centre/Breeder.h"
#include "pets/centre/PetCentre.h"
#include "pets/contest/ContestRanking.h"
#include "pets/contest/PanelMiniGame.h"
#include "pets/contest/RiverStone.h"
#include "pets/contest/RiverStoneGameManager.h"
#include "pets/raising/PetEnhance.h"
#include "pets/raising/PresetControll.h"
#include "pets/shop/PetMall.h"
#include "pets/shop/PetOffers.h"
#include "pets/walking/BirdDummy.h"
#include "pets/walking/PetDummy.h"
#include "pets/walking/isDog_Action.h"
#include "phone/PhoneControll.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/dialogs/TrsBG.h"

namespace {

// Gives a callback that finds the Window component on a newly made object and stores it in the
// given reference. The reference itself is captured, not copied, so it must live as long as the
// entry that holds the callback.
template <class Window>
auto keptIn(Ref<Window>& reference) {
    return [&reference](Object& made) { reference = made.get<Window>(); };
}

void addWindows(ControllCenter& hub) {
    hub.PC_->apps.add(PhoneApp::PetShop, {"pets/shop"});

    auto& panels = hub._trsBG->panels;
    panels.add(Popup::PetEnhancement, {"pets/enhance", keptIn(hub.petEnhance)});
    panels.add(Popup::PetPresets, {"pets/presets", keptIn(hub._preset)});
    panels.add(Popup::Breeding, {"pets/breeding", keptIn(hub._bride)});
    panels.add(Popup::PetContest, {"pets/contest", keptIn(hub.Mini_)});

    auto& backKey = hub.backKey->states;
    // The hub is captured rather than the window, since petEnhance may still be empty now and is
    // read only when the key is used.
    backKey.add(BackKey::PetEnhancement, [&hub] { hub.petEnhance->Btn_exit(); });
    backKey.add(BackKey::PetPresets, [&hub] { hub._preset->Btn_Exit(); });
    backKey.add(BackKey::Breeding, [&hub] { hub._bride->Btn_Exit(); });
    backKey.add(BackKey::PetContest, [&hub] { hub.Mini_->back(); });

    // Btn_UI0_Ok raises this notice and stops there; the exchange itself happens only through this
    // answer, with the pets picked at that moment.
    hub.notice->codes.add(Notice::EnhancePet, {.ok = [&hub] { hub.petEnhance->GoEnhance(); }});
    hub.notice->codes.add(Notice::Breed, {.ok = [&hub] { hub._bride->askForPrice(); }});
    hub.purchase->kinds.add(PurchaseKind::Breeding, {[&hub](const Order&) { return hub._bride->Btn_Ok2(); }});
}

void addCounters(ControllCenter& hub) {
    // Both counters get the same two tabs, so each can be reached from the other. The words 462
    // and 576 are also their titles below.
    const std::vector<Counter::Tab> tabs{{CounterKind::PetCentre, 462, aPetIsBack},
                                         {CounterKind::Breeding, 576, anEggIsDue}};
    hub._sangin->kinds.add(CounterKind::PetCentre,
                           {.title = 462,
                            .clerk = Counter::Keeper{Shopkeeper::PetCentre},
                            .talk = [] { return T::S(849) + "\n\n" + T::S(1160); },  // “Welcome! Leave your pet...”
                            .page = "pets/centre",
                            .fill = [](Object& page) { page.get<PetCentre>().PetCenterFirstSetting(); },
                            .tabs = tabs,
                            .left = BrideOTLCheck,
                            .place = 447});
    hub._sangin->kinds.add(CounterKind::Breeding, {.title = 576,
                                                   .clerk = Counter::Keeper{Shopkeeper::Breeder},
                                                   .talk = [] { return T::S(1166); },  // “Big show or baby news?...”
                                                   .page = "pets/breeder",
                                                   .fill = [](Object& page) { page.get<Breeder>().PetBrideSetting(); },
                                                   .tabs = tabs,
                                                   .left = BrideOTLCheck,
                                                   .place = 575});
}

}  // namespace

// The hub's phone, panels, dialogs and counters must be in place before this call, as they are
// dereferenced at once. The windows themselves may still be missing.
void registerPets(ControllCenter& hub) {
    templates().component<PetDummy, isDog_Action, BirdDummy>();
    templates().component<Peticon, PetPlace, PetMall, PetEnhance, PresetControll, BrideControll, PetCentre, Breeder>();
    templates().component<PanelMiniGame, ContestRanking, RiverStoneGameManager, RiverStone>();
    addWindows(hub);
    addCounters(hub);
    addPetOffers(hub);
    addPetCentre(hub);
    addContestChooser(*hub._getpanel);
    addBirdChooser(*hub._getpanel);
}
