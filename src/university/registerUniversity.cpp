/*
 * Connects the university to the rest of the game: it registers components, creates managers and
 * windows, and adds callbacks for results, advertisements, the phone and popups. The callbacks
 * hold the hub by reference and look up its members only when they run, so the hub must outlive
 * them.
 */
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "online/AdManager.h"
#include "phone/PhoneControll.h"
#include "ui/dialogs/TrsBG.h"
#include "university/ClickControll.h"
#include "university/TapIcons.h"
#include "university/UniversityPlaces.h"
#include "university/VacationSelect.h"
#include "university/classes/ClassControll.h"
#include "university/classes/UniversityControll.h"
#include "university/clubs/BuskingManager.h"
#include "university/clubs/ClubCounters.h"
#include "university/clubs/ClubQuest.h"
#include "university/clubs/ObjSmallTalk.h"
#include "university/clubs/SmallTalkManager.h"
#include "university/exams/DummyScore.h"
#include "university/exams/Exams.h"
#include "university/exams/ObjScore.h"

void registerUniversity(ControllCenter& hub) {
    // Component types are made known first, before the templates below are created from files that
    // may name them.
    templates().component<UniversityControll, ObjScore, DummyScore, VacationSelect, TapIcons, ClickControll>();
    templates().component<BuskingManager, PitchRow, ClubQuest, SmallTalkManager, ObjSmallTalk>();

    hub.Class_ = hub.manager<ClassControll>();
    hub.exams = hub.manager<Exams>();
    hub.Uni_ = templates().create("university/menu", layer("windows")).get<UniversityControll>();
    hub._click = templates().create("university/tap-game", layer("hud")).get<ClickControll>();
    hub.busking = templates().create("university/busking", layer("hud")).get<BuskingManager>();

    hub.Panel_Result->kinds.add(ResultKind::Class, [&hub] { hub.Class_->ClassFinish(); });
    hub.Panel_Result->kinds.add(ResultKind::TapGame, [&hub] { hub._click->ClickerFinish(); });
    hub.PC_->apps.add(PhoneApp::ReportCard, {"university/report-card"});
    // The vacation panel puts itself into _vaca when it is set up. Both advertisement callbacks
    // below go through that reference, so they count on the panel having been made.
    hub._trsBG->panels.add(Popup::Vacation,
                           {"university/vacation", [&hub](Object& panel) { hub._vaca = panel.get<VacationSelect>(); }});
    hub._admanager->kinds.add(AdKind::VacationBoost, [&hub] { hub._vaca->Btn_AdsTap2(); });
    hub._admanager->kinds.add(AdKind::VacationRest, [&hub] { hub._vaca->OK_2(); });
    addClubCounters(hub);
    addUniversityPlaces(*hub.MM);
}
