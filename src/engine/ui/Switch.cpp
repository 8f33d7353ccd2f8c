#include "engine/ui/Switch.h"

#include "engine/scene/Object.h"
#include "engine/ui/Box.h"
#include "engine/ui/Text.h"

void Switch::set(bool on) {
    object().get<Box>().wear("chosen", on);
    object().find("text")->get<Text>().set(on ? "ON" : "OFF");
}

bool Switch::on() const { return object().get<Box>().wears("chosen"); }
