#pragma once

#include <functional>
#include <optional>
#include <string>

#include "engine/scene/Component.h"

// −10, −1, a quantity, +1, +10; and for large numbers a second row, back to one and as many as possible:
//     <vbox id="HowMany" use="ui/stepper"/>        howMany->begin({.most = 12});
class Stepper : public Component {
   public:
    struct Range {
        int most = 1;
        bool toMost = false;                // shows the second row
        bool warnsAtMost = true;            // already on reaching it, not only when a step would pass it
        std::optional<int> mostByOne = {};  // where +1 stops sooner than +10
        std::string unit = {};              // behind the quantity
        int least = 1;
        std::optional<int> belowOne = {};  // the sentence for those who try to go lower
    };
    void begin(Range range, int first = 1);
    int value() const { return quantity; }

    std::function<void(int quantity)> onChange;

    void bind(Binder& b) override;

   private:
    void Btn_EXPlus();
    void Btn_EXPlusMAXMAX();
    void raise(int by);
    void lower(int to);
    void step(int next, bool atLimit = false);
    void set(int next);

    Range range;
    int quantity = 1;
    Ref<class Text> Text_Quantity, textOfLeast;
    Ref<Object> Btn_MAXMAX;
};
