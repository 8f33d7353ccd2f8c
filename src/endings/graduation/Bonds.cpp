#include "endings/graduation/Bonds.h"

#include "data/records/MessageData.h"
#include "data/records/NpcloveData.h"
#include "hub/floor/Things.h"
#include "npc/Sweetheart.h"

namespace {

auto& threads() { return MessageList::MessageDataDic; }

int loveOf(int person) {
    const MessageData* thread = threads().find(person);
    return thread ? thread->Love : 0;
}

constexpr int inLove = 450;

bool lovesBack(int person, int admirer) {
    const MessageData* thread = threads().find(person);
    if (!thread) return false;
    const auto feeling = std::ranges::find(thread->Lovedata, admirer, &LoveData::UID);
    return feeling != thread->Lovedata.end() && feeling->relLove >= inLove;
}

bool isFree(int person) { return person >= Friend::Nora && person != sweetheart(); }

}  // namespace

Guests graduationGuests() {
    constexpr int speakingTerms = -10, proud = 25, classmate = 200;
    constexpr std::size_t room = 4;
    const int mum = loveOf(Friend::Mum), dad = loveOf(Friend::Dad);
    Guests guests{mum >= speakingTerms, dad >= speakingTerms, std::min(mum, dad) >= proud, {}};
    for (const auto& [uid, thread] : threads())
        if (uid >= Friend::Nora && thread.Love >= classmate) guests.friends.push_back(uid);
    if (guests.friends.size() > room) {  // but the sweetheart always has it
        std::ranges::stable_partition(guests.friends, [](int uid) { return uid == sweetheart(); });
        guests.friends.resize(room);
    }
    return guests;
}

std::vector<int> goodFriends() {
    constexpr int fond = 300;
    std::vector<int> friends;
    for (const auto& [uid, thread] : threads())
        if (thread.Love >= fond) friends.push_back(uid);
    return friends;
}

std::optional<int> happyEndingWith() {
    constexpr int forEver = 1500;
    const int lover = sweetheart().value_or(Friend::Mum);
    if (lover < Friend::Nora || !NpcloveList::NpcloveDataDic.contains(lover) || loveOf(lover) < forEver) return {};
    if (!std::ranges::all_of(GetNPCMryByUID(lover), [](bool done) { return done; })) return {};
    return lover;
}

int GetTotalNPCLove() {
    int sum = 0;
    for (const auto& [uid, thread] : threads()) sum += thread.Love;
    return sum;
}

Couples findCouples() {
    Couples couples;
    for (const auto& [uid, thread] : threads())
        for (const auto [other, love] : thread.Lovedata) {
            const std::pair couple{std::min(uid, other), std::max(uid, other)};
            if (love < inLove || !lovesBack(other, uid) || !isFree(uid) || !isFree(other)) continue;
            if (std::ranges::find(couples, couple) == couples.end()) couples.push_back(couple);
        }
    return couples;
}

bool hasCoupleOverlap(const Couples& couples) {
    if (couples.size() < 2) return false;
    const auto [a, b] = couples[0];
    const auto [c, d] = couples[1];
    return a == c || a == d || b == c || b == d;
}
