#pragma once

// The three trips of the pet centre. A pet is away for four weeks, and brings something back.

#include <string>

enum class Trip { MainStreet, University, Forest };

// Weeks until it is back: 0 when it waits to be fetched, -1 when nobody is on this trip
int weeksLeft(Trip trip);
bool aPetIsBack();

void sendOnTrip(Trip trip, const std::string& pet);
void fetchFromTrip(Trip trip);  // gives what it has found

void PetCneter_adsGet();  // for eight weeks it finds three times as much
