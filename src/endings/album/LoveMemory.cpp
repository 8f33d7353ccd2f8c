/*
 * Titles a page for one friend and, as long as one of Timo's dates is outstanding, covers his
 * pictures.
 */
#include "endings/album/LoveMemory.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "endings/album/OTLObj.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "hub/floor/Things.h"
#include "phone/messages/Messages.h"

void LoveMemory::bind(Binder& b) {
    b("text_Title", title);
    b("_obj", _obj);
}

// Timo's are a secret until all have been. Nobody else's change.
void LoveMemory::LoveMemoryFirst(int uid) {
    title->set(fill(T::S(723), {{"name", Messages::GetNPCName(uid)}}));  // “{name}'s Memories”
    // A single false in NPC7Mry is enough to cover them all. Once none is left, the cells stay as
    // they are.
    if (uid != Friend::Timo || std::ranges::count(saved().NPCInfodata.NPC7Mry, false) == 0) return;
    for (int date = 0; const auto& cell : _obj) cell->OTLFirstSetting(memoryPhoto(date++, false));
}
