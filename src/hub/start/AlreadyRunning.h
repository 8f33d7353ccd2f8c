#pragma once

// For a second copy of the game: a window that says so, until it is closed. Nothing is saved.
void tellAlreadyRunning();
