/*
 * Shows a number that drifts up or down and then destroys its own object, so one TextUp serves for
 * one number. The callers' methods set the words and the place, then hand over to drift.
 */
#include "ui/effects/TextUp.h"

#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/floor/Rewards.h"

namespace {

constexpr float halfACell = 10;

}  // namespace

void TextUp::bind(Binder& b) {
    b("_text", _text);
    b("Img_icon", Img_icon);
}

void TextUp::TextUpStart(Vec2 position, int exp) { leave(position, exp, "<color=#FF0000>▲</color>", halfACell); }

void TextUp::TextDownStart(Vec2 position, int energy) {
    leave(position, energy, "<color=#4272FF>▼</color>", -halfACell);
}

// The sign of way gives the direction, while speed stays positive. The world position must be set
// before drift, which reckons its target from where the object is.
void TextUp::leave(Vec2 position, int number, const char* arrow, float way) {
    constexpr float speed = 22;
    _text->set(arrow + std::to_string(number));
    object().show();
    object().setWorldPosition(position);
    drift(way, speed);
}

void TextUp::MoveToTarget(Amount kind, Vec2 start, float speed, int icon, std::int64_t price, const std::string& sign) {
    constexpr float height = 15;
    Img_icon->show("IconSprite", icon);
    // Money goes through moneyText, a count is written as plain digits.
    _text->set(sign + (kind == Amount::Money ? moneyText(static_cast<double>(price)) : std::to_string(price)));
    object().show();
    object().setPosition(start);
    drift(height, speed);
}

void TextUp::drift(float way, float speed) {
    // Distance over speed gives the time: 10 units at 22 take about 0.45 seconds. The speed must
    // be above 0. The same time serves for the tween and the removal.
    const double time = std::abs(way) / speed;
    tween(object()).y(object().position().y + way, time);
    object().after(time, [this] { object().destroy(); });
}

// Creates the object from its template under the parent. Nobody has to keep it, as it removes
// itself.
void TextUpSetting(TextUp::Amount kind, Object& parent, Vec2 start, float speed, int icon, std::int64_t price,
                   const std::string& sign) {
    templates().create("ui/text-up", parent).get<TextUp>().MoveToTarget(kind, start, speed, icon, price, sign);
}
