#pragma once

#include "engine/scene/Component.h"

// A page with the dates of one friend alone
class LoveMemory : public Component {
   public:
    void LoveMemoryFirst(int uid);

    void bind(Binder& b) override;

   private:
    Ref<class Text> title;
    std::vector<Ref<class OTLObj>> _obj;
};
