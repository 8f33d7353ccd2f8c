#include "life/Habit.h"

#include "engine/ui/Canvas.h"
#include "life/Life.h"

namespace {

std::vector<const Habit*>& habits() {
    static std::vector<const Habit*> all;
    return all;
}

// By the first part of their names, so that one glance at the screen serves them all
std::unordered_multimap<std::string, const Reaction*>& reactions() {
    static std::unordered_multimap<std::string, const Reaction*> all;
    return all;
}

}  // namespace

Habit::Habit(const char* name, When when, float likely, bool (*work)(Life&))
    : name(name), when(when), likely(likely), work(work) {
    habits().push_back(this);
    std::ranges::sort(habits(), {}, [](const Habit* one) { return std::tie(one->when, one->name); });
}

Habit::Habit(const char* name, When when, float likely, void (*always)(Life&))
    : Habit(name, when, likely, +[](Life&) { return true; }) {
    work = [always](Life& life) { return always(life), true; };
}

const std::vector<const Habit*>& Habit::all() { return habits(); }

Reaction::Reaction(const char* path, bool (*work)(Life&, Object&)) : name(path), work(work) {
    reactions().emplace(name.substr(0, name.find('/')), this);
}

Reaction::Reaction(const char* path, void (*always)(Life&, Object&)) : Reaction(path) {
    work = [always](Life& life, Object& thing) { return always(life, thing), true; };
}

Reaction::Reaction(const char* path)
    : Reaction(path, [](Life& life, Object& thing) { return life.tap(thing), true; }) {}

// What lies foremost comes first.
bool Reaction::any(Life& life) {
    const auto shown = allShown(*layer("hud").parent());
    for (auto object = shown.rbegin(); object != shown.rend(); ++object)
        for (auto [one, end] = reactions().equal_range((*object)->name); one != end; ++one)
            if (Object* thing = findReachable(one->second->name); thing && one->second->work(life, *thing)) return true;
    return false;
}
