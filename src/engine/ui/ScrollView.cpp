#include "engine/ui/ScrollView.h"

#include "engine/scene/Clock.h"
#include "engine/scene/Object.h"
#include "engine/ui/Box.h"

void ScrollView::created() {
    onBegin = [this](Vec2) {
        held = true;
        way = 0;
    };
    onDrag = [this](Vec2 by) {
        moved += by.y;
        way += std::abs(by.y);
    };
    onEnd = [this] {
        held = false;
        if (way < slip) scrollTo(position() + std::exchange(moved, 0));  // it was only unsteady
    };
}

bool ScrollView::canMove() const { return object().get<Box>().overflows(); }

bool ScrollView::touched() {
    constexpr float rolling = 100;  // what only creeps on looks still
    return std::abs(std::exchange(speed, 0)) > rolling;
}

void ScrollView::hidden() {
    stop();
    held = false;
    moved = 0;
}

float ScrollView::position() const { return object().get<Box>().scrolled(); }

void ScrollView::scrollTo(float to) {
    stop();
    moveTo(to);
}

void ScrollView::moveTo(float to) {
    Box& box = object().get<Box>();
    Box::Scroll scroll = box.scroll();
    scroll.position = std::max(0.f, to);
    box.setScroll(scroll);
}

// Let go, the content rolls on and comes to rest. A fast flick may begin and end between two pictures.
void ScrollView::tick() {
    constexpr float second = 1 / static_cast<float>(Clock::tick), slowest = 5, kept = 0.95f;
    if (held || moved != 0) {
        speed = (speed + moved * second) / 2;
        if (moved != 0) moveTo(position() + std::exchange(moved, 0));
        return;
    }
    if (std::abs(speed) < slowest) return;
    const float before = position();
    moveTo(before + speed / second);
    speed = position() == before ? 0 : speed * kept;
}
