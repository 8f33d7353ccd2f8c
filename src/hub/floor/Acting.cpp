#include "hub/floor/Acting.h"

#include "data/texts/T.h"
#include "hub/ControllCenter.h"
#include "npc/EmtyNPC.h"
#include "ui/scenes/ScreenFade.h"
#include "ui/scenes/Stage.h"
#include "world/player/isPlayerState.h"

Routine says(Ref<EmtyNPC> speaker, std::vector<std::string> lines) {
    speaker->AnimSetting(Stance::Talks);
    co_await stage().talk(speaker->name(), std::move(lines));
    speaker->AnimSetting(Stance::Stands);
}

Routine playerSays(std::vector<std::string> lines) {
    hub().Player_isMe->AnimSetting(Stance::Talks);
    co_await stage().talk(T::W(131), std::move(lines));  // “Me”
    hub().Player_isMe->AnimSetting(Stance::Stands);
}

Routine feels(Ref<PersonFigure> who, Feeling feeling, double length) {
    struct Passes {
        Ref<PersonFigure> who;
        ~Passes() {
            if (who) who->EmotionOff();
        }
    } passes{who};
    who->EmotionSetting(feeling);
    co_await seconds(length);
}

Routine toBlack() { return hub().Panel_Black->FadeIn(); }
Routine fromBlack() { return hub().Panel_Black->FadeOut(); }
