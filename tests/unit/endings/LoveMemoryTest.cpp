#include "endings/album/LoveMemory.h"

#include "GameTest.h"
#include "data/save/DataManager.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "hub/floor/Things.h"

using LoveMemoryTest = GameTest;

TEST_F(LoveMemoryTest, TimosDatesAreASecretUntilAllHaveBeen) {
    TextSetting::ChangeLanguage(Language::English);
    saved().NPCInfodata.NPC7Mry = {true, true, true, false};
    const auto titleFor = [](int uid) {
        Object& page = templates().create("endings/love-memory", layer("windows"));
        page.get<LoveMemory>().LoveMemoryFirst(uid);
        EXPECT_NE(page.find("text_Title")->get<Text>().markup().find("Memories"), std::string::npos);
        return page.find("_obj3/text_txt")->get<Text>().markup();
    };
    EXPECT_EQ(titleFor(Friend::Timo), "???");
    EXPECT_EQ(titleFor(Friend::Mika), "");
    saved().NPCInfodata.NPC7Mry[3] = true;
    EXPECT_EQ(titleFor(Friend::Timo), "");
}
