#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "phone/PhoneControll.h"
#include "phone/PhoneDummy.h"
#include "phone/PhoneSheet.h"
#include "phone/ShortcutApps.h"
#include "phone/TicketPanel.h"
#include "phone/board/ContactControll.h"
#include "phone/board/NoticeCard.h"
#include "phone/board/Realnotice.h"
#include "phone/calls/DummyBank.h"
#include "phone/calls/DummyMessage.h"
#include "phone/chat/ProfileSetting.h"
#include "phone/messages/Messages.h"
#include "ui/dialogs/BackButtonHandler.h"

void preparePhone(ControllCenter& hub) {
    templates().component<PhoneControll, PhoneSheet>();
    hub.PC_ = templates().create("phone/phone", layer("phone")).get<PhoneControll>();
    templates().component<TicketPanel>();
    hub.ticketUse = templates().create("phone/tickets", layer("dialogs")).get<TicketPanel>();
}

void registerPhone(ControllCenter& hub) {
    hub.PC_->apps.add(PhoneApp::Settings, {"hub/settings"});
    templates().component<DummyBank, DummyMessage, ContactControll, NoticeCard, Realnotice>();
    hub.PC_->apps.add(PhoneApp::Contact, {"phone/contact"});
    hub.PC_->apps.add(PhoneApp::NoticeBoard, {"phone/notice-board"});
    hub.PC_->apps.add(PhoneApp::Bank, {"phone/bank"});
    hub.PC_->apps.add(PhoneApp::Letter, {"phone/letter"});
    hub.PC_->apps.add(PhoneApp::CampusBoard, {"phone/letter", [](Object& board) {
                                                  board.get<DummyMessage>()._DummyKind = DummyMessage::CampusBoard;
                                              }});
    for (BackKey state : {BackKey::Phone, BackKey::PhoneApp})
        hub.backKey->states.add(state, [&hub] { hub.PC_->back(); });
    hub.PCDummy_ = hub.manager<PhoneDummy>();
    hub.messages = hub.manager<Messages>();
    registerMessenger(hub);
    hub.shortcuts = hub.manager<ShortcutApps>();
    hub.backKey->states.add(BackKey::Tickets, [&hub] { hub.ticketUse->close(); });
}
