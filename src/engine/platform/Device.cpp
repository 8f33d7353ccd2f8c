/*
 * Hands out the Device made last, and checks addresses before launch() sees them: one is
 * remembered only when its start is allowed and the launch worked.
 */
#include "engine/platform/Device.h"

#include "engine/base/Log.h"

namespace {
Device* current = nullptr;
}

Device& device() { return *current; }
Device::Device() { current = this; }
Device::~Device() { current = nullptr; }

bool Device::open(const std::string& address) {
    constexpr std::string_view allowed[]{"https://", "http://", "mailto:"};
    if (std::ranges::none_of(allowed, [&](auto start) { return address.starts_with(start); }) || !launch(address)) {
        logWarning("can't open " + address);
        return false;
    }
    opened.push_back(address);
    return true;
}
