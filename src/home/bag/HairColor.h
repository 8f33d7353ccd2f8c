#pragma once

#include <vector>

#include "engine/scene/Component.h"

// Another colour for a hair that the player owns
class HairColor : public Component {
   public:
    static void open(int hair);  // as it is kept; or says that it has no others

    void bind(Binder& b) override;
    void shown() override;

   private:
    void HairColorFirstSetting(int hair, std::vector<int> colours);
    void Btn_Ok();

    int hair = 0;
    std::vector<int> colours;
    Ref<class CellGrid> list;
};

void addHairColour(class ControllCenter& hub);
