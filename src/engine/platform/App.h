#pragma once

#include <chrono>
#include <cstdint>
#include <filesystem>
#include <functional>
#include <memory>

#include "engine/pictures/Atlas.h"

class Catalogue;
class DrawList;
class Painter;

// The engine, put together in the right order. Players get a window and the time of day; tests and tools run without a
// window, as fast as they can, and every run is like the one before.
class App {
   public:
    struct Fixed {
        std::uint64_t seed = 1;
        std::chrono::local_seconds time =
            std::chrono::local_days(std::chrono::March / 2 / 2026) + std::chrono::hours(9);
        bool ahead = false;  // other threads prepare pictures and fonts, as for a window: then runs differ in timing
    };
    App();
    explicit App(const Fixed& fixed);
    ~App();

    // Opens the window, and calls `begin` meanwhile. Runs until the player closes it, or quit().
    void run(const std::function<void()>& begin = nullptr);
    void quit() { quitting = true; }
    bool quits() const { return quitting; }
    int frameRate = 60;

    const Painter& painter() const;
    Catalogue& catalogue();

    void tick();
    void resize(Vec2 pixels);

    // A game that nobody sees stands still, and the system may end it. All components are told, then whenPaused works.
    void follow(bool minimised);
    std::function<void()> whenPaused;

    // Asked when the player closes the window. Whoever says no tells the player why; without it the game ends.
    std::function<bool()> mayClose;

    // What the window shows, or would show
    const DrawList& draw();
    Bitmap picture();
    void shot(const std::filesystem::path& file);

   private:
    struct Systems;
    App(std::unique_ptr<Systems> systems);
    void openWindow(const std::function<void()>& begin);

    std::unique_ptr<Systems> systems;
    bool quitting = false, paused = false;
};

App& app();
