#include "economy/rewards/Batch.h"

#include <climits>

#include "endings/Achievements.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"

std::int64_t Batch::sum(RewardKind kind) const {
    std::int64_t all = 0;
    for (const Gain& gain : gains) all += gain.reward.kind == kind ? gain.reward.amount : 0;
    return all;
}

bool Batch::has(RewardKind kind) const {
    return std::ranges::any_of(gains, [kind](const Gain& gain) { return gain.reward.kind == kind; });
}

std::vector<Batch> grantAll(const Rewards& rewards) {
    Batch batch;
    for (const Reward& reward : rewards) {
        try {
            if (auto gain = grant(reward)) batch.gains.push_back(std::move(*gain));
        } catch (const std::out_of_range&) {
            logError(format("no reward {0} of kind {1}", reward.uid, static_cast<int>(reward.kind)));
        }
    }
    if (batch.gains.empty()) return {};

    std::int64_t loPrice = 0;
    for (const Gain& gain : batch.gains) {
        batch.ItemMaxCheck += gain.capped;
        loPrice = std::min<std::int64_t>(loPrice + std::min<std::int64_t>(gain.prize, INT_MAX), INT_MAX);
    }
    if (batch.ItemMaxCheck > 0) grant(Reward::gems(batch.ItemMaxCheck));
    if (batch.has(RewardKind::Fish)) FishOtlCheck();
    OTLCheck(rewards);

    std::vector<Batch> pages{std::move(batch)};
    if (loPrice > 0) pages.push_back({{*grant(Reward::money(loPrice))}});
    return pages;
}
