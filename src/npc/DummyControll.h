#pragma once

#include "figures/PersonFigure.h"

// A customer or a classmate. Each hour it has a star for the player, and now and then a gem.
class DummyControll : public PersonFigure {
   public:
    // What sort of crowd it belongs to, and how it behaves there. Said before it is shown.
    enum class Generation { Pupil, GrownUp, Builder, Mascot };
    Generation generation = Generation::GrownUp;
    Stance resting = Stance::Stands;
    std::optional<int> NPCNum;  // one of the friends in place of a stranger
    bool _StopNPC = true;       // otherwise it walks, from startPos, and has nothing to give
    bool _Automove = false;     // strolls about by itself
    bool _NoDisapear = false;   // is still there at the end of a walk
    Cell startPos;

    // In the real March everybody is drowsy, and whoever is woken up counts for the month's event.
    static bool drowsyMonth();

    void DummyFirstSetting();  // somebody else, with a new star
    void CostumeSetting_Alba(int job);
    void NPCSetting();

    void offerStar();  // a new hour
    void keepStar() { StarCilck = true; }
    void Btn_ClickStar();  // hands it over without a tap

    Routine MovePath(Cell target);

    Routine FadeOutRoutine();  // nobody does so yet: crowds walk away, or are gone

    void bind(Binder& b) override;
    void shown() override;

   private:
    void StarDropSetting();
    void tapped();
    void wakeUp();
    void handOver();
    Routine AutoMovingPath();

    Ref<Object> Obj_ClickEmotion;
    Ref<class Sprite> Img_Star;
    bool gem = false;
    bool StarCilck = false, EventCilck = false;  // this hour: its star is given; it was woken up
};
