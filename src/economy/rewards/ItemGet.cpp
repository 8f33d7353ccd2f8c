#include "economy/rewards/ItemGet.h"

#include "data/save/DataManager.h"
#include "data/tables/Fish.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "economy/cells/CellGrid.h"
#include "engine/base/Split.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/hud/Popups.h"
#include "hub/hud/WeaponItemSetting.h"
#include "ui/scenes/ScreenFade.h"

namespace {

std::string fishCaught(const Batch& batch) {
    std::vector<std::string> lines;
    for (const Gain& gain : batch.gains)
        if (gain.reward.kind == RewardKind::Fish)
            lines.push_back(T::Fish(gain.reward.uid) + "\n" + starsText(GetFishStar(gain.reward.uid)));
    return joined(lines, "\n");
}

bool isBlank(const Gain& gain) {
    return gain.reward.kind == RewardKind::Blank || gain.reward.kind == RewardKind::LotteryBlank;
}

// One or two stand in the middle. More than twelve scroll, and half a row shows that they do.
void makeRoom(Box& grid, int cells) {
    constexpr float width = 80, height = 66, gap = 6, mostRows = 4;
    const int columns = std::min(cells, 3);
    const auto rows = static_cast<float>((cells + columns - 1) / columns);
    grid.set("cols", std::to_string(columns));
    grid.setSize(
        {static_cast<float>(columns) * width - gap, (rows > mostRows ? mostRows - 0.5f : rows) * height - gap});
}

bool goesToQuickBar(const Reward& reward) {
    return reward.kind == RewardKind::Item && WeaponItemSetting::takes(reward.uid);
}

void flyHome(const Gain& gain, Object& cell) {
    if (!gain.flight) return;
    const bool animal = gain.reward.kind == RewardKind::Item && contains(LivestackList, gain.reward.uid);
    if (animal) fly(*gain.flight, gain.picture, cell, *hub().UI_Bot_iconObj.at(BottomButton::Pets));
    else fly(*gain.flight, gain.picture, cell, gain.pieces);
}

}  // namespace

void ItemGet::bind(Binder& b) {
    b("Obj_Scale", Obj_Scale);
    b("Confetti", Confetti);
    b("text_Content", text_Content);
    b("text_Catch", text_Catch);
    b("_List", List_);
    b("Btn_OK", &ItemGet::Btn_OK);
    List_->picks = CellGrid::Picks::None;
}

void ItemGet::ItemCal(const Rewards& rewards) {
    std::ranges::move(grantAll(rewards), std::back_inserter(waiting));
    if (hub().TrsReal_TalkNotice_chick->shown() && std::ranges::any_of(rewards, goesToQuickBar))
        hub().popups->Trs_TalkNotice_chick_Setting();
}

void ItemGet::tellOf(const Rewards& kept) {
    Batch batch;
    batch.counted = true;
    std::ranges::transform(kept, std::back_inserter(batch.gains), granted);
    waiting.push_back(std::move(batch));
}

void ItemGet::show() {
    if (waiting.empty() || object().shown()) return;
    pause.emplace();
    object().toFront();
    object().show();
    OpenWindow::hold(object(), BackKey::Reward);
    if (saved().Tutodata.FirstDone) hub().Panel_Black->uncover();
    fill(waiting.front());
}

void ItemGet::setTitle(std::string title) { text_Content->set(std::move(title)); }

void ItemGet::fill(const Batch& batch) {
    const bool luckless = std::ranges::all_of(batch.gains, isBlank);
    setTitle(luckless ? T::S2(1202) : T::S(212));  // “Better luck next time!” “Look what you got!”
    text_Catch->set(fishCaught(batch));
    text_Catch->object().setShown(batch.has(RewardKind::Fish));
    std::vector<CellLook> cells;
    std::ranges::transform(batch.gains, std::back_inserter(cells), &Gain::cell);
    makeRoom(List_->object().get<Box>(), static_cast<int>(cells.size()));
    List_->show(std::move(cells));
    object().stopRoutines();
    start(Cor_OTLWindow(!luckless));
}

Routine ItemGet::Cor_OTLWindow(bool festive) {
    sfxAlone(Sfx::Harp);
    hub().Fanfare->hide();
    Confetti->hide();
    stopTweens(*Obj_Scale);
    Obj_Scale->setScale(0.01f);
    co_await tween(*Obj_Scale).scale(1, 1, Ease::outBack).inRealTime();
    Confetti->setShown(festive);
}

// Each batch opens the window anew, so that a second tap doesn't take it away unread.
void ItemGet::Btn_OK() {
    sfxAlone(Sfx::Fanfare);
    const Batch batch = std::move(waiting.front());
    waiting.pop_front();
    cardsFollow |= batch.has(RewardKind::Fish);
    Scene::guard(&object(), [&] { sendOff(batch); });
    object().hide();
    if (!waiting.empty()) show();
    else if (std::exchange(cardsFollow, false)) showCards();
}

void ItemGet::sendOff(const Batch& batch) {
    for (int index = 0; const Gain& gain : batch.gains)
        if (Object* cell = List_->cell(index++)) flyHome(gain, *cell);

    if (batch.counted) return;
    MoneyControll& counters = *hub().MoneyCont;
    const auto gems = batch.sum(RewardKind::Gems) + batch.ItemMaxCheck;
    if (gems > 0) counters.countGems(gems);
    if (batch.has(RewardKind::Money)) counters.countMoney(batch.sum(RewardKind::Money), 1);
    if (batch.has(RewardKind::Stars)) counters.GetStar2(batch.sum(RewardKind::Stars));
    if (batch.ItemMaxCheck == 0) return;
    refuse(T::S(284));  // “Your bag is full, so you got gems instead!”
    flyGems(*hub().UI_Bot_Phone, std::min(batch.ItemMaxCheck, 5));
}
