#pragma once

class ControllCenter;

void registerArena(ControllCenter& hub);
