#pragma once

class DrawList;
class Object;

// The objects of the world by their levels and then from back to front, each figure as a whole
void drawWorld(DrawList& list, const Object& world);

// The objects of the interface in the order of the tree
void drawInterface(DrawList& list, const Object& root);
