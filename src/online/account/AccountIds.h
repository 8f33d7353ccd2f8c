#pragma once

#include <string>

// The ids that this device remembers, in its key-value settings

struct AccountProvider {
    const char* name;   // at the server
    const char* idKey;  // of the setting that holds the account's id there
    const char* noId;

    std::string id() const;
    bool linked() const { return id() != noId && !id().empty(); }
};
inline constexpr AccountProvider googleAccount{"google", "GoogleUserId", "NoGoogleId"};
inline constexpr AccountProvider appleAccount{"apple", "AppleUserId", "NoAppleId"};

inline constexpr auto CloudUserIdKey = "CloudUserId", CloudAnonymousUserIdKey = "CloudAnonymousUserId";
inline constexpr auto NoCloudId = "NoCloudId";
inline constexpr auto showDeletionKey = "rundmilo";  // 1 offers it for accounts that aren't linked, too

std::string cloudUserId();  // of the linked account, or NoCloudId
inline bool hasCloudUser() { return cloudUserId() != NoCloudId; }

std::string rankingUserId();  // that one, else the anonymous user's, else NoCloudId

void forgetAccountIds();
