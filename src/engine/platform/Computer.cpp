/*
 * Answers for the real computer through SDL and the system's product name. Where these give
 * nothing, model() falls back on the platform's name, language() on "en" and clipboard() on an
 * empty text.
 */
#include "engine/platform/Computer.h"

#include <SDL.h>

#include <fstream>

std::string Computer::model() const {
    std::string name;
    std::getline(std::ifstream("/sys/class/dmi/id/product_name"), name);
    return name.empty() ? SDL_GetPlatform() : name;
}

int Computer::processors() const { return SDL_GetCPUCount(); }
int Computer::memory() const { return SDL_GetSystemRAM(); }

std::string Computer::language() const {
    // SDL allocates the list in one piece and ends it with an entry that has no language, so an
    // empty list gives "en", too.
    const std::unique_ptr<SDL_Locale, void (*)(void*)> preferred(SDL_GetPreferredLocales(), SDL_free);
    return preferred && preferred->language ? preferred->language : "en";
}

std::string Computer::clipboard() const {
    const std::unique_ptr<char, void (*)(void*)> text(SDL_GetClipboardText(), SDL_free);
    return text ? text.get() : "";
}

void Computer::copy(const std::string& text) { SDL_SetClipboardText(text.c_str()); }

// Starts the desktop's own program for the address, without a shell in between.
bool Computer::launch(const std::string& address) { return SDL_OpenURL(address.c_str()) == 0; }
