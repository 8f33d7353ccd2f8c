#pragma once

#include <cstdint>
#include <vector>

#include "life/work/TimedWork.h"

struct AlbaData;

inline constexpr Effort jobEffort{.usual = 30, .relief = BonusKind::JobEnergy, .least = 5, .markedBelow = 10};

// What an hour pays now, with all bonuses
float hourlyPay(int job);

// Jobs whose condition holds wait for their announcement, and are the player's when it has been seen.
void NewAlbaCheckFirst();
void takeAnnouncedJob();
std::vector<int> lockedJobs();
std::vector<int> jobsInOrder();  // the player's, as the list is set to sort them

// A level takes a hundred times as many hours as its number.
constexpr int hoursOfLevel(int level) { return level * 100; }
void AlbaLVCheck(AlbaData& jobs, int job, int hours);

// Work outside the table, which takes no time. The first is the quick gig.
void OtherAlbaLVCheck(AlbaData& jobs, int job, int times);
std::int64_t quickGigPay();

// A good hour trains the job's skill.
void SkillCheck(int job);

// All that a finished shift leaves in the saved game, but for its pay
void bookShift(int job, int goodHours, int badHours);
