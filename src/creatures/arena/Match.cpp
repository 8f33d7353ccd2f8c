#include "creatures/arena/Match.h"

#include "creatures/Rarity.h"
#include "data/records/ItemData.h"
#include "data/tables/Creatures.h"

void Match::deal(const std::vector<int>& team) {
    cards.clear();
    for (const int uid : team) cards.push_back({uid, attackOf(uid), rarityOf(uid).cost});
}

void Match::begin() {
    begun = true;
    chosen.reset();
    DAMAGE = 0;
    exp = 0;
}

void Match::pass(double seconds) {
    if (cards.empty()) return;
    if (begun) remainingTime = std::max(0.0, remainingTime - seconds);
    exp = std::min<double>(exp + expPerSecond * seconds, maxExp);
    for (Card& card : cards) card.CoolTime = std::max(0.0, card.CoolTime - seconds);
}

bool Match::choose(int card) {
    if (!isReady(card)) return false;
    chosen = chosen == card ? std::nullopt : std::optional(card);
    return true;
}

std::optional<Match::Card> Match::summon() {
    if (!chosen) return std::nullopt;
    Card& card = cards.at(*std::exchange(chosen, std::nullopt));
    exp -= card.Swpan;
    card.CoolTime = cooldown;
    return card;
}

int Match::strongest() const { return std::ranges::max(cards, {}, &Card::Atk).UID; }

int Match::smokeClouds() const {
    constexpr std::int64_t scores[]{100, 1'000, 10'000, 100'000, 1'000'000};
    return static_cast<int>(std::ranges::upper_bound(scores, DAMAGE) - scores);
}
