#pragma once

#include <chrono>
#include <functional>

#include "engine/platform/Web.h"

// All other computers are there, but only what a scenario put on them answers.
class ScriptedWeb : public Web {
   public:
    using Site = std::function<RoutineOf<WebAnswer>(WebRequest)>;

    struct Script {
        std::map<std::string, Site> sites;  // by what their addresses begin with
        bool connected = true;
        std::chrono::seconds ahead{};  // the date of the answers, against the device's clock
    };

    explicit ScriptedWeb(const Script& script) : script(script) {}

    bool reachable() const override { return script.connected; }
    Task<WebAnswer> ask(WebRequest request) override;

   private:
    const Script& script;
};
