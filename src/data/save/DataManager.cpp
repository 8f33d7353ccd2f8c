/*
 * Keeps the files in the data folder in step with the records and dictionaries in memory. Loading
 * reads each file once, trying several keys and then the backup. For saving, marked files are
 * turned into JSON on the calling thread, then encrypted and written as one batch in the
 * background, and endWriting settles the outcome. A file moves from marked_ to beingWritten_ and,
 * when the disk refuses, back again. Replacing the key or the whole game goes through replaceAll,
 * after the batch under way has been waited for.
 */
#include "data/save/DataManager.h"

#include <fmt/format.h>

#include <memory>
#include <utility>

#include "data/save/Ranges.h"
#include "data/save/SaveTroubles.h"
#include "engine/base/BoundedJson.h"
#include "engine/base/BuildSettings.h"
#include "engine/base/Log.h"
#include "engine/platform/DataFolder.h"
#include "engine/platform/KeyValues.h"
#include "engine/platform/SafeFiles.h"

namespace fs = std::filesystem;
using namespace std::chrono_literals;

namespace {

constexpr auto keySetting = "UserUuidKey";
constexpr auto spareKeyFile = "UserUuidKey.txt";  // without its key nothing opens, so it lies in two places
constexpr int ticksBetweenTries = 60;
constexpr auto flushPatience = 30s;

std::unique_ptr<DataManager> instance;

fs::path pathOf(const SaveFile& file, const std::string& ending = "") { return dataFolder() / (file.name + ending); }

std::string readSaved(const fs::path& path) {
    // Base64 makes 4 characters of 3 bytes, so twice the JSON limit leaves room. Checked before
    // reading, so that a huge file never gets into memory.
    if (fs::file_size(path) > 2 * largestJson) throw std::runtime_error("far too large");
    return readFile(path);
}

std::string decrypt(const SaveFile& file, const std::string& text, const std::string& key) {
    auto json = file.decrypt(text, key);
    // A wrong key can pass the padding check by chance and give nonsense, so the result must also
    // be a JSON object.
    if (!isJsonObject(json)) throw std::runtime_error("the key does not fit");
    return json;
}

std::string storedKey(const std::string& usual) {
    const fs::path spare = dataFolder() / spareKeyFile;
    // The spare file counts only when the setting is gone; the usual key is for a device that has
    // neither.
    if (keyValues().has(keySetting) || !fs::exists(spare)) return keyValues().text(keySetting, usual);
    return readFile(spare);
}

// Files from before the player signed in have other keys, and the first dictionaries had none.
std::string decryptWithAnyKey(const SaveFile& file, const std::string& text) {
    if (file.kind == SaveFile::Dictionary && isJsonObject(text)) return text;
    auto& data = DataManager::Instance();
    try {
        return decrypt(file, text, data.userUuid());
    } catch (const std::exception& error) {
        logWarning(fmt::format("[uuid] 키로 복호화 실패: {}. 기존 userUuidBackup 재시도합니다.", error.what()));
    }
    try {
        return decrypt(file, text, data.userUuidBackup);
    } catch (const std::exception& error) {
        logWarning(
            fmt::format("[userUuidBackup] 키로 복호화 실패: {}. 기존 EncryptionKey 재시도합니다.", error.what()));
    }
    // The last try is not caught here: its exception sends readWithBackup on to the backup.
    return decrypt(file, text, buildSetting("passPhrase"));
}

std::optional<std::string> readBackup(const SaveFile& file) {
    auto backup = pathOf(file, ".bak");
    if (!fs::exists(backup)) return {};
    logWarning("백업 복구 시도 중: " + backup.string());
    try {
        auto json = decryptWithAnyKey(file, readSaved(backup));
        // The JSON is already in hand, so a failed copy must not throw and lose it.
        std::error_code notCopied;
        fs::copy_file(backup, pathOf(file), fs::copy_options::overwrite_existing, notCopied);
        logInfo("✅ 백업 복구 완료");
        return json;
    } catch (const std::exception& error) {
        logError(fmt::format("백업 복구 실패: {}", error.what()));
        return {};
    }
}

// Empty both when there is no file and when nothing opens; load() tells the two apart by looking
// for the file.
std::optional<std::string> readWithBackup(const SaveFile& file) {
    auto path = newest(pathOf(file));
    if (!fs::exists(path) && !fs::exists(pathOf(file, ".bak"))) return {};
    try {
        return decryptWithAnyKey(file, readSaved(path));
    } catch (const std::exception& error) {
        logError(fmt::format("[LoadGameData] 로드 실패: {}, 오류: {}", path.string(), error.what()));
        return readBackup(file);
    }
}

// Keeps a file that does not open from being written over: somebody may still be able to read it one day.
void setAside(const SaveFile& file) {
    int number = 1;
    while (fs::exists(pathOf(file, fmt::format(".lost{}", number)))) ++number;
    const fs::path aside = pathOf(file, fmt::format(".lost{}", number));
    std::error_code refused;
    fs::rename(pathOf(file), aside, refused);
    saveTroubles().setAside.push_back(aside.filename());
    logWarning(fmt::format("⚠️ {} 복구 실패 → 기본값으로 초기화", file.name));
}

// Writes the files under one key, all or none. Returns what went wrong, if anything did.
std::string tryToWrite(const SaveTexts& texts, const std::string& key, std::vector<FileText> others = {}) {
    // Encrypting is inside the try as well, so one file that can't be encrypted keeps the whole
    // batch from being written.
    try {
        for (auto& [file, json] : texts) others.push_back({file->name, file->encrypt(json, key)});
        writeTogether(dataFolder(), others);
        return "";
    } catch (const std::exception& error) {
        return error.what();
    }
}

void logRefusal(const std::string& refusal) {
    logError(fmt::format("[SafeWrite] 저장 실패: {}, 오류: {}", dataFolder().string(), refusal));
}

}  // namespace

