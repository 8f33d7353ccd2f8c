#pragma once

class EmtyNPC;

// What people of the town say when the player walks into them. Their talks end with these codes, and whoever talks is
// CStringAni::NowTalkNPC until then.
enum TownTalk { neighbourTalk = -2, rewardingTalk = -3, friendTalk = -4 };

bool meet(EmtyNPC& person);                // a talk or a counter, by who it is; false for those who have neither
void welcomeHome(const EmtyNPC& parent);   // a word from Mum or Dad
bool hasReward(const EmtyNPC& neighbour);  // for every fifth request

void standAbout(EmtyNPC& student);  // a friend on the campus, before and after a talk
void endTownTalk(TownTalk kind);
