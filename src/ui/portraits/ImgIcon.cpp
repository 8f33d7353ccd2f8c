#include "ui/portraits/ImgIcon.h"

#include "engine/scene/Object.h"
#include "engine/ui/Box.h"
#include "engine/ui/Image.h"

// Marks of things in use stand on the cell's right edge, that of special pets in its middle.
void ImgIcon::iconSetting(int icon) {
    constexpr int special = 100, inUse = 101, worn = 102;
    object().get<Image>().show("IconSprite", icon);
    if (icon == inUse || icon == worn) object().get<Box>().set("x", "39");
    if (icon == special) object().get<Box>().set("x", "0");
}
