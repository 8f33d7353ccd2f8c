#pragma once

#include <filesystem>
#include <vector>

#include "server/base/Http.h"

namespace server {

// What the player sees in the browser, in the game's own words and colours. A language is the game's number for it.
class Pages {
   public:
    // Rows of the game's second table of sentences
    enum class Text {
        Title = 2450,
        OwnAccount,
        Name,
        Password,
        SignIn,
        Create,
        Rules,
        Wrong,
        TooFast,
        NameTaken,
        TooLate,
        None
    };

    explicit Pages(const std::filesystem::path& texts);

    Response password(int language, const std::string& attempt, const std::string& name = "",
                      Text complaint = Text::None) const;
    Response tooLate() const;  // nobody knows the language any more, so it speaks all of them

    static Response message(const std::string& text);
    static int languageOf(const std::string& number);  // English when it is none

   private:
    std::string words(Text text, int language) const;

    std::map<int, std::vector<std::string>> texts;
};

}  // namespace server
