#pragma once

// Makes the folder that holds "assets" the working folder: the program's own, or the nearest one above it. Throws when
// there is none.
void findAssets();
