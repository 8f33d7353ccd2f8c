/*
 * Sends contest results to the pets' board one after another, and shows the board again after each
 * one that was written.
 */
#include "pets/contest/ContestRanking.h"

#include "data/records/PetData.h"
#include "engine/scene/Binder.h"
#include "hub/ControllCenter.h"
#include "online/ranking/RankingBoards.h"
#include "online/ranking/RankingRows.h"

void ContestRanking::bind(Binder& b) { b("Trs_RankingList", rows); }

void ContestRanking::UploadPetRanking(int step, const PetData& pet) {
    if (!waiting || step > waiting->score)
        waiting = {.board = Board::Pets, .score = step, .pet = {{pet.Head, pet.Body, pet.Acc, pet.Leg, pet.Wing}}};
    if (!uploading.running()) uploading = startUnowned(upload());
}

Routine ContestRanking::upload() {
    while (waiting) {
        // The result is taken out before the wait, so one that arrives meanwhile has room in
        // waiting and the loop finds it next.
        const bool written = co_await hub().ranking->SubmitScore(*std::exchange(waiting, {}));
        if (written) PetContestRankingSetting();
    }
}

void ContestRanking::PetContestRankingSetting() { rows->show(rankingBoard(Board::Pets)); }
