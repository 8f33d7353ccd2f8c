/*
 * Places the sheets of confetti anew at each tick, purely from the age since they were shown.
 * Showing them again therefore starts the fall afresh.
 */
#include "ui/effects/Confetti.h"

#include <algorithm>
#include <cmath>

#include "engine/scene/Binder.h"
#include "engine/scene/Clock.h"
#include "engine/ui/Box.h"

void Confetti::bind(Binder& b) {
    b("sheet", sheets);
    // Mirrors the last sheet, so at least one must be bound.
    sheets.back()->object().setScale({-1, 1});  // the same drawing, not to be known again
}

void Confetti::shown() {
    age = 0;
    scatter();
}

void Confetti::tick() {
    age += static_cast<float>(Clock::tick);
    scatter();
}

void Confetti::scatter() {
    constexpr float fallTime = 3, above = 70, fall = 170, sway = 7, fadeIn = 0.05f, fadeOut = 0.3f, falls = 2;
    for (float lag = 0; auto& sheet : sheets) {
        // Before its lag is over a sheet is clamped to 0, and after two falls to 2. Both leave way
        // at 0 and so opacity at 0. With two sheets the second lags by 0.5, which is 1.5 seconds.
        const float way = std::fmod(std::clamp(age / fallTime - lag, 0.f, falls), 1.f);
        sheet->object().setPosition({sway * std::sin(9 * way), above - fall * way});
        sheet->opacity = std::min({way / fadeIn, (1 - way) / fadeOut, 1.f});
        lag += 1.f / sheets.size();
    }
}
