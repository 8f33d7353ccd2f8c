#pragma once

#include "engine/scene/Object.h"

// The student hall, which shows one of its three rooms at a time.
class ClubControll : public Component {
   public:
    enum Room { ExamRoom, Alchemy, Mystery };
    void NPCFirstSetting(Room room);  // with its members

    void created() override;

   private:
    class EmtyNPC& member(Room room, const char* name);

    std::vector<Ref<Object>> RoomList;
};
