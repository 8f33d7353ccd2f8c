#pragma once

class ControllCenter;

// The shops of the phone: each with its app, its purchases and what it gives for free
void addItemMall(ControllCenter& hub);
void addCostumeMall(ControllCenter& hub);
void addStarExchange(ControllCenter& hub);
void addFreeRewards(ControllCenter& hub);
