#pragma once

#include <optional>

#include "engine/Graphic.h"
#include "engine/TextLayout.h"

// Words in the world, on a board or painted on what they belong to:
//     <figure x="3" y="2"><sprite src="street/signpost: cloth wood"/><place component="Sign" t="W447"
//     y="1.7"/></figure> <place component="Sign" t="W49 W151" plain=""/>
class Sign : public Graphic {
   public:
    void configure(const Element& element) override;
    void languageChanged() override { words.reset(); }
    void draw(DrawList& list, const Transform& place) override;

   private:
    std::string texts;
    bool plain = false;
    std::optional<TextLayout> words;
};
