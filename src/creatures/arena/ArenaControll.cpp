#include "creatures/arena/ArenaControll.h"

#include "creatures/Rarity.h"
#include "creatures/arena/ArenaDisplay.h"
#include "creatures/arena/Match.h"
#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Counting.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Places.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Windows.h"
#include "npc/TownLooks.h"
#include "online/ranking/RankingBoards.h"
#include "online/ranking/RankingRows.h"
#include "ui/portraits/ImgPlayerAnim.h"

namespace {

enum Page { Welcome, Team };

std::string welcome() {
    const CharacterData& player = saved().Characterdata;
    // “Welcome to the arena! The saucer is back, and it's in a mood.” “{name}! Matches so far: {num}. The next one...”
    return T::S(679) + "\n\n" + fill(T::S(702), {{"name", asName(player.Me_Name)}, {"num", player.AreanEx}});
}

}  // namespace

void ArenaControll::bind(Binder& b) {
    b("TrsUI", TrsUI);
    b("CreIcon", CreIcon);
    b("Me", Me);
    b("text_Ex", text_Ex);
    b("text_price", text_price);
    b("text_bestdamage", text_bestdamage);
    b("Trs_Card", Trs_Card);
    b("Board", board);
    b("Btn_join", &ArenaControll::Btn_join);
    b("Btn_Ok", &ArenaControll::Btn_Ok);
    b("Btn_Exit", &ArenaControll::Btn_Exit);
    b("Btn_Back0", [this] { UISetting(Welcome); });
}

void ArenaControll::shown() {
    OpenWindow::hold(object(), BackKey::ArenaLobby);
    Me->wear(shopkeeperLook(Shopkeeper::Arcade));
    text_price->set(priceText(arenaFee));
    text_bestdamage->set(pointsText(static_cast<double>(saved().Characterdata.UFOArean)));
    board->show(rankingBoard(Board::Arena));
    UISetting(Welcome);
}

void ArenaControll::UISetting(int page) {
    sfx(Sfx::Click);
    for (int other = 0; other < std::ssize(TrsUI); ++other) TrsUI[other]->setShown(other == page);
    text_Ex->set(page == Welcome ? welcome() : T::S(681));  // “Pick three creatures. The order is up to you.”
}

// The fee is taken after the match.
void ArenaControll::Btn_join() {
    if (refused(whyNotPay(arenaFee))) return;
    const std::vector<int> owned = ownedCreatures();
    if (std::ssize(owned) < teamSize) return tell(T::S(703) + "\n\n" + T::S(706));  // “You need three different...”
    CreSelectUID.clear();
    UISetting(Team);
    Trs_Card->show(static_cast<int>(owned.size()), [this, owned](Object& card, int i) { fillCard(card, owned[i]); });
    Trs_Card->object().get<ScrollView>().scrollTo(0);
    SelectCreatureSetting();
}

void ArenaControll::fillCard(Object& card, int creature) {
    const auto chosen = std::ranges::find(CreSelectUID, creature);
    showFighter(card, creature);
    card.find("text_title")->get<Text>().set(TextSetting::Txt_Item_Lang.at(creature));
    card.get<Box>().wear("chosen", chosen != CreSelectUID.end());
    card.find("Order")->setShown(chosen != CreSelectUID.end());
    card.find("text_Order")->get<Text>().set(std::to_string(chosen - CreSelectUID.begin() + 1));
    card.get<Button>().onTap = [this, creature] { Btn_SelectCre(creature); };
}

void ArenaControll::Btn_SelectCre(int creature) {
    if (!std::erase(CreSelectUID, creature)) {
        if (std::ssize(CreSelectUID) >= teamSize) return refuse(T::S(3));  // “That's the limit!”
        CreSelectUID.push_back(creature);
    }
    sfx(Sfx::Click);
    Trs_Card->refresh();
    SelectCreatureSetting();
}

// A place that is still free shows a pale question mark.
void ArenaControll::SelectCreatureSetting() {
    for (std::size_t i = 0; i < CreIcon.size(); ++i) {
        const bool taken = i < CreSelectUID.size();
        auto& icon = CreIcon[i]->find("Icon")->get<Image>();
        taken ? icon.show("ItemSprite", CreSelectUID[i]) : icon.show("IconSprite", Icon::Question);
        icon.tint = Colour{}.withAlpha(taken ? 255 : 70);
        CreIcon[i]->find("Txt")->get<Text>().set(taken ? wholeNumber(attackOf(CreSelectUID[i])) : "");
    }
}

void ArenaControll::Btn_Ok() {
    if (std::ssize(CreSelectUID) < teamSize) return refuse(T::S(701));  // “Your choice isn't complete yet.”
    travelTo(PlaceId::Arena);
    Btn_Exit();
}

void ArenaControll::Btn_Exit() { closePopup(); }
