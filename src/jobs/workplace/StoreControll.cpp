/*
 * Fills a workplace with figures and sets them up anew for each hour. On creation it hires a
 * customer for each seat, and a colleague and a special customer where the place has spots for
 * them. AlbaFirstSetting then clears the room and dresses the colleague, and AlbaStartResetting
 * brings in the crowd. A table read by job number decides who works there and how the crowd
 * behaves. The scenes in Motions.cpp act through the item helpers, spot and nextInLine.
 */
#include "jobs/workplace/StoreControll.h"

#include "engine/base/Random.h"
#include "engine/world/Sprite.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "jobs/Job.h"
#include "npc/DummyControll.h"
#include "npc/EmtyNPC.h"
#include "world/player/isPlayerState.h"
#include "world/travel/Place.h"

namespace {

// Who is there, and how they pass the hour
struct Staff {
    int colleague;
    Stance colleagueDoes, crowdDoes;
    // When set, the crowd and the special customer are workmates and get the job's costume each
    // time they are renewed.
    bool crowdWorksHere = false;
};

// The table is static, so the returned reference stays valid. Rows go by job number, and at throws
// for a number outside the table.
const Staff& staffOf(int job) {
    using enum Stance;
    static constexpr auto staff = std::to_array<Staff>({
        {Friend::Hugo, BusyTurnedAway, Talks},       // café
        {Friend::Hugo, BusyTurnedAway, Talks},       // fast food
        {Friend::Hugo, Busy, Talks},                 // restaurant
        {Friend::Timo, Busy, TurnedAway},            // corner shop
        {Friend::Timo, Busy, TurnedAway},            // supermarket
        {Friend::Timo, Busy, Stands, true},          // movers
        {Friend::Lila, BusyTurnedAway, TurnedAway},  // costume shop
        {Friend::Lila, Busy, Talks, true},           // call centre
        {Friend::Lila, Busy, Claps},                 // fun fair
        {Friend::Nora, Stands, Stands},              // tutoring
        {Friend::Nora, Stands, TurnedAway},          // academy
        {Friend::Nora, Stands, Stands},              // library
        {Friend::Rosa, Stands, Stands, true},        // parcels
        {Friend::Rosa, Busy, Busy, true},            // building site
    });
    static_assert(staff.size() == Job::count);
    return staff.at(job);
}

}  // namespace

void StoreControll::created() {
    // Counting stops at the first missing number: with Item0, Item1 and Item3 only two are found.
    // In return the index in the vector equals the number in the name, which the scenes rely on.
    for (int i = 0; Object* item = object().find("Item" + std::to_string(i)); ++i)
        Item.emplace_back(item->get<Sprite>());
    for (int i = 0; Object* item = object().find("DummyItem" + std::to_string(i)); ++i) DummyItem.emplace_back(item);
    for (auto& child : object().children())
        if (child->name == "NPCGetItem") NPCGetItem.emplace_back(child->get<Sprite>());

    const Place& place = object().get<Place>();
    for (Vec2 seat : place.spots("DummyNPC")) {
        auto& customer = place.hire("figures/DummyControll", "Customer", seat).get<DummyControll>();
        customer.resting = staffOf(Num_NowAlba).crowdDoes;
        if (Num_NowAlba == Job::Tutoring) customer.generation = DummyControll::Generation::Pupil;
        DummyNPC.emplace_back(customer);
    }
    // Without such a spot SPNPC stays null, and the same holds for WithNPC below. That is why the
    // other methods check both before use.
    if (const auto spots = place.spots("SPNPC_StartPos"); !spots.empty())
        SPNPC = place.hire("figures/EmtyNPC", "SPNPC", spots[0]).get<EmtyNPC>();
    if (const auto spots = place.spots("WithNPCPos"); !spots.empty()) {
        WithNPC = place.hire("figures/EmtyNPC", "WithNPC", spots[0]).get<EmtyNPC>();
        WithNPC->object().show();
    }
}

Vec2 StoreControll::spot(std::string_view name, int number) const {
    // Unlike the item helpers, this does not pass over what is missing: the index is checked by
    // at, so the place must have the spot that is asked for.
    return object().get<Place>().spots(name).at(number);
}

void StoreControll::AlbaFirstSetting() {
    sendCustomersHome();
    for (auto& item : Item) item->object().hide();
    if (SPNPC) SPNPC->DummyFirstSetting(0);
    if (!WithNPC) return;
    WithNPC->NPCNum = staffOf(Num_NowAlba).colleague;
    WithNPC->CharacterSetting_Alba();
    WithNPC->CostumeSetting_Alba(Num_NowAlba);
    if (Num_NowAlba != Job::Restaurant) return;
    // Done after CostumeSetting_Alba, which dresses the colleague for the job. This is a copy, so
    // the change counts only once wear is called.
    Look bareheaded = WithNPC->worn();  // the chef's hat is the player's
    bareheaded.accessory = 0;
    WithNPC->wear(bareheaded);
}

void StoreControll::sendCustomersHome() {
    for (auto& customer : DummyNPC) customer->object().hide();
    for (auto& item : DummyItem) item->hide();
    Role(SPNPC.get()).leaves();
}

void StoreControll::AlbaStartResetting() {
    const Staff& staff = staffOf(Num_NowAlba);
    hub().Player_isMe->EmotionOff();
    // The draw has at least one spot to choose from, because created makes a colleague only when
    // the list is not empty.
    if (WithNPC)
        Role(WithNPC.get()).at(dice().oneOf(object().get<Place>().spots("WithNPCPos"))).pose(staff.colleagueDoes);
    for (auto& item : DummyItem) item->show();
    for (auto& customer : DummyNPC) {
        // In the first hour the customers are still hidden by AlbaFirstSetting and only need
        // showing. In later hours they are in view already and are set up again as new ones.
        if (!customer->object().shownSelf()) customer->object().show();
        else if (Num_NowAlba != Job::Tutoring) customer->DummyFirstSetting();  // pupils stay for the whole lesson
        // Comes after DummyFirstSetting so that the job's costume is the last one applied.
        if (staff.crowdWorksHere) customer->CostumeSetting_Alba(Num_NowAlba);
        customer->offerStar();
        customer->Btn_ClickStar();
    }
}

void StoreControll::nextInLine() {
    if (!SPNPC) return;
    Role(SPNPC.get()).at(spot("SPNPC_StartPos")).appears();
    // The special pupil stays the same too; only position and visibility are renewed.
    if (Num_NowAlba != Job::Tutoring) SPNPC->DummyFirstSetting(0);
    if (staffOf(Num_NowAlba).crowdWorksHere) SPNPC->CostumeSetting_Alba(Num_NowAlba);
}

void StoreControll::showItems(std::initializer_list<int> numbers, bool shown) {
    for (int number : numbers)
        if (number < std::ssize(Item)) Item[number]->object().setShown(shown);
}

void StoreControll::showItem(int number, std::string_view picture) {
    if (number < std::ssize(Item)) Item[number]->show(picture);
    showItems({number});
}

// Needs at least one NPCGetItem child in the place; serve and teach depend on it.
std::string StoreControll::anyGoods() const { return dice().oneOf(NPCGetItem)->shownAddress(); }
