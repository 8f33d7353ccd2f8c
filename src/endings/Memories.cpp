/*
 * Maps the numbers of love memories to sweethearts and back, and puts the right name into the text
 * of a memory.
 */
#include "endings/Memories.h"

#include "data/texts/Families.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "npc/dates/Dates.h"
#include "phone/messages/Messages.h"

namespace {

int sweetheartOf(int memory) {
    constexpr int memoriesOfEach = 9;  // two endings of four dates, and the happy ending
    // Offsets 0 to 8 from the first memory give Timo, 9 to 17 Mika; an offset past the last
    // sweetheart makes at() throw.
    return sweethearts.at((memory - Family::memories.front()) / memoriesOfEach);
}

}  // namespace

int happyEndingOf(int sweetheart) { return romanceWith(sweetheart)->firstMemory + 2 * Romance::dates; }

std::string memoryText(int memory) {
    return fill(TextSetting::Txt_Love_Lang2.at(memory), {{"name", Messages::GetNPCName(sweetheartOf(memory))}});
}
