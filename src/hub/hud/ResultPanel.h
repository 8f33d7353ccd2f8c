#pragma once

#include <functional>

#include "engine/base/Registry.h"
#include "engine/scene/Object.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Windows.h"

// How a shift, a lecture or a game went
struct Result {
    struct Line {
        int icon;
        double amount;
        std::string (*written)(double) = wholeNumber;
    };
    struct Tries {
        int good = 0, bad = 0;
    };

    ResultKind kind;
    bool success = true;
    std::optional<Tries> tries = {};
    std::vector<Line> lines = {};   // what it cost, and what came by the way
    std::optional<Line> gain = {};  // what it was for
    std::string words = {};         // under the figure
    double countTime = 0.2;         // of each line
    int hat = -1;                   // of a uniform, in place of the own accessory
    bool best = false;              // a record: a rosette says so after the count

    static std::string loss(double amount);  // ▼ 12
};

// Shows a result that is saved already, counts it up, and offers OK. The owner of its kind says what follows:
//     hub.Panel_Result->kinds.add(ResultKind::Eggs, [] { leaveForHometown(); });
class ResultPanel : public Component {
   public:
    Registry<ResultKind, std::function<void()>> kinds{"kind of result"};
    ResultKind Kind_Result = ResultKind::Shift;

    void open(const Result& result);
    void addWords(const std::string& more);
    void Exit_Result();

    Ref<Object> Trs_money;  // the gain, from where it flies

    void bind(Binder& b) override;

   private:
    Routine count(Result result);

    Ref<Object> List_SucFail, Trs_Result, Btn_ResultOK, Obj_Best;
    Ref<class Text> text_Suc, text_fail, text_Words, text_Result_price;
    Ref<class Image> icon_result;
};
