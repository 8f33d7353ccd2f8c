/*
 * Fills what a job's cell in the list and its page have in common. The derived classes extend bind
 * and call AlbaAllSetting, which keeps the job in AlbaNum for their own methods. The price is only
 * bound here, as each of them writes it in its own form.
 */
#include "jobs/list/JobCard.h"

#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "jobs/Job.h"
#include "jobs/JobRules.h"
#include "life/work/TimedWork.h"
#include "ui/portraits/isMeState.h"

void JobCard::bind(Binder& b) {
    b("_me", _me);
    b("Img_job", Img_job);
    b("Icon_Skill", Icon_Skill);
    b("text_Title", text_Title);
    b("text_LV", text_LV);
    b("text_Price", text_Price);
    b("text_Energy", text_Energy);
    b("text_Skill", text_Skill);
    b("Bar_EXP", Bar_EXP);
}

void JobCard::AlbaAllSetting(int job) {
    const AlbaData& jobs = saved().Albadata;
    AlbaNum = job;
    _me->HairSetting(saved().Characterdata.Cos_isMyHair);
    _me->CostumeSetting(Alba_CloNum.at(job));
    _me->AccSetting(Alba_AccNum.at(job));
    Img_job->show("HouseIconSprite", jobEmblem(job));
    Icon_Skill->show("IconSprite", skillOf(job).icon);
    text_Skill->set("▲ " + T::W(skillOf(job).word));
    text_Title->set(jobName(job));
    text_LV->set(format("LV.{0}", jobs.LV.at(job)));
    text_Energy->set(jobEffort.text());
    // A level takes its number times 100 hours, so 150 hours at level 2 fill 0.75 of the bar.
    Bar_EXP->part = std::min(jobs.EXP.at(job) / static_cast<float>(hoursOfLevel(jobs.LV[job])), 1.f);
}
