#pragma once

#include "engine/scene/Object.h"
#include "university/classes/ClassRules.h"

// The menu of the university: which subject, for how many hours, and off to class.
class UniversityControll : public Component {
   public:
    // With the subject that was chosen last, or with one that can't be changed. In the class that the bird guides
    // nothing helps.
    void open(std::optional<int> only, bool guided);

    void UniMenuSetting(int subject);
    void GetPotionBuff();  // a potion or a boost has changed the rates of the class on show

    void bind(Binder& b) override;

   private:
    Lesson lesson() const;
    void ScoreSetting();
    void showTotals();
    void Btn_GoClass();

    int Num_NowClass = 0;
    bool guided = false;

    Ref<Object> tabs;
    std::vector<Ref<class Box>> Menu;
    Ref<class isMeState> _me;
    Ref<class Image> _item1;
    std::vector<Ref<Image>> Icon_Class;
    std::vector<Ref<Text>> Text_GradeScore;
    Ref<Text> Text_Clss, Text_Score, Text_Energy, Text_Price, Text_NowScore, text_NowEnergy, text_NowPrice;
    Ref<class FriendshipBar> friendship;
    Ref<class BonusBadges> badges;
    Ref<class WorkBoosts> boosts;
    Ref<Stepper> picker;
};
