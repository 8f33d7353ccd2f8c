#include "hub/ControllCenter.h"

#include "engine/ui/Canvas.h"

ControllCenter* ControllCenter::CC_ = nullptr;

Object& ControllCenter::emptyWindow(const char* name) {
    Object& window = layer("windows").add(name);
    window.hide();
    return window;
}
