/*
 * The methods here go straight to NOT_BUILT and use none of their arguments, so their own code
 * touches neither account nor save.
 */
#pragma once

#include <string>

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The account and the game in the cloud.
class CloudManager : public Component {
   public:
    void SaveAllDataToCloud(std::string user) { NOT_BUILT(); }
    void LoadAllDataFromCloudAfterUserConsent(std::string user) { NOT_BUILT(); }
    void Btn_DeleteApple2() { NOT_BUILT(); }
    void Btn_DelelteGoogel2() { NOT_BUILT(); }
    void GoogleLogout() { NOT_BUILT(); }
};
