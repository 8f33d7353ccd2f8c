/*
 * Keeps the tree of objects: parents own their children, and components get their hooks from here.
 * An object is visible when it and all its parents are switched on, and showing or hiding passes
 * down from parent to child. Hooks may change the tree at any point, so loops go by index or over
 * a copy of the children and check again before each step. Destroyed objects move to the scene's
 * graves, so pointers still in use on the way out stay valid.
 */
#include "engine/scene/Object.h"

#include <fmt/core.h>

#include "engine/base/Log.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"

Running Component::start(Routine routine) { return object().start(std::move(routine)); }

Object::~Object() = default;

Object& Object::add(std::string childName) { return add(std::make_unique<Object>(std::move(childName))); }

Object& Object::add(std::unique_ptr<Object> child) {
    Object& added = *child;
    added.above = this;
    below.push_back(std::move(child));
    added.moved();
    if (visible && added.switchedOn) added.becomeShown();
    childrenChanged();
    return added;
}

void Object::childrenChanged() {
    if (buried) return;
    for (std::size_t i = 0; i < parts.size(); ++i) Scene::guard(this, [&] { parts[i]->childrenChanged(); });
}

// Searches depth first, beginning with the object itself. "panel/title" takes the first panel and
// looks for title at any depth in it; other panels aren't tried.
Object* Object::find(std::string_view wanted) {
    if (const auto slash = wanted.find('/'); slash != wanted.npos) {
        Object* outer = find(wanted.substr(0, slash));
        return outer ? outer->find(wanted.substr(slash + 1)) : nullptr;
    }
    if (name == wanted) return this;
    for (auto& child : below)
        if (Object* found = child->find(wanted)) return found;
    return nullptr;
}

// Leaves out the root's name unless this is the root: play in menu under the root gives
// "menu/play".
std::string Object::path() const { return above && above->above ? above->path() + "/" + name : name; }

int Object::index() const {
    const auto& siblings = above->below;
    return static_cast<int>(std::ranges::find(siblings, this, &std::unique_ptr<Object>::get) - siblings.begin());
}

void Object::toIndex(int index) {
    auto& siblings = above->below;
    const int from = this->index(), to = std::clamp(index, 0, static_cast<int>(siblings.size()) - 1);
    // Those in between move up by one: taking B of A B C D to index 3 gives A C D B. The other
    // way, D to index 1 gives A D B C.
    if (from < to) std::rotate(siblings.begin() + from, siblings.begin() + from + 1, siblings.begin() + to + 1);
    else std::rotate(siblings.begin() + to, siblings.begin() + from, siblings.begin() + from + 1);
    above->childrenChanged();
}

// Needs a parent. The caller becomes the owner, and the parent's hooks already see the list
// without this object.
std::unique_ptr<Object> Object::takeOut() {
    auto& siblings = above->below;
    auto place = siblings.begin() + index();
    auto self = std::move(*place);
    siblings.erase(place);
    std::exchange(above, nullptr)->childrenChanged();
    return self;
}

void Object::moveInto(Object& parent) {
    // Taken before the object leaves its parent, since place and size in the world are to stay.
    // The local rotation isn't adapted.
    const Vec2 place = worldPosition();
    const Transform before = toWorld(), &outer = parent.toWorld();
    auto self = takeOut();
    const float width = std::hypot(outer.a, outer.b), height = std::hypot(outer.c, outer.d);
    // The new local scale is the old world size divided by the parent's: 2 under a parent of 4
    // becomes 0.5, with its sign kept. A parent of size 0 can't be divided by, so the scale then
    // stays.
    if (width > 0 && height > 0) {
        localScale = {std::copysign(std::hypot(before.a, before.b) / width, localScale.x),
                      std::copysign(std::hypot(before.c, before.d) / height, localScale.y)};
    }
    above = &parent;
    parent.below.push_back(std::move(self));
    moved();
    setWorldPosition(place);
    // Moving leaves visible as it was, so hooks run only where the new parent makes a difference.
    if (parent.visible && switchedOn && !visible) becomeShown();
    else if (!parent.visible && visible) becomeHidden();
    parent.childrenChanged();
}

void Object::destroy() {
    if (buried) return;
    if (visible) becomeHidden();
    bury();
    // A hook may have destroyed this object already; takeOut() has then cleared above, and it
    // isn't buried twice.
    if (above) scene().graves.push_back(takeOut());
}

void Object::destroyChildren() {
    for (Object* child : childrenNow()) child->destroy();
}

