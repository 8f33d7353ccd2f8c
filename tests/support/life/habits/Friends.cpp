// Messages and their links, gifts, guests, a ring and dates
#include "data/tables/ItemLists.h"
#include "engine/ui/Box.h"
#include "life/Errands.h"
#include "npc/Sweetheart.h"

namespace {

constexpr double telling = 40;

bool openChat(Life& life, Ref<Object> thread) { return press(life, thread) && life.comes("BTN_BACK", telling); }

// Nora's leads to a glade, which nobody leaves before it is picked clean. The others lead to games on the phone.
void followLink(Life& life) {
    constexpr double journey = 6;
    constexpr int mostMishaps = 10;
    life.pause(journey);
    for (int mishaps = 0; life.sees("Mushroom") && mishaps < mostMishaps;) {
        if (walkToNearest(life, "Mushroom")) continue;
        ++mishaps;  // her own hat may hide it, so she goes for another one first
        if (const auto left = findAll("Mushroom"); !left.empty()) walkTo(life, life.dice.oneOf(left)->worldPosition());
    }
}

// Mostly the kind answer, which is green. Mum's allowance comes without a window.
bool answer(Life& life) {
    if (!life.sees("icon_MessageCountOut") || !openApp(life, PhoneApp::Messages) || !life.sees("Obj_Talk_*/img_Check"))
        return false;
    Object& thread = *findShown("Obj_Talk_*/img_Check").parent();
    if (thread.name == fmt::format("Obj_Talk_{}", Friend::Mum)) life.ledger.finds(RewardKind::Money);
    if (!openChat(life, thread) || !life.sees("Img_Btn2_0")) return false;
    const bool firstIsKind = findShown("Img_Btn2_0").get<Box>().wears("yes");
    if (!press(life, firstIsKind == life.dice.chance(0.95f) ? "Img_Btn2_0" : "Img_Btn2_1")) return false;
    life.comes("BTN_BACK", telling);
    if (life.tapIfThere("Trs_List2/~https")) followLink(life);
    return true;
}

// "Timo (♥300)"
double loveIn(const std::string& name) {
    return name.find('(') == name.npos ? 0 : amountIn(name.substr(name.rfind('(')));
}

// The sweetheart, or whom the player is fondest of
bool openDearestChat(Life& life) {
    if (!openApp(life, PhoneApp::Messages)) return false;
    if (life.sees("Img_love")) return openChat(life, *findShown("Img_love").parent()->parent());
    std::vector<Object*> friends;
    for (int who = Friend::Nora; who < Friend::count; ++who)
        std::ranges::copy(findAll(fmt::format("Obj_Talk_{}", who)), std::back_inserter(friends));
    const auto love = [](Object* thread) { return loveIn(wordsOn(*thread->find("text_Name"))); };
    return !friends.empty() && openChat(life, *std::ranges::max(friends, {}, love));
}

bool openMenu(Life& life, const std::string& deed) {
    return openDearestChat(life) && pressInTurn(life, {"Btn_More", deed});
}

bool giveWhatIsOffered(Life& life) {
    if (!pressAny(life, "GiftList/Cell_*")) return false;
    std::optional<int> item;
    for (Object* cell : findAll("GiftList/Cell_*"))
        if (cell->get<Box>().wears("chosen")) item = itemOn(*cell->find("ImgItem"));
    if (!press(life, "Btn_GiftOK")) return false;
    if (life.sees("ObjNotice")) press(life, life.dice.oneOf({"NomalNotice_OK", "ImgNoticeExitBtn"}));
    if (life.sees("Panel_Gift")) return false;
    if (item) life.ledger.gives(Reward::item(*item));
    return life.comes("BTN_BACK", telling);
}

// A love potion, or else something to wear
bool sendAGift(Life& life) {
    if (!openMenu(life, "Btn_Gift") || !life.sees("Panel_Gift") || !press(life, "Btn_menu0")) return false;
    if (!life.sees("GiftList")) press(life, fmt::format("Btn_menu{}", life.dice.between(1, 4)));
    return giveWhatIsOffered(life);
}

bool invite(Life& life) {
    return openMenu(life, "Btn_Invite") && !life.sees("Trs_More") && life.comes("BTN_BACK", telling);
}

bool buyARing(Life& life) {
    life.goHome();
    if (!goOut(life, "UniStreet") || !visit(life, {3, -13}, "NPC_no_Jewely") || !buyAnyWare(life, "_sangin"))
        return false;
    life.goHome();
    return true;
}

bool propose(Life& life) {
    if (!openDearestChat(life) || life.sees("Btn_message") || loveIn(life.read("text_List2Title")) < loveForARing)
        return false;
    if (!pressInTurn(life, {"Btn_More", "Btn_GiftLove"})) return false;
    const bool lacksRing = life.sees("ObjNotice") && life.read("TextContent").find("ring") != std::string::npos;
    if (lacksRing && !(buyARing(life) && openMenu(life, "Btn_GiftLove"))) return false;
    return life.sees("Panel_Gift") && giveWhatIsOffered(life) && life.sees("Btn_message");
}

bool openSweetTalk(Life& life) {
    return openDearestChat(life) && life.sees("ObjTLArrow") && press(life, "Btn_message");
}

bool date(Life& life) {
    constexpr double length = 120;
    return openSweetTalk(life) && life.tapIfThere("Btn_Date") && life.comes("Btn_Overcoming", length);
}

bool talkSweetly(Life& life) {
    return openSweetTalk(life) && pressAny(life, "Btn_LoveTalkKind*") && life.comes("Btn_message", telling);
}

// Of the three games behind a link only the shares are about money: "Loss: $93.75".
void takeOutcome(Life& life, Object& ok) {
    const std::string outcome = life.read("text_Eresult0");
    if (!life.tap(ok) || outcome.find('$') == outcome.npos) return;
    life.ledger.gets(Reward::money(std::llround(amountIn(outcome)) * (outcome.starts_with("Loss") ? -1 : 1)));
}

bool bookASeat(Life& life, Object& book) {
    return !life.sees("text_Countdown") && life.tapAny("Seat_*") && life.tap(book);
}

bool buyInTheSale(Life& life, Object& label) { return whyOutOfReach(label).empty() && life.tap(label); }

const Habit habits[]{
    {"answering", Habit::Evening, 1, answer},    {"gifts", Habit::Evening, 0.15f, sendAGift},
    {"inviting", Habit::Morning, 0.08f, invite}, {"proposing", Habit::Morning, 0.1f, propose},
    {"dating", Habit::Morning, 0.1f, date},      {"sweet talk", Habit::Evening, 0.2f, talkSweetly},
};

const Reaction reactions[]{
    {"UI0/Btn_ok"},
    {"Btn_Booknow", bookASeat},
    {"text_buy", buyInTheSale},
    {"Btn_EResultOK", takeOutcome},
};

}  // namespace
