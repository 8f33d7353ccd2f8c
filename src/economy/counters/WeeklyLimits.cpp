#include "economy/counters/WeeklyLimits.h"

#include "data/save/DataManager.h"

int leftAtCornerShop() { return soldInAWeek - saved().Settingdata.Save_TodayCSVBuyEx; }
int boxesLeft() { return soldInAWeek - saved().Characterdata.TodayAlpaEx; }
int scratchCardsLeft() { return soldInAWeek - saved().Characterdata.TodayloEx; }