SaveTroubles& saveTroubles() {
    static SaveTroubles troubles;
    return troubles;
}

DataManager& DataManager::Instance() {
    // The constructor is private, which std::make_unique could not reach.
    if (!instance) instance.reset(new DataManager);
    return *instance;
}

// userUuidBackup is declared before userUuid_ and so is ready when storedKey needs it. Keep that
// order in the class.
DataManager::DataManager() : userUuidBackup(buildSetting("defaultUserKey")), userUuid_(storedKey(userUuidBackup)) {}

void DataManager::close() {
    if (instance) instance->finishWriting();
    instance.reset();
    for (const SaveFile& file : saveFiles())
        if (file.kind == SaveFile::Dictionary) file.take("{}");  // the records went with the instance
    saveTroubles() = {};
}

bool DataManager::load(const SaveFile& file) {
    // Entered before reading, so a second call never reads again, even if the first found nothing;
    // it would overwrite newer changes in memory.
    if (!loaded_.insert(&file).second) return true;
    if (auto json = readWithBackup(file)) {
        file.take(*json);
        return true;
    }
    // Must happen before the defaults are saved under the same name.
    if (fs::exists(pathOf(file))) setAside(file);
    else logInfo("파일을 찾을 수 없습니다: " + pathOf(file).string());
    return false;
}

void DataManager::writeMarked() {
    // Takes up a finished batch without waiting. After a refusal, 60 calls only count down and the
    // next one tries again.
    disk_.finish(0s);
    if (ticksToNextTry_ > 0) --ticksToNextTry_;
    else startWriting();
}

bool DataManager::finishWriting() {
    // startWriting does nothing while a batch is under way, so that one has to end first; the
    // second wait is for the new batch. Together they may take 60 seconds. The countdown after a
    // refusal is not heeded here.
    disk_.finish(flushPatience);
    startWriting();
    disk_.finish(flushPatience);
    return marked_.empty() && beingWritten_.empty();
}

