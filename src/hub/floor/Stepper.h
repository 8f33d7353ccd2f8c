#pragma once

#include <functional>
#include <limits>
#include <optional>
#include <string>

#include "engine/scene/Component.h"

// −10, −1, a quantity, +1, +10; and for large numbers a second row, which usually leads from end to end:
//     <vbox id="HowMany" use="ui/stepper"/>        howMany->begin({.most = 12});
class Stepper : public Component {
   public:
    static constexpr int all = std::numeric_limits<int>::max();
    enum class Warns {
        Reached,  // already on getting there
        Passed,   // when a step is cut short
        Leapt,    // also when more than one at a time lead there
        Stuck,    // when there is nothing to add any more
    };
    struct Range {
        int most = 1;
        int outer = 0;                      // the steps of the second row. Without any it is hidden.
        Warns warns = Warns::Reached;       // when the player hears that this is the most
        int loudest = all;                  // larger steps just click there
        std::string limit = {};             // what is said in place of the usual words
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
    void raise(int by);
    bool warnsOf(int by) const;
    void lower(int to);
    void step(int next, bool atLimit = false);
    void set(int next);

    Range range;
    int quantity = 1;
    Ref<class Text> Text_Quantity, textOfLeast, textOfMost;
    Ref<Object> Btn_MAXMAX;
};
