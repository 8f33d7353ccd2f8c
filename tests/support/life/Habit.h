#pragma once

#include <functional>
#include <string>
#include <vector>

class Life;
class Object;

// Something that the player made of code does of its own accord, one file a subject under habits/:
//     const Habit fishing{"fishing", Habit::Morning, 0.2f, [](Life& life) { life.tap("UI_Bot_iconObj6"); … }};
// It begins at home with nothing open, and may end anywhere: Life closes what is open and goes home. It keeps nothing
// in mind from one time to the next, since after a kill the week's round begins anew.
struct Habit {
    enum When {
        Morning,  // with the week's energy
        Day,      // class and work, which use it up
        Evening,  // with the week's pay
        Night,    // sleep
    };
    using Work = std::function<bool(Life&)>;  // whether its deed got done

    Habit(const char* name, When when, float likely, bool (*work)(Life&));
    Habit(const char* name, When when, float likely, void (*work)(Life&));  // it fails where it can't do it
    static const std::vector<const Habit*>& all();                          // by their time, then by their name

    std::string name;
    When when;
    float likely;  // in any one week
    Work work;
};

// What the player does about something that comes up, whatever it was waiting for:
//     const Reaction question{"_RSelect", [](Life& life, Object&) { return life.tapAny("Img_TalkBox*"); }};
// It is called while the thing is shown and, if it is a button, can be tapped. The first part of the name holds no "*"
// or "~", and is of the interface. Work that answers false found nothing to do yet.
struct Reaction {
    using Work = std::function<bool(Life&, Object&)>;

    Reaction(const char* name, bool (*work)(Life&, Object&));
    Reaction(const char* name, void (*work)(Life&, Object&));
    Reaction(const char* name);   // a tap on it is all
    static bool any(Life& life);  // to one of them; false when nothing has come up

    std::string name;
    Work work;
};
