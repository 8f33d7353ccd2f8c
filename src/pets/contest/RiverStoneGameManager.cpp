/*
 * Plays one visible game as a chain of routines: a tap starts a jump, a roll decides it, and
 * either the river moves on by a row or the game ends. The state guards the chain: taps count only
 * in Waiting, and leaving only in Over. currentRow is at once the row to tap next and the number
 * of jumps that succeeded, so it also decides the prize and the ranking score. InitGame must run
 * before each game, with a pet entered, and resets what the last game left behind.
 */
#include "pets/contest/RiverStoneGameManager.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/cells/Cells.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "figures/drawings/PeoplePictures.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Sounds.h"
#include "pets/contest/Contest.h"
#include "pets/contest/ContestRanking.h"
#include "pets/contest/PanelMiniGame.h"
#include "pets/contest/RiverStone.h"

namespace {

// Enough of them to fill the tallest screen
constexpr int visibleRowCount = 5, keepBehindRowCount = 4;
constexpr int stageSignInterval = 5;

// In canvas units from the middle of the screen. The pet is always brought back to the height of the bank.
constexpr float bankY = 70, rowGapY = 78, jumpHeight = 44;
constexpr Vec2 onTheBank{0, bankY + 26};
constexpr double jumpDuration = 0.35, cameraMoveDuration = 0.25;

// It is told of without the reward window.
bool isHeart(const Rewards& prize) { return prize == Rewards{Reward::item(Item::SkillUpHeart)}; }

}  // namespace

void RiverStoneGameManager::bind(Binder& b) {
    b("rootParent", rootParent);
    b("Player", player);
    b("ButtonTrs", ButtonTrs);
    b("Hint", hint);
    b("text_SucProb", text_SucProb);
    b("text_step", text_step);
    b("text_ticket", text_ticket);
    b("restartButton", &RiverStoneGameManager::RestartGame);
    b("btn_GoBackHome", &RiverStoneGameManager::btn_GoBackHome);
}

void RiverStoneGameManager::InitGame() {
    // Nine rows are made in the first game and kept; in later games the loop finds them there and
    // does nothing.
    while (std::ssize(rows) < visibleRowCount + keepBehindRowCount) {
        Object& row = *rows.emplace_back(templates().create("pets/river-row", *rootParent));
        for (const char* side : {"Tube0", "Tube1"})
            row.find(side)->get<Button>().onTap = [this, &stone = row.find(side)->get<RiverStone>()] {
                SelectStone(stone);
            };
    }
    object().stopRoutines();
    currentRow = 0;
    standsOn = nullptr;
    // Read once, so the chance stays the same for the whole game.
    successProbability = jumpChance(enteredPet()->Love);
    text_SucProb->set(format("{0} {1:0.#}%", T::W(649), successProbability));  // “Success Chance”
    ButtonTrs->hide();
    hint->show();

    layOut();
    rootParent->setPosition({});
    // Rows of the last game may lie further down the river than the five that are placed next.
    for (const Ref<Object>& row : rows) row->hide();
    for (int row = 0; row < visibleRowCount; ++row) SpawnRow(row);
    // GameOver doesn't wait for its last fade, so a quick restart could find it still changing the
    // pet's opacity.
    stopTweens(*player);
    player->toFront();
    player->setPosition(onTheBank);
    player->get<Box>().opacity = 1;
    showPet(0);
    state = State::Waiting;
    RefreshSelectableStones();
}

void RiverStoneGameManager::SpawnRow(int number) {
    Object& row = rowObject(number);
    row.show();
    layOut();
    // Row 0 lies at 70 - 78 = -8. After one jump goOn has raised the parent by 78, which puts that
    // row at 70, the height of the bank.
    row.setPosition({0, bankY - rowGapY * static_cast<float>(number + 1)});
    for (const char* side : {"Tube0", "Tube1"}) row.find(side)->get<RiverStone>().SetStone();
    // Rows count from 0 but signs from 1, so the first sign stands on row 4 as ring 5.
    row.find("StageSign")->setShown((number + 1) % stageSignInterval == 0);
    row.find("textStage")->get<Text>().set(wholeNumber(number + 1));
    row.find("Lily")->setScale({number % 2 == 0 ? 1.f : -1.f, 1});
}

