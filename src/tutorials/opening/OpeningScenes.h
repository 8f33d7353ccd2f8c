#pragma once

// What follows the first answers: the farm, the parents' home and the train. They end at the title, and so does the
// skip button at any time.
void playOpening();
