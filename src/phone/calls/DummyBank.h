#pragma once

#include <cstdint>

#include "engine/scene/Object.h"

enum class Call;

// The bank's screen, which only a call opens. Paying is a promise: whoever sent the bill takes the money.
class DummyBank : public Component {
   public:
    // Rings until the bill is paid, and tells its amount. What was promised before is no longer in the balance.
    static RoutineOf<std::int64_t> collect(Call bill, std::int64_t promised = 0);

    void bind(Binder& b) override;
    void hidden() override;

   private:
    enum class State { Open, Paying, Paid };

    void BankFirstSetting(Call bill, std::int64_t promised);
    void Btn_ClickPay();
    Routine PayMotion();

    State state = State::Open;
    std::int64_t amount = 0;
    double balance = 0;
    Ref<class HEAD> _myhead;
    Ref<class Image> _Dummyicon;
    Ref<class Text> text_Myacount, text_PayTitle, text_Reason, text_Buff;
    Ref<class Button> But_Pay;
    Ref<class Level> progress;
    Ref<Object> discount, stamp;
};
