/*
 * Shows a friend's head and how much of the way from the last story to the next is done.
 */
#include "life/work/FriendshipBar.h"

#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "ui/portraits/HEAD.h"

void FriendshipBar::bind(Binder& b) {
    b("head", head);
    b("bar", bar);
    b("label", label);
}

void FriendshipBar::show(int friendNumber, int hours, std::span<const int> stories) {
    head->NPCHead(friendNumber);
    // The stories must ascend. One at exactly these hours counts as reached.
    const auto next = std::ranges::upper_bound(stories, hours);
    const bool first = next == stories.begin(), done = next == stories.end();
    const int last = first ? 0 : next[-1];
    label->set(done ? T::W(182) : T::S(first ? 1052 : 1053));  // “Done” “Getting to know you” “Until the next story”
    // With stories at 10 and 30, 15 hours fill 5 / 20, a quarter.
    bar->part = done ? 1 : static_cast<float>(hours - last) / static_cast<float>(*next - last);
}
