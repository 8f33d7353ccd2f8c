#include "phone/EventResult.h"

#include "data/save/DataManager.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "figures/Feeling.h"
#include "figures/drawings/PeoplePictures.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Sounds.h"
#include "phone/PhoneControll.h"

void EventResult::bind(Binder& b) {
    b("Confetti", confetti);
    b("_head", _head);
    b("text_Eresult0", headline);
    b("text_Eresult1", sentence);
    b("Btn_EResultOK", &EventResult::Btn_EResultOK);
}

void EventResult::Cor_EReultWindow(Outcome outcome) {
    outcome.teller.face = outcome.face;
    _head->show(headPicture(outcome.teller));
    headline->set(outcome.headline);
    headline->object().get<Box>().wear("lost", !outcome.success);
    sentence->set(outcome.sentence);
    object().get<Box>().wear("aside", outcome.aside);
    taken = std::move(outcome.taken);
    object().toFront();
    object().show();
    start(celebrate(outcome.success));
}

Routine EventResult::celebrate(bool success) {
    co_await seconds(0.3);
    confetti->setShown(success);
    sfxAlone(success ? Sfx::Fanfare : Sfx::SadSlide);
}

void EventResult::hidden() {
    confetti->hide();
    object().hide();
}

void EventResult::Btn_EResultOK() {
    object().hide();
    hub().PC_->Btn_Bot->show();
    hub().PC_->btn_GoApp(PhoneApp::Home);
    std::exchange(taken, nullptr)();
}

void EventResult::finishRequest(int friendNumber, int card) {
    change(saved().NPCInfodata).RegQuest.at(friendNumber) = true;
    award(card);
    showCards();
}
