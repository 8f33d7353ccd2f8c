#include "endings/OTLWindow.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"

void OTLWindow::award(int card) {
    auto& album = saved().Albumdata;
    if (contains(album.OTL, card) || contains(album.NowGetOTL, card)) return;
    album.NowGetOTL.push_back(card);
    save(saved().Albumdata);
}

void OTLWindow::showWaiting() {
    if (const auto& waiting = saved().Albumdata.NowGetOTL; !waiting.empty()) OTLOnSetting(waiting.front());
}
