#include "phone/chat/ProfileSetting.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/ScrollView.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Places.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "phone/PhoneControll.h"
#include "phone/chat/ChatMenu.h"
#include "phone/chat/ChatView.h"
#include "phone/chat/FriendDots.h"
#include "phone/chat/GiftPanel.h"
#include "phone/chat/LovePanel.h"
#include "phone/chat/ObjTalk.h"
#include "phone/chat/ObjTalk2.h"
#include "phone/chat/SweetTalk.h"
#include "phone/messages/Gifts.h"
#include "phone/messages/Messages.h"
#include "phone/messages/Threads.h"
#include "quests/games/Event_Stock.h"
#include "quests/games/FriendEvents.h"
#include "ui/Rows.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/scenes/Stage.h"

void ProfileSetting::bind(Binder& b) {
    b("List_Screen0", list);
    b("List_Screen1", chat);
    b("Trs_List", Trs_List);
    b("text_noDM", text_noDM);
    b("Panel_Love", Panel_Love);
    b("Panel_Gift", Panel_Gift);
}

void ProfileSetting::shown() {
    hub().PC_->turnBack = [this] { return Btn_back(); };
    MessageFirstSetting();
}

void ProfileSetting::turnTo(Object& page) {
    for (auto& other : object().children()) other->setShown(other.get() == &page);
}

bool ProfileSetting::Btn_back() {
    if (list->shown()) return false;
    sfx(Sfx::Click);
    if (!chat->object().shown()) turnTo(chat->object());
    else if (!chat->closeSheet()) MessageFirstSetting();
    return true;
}

// Whatever went dark in a chat is bright again.
void ProfileSetting::MessageFirstSetting() {
    chat->setDark(false);
    const std::vector<int> people = threadsByDate();
    showRows(*Trs_List, "phone/chat/thread", people.size(),
             [&](Object& row, int index) { row.get<ObjTalk>().TalkObjFirstSetting(people[index]); });
    Trs_List->get<ScrollView>().scrollTo(0);
    Trs_List->setShown(!people.empty());
    text_noDM->setShown(people.empty());
    turnTo(*list);
}

void ProfileSetting::List2Setting(int npc) {
    if (!object().shown()) return;
    NowUID = npc;
    turnTo(chat->object());
    chat->open(npc);
}

void ProfileSetting::tellNews(int npc) {
    if (!object().shown() || list->shown() || npc != NowUID) return;
    turnTo(chat->object());
    chat->tellNews();
}

void ProfileSetting::showCircle() {
    turnTo(Panel_Love->object());
    Panel_Love->LoveSetting(NowUID);
}

void ProfileSetting::showGifts() {
    turnTo(Panel_Gift->object());
    Panel_Gift->GiftSetting(NowUID);
}

void ProfileSetting::showRings() {
    turnTo(Panel_Gift->object());
    Panel_Gift->GiftSetting_love(NowUID);
}

// Four friends send a link, and each leads somewhere once in a run.
void ProfileSetting::followLink() {
    constexpr Price stake = Price::money(200'000);
    if (chat->busy()) return;
    if (!saved().NPCInfodata.RegQuest.at(NowUID)) switch (NowUID) {
            case Friend::Nora:
                hub().PC_->object().hide();
                return travelTo(PlaceId::MushroomGlade);
            case Friend::Lila:
                return openStageEvent();
            case Friend::Mika:
                return openCouponEvent();
            case Friend::Hugo:
                if (refused(whyNotPay(stake))) return;
                sfx(Sfx::Click);
                return hub()._Stock->StockFirstSetting(Event_Stock::FromLink);
        }
    refuse(T::S(1167));  // “This link has expired.”
}

void registerMessenger(ControllCenter& hub) {
    templates()
        .component<ProfileSetting, ObjTalk, ObjTalk2, FriendDots, ChatView, ChatMenu, SweetTalk, LovePanel,
                   GiftPanel>();
    hub.PC_->apps.add(PhoneApp::Messages, {"phone/chat/messenger"});
    hub.profile = hub.PC_->window(PhoneApp::Messages)->get<ProfileSetting>();

    ProfileSetting& messenger = *hub.profile;
    hub.notice->codes.add(Notice::BreakUp,
                          {.ok = [&] { hub.messages->MakeLoveMessage(messenger.NowUID); }, .forGood = true});
    hub.notice->codes.add(Notice::ResetOutfit, {.ok =
                                                    [&] {
                                                        Gifts::resetOutfit(messenger.NowUID);
                                                        messenger.chat->closeSheet();
                                                    },
                                                .close = [] {}});
    hub.notice->codes.add(Notice::WearGift, {.ok = [&] { messenger.Panel_Gift->givePiece(true); },
                                             .close = [&] { messenger.Panel_Gift->givePiece(false); },
                                             .answers = true});

    // A guide counts as read with its present, so that a game that is closed in between loses nothing.
    hub.stage->after(ChatView::loveGuide, [] {
        claim(change(saved().Tutodata).Tuto12_Love[0],
              {Reward::item(Item::LovePotion, 3), Reward::item(Item::SuperLovePotion, 3),
               Reward::item(Item::EpicLovePotion, 3)});
    });
    hub.stage->after(ChatView::roommateGuide, [] {
        constexpr int livingTogetherCard = 122;
        change(saved().Tutodata).ShortTuto_Roomate = true;
        award(livingTogetherCard);
        showCards();
    });
}
