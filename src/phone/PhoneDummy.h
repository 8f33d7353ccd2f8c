#pragma once

#include "engine/scene/Component.h"

enum class Call;

// The phone among the main buttons. While a call waits, a ringing one stands in its place.
class PhoneDummy : public Component {
   public:
    void PhoneDummyIconImageSetting(Call call);
    void showAsleep();  // a dark phone that does nothing, before the player may use it
    void hangUp();      // the usual button is back

    void nudge();  // the usual button shakes until the phone is opened, for lessons
    void stopNudging() { shaking.stop(); }
    void showDot(bool somethingWaits);

    void created() override;

   private:
    void standIn(const char* colour);

    Ref<class Box> Img_PhoneBG;
    Ref<class Image> Img_PhoneIcon;
    Ref<Object> icon_MessageCountOut;
    Ref<Object> lifted;  // over the veil
    Running shaking;
};
