#pragma once

#include <functional>
#include <string>

#include "engine/scene/Component.h"
#include "figures/drawings/PersonDrawing.h"

// How a game on the phone has ended. It lies over the game's page, and goes with the phone.
class EventResult : public Component {
   public:
    struct Outcome {
        bool success;
        Look teller;
        int face;
        std::string headline, sentence;
        std::function<void()> taken;  // after OK, when the phone is at its home screen again
        bool aside = false;           // leaves the game's page in view
    };
    void Cor_EReultWindow(Outcome outcome);

    static void finishRequest(int friendNumber, int card);  // that friend's link has expired

    void bind(Binder& b) override;
    void hidden() override;

   private:
    Routine celebrate(bool success);
    void Btn_EResultOK();

    std::function<void()> taken;
    Ref<Object> confetti;  // behind the card
    Ref<class Image> _head;
    Ref<class Text> headline, sentence;
};
