#pragma once

#include <string>
#include <vector>

#include "data/records/MessageData.h"

// How the threads of the messenger read

MessageData& threadWith(int npc);  // which must stand
int loveOf(int npc);               // 0 of somebody who has never written
std::vector<int> threadsByDate();  // whose they are, the newest first

enum class Room { Row, Bubble };  // in a bubble, the player calls the other one by name
std::string lineText(int npc, std::size_t line, Room room);

std::string fullName(int npc);                           // or the one that the player gave
std::string withLove(const std::string& name, int npc);  // Timo (♥200)
