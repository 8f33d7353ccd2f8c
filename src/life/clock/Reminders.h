#pragma once

// What the bird sends to the device while the player is away, in place of whatever was waiting there
void scheduleReminders();
