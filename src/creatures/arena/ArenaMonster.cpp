#include "creatures/arena/ArenaMonster.h"

#include "creatures/arena/Acade_10001.h"
#include "creatures/arena/DamageText.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Tween.h"
#include "figures/CreatureFigure.h"
#include "hub/ControllCenter.h"
#include "ui/effects/AudioControll.h"

void ArenaMonster::tick() {
    constexpr float line = -6;
    const Vec2 place = object().position();
    figure->walks = !fades && place.y < waitsAt.value_or(0);
    if (!figure->walks) return;
    object().setPosition(place + Vec2{0, moveSpeed * static_cast<float>(scene().clock.delta())});
    if (object().position().y >= line) crossLine();
}

void ArenaMonster::recoil(Vec2) { pushBack({0, -1}, 5); }

void ArenaMonster::crossLine() {
    hub()._audio->BotUISetting2(Sfx::SadSlide);
    arena().match.DAMAGE -= GetCurrentHealth();
    ShowDamage(GetCurrentHealth(), object().worldPosition());
    FadeAndDestroy();
}

void ArenaMonster::FadeAndDestroy() {
    if (std::exchange(fades, true)) return;
    setHittable(false);
    tween(object()).opacity(0, 1);
    object().after(1, [this] { object().destroy(); });
}
