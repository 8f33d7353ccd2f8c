// Draws an SVG file as the game does: svgpng IN.svg OUT.png WIDTH HEIGHT
#include <SDL_image.h>

#include <cstdlib>

int main(int count, char** words) {
    if (count != 5) return SDL_Log("usage: svgpng IN.svg OUT.png WIDTH HEIGHT"), 2;
    SDL_RWops* file = SDL_RWFromFile(words[1], "rb");
    SDL_Surface* picture = file ? IMG_LoadSizedSVG_RW(file, std::atoi(words[3]), std::atoi(words[4])) : nullptr;
    if (!picture || IMG_SavePNG(picture, words[2]) != 0) return SDL_Log("%s: %s", words[1], SDL_GetError()), 1;
    SDL_FreeSurface(picture);
    SDL_RWclose(file);
    return 0;
}
