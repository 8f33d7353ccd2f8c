/*
 * Runs a list of frames on an image or a sprite. Restart is the one place where a routine begins:
 * it stops the running one, then picks the hourglass, the turning single image or the plain
 * sequence. Showing the object and giving it new frames both lead there.
 */
#include "ui/effects/ObjAni.h"

#include <sstream>

#include "engine/scene/Templates.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Image.h"
#include "engine/world/Sprite.h"

void ObjAni::configure(const Element& element) {
    std::istringstream frames(element.text("its-frames"));
    // Spaces after a comma are skipped, but a space before one would become part of the address.
    for (std::string address; std::getline(frames >> std::ws, address, ',');) Sp_Ani.push_back(pictures().at(address));
    sec = element.number("its-sec", static_cast<float>(sec));
    isHourglass = element.has("its-isHourglass");
}

void ObjAni::AniImageSetting(std::vector<PictureHandle> frames) {
    Sp_Ani = std::move(frames);
    // If it is hidden, the new frames wait until shown calls Restart.
    if (object().shown()) Restart();
}

void ObjAni::Restart() {
    StopCo();
    // An empty list must not get further, as play divides by its size.
    if (aniStop || Sp_Ani.empty()) return;
    const bool single = Sp_Ani.size() == 1 && object().component<Image>();
    running = start(isHourglass ? runOut() : single ? turn() : play());
}

void ObjAni::show(std::size_t frame) {
    if (auto* image = object().component<Image>()) image->show(Sp_Ani[frame]);
    else object().get<Sprite>().show(Sp_Ani[frame]);
}

// Panels go on moving while game time stands still.
Routine ObjAni::play() {
    // An image waits in real time and a world sprite in game time, so sprites stand still with the
    // game.
    const auto length = object().component<Image>() ? Wait::Kind::Real : Wait::Kind::Game;
    for (std::size_t frame = 0; !aniStop; frame = (frame + 1) % Sp_Ani.size()) {
        show(frame);
        co_await Wait{length, sec};
    }
}

Routine ObjAni::turn() {
    // Alternates between 180 and 0, beginning upside down.
    for (float angle = 180; !aniStop; angle = 180 - angle) {
        object().setRotation(angle);
        co_await seconds(sec);
    }
}

Routine ObjAni::runOut() {
    constexpr double halfTurn = 2 / 3.;
    while (!aniStop) {
        object().setRotation(0);
        for (std::size_t frame = 0; frame < Sp_Ani.size(); ++frame) {
            if (aniStop) co_return;
            show(frame);
            co_await seconds(sec);
        }
        // An aniStop set during the last frame still lets this turn finish. The next round then
        // jumps back to 0 degrees together with the first frame.
        co_await tween(object()).number(0, 180, halfTurn, [this](float angle) { object().setRotation(angle); });
    }
}
