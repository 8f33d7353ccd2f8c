#pragma once

#include <gtest/gtest.h>

#include <filesystem>
#include <string>

// An empty folder of the running test's own
struct TestFolder {
    TestFolder() = default;
    ~TestFolder() { std::filesystem::remove_all(path); }
    TestFolder(const TestFolder&) = delete;

    const std::filesystem::path path = [] {
        std::string name = std::filesystem::temp_directory_path() / "dandelion-test-XXXXXX";
        return std::filesystem::path(mkdtemp(name.data()));
    }();
};
