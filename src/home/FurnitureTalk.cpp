#include "home/FurnitureTalk.h"

#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "home/GridControll.h"
#include "home/UseCheck.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Telling.h"
#include "life/Skills.h"
#include "life/activities/Doing.h"
#include "npc/Sweetheart.h"
#include "npc/home/NPC_Controll.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"

namespace {

using User = Ref<UseCheck>;

bool isPlayer(const User& user) { return user->Kind == UseCheck::Player; }

bool among(std::vector<int> NPCNameTableData::* topics, const UseCheck& user, int topic) {
    return user.isFriend() && contains(TextSetting::NPCNameInfo.at(user.MyUID).*topics, topic);
}

void react(UseCheck& user, Feeling feeling, int face) {
    user.EmotionCheck(feeling);
    user.FaceSetting(NPC_Controll::Given, face);
}

void tellOfDislike(const UseCheck& user, int topic) {
    constexpr std::array DislikeScareTxt{9, 60, 91, 95, 114, 115, 118, 119, 120, 143};
    bubble(Bubble::AtHome, static_cast<int>(Feeling::Sigh),
           format(T::S(contains(DislikeScareTxt, topic) ? 574 : 155), user.GetName(),  // “{0} is scared of {1}!”
                  TextSetting::Txt_Icon_Lang.at(topic)));
}

void endAmongFriends(UseCheck& listener, UseCheck& teller) {
    const int topic = teller.NPCEmotioNum;
    if (topic != -1 && listener.isFriend())
        bubble(Bubble::AtHome, Icon::Talking,
               // “{0} tells {1} about {2}.”
               format(T::S(153), teller.GetName(), listener.GetName(), TextSetting::Txt_Icon_Lang.at(topic)));
    const bool liked = among(&NPCNameTableData::Like, listener, topic);
    if (!liked && among(&NPCNameTableData::DisLike, listener, topic)) {
        tellOfDislike(listener, topic);
        react(listener, Feeling::Sigh, Face::Cross);
        return react(teller, Feeling::Hurt, Face::Cross);
    }
    // “{1} loves that, too! {0} beams.”
    if (liked) bubble(Bubble::AtHome, Icon::Heart, format(T::S(154), teller.GetName(), listener.GetName()));
    for (UseCheck* one : {&listener, &teller})
        react(*one, liked ? Feeling::Love : Feeling::Pleased, liked ? Face::Delighted : Face::Proud);
    listener.LoveCheck(teller);
    teller.LoveCheck(listener);
}

// Says the face that both make, by the love before.
int growFonder(int npc) {
    constexpr std::pair<int, int> faces[]{
        {799, Face::Blissful}, {599, Face::Warm}, {399, Face::Laughing}, {199, Face::Blushing}};
    MessageData* thread = change(MessageList::MessageDataDic).find(npc);
    if (!thread) return Face::Shy;
    const int love = std::exchange(thread->Love, thread->Love + LoveBuff()) - loveForARing;
    for (const auto& [from, face] : faces)
        if (love >= from) return face;
    return Face::Shy;
}

void endWithThePlayer(UseCheck& player, UseCheck& other) {
    if (among(&NPCNameTableData::DisLike, other, other.NPCEmotioNum)) {
        player.EmotionCheck(Feeling::Sigh);
        react(other, Feeling::Hurt, Face::Cross);
        return tellOfDislike(other, other.NPCEmotioNum);
    }
    const bool inLove = other.isFriend() && sweetheart() == other.MyUID;
    const Feeling feeling = inLove ? Feeling::Love : thinkingOf(Icon::Talking);
    const int face = inLove ? growFonder(other.MyUID) : Face::Delighted;
    player.EmotionCheck(feeling);
    react(other, feeling, face);
    if (inLove) hub().Player_isMe->SkinSetting(face);
    enjoyTalking();
}

void speak(UseCheck& user) {
    user.TalkMotion();
    user.FaceSetting(NPC_Controll::Talking, 0);
    user.EmotionCheck(Feeling::Speechless);
}

void passTheWord(UseCheck& from, UseCheck& to) {
    from.StopMotion();
    from.EmotionFalse();
    speak(to);
}

// A guest may be sent home at any moment.
RoutineOf<bool> bothStay(User a, User b, double length) {
    co_await seconds(length);
    co_return a&& b;
}

Routine converse(User a, User b) {
    constexpr double greeting = 1, turn = 3;
    speak(isPlayer(b) ? *b : *a);
    if (!co_await bothStay(a, b, greeting)) co_return;
    for (const User& one : {a, b}) one->IdleMotion();
    for (int place = 0; const User& one : {a, b})
        if (one) co_await one->PosCheck(place++);
    if (!co_await bothStay(a, b, 0.05)) co_return;

    passTheWord(*a, *b);
    b->bringUpTopic();
    if (!co_await bothStay(a, b, turn)) co_return;
    passTheWord(*b, *a);
    if (!co_await bothStay(a, b, turn)) co_return;

    for (const User& one : {a, b}) one->IdleMotion();
    if (isPlayer(a)) endWithThePlayer(*a, *b);
    else if (isPlayer(b)) endWithThePlayer(*b, *a);
    else endAmongFriends(*a, *b);
    co_await seconds(turn);
}

}  // namespace

Routine Cor_withTalk(Ref<GridControll> piece) {
    const std::vector<User> both = piece->UseList;
    const bool withPlayer = piece->seatsPlayer();
    if (withPlayer) {
        GameManager::GM_->UseFur = true;
        GameManager::IsInterrupted = false;
    }
    for (const User& one : both) one->StopMotion();

    Running script = piece->object().start(converse(both[0], both[1]));
    const auto takenAway = [withPlayer] { return withPlayer && GameManager::IsInterrupted; };
    co_await until([&] { return !script.running() || takenAway() || !piece->full() || piece->UseList != both; });
    script.stop();

    for (const User& one : both)
        if (one) one->MovingStart();
    if (withPlayer && !takenAway()) GameManager::GM_->Statu_MovingSetting();
}
