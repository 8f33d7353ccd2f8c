#pragma once

// Whoever still has data of the first test versions begins anew, once. To be called before anything reads the data.
void clearOldTestData();
