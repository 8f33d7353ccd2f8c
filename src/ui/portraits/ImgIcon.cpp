#include "ui/portraits/ImgIcon.h"

#include "engine/scene/Object.h"
#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "hub/floor/Things.h"

// Marks of things in use stand on the cell's right edge, that of special pets in its middle.
void ImgIcon::iconSetting(int icon) {
    object().get<Image>().show("IconSprite", icon);
    if (icon == Icon::InUse || icon == Icon::Worn) object().get<Box>().set("x", "39");
    if (icon == Icon::Crown) object().get<Box>().set("x", "0");
}
