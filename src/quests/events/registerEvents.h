#pragma once

class ControllCenter;

void registerEvents(ControllCenter& hub);  // the event tab, and the games behind the links of friends
