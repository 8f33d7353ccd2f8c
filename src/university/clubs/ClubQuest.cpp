/*
 * Shows the playing time at each busking pitch. pitchAt() turns a place into the index under which
 * BuskingManager counts in ClubData.EX, PitchRow sets one of these counts against its target, and
 * ClubQuest redraws all its rows on each tick, since the counts grow behind it.
 */
#include "university/clubs/ClubQuest.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Things.h"

std::optional<int> pitchAt(PlaceId place) {
    using enum PlaceId;
    if (place == University) return 0;
    if (place == MainStreet) return 1;
    if (place == Hometown || place == HometownByRoad || place == HometownByGate) return 2;
    if (place == Park) return 3;
    return {};
}

void PitchRow::bind(Binder& b) {
    b("text_quest", text_quest);
    b("text_ex", text_ex);
    b("img_bar", img_bar);
    b("img_Check", img_Check);
}

void PitchRow::show(int pitch) {
    // In the order of the indexes from pitchAt().
    constexpr std::array words{151, 447, 548, 575};
    constexpr float target = 30;
    const float played = saved().ClubData.EX.at(pitch);
    text_quest->set(format(T::S2(7), T::W(words.at(pitch))));           // “Play at {0}”
    text_ex->set(format("{0}{1} / {2}{1}", played, T::W(24), target));  // “h”
    // The bar stops at full while the text counts on: 12 hours fill 0.4 of it, and 45 still read
    // “45 / 30”.
    img_bar->part = std::min(played / target, 1.f);
    img_Check->show("IconSprite", played >= target ? Icon::Ticked : Icon::Unticked);
}

void ClubQuest::bind(Binder& b) {
    b("PitchRow", rows);
    b("text_MP", text_MP);
    b("Btn_PlayOn", [this] {
        sfx(Sfx::Click);
        object().hide();
    });
}

void ClubQuest::tick() {
    for (int pitch = 0; auto& row : rows) row->show(pitch++);
    text_MP->set(wholeNumber(saved().ClubData.Music));
}
