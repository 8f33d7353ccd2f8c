/*
 * Runs the merge board from its opening on: the saved alpacas are loaded, then a routine adds new
 * ones until the board is full. A drop either merges two of a level or settles the carried one.
 * items holds who is on the board, and each spawn and drop ends in SaveAlpaca, which rewrites the
 * saved board from it.
 */
#include "farm/alpaca/MergeManager.h"

#include "data/records/AlpacaData.h"
#include "data/save/DataManager.h"
#include "data/texts/Signs.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Text.h"
#include "farm/alpaca/DraggableItem.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"

namespace {

constexpr std::size_t AlpacaMAX = 20;
constexpr float nearEnough = 26;  // to merge

// The weights add up to 100, so they read as percent: level 1 comes in 40 of 100 cases, level 6 in
// 1.
int GetRandomLevelByProbability() { return 1 + dice().weighted({40, 20, 15, 12, 12, 1}); }

// For two of the highest level
Reward prize() { return Reward::item(dice().chance(0.05f) ? Item::GoldenAlpaca : dice().between(74, 79)); }

// On an area with left beyond right this still gives a result, right, where std::clamp would be
// undefined.
Vec2 keptIn(const Rect& area, Vec2 place) {
    return {std::min(std::max(place.x, area.left()), area.right()),
            std::min(std::max(place.y, area.bottom()), area.top())};
}

}  // namespace

void MergeManager::bind(Binder& b) {
    b("TrsBg", TrsBg);
    b("text_sec", text_sec);
    b("text_ex", text_ex);
}

void MergeManager::shown() {
    // The layout comes first because LoadAlpaca fits the places into meadow(), which reads the
    // box's size.
    layOut();
    LoadAlpaca();
    spawning = start(SpawnAlpacas());
}

// The board less one alpaca's size, so that a whole one fits at the edge: 300 by 400 leaves 256 by
// 352.
Rect MergeManager::meadow() const {
    constexpr Vec2 alpaca{44, 48};
    return {{}, TrsBg->get<Box>().size() - alpaca};
}

// The screen may have been larger then.
void MergeManager::LoadAlpaca() {
    while (!items.empty()) remove(*items.back());
    for (const auto& [number, alpaca] : AlpacaList::AlpacaDataDic)
        add(alpaca.level, keptIn(meadow(), {alpaca.posX, alpaca.posY}));
    EXSetting();
}

// Sorts by height and brings each to the front in turn, so the lowest ends up before the others.
// Numbers are given anew from 0, and the board is cleared first so that merged alpacas leave no
// entry behind.
void MergeManager::SaveAlpaca() {
    std::ranges::stable_sort(items, std::greater(), [](const auto& alpaca) { return alpaca->place.y; });
    auto& board = change(AlpacaList::AlpacaDataDic);
    board.clear();
    for (int number = 0; const auto& alpaca : items) {
        alpaca->object().toFront();
        alpaca->object().name = "Alpaca_" + std::to_string(number);
        board[number++] = {alpaca->level, alpaca->place.x, alpaca->place.y};
    }
    // A spawn can save while a finger holds an alpaca; this puts it back on top. What was saved
    // for it is the place it was picked up from.
    for (const auto& alpaca : items)
        if (alpaca->isCarried) alpaca->object().toFront();
    EXSetting();
}

void MergeManager::EXSetting() { text_ex->set(format("{0}/{1}", items.size(), AlpacaMAX)); }

DraggableItem& MergeManager::add(int level, Vec2 place) {
    Object& made = templates().create("farm/alpaca", *TrsBg);
    made.name = "Alpaca_" + std::to_string(items.size());
    auto& alpaca = made.get<DraggableItem>();
    alpaca.AlpacaSetting(level, place);
    // The callback belongs to the alpaca it refers to, so the reference lasts as long as the
    // callback is kept there.
    alpaca.onDrop = [this, &alpaca] { drop(alpaca); };
    made.show();
    return *items.emplace_back(alpaca);
}

