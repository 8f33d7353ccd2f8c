/*
 * Shows the thread with one person and tells new lines one by one, as if they were being typed.
 * open(), tellNews() and Btn_Answer() each hand a script to play(), which replaces the one that is
 * running. The member told counts the lines of the thread revealed so far; showLines() sets it,
 * and tell() raises it until it reaches its goal. While a script runs the buttons are held back,
 * and tick() notices when it has ended.
 */
#include "phone/chat/ChatView.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "engine/ui/ToConsider.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "npc/Sweetheart.h"
#include "phone/PhoneControll.h"
#include "phone/chat/ChatMenu.h"
#include "phone/chat/MessageEmoji.h"
#include "phone/chat/ObjTalk2.h"
#include "phone/messages/Messages.h"
#include "phone/messages/Threads.h"
#include "ui/Rows.h"
#include "ui/dialogs/InputControll.h"
#include "ui/effects/AudioControll.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/Line.h"

namespace {

// Only the newest 15 lines get a bubble. Older ones stay in the thread, so a line's index and its
// bubble's index differ in long threads.
constexpr std::size_t mostBubbles = 15;
constexpr double thinking = 1, writingOn = 0.5, reading = 0.5;  // seconds

bool isProfessor(int npc) { return npc >= Friend::ProfParsley && npc <= Friend::ProfSaffron; }

// Photos and lines that belong to neither side have nothing to type out, so tell() shows them
// without PrintText().
bool hasWords(const TxtData& line) {
    return line.Photonum == 0 && (line.Me == Messages::Player || line.Me == Messages::Other);
}

// Sad news is listed by hand; a player's line that isn't named here gets the fanfare.
Sfx soundOf(int playersLine) {
    switch (playersLine) {
        case Messages::giftLine:
        case Messages::invitedLine:
            return Sfx::Pop;
        case Messages::giftBackLine:
        case Messages::declinedLine:
        case Messages::ringBackLine:
        case Messages::partedLine:
            return Sfx::SadSlide;
        default:
            return Sfx::Fanfare;
    }
}

void explain(int firstSentence, int lastSentence, int code) {
    hub().CString_->CstringTextSetting_Tuto(sentences(firstSentence, lastSentence), code);
}

}  // namespace

void ChatView::bind(Binder& b) {
    b("text_List2Title", text_List2Title);
    b("Trs_List2", Trs_List2);
    // “What's the name going to be?”
    b("Trs_Edit", Trs_Edit, [] { hub().InputCont->InputSetting(InputControll::FriendsName, T::S(109)); });
    b("Btn_More", Btn_More, &ChatView::Btn_MoreList);
    b("Trs_More", Trs_More);
    b("loveBar", loveBar);
    b("Btn_message", Btn_message, &ChatView::Btn_TalkLove);
    b("ObjTLArrow", ObjTLArrow);
    b("ObjTalkLove", ObjTalkLove);
    b("Img_Btn2_Trs", Img_Btn2_Trs);
    Img_Btn2_Trs->add<ToConsider>();
    b("Img_Btn2_", Img_Btn2);
    b("Img_Emoji", Img_Emoji);
    b("Text_Emoji", Text_Emoji);
    for (int choice : {0, 1}) b("Img_Btn2_" + std::to_string(choice), [this, choice] { Btn_Answer(choice); });
}

void ChatView::open(int other) {
    npc = other;
    showTitle();
    // The whole thread is on screen at once; retell() then types only its last spoken line again.
    showLines(threadWith(npc).Txtdata.size());
    play(retell());
}

void ChatView::tellNews() { play(tellAll()); }

// The old script has to stop before a new one takes its place, and showButtons() comes last so
// that busy() already speaks of the new one.
void ChatView::play(Routine script) {
    telling.stop();
    closeSheet();
    telling = start(std::move(script));
    showButtons();
}

// However the telling ends, the buttons come back.
void ChatView::tick() {
    // The member held is what showButtons() last saw. Comparing it with busy() redraws the buttons
    // only when a script has begun or ended, not on each tick.
    if (held != busy()) showButtons();
}

