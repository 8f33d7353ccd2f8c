/*
 * Turns a QuestCard into a visible row and runs the card's claim when its button is pressed. The
 * row can be filled again and again: show goes through the parts in turn, and what the new card
 * lacks is hidden, not left over from the card before. The claim is kept from show until Btn_Get,
 * which runs it and then tells the owner.
 */
#include "quests/cards/QuestRow.h"

#include "data/texts/T.h"
#include "economy/cells/ItemControll.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "figures/drawings/PeoplePictures.h"
#include "ui/Rows.h"

void QuestRow::bind(Binder& b) {
    b("Picture", picture);
    b("Prizes", prizes);
    b("Face", face);
    b("Tag", tag);
    b("Title", title);
    b("Note", note);
    b("Sign", sign);
    b("Reward", reward);
    b("Hint", hint);
    b("Bar", bar);
    b("Goods", goods);
    b("Count", count);
    b("Btn_Get", button, &QuestRow::Btn_Get);
    b("Gem", gem);
    b("Ticked", ticked);
    b("Label", label);
}

void QuestRow::show(const QuestCard& card) {
    picture->ItemSetting(card.picture);
    picture->object().setShown(!card.person);
    face->object().setShown(card.person.has_value());
    if (card.person) face->show(headPicture(*card.person));

    // The pairs hold pointers to the card's strings, so nothing is copied; an empty string hides
    // its text.
    for (const auto& [text, words] : {std::pair{tag, &card.tag},
                                      {title, &card.title},
                                      {note, &card.note},
                                      {reward, &card.reward},
                                      {hint, &card.hint}}) {
        text->set(*words);
        text->object().setShown(!words->empty());
    }
    sign->object().setShown(card.sign.has_value());
    if (card.sign) sign->show("IconSprite", *card.sign);
    showRows(*prizes, "economy/small-cell", card.prizes.size(),
             [&](Object& cell, int i) { cell.get<ItemControll>().ItemSetting(rewardCell(card.prizes[i])); });
    bar->object().setShown(card.progress.has_value());
    if (card.progress) showProgress(*card.progress);
    showButton(card);

    Box& plate = object().get<Box>();
    // A ready card without progress gets an enabled button but not this look.
    plate.wear("ready", card.state == QuestCard::Ready && card.progress);
    plate.wear("done", card.state == QuestCard::Done);
}

void QuestRow::showProgress(const Progress& progress) {
    // A goal below 1 counts as 1, which avoids dividing by zero, and the bar stops at full: 150 of
    // 300 gives 0.5, 350 of 300 gives 1.
    bar->part = static_cast<float>(std::min(progress.done / std::max(progress.goal, 1.), 1.));
    count->set(progress.text.empty() ? format("{0:n0} / {1:n0}", progress.done, progress.goal) : progress.text);
    goods->object().setShown(progress.goods.has_value());
    if (progress.goods) goods->show(progress.goods->family, progress.goods->number);
}

void QuestRow::showButton(const QuestCard& card) {
    const bool done = card.state == QuestCard::Done;
    // Copied, because the card may be a local of the caller and gone by the time of the press.
    claim = card.claim;
    button->object().setShown(!card.label.empty());
    object().get<Box>().wear("unclaimed", card.label.empty());  // its bar is as long as those beside a button
    button->enable(card.state == QuestCard::Ready);
    gem->setShown(card.gems && !done);
    ticked->setShown(done);
    label->set(done ? T::W(182) : card.label);  // “Done”
}

// The deed may fill this row anew.
void QuestRow::Btn_Get() {
    // Filling the row assigns claim, which would destroy the function while it still runs, hence
    // the copy.
    const auto deed = claim;
    // A card that can be Ready needs a claim, as calling an empty std::function throws.
    deed(button->object());
    if (onClaimed) onClaimed();
}
