#pragma once

// How many frames a second suit this device: 60, or 30 when it is a weak one
int GetRecommendedFPS();

// From now on, whatever the player chose in the settings
void ApplyAutoFPSSetting();
