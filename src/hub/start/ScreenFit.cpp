#include "hub/start/ScreenFit.h"

#include <fmt/format.h>

#include "engine/base/Log.h"
#include "engine/platform/App.h"
#include "engine/platform/Device.h"
#include "engine/platform/KeyValues.h"

// What a device doesn't tell, it has enough of.
int GetRecommendedFPS() {
    const int processors = device().processors(), memory = device().memory();
    const bool weak = (processors >= 1 && processors <= 4) || (memory >= 1 && memory < 4000);
    return weak ? 30 : 60;
}

void ApplyAutoFPSSetting() {
    app().frameRate = GetRecommendedFPS();
    keyValues().set("TargetFPS", app().frameRate);
    logInfo(fmt::format("[FPS] targetFPS={}, ramMB={}, cpuCores={}, device={}", app().frameRate, device().memory(),
                        device().processors(), device().model()));
}
