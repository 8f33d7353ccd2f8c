#pragma once

#include "engine/scene/Object.h"

// Playing the guitar for passers-by. It lasts as long as this is shown, and until a need runs out. Applause pops up
// over the screen to be tapped; now and then it comes with a tip.
class BuskingManager : public Component {
   public:
    // The quick item bar puts the guitar into the player's hands, and takes it away again.
    void open();
    void close();

    static bool IsBuskingStopCondition();

    void bind(Binder& b) override;

   private:
    Routine TimeIncrease();
    Routine ObjClick2Routine();
    void applaud(int kind, Object& icon);

    int Use = 0;  // the pitch that counts; away from all four, the one that did last

    std::vector<Ref<Object>> trs_panel;  // for members of the club
    Ref<class PitchRow> pitch;
    Ref<class Text> text_music;
    Ref<class TapIcons> TrsObjClick2;
    Ref<class ClubQuest> quest;
};
