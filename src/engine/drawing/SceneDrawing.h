#pragma once

class DrawList;
class Object;

// The objects of the world by their levels and then from back to front, each figure as a whole
void drawWorld(DrawList& list, const Object& world);

// The interface, and what is drawn like it: an object and all below it in the order of the tree
void drawTree(DrawList& list, const Object& root);