// It leaves items before it is destroyed, so that no loop over items meets it again.
void MergeManager::remove(DraggableItem& alpaca) {
    std::erase_if(items, [&](const auto& one) { return one.get() == &alpaca; });
    alpaca.object().destroy();
}

// On a crowded meadow they stand closer.
Vec2 MergeManager::freePlace() const {
    constexpr int tries = 30;
    const Rect area = meadow();
    for (int tried = 1;; ++tried) {
        const Vec2 place{dice().real(area.left(), area.right()), dice().real(area.bottom(), area.top())};
        const auto inTheWay = [place](const auto& alpaca) {
            return (alpaca->place - place).length() < 1.5f * nearEnough;
        };
        // A place is free when nobody stands within 39 of it, 1.5 times nearEnough. The thirtieth
        // try is taken as it is, which ends the loop on a full meadow.
        if (tried == tries || std::ranges::none_of(items, inTheWay)) return place;
    }
}

// Whoever is put down on another one steps aside, so that both are seen.
Vec2 MergeManager::besideOthers(const DraggableItem& dragged, Vec2 at) const {
    constexpr float apart = 18;
    // The first neighbour closer than 18 decides. The dropped one goes 18 to its side, towards x =
    // 0, and keeps its own height: beside one at x 40, a drop at 45 lands at 22.
    for (const auto& other : items)
        if (const Vec2 from = at - other->place; other.get() != &dragged && from.length() < apart)
            return keptIn(meadow(), other->place + Vec2{other->place.x > 0 ? -apart : apart, from.y});
    return at;
}

// One alpaca comes about every three seconds, two of countdown and one of notice. The routine ends
// when the board is full, and drop starts it again.
Routine MergeManager::SpawnAlpacas() {
    constexpr int spawnInterval = 2;
    while (items.size() < AlpacaMAX) {
        for (int left = spawnInterval; left > 0; --left) {
            text_sec->set(format(T::S(332), left));  // “Next alpaca in {0}...”
            co_await seconds(1);
        }
        add(GetRandomLevelByProbability(), freePlace());
        SaveAlpaca();
        sfx(Sfx::Click);
        text_sec->set(withSigns(T::W(341), "!"));  // “New alpaca”
        co_await seconds(1);
    }
    text_sec->set(T::S(3));  // “That's the limit!”
}

void MergeManager::drop(DraggableItem& dragged) {
    const Vec2 at = dragged.object().position();
    // Distance is measured from where the object is now, since dragged.place is still the old one.
    // Equal levels merge within 26, which is more than the 18 of besideOthers, so merging comes
    // first.
    const auto target = std::ranges::find_if(items, [&](const auto& other) {
        return other.get() != &dragged && other->level == dragged.level && (other->place - at).length() < nearEnough;
    });
    if (target != items.end()) MergeItems(dragged, **target);
    else dragged.standAt(meadow().contains(at) ? besideOthers(dragged, at) : dragged.place);
    // After a merge, dragged is destroyed and mustn't be used from here on.
    SaveAlpaca();
    // If the board is still full, the new routine just shows the limit text and ends.
    if (!spawning.running()) spawning = start(SpawnAlpacas());
}

void MergeManager::MergeItems(DraggableItem& dragged, DraggableItem& target) {
    // Level and middle are worked out before the removal, which destroys both alpacas.
    const int level = target.level + 1;
    const Vec2 between = keptIn(meadow(), (dragged.object().position() + target.place) / 2);
    remove(dragged);
    remove(target);
    // Two of level 11 make a 12; two of level 12 would make 13, so they leave the board for a
    // prize instead.
    if (level <= DraggableItem::highestLevel) {
        add(level, between);
        return sfx(Sfx::Pop);
    }
    sfxAlone(Sfx::Fanfare);
    give({prize()});
}
