#pragma once

#include <optional>
#include <string>
#include <utility>
#include <variant>
#include <vector>

#include "engine/base/Vec.h"

enum class Pointer { Down, Move, Up };
enum class Key { Back, Enter, Erase, Delete, Left, Right, Home, End, SelectAll, Copy, Cut, Paste };

struct PointerEvent {
    Pointer kind;
    Vec2 at;  // in pixels of the window, from its upper left corner
};
struct WheelEvent {
    Vec2 at;
    float notches;  // towards the end of a list
};
struct KeyEvent {
    Key key;
};
// A piece of text as the keyboard or the input method gives it. A piece that is still being composed shows at the
// cursor, and the next one takes its place.
struct TextEvent {
    std::string text;
    bool composing = false;
};
using InputEvent = std::variant<PointerEvent, WheelEvent, KeyEvent, TextEvent>;

// What the player did since the last tick, in order. Whoever reads it does so in Phase::Input.
class Input {
   public:
    Input();
    ~Input();

    void add(InputEvent event) { waiting.push_back(std::move(event)); }
    std::vector<InputEvent> take() { return std::exchange(waiting, {}); }

    std::optional<Rect> typing;  // the open text field, in pixels: the keyboard shows, and text events come

   private:
    std::vector<InputEvent> waiting;
};

Input& input();
