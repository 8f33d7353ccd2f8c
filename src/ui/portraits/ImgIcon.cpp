/*
 * Puts the IconSprite picture of a given number on its own image.
 */
#include "ui/portraits/ImgIcon.h"

#include "engine/scene/Object.h"
#include "engine/ui/Image.h"

void ImgIcon::iconSetting(int icon) { object().get<Image>().show("IconSprite", icon); }
