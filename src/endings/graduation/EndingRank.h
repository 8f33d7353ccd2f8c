#pragma once

#include "endings/graduation/Bonds.h"
#include "endings/graduation/PotionCart.h"
#include "engine/scene/Component.h"

// The end of a run, from the graduation to the first morning of the next. All that it earns is booked in its last
// moment, together with the new run: whoever quits before comes back to the graduation.
class EndingRank : public Component {
   public:
    static void open();  // after the last bills, or at a start that finds them paid

    void RegSetting(bool RankingGo);  // the answer to whether the scores are posted
    void darken();                    // for the last thoughts in the café
    void GoRegScreen();

    Couples MutualLoverKeys;     // friends who found each other
    int CurrentCoupleIndex = 0;  // who tells of it now

    void bind(Binder& b) override;

   private:
    void EndingRankFirstSetting();
    Routine lookBack();
    Routine GraduationSetting();
    Routine RealEndingCal();
    Routine EndingWindowSetting();
    Routine beginAgain();

    enum class Backdrop { Clear, Dim, Festive, Black };
    void show(Backdrop backdrop, Component* page = nullptr);

    bool isEndingRankStarted = false;
    int EndingNum = 0;
    double _totalScore = 0;

    Ref<Object> Dim, Festive, Black, Pages;
    Ref<class ClassPhoto> photo;
    Ref<class EndingSelect> selection;
    Ref<class FriendPages> friendPages;
    Ref<class ScorePage> scorePage;
    Ref<class RankingPage> rankingPage;
    Ref<class ObjEndingBuff> objendingbuff;
    Ref<class WayBack> wayBack;
};
