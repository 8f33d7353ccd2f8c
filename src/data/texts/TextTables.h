#pragma once

// Fills the lists of TextSetting that are kept in one language only, from what the start has read.
void translateTables();
