#pragma once

class ControllCenter;

void prepareCounters(ControllCenter& hub);  // the service window, and the zones that open it

void addTownCounters(ControllCenter& hub);  // shops, cafés, the canteen and the gatekeeper of the caves
void addTownPurchases(ControllCenter& hub);
void addMemoryCounter(ControllCenter& hub);
void addGateCounters(ControllCenter& hub);
