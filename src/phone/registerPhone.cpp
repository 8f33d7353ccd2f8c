#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "phone/Messages.h"
#include "phone/PhoneControll.h"
#include "phone/ProfileSetting.h"

void registerPhone(ControllCenter& hub) {
    hub.PC_ = hub.manager<PhoneControll>();
    hub.messages = hub.manager<Messages>();
    hub.profile = hub.manager<ProfileSetting>();
}
