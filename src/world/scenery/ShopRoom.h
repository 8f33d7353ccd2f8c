#pragma once

#include "engine/scene/Object.h"

// A room that is seen while somebody is in it. Its front is away as long, and the street lies behind it in the shade.
//     <place id="Inside_cafe" component="ShopRoom" front="Front_cafe" hidden=""><map …> … </place>
class ShopRoom : public Component {
   public:
    void configure(const Element& element) override;
    void created() override;
    void shown() override { open(true); }
    void hidden() override { open(false); }
    void lateTick() override;

   private:
    void open(bool isOpen);
    Rect house() const;

    std::string name;
    Ref<Object> front;
};
