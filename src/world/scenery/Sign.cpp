/*
 * Draws words in the world, on a board unless they are plain. They are laid out at the first
 * drawing and again after anything has reset them, so a change of text or language only has to
 * drop the old layout.
 */
#include "world/scenery/Sign.h"

#include "data/texts/T.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Tappable.h"
#include "world/travel/WayIn.h"

namespace {

constexpr float unitsPerCell = 20;  // of the interface, in which letters are measured
constexpr Vec2 margin{8, 4};
constexpr Plate board{
    .fill = {0xE4, 0xBB, 0x8B}, .edge = {0x7C, 0x51, 0x36}, .border = 0.8f, .lip = 1.5f, .corners = {4, 4, 4, 4}};

}  // namespace

std::string Sign::said() const { return key.empty() ? own : T::byKey(key); }

void Sign::say(std::string other) {
    // The key goes before own words in said(), so it must be cleared for these to show.
    key.clear();
    own = std::move(other);
    words.reset();
}

void Sign::configure(const Element& element) {
    key = element.text("t");
    room = element.number("w", room);
    plain = element.has("plain");
    order = static_cast<int>(element.number("order", 9));
}

void Sign::created() {
    // The sibling's handler is looked up at the tap and not copied here, so it may still be set or
    // changed later. The sibling itself must already be there.
    for (auto& one : object().parent()->children())
        if (one->component<WayIn>())
            object().add<Tappable>().onTap = [zone = one.get()] { zone->get<Tappable>().onTap(); };
}

void Sign::write() {
    words.emplace(said(),
                  TextStyle{.size = 9, .bold = true, .align = Align::Middle, .balanced = true, .shrinkTo = 0.8f},
                  room * unitsPerCell);
}

void Sign::draw(DrawList& list, const Transform& place) {
    if (!words) write();
    const Transform units = place * Transform::of({}, {1 / unitsPerCell, 1 / unitsPerCell}, 0);
    // The margin is shared by both sides: words of 60 by 10 units get a board of 68 by 14, which
    // is 3.4 by 0.7 cells.
    if (!plain) canvas().plates.draw(list, units, {{}, words->size() + margin}, board, {});
    words->draw(list, units, {{}, words->size()});
}
