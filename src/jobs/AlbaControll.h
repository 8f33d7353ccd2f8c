#pragma once

#include "life/work/TimedWork.h"

// A shift at work, from the way there to the way home.
class AlbaControll : public TimedWork {
   public:
    struct Shift {
        int job = 0, hours = 1;
        int energy = 0;  // these two by the hour
        std::int64_t pay = 0;
    };
    void FastAlbaSetting(const Shift& shift);  // whoever calls has asked whether the player is fit for it
    void AlbaFinish();                         // the result was read

    static Routine AlbaFinish2();  // home, from behind a black screen

    void created() override;

   private:
    Routine AlbaCor(bool guided);
    Routine workAnHour(double beat);
    void showProgress();
    void AlbaPanelOn();
    Routine clockOut();

    Shift shift;
    std::int64_t GetPrice = 0;  // earned so far

    Ref<Text> text_AlbaP_Title, text_AlbaP_Time, text_AlbaP_Price, text_AlbaP_Star;
    Ref<class Level> Bar_AlbaP_Time, Bar_AlbaP_Price;
    Ref<class FireworkEffectImage2> ExImageBar;
    Ref<class BonusBadges> badges;
    Ref<Object> Icon_StarUp;
};
