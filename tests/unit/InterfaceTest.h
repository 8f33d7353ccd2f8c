#pragma once

#include <gtest/gtest.h>

#include <fstream>

#include "TestFolder.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/App.h"
#include "engine/platform/Input.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Tags.h"

// A screen on which a test puts its own templates
struct InterfaceTest : testing::Test {
    App app{App::Fixed{}};
    TestFolder folder;
    Templates made{{folder.path}};
    int screens = 0;

    InterfaceTest() { registerInterfaceTags(made); }

    void write(const std::string& name, const std::string& xml) { std::ofstream(folder.path / (name + ".xml")) << xml; }

    Object& show(const std::string& xml) {
        const std::string name = "Screen" + std::to_string(++screens);
        write(name, xml);
        Object& object = made.create(name, layer("windows"));
        object.show();
        layOut();
        return object;
    }

    // Its middle or a place beside it, in canvas units, as a pixel of the window
    static Vec2 pixel(Object& object, Vec2 beside = {}) { return camera().toPixels(object.toWorld() * beside); }

    void touch(Pointer kind, Vec2 at) {
        input().add(PointerEvent{kind, at});
        app.tick();
    }
    void tap(Object& object, Vec2 beside = {}) {
        const Vec2 at = pixel(object, beside);
        touch(Pointer::Down, at);
        touch(Pointer::Up, at);
    }
};