void DataManager::startWriting() {
    if (marked_.empty() || !beingWritten_.empty() || refusing_) return;
    SaveTexts texts;
    // The JSON is made here because the game goes on changing the records while the disk works;
    // the worker sees only copies, of the key too.
    for (auto file : marked_) texts[file] = file->json();
    // With marked_ empty again, a change during the writing marks its file anew for the next
    // batch.
    beingWritten_ = std::exchange(marked_, {});
    disk_.add([this, texts = std::move(texts), key = userUuid_]() -> Workers::LastStep {
        // The capture runs tryToWrite on the worker, while the step is being built. The step
        // itself only calls endWriting.
        return [this, refusal = tryToWrite(texts, key)] { endWriting(refusal); };
    });
}

void DataManager::endWriting(const std::string& refusal) {
    saveTroubles().failedWrites = refusal.empty() ? 0 : saveTroubles().failedWrites + 1;
    if (!refusal.empty()) {
        logRefusal(refusal);
        // Only pointers go back, so the next try writes the records as they are then. With A
        // marked again while A and B were being written, merge moves B and leaves A behind for the
        // clear below.
        marked_.merge(beingWritten_);
        ticksToNextTry_ = ticksBetweenTries;
    }
    beingWritten_.clear();
}

std::optional<std::string> DataManager::storedJson(const SaveFile& file) {
    finishWriting();
    return readWithBackup(file);
}

bool DataManager::opens(const SaveFile& file, const std::string& key) {
    // Otherwise the file could still be older than memory, or in the middle of being replaced.
    // Only the file itself is tried, not its backup.
    finishWriting();
    try {
        decrypt(file, readSaved(pathOf(file)), key);
        return true;
    } catch (const std::exception&) {
        return false;
    }
}

bool DataManager::adoptKey(const std::string& key) {
    // The new files are made from what is on disk, so changes that are not there yet would be
    // lost.
    if (!finishWriting()) return false;
    SaveTexts texts;
    for (auto& file : saveFiles())
        if (auto json = readWithBackup(file)) texts[&file] = *json;
    return replaceAll(texts, key);
}

bool DataManager::restore(const std::map<std::string, std::string>& cloudCopy, const std::string& key) {
    SaveTexts texts;
    for (auto& file : saveFiles()) {
        auto copy = cloudCopy.find(file.cloudKey);
        const std::string json = copy == cloudCopy.end() ? "{}" : copy->second;
        // All copies are checked before the first is written: one damaged text leaves the disk as
        // it was.
        if (!isJsonObject(json)) {
            logError("damaged in the cloud: " + file.cloudKey);
            return false;
        }
        texts[&file] = withinRanges(file, json);
    }
    // Marked changes are about to be replaced and need no writing, but a batch under way must not
    // land on top of the restored files.
    disk_.finish(flushPatience);
    if (!replaceAll(texts, key)) return false;
    refuseSaves();
    return true;
}

bool DataManager::replaceAll(const SaveTexts& texts, const std::string& key) {
    // The key is written together with the files, in both its places, so that neither can be new
    // without the other.
    auto refusal = tryToWrite(texts, key, {keyValues().fileWith(keySetting, key), {spareKeyFile, key}});
    if (!refusal.empty()) {
        logRefusal(refusal);
        return false;
    }
    tryToWrite(texts, key);  // once more, so that the backups open with the new key as well
    keyValues().set(keySetting, key);
    // Changed only after the disk has taken the files; after a refusal the old key still fits
    // them.
    userUuid_ = key;
    return true;
}

void DataManager::refuseSaves() {
    // A batch under way may still end. Later marks pile up, since startWriting turns back, and
    // finishWriting then returns false.
    disk_.finish(flushPatience);
    refusing_ = true;
}
