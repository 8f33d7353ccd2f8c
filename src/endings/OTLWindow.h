#pragma once

#include <optional>

#include "engine/scene/Clock.h"
#include "engine/scene/Component.h"

// The window that unveils a card: achievements one after the other, an ending, or the memory of a date.
class OTLWindow : public Component {
   public:
    enum class Kind { Achievement, Ending, Memory, BoughtEnding };

    void OTLOnSetting();  // the achievements that wait; features say showCards()
    void OTLFirstSetting(int number, Kind kind);
    static constexpr int gemsOfACard = 5, endingGems = 550;

    void GetAdsGem();  // five times the gems, for an achievement or a memory

    void bind(Binder& b) override;
    void hidden() override { pause.reset(); }

   private:
    void write();
    Routine Cor_OTLWindow();
    void Btn_Overcoming();
    void Btn_Ads();
    void leaveWith(int gems);
    void Cor_OTLExit();
    void DateExit();
    void leaveEnding();

    int _myNum = 0;
    Kind _myKind = Kind::Achievement;
    std::optional<TimeHold> pause;

    Ref<class Text> text_Ttile, text_OTLtxt, text_Ex, text_Gems, text_Choice;
    Ref<class Image> Img, Img_Icon, Img_Wrapped;
    Ref<Object> Obj_Scale, Confetti, Glow, Dawn, FreeButton, OkButton;
};
