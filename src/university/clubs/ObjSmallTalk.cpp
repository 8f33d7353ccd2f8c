/*
 * Fills one entry of the campus board from the saved state of its thread. The step of the thread
 * picks the text, and the answer in STalk_cm decides which comment is shown and how many entries
 * the row counts.
 */
#include "university/clubs/ObjSmallTalk.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "university/clubs/SmallTalkManager.h"

namespace {

using Board = SmallTalkManager;

std::string stateLine(int talk) {
    const int given = saved().ClubData.STalk_cm.at(talk);
    const bool finished = saved().ClubData.STalk_step.at(talk) >= Board::steps;
    // A kind answer counts as two, the comment and the reply to it; an awkward one gets no reply
    // and counts as one.
    const int entries = given == Board::Kind ? 2 : finished || given != Board::None ? 1 : 0;
    const char* line = finished  ? "{0} | <color=#4FA23F>✔ {1} ({2})</color> | {3}"
                       : entries ? "{0} | <color=#FF0000>✔</color> <color=#4FA23F>{1} ({2})</color> | {3}"
                                 : "{0} | <color=#7E6A5F>{1} ({2})</color> | {3}";
    // “Replies”
    return format(line, ObjSmallTalk::poster(talk), T::W(626), entries, Board::GetSmallTalkHeartString(talk));
}

}  // namespace

void ObjSmallTalk::bind(Binder& b) {
    b("text_nick", text_nick);
    b("text_content", text_content);
}

std::string ObjSmallTalk::poster(int talk) { return T::W(627) + std::to_string(talk + 1); }  // “Anon”

std::string ObjSmallTalk::post(int talk) {
    using T = TextSetting;
    // Picked by step first and by talk second. The alias above hides the other T inside this
    // function.
    constexpr std::array posts{&T::T1, &T::T2, &T::T3, &T::T4, &T::T5};
    return posts.at(Board::stepOf(talk))->at(talk);
}

void ObjSmallTalk::ObjSmallTalkFirstSetting(Use use, int talk) {
    const int step = Board::stepOf(talk);
    switch (use) {
        case Post:
            text_nick->set(stateLine(talk));
            return text_content->set(post(talk));
        case Comment:
            text_nick->set(T::W(131));  // “Me”
            // Without an answer the kind text is set too. SmallTalkManager keeps the box hidden as
            // long as the thread is open.
            return text_content->set(saved().ClubData.STalk_cm.at(talk) == Board::Awkward ? T::STalk_f(talk, step)
                                                                                          : T::STalk_t(talk, step));
        case Reply:
            text_nick->set(poster(talk));
            return text_content->set("<color=#4FA23F><size=12>➥</size></color> " + T::STalk_t_reply(talk, step));
        case PlainReply:
            // Leaves text_nick as it is, and needs neither step nor answer.
            return text_content->set(T::STalk_justreply(talk));
    }
}
