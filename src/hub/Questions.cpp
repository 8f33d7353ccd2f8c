#include "hub/Questions.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/ItemGet.h"
#include "engine/base/Format.h"
#include "engine/platform/App.h"
#include "engine/scene/Object.h"
#include "home/InfoControll.h"
#include "home/NewCosInven.h"
#include "hub/ControllCenter.h"
#include "phone/ProfileSetting.h"
#include "ui/dialogs/InputControll.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/effects/AudioControll.h"

namespace {

constexpr int gems = 6, costumeTickets = 10, petTickets = 12, stars = 16;

NoticeDialog::Code present(void (*give)()) { return {.ok = give, .sound = NoticeDialog::warning, .canClose = false}; }

bool namePlayer(const std::string& name) {
    saved().Characterdata.Me_Name = name;
    save(saved().Characterdata);
    hub().Info->NameSetting();
    return true;
}

bool namePet(const std::string& name) {
    NewCosInven& bag = *hub().inventory;
    const std::string key = bag.PetNameEditTargetKey.empty() ? bag.NowGetNum_pet : bag.PetNameEditTargetKey;
    PetData* pet = PetList::PetDataDic.find(key);
    if (!pet) return false;
    if (std::ranges::any_of(PetList::PetDataDic, [&](auto& other) { return other.second.Name == name; })) {
        hub().notice->NomalNoticeSetting(NoticeDialog::message, fill(T::S(4), {{"item", T::W(36)}}));
        return false;
    }
    pet->Name = name;
    save(PetList::PetDataDic);
    bag.RefreshPetNameOnly(key);
    return true;
}

bool nameFriend(const std::string& name) {
    ProfileSetting& profile = *hub().profile;
    saved().NPCInfodata.Name.at(profile.NowUID) = name;
    save(saved().NPCInfodata);
    profile.object().start(profile.List2Setting(profile.NowUID, true));
    return true;
}

}  // namespace

void addNotices(NoticeDialog& notice) {
    notice.codes.add(NoticeDialog::message,
                     {.ok = [] { hub().Fanfare->hide(); }, .sound = NoticeDialog::warning, .canClose = false});
    notice.codes.add(NoticeDialog::information, {.ok =
                                                     [] {
                                                         hub()._audio->effectSetting(1);
                                                         hub().UI_Bot_All->show();
                                                     },
                                                 .sound = NoticeDialog::silent,
                                                 .canClose = false});
    notice.codes.add(NoticeDialog::quit, {.ok = [] { app().quit(); }, .close = [] { hub()._audio->effectSetting(1); }});

    // For whoever was away for three days, a week, two weeks or a month
    notice.codes.add(19, present([] { hub().IG_->give({{gems, 0, 150}, {stars, 54, 300}, {costumeTickets, 44, 3}}); }));
    notice.codes.add(20, present([] { hub().IG_->give({{gems, 0, 300}, {stars, 54, 600}, {costumeTickets, 44, 6}}); }));
    notice.codes.add(
        21, present([] {
            hub().IG_->give({{gems, 0, 900}, {stars, 54, 1200}, {costumeTickets, 44, 12}, {petTickets, 46, 3}});
        }));
    notice.codes.add(
        22, present([] {
            hub().IG_->give({{gems, 0, 1800}, {stars, 54, 2400}, {costumeTickets, 44, 12}, {petTickets, 46, 6}});
        }));
}

void addNames(InputControll& input) {
    input.kinds.add(InputControll::PlayersName, {namePlayer});
    input.kinds.add(InputControll::PetsName, {namePet});
    input.kinds.add(InputControll::FriendsName, {.take = nameFriend, .mayBeEmpty = true});
}
