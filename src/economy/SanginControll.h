/*
 * A scene component through which the window of a shop or counter is set up; ShopZones.cpp passes
 * the zone's number as kind.
 */
#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The window of shops and service counters.
class SanginControll : public Component {
   public:
    void SanginWindowFirstSetting(int kind) { NOT_BUILT(); }
    void SanginObjResetting() { NOT_BUILT(); }
    void ClubJoin() { NOT_BUILT(); }
    void Btn_Exit() { NOT_BUILT(); }
    void CompleteLivestockPurchase() { NOT_BUILT(); }
};
