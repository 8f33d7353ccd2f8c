/*
 * Lets the player choose how many tickets to use, asks, takes them and hands the number to the
 * draw of that kind. Shops register their draws with add() first. Phone_PurchaseSetting() then
 * sets ticket, and all later steps look up their draw and price by it. The yes to the question
 * comes back through the notice's ok into useTickets().
 */
#include "phone/TicketPanel.h"

#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "economy/rewards/Currencies.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Stepper.h"
#include "ui/dialogs/NoticeDialog.h"

namespace {

// Holds even when tickets and room would allow more.
constexpr int mostAtOnce = 12;

}  // namespace

void TicketPanel::bind(Binder& b) {
    b("text_Title", title);
    b("text_Count", text_Count);
    b("Img_Ticket", icon);
    b("numEx", numEx);
    b("Btn_PuechaseOK", &TicketPanel::Btn_PuechaseOK);
    b("Phone_ParchaseOpen", &TicketPanel::close);
    numEx->onChange = [this](int count) { showCount(count); };
}

void TicketPanel::add(RewardKind kind, Draw use) {
    // The question is read before the next line moves use away. The ok names no kind of ticket:
    // useTickets() goes by the one chosen last.
    hub().notice->codes.add(use.question, {.ok = [this] { useTickets(); }});
    draws.add(kind, std::move(use));
}

// The smallest of three bounds: with 20 tickets and room for 5 it is 5, and with 20 tickets and no
// limit on room it is 12.
int TicketPanel::most() const {
    return std::min({mostAtOnce, static_cast<int>(balance(ticket)), draw().room ? draw().room() : mostAtOnce});
}

void TicketPanel::Phone_PurchaseSetting(RewardKind kind) {
    // Comes first, since draw() and most() look up by it. The kind must have been added before.
    ticket = kind;
    if (draw().room && draw().room() < 1) return refuse(T::S(3));  // “That's the limit!”
    if (refused(whyNotPay(Price::tickets(ticket)))) return;
    sfx(Sfx::Click);
    title->set(T::W(draw().word));
    icon->show("HouseIconSprite", currencyOf(ticket).emblem);
    // True when room is what holds the player back and not the tickets: room 5 with 20 tickets is
    // short, room 5 with 5 tickets isn't.
    const bool roomIsShort = draw().room && draw().room() == most() && most() < balance(ticket);
    numEx->begin(
        {.most = most(), .outer = Stepper::all, .warns = Stepper::Warns::Stuck, .loudest = roomIsShort ? 1 : 0});
    object().show();
    OpenWindow::hold(object(), BackKey::Tickets);
    guide().on(Event::DrawOpened, static_cast<int>(ticket));
}

void TicketPanel::showCount(int count) {
    text_Count->set(format("{0}/{1:n0}", count, balance(ticket)));
    // The guide hears of the most only while the panel is shown, so a count set by begin() before
    // the panel appears isn't taken for the player's choice.
    if (object().shown() && count == most()) guide().on(Event::MostTicketsChosen, static_cast<int>(ticket));
}

// A lesson that takes it from here has asked already.
void TicketPanel::Btn_PuechaseOK() {
    if (guide().on(Event::DrawConfirmed, static_cast<int>(ticket))) return useTickets();
    notice(draw().question, soMany(numEx->value(), T::W(currencyOf(ticket).word)) + "\n" + T::S(185));  // “Use now?”
}

void TicketPanel::useTickets() {
    object().hide();
    // Without payment there is no draw and no sound. The stepper is read again below for the same
    // number.
    if (!pay(Price::tickets(ticket, numEx->value()))) return;
    draw().draw(numEx->value());
    sfx(Sfx::Harp);
}

void TicketPanel::close() {
    sfx(Sfx::Click);
    object().hide();
}
