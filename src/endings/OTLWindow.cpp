#include "endings/OTLWindow.h"

#include "data/DataManager.h"
#include "data/Ids.h"

void OTLWindow::award(int card) {
    auto& data = DataManager::Instance();
    auto& album = data.Albumdata;
    if (contains(album.OTL, card) || contains(album.NowGetOTL, card)) return;
    album.NowGetOTL.push_back(card);
    data.SaveGameData("AlbumData.json");
}

void OTLWindow::showWaiting() {
    if (const auto& waiting = DataManager::Instance().Albumdata.NowGetOTL; !waiting.empty())
        OTLOnSetting(waiting.front());
}
