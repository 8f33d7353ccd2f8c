#pragma once

#include "jobs/AlbaControll.h"
#include "jobs/list/JobCard.h"

// The page of one job: what helps, for how many hours, and off to work.
class JobDetail : public JobCard {
   public:
    void show(int job, int hours);
    void refresh();  // a potion or a boost has changed the rates

    void bind(Binder& b) override;

   private:
    AlbaControll::Shift shift() const;
    void showTotals();
    void Btn_GoAlba();

    Ref<Text> text_EXP, text_TotalEnergy, text_TotalPrice;
    Ref<class BonusBadges> badges;
    Ref<Stepper> picker;
    Ref<class WorkBoosts> boosts;
};
