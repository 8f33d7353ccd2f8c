#include "Sights.h"

#include <fmt/format.h>

#include "data/save/DataManager.h"
#include "economy/counters/SanginControll.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Button.h"
#include "hub/ControllCenter.h"
#include "jobs/AlbaControll.h"
#include "phone/PhoneControll.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/dialogs/TrsBG.h"
#include "university/classes/ClassControll.h"
#include "world/places/GateVisitors.h"
#include "world/travel/MapManager.h"

namespace {

using Sights = std::vector<Sight>;

void add(Sights& sights, const char* name, int number, void (*open)(int)) {
    sights.push_back({Sight::Place, fmt::format("{} {}", name, number), [=] { open(number); }});
}

void addWays(Sights& sights, PlaceId first, PlaceId last) {
    for (int number = static_cast<int>(first); number <= static_cast<int>(last); ++number)
        add(sights, "place", number, [](int id) { travelTo(PlaceId{id}); });
}

void moveIn(int house) { hub().MM->replaceHome(change(saved().FurData).HouseLV = house); }
void work(int job) { hub().Alba_->FastAlbaSetting({.job = job, .hours = 8, .pay = 1}); }
void attend(int subject) { hub().Class_->Btn_GoClass2({.subject = subject, .hours = 8}); }

void addPlaces(Sights& sights) {
    addWays(sights, PlaceId::ExamHall, PlaceId::MysteryClub);
    addWays(sights, PlaceId::MainStreet, PlaceId::Harbour);
    addWays(sights, PlaceId::University, PlaceId::University);
    addWays(sights, PlaceId::EggYard, PlaceId::Station);
    addWays(sights, PlaceId::ForestRoad, PlaceId::TownRoad);
    for (const std::string& file : templates().names()) {
        int number = 0;
        if (std::sscanf(file.c_str(), "Room/Room%d", &number) == 1) add(sights, "home", number, moveIn);
        if (std::sscanf(file.c_str(), "Job/Job%d", &number) == 1) add(sights, "workplace", number, work);
        if (std::sscanf(file.c_str(), "500%d_Class", &number) == 1 && classroomOf(number) < PlaceId::ExamHall)
            add(sights, "classroom", number, attend);
    }
}

template <class Key, class Entry>
void addRegistered(Sights& sights, const Registry<Key, Entry>& registry, std::type_identity_t<void (*)(Key)> open) {
    for (auto& entry : registry.all())
        sights.push_back({Sight::Window, registry.describe(entry.first), [open, key = entry.first] { open(key); }});
}

void goToCounter(CounterKind kind) {
    if (kind == CounterKind::Merchant) hub().visitors->arrive(Visitor::Merchant);  // who brings the wares along
    openCounter(kind);
}

void addWindows(Sights& sights) {
    for (const Ref<Object>& button : hub().UI_Bot_iconObj)
        sights.push_back({Sight::Window, "behind " + button->name, button->get<Button>().onTap});
    addRegistered(sights, hub().PC_->apps, [](PhoneApp app) { hub().PC_->btn_GoApp(app); });
    addRegistered(sights, hub()._trsBG->panels, [](Popup panel) { openPopup(panel); });
    addRegistered(sights, hub()._sangin->kinds, goToCounter);
    addRegistered(sights, hub()._getpanel->kinds, [](ChooserKind kind) { hub()._getpanel->GetPanelSetting(kind); });
}

}  // namespace

std::vector<Sight> allSights() {
    Sights sights;
    addPlaces(sights);
    addWindows(sights);
    return sights;
}
