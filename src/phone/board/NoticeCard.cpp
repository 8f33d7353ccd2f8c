/*
 * Fills one card with a heading, a note, an optional button and pictures of things, and passes a
 * tap on to whatever function its owner has put into onTap. The same card can be filled many
 * times, so show() sets the visibility of the optional parts both ways instead of relying on how
 * they were left.
 */
#include "phone/board/NoticeCard.h"

#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/cells/ItemControll.h"
#include "economy/rewards/Currencies.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/floor/Counting.h"

namespace {

// Items are named by their uid and the bird look has a text of its own; any other kind is looked
// up as a currency.
std::string nameOf(Reward reward) {
    if (reward.kind == RewardKind::Item) return TextSetting::Txt_Item_Lang.at(reward.uid);
    return reward.kind == RewardKind::BirdLook ? T::S2(121) : T::W(currencyOf(reward.kind).word);  // “Bird look”
}

bool isTicket(RewardKind kind) {
    using enum RewardKind;
    return kind == CostumeTicket || kind == PetCostumeTicket || kind == PetTicket;
}

// Some languages have a word for counting tickets.
CellLook pictureOf(Reward reward) {
    // Starts from the usual reward cell and replaces its caption and state. Ten pet tickets read
    // "×10" followed by the counting word, while 1000 gems get the number alone.
    CellLook look = rewardCell(reward);
    look.caption = "×" + wholeNumber(static_cast<double>(reward.amount)) + (isTicket(reward.kind) ? T::W(212) : "");
    look.state = CellLook::Plain;
    return look;
}

}  // namespace

void NoticeCard::bind(Binder& b) {
    b("text_Title", text_Title);
    b("text_Note", text_Note);
    b("text_Button", text_Button);
    b("Img_Holiday", Img_Holiday);
    b("Thing", things);
    b("Btn_Get", Btn_Get, [this] {
        // Runs a copy, because the deed may assign a new onTap, and that would destroy the
        // function while it is still running.
        if (const auto deed = onTap) deed();  // which may fill the card anew
    });
}

void NoticeCard::show(const Words& words, const Rewards& rewards) {
    text_Title->set(words.title);
    text_Note->set(words.note);
    text_Note->object().setShown(!words.note.empty());
    if (words.mascot) Img_Holiday->show("ItemSprite", *words.mascot);
    Img_Holiday->object().setShown(words.mascot.has_value());
    text_Button->set(words.button);
    Btn_Get->object().setShown(!words.button.empty());
    // The number of places is fixed by the layout. Two rewards fill places 0 and 1 and hide the
    // others; rewards beyond the last place are not drawn.
    for (std::size_t i = 0; i < things.size(); ++i) {
        things[i]->setShown(i < rewards.size());
        if (i >= rewards.size()) continue;
        things[i]->find("Picture")->get<ItemControll>().ItemSetting(pictureOf(rewards[i]));
        things[i]->find("Name")->get<Text>().set(nameOf(rewards[i]));
    }
    object().show();
}

void NoticeCard::setTaken(bool taken) {
    Btn_Get->wear("off", taken);
    object().get<Box>().wear("taken", taken);
}
