/*
 * Runs a text from one number to another with a tween on the text's own object.
 */
#include "hub/floor/Counting.h"

#include "engine/base/Format.h"
#include "engine/ui/Text.h"

std::string wholeNumber(double number) { return format("{0:n0}", std::round(number)); }

Tween countUp(Text& text, double from, double to, double seconds, std::string (*written)(double), double delay) {
    stopTweens(text.object());
    Tween counting = tween(text.object());
    if (delay > 0) counting.wait(delay).then();
    // Steps in between are rounded, the end is exact: from 10 to 20, a part of 0.25 writes 13.
    counting.number(0, 1, seconds, [&text, from, to, written](float part) {
        text.set(written(part < 1 ? std::round(from + (to - from) * part) : to));
    });
    return counting;
}
