#pragma once

#include <optional>

#include "engine/drawing/DrawList.h"

struct SDL_Window;
struct SDL_Renderer;
struct SDL_Texture;
union SDL_Event;

// The game's window: it shows draw lists and turns what the player does into input.
class Window {
   public:
    Window();  // as high as the desktop allows
    ~Window();
    Window(const Window&) = delete;
    Window& operator=(const Window&) = delete;

    void open(const char* title, Bitmap icon);

    Vec2 pixels() const;                     // before it is open, as many as it will ask for
    bool closed() const { return closed_; }  // by the system
    bool takeLeave();                        // the player has asked to close it since the last call
    bool minimised() const { return minimised_; }

    void takeEvents();    // gives them to input()
    void waitForEvent();  // while there is nothing to show
    void show(const DrawList& list, Colour background);

   private:
    void setIcon(Bitmap icon);
    void take(const SDL_Event& event);
    void followField();
    float pixelsPerPoint() const;
    void updateTextures();
    void draw(const DrawList& list, const DrawList::Batch& batch);

    SDL_Window* window = nullptr;
    SDL_Renderer* renderer = nullptr;
    std::vector<SDL_Texture*> textures;  // of the atlas pages
    std::vector<int> triangles;          // the corners of all quads, by their numbers
    std::optional<Rect> typing;
    bool closed_ = false, leaving = false, minimised_ = false, pressed = false;
};
