#pragma once

#include <sys/types.h>

#include <filesystem>
#include <functional>
#include <memory>
#include <optional>

#include "engine/base/Vec.h"
#include "engine/pictures/Atlas.h"

// Looks until it is done. A busy machine takes its time; in the end it leaves real.png, with all that the screen shows.
void waitUntil(const std::function<bool()>& done, const std::string& otherwise);

// Another program, which never outlives this one
class Program {
   public:
    Program(const std::string& command, int farewell);
    ~Program();
    Program(const Program&) = delete;
    std::optional<int> ended();  // with this answer

    pid_t id;

   private:
    const int farewell;
    std::optional<int> answer;
};

// The program that players start, in a window on a screen that nobody sees
class RealGame {
   public:
    RealGame();

    Bitmap picture();  // of the window, without its frame
    void click(Vec2 pixel);
    void wheel(Vec2 pixel, const std::string& notches);  // down
    void type(const std::string& words);
    void resize(const std::string& width, const std::string& height);
    void close();  // as the desktop does it
    void expectEnd(int answer);

    static std::filesystem::path savedData();  // of all users' programs; it outlasts a restart of the story

   private:
    void point(Vec2 pixel, const std::string& andThen);

    std::shared_ptr<void> desktop;
    Program program;
    std::string window;
};

Bitmap cut(const Bitmap& from, int left, int top, int width, int height);
