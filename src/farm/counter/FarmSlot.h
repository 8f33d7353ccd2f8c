#pragma once

#include <functional>
#include <string>

#include "engine/scene/Component.h"

// A place at the farm for an animal, a helper or a fish. A tap fills it, the cross empties it.
class FarmSlot : public Component {
   public:
    void show(std::string_view family, int number, std::string label);
    void showEmpty();
    void onTap(std::function<void()> choose, std::function<void()> remove);

    void bind(Binder& b) override;

   private:
    Ref<class Image> picture;
    Ref<class Text> name;
    Ref<class Button> Btn_Delete;
};
