/*
 * Decides what happens when the player walks into somebody, and tidies up after the talk. meet()
 * sorts people by their numbers and flags and opens a counter, a popup or a talk. A talk leaves
 * its speaker in CStringAni::NowTalkNPC and carries a TownTalk code; endTownTalk() takes up both,
 * puts the person back into a resting pose and hands out a waiting reward. Throughout, the pose is
 * set before the face, because AnimSetting() brings back the person's own face and would wipe out
 * a mask set earlier.
 */
#include "npc/TownTalks.h"

#include "data/records/InstNPCData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/counters/CounterKind.h"
#include "economy/rewards/Draws.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/text/TextLayout.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Things.h"
#include "life/Calendar.h"
#include "npc/EmtyNPC.h"
#include "npc/TownLooks.h"
#include "phone/PhoneControll.h"
#include "phone/messages/Threads.h"
#include "quests/VillagerRequests.h"
#include "ui/scenes/CStringAni.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

using Lines = CStringAni::Lines;

// Neighbours with something special to say or to give
constexpr int gambler = 3, prizeCounter = 11, boxOpener = 12, angler = 25;

// The arcade is absent on purpose of serve(), which opens a popup for it instead of a counter.
const std::map<int, CounterKind> counters{{Shopkeeper::Lottery, CounterKind::Lottery},
                                          {Shopkeeper::CornerShop, CounterKind::CornerShop},
                                          {Shopkeeper::Gym, CounterKind::Gym},
                                          {Shopkeeper::Jeweller, CounterKind::Jeweller},
                                          {Shopkeeper::PetCentre, CounterKind::PetCentre},
                                          {Shopkeeper::FastFood, CounterKind::FastFood},
                                          {Shopkeeper::Cafe, CounterKind::Cafe},
                                          {Shopkeeper::Merchant, CounterKind::Merchant},
                                          {Shopkeeper::Ghost, CounterKind::Ghost},
                                          {Shopkeeper::Snowman, CounterKind::Snowman},
                                          {Shopkeeper::Stranger, CounterKind::Stranger},
                                          {Shopkeeper::FishBuyer, CounterKind::FishBuyer},
                                          {Shopkeeper::ProduceBuyer, CounterKind::ProduceBuyer},
                                          {Shopkeeper::LivestockDealer, CounterKind::LivestockDealer}};

// The faces that neighbours make while they talk. Some go on with what they do.
const std::map<int, std::vector<int>> faces{{Face::Flustered, {0, 16}},
                                            {Face::Blushing, {1, 3, 11, 17, 18, 29}},
                                            {Face::Cross, {4, 10, 20, 21}},
                                            {Face::Shouting, {19, 30}},
                                            {Face::Cool, {26, 31, 32}}};
constexpr std::array keepBusy{27, 28, 33, 38};
constexpr std::array stayCool{31, 32, 33};

// The speaker is stored before the text starts, since endTownTalk() finds the person only through
// NowTalkNPC. The kind comes back there as the end code.
void talk(EmtyNPC& person, Lines lines, std::string speaker, TownTalk kind) {
    hub().CString_->NowTalkNPC = person;
    hub().CString_->CstringTextSetting_realE(std::move(lines), std::move(speaker), kind);
}

bool serve(int shopkeeper) {
    const auto counter = counters.find(shopkeeper);
    // Shopkeepers without a counter leave here, before anything is stopped or opened. The arcade
    // passes although it is not in the map, so it has to be dealt with before counter->second is
    // read.
    if (counter == counters.end() && shopkeeper != Shopkeeper::Arcade) return false;
    GameManager::GM_->StopCor();
    if (shopkeeper == Shopkeeper::Arcade) openPopup(Popup::Arena);
    else openCounter(counter->second);
    return true;
}

// The position in clubLeaders is the number of the club: neighbour 6 stands third, which gives
// club 2. A neighbour who is not in the list opens nothing.
void recruit(int leader) {
    const auto found = std::ranges::find(clubLeaders, leader);
    if (found != clubLeaders.end()) openCounter(counterOfClub(static_cast<int>(found - clubLeaders.begin())));
}

