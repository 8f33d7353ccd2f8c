/*
 * Runs the contest's entry panel: choosing a pet, reading its odds, the ranking and prize tabs,
 * and the two ways to play. A single game is handed to the river game, which calls showEntry when
 * the player goes home; quick games are rolled here without being shown. The choice of pet travels
 * through the save: the chooser writes its code, and SelectPetSetting reads it back through
 * enteredPet. Both ways to play depend on whyNotPlay having passed.
 */
#include "pets/contest/PanelMiniGame.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/cells/ItemControll.h"
#include "economy/rewards/ItemGet.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Counting.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Windows.h"
#include "pets/contest/Contest.h"
#include "pets/contest/ContestRanking.h"
#include "pets/contest/RiverStoneGameManager.h"
#include "ui/Rows.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/dialogs/TrsBG.h"

namespace {

constexpr int quickGames = 5;
enum Tab { Ranking, Prizes };

void Btn_SelectPet() {
    if (refused(whyNotChoose())) return;
    sfx(Sfx::Click);
    hub()._getpanel->GetPanelSetting(ChooserKind::PetForContest);
}

void Btn_Prob() {
    // The love at which loveBonus reaches its cap: 4000 * 0.01 is 40. Change the two together, or
    // the text will promise the wrong maximum.
    constexpr int mostThatCounts = 4000;
    const auto adds = [](float love) { return format(T::W(332), format("{0:0.##}%", loveBonus(love))); };  // “+{0}”
    // “Love Bonus”
    tell(format("<{0}>\n\n♥1 = {1}\n♥10 = {2}\n♥100 = {3}\n\n({7})\n♥{6:n0} = {4}\n\n{5}", T::W(648), adds(1), adds(10),
                adds(100), adds(mostThatCounts), T::S(1179), mostThatCounts,  // “Loved pets jump better! Trips and...”
                T::W(1031)));                                                 // “MAX”
}

// One of those that may be drawn stands for all.
CellLook prizeCell(const ContestPrize& prize) {
    // Id 0 stands in where the prize has no list, as in ContestPrize::draw.
    CellLook look = rewardCell({prize.kind, prize.oneOf.empty() ? 0 : prize.oneOf.front(), prize.amount});
    const bool heart = !prize.oneOf.empty() && prize.oneOf.front() == Item::SkillUpHeart;
    // The heart is named by the item table; the other prizes use the word from their tier.
    const std::string name = heart ? TextSetting::Txt_Item_Lang.at(Item::SkillUpHeart) : T::W(prize.word);
    // Has to follow rewardCell, whose caption speaks of the one item and not of the whole group.
    look.caption = prize.kind == RewardKind::Money ? moneyText(prize.amount) : soMany(prize.amount, name);
    look.mark.reset();
    look.accessory = 0;
    return look;
}

Choices bestLovedFirst(int) {
    std::vector<const PetData*> pets;
    for (const auto& [code, pet] : PetList::PetDataDic) pets.push_back(&pet);
    // Love and rank are negated to put the highest first. The code settles ties, so equal pets
    // keep the same order each time the list is built.
    std::ranges::sort(pets, {},
                      [](const PetData* pet) { return std::tuple(-pet->Love, -pet->Rank, std::string(pet->Code)); });
    Choices choices;
    for (const PetData* pet : pets) {
        // The key is what enterPet stores, so it must remain the code by which enteredPet
        // searches.
        choices.push_back({.look = petOnShow(*pet), .key = pet->Code, .picked = pet == enteredPet()});
        choices.back().look.caption = loveCaption(*pet);
    }
    return choices;
}

bool enterPet(const Choices& picked) {
    // Needs at least one picked entry. The code is stored before the panel is refreshed, because
    // the refresh reads it from the save.
    change(saved().StatData).MiniGame_petUid = picked.front().key;
    if (hub().Mini_) hub().Mini_->SelectPetSetting();
    return true;
}

}  // namespace

void PanelMiniGame::bind(Binder& b) {
    b("Trs_MainWindow", Trs_MainWindow);
    b("Trs_RankingScroll", ranking);
    b("Trs_RewardWindow", Trs_RewardWindow);
    b("Trs_PetSeletWindow", Trs_PetSeletWindow);
    b("Trs_Pet", Trs_Pet);
    b("MiniGameObj", MiniGameObj);
    b("_pet", _pet);
    b("text_MiniPoint", text_MiniPoint);
    b("text_love", text_love);
    b("text_prob", text_prob);
    b("text_Totleprob", text_Totleprob);
    b("text_QuickJoin", text_QuickJoin);
    b("text_QuickCost", text_QuickCost);
    b("img_menubutton", img_menubutton);
    // These names end in the value of the tab, and MenuSetting uses the same value as an index
    // into img_menubutton.
    for (int tab : {Ranking, Prizes}) b("img_menubutton" + std::to_string(tab), [this, tab] { MenuSetting(tab); });
    b("Btn_SelectPet", Btn_SelectPet);
    b("Btn_Prob", Btn_Prob);
    b("Btn_GoGame", &PanelMiniGame::Btn_GoGame);
    b("Btn_QuickJoin", [this] { Btn_QuickJoin(quickGames); });
    b("Btn_Exit", &PanelMiniGame::Btn_Exit);
}

