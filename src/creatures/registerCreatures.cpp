#include "creatures/Cockroach.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"

void registerCreatures(ControllCenter& hub) { hub._cockroach = hub.manager<Cockroach>(); }
