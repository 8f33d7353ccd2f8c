/*
 * Turns XML files into trees of objects. create fetches a parsed file from Files, build goes down
 * its elements and makes the objects, and prepareAll then binds their components from the deepest
 * up. A tag's builder runs before the children of its element exist, a component's configure after
 * them. The top object stays switched off throughout, so nothing is shown half built.
 */
#include "engine/scene/Templates.h"

#include <cxxabi.h>

#include <pugixml.hpp>
#include <set>

#include "engine/scene/Scene.h"

namespace {

Templates* current = nullptr;

// These belong to the text of an element: inner prints them into the string, and build makes no
// objects of them.
const std::set<std::string_view> words{"small", "br", "span", "p", "nobr", "b", "color", "size"};

// Joins plain text and the listed words in their order, without added line breaks or indentation.
// A line with a br in its middle stays one string with the br in it; other elements are left out.
std::string inner(const pugi::xml_node& node) {
    struct Text : pugi::xml_writer {
        std::string text;
        void write(const void* data, size_t size) override { text.append(static_cast<const char*>(data), size); }
    } writer;
    for (auto child : node.children())
        if (child.type() == pugi::node_pcdata) writer.text += child.value();
        else if (words.contains(child.name())) child.print(writer, "", pugi::format_raw | pugi::format_no_escapes);
    return writer.text;
}

}  // namespace

struct Templates::Files {
    std::vector<std::filesystem::path> folders;
    // A map keeps its documents in place while others are added, so a node of one template stays
    // valid while build reads the next.
    std::map<std::string, pugi::xml_document, std::less<>> read;

    // The first folder that has the file wins, so the order of the folders decides between equal
    // names. A name found in none is tried as a plain relative path.
    std::filesystem::path find(const std::string& name) const {
        for (auto& folder : folders)
            if (auto file = folder / (name + ".xml"); std::filesystem::exists(file)) return file;
        return name + ".xml";
    }

    pugi::xml_node root(std::string_view name) {
        auto [place, fresh] = read.try_emplace(std::string(name));
        if (fresh) {
            const auto result =
                place->second.load_file(find(place->first).c_str(), pugi::parse_default | pugi::parse_ws_pcdata_single);
            if (!result) {
                // The empty document is already in the map. Left there, it would pass for a
                // template that was read the next time.
                read.erase(place);
                throw std::runtime_error(fmt::format("template {}: {}", name, result.description()));
            }
        }
        return place->second.document_element();
    }
    pugi::xml_document used(std::string_view name, const pugi::xml_node& place);
};

// Another template as it stands, but for the attributes and children that the place of its use gives it.
pugi::xml_document Templates::Files::used(std::string_view name, const pugi::xml_node& place) {
    pugi::xml_document document;
    // The changes go into a copy, since the document that was read serves every later use.
    auto copy = document.append_copy(root(name));
    for (auto given : place.attributes()) {
        // Copied along, it would make build look up the same template without end. A use on the
        // template's own root stays in the copy and is followed in turn.
        if (given.name() == std::string_view("use")) continue;
        // Removed first so that the given value replaces the old one: a width of 10 in the
        // template and 20 at the place gives 20.
        copy.remove_attribute(given.name());
        copy.append_copy(given);
    }
    for (auto child : place.children()) copy.append_copy(child);
    return document;
}

std::string Element::tag() const { return node.name(); }
bool Element::has(const char* attribute) const { return node.attribute(attribute); }
std::string Element::text(const char* attribute, const char* otherwise) const {
    return node.attribute(attribute).as_string(otherwise);
}
float Element::number(const char* attribute, float otherwise) const {
    return node.attribute(attribute).as_float(otherwise);
}
std::vector<std::pair<std::string, std::string>> Element::attributes() const {
    std::vector<std::pair<std::string, std::string>> all;
    for (auto attribute : node.attributes()) all.emplace_back(attribute.name(), attribute.value());
    return all;
}
std::string Element::content() const { return inner(node); }

Templates::Templates(std::vector<std::filesystem::path> folders) : files(new Files{std::move(folders), {}}) {
    current = this;
}
Templates::~Templates() { current = nullptr; }
Templates& templates() { return *current; }

std::vector<std::string> Templates::names() const {
    std::vector<std::string> found;
    for (auto& folder : files->folders) {
        if (!std::filesystem::exists(folder)) continue;
        for (auto& file : std::filesystem::recursive_directory_iterator(folder))
            if (file.path().extension() == ".xml")
                found.push_back(std::filesystem::relative(file.path(), folder).replace_extension().string());
    }
    std::ranges::sort(found);
    return found;
}

Object& Templates::create(std::string_view name, Object& parent) {
    const auto root = files->root(name);
    // Named after the last part of the path, Shop for ui/Shop, unless the root element has an id.
    auto made = std::make_unique<Object>(std::filesystem::path(name).filename().string());
    made->switchedOn = false;
    Object& object = parent.add(std::move(made));
    build(object, root);
    prepareAll(object);
    return object;
}

void Templates::build(Object& object, const pugi::xml_node& node) {
    // The merged document is a temporary that lives until this call of build returns, and the
    // nodes point into it.
    if (auto use = node.attribute("use")) return build(object, files->used(use.value(), node).document_element());
    object.whole = false;
    if (auto id = node.attribute("id")) object.name = id.value();
    if (auto tag = node.attribute("tag")) object.tag = tag.value();
    if (auto make = tags.find(node.name())) (*make)(object, Element(node));
    else logWarning(fmt::format("{}: unknown tag <{}>", object.path(), node.name()));

    for (auto child : node.children()) {
        if (child.type() != pugi::node_element || words.contains(child.name())) continue;
        auto made = std::make_unique<Object>(child.name());
        // The attribute counts by being there, whatever its value.
        made->switchedOn = !child.attribute("hidden");
        build(object.add(std::move(made)), child);
    }
    if (auto component = node.attribute("component")) {
        if (auto make = components.find(component.value())) (*make)(object).configure(Element(node));
        else logError(fmt::format("{}: unknown component {}", object.path(), component.value()));
    }
}

// From the inside out, so that a component finds those below it ready.
void Templates::prepareAll(Object& object) {
    for (std::size_t i = 0; i < object.below.size(); ++i) prepareAll(*object.below[i]);
    object.whole = true;
    // The count is taken beforehand, so components that are added by a prepare are not prepared
    // again by this loop.
    for (std::size_t i = 0, count = object.parts.size(); i < count; ++i) object.prepare(*object.parts[i]);
}

std::string Templates::nameOf(const std::type_info& type) {
    int status = 0;
    // The readable name, with its namespaces, is what the component attribute has to match. The
    // buffer comes from malloc, hence free.
    std::unique_ptr<char, void (*)(void*)> name(abi::__cxa_demangle(type.name(), nullptr, nullptr, &status), std::free);
    return status == 0 ? name.get() : type.name();
}
