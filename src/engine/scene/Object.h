#pragma once

#include <climits>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <typeinfo>
#include <vector>

#include "engine/base/Vec.h"
#include "engine/scene/Component.h"

// What a collider is to whoever looks for it.
enum class Layer : std::uint8_t { Default, Wall, Door, Petline, Player, NPC };

// One thing of the scene: a place in the tree, a place on the screen, and the components that make it alive.
// It belongs to its parent. It is shown when it and all its parents are.
class Object final : public Target {
   public:
    explicit Object(std::string name) : name(std::move(name)) {}
    ~Object() override;

    std::string name, tag;
    Layer layer = Layer::Default;

    // The tree. Siblings are drawn in their order, the last one on top.
    Object& add(std::string childName);  // shown, and on top of its siblings
    Object& add(std::unique_ptr<Object> child);
    Object* parent() const { return above; }
    const std::vector<std::unique_ptr<Object>>& children() const { return below; }
    Object* find(std::string_view name);  // itself or the first below it; "Panel/Btn_Exit" names one inside another
    std::string path() const;
    void toFront() { toIndex(INT_MAX); }
    void toBack() { toIndex(0); }
    void toIndex(int index);
    int index() const;
    void moveInto(Object& parent);  // it keeps its place and its size in the world
    void destroy();                 // references to it read as empty at once; its memory goes at the end of the tick
    void destroyChildren();

    // Its place, inside its parent and in the world. A negative scale mirrors.
    Vec2 position() const { return local; }
    Vec2 scale() const { return localScale; }
    float rotation() const { return turn; }  // degrees, against the clock
    void setPosition(Vec2 position);
    void setScale(Vec2 scale);
    void setScale(float both) { setScale({both, both}); }
    void setRotation(float degrees);
    const Transform& toWorld() const;
    Vec2 worldPosition() const { return toWorld() * Vec2{}; }
    void setWorldPosition(Vec2 position);

    void show() { setShown(true); }
    void hide() { setShown(false); }
    void setShown(bool shown);
    bool shownSelf() const { return switchedOn; }
    bool shown() const { return visible; }

    template <class T, class... Values>
    T& add(Values&&... values) {
        auto component = std::make_unique<T>(std::forward<Values>(values)...);
        T& added = *component;
        attach(std::move(component), Component::Hooks::of<T>());
        return added;
    }
    // For a final class this is one comparison a component, so those that are asked for all the time are final.
    template <class T>
    T* component() const {
        for (auto& one : parts)
            if (auto* found = dynamic_cast<T*>(one.get())) return found;
        return nullptr;
    }
    template <class T>
    T& get() const {
        if (T* found = component<T>()) return *found;
        throwMissing(typeid(T).name());
    }
    const std::vector<std::unique_ptr<Component>>& components() const { return parts; }

    // Starts a routine, which runs at once up to its first wait. On a hidden object that is an error.
    Running start(Routine routine);
    void stopRoutines();

    // Calls in game time, which wait while the object is hidden.
    class Call;
    std::shared_ptr<Call> after(double seconds, std::function<void()> call);
    std::shared_ptr<Call> every(double seconds, std::function<void()> call);

   private:
    friend class Scene;
    friend class Templates;

    void attach(std::unique_ptr<Component> component, Component::Hooks hooks);
    void prepare(Component& component);
    void becomeShown();
    void becomeHidden();
    void tellShown(Component& component);
    void tellHidden(Component& component);
    std::vector<Object*> childrenNow() const;
    void bury();
    void moved();
    void childrenChanged();
    std::unique_ptr<Object> takeOut();
    [[noreturn]] void throwMissing(const char* type) const;

    Object* above = nullptr;
    std::vector<std::unique_ptr<Object>> below;
    std::vector<std::unique_ptr<Component>> parts;
    std::vector<std::shared_ptr<Run>> runs;

    Vec2 local, localScale{1, 1};
    float turn = 0;
    mutable Transform world;
    mutable bool stale = true;  // the world transform of this object and of all below it
    bool switchedOn = true, visible = false, buried = false;
    bool whole = true;  // its template stands, so that components can be bound
};

// A delayed or repeating call; it ends when it is cancelled or its object goes.
class Object::Call {
   public:
    Call(Object& object, double left, double interval, std::function<void()> call)
        : object(object), left(left), interval(interval), call(std::move(call)) {}
    void cancel() { call = nullptr; }
    bool pending() const { return call && object; }

   private:
    friend class Scene;
    Ref<Object> object;
    double left, interval;
    std::function<void()> call;
};
