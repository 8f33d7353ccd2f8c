/*
 * Presents a rent or tuition bill and plays its payment. collect() drives it from outside: it
 * rings, lets BankFirstSetting fill the screen, and then watches the state, which the pay button
 * moves from Open to Paying and PayMotion moves on to Paid. The saved money is only read here; the
 * caller gets the amount back.
 */
#include "phone/calls/DummyBank.h"

#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/text/TextLayout.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "life/Fees.h"
#include "phone/PhoneControll.h"
#include "ui/portraits/HEAD.h"

namespace {

// Writes the owner and the balance on two lines. countUp also takes this function as its
// formatter, so the whole label is rebuilt for each number on the way down.
std::string accountLine(double balance) {
    const std::string owner = fill(T::S(103), {{"name", asName(saved().Characterdata.Me_Name)}});  // “{name}'s account”
    return owner + "\n" + labelled(T::W(145), moneyText(balance));                                 // “Balance”
}

}  // namespace

// A phone that is put away before the tap rings again. After the tap the bill is paid, whatever becomes of the phone.
RoutineOf<std::int64_t> DummyBank::collect(Call bill, std::int64_t promised) {
    // The bank's window is reused for each bill, and collect() works on that one object, so its
    // state and amount belong to the latest bill.
    const Ref<DummyBank> bank = hub().PC_->window(PhoneApp::Bank)->get<DummyBank>();
    do {
        hub().PC_->ring(bill, [=] { bank->BankFirstSetting(bill, promised); });
        co_await until([] { return !hub().PC_->rings(); });
        co_await until([bank] { return bank->state == State::Paid || !bank->object().shown(); });
    } while (bank->state == State::Open);
    co_return bank->amount;
}

void DummyBank::bind(Binder& b) {
    b("_myhead", _myhead);
    b("_Dummyicon", _Dummyicon);
    b("text_Myacount", text_Myacount);
    b("text_PayTitle", text_PayTitle);
    b("text_Reason", text_Reason);
    b("text_Buff", text_Buff);
    b("discount", discount);
    b("stamp", stamp);
    b("progress", progress);
    b("But_Pay", But_Pay, &DummyBank::Btn_ClickPay);
}

void DummyBank::BankFirstSetting(Call bill, std::int64_t promised) {
    const bool rent = bill == Call::Rent;
    const Fee fee = rent ? HouseFee() : UniFee();
    state = State::Open;
    amount = fee.due();
    // With 1000 in the save and 300 promised to an earlier bill, the screen starts from 700. The
    // value is kept because PayMotion counts down from it.
    balance = saved().Goodsdata.Me_isMoney - static_cast<double>(promised);

    _myhead->MyHead();
    _Dummyicon->show("HouseIconSprite", rent ? Emblem::RentBill : Emblem::TuitionBill);
    text_Myacount->set(accountLine(balance));
    const std::string price = "<color=#FF0000>" + moneyText(fee.due()) + "</color>";
    // “Bill from: {name}” “To pay: {price}” “Landlord” “Dandelby University”
    text_PayTitle->set(fill(T::S(101) + "\n" + T::S(102), {{"name", T::W(rent ? 147 : 128)}, {"price", price}}));
    text_Reason->set(rent ? T::W(71) + rentRemark() : T::W(75));  // “Rent” “Tuition”
    // The text is written even for a discount of zero; the next line then hides that part.
    text_Buff->set("-" + moneyText(fee.discount) +
                   (fee.discountMaxed ? " <color=#FF5D69>(" + T::W(1031) + ")</color>" : ""));  // “MAX”
    discount->setShown(fee.discount > 0);
    // Stamp, bar and button still look as the last payment left them, so they are reset for the
    // new bill.
    stamp->hide();
    progress->part = 0;
    But_Pay->enable(true);
}

void DummyBank::Btn_ClickPay() {
    // The state changes on the tap itself, not at the end of the motion, so putting the phone away
    // from now on no longer makes it ring again. The disabled button keeps a second tap from
    // starting a second motion.
    state = State::Paying;
    But_Pay->enable(false);
    guide().on(Event::BillPaid);
    start(PayMotion());
}

// The balance runs down here and, behind the phone, on the head-up display.
Routine DummyBank::PayMotion() {
    // From a balance of 700 and a bill of 200, both displays run from 700 to 500.
    const double left = balance - static_cast<double>(amount);
    MoneyControll::StartAnimateText_GM(balance, left, hub().PosGM->find("TextisMoney")->get<Text>(), 1);
    countUp(*text_Myacount, balance, left, 1, accountLine, 1);
    fly(Flight::Bill, Icon::Money, _myhead->object(), _Dummyicon->object(), 5);
    // The bar takes 2.5 seconds. With the pause before the stamp and the one after it, Paid is
    // reached about 4.5 seconds after the tap.
    co_await tween(progress->object()).number(0, 1, 2.5, [this](float part) { progress->part = part; });
    co_await seconds(1);
    text_PayTitle->set(T::S(104));  // “Paid. Thank you!”
    stamp->show();
    sfx(Sfx::Pop);
    co_await seconds(1);
    state = State::Paid;
}

// Ends the running bar and balance when the screen goes away. The state is left alone, since
// collect() reads it to choose between ringing again and finishing.
void DummyBank::hidden() {
    stopTweens(progress->object());
    stopTweens(text_Myacount->object());
}