void ChatView::hidden() {
    closeSheet();
    // The typing sound is switched off by the script itself, which may not get that far once the
    // chat is hidden.
    if (busy()) hub()._audio->BotUISetting(Sfx::Silence);
}

Routine ChatView::retell() {
    const auto& lines = threadWith(npc).Txtdata;
    // Walks back through the lines that have a bubble. With 20 lines told it tries 19 down to 5,
    // with 3 it tries 2 down to 0, and with none the loop doesn't start. The first line with words
    // is typed, and the search ends there.
    for (std::size_t line = told; line-- > told - std::min(told, mostBubbles);) {
        if (!hasWords(lines[line])) continue;
        co_await PrintText(line);
        break;
    }
    explainRoommates();
}

void ChatView::Btn_Answer(int choice) {
    // The answer is settled before anything is told, so the script only presents a result that
    // already stands.
    const Answered answered = answerQuestion(npc, choice);
    sfx(answered.right ? Sfx::Fanfare : Sfx::SadSlide);
    play(Cor_AnswerSetting(answered));
}

Routine ChatView::Cor_AnswerSetting(Answered answered) {
    // The goal is a total, not a number of lines to add: with 10 told and a goal of 12, two more
    // appear.
    co_await tell(answered.linesWithReply, thinking);
    if (answered.handover == FollowUp::Transfer) flyMoney(object());
    // Rewards normally come right after the reply and before the remaining lines. For
    // AfterTheLines they wait for the second showRewards() below.
    if (answered.handover != FollowUp::AfterTheLines) showRewards();
    if (answered.handover == FollowUp::Parcel) guide().on(Event::ParcelReceived);
    co_await tell(threadWith(npc).Txtdata.size(), writingOn);
    showRewards();
    if (npc < Friend::Nora || saved().Tutodata.Tuto12_Love[0]) co_return;
    // The guide to love potions waits until the rewards have been looked at, so the two don't
    // cover each other.
    co_await rewardsSeen();
    explain(921,              // “You have a new friend in your phone!”
            928, loveGuide);  // “Take these love potions. You'll know what to do.”
}

Routine ChatView::tellAll() {
    co_await tell(threadWith(npc).Txtdata.size(), thinking);
    constexpr std::array withCards{Messages::coupleLine, Messages::ringBackLine, Messages::partedLine};
    // Only the thread's last line decides whether cards follow. back() needs at least one line, so
    // this script must not be played on an empty thread.
    if (std::ranges::count(withCards, threadWith(npc).Txtdata.back().Txtnum)) showCards();
    explainRoommates();
}

// The heart in the title changes with the player's own line, and gives away no answer before.
Routine ChatView::tell(std::size_t lines, double pause) {
    while (told < lines) {
        // A copy, because the routine pauses below, and the thread may grow and move its lines in
        // the meantime.
        const TxtData line = threadWith(npc).Txtdata.at(told);
        if (line.Me == Messages::Other) co_await seconds(pause);
        if (line.Me == Messages::Player) showTitle();
        // Raises told by one, which moves the loop on and makes told - 1 the index of the line
        // that has just appeared.
        showLines(told + 1);
        if (hasWords(line)) co_await PrintText(told - 1);
        else if (line.Photonum != 0) co_await seconds(reading);
    }
}

Routine ChatView::PrintText(std::size_t index) {
    const TxtData line = threadWith(npc).Txtdata.at(index);
    hub()._audio->BotUISetting(Sfx::Typing);
    co_await Trs_List2->children().at(std::min(told, mostBubbles) - (told - index))->get<ObjTalk2>().typeOut();
    hub()._audio->BotUISetting(Sfx::Silence);
    co_await seconds(reading);
    // Waits until the line has been typed and read, so the sound doesn't give away how it ends.
    if (line.Me == Messages::Player) sfx(soundOf(line.Txtnum));
}

void ChatView::explainRoommates() {
    const auto& lines = threadWith(npc).Txtdata;
    // Checked after retelling as well as after news, so the explanation is offered again on
    // opening the chat until its flag in the save is set.
    if (!lines.empty() && lines.back().Txtnum == Messages::roommateLine && !saved().Tutodata.ShortTuto_Roomate)
        explain(965,                  // “You're not living alone any more!”
                969, roommateGuide);  // “To live alone again, use the same menu in the chat.”
}

