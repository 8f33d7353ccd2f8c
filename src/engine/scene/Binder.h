/*
 * Connects a component with the objects below root: each call takes a name and fills a Ref, a row
 * of Refs or a tap handler, as its overload says. What isn't found is logged and leaves the Ref
 * null.
 */
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/scene/Object.h"

// Finds the objects of a template by their names and puts them into a component's members.
class Binder {
   public:
    explicit Binder(Component& component) : Binder(component, component.object()) {}

    // For a manager of things elsewhere
    Binder(Component& component, Object& root) : component(component), root(root) {}

    void operator()(std::string_view name, Ref<Object>& member) { member = find(name); }

    template <class T>
    void operator()(std::string_view name, Ref<T>& member) {
        Object* object = find(name);
        member = object ? object->component<T>() : nullptr;
        if (object && !member) tellMissing(name, typeid(T).name());
    }

    // name0, name1, name2 … as far as they go
    template <class T>
    void operator()(std::string_view name, std::vector<Ref<T>>& members) {
        // Asks root directly, so that the end of the row isn't logged: with star0 and star1 but no
        // star2, "star" gives two members.
        for (int i = 0; root.find(std::string(name) + std::to_string(i)); ++i)
            (*this)(std::string(name) + std::to_string(i), members.emplace_back());
        if (members.empty()) tellMissing(name, "objects");
    }

    void operator()(std::string_view name, std::function<void()> tapped);

    // Owner must be the component's own class, as the cast isn't checked. The handler keeps the
    // component and not the binder, which may be gone by the time of a tap.
    template <class Owner>
    void operator()(std::string_view name, void (Owner::*tapped)()) {
        (*this)(name, [owner = static_cast<Owner*>(&component), tapped] { (owner->*tapped)(); });
    }

    template <class T, class Handler>
    void operator()(std::string_view name, Ref<T>& member, Handler tapped) {
        (*this)(name, member);
        (*this)(name, tapped);
    }

   private:
    Object* find(std::string_view name);
    void tellMissing(std::string_view name, const char* what);

    Component& component;
    Object& root;
};
