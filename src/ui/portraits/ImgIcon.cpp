#include "ui/portraits/ImgIcon.h"

#include "engine/scene/Object.h"
#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "hub/floor/Things.h"

// Marks of things in use stand on the cell's right edge, that of special pets in its corner.
void ImgIcon::iconSetting(int icon) {
    object().get<Image>().show("IconSprite", icon);
    object().get<Box>().set("at", icon == Icon::Crown ? "top left" : "right middle");
}
