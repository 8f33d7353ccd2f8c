#pragma once

#include "engine/scene/Component.h"

// A gift, once, for whoever has been to the game's page in the store.
class ReviewQuest : public Component {
   public:
    void shown() override { ReviewObjSetting(); }
    void appResumed() override;

   private:
    void ReviewObjSetting();
    void Btn_review();
    void GiveReviewReward();

    bool isWaitingForReviewReturn = false;
};
