/*
 * Loads encrypted save files and writes changed ones back in the background. Saving only marks a
 * file; writeMarked later hands the marked texts to one asynchronous write at a time, and the
 * marks come back if it fails. Reading tries several keys and then the backup. Changing the key or
 * restoring a cloud copy rewrites the files and the stored key in one batch, after any running
 * write has ended.
 */
#include "data/DataManager.h"

#include <fmt/format.h>

#include <chrono>
#include <memory>
#include <utility>

#include "engine/BuildSettings.h"
#include "engine/DataFolder.h"
#include "engine/KeyValues.h"
#include "engine/Log.h"

namespace fs = std::filesystem;

namespace {

constexpr auto keySetting = "UserUuidKey";
constexpr int ticksBetweenTries = 60;

std::unique_ptr<DataManager> instance;

fs::path pathOf(const SaveFile& file, const std::string& ending = "") { return dataFolder() / (file.name + ending); }

// Text that decrypts to something other than a JSON object counts as a wrong key and throws.
std::string decrypt(const SaveFile& file, const std::string& text, const std::string& key) {
    auto json = file.decrypt(text, key);
    if (!isJsonObject(json)) throw std::runtime_error("the key does not fit");
    return json;
}

// Files from before the player signed in have other keys, and the first dictionaries had none.
std::string decryptWithAnyKey(const SaveFile& file, const std::string& text) {
    if (file.kind == SaveFile::Dictionary && isJsonObject(text)) return text;
    auto& data = DataManager::Instance();
    // The current key comes first, as startWriting encrypts with it; the first key that yields a
    // JSON object wins.
    const std::pair<const char*, std::string> keys[] = {{"userUuid", data.userUuid()},
                                                        {"userUuidBackup", data.userUuidBackup},
                                                        {"EncryptionKey", buildSetting("passPhrase")}};
    for (auto& [name, key] : keys) {
        try {
            return decrypt(file, text, key);
        } catch (const std::exception& error) {
            logWarning(fmt::format("[{}] 키로 복호화 실패: {}", name, error.what()));
        }
    }
    throw std::runtime_error("no key fits");
}

std::optional<std::string> readBackup(const SaveFile& file) {
    auto backup = pathOf(file, ".bak");
    if (!fs::exists(backup)) return {};
    logWarning("백업 복구 시도 중: " + backup.string());
    try {
        auto json = decryptWithAnyKey(file, readFile(backup));
        std::error_code notCopied;
        // Copies only after the backup has opened. If the copy fails, notCopied takes the error
        // and the text is still returned.
        fs::copy_file(backup, pathOf(file), fs::copy_options::overwrite_existing, notCopied);
        logInfo("✅ 백업 복구 완료");
        return json;
    } catch (const std::exception& error) {
        logError(fmt::format("백업 복구 실패: {}", error.what()));
        return {};
    }
}

std::optional<std::string> readWithBackup(const SaveFile& file) {
    auto path = pathOf(file);
    // Empty without an error only when both files are missing; if just the main one is, the failed
    // read leads to the backup.
    if (!fs::exists(path) && !fs::exists(pathOf(file, ".bak"))) return {};
    try {
        return decryptWithAnyKey(file, readFile(path));
    } catch (const std::exception& error) {
        logError(fmt::format("[LoadGameData] 로드 실패: {}, 오류: {}", path.string(), error.what()));
        return readBackup(file);
    }
}

// Keeps a file that does not open from being written over: somebody may still be able to read it one day.
void setAside(const SaveFile& file) {
    // Takes the first free number: beside .lost1 and .lost2 the file becomes .lost3.
    int number = 1;
    while (fs::exists(pathOf(file, fmt::format(".lost{}", number)))) ++number;
    fs::rename(pathOf(file), pathOf(file, fmt::format(".lost{}", number)));
    logWarning(fmt::format("⚠️ {} 복구 실패 → 기본값으로 초기화", file.name));
}

bool writeNow(const std::vector<FileText>& files) {
    try {
        writeTogether(dataFolder(), files);
        return true;
    } catch (const std::exception& error) {
        logError(fmt::format("[SafeWrite] 저장 실패: {}", error.what()));
        return false;
    }
}

}  // namespace

DataManager& DataManager::Instance() {
    if (!instance) instance.reset(new DataManager);
    return *instance;
}

// userUuidBackup must be declared before userUuid_, because members are initialised in that order
// and the second reads the first.
DataManager::DataManager()
    : userUuidBackup(buildSetting("defaultUserKey")), userUuid_(keyValues().text(keySetting, userUuidBackup)) {}

void DataManager::close() {
    if (instance) instance->finishWriting();
    instance.reset();
}

