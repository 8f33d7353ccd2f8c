/*
 * Gives each club a counter and leads the player through joining. The counter's button runs
 * askToJoin(), the notice it opens runs ClubJoin() on OK, and that writes the membership and opens
 * the result panel, to which JoinPanelOn() adds its lines; welcome() is the handler for that kind
 * of result. Clubs travel through all of this as plain numbers that also pick icons, texts and
 * cards, so these tables and the club numbers must keep the same order.
 */
#include "university/clubs/ClubCounters.h"

#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "economy/counters/SanginControll.h"
#include "engine/base/Format.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "hub/hud/ResultPanel.h"
#include "npc/TownLooks.h"
#include "quests/GuideBubbles.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/dialogs/TrsBG.h"
#include "ui/effects/AudioControll.h"
#include "university/clubs/ClubTexts.h"

namespace {

// The club number is added to these: club 2 talks with text 737 and gives card 117.
constexpr int firstTalk = 735, firstCard = 115;  // by club
// One entry for each club, in the order of clubName(). A club added without an icon here makes
// at() throw when its page is filled.
constexpr std::array icons{Icon::Flask, Icon::Paws, 143, Icon::Fitness, Icon::Games, Icon::Shares, Icon::Fun};

bool inAClub() { return saved().Characterdata.Club != Club::None; }

void present(int club, Object& page) {
    page.find("Img_clubIcon")->get<Image>().show("IconSprite", icons.at(club));
    page.find("text_ClubTitle")->get<Text>().set(clubName(club));
    page.find("text_ClubEx")->get<Text>().set(clubPerks(club));
}

// The buskers take no new members.
Counter::MainButton joinButton(int club) {
    if (club == Club::Busking) return {T::W(296), true};  // “Not available yet”
    // The flag is true in both cases in which joining is impossible, and false only next to
    // “Join”.
    return {T::W(inAClub() ? 506 : 505), inAClub()};      // “Already in a club” “Join”
}

// Tests again what joinButton() has shown. A player who is in a club already gets no answer at
// all.
void askToJoin(int club) {
    if (club == Club::Busking) return refuse(T::W(296));  // “Not available yet”
    if (!inAClub())
        // “Join this club?” “one club at a time, until next March”
        notice(Notice::JoinClub, format("{0}\n\n{1}\n{2}", clubName(club), T::S(750), inBrackets(T::S(751))));
}

// The club comes by value, so it stays valid after ClubJoin() has returned and the lines are still
// coming in, half a second apart.
Routine JoinPanelOn(int club) {
    co_await seconds(0.1);
    for (const std::string& words :
         {labelled(clubName(club), T::W(507)), "\n\n<color=#D97F0E>" + clubPerks(club) + "</color>"}) {  // “Joined!”
        hub()._audio->BotUISetting2(Sfx::Ping);
        hub().Panel_Result->addWords(words);
        co_await seconds(0.5);
    }
    sfx(Sfx::Fanfare);
}

void ClubJoin() {
    // The notice carries only its code and not the club, so the club is worked out from the
    // counter in use: a counter three kinds after that of club 0 means club 3. This needs the
    // counter kinds to follow the order of the clubs, and the counter still to be the current one.
    const int club = static_cast<int>(hub()._sangin->KIND) - static_cast<int>(counterOfClub(0));
    CharacterData& player = change(saved().Characterdata);
    player.Club = club;
    // Counts how often this club was joined. leaveClub() does not touch it, but takes back the two
    // bonuses below.
    ++player.ClubEx.at(club);
    if (club == Club::Skill) player.PlusAb = 1;
    if (club == Club::Screen) player.PlusDo = 1;
    if (club != Club::Busking) award(firstCard + club);
    hub().guides->hide(Topic::Club);
    hub()._trsBG->object().hide();
    hub().Panel_Result->open({.kind = ResultKind::ClubJoined});
    hub().Panel_Result->object().start(JoinPanelOn(club));
}

// A busker who knows the ropes already is just handed a guitar.
void welcome() {
    // The handler is given no club, so it reads the one that ClubJoin() has saved before opening
    // the panel.
    const int club = saved().Characterdata.Club;
    sfx(Sfx::Fanfare);
    if (guide().on(Event::ClubJoined, club)) return;
    if (club == Club::Busking) give({Reward::item(Item::Guitar)});
}

}  // namespace

void addClubCounters(ControllCenter& hub) {
    // Runs over the club numbers without a gap. The lambdas copy the number, as they are called
    // long after the loop has ended.
    for (int club = Club::Alchemy; club <= Club::Busking; ++club)
        hub._sangin->kinds.add(counterOfClub(club), {.clerk = Counter::Neighbour{clubLeaders.at(club)},
                                                     .talk = [club] { return T::S(firstTalk + club); },
                                                     .page = "university/club",
                                                     .fill = [club](Object& page) { present(club, page); },
                                                     .button = [club] { return joinButton(club); },
                                                     .select = [club] { askToJoin(club); }});
    hub.notice->codes.add(Notice::JoinClub, {.ok = ClubJoin, .close = [] {}});
    hub.Panel_Result->kinds.add(ResultKind::ClubJoined, welcome);
}
