#pragma once

#include <filesystem>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "engine/platform/Input.h"

class Game;
class App;
class Object;
class Web;

// A step's words; what stands in quotes is one of them. A comment gives none.
std::vector<std::string> splitStep(const std::string& line);

// Plays the game as somebody with one finger would. A step that doesn't do what it says throws, and so does every
// error that the game logs meanwhile.
class Player {
   public:
    using Words = std::vector<std::string>;

    // Starts on the data of this folder, at a time of day in seconds; 0 stands for the morning of the first day.
    Player(std::filesystem::path data, long time);
    ~Player();

    void step(const Words& words);
    void shot(const std::filesystem::path& file);
    long time() const;

    void run(double seconds);
    void slide(Vec2 from, Vec2 to);  // a finger; it taps where it comes down and goes up at the same place
    void press(Key key);
    std::vector<Vec2> buttons() const;  // where a finger reaches one
    void checkLog();                    // throws when the game said that something is wrong

   private:
    void open();
    void goHome();
    void chooseLanguage(const std::string& code);
    void putOnWeb(const std::string& setting, const std::string& text);
    void wait(const Words& words);
    void tap(const Words& words);
    void type(const Words& words);
    void key(const Words& words);
    void see(const Words& words);
    void place(const Words& words);
    void picnic(const Words&);
    void move(const Words& words);
    void at(const Words& words);
    void list();
    void saved(const Words& words);
    void set(const Words& words);
    void expect(const Words& words);

    Object* find(const std::string& name) const;

    std::map<std::string, std::string> pages;  // of the web
    std::unique_ptr<App> app;
    std::unique_ptr<Web> web;
    std::unique_ptr<Game> game;
    std::shared_ptr<void> ear;
    std::vector<std::string> errors, expected;
    bool unbuiltAllowed = false;
    long startTime;
    unsigned long seed = 1;
};