bool DataManager::load(const SaveFile& file) {
    // Marks the file as loaded before reading, so later calls return true at once. False comes at
    // most once per file and tells LoadGameData to mark the defaults for writing.
    if (!loaded_.insert(&file).second) return true;
    if (auto json = readWithBackup(file)) {
        file.take(*json);
        return true;
    }
    if (fs::exists(pathOf(file))) setAside(file);
    return false;
}

void DataManager::LoadGameData(const std::string& fileName) {
    auto file = findSaveFile(fileName, SaveFile::Record);
    if (file && !load(*file)) mark(*file);
}

void DataManager::SaveGameData(const std::string& fileName) {
    if (auto file = findSaveFile(fileName, SaveFile::Record)) mark(*file);
}

void DataManager::writeMarked() {
    if (diskIsBusy()) return;
    // After a failure 60 calls pass, the one that noticed it included, before the next starts a
    // write.
    if (ticksToNextTry_ > 0) --ticksToNextTry_;
    else startWriting();
}

// The first wait may bring back marks from a failed write, which startWriting then tries again
// without regard to the countdown. True means that nothing is left to write.
bool DataManager::finishWriting() {
    waitForDisk();
    startWriting();
    waitForDisk();
    return marked_.empty();
}

void DataManager::startWriting() {
    if (marked_.empty() || refusing_) return;
    std::map<const SaveFile*, std::string> texts;
    // The JSON is made on the calling thread, so records may change while the task encrypts and
    // writes its own copies.
    for (auto file : marked_) texts[file] = file->json();
    writing_ = std::async(std::launch::async, [texts = std::move(texts), key = userUuid_, folder = dataFolder()] {
        std::vector<FileText> files;
        for (auto& [file, json] : texts) files.push_back({file->name, file->encrypt(json, key)});
        writeTogether(folder, files);
    });
    // Empties marked_, so a file marked during the write is written again in the next round.
    beingWritten_ = std::exchange(marked_, {});
}

bool DataManager::diskIsBusy() {
    if (!writing_.valid()) return false;
    if (writing_.wait_for(std::chrono::seconds(0)) != std::future_status::ready) return true;
    try {
        // Rethrows what the task threw and leaves writing_ invalid, so each result is collected
        // once.
        writing_.get();
    } catch (const std::exception& error) {
        logError(fmt::format("[SafeWrite] 저장 실패: {}", error.what()));
        // Joins the failed files with those marked meanwhile; their JSON is made anew at the next
        // try.
        marked_.merge(beingWritten_);
        ticksToNextTry_ = ticksBetweenTries;
    }
    return false;
}

void DataManager::waitForDisk() {
    if (writing_.valid()) writing_.wait();
    // Called for its side effect: it collects the result and restores the marks after a failure.
    diskIsBusy();
}

std::optional<std::string> DataManager::storedJson(const SaveFile& file) {
    finishWriting();
    return readWithBackup(file);
}

bool DataManager::opens(const SaveFile& file, const std::string& key) {
    finishWriting();
    try {
        decrypt(file, readFile(pathOf(file)), key);
        return true;
    } catch (const std::exception&) {
        return false;
    }
}

bool DataManager::adoptKey(const std::string& key) {
    // The files are read back from disk below, so unsaved changes would be missing under the new
    // key.
    if (!finishWriting()) return false;
    std::vector<FileText> files;
    for (auto& file : saveFiles())
        if (auto json = readWithBackup(file)) files.push_back({file.name, file.encrypt(*json, key)});
    return replaceAll(std::move(files), key);
}

bool DataManager::restore(const std::map<std::string, std::string>& cloudCopy, const std::string& key) {
    std::vector<FileText> files;
    // Checks every copy before anything is written, so one damaged entry leaves disk and key as
    // they were. A file absent from the cloud is replaced by an empty object.
    for (auto& file : saveFiles()) {
        auto copy = cloudCopy.find(file.cloudKey);
        auto json = copy == cloudCopy.end() ? "{}" : copy->second;
        if (!isJsonObject(json)) {
            logError("damaged in the cloud: " + file.cloudKey);
            return false;
        }
        files.push_back({file.name, file.encrypt(json, key)});
    }
    waitForDisk();
    if (!replaceAll(std::move(files), key)) return false;
    // The records in memory still date from before the restore, and a later save would write them
    // over it.
    refuseSaves();
    return true;
}

bool DataManager::replaceAll(std::vector<FileText> files, const std::string& key) {
    // The key travels in the same batch as the files it opens; memory takes it over only once that
    // write has succeeded.
    files.push_back(keyValues().fileWith(keySetting, key));
    if (!writeNow(files)) return false;
    writeNow(files);  // once more, so that the backups open with the new key as well
    keyValues().set(keySetting, key);
    userUuid_ = key;
    return true;
}

void DataManager::refuseSaves() {
    waitForDisk();
    refusing_ = true;
}
