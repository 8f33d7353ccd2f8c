#pragma once

#include <string>

#include "engine/scene/Component.h"

class GetPanel;

// The box that opens after every two hours of play, with one of the real month's ten looks in it.
class NewCostumeBox : public Component {
   public:
    static std::string FormatTime(int seconds);  // 1h 3m 5s / 2h

    void bind(Binder& b) override;
    void shown() override;
    void tick() override;

   private:
    Routine Cor_NewGetCos();
    void NewGetCosBtnSetting();

    int secondsShown = 0;
    Ref<class isMeState> model;
    Ref<class Text> text_TimeT;
    Ref<class Level> Bar_NewCosGet;
    Ref<class Button> btn_Get;
};

void addCostumeBoxChooser(GetPanel& chooser);
