#pragma once

#include <functional>
#include <utility>

// Puts something back at the end of a scope, also when the routine around it is stopped.
class OnExit {
   public:
    explicit OnExit(std::function<void()> call) : call(std::move(call)) {}
    ~OnExit() { call(); }
    OnExit(const OnExit&) = delete;
    OnExit& operator=(const OnExit&) = delete;

   private:
    std::function<void()> call;
};
