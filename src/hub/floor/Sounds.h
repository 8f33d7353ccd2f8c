#pragma once

// The numbers are those of the files in assets/sound.
enum class Sfx {
    Silence = -1,  // stops what plays on the channel
    Coins = 0,
    Click = 1,  // every button, tab and page
    Pling = 2,  // a need changes
    Pop = 3,    // something appears, or is picked up
    Sting = 4,  // a sudden surprise
    Knock = 5,  // a refusal, a shock
    SadSlide = 6,
    Cheep = 7,
    Ticking = 8,  // a number counts up; loops
    Working = 9,  // loops
    Harp = 10,    // a reward or a result opens
    Chirp = 11,
    Fanfare = 12,  // success
    Typing = 13,
    Train = 14,
    Ping = 15,  // the phone; an answer is chosen
    Gate = 16,  // a visitor knocks
    Thump = 17,
    Door = 18,
    Saucer = 19,
};

enum class Music {
    Silence = -1,
    Adventure = 0,
    Stroll = 1,
    Home = 2,
    Card = 3,     // plays once
    Closing = 4,  // plays once
};

void sfx(Sfx effect);
void sfxAlone(Sfx effect);  // as long as it sounds, no other effect does
void music(Music tune);
