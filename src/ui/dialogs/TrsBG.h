#pragma once

#include <functional>
#include <map>
#include <string>

#include "engine/base/Registry.h"
#include "engine/scene/Component.h"
#include "hub/floor/Windows.h"

// The panels that lie over the place behind a veil. Each is made when it is first needed; the feature that owns it says
// from which template:
//     hub._trsBG->panels.add(Popup::Info, {"info", [&](Object& panel) { hub.Info = panel.get<InfoControll>(); }});
class TrsBG : public Component {
   public:
    struct Panel {
        std::string file;
        std::function<void(Object&)> made = nullptr;
        std::string veil = "Transparent_Purple";
    };
    Registry<Popup, Panel> panels{"pop-up panel"};

    void TrsBGFirstSetting(Popup panel);

    void hidden() override;  // they all go with it

   private:
    std::map<Popup, Ref<Object>> made;
};
