#pragma once

#include "jobs/list/JobCard.h"

// A job in the list
class ObjAlba : public JobCard {
   public:
    void show(int job);
    void bind(Binder& b) override;

   private:
    Ref<class FriendshipBar> friendship;
};
