#pragma once

#include <string>

#include "world/travel/MapManager.h"

// Ground on which something happens to whoever steps on it:
//     <zone component="Trigger" does="go 20000" x="-9" y="-14" h="3"/>
//     <zone component="Trigger" does="go 30004" when="started" x="9" y="3"/>
// What can happen is registered with MapManager::zones.
class Trigger : public Component {
   public:
    void setAction(const std::string& action);
    void act();

    void configure(const Element& element) override;
    void contactBegan(Collider& other) override;
    void contactEnded(Collider& other) override;

   private:
    std::string does;
    bool (*holds)() = nullptr;  // none: always
    ZoneWords words;
};
