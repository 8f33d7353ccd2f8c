/*
 * Checks how format and fill put arguments into patterns: format by position, with an optional
 * form after a colon, and fill by name. The signs for thousands and decimals are shared state set
 * through writeNumbersWith.
 */
#include "engine/base/Format.h"

#include <gtest/gtest.h>

#include <limits>

#include "engine/base/NumberSigns.h"

namespace {

TEST(FormatTest, WritesNumbersInEveryForm) {
    const struct {
        std::string_view pattern;
        Argument number;
        const char* expected;
    } cases[]{
        {"{0}", 1234567, "1234567"},    {"{0}", 0.1f, "0.1"},
        {"{0}", 1e5, "100000"},         {"{0}", -5000.0, "-5000"},
        {"{0}", 2.50, "2.5"},           {"{0}", std::int64_t(1) << 40, "1099511627776"},
        {"{0:n0}", 999, "999"},         {"{0:n0}", 1234567, "1,234,567"},
        {"{0:n0}", -1000, "-1,000"},    {"{0:n0}", -100, "-100"},
        {"{0:n0}", 2.5, "2"},           {"{0:n0}", 3.5f, "4"},
        {"{0:n1}", 1234.56, "1,234.6"}, {"{0:n1}", 5, "5.0"},
        {"{0:n0}", -0.4, "0"},          {"{0:F1}", 1234.56, "1234.6"},
        {"{0:F0}", 0.5, "0"},           {"{0:D2}", 7, "07"},
        {"{0:D2}", -7, "-07"},          {"{0:D2}", 123, "123"},
        {"{0:0.#}", 12.0, "12"},        {"{0:0.#}", 0.25, "0.2"},
        {"{0:0.###}", 0.03, "0.03"},    {"{0:0.0#}", 3, "3.0"},
        {"{0:0}%", 29.5, "30%"},        {"{0:n0}", "$1K", "$1K"},
        {"{0:00.0}", 5.25, "05.2"},
    };
    // Halves go to the even neighbour: 2.5 gives 2, 3.5 gives 4 and 29.5 gives 30. What rounds to
    // zero loses its minus, and a text passes through a number form unchanged.
    for (auto& c : cases) EXPECT_EQ(format(c.pattern, c.number), c.expected) << c.pattern;
    // The largest double has 309 digits before the point; the point and one decimal make 311.
    EXPECT_EQ(format("{0:F1}", std::numeric_limits<double>::max()).size(), 311u);
}

TEST(FormatTest, WritesNumbersWithTheSignsOfTheLanguage) {
    writeNumbersWith({'.', ','});
    EXPECT_EQ(format("{0:n1} {0:0.##} {1:n0} {1} {0}", 1234.5, 10'000), "1.234,5 1234,5 10.000 10000 1234.5");
    // Puts the usual signs back, which other tests in this process count on.
    writeNumbersWith({});
}

TEST(FormatTest, ReplacesInOnePassAndKeepsWhatItDoesNotKnow) {
    // An inserted "{1}" is not looked at again, so it stays as text.
    EXPECT_EQ(format("{1}{0:n0} {0}", "{1}", "+"), "+{1} {1}");
    EXPECT_EQ(format("{2} {name} {", 1), "{2} {name} {");
    EXPECT_EQ(format("{{0}}", 1), "{1}");
    EXPECT_EQ(fill("{name}, {num} for {item}", {{"name", "{num}"}, {"num", 3}}), "{num}, 3 for {item}");
    EXPECT_EQ(fill("{num} hours, {part}", {{"num", 1250}, {"part", 0.5}}), "1,250 hours, 0.5");
}

}  // namespace