// What they say changes with each of their requests that has been met.
Lines linesOf(int neighbour) {
    // No record, no request met yet, or a number beyond the reward table all lead to the ordinary
    // lines.
    const InstNPCData* requests = InstNPCList::InstNPCDataDic.find(neighbour);
    if (!requests || requests->QNum < 1 || neighbour >= std::ssize(TextSetting::Txt_QQInstNPC_rewardLang))
        return TextSetting::Txt_InstNPC_Lang.at(neighbour);
    const std::array thanks{&TextSetting::Txt_QQInstNPC_noLang1, &TextSetting::Txt_QQInstNPC_noLang2,
                            &TextSetting::Txt_QQInstNPC_noLang3};
    // The third text serves for all later requests too: QNum 1 takes index 0, and QNum 5 is cut to
    // 3 and takes index 2.
    return {thanks[std::min(requests->QNum, 3) - 1]->at(neighbour)};
}

// The jackpot replaces {price}, and the prizes derived from it replace {1price}, {2price} and so
// on, as place counts up with each one.
void fillInPrizes(std::string& line) {
    const auto jackpot = saved().Characterdata.lottoPrice;
    line = fill(line, {{"price", moneyText(jackpot)}});
    for (int place = 1; auto prize : DistributeFromFixedFirstPrize(jackpot))
        line = fill(line, {{format("{0}price", place++), moneyText(prize)}});
}

// A waiting reward goes before everything else, and its talk ends with rewardingTalk, which is
// what makes endTownTalk() pay. Other lines end with neighbourTalk and pay nothing of that kind.
bool chat(EmtyNPC& person) {
    const int neighbour = person.InstNPCNum, done = saved().Questdata.InstNPCQuest.at(neighbour);
    const std::string speaker = person.name() + (done > 0 ? format(" (<color=#FFAD32>♥</color>{0})", done) : "");
    if (hasReward(person)) {
        person.AnimSetting(Stance::Talks);
        talk(person, {TextSetting::Txt_QQInstNPC_rewardLang.at(neighbour)}, speaker, rewardingTalk);
        return true;
    }
    // False tells the caller of meet() that no talk has begun, so the pose and NowTalkNPC are
    // still as they were.
    if (neighbour == gambler && hub().PC_->ReviewQuestCheck) return false;

    Lines lines = linesOf(neighbour);
    // linesOf() returns a copy, so filling in the prizes leaves the placeholders in the tables for
    // the next talk, when the jackpot may differ.
    if (neighbour == gambler || neighbour == prizeCounter) std::ranges::for_each(lines, fillInPrizes);
    // “Wait... is that the Golden Alpaca?!”
    if (neighbour == boxOpener && itemCount(Item::GoldenAlpaca) > 0) lines.push_back(T::S(705));
    // Those in keepBusy hold their pose while they speak. The mask follows in either case, after
    // the pose.
    if (!contains(keepBusy, neighbour)) person.AnimSetting(Stance::Talks);
    for (const auto& [face, neighbours] : faces)
        if (contains(neighbours, neighbour)) person.MaskSkinSetting(face);
    talk(person, std::move(lines), speaker, neighbourTalk);
    return true;
}

// The friend's love stands beside the name, and friendTalk sends the friend to standAbout()
// afterwards.
void greet(EmtyNPC& person, std::string line, int face) {
    talk(person, {std::move(line)}, person.name() + format("(♥{0:n0})", loveOf(person.NPCNum)), friendTalk);
    person.AnimSetting(Stance::Talks);
    person.MaskSkinSetting(face);
}

// On the campus
void NPCTalk(EmtyNPC& person) {
    // The player's year chooses both the line and the face. Lila's test comes last, so that it
    // wins over a cross face chosen before it.
    const int who = person.NPCNum;
    const bool fresher = hub().calendar->isNowGrade == 1;
    const QnpcTableData& lines = TextSetting::QnpcInfo.at(who);
    int face = Face::Grinning;
    if (who == Friend::Mika || (!fresher && who > Friend::Mika)) face = Face::Cross;
    if (who == Friend::Lila && !fresher) face = Face::Cool;
    greet(person, (fresher ? lines.Club_1 : lines.Club_2)[TextSetting::Langint], face);
}

// In the park
void NPCTalk2(EmtyNPC& person) { greet(person, T::S(1165), Face::Grinning); }  // “Fancy meeting you here!”

void PetContestRankerTalk(EmtyNPC& person) {
    // Uses friendTalk although this is no friend, so the end of the talk goes through standAbout()
    // and not through the neighbours' poses and rewards.
    talk(person,
         {T::S2(dice().oneOf({63, 64,  // “My pet and I train every morning!” “See you at the river!”
                              65}))},  // “One more jump and we had it...”
         asName(person.RankerUserName), friendTalk);
    person.AnimSetting(Stance::Talks);
}

