/*
 * Checks that KeyValues keeps its values in a file from one instance to the next, and falls back
 * on a backup when that file is cut short or gone.
 */
#include "engine/platform/KeyValues.h"

#include <gtest/gtest.h>

#include <fstream>

#include "TestFolder.h"

TEST(KeyValues, OutliveTheProgram) {
    TestFolder folder;
    auto file = folder.path / "KeyValues.json";
    {
        KeyValues values(file);
        values.set("Lang", "한국어 \"🌼\"");
        values.set("TargetFPS", 60);
        values.set("gone", 1);
        values.remove("gone");
    }
    // The first instance ended with its block, so this one has to read the file.
    KeyValues values(file);
    EXPECT_EQ(values.text("Lang"), "한국어 \"🌼\"");
    EXPECT_EQ(values.number("TargetFPS"), 60);
    EXPECT_FALSE(values.has("gone"));
    EXPECT_EQ(values.number("Lang", 7), 7) << "a text is no number";
}

TEST(KeyValues, DamagedOrMissingFileGivesWayToItsBackup) {
    TestFolder folder;
    auto file = folder.path / "KeyValues.json";
    KeyValues values(file);
    values.set("UserUuidKey", "cloud");
    values.set("Langint", 3);
    // This overwrites the file with half an object. The stream is a temporary and closes with the
    // statement, before the next line reads.
    std::ofstream(file) << "{\"UserUuid";
    EXPECT_EQ(KeyValues(file).text("UserUuidKey"), "cloud");
    std::filesystem::remove(file);
    EXPECT_EQ(KeyValues(file).text("UserUuidKey"), "cloud");
}
