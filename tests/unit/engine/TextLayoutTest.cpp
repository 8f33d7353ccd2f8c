/*
 * Checks text from markup to picture: tags are stripped, places for line breaks are found for each
 * language, lines are fitted into boxes, and letters and emoji are drawn. Many widths are not
 * fixed numbers but come from the text itself: a layout of width 0 has no limit and gives the
 * natural size, and 1 less than that forces a second line. The text language is global state,
 * which the test of line breaks changes and puts back to ENG.
 */
#include "engine/text/TextLayout.h"

#include <gtest/gtest.h>

#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "engine/drawing/DrawList.h"
#include "engine/pictures/Emoji.h"
#include "engine/text/Font.h"
#include "engine/text/Fonts.h"
#include "engine/text/TextBreaks.h"
#include "engine/text/TextLanguage.h"

namespace {

TEST(TextLayoutTest, TakesOnlyMarkupForMarkup) {
    const struct {
        const char *markup, *text;
    } cases[]{
        {"86<size=6>/<color=#FF0000>100</color></size>", "86/100"},
        {"<p>One<br>two</p><p>three</p>", "One\ntwo\nthree"},
        {"<span class=\"alert\">Look <b>out</b></span><br/>now", "Look out\nnow"},
        {"<Bonus> a < b <color=#12> <size=x> </color> <3", "<Bonus> a < b <color=#12> <size=x> </color> <3"},
    };
    int errors = 0;
    const auto log = hearLog([&](LogLevel, std::string_view) { ++errors; });
    for (auto& c : cases) EXPECT_EQ(withoutMarkup(c.markup), c.text);
    EXPECT_EQ(errors, 3);  // a colour and a size that aren't any, and an end without a beginning

    const std::string name = "<b>Ann Lee</b>";
    // asName keeps the tags inside the name as plain letters, while the bold tags of the pattern
    // itself still count as markup.
    const std::string greeting = fill("<b>Hi {name}</b>", {{"name", asName(name)}});
    EXPECT_EQ(withoutMarkup(greeting), "Hi <b>Ann Lee</b>");
    const TextLayout lines(greeting, {}, TextLayout(greeting, {}, 0).size().x - 1);
    EXPECT_EQ(lines.lines(), 2);
    EXPECT_TRUE(lines.fits());  // "Hi" alone, then the name
}

// | is a place to go on in the next line, and / one within a phrase
std::string broken(std::string_view text) {
    std::string result;
    size_t from = 0;
    // Each entry ends a piece at `at`. A harm below 0.5 marks a good place, below 1 a poorer one,
    // and anything higher a place within a phrase; the end of the text gets no mark.
    for (auto [at, forced, harm] : lineBreaks(text)) {
        result.append(text.substr(from, at - from))
            .append(at == text.size() ? ""
                    : harm < 0.5      ? "|"
                    : harm < 1        ? "~"
                                      : "/");
        from = at;
    }
    return result;
}

TEST(TextLayoutTest, BreaksLinesAsEachLanguageDoes) {
    const struct {
        const char *language, *text;
    } cases[]{
        {"ENG", "Save |10\u00A0km |on |2026-12-24 |(well-|known)"},
        {"ENG", "Rent |(3%) |-$30 |- |done"},
        {"ENG", "$1M /200K /50 |for |hens"},
        {"KOR", "도넛이 |하나(반) |있었는데. |앤..."},
        {"JPN", "「あっ」|と|いっ/ちゃっ/た|コー/ヒー。"},
        {"JPN", "手/放/し/た~も/の/は\u200B|も/ど/り/ま/せ/ん。"},
        {"JPN", "贈/り/も/の/を|く/れ/て"},
        {"JPN", "い/き/も/の/を|見/つ/け/て|く/だ/さ/い。"},
        {"CHT", "一/半，|安|（手/機）|呢？"},
        {"TAI", "ผม\u200B|แอน\u200B|นะ"},
    };
    for (auto& c : cases) {
        setTextLanguage(c.language);
        std::string text = c.text;
        // The marks are the expected result and are removed to get the input, so a case cannot
        // contain |, ~ or / as text of its own.
        std::erase_if(text, [](char sign) { return sign == '|' || sign == '~' || sign == '/'; });
        EXPECT_EQ(broken(text), c.text);
    }
    setTextLanguage("ENG");
}

TEST(TextLayoutTest, FitsTextsIntoTheirBoxes) {
    const TextStyle plain, balanced{.balanced = true}, caption{.wrap = false, .shrinkTo = 0.8f};
    const float natural = TextLayout("one two three four", plain, 0).size().x;

    const TextLayout greedy("one two three four", plain, natural - 1),
        even("one two three four", balanced, natural - 1);
    EXPECT_EQ(greedy.lines(), 2);
    EXPECT_EQ(even.lines(), 2);
    EXPECT_LT(even.size().x, greedy.size().x);
    const TextLayout sentences("One. Two three four", balanced, natural - 1);
    // The balanced break falls after the sentence, though "One. Two" and "three four" would be
    // more even, so the second line is the widest.
    EXPECT_FLOAT_EQ(sentences.size().x, TextLayout("Two three four", plain, 0).size().x);
    EXPECT_EQ(TextLayout("one <nobr>two three four</nobr>", plain, natural - 1).lines(), 2);
    EXPECT_FALSE(TextLayout("one two three four", plain, natural - 1, 20).fits());

    // 0.9 of the natural width is reached by shrinking, as the caption may go down to 0.8; the 0.7
    // below is past that limit.
    const TextLayout shrunk("one two three four", caption, natural * 0.9f);
    EXPECT_EQ(shrunk.lines(), 1);
    EXPECT_TRUE(shrunk.fits());
    EXPECT_FALSE(TextLayout("one two three four", caption, natural * 0.7f).fits());

    const TextLayout torn("Abcdefghijklmnopqrstuvwxyz", plain, 50);
    EXPECT_LE(torn.size().x, 50);
    EXPECT_FALSE(torn.fits());
}

TEST(TextLayoutTest, TypesLetterByLetter) {
    Atlas pages;
    const TextLayout text("<color=red>กี้</color> 👨‍👩‍👧!\nÀ ▼", {}, 0);
    // The Thai letter with its two marks counts as one, and so does the joined family emoji.
    // Blanks count, as letters 2 and 6, but the line break does not.
    EXPECT_EQ(text.letters(), 7);

    size_t before = 0;
    for (int letters : {1, 3, 4, 5, 7}) {  // blanks show nothing
        DrawList list;
        list.begin({500, 500});
        list.setView({4, 0, 0, -4, 0, 0});
        text.draw(list, {}, {{50, -50}, {100, 100}}, letters);
        EXPECT_GT(list.vertices().size(), before);
        before = list.vertices().size();
    }
}

TEST(TextLayoutTest, HasEverySignOfTheGame) {
    for (const char* sign :
         {"★", "♥", "♡", "✔", "▲", "▼", "▶", "♀", "♂", "➥", "×", "→", "º", "ễ", "ที่", "한", "円", "「", "🌼"})
        for (bool bold : {false, true}) EXPECT_TRUE(fontFor(sign, bold).has(firstSign(sign))) << sign;
    // U+FE0F asks for the emoji form of the heart, which must come from another font.
    EXPECT_NE(&fontFor("♥", false), &fontFor("♥\uFE0F", false));
}

TEST(TextLayoutTest, MakesPicturesOfEmoji) {
    const Bitmap flower = emojiBitmap("🌼", 50);
    ASSERT_EQ(flower.pixels.size(), 2500u);
    // Row 25, column 25 of 50 is the middle, whose top byte shows it opaque; the corner is fully
    // transparent.
    EXPECT_EQ(flower.pixels[25 * 50 + 25] >> 24, 255u);
    EXPECT_EQ(flower.pixels[0], 0u);
    for (const char* other : {"한", " ", ""}) EXPECT_TRUE(emojiBitmap(other, 50).pixels.empty()) << other;
}

}  // namespace
