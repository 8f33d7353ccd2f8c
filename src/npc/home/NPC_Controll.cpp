/*
 * Dresses a townsperson at home and gives them passing faces and something to look at on the
 * phone. plainLook undoes what an activity has put on them, so it has to run between two
 * activities.
 */
#include "npc/home/NPC_Controll.h"

#include "data/texts/TextSetting.h"
#include "engine/base/Random.h"
#include "hub/floor/Things.h"
#include "npc/TownLooks.h"

void NPC_Controll::NPCFirstSetting(int npc) {
    NPCNum = npc;
    CharacterSetting(npc);
}

void NPC_Controll::plainLook() {
    wear(friendLook(NPCNum));
    setNude(false);
    HandItem->hide();
    EmotionOff();
}

void NPC_Controll::MaskSkinSetting(int mask, int face) {
    constexpr std::array talking{Face::Beaming, Face::Surprised, Face::Grinning, Face::Proud, Face::Laughing};
    constexpr std::array scrolling{Face::Shouting, Face::Cross, Face::Delighted, Face::Staring};
    // Otherwise the earlier call would end the new face too soon: a 10 second face followed at
    // second 8 by one of 3 seconds would go at 10 instead of 11.
    if (maskEnd) maskEnd->cancel();
    setFace(mask == Given ? face : mask == Talking ? dice().oneOf(talking) : dice().oneOf(scrolling));
    maskEnd = object().after(mask == Scrolling ? 10 : 3, [this] { MaskOff(); });
}

// Everybody has apps of their own. The last one is unknown in Korea.
void NPC_Controll::Emotion_SNS(Random& whims) {
    constexpr int lastApp = 67;
    constexpr std::array icon_SNS{Icon::Films, Icon::Videos, Icon::Photos, Icon::Posts, lastApp};
    // An index into icon_SNS. A roll below 4 gives 0 to 3 and so leaves out lastApp at 4.
    const int app = NPCNum < Friend::Timo    ? 1
                    : NPCNum == Friend::Timo ? whims.oneOf({1, 2})
                    : NPCNum == Friend::Lila ? whims.oneOf({2, 3})
                                             : whims.below(TextSetting::Langint == Language::Korean ? 4 : 5);
    if (NPCNum == Friend::Lila) MaskSkinSetting(Scrolling, 0);
    EmotionSetting(thinkingOf(icon_SNS.at(app)));
}