void PanelMiniGame::shown() {
    OpenWindow::hold(object(), BackKey::PetContest);
    text_QuickJoin->set(soMany(quickGames, T::W(672)));  // “Quick Join”
    text_QuickCost->set(std::to_string(quickGames));
    showEntry();
    MenuSetting(Ranking);
}

// Also the way back from a game, so it hides the river and reads the points afresh.
void PanelMiniGame::showEntry() {
    MiniGameObj->object().hide();
    Trs_MainWindow->show();
    text_MiniPoint->set(format("{0:n0}", saved().Goodsdata.MiniPoint));
    SelectPetSetting();
}

void PanelMiniGame::SelectPetSetting() {
    const PetData* pet = enteredPet();
    Trs_PetSeletWindow->setShown(!pet);
    Trs_Pet->setShown(pet);
    _pet->ItemSetting(pet ? petOnShow(*pet) : CellLook{{{"IconSprite", Icon::Question}}});
    // Without a pet the question mark stays, and there is no love to work out the texts below
    // from.
    if (!pet) return;
    text_love->set(loveCaption(*pet));
    text_prob->set(format("{0} <color=#FF429E>{1:0.##}%</color>", T::W(648), loveBonus(pet->Love)));  // “Love Bonus”
    // The first number already includes the second: love 1200 reads 62% (+12%).
    text_Totleprob->set(
        format("{0:0.##}% <color=#FF429E>(+{1:0.##}%)</color>", jumpChance(pet->Love), loveBonus(pet->Love)));
}

void PanelMiniGame::MenuSetting(int tab) {
    sfx(Sfx::Click);
    for (int one : {Ranking, Prizes}) img_menubutton[one]->wear("chosen", one == tab);
    ranking->object().setShown(tab == Ranking);
    Trs_RewardWindow->setShown(tab == Prizes);
    if (tab == Prizes) showPrizes();
}

void PanelMiniGame::showPrizes() {
    const auto tiers = prizeTiers();
    showRows(*Trs_RewardWindow, "pets/prize-tier", tiers.size(), [&](Object& tier, std::size_t i) {
        // A tier ends one step before the next begins, so the tiers from 6 and 11 give 6–10 for
        // the first of them. The last has no successor and is open upwards.
        const std::string steps = i + 1 < tiers.size()
                                      ? format("{0:n0}–{1:n0}", tiers[i].fromStep, tiers[i + 1].fromStep - 1)
                                      : format(T::W(1614), tiers[i].fromStep);  // “{0:n0} or more”
        tier.find("Steps")->get<Text>().set(format(T::W(644), steps));          // “Rings: {0}”
        for (int cell = 0; const ContestPrize& prize : tiers[i].prizes)
            tier.find(format("Prize{0}", cell++))->get<ItemControll>().ItemSetting(prizeCell(prize));
    });
}

void PanelMiniGame::Btn_GoGame() {
    // InitGame uses the entered pet without a check of its own, so this must come first. The point
    // itself is taken only when the game ends.
    if (refused(whyNotPlay(1))) return;
    sfx(Sfx::Click);
    Trs_MainWindow->hide();
    MiniGameObj->object().show();
    MiniGameObj->InitGame();
}

void PanelMiniGame::Btn_QuickJoin(int games) {
    if (refused(whyNotPlay(games))) return;
    sfx(Sfx::Click);
    const PetData& pet = *enteredPet();
    Rewards prizes;
    int best = 0;
    // Each game is rolled, counted and given its own prize, so five games take five points and
    // each may reach a milestone. Only the best step goes on to the ranking.
    while (games-- > 0) {
        const int step = playUnseen(jumpChance(pet.Love));
        best = std::max(best, step);
        countGame(step);
        std::ranges::copy(drawPrize(step), std::back_inserter(prizes));
    }
    give(prizes);
    hub().IG_->setTitle(labelled(T::W(673), wholeNumber(best)));  // “Best Result”
    ranking->UploadPetRanking(best, pet);
    // Shows the points that are left after the games.
    showEntry();
}

// While the river is shown the key goes to the game, which ignores it until the pet has fallen in;
// so a running game can't be left this way.
void PanelMiniGame::back() { MiniGameObj->object().shown() ? MiniGameObj->btn_GoBackHome() : Btn_Exit(); }

void PanelMiniGame::Btn_Exit() {
    closePopup();
    showCards();
}

void addContestChooser(GetPanel& chooser) {
    // Sentence 223 is also the one whyNotPlay gives when no pet has been entered.
    chooser.kinds.add(ChooserKind::PetForContest,
                      {.title = 651, .list = bestLovedFirst, .ok = enterPet, .nothingPicked = 223});
}
