/*
 * Checks which characters of a typed name survive, and that its length is counted in letters after
 * the cleaning.
 */
#include "hub/PlayerName.h"

#include <gtest/gtest.h>

namespace {

TEST(PlayerNameTest, KeepsTheLettersOfAllLanguagesAndNothingElse) {
    // Decomposed accents come out composed, broken bytes vanish, and tags lose just their signs:
    // "<b>Bo</b>" leaves b, Bo and b.
    const std::pair<const char*, const char*> cases[]{
        {" A B!", "AB"},
        {"Anna Maria!", "AnnaMaria"},
        {"Zoë", "Zoë"},
        {"J\u00F6rg×2", "Jörg×2"},
        {"Zoe\u0308", "Zoë"},
        {"Tie\u0302\u0301ng", "Tiếng"},
        {"ㅋㅋ", ""},
        {"민들레", "민들레"},
        {"น้ำใส", "น้ำใส"},
        {"蒲公英 たんぽぽ", "蒲公英たんぽぽ"},
        {"🌼 ...", ""},
        {"<b>Bo</b>", "bBob"},
        {"\xFF"
         "Bo\xC3",
         "Bo"},
    };
    for (auto [typed, name] : cases) EXPECT_EQ(PlayerName(typed).text, name);
}

// "AnnOfGreen" has 10 letters and fits; "Dandelionny" has 11.
TEST(PlayerNameTest, TenLettersAreTheMost) {
    EXPECT_FALSE(PlayerName("Ann Of Green!").tooLong());
    EXPECT_FALSE(PlayerName("민들레민들레민들레꽃").tooLong());
    EXPECT_TRUE(PlayerName("Dandelionny").tooLong());
}

}  // namespace
