#pragma once

class Object;

// Small finds and favours draw a lot, from 0 on. The first three win a ticket, one of each kind, which is the
// player's at once and flies to the phone. Says whether this one did.
bool winsTicket(int lot, Object& from);
