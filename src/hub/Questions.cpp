#include "hub/Questions.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/platform/App.h"
#include "engine/scene/Object.h"
#include "home/bag/NewCosInven.h"
#include "home/info/InfoControll.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "phone/chat/ProfileSetting.h"
#include "ui/dialogs/InputControll.h"
#include "ui/dialogs/NoticeDialog.h"

namespace {

constexpr struct Present {
    int daysAway;
    Notice code;
    int gems, stars, costumeTickets, petTickets = 0;
} presents[]{{30, Notice::BackAfterMonth, 1800, 2400, 12, 6},
             {14, Notice::BackAfterFortnight, 900, 1200, 12, 3},
             {7, Notice::BackAfterWeek, 300, 600, 6},
             {3, Notice::BackAfterDays, 150, 300, 3}};

bool namePlayer(const std::string& name) {
    saved().Characterdata.Me_Name = name;
    save(saved().Characterdata);
    if (hub().Info) hub().Info->NameSetting();
    return true;
}

bool namePet(const std::string& name) {
    NewCosInven& bag = *hub().inventory;
    PetData* pet = PetList::PetDataDic.find(bag.NowGetNum_pet);
    if (!pet) return false;
    if (std::ranges::any_of(PetList::PetDataDic, [&](auto& other) { return other.second.Name == name; })) {
        tell(fill(T::S(4), {{"item", T::W(36)}}));  // “{item} already taken!” “Name”
        return false;
    }
    pet->Name = name;
    save(PetList::PetDataDic);
    bag.refresh();
    return true;
}

bool nameFriend(const std::string& name) {
    ProfileSetting& profile = *hub().profile;
    saved().NPCInfodata.Name.at(profile.NowUID) = name;
    save(saved().NPCInfodata);
    profile.List2Setting(profile.NowUID);
    return true;
}

}  // namespace

void addNotices(NoticeDialog& notice) {
    notice.codes.add(Notice::Message, {.ok = [] { hub().Fanfare->hide(); }, .sound = Sfx::Knock, .canClose = false});
    notice.codes.add(Notice::Information, {.ok =
                                               [] {
                                                   sfx(Sfx::Click);
                                                   hub().UI_Bot_All->show();
                                               },
                                           .sound = std::nullopt,
                                           .canClose = false});
    notice.codes.add(Notice::Quit, {.ok = [] { app().quit(); }, .close = [] { sfx(Sfx::Click); }});

    for (const Present& present : presents)
        notice.codes.add(present.code, {.ok = showRewards, .sound = Sfx::Knock, .canClose = false});
}

// From here on nobody knows of the absence, so the present is the player's before the notice tells of it.
void welcomeBack() {
    const int days = std::exchange(change(saved().PlayTimedata).daysPassed, 0);
    const auto* present = std::ranges::find_if(presents, [days](const Present& one) { return days >= one.daysAway; });
    if (present == std::end(presents)) return;
    Rewards rewards{Reward::gems(present->gems), Reward::stars(present->stars),
                    Reward::tickets(RewardKind::CostumeTicket, present->costumeTickets)};
    if (present->petTickets > 0) rewards.push_back(Reward::tickets(RewardKind::PetTicket, present->petTickets));
    credit(std::move(rewards));
    noticeInTurn(present->code, T::S(443));  // “Welcome back! We saved you a little something.”
}

void addNames(InputControll& input) {
    input.kinds.add(InputControll::PlayersName, {namePlayer});
    input.kinds.add(InputControll::PetsName, {namePet});
    input.kinds.add(InputControll::FriendsName, {.take = nameFriend, .mayBeEmpty = true});
}
