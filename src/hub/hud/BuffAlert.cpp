#include "hub/hud/BuffAlert.h"

#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/MoneyControll.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "jobs/AlbaControll2.h"
#include "life/Buffs.h"
#include "life/Calendar.h"
#include "ui/dialogs/TrsBG.h"

namespace {

const SettingData& settings() { return saved().Settingdata; }

// A share of what the job that is looked at pays
std::string ofWage(float percent) {
    return MoneyControll::isMoneyControll(percent / 100 * static_cast<float>(hub().Alba2_->wage));
}

// The lines of one source. What is 0 is left out.
class Lines {
   public:
    explicit Lines(int kind) : job(kind == AlbaControll2::Job), lecture(kind == AlbaControll2::Class) {}

    const bool job, lecture;
    std::string text;

    void add(const std::string& line) { text += (text.empty() ? "" : "<br/>") + line; }
    void wage(float percent) {
        if (job && percent > 0) add(format("{0} +{1}% {2}", T::W(461), percent, ofWage(percent)));
    }
    void score(float points) {
        if (lecture && points > 0) add(format("{0} +{1}", T::W(335), points));
    }
    void cost(float less) {
        if (less > 0) add(format("{0} -{1}", T::W(35), less));
    }
    void stars(float percent) {
        if (percent > 0) add(format("{0} +{1}%", T::W(316), percent));
    }
    void speed(float percent) {
        if (percent > 0) add(format("{0} +{1}%", T::W(333), percent));
    }
};

void pets(Lines& lines) {
    if (saved().PlayTimedata.Setpet_PetFood_ex < 1 || !(lines.job || lines.lecture)) return;
    const auto sum = [&](std::initializer_list<int> numbers) {
        return Buffs::sum(lines.job ? Buffs::Pets::Jobs : Buffs::Pets::Classes, numbers);
    };
    lines.wage(sum({0, 25, 32}));
    lines.score(sum({3, 28, 35}));
    lines.cost(sum({6, 31, 38}));
    lines.speed(lines.job ? sum({11, 13}) : sum({12, 13}));
    lines.stars(sum({17, 18}));
}

void always(Lines& lines) {
    lines.speed(100);
    lines.wage(30);
    lines.score(5);
}

void weekend(Lines& lines) {
    if (!Buffs::weekend(3)) return;
    const bool paid = hub().Alba2_->wage > 0;
    lines.add(T::W(334) + " +30%" + (paid ? " " + ofWage(30) : ""));
}

void potions(Lines& lines) {
    for (auto [potion, percent] : {std::pair{29, 50.f}, {34, 100.f}, {40, 150.f}})
        lines.speed(Buffs::sum({{potion, percent}}));
    lines.wage(Buffs::sum({{28, 50}, {33, 100}, {39, 150}}));
    lines.score(Buffs::sum({{35, 5}, {36, 10}}));
    lines.stars(Buffs::sum({{41, 50}, {42, 100}, {43, 150}}));
}

void vacation(Lines& lines) {
    if (hub().calendar->vacation()) lines.wage(100);
}

void boosts(Lines& lines) {
    if (settings().AdBuff_Speed >= 1) lines.speed(50);
    if (settings().AdBuff_Income >= 1) lines.wage(30);
}

// Some help at work, others with the books.
void sweetheart(Lines& lines) {
    const std::vector<int> friends = lines.job       ? std::vector{7, 8, 11}
                                     : lines.lecture ? std::vector{10, 6, 9, 12}
                                                     : std::vector<int>{};
    const auto& loved = saved().NPCInfodata.NPCLove;
    for (int one : friends) {
        const MessageData* thread = MessageList::MessageDataDic.find(one);
        if (!thread || one >= static_cast<int>(loved.size()) || !loved[one]) continue;
        const int love = thread->Love - 500;
        const std::string help = Buffs::SettingBuffText_love(one, love);
        return lines.add(lines.job ? help + " " + ofWage(Buffs::BuffNum_love(one, love)) : help);
    }
}

void endings(Lines& lines) { lines.stars(static_cast<float>(saved().Albumdata.Ending.size())); }

// In the order of their slots
constexpr std::array sources{pets, always, weekend, potions, vacation, boosts, sweetheart, endings};

}  // namespace

void BuffAlert::bind(Binder& b) {
    b("slot_Buff", slot_Buff);
    b("text_slotbuff", text_slotbuff);
    b("Btn_exit", &BuffAlert::Btn_exit);
}

void BuffAlert::shown() {
    open.emplace(BackKey::BonusWindow);
    sfx(Sfx::Click);
    for (std::size_t i = 0; i < sources.size(); ++i) {
        Lines lines(AlbaControll2::Alertbuff_kind);
        sources[i](lines);
        slot_Buff[i]->setShown(!lines.text.empty());
        text_slotbuff[i]->set(lines.text);
    }
}

void BuffAlert::Btn_exit() { hub()._trsBG->object().hide(); }
