#pragma once

#include <memory>

#include "engine/platform/Web.h"

// All requests run beside the game and never hold up a tick.
class Internet : public Web {
   public:
    Internet();
    ~Internet() override;

    bool reachable() const override;
    Task<WebAnswer> ask(WebRequest request) override;

   private:
    class Line;
    std::unique_ptr<Line> line;
};
