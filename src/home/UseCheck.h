#pragma once

#include <string>

#include "engine/scene/Object.h"
#include "figures/Feeling.h"

class NPCWalk;
class PersonFigure;

// Somebody who uses furniture: which piece they use or walk to, and what a talk there may ask of them. A guest or the
// housemate carries it on the object of their figure and their NPCWalk.
class UseCheck : public Component {
   public:
    enum Who { Player, Guest, Roommate };

    int Use = -1;    // the kind of furniture; -1 is none
    int Index = -1;  // the place that the last booking gave
    Who Kind = Player;
    int MyUID = 0;  // of a friend

    int NPCEmotioNum = -1;  // the topic that they brought up last

    bool isFriend() const { return Kind != Player; }

    void StopMotion();

    void IdleMotion();
    void TalkMotion();
    void MovingStart();  // a friend goes on with the visit
    void EmotionCheck(Feeling feeling);
    void bringUpTopic();  // one that they like
    void EmotionFalse();
    void FaceSetting(int kind, int face);  // of a friend, for a while
    std::string GetName() const;
    void LoveCheck(const UseCheck& other) const;  // friends grow fond of the guests with whom they talk
    Routine PosCheck(int place);                  // to their own seat
    void FurUseResetting();                       // leaves the furniture at once

   private:
    PersonFigure& figure() const;
    NPCWalk& life() const;
};
