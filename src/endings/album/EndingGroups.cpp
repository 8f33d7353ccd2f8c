/*
 * Lists the groups of four endings and hands out the reward of each. A group is claimed, waiting
 * or incomplete, which follows from its flag in the save and from the endings in the album. Each
 * row is written from that state, and its button claims the reward and then refreshes the list.
 */
#include "endings/album/EndingGroups.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "endings/EndingRules.h"
#include "engine/base/Format.h"
#include "engine/scene/Object.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/List.h"
#include "engine/ui/Text.h"
#include "hub/floor/Rewards.h"

namespace {

constexpr Reward gems = Reward::gems(1000), stars = Reward::stars(10'000);

}  // namespace

std::span<const EndingGroup> endingGroups() {
    // In each row: number, title word, sentence, the four endings, the bird's look. The number is
    // the index of the group's flag in EndingQ, so it must stay with its group once saves exist,
    // and a new group needs a flag there, since at() throws beyond the end.
    static constexpr EndingGroup groups[]{{0, 400, 998, {0, 1, 2, 3}, 21},      {1, 543, 999, {4, 11, 10, 9}, 24},
                                          {2, 544, 1000, {5, 6, 7, 8}, 22},     {3, 63, 1001, {13, 14, 15, 16}, 26},
                                          {4, 545, 1002, {24, 26, 28, 32}, 23}, {5, 189, 1003, {23, 25, 27, 29}, 25},
                                          {6, 235, 1004, {35, 36, 37, 38}, 20}, {7, 572, 1153, {42, 43, 44, 45}, 38}};
    return groups;
}

bool EndingGroup::claimed() const { return saved().Questdata.EndingQ.at(number); }
bool EndingGroup::waits() const { return !claimed() && std::ranges::all_of(endings, reachedEnding); }

void EndingGroup::claim() const {
    ::claim(change(saved().Questdata).EndingQ.at(number), {Reward::birdLook(bird), gems, stars});
}

void EndingQControll::shown() {
    object().get<List>().show(static_cast<int>(endingGroups().size()),
                              [this](Object& row, int group) { EndingQFirstSetting(row, endingGroups()[group]); });
}

void EndingQControll::EndingQFirstSetting(Object& row, const EndingGroup& group) {
    const auto write = [&row](std::string_view name, std::string words) { row.find(name)->get<Text>().set(words); };
    std::vector<std::string> names;
    for (int slot = 0; const int ending : group.endings) {
        Image& picture = row.find(format("IMG{0}", slot++))->get<Image>();
        if (reachedEnding(ending)) picture.show("Ending", ending);
        else picture.show("icons/question");
        picture.object().parent()->get<Box>().wear("missing", !reachedEnding(ending));
        names.push_back(format("[{0}]", reachedEnding(ending) ? TextSetting::Txt_Ending_Name.at(ending) : "???"));
    }
    write("text_Title", labelled(T::W(1016), T::W(group.word)));  // “Endings”
    write("text_About", T::S(group.sentence));
    write("text_Names", listed(names));
    write("text_Gems", format("{0:n0}", gems.amount));
    write("text_Stars", format("{0:n0}", stars.amount));
    row.find("ImgBird")->get<Image>().show("BirdSprite", group.bird);
    row.get<Box>().wear("waits", group.waits());
    row.find("Claimed")->setShown(group.claimed());

    Button& button = row.find("Btn_Get")->get<Button>();
    button.object().setShown(!group.claimed());
    // claim() doesn't look at the endings itself; the button, enabled just while the group waits,
    // sees to that condition.
    button.enable(group.waits());
    // Holding the group by reference is fine because endingGroups() refers to a static table,
    // which outlives the rows.
    button.onTap = [this, &group] {
        group.claim();
        object().get<List>().refresh();
    };
}
