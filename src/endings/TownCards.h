#pragma once

// The cards for what is done in town and on the campus. They wait until the player comes home from there.
void villageOTLCheck();
