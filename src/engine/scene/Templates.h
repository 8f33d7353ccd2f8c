#pragma once

#include <filesystem>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/base/Registry.h"
#include "engine/scene/Object.h"

namespace pugi {
class xml_node;
}

// One element of a template file, as whoever builds an object from it reads it.
class Element {
   public:
    explicit Element(const pugi::xml_node& node) : node(node) {}

    std::string tag() const;
    bool has(const char* attribute) const;
    std::string text(const char* attribute, const char* otherwise = "") const;
    float number(const char* attribute, float otherwise = 0) const;
    std::vector<std::pair<std::string, std::string>> attributes() const;
    std::string content() const;  // its words, with <small>, <br/> and the like as they stand

   private:
    const pugi::xml_node& node;
};

// Screens, panels, cells and figures are made from XML files. What a tag and a component name mean is registered here.
class Templates {
   public:
    explicit Templates(std::vector<std::filesystem::path> folders);
    ~Templates();

    // Made under a parent, bound and hidden: fill it, then show it. A missing template throws.
    Object& create(std::string_view name, Object& parent);
    std::vector<std::string> names() const;

    using Build = std::function<void(Object&, const Element&)>;
    Registry<std::string, Build> tags{"tag"};
    template <class... T>
    void component() {
        (components.add(nameOf(typeid(T)), addComponent<T>), ...);
    }

   private:
    struct Files;
    void build(Object& object, const pugi::xml_node& node);
    static void prepareAll(Object& object);
    static std::string nameOf(const std::type_info& type);
    template <class T>
    static Component& addComponent(Object& object) {
        return object.add<T>();
    }

    Registry<std::string, Component& (*)(Object&)> components{"component"};
    std::unique_ptr<Files> files;
};

Templates& templates();
