/*
 * Shows one friend at a time: a tab sets NowUID, and the memories, the happy ending and the rows
 * of love talks are then written from that friend's record. Each row shows how many talks of its
 * kind have been heard, opens the list of them, and pays gems once when all are known. The row is
 * written again after the payment, so its button always follows the saved state.
 */
#include "endings/album/LovePage.h"

#include "data/records/NpcloveData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "endings/Memories.h"
#include "endings/album/OTLObj.h"
#include "engine/base/Format.h"
#include "engine/base/Split.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Button.h"
#include "engine/ui/Level.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "npc/NPCLoveTalkManager.h"
#include "npc/Sweetheart.h"
#include "npc/dates/Dates.h"
#include "phone/messages/Messages.h"
#include "ui/portraits/HEAD.h"

namespace {

using Talks = NPCLoveTalkManager;
constexpr int allTalks = Talks::tiers * Talks::perTier, gemsForAll = 1000;

// Empty for somebody who was never the player's sweetheart
NpcloveData recordOf(int uid) {
    // Returns a copy, so reading the page never creates a record or changes one. Without a record
    // no memory shows as had and no reward as taken.
    const NpcloveData* record = NpcloveList::NpcloveDataDic.find(uid);
    return record ? *record : NpcloveData{};
}

std::vector<int> heard(int uid, int kind) {
    NpcloveData record = recordOf(uid);
    return Talks::heard(record, kind);
}

std::string talksTitle(int kind) {
    // The words for the kinds follow each other from 510 on: kind 0 takes 510, kind 1 takes 511.
    return fill(T::W(517), {{"item", T::W(510 + kind)}});  // “Talks: {item}”
}

// The four dates, and the happy ending
std::string heading(int step) {
    constexpr std::array titles{484, 104, 108, 485};
    const bool date = step < Romance::dates;
    // The number after the heart grows by 200 with each step: 700, 900, 1100 and 1300 for the
    // dates, 1500 for the happy ending.
    return format("{0} (<color=#FF0000>♥</color>{1:n0})\n<size=7><color=#7E6A5F>{2}</color></size>",
                  T::W(date ? 514 : 519), 700 + 200 * step,  // “Date” “Happy Ending”
                  // “Comes after "{title}"” “After all four dates, together to the end”
                  date ? fill(T::S(974), {{"title", T::W(titles.at(step))}}) : T::S(973));
}

}  // namespace

void LovePage::bind(Binder& b) {
    b("BtnUI_Lovename", BtnUI_Lovename);
    // The buttons pass a position in sweethearts, not a uid; LoveMemotySetting() turns it into
    // one.
    for (int m = 0; m < std::ssize(sweethearts); ++m)
        b(format("BtnUI_Lovename{0}", m), [this, m] { LoveMemotySetting(m); });
    b("Trs_Love", Trs_Love);
    b("text_LoveM_Title", text_LoveM_Title);
    b("text_LoveM_Date", text_LoveM_Date);
    b("Memory", ObjLoveMemotyList);
    b("ObjHappyEnding", ObjHappyEnding);
    b("ObjLoveCollect", ObjLoveCollectList);
    for (int kind = 0; kind < Talks::kinds; ++kind) {
        b(format("ObjLoveCollect{0}/Btn_getGem", kind), [this, kind] { Btn_getGem(kind); });
        b(format("ObjLoveCollect{0}/GoTalkList", kind), [this, kind] { GoTalkList(kind); });
    }
    b("Trs_LoveTalkList", Trs_LoveTalkList);
    b("Trs_TalkAbout", Trs_TalkAbout);
    b("text_TalkTitle", text_TalkTitle);
    b("text_lovetalk", text_lovetalk);
    b("btn_LoveTalkListOFF", &LovePage::btn_LoveTalkListOFF);
}

