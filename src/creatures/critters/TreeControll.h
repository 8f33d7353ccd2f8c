#pragma once

#include <optional>

#include "engine/scene/Object.h"

// A tree that falls when somebody shakes it for long enough. Some belong to a road and stand again at the next visit;
// six have numbers and come back with the new week.
class TreeControll : public Component {
   public:
    void configure(const Element& element) override;
    void bind(Binder& b) override;
    void shown() override;
    void contactBegan(Collider& other) override;
    void contactEnded(Collider& other) override;

   private:
    void stand();

    Routine fell();
    Routine shake();
    void giveWood();
    void givePresent();

    std::optional<int> number;
    Ref<Object> ImgTree;
    Running felling;
    bool falls = false;  // nobody can change that any more
};