void Object::bury() {
    if (std::exchange(buried, true)) return;
    for (std::size_t i = 0; i < parts.size(); ++i) Scene::guard(this, [&] { parts[i]->destroyed(); });
    for (auto& part : parts) part->letGo();
    letGo();
    // Children that a hook has moved elsewhere are spared. The others stay owned by this object
    // and go with it.
    for (Object* child : childrenNow())
        if (child->above == this) child->bury();
}

std::vector<Object*> Object::childrenNow() const {
    std::vector<Object*> children;
    for (auto& child : below) children.push_back(child.get());
    return children;
}

void Object::setPosition(Vec2 position) {
    local = position;
    moved();
}

void Object::setScale(Vec2 scale) {
    localScale = scale;
    moved();
}

void Object::setRotation(float degrees) {
    turn = degrees;
    moved();
}

void Object::moved() {
    // If this one is stale, all below are too: toWorld() refreshes the parents before the child.
    // So the walk can end here.
    if (stale) return;
    stale = true;
    for (auto& child : below) child->moved();
}

const Transform& Object::toWorld() const {
    if (stale) {
        const Transform own = Transform::of(local, localScale, turn);
        world = above ? above->toWorld() * own : own;
        stale = false;
    }
    return world;
}

void Object::setWorldPosition(Vec2 position) { setPosition(above ? above->toWorld().undo(position) : position); }

void Object::setShown(bool shown) {
    // switchedOn is the object's own setting and changes under a hidden parent too; it then takes
    // effect once the parent is shown.
    if (buried || switchedOn == shown) return;
    switchedOn = shown;
    if (shown && above && above->visible) becomeShown();
    else if (!shown && visible) becomeHidden();
    if (above) above->childrenChanged();
}

// A hook may hide, move or destroy anything, this object too. Memory stays until the end of the tick.
void Object::becomeShown() {
    // Set before the hooks, so that one that hides the object again ends both loops.
    visible = true;
    for (std::size_t i = 0; i < parts.size() && visible; ++i) tellShown(*parts[i]);
    for (Object* child : childrenNow())
        if (visible && child->above == this && child->switchedOn && !child->visible) child->becomeShown();
}

void Object::becomeHidden() {
    visible = false;
    // Routines end before the hidden hooks, which therefore can't start new ones either, as
    // visible is already false.
    stopRoutines();
    for (std::size_t i = 0; i < parts.size() && !visible; ++i) tellHidden(*parts[i]);
    for (Object* child : childrenNow())
        if (!visible && child->above == this && child->visible) child->becomeHidden();
}

void Object::tellShown(Component& component) {
    // Keeps shown and hidden in turns for a component, even if hooks switch the object while a
    // loop is under way.
    if (std::exchange(component.showing, true)) return;
    scene().watch(component);
    Scene::guard(this, [&] { component.shown(); });
}

void Object::tellHidden(Component& component) {
    if (!std::exchange(component.showing, false)) return;
    scene().unwatch(component);
    Scene::guard(this, [&] { component.hidden(); });
}

void Object::attach(std::unique_ptr<Component> component, Component::Hooks hooks) {
    Component& added = *component;
    added.host = this;
    added.hooks = hooks;
    parts.push_back(std::move(component));
    // Until the object is whole, bind and created are left out here, as Binder could miss objects
    // that are still to come.
    if (whole) prepare(added);
    if (visible && !buried) tellShown(added);
}

void Object::prepare(Component& component) {
    // Both stand in one guard: if bind throws, created isn't called.
    Scene::guard(this, [&] {
        Binder binder(component);
        component.bind(binder);
        component.created();
    });
}

void Object::throwMissing(const char* type) const {
    throw std::runtime_error(fmt::format("{} has no {}", path(), type));
}

Running Object::start(Routine routine) {
    auto run = std::make_shared<Run>(this, std::move(routine));
    if (!visible) {
        logError(fmt::format("{}: a routine was started while it is hidden", path()));
        run->stop();
        return Running(run);
    }
    std::erase_if(runs, [](auto& old) { return old->ended(); });
    // Listed before its first step, so that stopRoutines() reaches it if that step hides the
    // object.
    runs.push_back(run);
    run->resume();
    return Running(run);
}

void Object::stopRoutines() {
    // The list is emptied first, so what stop() sets off can't disturb the loop.
    for (auto& run : std::exchange(runs, {})) run->stop();
}

// The scene's list holds a share of the call, so the result may be dropped.
std::shared_ptr<Object::Call> Object::after(double seconds, std::function<void()> call) {
    return scene().calls.emplace_back(std::make_shared<Call>(*this, seconds, 0, std::move(call)));
}

std::shared_ptr<Object::Call> Object::every(double seconds, std::function<void()> call) {
    return scene().calls.emplace_back(std::make_shared<Call>(*this, seconds, seconds, std::move(call)));
}
