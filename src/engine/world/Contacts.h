#pragma once

#include <array>
#include <vector>

#include "engine/world/Collider.h"

// Tells components when their object touches another, and knows what stands where. There is one: contacts().
class Contacts {
   public:
    Contacts();
    ~Contacts();
    Contacts(const Contacts&) = delete;
    Contacts& operator=(const Contacts&) = delete;

    // What stands there now, also when it was shown or moved in this tick
    bool anyWithin(Vec2 middle, float radius, Layers layers) const;
    bool anyAhead(Vec2 from, Vec2 way, Layers layers) const;
    const std::vector<Collider*>& shown() const { return colliders; }

    // Between the objects of two layers. Switched on again, those that touch already begin to.
    void setBetween(Layer a, Layer b, bool on);

   private:
    friend class Collider;
    using Pair = std::pair<Collider*, Collider*>;

    static void join(Collider& collider);
    static void leave(Collider& collider);

    void update();
    std::vector<Pair> touching() const;
    bool canTouch(const Collider& a, const Collider& b) const;
    void begin(Pair pair);
    void end(Pair pair);
    void forget(Collider& collider);

    std::vector<Collider*> colliders;
    std::vector<Pair> told;
    std::array<std::array<bool, 6>, 6> apart{};
};

Contacts& contacts();
