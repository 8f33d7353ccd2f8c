#pragma once

#include <string>
#include <vector>

#include "engine/scene/Component.h"

// Ground on which something happens to whoever steps on it:
//     <zone component="Trigger" does="go 20000" x="-9" y="-14" h="3"/>
//     <zone component="Trigger" does="go 30004" when="started" x="9" y="3"/>
// Trigger.cpp has a table of what can happen.
class Trigger : public Component {
   public:
    void setAction(const std::string& action);

    void configure(const Element& element) override;
    void contactBegan(Collider& other) override;
    void contactEnded(Collider& other) override;

   private:
    std::vector<std::string> does;
    std::string when;
};
