#pragma once

#include "engine/scene/Routine.h"
#include "hub/floor/Windows.h"

void askToDeleteAccount(Notice whose);

// The signed-in user, the copy in the cloud and everything on this device; then the game quits. When the server
// doesn't do its part, nothing is touched.
Routine DeleteCloudAccountAndData();

class NoticeDialog;
void addDeletionNotices(NoticeDialog& notice);
