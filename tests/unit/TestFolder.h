#pragma once

#include <gtest/gtest.h>

#include <filesystem>
#include <string>

// An empty folder of the running test's own, in memory, where waiting for the disk costs nothing
struct TestFolder {
    TestFolder() = default;
    ~TestFolder() { std::filesystem::remove_all(path); }
    TestFolder(const TestFolder&) = delete;

    const std::filesystem::path path = [] {
        std::string name = "/dev/shm/dandelion-test-XXXXXX";
        return std::filesystem::path(mkdtemp(name.data()));
    }();
};
