#include "phone/board/Realnotice.h"

#include "data/texts/DateWords.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/platform/Device.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Day.h"
#include "hub/floor/Sounds.h"
#include "phone/PhoneControll.h"
#include "phone/PhoneSheet.h"
#include "phone/board/BoardGifts.h"
#include "phone/board/ContactControll.h"
#include "phone/board/NoticeCard.h"

namespace {

constexpr std::array monthBGColors{"#FF429E", "#DBC0FD", "#FFC953", "#00C0FD", "#FF5D69", "#669AFF",
                                   "#FFAD32", "#D271EE", "#2AD619", "#A761FF", "#48D1CC", "#FF6347"};

const std::string& news() { return hub().PC_->sheet->NoticeText; }

Refusal whyNotTake(const BoardGift& gift) {
    if (gift.needsNetwork && !online()) return T::S(274);     // “No internet right now.”
    return gift.taken() ? Refusal(T::S(282)) : std::nullopt;  // “You've already had this one.”
}

}  // namespace

void Realnotice::bind(Binder& b) {
    b("_List", list);
    b("Contact", contact);
    b("btn_cafe", btn_cafe, [] { openPage(Contact::forum); });
    b("btn_X", btn_X, [] { openPage(Contact::social); });
    b("Btn_OpenTalk", Btn_OpenTalk, [] { openPage(Contact::chat); });
    b("OpenMailClient_Bug", mail, OpenMailClient_Bug);
}

void Realnotice::shown() {
    list->scrollTo(0);
    pinCards();
    showLinks();
    if (!std::exchange(newsAsked, true)) start(readNews());
}

Routine Realnotice::readNews() {
    const std::string known = news();
    co_await hub().PC_->sheet->CheckCoupon_Sheet2();
    if (news() != known) pinCards();
}

// Midnight comes between two taps, and after it nobody sees yesterday's cards.
void Realnotice::lateTick() {
    if (pinnedOn != realDate()) pinCards();
}

// Real news comes first. Presents that were taken for ever sink to the end.
void Realnotice::pinCards() {
    Notice_TimeCheck();
    pinnedOn = realDate();
    for (auto& card : list->object().children()) card->hide();
    const auto gifts = giftsOnTheBoard();
    const auto done = [](const BoardGift& gift) { return gift.CODE && gift.taken(); };
    if (!news().empty()) pinReport();
    for (const BoardGift& gift : gifts)
        if (!done(gift)) pinGift(gift);
    pinCoupon();
    if (news().empty()) pinReport();
    for (const BoardGift& gift : gifts)
        if (done(gift)) pinGift(gift);
}

NoticeCard& Realnotice::pin(const char* id) {
    Object* card = list->object().find(id);
    if (!card) card = &templates().create("phone/notice-card", list->object());
    card->name = id;
    card->toFront();
    return card->get<NoticeCard>();
}

void Realnotice::pinGift(const BoardGift& gift) {
    NoticeCard& card = pin(gift.id);
    // “Done”
    card.show({gift.title, gift.note, T::W(gift.taken() ? 182 : gift.buttonWord), gift.mascot}, gift.rewards);
    card.setTaken(gift.taken());
    card.onTap = [this, gift] {
        if (refused(whyNotTake(gift))) return;
        sfx(Sfx::Click);
        gift.take();
        pinCards();
    };
}

// It gives nothing itself: the code is on the community page. Without one, it promises none.
void Realnotice::pinCoupon() {
    const bool hasPage = hasAddress(Contact::forum);
    NoticeCard& card = pin("ObjNotice2");
    // “Your {n} coupon is here!” “No {n} coupon yet” “News and little surprises all month long. Drop by any time!”
    card.show({fill(T::S2(hasPage ? 125 : 1400), {{"n", monthInLabel(realMonth())}}), T::S2(hasPage ? 126 : 1401),
               hasPage ? T::W(383) : ""},  // “Community Page”
              {Reward::tickets(RewardKind::CostumeTicket, 10), Reward::tickets(RewardKind::PetCostumeTicket, 10),
               Reward::tickets(RewardKind::PetTicket, 10), Reward::gems(1000)});
    card.object().get<Box>().set("edge", monthBGColors.at(realMonth() - 1));
    card.onTap = [] { openPage(Contact::forum); };
}

void Realnotice::pinReport() {
    std::string text = news().empty() ? T::S2(127) : news();  // “No news today, and that's good news. Thank you...”
    std::ranges::replace(text, '#', '\n');
    pin("ObjReport").show({format(T::S2(1495), Device::appVersion()), text});  // “ver{0} Update Report”
}

// Korean players meet on the community page, all others on the social network.
void Realnotice::showLinks() {
    const bool korean = TextSetting::Langint == Language::Korean;
    btn_cafe->setShown(korean && hasAddress(Contact::forum));
    btn_X->setShown(!korean && hasAddress(Contact::social));
    Btn_OpenTalk->setShown(hasAddress(Contact::chat));
    mail->setShown(hasAddress(Contact::mail));
    contact->setShown(std::ranges::any_of(mail->parent()->children(), &Object::shownSelf));
}
