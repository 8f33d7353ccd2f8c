#pragma once

class ControllCenter;

// The stands of the seven clubs on the campus, and joining one.
void addClubCounters(ControllCenter& hub);
