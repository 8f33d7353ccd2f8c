#pragma once

#include "engine/scene/Object.h"
#include "hub/Guide.h"

// The guided first day, from the empty room to the wish at night. Nothing of it is saved but its end: an interrupted
// prologue starts over. Its scenes give way to the first class and the first shift, and go on after them.
class Prologue : public Component {
   public:
    void begin();  // at home, behind the black screen

    void created() override;

   private:
    bool hear(Event event);
    void showBanner(bool on);

    Ref<Object> QuestPanel;  // a word of comfort in class and at work
};

void offerSkip();    // for the rest of this scene
void endPrologue();  // needs, money and flags as its last night leaves them