void LovePage::LoveMemotySetting(int button) {
    sfx(Sfx::Click);
    // Has to be set before the calls below, which all read the friend from NowUID.
    NowUID = sweethearts.at(button);
    for (int m = 0; const int uid : sweethearts) {
        Box& tab = *BtnUI_Lovename.at(m);
        tab.wear("chosen", m++ == button);
        tab.object().find("Head")->get<HEAD>().NPCHead(uid);
        tab.object().find("Name")->get<Text>().set(Messages::GetNPCName(uid));
    }
    // An open list of talks would still belong to the friend chosen before.
    Trs_LoveTalkList->hide();
    Trs_Love->scrollTo(0);
    text_LoveM_Title->set(fill(T::W(518), {{"name", Messages::GetNPCName(NowUID)}}));  // “Memories with {name}”
    showMemories();
    for (int kind = 0; kind < Talks::kinds; ++kind) LoveCollectFirstSetting(kind);
}

void LovePage::showMemories() {
    const NpcloveData record = recordOf(NowUID);
    for (int step = 0; const auto& text : text_LoveM_Date) text->set(heading(step++));
    // Memories of one friend are numbered without gaps, so the cell at position 3 shows
    // firstMemory + 3. Whether it has been had is read from the record's list.
    for (int memory = romanceWith(NowUID)->firstMemory; const auto& cell : ObjLoveMemotyList) {
        cell->OTLFirstSetting(memoryPhoto(memory, contains(record.Memory, memory)));
        ++memory;
    }
    // The happy ending is the ninth memory, firstMemory + 8, but it has a flag of its own in the
    // record and isn't looked up in Memory.
    ObjHappyEnding->OTLFirstSetting(memoryPhoto(happyEndingOf(NowUID), record.Ending));
}

void LovePage::LoveCollectFirstSetting(int kind) {
    Object& row = *ObjLoveCollectList.at(kind);
    const auto count = std::ssize(heard(NowUID, kind));
    // Gives three states: incomplete, with the sum on a disabled button; complete, with the button
    // enabled; and taken, with “Done” and no gem. The reward flag counts only together with a
    // complete set.
    const bool complete = count >= allTalks, taken = complete && recordOf(NowUID).reward.at(kind);
    row.find("text_title")->get<Text>().set(talksTitle(kind));
    row.find("text_barEx")->get<Text>().set(format("{0} / {1}", count, allTalks));
    // The cap keeps the bar within its frame should more talks be counted than the full set.
    row.find("Img_bar")->get<Level>().part = std::min(static_cast<float>(count) / allTalks, 1.f);
    row.find("text_btntxt")->get<Text>().set(taken ? T::W(182) : wholeNumber(gemsForAll));  // “Done”
    row.find("Gem")->setShown(!taken);
    row.find("Btn_getGem")->get<Button>().enable(complete && !taken);
    row.find("GoTalkList")->get<Button>().enable(count > 0);
}

void LovePage::Btn_getGem(int kind) {
    // The flag is set before the gems are given, and the row is rewritten last, which disables the
    // button. Completeness isn't checked again here; the enabled button stands for it.
    change(NpcloveList::NpcloveDataDic)[NowUID].reward.at(kind) = true;
    giveGems(gemsForAll, *ObjLoveCollectList.at(kind)->find("Btn_getGem"));
    LoveCollectFirstSetting(kind);
}

void LovePage::GoTalkList(int kind) {
    sfx(Sfx::Click);
    const std::vector<int> known = heard(NowUID, kind);
    std::vector<std::string> lines;
    for (int tier = 0; tier < Talks::tiers; ++tier)
        for (const int talk : Talks::answers(NowUID, kind, tier))
            lines.push_back(contains(known, talk) ? T::M(talk) : "???");
    text_TalkTitle->set(talksTitle(kind));
    text_lovetalk->set(joined(lines, "\n\n"));
    Trs_LoveTalkList->show();
    Trs_TalkAbout->scrollTo(0);
}

void LovePage::btn_LoveTalkListOFF() {
    sfx(Sfx::Click);
    Trs_LoveTalkList->hide();
}
