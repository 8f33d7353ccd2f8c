#pragma once

#include <string>

#include "engine/scene/Routine.h"

// The saved game in the cloud: under users/ID, one entry of plain JSON for each file. All of these tell the player how
// they went, and run as jobs of the CloudManager.

Routine CheckSettingDataAndAskOverwrite(std::string user);  // a first save asks nothing
Routine CheckCloudDataVersionAndAskLoad(std::string user);

// All entries or none. The user's id is the key of the local files afterwards.
RoutineOf<bool> SaveAllDataToCloud(std::string user);

// All files or none. The game in memory is out of date then, and the player can only quit.
RoutineOf<bool> LoadAllDataFromCloudAfterUserConsent(std::string user);

RoutineOf<bool> hasCloudCopy(std::string user);  // throws a CloudError when the server doesn't say

class NoticeDialog;
void addCloudNotices(NoticeDialog& notice);
