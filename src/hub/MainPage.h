#pragma once

#include <vector>

#include "world/ScreenFade.h"

// The street behind the title. Clouds drift over it, cars pass, and the player chats with somebody of the town.
class MainPage : public Component {
   public:
    void CorStart();

    void bind(Binder& b) override;
    void tick() override;

   private:
    Routine open();
    Routine talk();
    Routine drive();
    Routine slideIn();
    void say(const Object& speaker, std::string words);

    Ref<class EmtyNPC> npc;
    Ref<Object> Obj_Car;
    std::vector<Ref<Object>> images;  // of the sky
    TapBlock block;
};
