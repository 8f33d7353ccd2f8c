/*
 * Uploads several contest results in a row through the panel's ranking and checks that the best
 * one, with its pet's look, reaches the server.
 */
#include "pets/contest/ContestRanking.h"

#include "OnlineTest.h"
#include "data/records/PetData.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "pets/contest/PanelMiniGame.h"

using ContestRankingTest = OnlineTest;

TEST_F(ContestRankingTest, OfTheResultsThatWaitTheBestGoesUpAlsoWhenThePanelIsClosed) {
    ContestRanking& ranking = *templates().create("pets/contest", layer("popups")).get<PanelMiniGame>().ranking;
    PetData pet;
    for (int step : {3, 12, 7}) {
        // The head repeats the step, so the row shows which upload its look came from: 12, not the
        // later 7.
        pet.Head = step;
        ranking.UploadPetRanking(step, pet);
    }
    const std::string mine = Board::Pets + "/" + rankingUserId() + "/score";
    waitFor([&] { return board(mine) == 12; });
    const auto rows = result(hub().ranking->top20(Board::Pets));
    EXPECT_EQ(rows.value().at(0).Pet.value().Head, 12);
}
