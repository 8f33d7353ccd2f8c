#include "phone/chat/GiftPanel.h"

#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "economy/cells/CellGrid.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Text.h"
#include "hub/floor/Sounds.h"
#include "phone/messages/Gifts.h"
#include "phone/messages/Messages.h"
#include "phone/messages/Threads.h"
#include "ui/portraits/HEAD.h"

void GiftPanel::bind(Binder& b) {
    b("title", title);
    b("head", head);
    b("deed", deed);
    b("ObjButton", ObjButton);
    b("Btn_menu", Btn_menu);
    b("GiftList", GiftList);
    b("nothing", nothing);
    b("Btn_GiftOK", &GiftPanel::Btn_GiftOK);
    for (int kind = 0; kind < std::ssize(Btn_menu); ++kind)
        b("Btn_menu" + std::to_string(kind), [this, kind] { Btn_GiftButtonSetting(kind); });
}

void GiftPanel::GiftSetting(int other) { open(other, false); }

void GiftPanel::GiftSetting_love(int other) { open(other, true); }

void GiftPanel::open(int other, bool rings) {
    npc = other;
    proposing = rings;
    head->NPCHead(npc);
    title->set(withLove(Messages::GetNPCName(npc), npc));
    deed->set(T::W(proposing ? 555 : 1402));  // “Propose” “Give a Gift”
    ObjButton->setShown(!proposing);
    Btn_GiftButtonSetting(proposing ? Gifts::items : Gifts::hair);
}

void GiftPanel::Btn_GiftButtonSetting(int kind) {
    sfx(Sfx::Click);
    NowGiftMenuNum = kind;
    for (int tab = 0; auto& one : Btn_menu) one->setColour(tab++ == kind ? "OrangeYellow" : "LightGray");
    onOffer = proposing ? Gifts::rings() : kind == Gifts::items ? Gifts::potions() : Gifts::pieces(kind);

    std::vector<CellLook> cells;
    for (int uid : onOffer)
        cells.push_back(kind == Gifts::items ? itemCell(uid) : costumeCell(Gifts::costumesOf(kind).kind, uid));
    GiftList->object().setShown(!cells.empty());
    nothing->setShown(cells.empty());
    GiftList->show(std::move(cells));
}

int GiftPanel::picked() const { return onOffer.at(GiftList->picked().at(0)); }

void GiftPanel::Btn_GiftOK() {
    sfx(Sfx::Click);
    if (GiftList->picked().empty()) return refuse(T::S(263));  // “Nothing selected.”
    if (proposing) return Gifts::giveRing(npc, picked());
    if (NowGiftMenuNum == Gifts::items) return Gifts::givePotion(npc, picked());
    if (refused(Gifts::whyNotGive(NowGiftMenuNum, picked()))) return;
    // “Should {name} put it on right away?”
    std::string question = format("{0}\n{1}\n{2}", fill(T::S(778), {{"name", Messages::GetNPCName(npc)}}),
                                  inBrackets(T::S(779)), inBrackets(T::S(1181)));  // “close this to just give it”
    const Costumes& pieces = Gifts::costumesOf(NowGiftMenuNum);
    if (const int rank = pieces.rank(picked()); rank > 1)
        question += format("\n{0}{1} → {0}1", heart(pieces.need), rank);
    notice(Notice::WearGift, std::move(question));
}

void GiftPanel::givePiece(bool putOn) { Gifts::givePiece(npc, NowGiftMenuNum, picked(), putOn); }
