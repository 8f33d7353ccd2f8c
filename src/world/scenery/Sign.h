#pragma once

#include <optional>

#include "engine/drawing/Graphic.h"
#include "engine/text/TextLayout.h"

// Words in the world, on a board or painted on what they belong to:
//     <place component="Sign" t="W447" y="1.7"/>
//     <place component="Sign" t="W678" w="2" plain=""/>
// Where a zone beside it leads somewhere, so does the board, however wide its words are.
class Sign : public Graphic {
   public:
    std::string said() const;
    void say(std::string other);  // in place of a text of the game

    void configure(const Element& element) override;
    void created() override;
    void languageChanged() override { words.reset(); }
    void draw(DrawList& list, const Transform& place) override;

   private:
    void write();

    std::string key;  // of its text
    std::string own;
    float room = 4.5f;  // for its words, in cells
    bool plain = false;
    std::optional<TextLayout> words;
};
