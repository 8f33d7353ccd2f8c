/*
 * Checks which addresses a Device agrees to open, and that a Computer gives usable facts about its
 * machine.
 */
#include <gtest/gtest.h>

#include "engine/platform/Computer.h"
#include "engine/platform/Device.h"

TEST(Device, OpensAddressesOfTheWebAndOfMailOnly) {
    Device device;
    EXPECT_TRUE(device.open("https://example.org/fans?page=1&sort=new"));
    EXPECT_TRUE(device.open("mailto:help@example.org?subject=Hello%20there"));
    for (const char* address : {"", "/etc/passwd", "file:///etc/passwd", "javascript:alert(1)", "--help", "https:/x"})
        EXPECT_FALSE(device.open(address)) << address;
    // The two accepted addresses are counted and the six refused ones are not, "https:/x" with its
    // single slash among them.
    EXPECT_EQ(device.openedAddresses().size(), 2u);
}

TEST(Device, KnowsTheComputer) {
    Computer computer;
    EXPECT_FALSE(computer.model().empty());
    EXPECT_GT(computer.processors(), 0);
    EXPECT_GT(computer.memory(), 0);
    EXPECT_GE(computer.language().size(), 2u);
}
