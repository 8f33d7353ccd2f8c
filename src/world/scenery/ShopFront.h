#pragma once

#include "engine/scene/Object.h"

class Templates;

// A shop as one sees it from the street: its clerk behind the counter, and a door on the right. The first cell of the
// house, on the left behind the front, is its place; it is four cells wide.
//     <shop id="Front_cafe" room="Inside_cafe" front="front" colours="cloth cream moss" sign="cup" clerk="15" t="W47"/>
//     <place id="Inside_cafe" component="ShopRoom" front="Front_cafe" hidden=""> … </place>
void registerShopTag(Templates& templates);

// A room that is seen while somebody is in it. Its front is away as long.
class ShopRoom : public Component {
   public:
    void configure(const Element& element) override;
    void created() override;
    void shown() override { showFront(false); }
    void hidden() override { showFront(true); }

   private:
    void showFront(bool on);

    std::string name;
    Ref<Object> front;
};
