#include "hub/SaveNotices.h"

#include "data/save/SaveTroubles.h"
#include "data/texts/T.h"
#include "engine/base/Split.h"
#include "engine/platform/DataFolder.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Telling.h"
#include "ui/dialogs/NoticeDialog.h"

namespace {

constexpr int patience = 5;  // a disk may be busy for a moment

bool failing() { return saveTroubles().failedWrites > 0; }

void tellOfDamage(const std::vector<std::string>& files) {
    // “Part of your save was damaged and had to start afresh. I put the damaged files here:”
    noticeInTurn(Notice::Message, T::S2(1092) + "\n\n" + dataFolder().string() + "\n" + joined(files, ", "));
}

}  // namespace

void SaveNotices::tick() {
    SaveTroubles& troubles = saveTroubles();
    if (!troubles.setAside.empty()) tellOfDamage(std::exchange(troubles.setAside, {}));
    if (!failing()) told = false;
    else if (troubles.failedWrites >= patience && !std::exchange(told, true))
        noticeInTurn(Notice::Message, T::S2(1093));  // “I can't save your game right now. Is the disk full? I'll...”
}

// “Close the game for today?” “What you did last isn't saved yet. Close it now, and it's gone!”
void SaveNotices::askToQuit() { notice(Notice::Quit, T::S(538) + (failing() ? "\n\n" + T::S2(1094) : "")); }

// Whoever closes it a second time has read the question. Some notices leave no room for it.
bool SaveNotices::mayClose() {
    if (!failing() || hub().notice->shows(Notice::Quit)) return true;
    askToQuit();
    return !hub().notice->shows(Notice::Quit);
}
