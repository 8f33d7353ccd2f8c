#pragma once

#include "engine/scene/Object.h"

class DummyControll;
class EmtyNPC;

// A classroom with its people. It lives for one class; its four looks, one a school year, are in the place's file.
class Class_L : public Component {
   public:
    Ref<EmtyNPC> ClassNPC, Professer;  // the friend who studies here, and who teaches
    std::vector<Ref<DummyControll>> DummyNPC;

    void ClassFirstSetting(int subject);  // this year's room, with all in their seats and the player at the door
    void showRoof();                      // the building from outside, for lunch on top and for the graduation
    void showFire(bool burns);            // where there is one

    Routine StartMotion();  // the player takes a seat, and unpacks
    void playAnHour(bool goesWell);

   private:
    void showLook(std::string_view name);
    std::vector<Vec2> spots(std::string_view name) const;  // of this year
    Object* thing(std::string_view name, int number) const;

    void ProfesserSetting();
    void DummySetting();
    void MyClassAnim(bool goesWell);
    void runExperiment(bool works);

    int ClassNum = 0, _Grade = 1;
    int MyChairNum = 0;
    Running motion;  // of the machine, or of the player's run
    Ref<class EventNest> _Nest;
};
