/*
 * Shows one job in the list and opens its page on a tap. The handler reads AlbaNum at the tap, so
 * a cell that show() has given another job opens that one.
 */
#include "jobs/list/ObjAlba.h"

#include "data/save/DataManager.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "engine/world/Tappable.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Rewards.h"
#include "jobs/Job.h"
#include "jobs/JobRules.h"
#include "jobs/list/AlbaControll2.h"
#include "jobs/workplace/CoworkerScenes.h"
#include "life/work/FriendshipBar.h"

void ObjAlba::bind(Binder& b) {
    JobCard::bind(b);
    b("Friendship", friendship);
    object().get<Tappable>().onTap = [this] { hub().Alba2_->SecondSetting(AlbaNum); };
}

void ObjAlba::show(int job) {
    AlbaAllSetting(job);
    text_Price->set(moneyText(std::trunc(hourlyPay(job))));
    const std::optional<int> colleague = friendAt(job);
    friendship->object().setShown(colleague.has_value());
    // RegEx holds all hours ever worked here, while EXP drops at each new level.
    if (colleague) friendship->show(*colleague, saved().Albadata.RegEx.at(job), hoursToJobStories);
}
