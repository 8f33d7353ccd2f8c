/*
 * Reads and forgets the account ids kept in the device's settings.
 */
#include "online/account/AccountIds.h"

#include "engine/platform/KeyValues.h"

std::string AccountProvider::id() const { return keyValues().text(idKey, noId); }

std::string cloudUserId() {
    const std::string id = keyValues().text(CloudUserIdKey);
    // An empty id counts as none, so hasCloudUser is false and the ranking falls back on the
    // anonymous id.
    return id.empty() ? NoCloudId : id;
}

std::string rankingUserId() {
    return hasCloudUser() ? cloudUserId() : keyValues().text(CloudAnonymousUserIdKey, NoCloudId);
}

void forgetAccountIds() {
    for (const char* key : {appleAccount.idKey, googleAccount.idKey, CloudUserIdKey, CloudAnonymousUserIdKey})
        keyValues().remove(key);
}
