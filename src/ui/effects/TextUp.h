#pragma once

#include <cstdint>
#include <string>

#include "engine/scene/Object.h"

// A number that rises or sinks from its place, and is gone.
class TextUp : public Component {
   public:
    enum class Amount { Money, Count };

    void TextUpStart(Vec2 position, int exp);  // in the world
    void TextDownStart(Vec2 position, int energy);
    void MoveToTarget(Amount kind, Vec2 start, float speed, int icon, std::int64_t price, const std::string& sign);

    void bind(Binder& b) override;

   private:
    void leave(Vec2 position, int number, const char* arrow, float way);
    void drift(float way, float speed);

    Ref<class Text> _text;
    Ref<class Image> Img_icon;
};

// A new one over a part of the screen, from a place in it
void TextUpSetting(TextUp::Amount kind, Object& parent, Vec2 start, float speed, int icon, std::int64_t price,
                   const std::string& sign);