void RiverStoneGameManager::RefreshSelectableStones() {
    text_step->set(format(T::W(644), wholeNumber(currentRow)));  // “Rings: {0}”
    for (const Ref<Object>& row : rows) {
        // In Moving and Over no row passes this test, so the same call also switches off all the
        // tubes.
        const bool next = state == State::Waiting && row == &rowObject(currentRow);
        row->name = next ? "NextRow" : "Row";
        for (const char* side : {"Tube0", "Tube1"}) {
            row->find(side)->get<Button>().enable(next);
            row->find(side)->find("Halo")->setShown(next);
        }
    }
}

void RiverStoneGameManager::showPet(int frame) {
    if (const PetData* pet = enteredPet()) player->get<Image>().show(petPicture(lookOf(*pet), frame));
}

// It bobs and sinks with its tube.
void RiverStoneGameManager::lateTick() {
    // Nothing to follow on the bank or in mid-jump, when standsOn is empty.
    if (standsOn) player->setWorldPosition(standsOn->landing());
}

void RiverStoneGameManager::SelectStone(RiverStone& stone) {
    if (state == State::Waiting) start(Co_SelectStone(stone));
}

Routine RiverStoneGameManager::Co_SelectStone(Ref<RiverStone> stone) {
    // Set before anything is awaited, so that a second tap can't start another jump.
    state = State::Moving;
    RefreshSelectableStones();
    hint->hide();
    co_await JumpTo(stone);
    if (RollSuccess(successProbability)) co_await goOn();
    else co_await GameOver(stone);
}

Routine RiverStoneGameManager::JumpTo(Ref<RiverStone> stone) {
    // Otherwise lateTick would pull the pet back to the old tube during the leap.
    standsOn = nullptr;
    showPet(PetFrame::leaps);
    // The target is read anew at each step because the tube goes on bobbing. The sine adds nothing
    // at either end and the full 44 units halfway.
    const auto arc = [this, stone, from = player->worldPosition()](float part) {
        player->setWorldPosition(from + (stone->landing() - from) * part);
        player->setPosition(player->position() + Vec2{0, jumpHeight * std::sin(std::numbers::pi_v<float> * part)});
    };
    co_await tween(*player).number(0, 1, jumpDuration, arc).inRealTime();
    standsOn = stone;
}

Routine RiverStoneGameManager::goOn() {
    sfx(Sfx::Pop);
    showPet(0);
    // After the first jump currentRow is 1 and row 5 is placed. Row 9 is the first to reuse an
    // object, that of row 0, when the pet already stands on row 4.
    SpawnRow(++currentRow + visibleRowCount - 1);
    text_step->set(format(T::W(644), wholeNumber(currentRow)));  // “Rings: {0}”
    co_await tween(*rootParent)
        .y(rowGapY * static_cast<float>(currentRow), cameraMoveDuration, Ease::outQuad)
        .inRealTime();
    state = State::Waiting;
    RefreshSelectableStones();
}

Routine RiverStoneGameManager::GameOver(Ref<RiverStone> stone) {
    // The failed jump hasn't raised currentRow, so it holds only the successes. Prize, point and
    // ranking are settled here, before the sinking is shown.
    const Rewards prize = drawPrize(currentRow);
    countGame(currentRow);
    // The heart goes another way from here on: it is kept instead of credited, and told of in a
    // message at the end.
    if (isHeart(prize)) keep(prize.front());
    else credit(prize);
    if (const PetData* pet = enteredPet()) hub().Mini_->ranking->UploadPetRanking(currentRow, *pet);

    sfx(Sfx::SadSlide);
    showPet(PetFrame::crouches);
    stone->Sink();
    co_await tween(*player).opacity(0, RiverStone::sinkSeconds, Ease::inCubic).inRealTime();
    showPet(PetFrame::begs);  // wet, and none the worse
    // Not awaited, so the result appears while the pet is still fading in.
    tween(*player).opacity(1, RiverStone::sinkSeconds).inRealTime();
    state = State::Over;
    sfx(Sfx::Fanfare);
    text_ticket->set(format("{0:n0}", saved().Goodsdata.MiniPoint));
    ButtonTrs->show();
    // “Your hearts are waiting!”
    if (isHeart(prize)) tell(TextSetting::Txt_Item_Lang.at(Item::SkillUpHeart) + " +1\n" + T::S(427));
    else showRewards();
}

void RiverStoneGameManager::RestartGame() {
    // The game just finished may have used the last point.
    if (refused(whyNotPlay(1))) return;
    sfx(Sfx::Click);
    InitGame();
}

void RiverStoneGameManager::btn_GoBackHome() {
    if (state != State::Over) return;
    sfx(Sfx::Click);
    hub().Mini_->showEntry();
}
