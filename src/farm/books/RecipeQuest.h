#pragma once

#include <vector>

#include "engine/scene/Object.h"

// Seven recipes that belong together, and the tickets for whoever knows them all
class RecipeQuest : public Component {
   public:
    static constexpr int groups = 10;

    void FirstSetting(int group);

    void bind(Binder& b) override;

   private:
    void Btn_Get();

    int Kind = 0;
    std::vector<Ref<class Image>> IMG;
    Ref<class Text> title, names;
    Ref<class Box> Btn;
    Ref<Object> taken;
};
