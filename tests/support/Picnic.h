#pragma once

// A scene in three steps, on which the talk box, the choice box and the stage are tried out.
void startPicnic();
