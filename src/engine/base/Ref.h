/*
 * Lets objects be pointed to without being kept alive. A Target and its Refs share a small counted
 * Anchor, made for the first Ref. It outlives the target while a Ref holds it, so a Ref can ask
 * whether the target lives without touching it. The counts are plain integers, without any locking
 * between threads.
 */
#pragma once

#include <stdexcept>
#include <utility>

struct EmptyRef : std::runtime_error {
    EmptyRef() : std::runtime_error("used a reference to something that is gone") {}
};

// What a Ref can point to. All references to it read as empty as soon as it is let go.
class Target {
   public:
    Target() = default;
    Target(const Target&) = delete;
    Target& operator=(const Target&) = delete;
    virtual ~Target() { letGo(); }

   protected:
    // May run before the destructor does: the second call finds no anchor and stops. Once gone is
    // set, hold() gives null, so later Refs to this target are empty, too.
    void letGo() {
        gone = true;
        if (!anchor) return;
        anchor->alive = false;
        release(std::exchange(anchor, nullptr));
    }

   private:
    template <class>
    friend class Ref;

    struct Anchor {
        bool alive = true;
        // The target's own share. With two Refs the count is 3, and whoever releases last deletes
        // the anchor.
        int holders = 1;
    };
    static void release(Anchor* anchor) {
        if (anchor && --anchor->holders == 0) delete anchor;
    }
    Anchor* hold() const {
        if (gone) return nullptr;
        if (!anchor) anchor = new Anchor;
        ++anchor->holders;
        return anchor;
    }

    mutable Anchor* anchor = nullptr;
    bool gone = false;
};

// A weak reference: empty once its target is destroyed. Using an empty one throws.
template <class T>
class Ref {
   public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* target) : anchor(target ? target->hold() : nullptr), target(target) {}
    Ref(T& target) : Ref(&target) {}
    Ref(const Ref& o) : anchor(o.anchor), target(o.target) {
        if (anchor) ++anchor->holders;
    }
    Ref(Ref&& o) noexcept : anchor(std::exchange(o.anchor, nullptr)), target(o.target) {}
    // The swap leaves the old anchor to o, whose destructor releases it.
    Ref& operator=(Ref o) noexcept {
        std::swap(anchor, o.anchor);
        std::swap(target, o.target);
        return *this;
    }
    ~Ref() { Target::release(anchor); }

    T* get() const { return anchor && anchor->alive ? target : nullptr; }
    explicit operator bool() const { return get(); }
    T* operator->() const { return &**this; }
    T& operator*() const {
        if (T* living = get()) return *living;
        throw EmptyRef();
    }
    // Two empty references are equal, whatever they once pointed to.
    bool operator==(const Ref& o) const { return get() == o.get(); }
    bool operator==(const T* o) const { return get() == o; }

   private:
    Target::Anchor* anchor = nullptr;
    T* target = nullptr;
};
