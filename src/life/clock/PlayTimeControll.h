#pragma once

#include "engine/scene/Component.h"
#include "hub/floor/Day.h"

// The real clock. It is set by the web when the game opens or comes back, and goes on with game time: it counts the
// timers down, and credits up to an hour of absence. Whether the game was closed, the window minimised or the computer
// asleep is all the same. Features read it through hub/floor/Day.h and Countdown.h.
class PlayTimeControll : public Component {
   public:
    static bool NetworkCheck();
    static RoutineOf<RealTime> fetchTime();  // within three seconds; the device's own when the web doesn't tell

    void SaveCurrentTime(RealTime time);  // starts it, once the saved game is loaded
    RealTime now() const;                 // the device's, until then

    void SpecUpTextSetting();  // the hearts on their button, after one was spent or given

    void created() override;
    void tick() override;
    void appPaused() override;
    void appResumed() override;

   private:
    void comeBack();
    void endAbsence(RealTime lastPlayed);
    Routine SaveTimeLoop();
    void UpdatePlayTime();
    void notePlayTime();
    Routine setAgain();

    bool FirstStart = false;
    RealTime _ServerLoadTime;
    std::chrono::year_month_day questDay{};       // the last one that the quests were told of
    std::chrono::seconds startedAt{}, awakeAt{};  // of the device's uptime: the start, and the last sign of life
    Running setting;
    std::vector<Ref<class Box>> hearts;
};
