/*
 * A hook counts warnings while its handle is held, so the second message goes unheard.
 */
#include "engine/base/Log.h"

#include <gtest/gtest.h>

TEST(Log, HookHearsMessagesUntilItsHandleGoes) {
    int heard = 0;
    auto handle = hearLog([&](LogLevel level, std::string_view) { heard += level == LogLevel::Warning; });
    logWarning("first");
    handle.reset();
    logWarning("second");
    EXPECT_EQ(heard, 1);
}
