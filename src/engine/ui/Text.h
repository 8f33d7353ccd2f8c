#pragma once

#include <climits>
#include <functional>

#include "engine/drawing/Graphic.h"
#include "engine/scene/Routine.h"
#include "engine/ui/Box.h"

// Words in a box. They break into lines where it is too narrow, and look as the theme says.
class Text final : public Graphic, public Content {
   public:
    void set(std::string markup);
    void setPlain(std::string_view typed) { set(asName(typed)); }  // what a player typed is no markup
    void setKey(std::string key);  // the number of a text of the game, in whatever language that is on
    const std::string& markup() const { return words; }

    void setSize(float size);
    void setColour(std::string_view name);

    bool fits();  // its words in its box

    // Letter by letter. It can be stopped as any routine; showAll() then brings the rest.
    Routine typeOut(double lettersPerSecond);
    void showAll() { visible = INT_MAX; }

    Vec2 measure(float room) override;
    bool yields() const override { return true; }
    void restyled() override { forget(); }
    void languageChanged() override;
    void draw(DrawList& list, const Transform& place) override;

   private:
    const TextLayout& layout(float room);
    void forget();

    std::string words, key;
    std::optional<TextLayout> unbroken, broken;
    float brokenAt = 0;
    int visible = INT_MAX;
};

// Where the texts come from: the game hands in what leads from "W60" to its words.
void setTextSource(std::function<std::string(std::string_view key)> source);
