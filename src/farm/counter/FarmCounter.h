#pragma once

class ControllCenter;

// Uncle Bo's counter: plots and seeds, the tree house and the animals, the helpers and the pond
void addFarmCounter(ControllCenter& hub);
