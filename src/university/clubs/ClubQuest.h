#pragma once

#include "engine/scene/Object.h"
#include "hub/floor/Places.h"

// The Busking Club wants its members to play at four pitches: campus, Main Street, hometown and park.
std::optional<int> pitchAt(PlaceId place);

// How long the player has played at one: <hbox use="university/pitch-row"/>
class PitchRow : public Component {
   public:
    void show(int pitch);
    void bind(Binder& b) override;

   private:
    Ref<class Text> text_quest, text_ex;
    Ref<class Level> img_bar;
    Ref<class Image> img_Check;
};

// All four, and the music points
class ClubQuest : public Component {
   public:
    void bind(Binder& b) override;
    void tick() override;  // the player plays on behind it

   private:
    std::vector<Ref<PitchRow>> rows;
    Ref<Text> text_MP;
};
