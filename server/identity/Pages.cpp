/*
 * Builds the HTML pages of the sign-in. The constructor loads their texts from a CSV file, in a
 * column for each language, and fails at once if some are lacking. The pages then fill fixed
 * templates with these texts and the request's values, which pass through escaped first, and page
 * adds the common frame and headers.
 */
#include "server/identity/Pages.h"

#include <fmt/format.h>

#include "data/texts/Csv.h"

namespace server {

namespace {

// The order is a contract: a tag's place is the digit that languageOf accepts and the column of
// the CSV file, counted after the texts' numbers. A new order here would show texts under the
// wrong language.
constexpr const char* languageTags[]{"ko", "en", "th", "id", "zh-Hant", "ja", "pt-BR", "es", "fil", "vi"};
constexpr int english = 1;

// Goes into the frame as an argument and not as part of the format, so its braces need no
// doubling.
constexpr auto style = R"(
body { margin: 0; min-height: 100vh; display: grid; place-items: center; background: linear-gradient(#BFE3F2, #FFF8EC 70%, #CFE8B8);
       color: #4A3B35; font: 16px/1.4 "Noto Sans", sans-serif; }
main { box-sizing: border-box; width: min(92vw, 400px); margin: 40px 0; padding: 0 24px 16px; background: #FFF8EC;
       border: 2px solid #D3B88A; border-radius: 28px; box-shadow: 0 6px #4A3B3529; text-align: center; }
h1 { width: fit-content; margin: -22px auto 16px; padding: 6px 24px; background: #B37A4C; border: 2px solid #8E5E3F;
     border-radius: 14px; color: #FFF8EC; font-size: 20px; }
h2 { margin: 0; font-size: 20px; }
label { display: block; margin: 12px 0; font-weight: bold; text-align: left; }
input, button { box-sizing: border-box; width: 100%; padding: 10px 14px; border: 2px solid #D3B88A; border-radius: 16px;
                color: inherit; font: inherit; }
input { margin-top: 4px; background: #FCEFD9; font-weight: normal; }
button { margin-top: 10px; background: #FFF8EC; border-bottom-width: 6px; font-weight: bold; cursor: pointer; }
button[value=signIn] { background: #8FCB7D; border-color: #4E8F57; }
.soft { color: #7E6A5F; font-size: 14px; }
.alert { color: #C9503F; font-weight: bold; }
.alert:empty { display: none; }
)";

// This is a format string: each name in braces is filled by Pages::password, and a literal brace
// would have to be doubled. Both buttons send the same form, and the value of wish tells them
// apart.
constexpr auto passwordForm = R"(<h2>{title}</h2><p class="soft">{own}</p><p class="alert" role="alert">{complaint}</p>
<form method="post" action="password"><input type="hidden" name="attempt" value="{attempt}">
<label>{nameLabel}<input name="name" value="{name}" maxlength="40" autocomplete="username" required autofocus></label>
<label>{passwordLabel}<input name="password" type="password" minlength="8" autocomplete="current-password" required></label>
<button name="wish" value="signIn">{signIn}</button><button name="wish" value="create">{create}</button></form>
<p class="soft">{rules}</p>)";

std::string escaped(std::string_view text) {
    std::string html;
    for (const char sign : text) {
        // Quotes are replaced as well because some values stand inside attributes. "<b>" becomes
        // "&#60;b&#62;", and the bytes of UTF-8 letters pass unchanged.
        if (std::string_view("&<>\"'").find(sign) == std::string_view::npos) html += sign;
        else html += fmt::format("&#{};", static_cast<int>(sign));
    }
    return html;
}

// The content is put in as it is, so callers must have escaped whatever isn't markup.
Response page(int status, std::string_view languageTag, std::string_view content) {
    constexpr auto frame = R"(<!doctype html><html lang="{}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>Dandelion Days</title>
<style>{}</style><main><h1>Dandelion Days</h1>{}</main></html>)";
    return {status,
            fmt::format(frame, languageTag, style, content),
            "text/html; charset=utf-8",
            {{"Content-Security-Policy", "default-src 'none'; style-src 'unsafe-inline'; frame-ancestors 'none'"},
             {"Referrer-Policy", "no-referrer"}}};
}

}  // namespace

Pages::Pages(const std::filesystem::path& file) {
    for (auto& row : csvRows(file)) {
        const auto text = static_cast<Text>(std::atoi(row[0].c_str()));
        // Rows with other numbers are passed over, so the file may hold more than these texts. Of
        // two rows with the same number the later one counts.
        if (text >= Text::Title && text < Text::None) texts[static_cast<int>(text)].assign(row.begin() + 1, row.end());
    }
    // Each text has its own key, so the number of keys shows whether one is lacking. This is
    // tested before the first text is looked at, which an empty map wouldn't have.
    const bool whole = texts.size() == std::size_t(Text::None) - std::size_t(Text::Title);
    if (!whole || texts.begin()->second.size() < std::size(languageTags))
        throw std::runtime_error(file.string() + " has no words for the sign-in page");
}

std::string Pages::words(Text text, int language) const {
    // None gives an empty string, and the style hides an alert that is empty. So a form without a
    // complaint needs no template of its own.
    return text == Text::None ? "" : escaped(texts.at(static_cast<int>(text)).at(language));
}

// The language is used as an index unchecked, so it has to be one that languageOf returned. The
// name is put back into the form for another try; the password isn't.
Response Pages::password(int language, const std::string& attempt, const std::string& name, Text complaint) const {
    using namespace fmt::literals;
    const auto said = [&](Text text) { return words(text, language); };
    return page(
        200, languageTags[language],
        fmt::format(fmt::runtime(passwordForm), "title"_a = said(Text::Title), "own"_a = said(Text::OwnAccount),
                    "complaint"_a = said(complaint), "attempt"_a = escaped(attempt), "nameLabel"_a = said(Text::Name),
                    "name"_a = escaped(name), "passwordLabel"_a = said(Text::Password), "signIn"_a = said(Text::SignIn),
                    "create"_a = said(Text::Create), "rules"_a = said(Text::Rules)));
}

// Takes no language and says the same in all of them. Each paragraph carries its own tag, and the
// page's is empty, which in HTML means unknown.
Response Pages::tooLate() const {
    std::string content;
    for (int language = 0; language < std::ssize(languageTags); ++language)
        content += fmt::format(R"(<p lang="{}">{}</p>)", languageTags[language], words(Text::TooLate, language));
    return page(400, "", content);
}

Response Pages::message(const std::string& text) { return page(200, "", "<p>" + escaped(text) + "</p>"); }

int Pages::languageOf(const std::string& number) {
    // "3" gives 3, which is "id" among the tags. Empty text, "12" and "x" give English. Each digit
    // has a tag, as there are ten.
    return number.size() == 1 && number[0] >= '0' && number[0] <= '9' ? number[0] - '0' : english;
}

}  // namespace server
