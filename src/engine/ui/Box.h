#pragma once

#include <optional>
#include <string>
#include <vector>

#include "engine/drawing/Graphic.h"
#include "engine/ui/Style.h"

// What a box holds besides other boxes: a picture or a text. The box grows around it.
class Content {
   public:
    virtual ~Content() = default;
    virtual Vec2 measure(float room) = 0;          // its size when it may be this wide
    virtual bool yields() const { return false; }  // gets narrower when its row is too short
    virtual void restyled() {}
};

// The place that something of the interface takes, and how it looks. Boxes lay themselves out: a change is followed by
// new places for all that it moves, before anybody sees or taps them. Code may move an object away from its place; the
// layout leaves it there, and takes it along when the place itself moves.
class Box final : public Graphic {
   public:
    using Attributes = std::vector<std::pair<std::string, std::string>>;

    explicit Box(std::string tag = "vbox", std::vector<std::string> looks = {}, Attributes own = {});

    const std::string& tag() const { return tag_; }
    const Style& style() const { return style_; }
    const std::vector<std::string>& worn() const { return looks; }
    bool wears(std::string_view look) const;
    void wear(std::string_view look, bool on = true);
    void setColour(std::string_view name);  // a state, by the name that the game's code has for its colour

    void set(const std::string& attribute, std::string value);  // as a template would
    void setSize(Vec2 size);

    Vec2 size() const { return size_; }
    int columns() const { return columns_; }
    float rowGap() const { return style_.rowGap.value_or(style_.gap); }
    Rect inner() const;  // without its pads, in its object's units
    float opacity = 1;   // of all that is in it
    float sunk = 0;      // how deep a finger presses its plate

    Box* outer() const;
    void changed();  // what is in it needs another size
    void childrenChanged() override { changed(); }
    void created() override { changed(); }
    void shown() override;
    double shownAt() const { return since; }  // by the real clock
    void draw(DrawList& list, const Transform& place) override;
    void drawOver(DrawList& list, const Transform& place) override;
    bool frames() const override { return true; }

    // How far it is scrolled, and the room that it keeps for cells above and below those that it has
    struct Scroll {
        float position = 0, above = 0, below = 0;
    };
    const Scroll& scroll() const { return scroll_; }
    void setScroll(const Scroll& scroll);
    float overflow() const { return overflow_; }  // how much longer its content is than the box
    bool overflows() const { return style_.scrolls && overflow_ >= 1; }
    float scrolled() const { return std::min(scroll_.position, overflow_); }
    std::optional<Rect> scrollBar() const;  // tells that there is more, and which part of it is in view

   private:
    friend void layOut();

    struct Item {
        Box* box;
        Vec2 size;  // with its margins
    };

    void restyle();
    void prepare();

    // In BoxLayout.cpp
    float naturalWidth();
    float contentWidth();
    float heightAt(float width);
    float contentHeight(float width);
    float widthIn(float room, bool stretched);
    float looseAt(float width);
    int columnsIn(float room) const;
    std::vector<Item> measured(float width);
    std::vector<float> rowHeights(const std::vector<Item>& items) const;
    Share across(const Box& box) const { return box.style_.self.value_or(style_.across); }

    void place(Vec2 middle, Vec2 size);
    void arrange();
    void arrangeRow(Vec2 corner, Vec2 room);
    void arrangeColumn(Vec2 corner, Vec2 room);
    void arrangeGrid(Vec2 corner, Vec2 room);
    void anchor(Box& box);
    void put(const Item& item, Vec2 corner);

    std::string tag_;
    std::vector<std::string> looks;
    Attributes own;
    Style style_;
    bool unstyled = true, stale = false;

    double since = 0;
    Vec2 size_, home;  // where the layout put it
    int columns_ = 1;
    std::vector<Box*> inside, anchored;  // its boxes, valid while it is laid out
    Content* content = nullptr;
    std::optional<float> natural;
    std::optional<Vec2> known;  // a width and the height that goes with it
    Scroll scroll_;
    float overflow_ = 0;
};

// Brings all boxes to their places now, for code that can't wait for the end of the tick.
void layOut();
