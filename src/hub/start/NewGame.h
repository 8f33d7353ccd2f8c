#pragma once

// Needs, money, home, clothes and messages as a new life begins
void NewGameSetting();

// Of all clothes only those of the beginning stay.
void CostumeDelete();
