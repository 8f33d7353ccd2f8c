#pragma once

#include <string>

#include "engine/scene/Component.h"

// What the phone learns from the version sheet. It sits on the coupon icon, which is shown once the sheet has told
// that this version isn't one that waits for a store's review.
class PhoneSheet : public Component {
   public:
    void CheckCoupon_Sheet2_Once();  // in a run
    Running CheckCoupon_Sheet2();    // goes on when the phone is closed

    std::string NoticeText;  // the operator's news, if there is any

    void created() override;

   private:
    Routine read();
    void takeReviewVersion(const std::string& version);

    bool isCouponSheetCheckedOnce = false;
};
