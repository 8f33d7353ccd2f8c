#pragma once

class Component;

// What the bird's lessons about meals and Skill-Up change and count in the daily round
void listenToHomeLessons(Component& owner);
