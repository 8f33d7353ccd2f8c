#include "creatures/arena/DamageText.h"

#include "engine/scene/Templates.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "hub/floor/Counting.h"

void ShowDamage(int amount, Vec2 place) {
    constexpr double lifetime = 1;
    constexpr float rise = 20;  // one cell
    Object& number = templates().create("creatures/DamageText", layer("effects"));
    number.get<Text>().set(wholeNumber(-amount));
    number.show();
    number.setWorldPosition(place);
    tween(number).y(number.position().y + rise, lifetime).opacity(0, lifetime, Ease::inQuad);
    number.after(lifetime, [&number] { number.destroy(); });
}
