#pragma once

#include <array>

#include "engine/scene/Component.h"

// The bird tells what to do next. Each of the eleven places holds one guide, which stays until its feature hides it.
class GuideBubbles : public Component {
   public:
    void QuestSetting(int guide, int place);
    void hide(int place);
    bool holds(int place) const { return static_cast<bool>(places.at(place).bubble); }  // or did, before it was hidden

    void BirdImgSetting();  // fills them anew, after the bird has changed its look

    void languageChanged() override { BirdImgSetting(); }

   private:
    struct Place {
        Ref<class TalkNotice> bubble;
        int guide = 0;
    };
    std::array<Place, 11> places;
};
