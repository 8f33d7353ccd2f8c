/*
 * Fills one row of a ranking list and keeps its picture moving. RankingObjFirstSetting writes the
 * place, name, score and portrait, then shows at most one of three pictures, as the board's
 * companion asks. It leaves the bird's look in a field, because tick redraws the bird later, when
 * the entry is no longer at hand. Both draw through showBird, which joins that look with the
 * current frame.
 */
#include "online/ranking/RankingObj.h"

#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "figures/drawings/PeoplePictures.h"
#include "online/ranking/RankingBoards.h"
#include "ui/portraits/isMeState.h"

namespace {

constexpr const char* podium[]{"first", "second", "third"};
constexpr int smile = 5;
constexpr int wordForPlace = 399;  // which only some languages have

// Rows go on moving while game time stands still.
int frameNow(double seconds, int frames) { return static_cast<int>(scene().clock.real() / seconds) % frames; }

}  // namespace

void RankingObj::bind(Binder& b) {
    b("BG", BG);
    b("text_index", text_index);
    b("text_name", text_name);
    b("text_score", text_score);
    b("Me", Me);
    b("Bird", birdPicture);
    b("Creatrue", Creatrue);
    b("trsPetOb", trsPetOb);
}

void RankingObj::RankingObjFirstSetting(const RankingBoard& board, int place, const RankingEntry& entry) {
    using enum RankingBoard::Companion;
    // Each step is switched on or off, so a reused row loses its old medal: place 2 turns on
    // "second" only, and place 4 turns all three off.
    for (int step = 0; step < std::ssize(podium); ++step) BG->wear(podium[step], place == step + 1);
    text_index->set(TextSetting::GetOrdinal(place) + T::W(wordForPlace));
    // “{name}'s”
    text_name->set(board.companion == Creature ? fill(T::W(434), {{"name", entry.UserName}}) : entry.UserName);
    text_score->set(board.scoreText(entry));
    Me->isMeFirstSetting(entry.Hair, entry.Costume, entry.Acc);
    Me->SkinSetting(board.companion == Pet ? smile : 0);

    birdPicture->object().setShown(board.companion == Bird);
    Creatrue->object().setShown(board.companion == Creature);
    // A player without a pet gets no picture on a pet board. The same test guards the dereference
    // below.
    trsPetOb->object().setShown(board.companion == Pet && entry.Pet);
    // On a creature board this same field of the entry holds the creature's id.
    bird = entry.Bird;
    if (board.companion == Bird) showBird();
    if (board.companion == Creature) Creatrue->show("Animations/Creature", entry.Bird);
    if (board.companion == Pet && entry.Pet) trsPetOb->show(petPicture(lookOf(*entry.Pet)));
}

void RankingObj::showBird() {
    constexpr int firstWingbeat = 1;
    // Pictures count from 1 and lie look after look: look 0 in frame 3 is picture 4.
    birdPicture->show("Animations/Bird", bird * BirdDrawing::frames + firstWingbeat + frame);
}

// A creature's second frame is its first, a little pressed.
void RankingObj::tick() {
    constexpr int wingbeats = 4;
    // The exchange comes first, so the frame is kept up even while the bird is hidden, and a new
    // picture is drawn only when it changes. At 0.57 seconds, step 5 of 4 gives frame 1.
    if (const int now = frameNow(0.1, wingbeats); now != std::exchange(frame, now) && birdPicture->object().shown())
        showBird();
    Creatrue->object().setScale({1, frameNow(0.5, 2) ? 0.94f : 1});
}
