#include "engine/world/Contacts.h"

#include "engine/scene/Scene.h"

namespace {

Contacts* current = nullptr;

bool has(const auto& list, const auto& entry) { return std::ranges::find(list, entry) != list.end(); }

}  // namespace

Contacts& contacts() { return *current; }

Contacts::Contacts() {
    current = this;
    scene().each(Phase::Routines, [this] { update(); });
}

Contacts::~Contacts() { current = nullptr; }

// A scene without contacts may have colliders all the same.
void Contacts::join(Collider& collider) {
    if (current) current->colliders.push_back(&collider);
}

void Contacts::leave(Collider& collider) {
    if (current) current->forget(collider);
}

bool Contacts::anyWithin(Vec2 middle, float radius, Layers layers) const {
    const Area circle{middle, {}, radius};
    return std::ranges::any_of(
        colliders, [&](auto* one) { return layers.has(one->object().layer) && one->area().overlaps(circle); });
}

bool Contacts::anyAhead(Vec2 from, Vec2 way, Layers layers) const {
    return std::ranges::any_of(
        colliders, [&](auto* one) { return layers.has(one->object().layer) && one->area().crosses(from, way); });
}

void Contacts::setBetween(Layer a, Layer b, bool on) {
    apart[static_cast<int>(a)][static_cast<int>(b)] = apart[static_cast<int>(b)][static_cast<int>(a)] = !on;
}

bool Contacts::canTouch(const Collider& a, const Collider& b) const {
    return (a.trigger || b.trigger) && (a.carried || b.carried) && &a.object() != &b.object() &&
           !apart[static_cast<int>(a.object().layer)][static_cast<int>(b.object().layer)];
}

// From left to right, each one is compared with those that begin before it ends.
std::vector<Contacts::Pair> Contacts::touching() const {
    struct Ground {
        std::size_t number;  // in the list
        Area area;
        float left, right;
    };
    std::vector<Ground> grounds;
    for (std::size_t i = 0; i < colliders.size(); ++i) {
        const Collider* one = colliders[i];
        if (!one->touchable || !(one->carried || one->trigger)) continue;
        const Area area = one->area();
        const float reach = area.half.x + area.radius;
        grounds.push_back({i, area, area.middle.x - reach, area.middle.x + reach});
    }
    std::ranges::sort(grounds, {}, &Ground::left);

    std::vector<Pair> pairs;
    for (auto a = grounds.begin(); a != grounds.end(); ++a)
        for (auto b = a + 1; b != grounds.end() && b->left < a->right; ++b) {
            const auto [first, second] = std::minmax(a->number, b->number);
            if (a->area.overlaps(b->area) && canTouch(*colliders[first], *colliders[second]))
                pairs.emplace_back(colliders[first], colliders[second]);
        }
    return pairs;
}

// Whoever is told of a contact may hide or destroy anything, which ends other contacts at once.
void Contacts::update() {
    const auto now = touching();
    for (Pair pair : std::vector(told))
        if (!has(now, pair) && has(told, pair)) end(pair);
    for (Pair pair : now)
        if (!has(told, pair) && pair.first->object().shown() && pair.second->object().shown()) begin(pair);
}

void Contacts::begin(Pair pair) {
    told.push_back(pair);
    for (auto [own, other] : {pair, Pair{pair.second, pair.first}})
        for (std::size_t i = 0; i < own->object().components().size() && has(told, pair); ++i)
            Scene::guard(&own->object(), [&] { own->object().components()[i]->contactBegan(*other); });
}

void Contacts::end(Pair pair) {
    std::erase(told, pair);
    for (auto [own, other] : {pair, Pair{pair.second, pair.first}})
        for (std::size_t i = 0; i < own->object().components().size(); ++i)
            Scene::guard(&own->object(), [&] { own->object().components()[i]->contactEnded(*other); });
}

void Contacts::forget(Collider& collider) {
    std::erase(colliders, &collider);
    for (Pair pair : std::vector(told))
        if ((pair.first == &collider || pair.second == &collider) && has(told, pair)) end(pair);
}
