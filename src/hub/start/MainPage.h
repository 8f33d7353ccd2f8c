#pragma once

#include "ui/scenes/ScreenFade.h"

// The street behind the title. Cars pass, and the player chats with somebody of the town.
class MainPage : public Component {
   public:
    void CorStart();

    void bind(Binder& b) override;
    void destroyed() override;

   private:
    Routine open();
    Routine talk();
    Routine drive();
    Routine slideIn();
    void say(const Object& speaker, std::string words);

    Ref<class EmtyNPC> npc, player;
    Ref<Object> Obj_Car;
    Colour background;  // of the game, which the title's takes the place of
    TapBlock block;
};
