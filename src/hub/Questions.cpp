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

NoticeDialog::Code present(int gems, int stars, int costumeTickets, int petTickets = 0) {
    Rewards rewards{Reward::gems(gems), Reward::stars(stars),
                    Reward::tickets(RewardKind::CostumeTicket, costumeTickets)};
    if (petTickets > 0) rewards.push_back(Reward::tickets(RewardKind::PetTicket, petTickets));
    return {.ok = [rewards] { give(rewards); }, .sound = Sfx::Knock, .canClose = false};
}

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
        tell(fill(T::S(4), {{"item", T::W(36)}}));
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

    notice.codes.add(Notice::BackAfterDays, present(150, 300, 3));
    notice.codes.add(Notice::BackAfterWeek, present(300, 600, 6));
    notice.codes.add(Notice::BackAfterFortnight, present(900, 1200, 12, 3));
    notice.codes.add(Notice::BackAfterMonth, present(1800, 2400, 12, 6));
}

void addNames(InputControll& input) {
    input.kinds.add(InputControll::PlayersName, {namePlayer});
    input.kinds.add(InputControll::PetsName, {namePet});
    input.kinds.add(InputControll::FriendsName, {.take = nameFriend, .mayBeEmpty = true});
}
