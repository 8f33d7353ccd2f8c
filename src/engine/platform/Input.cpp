/*
 * Hands out the Input made last; one must be alive.
 */
#include "engine/platform/Input.h"

namespace {
Input* current = nullptr;
}

Input& input() { return *current; }

Input::Input() { current = this; }
Input::~Input() { current = nullptr; }