void ChatView::showLines(std::size_t lines) {
    constexpr int lightSwitch = 48;  // one of Prof. Ginger's
    const std::size_t count = std::min(lines, mostBubbles), first = lines - count;
    told = lines;
    showRows(*Trs_List2, "phone/chat/line", count, [&](Object& row, int index) {
        row.get<ObjTalk2>().FirstSetting(npc, first + index);
        if (threadWith(npc).Txtdata[first + index].Txtnum == lightSwitch) setDark(true);
    });
    scrollToEnd();
}

void ChatView::setDark(bool dark) { object().get<Box>().wear("dark", dark); }

void ChatView::scrollToEnd() {
    ScrollView& view = Trs_List2->get<ScrollView>();
    // Ends any scrolling that is still under way, so that it can't carry the view off again.
    view.stop();
    view.scrollTo(Style::open);
}

void ChatView::showTitle() { text_List2Title->set(withLove(fullName(npc), npc)); }

// An open question comes before everything else.
void ChatView::showButtons() {
    const MessageData& thread = threadWith(npc);
    // Check is false while a question is still waiting for its answer.
    const bool asks = !thread.Check, talked = saved().NPCInfodata.NPCLoveTalk.at(npc);
    // Remembered for tick(), which calls this again as soon as busy() differs.
    held = busy();
    hub().PC_->holdKeys(held);
    Trs_Edit->object().setShown(npc >= Friend::Nora);
    Trs_Edit->enable(!held);
    // The menu stays locked while a question is open, not only while lines are being told.
    Btn_More->enable(!held && !asks);
    Btn_More->object().get<Box>().wear("rest", isProfessor(npc));

    loveBar->setShown(!held && !asks && sweetheart() == npc);
    Btn_message->object().get<Box>().wear("rest", talked);
    ObjTLArrow->setShown(!talked);

    Img_Btn2_Trs->setShown(asks && !held);
    // NowQuestNum is used only for an open question; otherwise the answer buttons are hidden and
    // keep their old content.
    if (!asks) return;
    for (int button : {0, 1}) {
        Img_Emoji[button]->show("EmojiSprite", MessageEmoji::emoji(npc, thread.NowQuestNum, button));
        Text_Emoji[button]->set(T::M2(MessageEmoji::label(npc, thread.NowQuestNum, button)));
        Img_Btn2[button]->setColour(button == rightAnswer(npc) ? "LightGreen" : "MessagePink");
    }
}

void ChatView::Btn_MoreList() {
    if (CStringAni::NowTuto) return;
    if (isProfessor(npc)) return refuse(T::S(535));  // “They're busy with grown-up things. Just answer the messages.”
    // The sheet is opened only if the tap didn't just close it, so a second tap on the button puts
    // it away.
    if (turnsOn(*Trs_More)) Trs_More->get<ChatMenu>().open(npc);
}

void ChatView::Btn_TalkLove() {
    if (saved().NPCInfodata.NPCLoveTalk.at(npc)) return refuse(T::S(792));  // “That was sweet. More next week!”
    if (turnsOn(*ObjTalkLove)) ObjTalkLove->show();
}

// The state is read before closeSheet(), which hides both sheets. If the menu is open and the love
// talk is tapped, the menu closes and this returns true, so the caller opens the other sheet. If
// the tapped sheet itself was open, it returns false and both stay closed.
bool ChatView::turnsOn(const Object& sheet) {
    const bool wasOpen = sheet.shownSelf();
    sfx(Sfx::Click);
    closeSheet();
    scrollToEnd();
    return !wasOpen;
}

// Tells whether there was anything to close, which has to be read before both sheets are hidden.
bool ChatView::closeSheet() {
    const bool wasOpen = Trs_More->shownSelf() || ObjTalkLove->shownSelf();
    Trs_More->hide();
    ObjTalkLove->hide();
    return wasOpen;
}
