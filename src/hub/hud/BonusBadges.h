#pragma once

#include "engine/scene/Component.h"

// A small picture for each source that helps in a job or in a class; a tap tells more.
//     <btn id="badges" use="hub/bonus-badges"/>
class BonusBadges : public Component {
   public:
    enum class Work { Job, Class };
    void show(Work work);

    void bind(Binder& b) override;

   private:
    std::vector<Ref<Object>> BuffListIcon;
};
