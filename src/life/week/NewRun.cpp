/*
 * The save is reset for another run by a chain of small steps, each of which wipes one part of it.
 * The checks for cards and jobs come first, while the old data is still there, and the finished
 * run's ending is recorded and turned into a job offer after the wiping. The guide hears of it
 * last, when the save is complete. Nothing here touches the scene, which the caller has to bring
 * up to date.
 */
#include "life/week/NewRun.h"

#include "data/records/InstNPCData.h"
#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/tables/Year.h"
#include "economy/ShopsWeek.h"
#include "endings/Achievements.h"
#include "endings/OTLWindow.h"
#include "farm/FarmWeek.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Rewards.h"
#include "hub/start/NewGame.h"
#include "jobs/JobRules.h"
#include "life/Fees.h"
#include "life/sky/SkyControll.h"
#include "pets/PetsWeek.h"
#include "quests/festivals/EventSchedule.h"
#include "university/clubs/ClubsWeek.h"

namespace {

// The list keeps its length and gets default values, so places in it stay valid as indexes. The
// member function of the same name would empty it.
void clear(auto& list) { std::fill(list.begin(), list.end(), typename std::decay_t<decltype(list)>::value_type{}); }

// What a run forgets may have earned a card or a job since somebody last looked.
void lookOnceMore() {
    HomeEventCheck();
    OTL_SpendCheck();
    OTL_IncomeCheck();
    NewAlbaCheckFirst();
}

// Nobody begins in debt.
void payFirstRent() {
    GoodsData& goods = change(saved().Goodsdata);
    // The savings carry over, less the rent, but not below zero: 200 in the account and a rent of
    // 300 leave 0.
    goods.Me_isMoney = std::max(goods.Me_isMoney - HouseFee().due(), 0.0);
    goods.TotalUseMoney = goods.TotalGetMoney = 0;
}

void turnBackTheCalendar() {
    CharacterData& player = change(saved().Characterdata);
    player.isDay = firstTurn;
    player.RunOver = false;
    // NewRegSetting compares this count with the runs that earn a card, so it has to be raised
    // before that is called.
    ++player.Me_Reg;
    player.isWeather = static_cast<int>(Weather::Clear);
    if (EventSchedule::IsEventActive(EventType::Aniver)) ++player.AniverEx;
}

void forgetWhatWasLearned() {
    // NoTuti is the one field of the grades that survives. It is copied into the fresh record
    // first, because the assignment replaces the whole old one.
    GradeData fresh;
    fresh.NoTuti = saved().GradeData.NoTuti;
    change(saved().GradeData) = fresh;
    change(saved().Skilldata) = {};
    clear(change(saved().Albadata).RegEx);
    change(saved().Recipedata).Fishing = 0;
}

void forgetClubs() {
    leaveClub();
    clear(change(saved().Characterdata).ClubEx);
    // The record isn't replaced as a whole, so a new field that belongs to a single run needs its
    // own line here.
    ClubData& club = change(saved().ClubData);
    club.Music = 0;
    club.WeekSTalk = false;
    club.EX = {};
    club.STalk_cm = club.STalk_step = {};
}

void becomeStrangers() {
    NPCInfoData& town = change(saved().NPCInfodata);
    // The loop works through pointers, so the lists named here must all have the same type.
    for (auto* flags :
         {&town.RegQuest, &town.NPCLove, &town.NPCLoveTalk, &town.NPC6Anim, &town.NPC7Anim, &town.NPC8Anim,
          &town.NPC9Anim, &town.NPC10Anim, &town.NPC11Anim, &town.NPC12Anim, &town.NPC6Mry, &town.NPC7Mry,
          &town.NPC8Mry, &town.NPC9Mry, &town.NPC10Mry, &town.NPC11Mry, &town.NPC12Mry})
        clear(*flags);
    TutorialData& told = change(saved().Tutodata);
    told.Tuto_NPCMessage6 = told.Tuto_NPCMessage7 = told.Tuto_NPCMessage8 = told.Tuto_NPCMessage9 = false;
    told.Tuto_NPCMessage10 = told.Tuto_NPCMessage11 = told.Tuto_NPCMessage12 = false;
    // Unlike the flags above, these two lose their entries altogether.
    change(MessageList::MessageDataDic).clear();
    change(InstNPCList::InstNPCDataDic).clear();
    change(saved().Questdata).MessageEX = 0;
    change(saved().Characterdata).Roommate = -1;
}

void record(int ending) {
    AlbumData& album = change(saved().Albumdata);
    // An ending stands in the album once, but its gems are paid each time it is reached.
    if (!contains(album.Ending, ending)) album.Ending.push_back(ending);
    album.OTL_AlbaEx = album.OTL_ClassEx = album.OTL_GiftEx = album.OTL_InviteEx = 0;
    keep(Reward::gems(OTLWindow::endingGems));
}

// Who ends up in a job is offered the next better one.
void offerJob(int ending) {
    // Each pair is an ending and the job it brings: ending 13 offers job 1. An ending that isn't
    // listed, such as 19, offers nothing.
    constexpr std::pair<int, int> offers[]{{13, 1}, {14, 4}, {15, 7}, {16, 10}, {17, 13}, {18, 2}, {20, 8}};
    AlbaData& jobs = change(saved().Albadata);
    for (const auto& [reached, job] : offers)
        if (reached == ending && !contains(jobs.GetAlba, job) && !contains(jobs.NowGetAlba, job))
            jobs.NowGetAlba.push_back(job);
}

}  // namespace

void startNewRun(int ending) {
    // This has to stay in front, as the steps below wipe what the checks may look at.
    lookOnceMore();
    payFirstRent();
    turnBackTheCalendar();
    fillNeeds();
    forgetWhatWasLearned();
    forgetClubs();
    becomeStrangers();

    // For these it is a week like any other.
    petsWait();
    reopenShops();
    farmNewWeek();
    growPlots();

    record(ending);
    offerJob(ending);
    guide().on(Event::RunEnded);
}
