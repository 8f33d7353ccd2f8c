#pragma once

class GridControll;

// The player has tapped a piece: books a seat and walks there, or hears why not.
void goToFurniture(GridControll& piece);
