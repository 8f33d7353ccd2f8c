#pragma once

#include <vector>

#include "engine/scene/Component.h"
#include "home/Costumes.h"
#include "quests/festivals/EventSchedule.h"

// The looks of one half of a real month
struct NewHairEventData {
    int Month, Group;  // as its title says
    CostumeKind Type;
    std::vector<int> HairIDs;
};
const NewHairEventData* newLooksOn(EventSchedule::Date date);  // none from December to the middle of May
std::string GetEventPeriodText(EventSchedule::Date date);      // 07/15 ~ 07/31

// Their draw. Each month's rent brings a ticket, and every second ticket wins.
class NewHairEvent : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    Routine CycleHairImage();
    void DrawEXSetting();
    void Btn_NewGetHair();

    const NewHairEventData* set = nullptr;
    Ref<class Text> text_Title, text_ex, text_DrawEx;
    Ref<class Image> Img_HairPreview;
};
