#pragma once

// What the cells and rows of the creature book say

class Object;

void CreatrueFirstSetting(Object& cell, int uid, int sortMode);  // a shadow, until the player has found it
void DexIngrFirstSetting(Object& row, int uid);
void DexMakeObjFirstSetting(Object& row, int uid);  // with what it is brewed from
