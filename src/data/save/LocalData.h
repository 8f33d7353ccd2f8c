#pragma once

// Deletes every file directly in the data folder, and all key-value settings.
void ClearLocalData();
