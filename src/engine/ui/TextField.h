#pragma once

#include "engine/platform/Input.h"
#include "engine/ui/Button.h"

class Text;

// One line that a player types. A tap opens it, and whatever is tapped beside it closes it again.
class TextField : public Button {
   public:
    const std::string& text() const { return typed; }
    void set(std::string text);
    void limit(std::size_t letters) { most = letters; }
    std::function<void()> onEnter;

    Rect pixels() const;  // its place in the window

    void open();
    void close();
    void take(Key key);
    void take(const TextEvent& event);

    void created() override;
    void shown() override;
    void hidden() override;

   private:
    void insert(const std::string& text);
    void erase(std::size_t from, std::size_t to);
    std::size_t before() const;
    std::size_t after() const;
    void show();
    Routine blink();
    Running blinking;

    Ref<Text> words;
    Ref<Object> cursor;
    std::string typed, composing;
    std::size_t place = 0;  // of the cursor, in bytes
    std::size_t most = SIZE_MAX;
    bool opened = false, allChosen = false;
};