// How neighbours go on with what they did before. All others stand about.
constexpr std::pair<int, Stance> poses[]{
    {5, Stance::Busy},        {29, Stance::Busy},           {32, Stance::Busy},  {34, Stance::Busy},
    {36, Stance::Busy},       {30, Stance::Talks},          {35, Stance::Talks}, {20, Stance::TurnedAway},
    {26, Stance::TurnedAway}, {24, Stance::BusyTurnedAway}, {39, Stance::Wields}};

// Undoes the talking pose and face. Neighbour 32, for example, is Busy again and then gets the
// cool face; one who is not in poses simply stands.
void goOn(EmtyNPC& neighbour) {
    const auto pose = std::ranges::find(poses, neighbour.InstNPCNum, [](auto& one) { return one.first; });
    neighbour.AnimSetting(pose == std::end(poses) ? Stance::Stands : pose->second);

    if (contains(stayCool, neighbour.InstNPCNum)) neighbour.MaskSkinSetting(Face::Cool);
}

void reward(EmtyNPC& neighbour) {
    // The sign over the head goes first, then the present is counted and saved, and the gems are
    // given last.
    neighbour.EmotionOff();
    ++saved().Questdata.InstNPCQuest.at(neighbour.InstNPCNum);
    save(saved().Questdata);
    give({Reward::gems(50)});
}

}  // namespace

// One at a time: in a crowd, the first one has the word. Whom a scene leads past them, they leave alone.
bool meet(EmtyNPC& person) {
    // True also means that the meeting is settled with nothing to do: the person is switched off,
    // somebody is talking, a window is open or the player is locked.
    if (person.CollStop || hub().CString_->talking() || OpenWindow::any()) return true;
    if (hub().Player_isMe->MyMode == isPlayerState::Locked) return true;
    // A shifted collider marks somebody who is met in front of a counter, even without a
    // shopkeeper's number.
    const bool serves = person.DummyNPCNum >= 0 || person.myCollider->offset != Vec2{};
    // Keeps a way to repeat the meeting without walking into the person again. The person may be
    // gone by then, so the Ref is tested before use.
    if (serves)
        GameManager::GM_->meetAgain = [keeper = Ref<EmtyNPC>(person)] {
            if (keeper) meet(*keeper);
        };
    // The order matters: rankers come before friends, and a club leader recruits instead of
    // chatting. Shopkeepers count from 0, as -1 means none.
    if (person.IsPetContestRanker) PetContestRankerTalk(person);
    else if (person.NPCNum >= Friend::Nora)
        hub().MM->NowPlace_->Num_Room == PlaceId::Park ? NPCTalk2(person) : NPCTalk(person);
    else if (person.DummyNPCNum >= 0) return serve(person.DummyNPCNum);
    else if (person.InstNPCNum < 0) return false;  // the parents
    else if (person.LeaderNow) recruit(person.InstNPCNum);
    else return chat(person);
    return true;
}

// They go on with what they do.
void welcomeHome(const EmtyNPC& parent) {
    // NowTalkNPC is not set here, so no pose is restored when this talk ends.
    const std::string line = parent.NPCNum == Friend::Mum ? T::M(14) : T::S(53);  // “Oh, darling. Your chair is...”
    hub().CString_->CstringTextSetting_realE({line}, parent.name());
}

bool hasReward(const EmtyNPC& neighbour) { return neighbour.QuestOnNPC && presentWaits(neighbour.InstNPCNum); }

// In their first year, some friends would rather look at the notice board.
void standAbout(EmtyNPC& student) {
    const bool shy = hub().calendar->isNowGrade == 1 &&
                     contains(std::array{Friend::Nora, Friend::Rosa, Friend::Hugo}, student.NPCNum);
    student.AnimSetting(shy ? Stance::TurnedAway : Stance::Stands);
}

void endTownTalk(TownTalk kind) {
    // Emptying NowTalkNPC at once means that a second end code finds nobody and cannot pay twice.
    const Ref<EmtyNPC> person = std::exchange(hub().CString_->NowTalkNPC, nullptr);
    if (!person) return;
    if (kind == friendTalk) return standAbout(*person);
    goOn(*person);
    // Reached with either neighbour code, so a rewarding talk can bring the rod as well.
    if (person->InstNPCNum == angler) claim(change(saved().Tutodata).Tuto_Fishing, {Reward::item(Item::FishingRod)});
    if (kind == rewardingTalk) reward(*person);
}
