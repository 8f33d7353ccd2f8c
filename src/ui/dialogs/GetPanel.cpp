#include "ui/dialogs/GetPanel.h"

#include "data/records/FishData.h"
#include "data/records/ItemData.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "economy/cells/CellGrid.h"
#include "economy/cells/ItemControll.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "engine/world/Tappable.h"
#include "hub/ControllCenter.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "ui/Rows.h"

Choices itemChoices(std::span<const int> list) {
    Choices choices;
    for (const auto& [uid, item] : ItemList::ItemDataDic)
        if (contains(list, uid)) choices.push_back({uid, itemCell(uid)});
    return choices;
}

Choices fishChoices() {
    Choices choices;
    for (const auto& [uid, fish] : FishList::FishDataDic) choices.push_back({uid, fishCell(uid)});
    return choices;
}

void GetPanel::bind(Binder& b) {
    b("text_Title", title);
    b("Obj_Menu", Obj_Menu);
    b("Btn_Cos", Btn_Cos);
    b("Obj_potion", Obj_potion);
    b("_list_cos", list_cos);
    b("Obj_Empty", Obj_Empty);
    b("Obj_Sum", Obj_Sum);
    b("icon", icon);
    b("text_Ex", text_Ex);
    b("text_Words", text_Words);
    b("Btn_BirdOK", &GetPanel::Btn_BirdOK);
    b("Btn_Exit", &GetPanel::Btn_Exit);
    for (int number = 0; auto& button : Btn_Cos)
        button->get<Tappable>().onTap = [this, chosen = number++] {
            sfx(Sfx::Click);
            showTab(chosen);
        };
    list_cos->mayPick = [this](int index) { return !kind->mayPick || kind->mayPick(choices.at(index)); };
    list_cos->onTap = [this](int) { showLine(); };
}

void GetPanel::GetPanelSetting(ChooserKind number) {
    kind = &kinds.at(number);
    title->set(T::W(kind->title));
    Obj_Menu->setShown(!kind->tabs.empty());
    for (std::size_t i = 0; i < Btn_Cos.size(); ++i) {
        Btn_Cos[i]->setShown(i < kind->tabs.size());
        if (i < kind->tabs.size()) Btn_Cos[i]->find("text")->get<Text>().set(T::W(kind->tabs[i]));
    }
    list_cos->picks = kind->many ? CellGrid::Picks::Many : CellGrid::Picks::One;
    showInUse();
    showTab(0);
    object().toFront();
    object().show();
    OpenWindow::hold(object(), BackKey::Chooser);
}

void GetPanel::showTab(int number) {
    CosSpSelectNum = number;
    for (int i = 0; auto& button : Btn_Cos) button->get<Box>().wear("chosen", i++ == number);
    choices = kind->list(number);
    Obj_Empty->setShown(choices.empty());
    list_cos->object().setShown(!choices.empty());
    list_cos->show(std::ssize(choices), [this](int index) { return choices.at(index).look; });
    for (int index = 0; index < std::ssize(choices); ++index)
        if (choices[index].picked) list_cos->pick(index);
    showLine();
}

void GetPanel::showInUse() {
    const auto looks = kind->inUse ? kind->inUse() : std::vector<CellLook>{};
    Obj_potion->setShown(!looks.empty());
    showRows(*Obj_potion, "economy/named-cell", looks.size(), [&](Object& cell, int index) {
        cell.get<ItemControll>().ItemSetting(looks[index]);
        cell.get<ItemControll>().onTap(kind->inUseTapped);
    });
}

void GetPanel::showLine() {
    const auto [text, picture] = kind->line ? kind->line(picked()) : Line{};
    Obj_Sum->setShown(picture.has_value());
    text_Words->object().setShown(!picture && !text.empty());
    (picture ? text_Ex : text_Words)->set(text);
    if (picture) icon->show("IconSprite", *picture);
}

Choices GetPanel::picked() const {
    Choices picks;
    for (int index : list_cos->picked()) picks.push_back(choices.at(index));
    return picks;
}

void GetPanel::Btn_BirdOK() {
    const Choices picks = picked();
    if (picks.empty()) return refuse(T::S(kind->nothingPicked));
    if (kind->ok(picks)) Btn_Exit();
}

void GetPanel::Btn_Exit() {
    sfx(Sfx::Click);
    object().hide();
}
