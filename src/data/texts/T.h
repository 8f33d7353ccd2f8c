#pragma once

#include <string>
#include <string_view>

// The texts of the game by number, in the language that the player chose. A number without a text gives an empty one.
// Placeholders such as {name} are filled in by the caller.
struct T {
    static std::string W(int uid);   // words: labels, names of things, short captions
    static std::string S(int uid);   // sentences: notices, toasts, talk
    static std::string S2(int uid);  // more sentences: shops, the bird, clubs and events
    static std::string M(int uid);   // phone messages and the answers to them
    static std::string M2(int uid);  // answer buttons; first words of colleagues and classmates
    static std::string Fish(int uid);
    static std::string birdName(int look);

    static std::string byKey(std::string_view key);  // as templates name a text: "W60", "S46", "S2:5"

    // Small talk on the campus board, by thread and step 0 to 4: the player's two answers, and the reply
    static std::string STalk_t(int uid, int step);
    static std::string STalk_f(int uid, int step);
    static std::string STalk_t_reply(int uid, int step);
    static std::string STalk_justreply(int uid) { return STalk_t_reply(uid, 1); }  // stands by itself, too
};
