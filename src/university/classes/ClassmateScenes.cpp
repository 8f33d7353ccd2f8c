/*
 * Plays what follows a class in the same room: a first meeting, one story about the classmate, or
 * nothing. afterClass calms the room, chooses by the hours saved for the subject, waits for the
 * scene and closes with a black screen. Each story first puts its people in place unseen, then
 * calls fromBlack itself, and from there one wait after another sets the pace. The people are
 * those that Class_L has hired, reached through short helpers, so the room must still stand while
 * a scene runs.
 */
#include "university/classes/ClassmateScenes.h"

#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "data/texts/Signs.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "figures/Role.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Things.h"
#include "life/Calendar.h"
#include "life/work/FirstMeeting.h"
#include "life/work/Stories.h"
#include "npc/DummyControll.h"
#include "npc/EmtyNPC.h"
#include "ui/scenes/Stage.h"
#include "ui/scenes/Voices.h"
#include "university/Subjects.h"
#include "university/classes/Class_L.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"

namespace {

using enum Stance;
using enum Feeling;

constexpr auto silence = "............";
constexpr int shouted = 20;  // a size of letters
constexpr Cell door{5, 0}, laboratoryDoor{5, 1};

// Looked up afresh at each use, so the helpers below keep no room or figure of their own.
Class_L& room() { return *hub().MM->_class_L; }
int year() { return hub().calendar->isNowGrade; }
Role me() { return hub().Player_isMe.get(); }
Role student() { return room().ClassNPC.get(); }
Role professor() { return room().Professer.get(); }
// Seats count from 0 in the order in which Class_L hired them; at() throws for a seat that the
// room doesn't have.
Role classmate(int seat) { return room().DummyNPC.at(seat).get(); }
void pop() { sfx(Sfx::Pop); }

Running studentSays(std::vector<std::string> lines, int size = 10) { return talkAs(*room().ClassNPC, lines, size); }
Running professorSays(std::vector<std::string> lines) { return talkAs(*room().Professer, lines); }

// The name comes from the hired figure, and can be asked for even when the student has left, as in
// theEmptySeat.
std::string aboutStudent(int sentence) { return fill(T::S(sentence), {{"name", room().ClassNPC->name()}}); }

// The last hour may have left people dozing, sighing or offering stars. The scenes set only what
// they need, so they count on this calm start.
void settleDown() {
    room().showFire(false);
    me().pose(Stands).calm();
    student().pose(Stands);
    for (auto& one : room().DummyNPC) one->keepStar();
}

void sendClassmatesHome() {
    for (auto& one : room().DummyNPC) one->object().hide();
}

// For scenes between player and student. Where the professor still has a part but the classmates
// don't, as in theMissingLunch, sendClassmatesHome is called alone.
void leaveTheTwoAlone() {
    sendClassmatesHome();
    professor().leaves();
}

void classmatesAre(Stance stance) {
    for (auto& one : room().DummyNPC) one->AnimSetting(stance);
}

// The walk is awaited, so the professor vanishes at the door and not on the way there.
Routine professorWalksOut() {
    co_await room().Professer->MovePath(laboratoryDoor);
    professor().leaves();
}

// Elio

Routine theCardTrick() {
    constexpr int deck = 19, wrongCard = 110;
    leaveTheTwoAlone();
    student().face(Face::Blushing).at({3, -4});
    me().at({4, -4});
    co_await fromBlack();
    co_await seconds(1);
    pop();
    student().holds("ItemSprite2", deck).pose(Talks).face(Face::Blushing);
    co_await studentSays({T::S(642),    // “I've learned a very old card trick.”
                          T::S(643)});  // “Watch my hands. Don't blink.”
    // Five tries of two seconds each, ten in all: the deck comes back, then the same wrong card
    // turns up.
    for (int attempt = 0; attempt < 5; ++attempt) {
        student().holds("ItemSprite2", deck).pose(Busy);
        co_await seconds(1);
        pop();
        student().pose(Stands).holds("HouseIconSprite", wrongCard);
        co_await seconds(1);
    }
    co_await feels(*room().ClassNPC, Puzzled, 2);
    co_await feels(*room().ClassNPC, Speechless, 2);
    sfx(Sfx::SadSlide);
    student().pose(Talks).face(Face::Shouting);
    co_await studentSays({T::S(649), T::S(650)}, shouted);  // “WHERE DID IT GO?!” “IT WAS JUST HERE!!”
}

// Student and first classmate go before the screen lifts, so the seat is empty from the first
// sight of the room.
Routine theEmptySeat() {
    classmate(0).leaves();
    student().leaves();
    professor().at({2, -4}).pose(TurnedAway);
    co_await fromBlack();
    co_await professorSays({T::S(646), aboutStudent(644),  // “One moment, please.” “Have you seen {name} this week?”
                            aboutStudent(645)});           // “{name} still owes me an essay from spring.”
    co_await feels(*room().Professer, Puzzled, 1);
    me().feels(Flustered);
    co_await professorSays({aboutStudent(651),  // “You're friends with {name}, aren't you?”
                            T::S(652),          // “Splendid. Then you'll pass this on.”
                            T::S(653)});        // “Twelve pages. By Monday. I'm not fussy who writes them.”
}

Routine lostForWords() {
    student().face(Face::Cool);
    co_await fromBlack();
    co_await seconds(1);
    student().feels(Speechless);
    // Four changes a second apart, ending on Cool, the face with which the scene began.
    for (int face : {Face::Shouting, Face::Cool, Face::Shouting, Face::Cool}) {
        co_await seconds(1);
        student().face(face);
    }
    me().feels(Puzzled);
    co_await seconds(1);
    student().calm();
    co_await seconds(1);
    me().calm();
    student().pose(Talks);
    co_await studentSays({T::S(647), "...........", "..........",  // “Do you believe in fate?”
                          T::S(648)});                             // “Never mind. My soup is on the stove.”
    co_await room().ClassNPC->MovePath(door);
    pop();
    student().leaves();
    co_await seconds(1);
    me().feels(Flustered);
    co_await say(Voice::Player, silence);
}

// Mika

Routine caughtOnThePhone() {
    // The student starts some way off and walks up only after fromBlack, so the player is seen
    // busy with the phone first.
    leaveTheTwoAlone();
    student().at({5, 1});
    me().at({5, -2}).holds("ItemSprite", Item::Smartphone).face(Face::Cross);
    co_await fromBlack();
    co_await room().ClassNPC->MovePath({4, -1});
    me().feels(Speechless);
    co_await seconds(1);
    co_await feels(*room().ClassNPC, Puzzled, 1);
    student().feels(Surprise);
    co_await seconds(1);
}

Routine theMissingLunch() {
    sendClassmatesHome();
    professor().at({1, -3}).pose(Busy);
    student().at({4, -2});
    me().at({5, -2}).holds("ItemSprite", Item::Smartphone).face(Face::Laughing);
    co_await fromBlack();
    student().pose(Talks);
    co_await room().Professer->MovePath({3, -2});
    student().pose(Stands);
    co_await feels(*room().ClassNPC, Puzzled, 1);
    co_await professorSays({aboutStudent(528)});  // “{name}, your robot ate my lunch. Again.”
    co_await professorWalksOut();
    co_await seconds(1);
    student().feels(Puzzled);
    // Phone and laugh were given before the screen lifted and last until they are taken back here.
    me().feels(Puzzled).ownFace().emptyHanded();
    co_await seconds(1);
    student().pose(Talks);
    co_await studentSays({T::S(529), T::S(530)});  // “It wasn't the robot.” “I was hungry. You saw nothing.”
}

Routine theInvention() {
    constexpr int invention = 82;  // an accessory
    // A copy of the worn look with one thing added, put on while the screen is black. It isn't
    // taken off again, since the room and its people last for one class only.
    Look wired = room().ClassNPC->worn();
    wired.accessory = invention;
    room().ClassNPC->wear(wired);
    sendClassmatesHome();
    professor().at({3, -2}).pose(Busy);
    student().at({4, -2});
    me().at({5, -2});
    co_await fromBlack();
    co_await professorSays({aboutStudent(531)});  // “{name}, what is that on your head?”
    co_await professorWalksOut();
    co_await seconds(2);
    student().feels(Speechless);
    co_await seconds(2);
    student().face(Face::Shouting);
    co_await seconds(2);
    student().pose(Talks).face(Face::Shouting).calm();
    me().face(Face::Surprised);
    co_await studentSays({T::S(532)}, shouted);  // “SAFETY GEAR!!”
}

// Rosa

Routine snackOnTheRoof() {
    constexpr int hotDog = 1;  // a food
    GameManager::CameraStop = false;
    // This hides the classroom, so everybody without a part has to go and the two are placed anew,
    // all before fromBlack.
    room().showRoof();
    leaveTheTwoAlone();
    student().at({-5, 2});
    me().at({-4, 2}).holds("FoodSprite", hotDog).pose(Talks);
    co_await fromBlack();
    co_await seconds(1);
    sfx(Sfx::SadSlide);
    student().pose(Talks).face(Face::Cross);
    co_await studentSays({withSigns("{name}", "!!"), T::S(658), T::S(659),  // “Is that a snack?” “Before lunch?”
                          T::S(660),                                        // “Do you know how many laps that is?”
                          T::S(661),                                        // “Twelve.”
                          T::S(662),                                        // “I ran them to check.”
                          T::S(663)});                                      // “...Are you going to finish it?”
    me().pose(Stands).face(Face::Cross);
    sfx(Sfx::SadSlide);
    co_await say(Voice::Player, silence, 670);  // “(It was only one bite.)”
}

// The opening that Rosa's two drills share. The lines are taken by value, so the routine owns them
// through its waits. Unlike most scenes it keeps the classmates, and it ends with them and the
// player at work while the student still stands, which is where both stories go on.
Routine professorSetsATask(std::vector<std::string> task) {
    // In other years these two stay where the last hour left them.
    if (year() == 4) me().at({-4, -2});
    if (year() == 2) professor().at({5, -4});
    classmatesAre(Stands);
    professor().pose(TurnedAway);
    co_await fromBlack();
    co_await professorSays(std::move(task));
    classmatesAre(Busy);
    me().pose(Busy);
}

Routine showingHowItIsDone() {
    co_await professorSetsATask({T::S(665),          // “Line up, everybody!”
                                 aboutStudent(664),  // “{name}, show them how it's done.”
                                 T::S(666),          // “The rest of you: do that. Somehow.”
                                 T::S(667)});        // “Ready... and go!”
    co_await seconds(3);
    student().pose(Talks).face(Face::Blushing);
    co_await studentSays({T::S(671), T::S(672),  // “IS THAT ALL?!” “FASTER!!”
                          T::S(673)},            // “I CAN DO THIS ALL DAY!!”
                         shouted);
}

Routine thePartnerDrill() {
    co_await professorSetsATask({T::S(665), T::S(668),  // “Line up, everybody!” “Partner drill today.”
                                 T::S(669),             // “Grab whoever is closest.”
                                 T::S(667)});           // “Ready... and go!”
    // Seat 0 stops working to clap, while the student is left without anything to do until the
    // closing words.
    classmate(0).pose(Claps);
    co_await seconds(3);
    me().pose(Stands);
    co_await feels(*room().ClassNPC, Speechless, 3);
    me().feels(Flustered);
    student().face(Face::Blank);
    sfx(Sfx::SadSlide);
    co_await studentSays({".........."});
}

// Nora

Routine whoStaysToCleanUp() {
    professor().at({3, -4}).pose(TurnedAway);
    student().at({3, 0});
    me().at({4, -4}).pose(TurnedAway);
    co_await fromBlack();
    co_await professorSays({T::S(570), T::S(571)});  // “That's all for today.” “Now, who stays to help clean up?”
    // Seats 1 and 2 leave together: each walk is started on the leaver's own object and not
    // awaited. Waiting here would send them out one after the other. Two seconds later the player
    // follows, maybe while they are still walking. The room needs at least three classmates for
    // this.
    for (int seat : {1, 2}) {
        DummyControll& leaver = *room().DummyNPC.at(seat);
        leaver.object().start(leaver.MovePath(door));
    }
    co_await seconds(2);
    professor().pose(Busy);
    co_await GameManager::GM_->MoveTargetPos(door);
    co_await says(room().ClassNPC, {T::S(573)});  // “You'll stay, won't you?”
    pop();
    // Gone for the rest of the scene; afterClass brings the player back.
    me().leaves();
    co_await seconds(1);
    classmate(0).feels(Flustered);
    sfx(Sfx::SadSlide);
    student().face(Face::Tearful);
    co_await studentSays({T::S(572)});  // “...Every single one of them.”
}

Routine aBadMoment() {
    leaveTheTwoAlone();
    // Put at the door and hidden at once, so that appearing after fromBlack looks like coming in.
    student().at(door.middle()).leaves();
    me().at({6, -4}).holds("ItemSprite", Item::Smartphone).pose(Talks).face(Face::Shouting);
    co_await fromBlack();
    student().appears();
    pop();
    co_await seconds(1);
    me().feels(Shock);
    co_await seconds(3);
    co_await feels(*room().ClassNPC, Speechless, 3);
    sfx(Sfx::SadSlide);
    student().feels(Flustered);
    co_await seconds(2);
    pop();
    student().pose(TurnedAway);
    co_await seconds(1);
    student().leaves();
    pop();
    co_await seconds(1);
}

Routine walkingInOnThem() {
    sendClassmatesHome();
    professor().at({4, -4}).pose(Talks);
    student().at({3, -4});
    // The reverse of aBadMoment: here it is the player who stays hidden until the room is in view,
    // and then comes in at the door.
    me().leaves();
    co_await fromBlack();
    pop();
    me().at(door.middle()).appears();
    co_await seconds(3);
    student().feels(Flustered);
    co_await seconds(3);
    me().feels(Speechless);
    co_await seconds(3);
    me().pose(TurnedAway);
    pop();
    co_await seconds(1);
    pop();
    me().leaves();
    co_await seconds(1);
}

// Each friend has one story of step 0 and two of later steps. dueStory takes the first row that
// fits, so a friend's rows are kept in rising order of steps.
constexpr Story stories[]{
    {Friend::Elio, 0, theCardTrick},      {Friend::Elio, 2, theEmptySeat},       {Friend::Elio, 3, lostForWords},
    {Friend::Mika, 0, caughtOnThePhone},  {Friend::Mika, 1, theMissingLunch},    {Friend::Mika, 3, theInvention},
    {Friend::Rosa, 0, snackOnTheRoof},    {Friend::Rosa, 2, showingHowItIsDone}, {Friend::Rosa, 3, thePartnerDrill},
    {Friend::Nora, 0, whoStaysToCleanUp}, {Friend::Nora, 2, aBadMoment},         {Friend::Nora, 3, walkingInOnThem},
};

// Who has written to the player is no stranger any more: it is too late for the first story then.
const Story* dueStory(int who, int hours) {
    // Without a message only step 0 can be told, with one only the later steps. For Elio that
    // means theCardTrick before the first message, and theEmptySeat or lostForWords after it.
    const bool writes = MessageList::MessageDataDic.contains(who);
    for (const Story& story : stories)
        if (story.friendNumber == who && (story.step > 0) == writes && story.due(hours, hoursToClassStories))
            return &story;
    // afterClass takes null as nothing to tell and goes straight on to the black screen.
    return nullptr;
}

// No coroutine itself: the people are placed as soon as it is called, while the screen is still
// black, and the routine of firstMeeting is handed on for afterClass to await.
Routine MessageTutoSetting(int subject) {
    struct Places {
        Vec2 student, player;
    };
    constexpr Places atTheBack{{3, -4}, {4, -4}}, inSportsHall{{-4, 0}, {-5, 0}};
    constexpr std::array<Places, Subject::taught> rooms{{atTheBack, {{3, 1}, {4, 1}}, {{3, 0}, {4, 0}}, atTheBack}};
    // From year 3 on Arts is held in the sports hall, which needs spots of its own. For the other
    // subjects the year makes no difference.
    const Places places = subject == Subject::Arts && year() >= 3 ? inSportsHall : rooms.at(subject);
    leaveTheTwoAlone();
    student().at(places.student);
    me().at(places.player);
    return firstMeeting(room().ClassNPC, subjectRow(subject).classmate);
}

}  // namespace

Routine afterClass(int subject, bool mayIntroduce) {
    // The hours come from the saved game, so those of the class just held count only if bookClass
    // has run before.
    const int who = subjectRow(subject).classmate, hours = saved().GradeData.RegEx.at(subject);
    settleDown();
    // A first meeting goes before any story. Where introductions are not allowed, a story that is
    // due can still be told.
    if (mayIntroduce && stillToMeet(who, hours)) co_await MessageTutoSetting(subject);
    else if (const Story* story = dueStory(who, hours)) co_await story->tell();
    co_await toBlack();
    // Some scenes, such as whoStaysToCleanUp, end with the player gone. Doing this after toBlack
    // keeps the return out of sight.
    me().appears();
}
