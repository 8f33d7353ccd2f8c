#pragma once

#include "engine/scene/Component.h"

// The travel buttons, and the ways back home.
class Travel : public Component {
   public:
    void Btn_Go10000Road();
    void Btn_Go20000Road();
    void Btn_Go30004Road();  // to the pet meadow, once in a quarter of an hour
    void Btn_Go30004Road_dungeon(int cave);
    void myHomeGo();  // to the parents
    void Btn_FarmGo();

    // Home from roads and farms, from town, from a date that ended on a black screen, from the alien hunt, from a club
    void Btn_Tohome();
    void Btn_Tohome_village();
    void Btn_Tohome_village_date();
    void Btn_RoadEventToHome();
    void Btn_Clubtohome();

    void created() override;

   private:
    // Whether the places of the outing are gone afterwards, or wait for the next one, and with them the news of what
    // was found there
    enum class Outing { Over, GoesOn };
    void goHome(Outing outing);
    Routine wayHome(Outing outing);
};
