#include "online/account/CloudCopy.h"

#include <nlohmann/json.hpp>

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "engine/platform/App.h"
#include "engine/platform/Device.h"
#include "engine/scene/Clock.h"
#include "engine/text/TextLayout.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Day.h"
#include "hub/floor/Telling.h"
#include "hub/start/Version.h"
#include "online/account/CloudManager.h"
#include "online/account/CloudVeil.h"
#include "server/base/Input.h"
#include "ui/dialogs/NoticeDialog.h"

using nlohmann::json;

namespace {

constexpr auto oldestRestorable = "1.0.20";

// When a copy was made, on which device and by which version. It travels in the copy's settings.
struct Stamp {
    explicit Stamp(const json& settings)
        : timeAndDevice(server::textIn(settings, "LastTime_CloudSave")),
          version(server::textIn(settings, "LastTime_CloudSaveVersion")) {}

    bool newerThanThisGame() const { return CompareVersions(version, Device::appVersion()) > 0; }
    bool tooOld() const { return CompareVersions(version, oldestRestorable) < 0; }

    std::string line() const {
        const std::size_t slash = timeAndDevice.find('/');
        const std::string date = timeAndDevice.empty() ? T::S2(105) : timeAndDevice.substr(0, slash);  // “unknown”
        // “unknown”
        const std::string model = slash == timeAndDevice.npos ? T::S2(105) : timeAndDevice.substr(slash + 1);
        return fill(T::S(479), {{"date", asName(date)}, {"device", asName(model)}});  // “Cloud save: {date} ({device})”
    }

    std::string timeAndDevice, version;  // without a version it is older than any
};

RoutineOf<json> readCloud(std::string path) {
    co_return json::parse(co_await hub().cloud->auth.ask({"GET", "/users/" + path + ".json"}));
}

RoutineOf<std::optional<Stamp>> stampInCloud(std::string user) {
    const json settings = co_await readCloud(user + "/SettingData");
    if (settings.is_null()) co_return std::nullopt;
    co_return Stamp(settings);
}

void stampSettings() {
    SettingData& settings = change(saved().Settingdata);
    settings.LastTime_CloudSave = stampOf() + "/" + device().model();
    settings.LastTime_CloudSaveVersion = Device::appVersion();
}

// From memory, which is whole whatever has become of a file
std::string wholeGame() {
    std::string entries;
    for (const SaveFile& file : saveFiles())
        entries += fmt::format(R"({}"{}":{})", entries.empty() ? "{" : ",", file.cloudKey, file.json());
    return entries + "}";
}

bool fail(const std::string& told, const std::exception& error) {
    logError(std::string("cloud copy: ") + error.what());
    refuse(told);
    return false;
}

bool decline(const std::string& why) {
    tell(why);
    return false;
}

Routine holdTimeForGood() {
    const TimeHold hold;
    co_await until([] { return false; });
}

bool replaceLocalGame(const json& copy, const std::string& user) {
    if (!copy.contains("SettingData")) {
        refuse(T::S(476));  // “There is no cloud save for this account.”
        return false;
    }
    const Stamp stamp(copy["SettingData"]);
    if (stamp.tooOld()) return decline(T::S(608));             // “This cloud save is too old to be loaded.”
    if (stamp.newerThanThisGame()) return decline(T::S(480));  // “This cloud save is from a newer version. Please...”

    std::map<std::string, std::string> entries;
    for (auto& entry : copy.items()) entries[entry.key()] = entry.value().dump();
    if (!saved().restore(entries, user)) throw std::runtime_error("the files stay as they were");
    hub().cloud->object().start(holdTimeForGood());
    notice(Notice::Restored, T::S(469));  // “Your save is loaded. The game closes now. Just start it again!”
    return true;
}

template <RoutineOf<bool> (*work)(std::string)>
Routine forLinkedAccount() {
    if (hasCloudUser()) co_await work(cloudUserId());
}

}  // namespace

RoutineOf<bool> hasCloudCopy(std::string user) { co_return (co_await stampInCloud(user)).has_value(); }

Routine CheckSettingDataAndAskOverwrite(std::string user) {
    try {
        const auto stamp = co_await stampInCloud(user);
        if (!stamp) co_await SaveAllDataToCloud(user);
        else if (stamp->newerThanThisGame()) tell(T::S(481));  // “The cloud holds a save from a newer version....”
        else notice(Notice::CloudSave, stamp->line() + "\n" + T::S(482));  // “Replace it with the game on this device?”
    } catch (const std::exception& error) {
        fail(T::S(471), error);  // “The cloud save failed. Please try again.”
    }
}

Routine CheckCloudDataVersionAndAskLoad(std::string user) {
    try {
        const auto stamp = co_await stampInCloud(user);
        if (!stamp) refuse(T::S(476));                         // “There is no cloud save for this account.”
        else if (stamp->newerThanThisGame()) tell(T::S(480));  // “This cloud save is from a newer version. Please...”
        else notice(Notice::CloudLoad, stamp->line() + "\n" + T::S(483));  // “Load it? The game on this device...”
    } catch (const std::exception& error) {
        fail(T::S2(2403), error);  // “Loading failed. Your game here is as it was.”
    }
}

RoutineOf<bool> SaveAllDataToCloud(std::string user) {
    try {
        stampSettings();
        co_await hub().cloud->auth.ask({"PATCH", "/users/" + user + ".json", wholeGame()});
    } catch (const std::exception& error) {
        co_return fail(T::S(471), error);  // “The cloud save failed. Please try again.”
    }
    toast(T::S(470));                                        // “Saved to the cloud!”
    if (saved().userUuid() != user) saved().adoptKey(user);  // where the disk refuses, all keep the old one
    co_return true;
}

RoutineOf<bool> LoadAllDataFromCloudAfterUserConsent(std::string user) {
    const CloudVeil veil;
    try {
        co_return replaceLocalGame(co_await readCloud(user), user);
    } catch (const std::exception& error) {
        co_return fail(T::S2(2403), error);  // “Loading failed. Your game here is as it was.”
    }
}

void addCloudNotices(NoticeDialog& notice) {
    notice.codes.add(Notice::CloudSave,
                     {.ok = [] { hub().cloud->run(forLinkedAccount<SaveAllDataToCloud>()); }, .forGood = true});
    notice.codes.add(
        Notice::CloudLoad,
        {.ok = [] { hub().cloud->run(forLinkedAccount<LoadAllDataFromCloudAfterUserConsent>()); }, .forGood = true});
    notice.codes.add(Notice::Restored,
                     {.ok = [] { app().quit(); }, .sound = Sfx::Knock, .canClose = false, .stays = true});
}
