/*
 * Puts tappable pictures into an area and recycles them: a hidden child counts as free, and a new
 * one is made only while there are fewer than the allowed number. Hiding the area hides the icons
 * too, which frees them all.
 */
#include "university/TapIcons.h"

#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/ToCatch.h"

void TapIcons::configure(const Element& element) { most = static_cast<std::size_t>(element.number("its-most")); }

void TapIcons::hidden() {
    for (auto& icon : object().children()) icon->hide();
}

Vec2 TapIcons::reach() const {
    constexpr float iconSize = 44;
    const Vec2 size = object().get<Box>().size();
    // Half an icon is kept from each edge: an area of 444 by 244 gives 200 and 100.
    return {(size.x - iconSize) / 2, (size.y - iconSize) / 2};
}

Object* TapIcons::takeFree() {
    for (auto& icon : object().children())
        if (!icon->shownSelf()) return icon.get();
    if (object().children().size() >= most) return nullptr;
    Object& icon = templates().create("university/tap-icon", object());
    icon.add<ToCatch>();
    return &icon;
}

Object* TapIcons::put(int emblem, Vec2 place, std::function<void(Object&)> tapped) {
    Object* icon = takeFree();
    if (!icon) return nullptr;
    icon->name = "TapIcon_" + std::to_string(emblem);
    icon->find("picture")->get<Image>().show("HouseIconSprite", emblem);
    icon->get<Box>().opacity = 1;
    icon->get<Button>().onTap = [icon, tapped = std::move(tapped)] {
        // The icon is still shown during the callback, so a put() made from there can't pick it
        // and replace this handler while it runs.
        tapped(*icon);
        icon->hide();
    };
    icon->toFront();
    icon->show();
    layOut();
    icon->setPosition({place.x * reach().x, place.y * reach().y});
    return icon;
}
