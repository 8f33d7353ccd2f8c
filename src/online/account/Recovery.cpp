#include "online/account/Recovery.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/BuildSettings.h"
#include "engine/base/Log.h"
#include "engine/platform/KeyValues.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Telling.h"
#include "online/account/CloudCopy.h"
#include "online/account/CloudManager.h"

namespace {

// The key that really opens the settings on the disk
std::optional<std::string> ResolveLocalEncryptKey(const std::string& user) {
    const std::string candidates[]{saved().userUuid(),
                                   keyValues().text("UserUuidKey"),
                                   keyValues().text(CloudUserIdKey),
                                   keyValues().text(CloudAnonymousUserIdKey),
                                   user,
                                   saved().userUuidBackup,
                                   buildSetting("passPhrase")};
    for (const std::string& key : candidates)
        if (!key.empty() && saved().opens(saveFileOf(typeid(SettingData)), key)) return key;
    return {};
}

Refusal whyNotRecover(const std::string& user) {
    if (!hasServer()) return T::S2(110);                   // “The cloud isn't ready yet.”
    if (user.empty()) return T::S2(109);                   // “Please sign in with Google or Apple first.”
    if (!ResolveLocalEncryptKey(user)) return T::S2(115);  // “The data on this device can't be opened. You may...”
    return {};
}

void becomeCloudUser(const std::string& user) {
    keyValues().set(CloudUserIdKey, user);
    keyValues().remove(CloudAnonymousUserIdKey);
}

// Every file is written anew from memory first, so that none is left behind under another key.
Routine Resave_UploadLocalToCloud(std::string user) {
    toast(T::S2(112));  // “Repairing... saving this device to your account”
    for (const SaveFile& file : saveFiles()) saved().mark(file);
    if (!saved().adoptKey(user)) co_return refuse(T::S2(115));  // “The data on this device can't be opened. You...”
    becomeCloudUser(user);
    if (co_await SaveAllDataToCloud(user)) toast(T::S2(114));  // “Repaired! Saving works again.”
}

Routine Resave_DownloadCloudToLocal(std::string user) {
    toast(T::S2(111));  // “Repairing... loading from your account”
    if (!co_await LoadAllDataFromCloudAfterUserConsent(user)) co_return;
    becomeCloudUser(user);
    toast(T::S2(113));  // “Repaired! Loading works again.”
}

Routine recover(bool cloudHolds) {
    const std::string user = hub().cloud->auth.user();
    if (refused(whyNotRecover(user))) co_return;
    try {
        const bool copied = co_await hasCloudCopy(user);
        co_await (cloudHolds && copied ? Resave_DownloadCloudToLocal(user) : Resave_UploadLocalToCloud(user));
    } catch (const std::exception& error) {
        logError(std::string("recovery: ") + error.what());
        refuse(T::S2(110));  // “The cloud isn't ready yet.”
    }
}

}  // namespace

Routine HandleResaveCommand_Upload() { return recover(false); }
Routine HandleResaveCommand_Download() { return recover(true); }
