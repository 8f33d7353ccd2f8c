#pragma once

#include "engine/base/NotBuilt.h"

// The news and the coupon icon, from the remote sheet: once in a run, when the phone is first opened.
inline void readPhoneSheet() { NOT_BUILT(); }
