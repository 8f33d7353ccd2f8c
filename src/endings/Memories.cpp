#include "endings/Memories.h"

#include "data/texts/Families.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "hub/floor/Things.h"
#include "phone/Messages.h"

namespace {

int sweetheartOf(int memory) {
    using namespace Friend;
    constexpr std::array sweethearts{Timo, Mika, Lila, Hugo, Nora, Rosa, Elio};
    constexpr int memoriesOfEach = 9;  // two endings of four dates, and the happy ending
    return sweethearts.at((memory - Family::memories.front()) / memoriesOfEach);
}

}  // namespace

std::string memoryText(int memory) {
    return fill(TextSetting::Txt_Love_Lang2.at(memory), {{"name", Messages::GetNPCName(sweetheartOf(memory))}});
}
