#pragma once

#include <span>

#include "engine/scene/Object.h"

class Text;

// How far it is to the next story with a colleague or a classmate
class FriendshipBar : public Component {
   public:
    void show(int friendNumber, int hoursTogether, std::span<const int> stories);
    void bind(Binder& b) override;

   private:
    Ref<class HEAD> head;
    Ref<class Level> bar;
    Ref<Text> label;
};
