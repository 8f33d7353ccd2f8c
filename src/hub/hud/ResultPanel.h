#pragma once

#include <functional>

#include "engine/base/Registry.h"
#include "engine/scene/Component.h"
#include "hub/floor/Windows.h"

// Shows how a shift, a lecture or a game went. Whoever opens it says which kind it is, and what follows its OK.
class ResultPanel : public Component {
   public:
    Registry<ResultKind, std::function<void()>> kinds{"kind of result"};
    ResultKind Kind_Result = ResultKind::Shift;

    void Exit_Result();

    void bind(Binder& b) override;
};
