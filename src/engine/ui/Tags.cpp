#include "engine/ui/Tags.h"

#include <set>

#include "engine/base/Split.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Switch.h"
#include "engine/ui/Text.h"
#include "engine/ui/TextField.h"

namespace {

// What is not about looks. All other attributes are the box's.
const std::set<std::string_view> special{"id", "tag",  "class", "hidden", "component", "use",
                                         "t",  "fill", "s",     "cell",   "max"};

// As in a page: line breaks and indents between words are blanks.
std::string content(const Element& element) { return joined(split(element.content()), " "); }

Box& addBox(Object& object, const Element& element) {
    Box::Attributes attributes = element.attributes();
    std::erase_if(attributes, [](auto& one) { return special.contains(one.first) || one.first.starts_with("its-"); });
    return object.add<Box>(element.tag(), split(element.text("class")), std::move(attributes));
}

void addText(Object& object, const Element& element) {
    Text& text = object.add<Text>();
    if (element.has("t")) text.setKey(element.text("t"));
    else text.set(content(element));
}

// Words in any other tag are a text of their own in it.
void addBoxWithText(Object& object, const Element& element) {
    addBox(object, element);
    if (!element.has("t") && content(element).empty()) return;
    Object& text = object.add("text");
    text.add<Box>("text");
    addText(text, element);
}

void addImage(Object& object, const Element& element) {
    addBox(object, element);
    object.add<Image>();
}

// A picture by its name, or an emoji in its place
void addIcon(Object& object, const Element& element) {
    Box& box = addBox(object, element);
    const float size = element.number("s", 14);
    box.setSize({size, size});
    if (const std::string emoji = content(element); !emoji.empty()) box.set("src", "emoji " + emoji);
    object.add<Image>();
}

template <class Tapped>
void addButton(Object& object, const Element& element) {
    addBoxWithText(object, element);
    object.add<Tapped>();
}

void addField(Object& object, const Element& element) {
    addBox(object, element);
    auto& field = object.add<TextField>();
    if (element.has("max")) field.limit(static_cast<std::size_t>(element.number("max")));
}

void addLevel(Object& object, const Element& element) {
    addBoxWithText(object, element);
    object.add<Level>(element.number("fill"));
}

// Boxes that scroll, and those that fill themselves with as many cells as they are told
void addArea(Object& object, const Element& element) {
    addBoxWithText(object, element);
    if (element.has("scroll") || element.has("cell")) object.add<ScrollView>();
    if (!element.has("cell")) return;
    object.get<Box>().set("scroll", "");
    object.add<List>(element.text("cell"));
}

}  // namespace

void registerInterfaceTags(Templates& templates) {
    for (const char* tag :
         {"layer", "hbox", "need", "chip", "row", "line", "pic", "mark", "dot", "badge", "bubble", "toast", "says"})
        templates.tags.add(tag, addBoxWithText);
    for (const char* tag : {"vbox", "grid", "panel"}) templates.tags.add(tag, addArea);
    for (const char* tag : {"btn", "tab", "cell", "app"}) templates.tags.add(tag, addButton<Button>);
    templates.tags.add("switch", addButton<Switch>);
    templates.tags.add("text", [](Object& object, const Element& element) {
        addBox(object, element);
        addText(object, element);
    });
    templates.tags.add("img", addImage);
    templates.tags.add("icon", addIcon);
    templates.tags.add("level", addLevel);
    templates.tags.add("field", addField);
}
