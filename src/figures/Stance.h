#pragma once

// A stance is the two numbers of a row of assets/animations/person.csv: vAxisRaw, which way somebody looks, and
// DownSpeed, what they do.
constexpr int stanceNumber(int way, int motion) { return (way + 1) * 100 + motion + 1; }

enum class Stance {
    Stands = stanceNumber(0, 0),
    Talks = stanceNumber(0, 1),  // or eats
    Busy = stanceNumber(0, 2),   // with both hands
    Dozes = stanceNumber(0, 3),
    BendsOver = stanceNumber(0, 4),
    Sighs = stanceNumber(0, 5),
    Shouts = stanceNumber(0, 6),
    Bows = stanceNumber(0, 7),
    Stretches = stanceNumber(0, 8),
    Waves = stanceNumber(0, 9),
    Claps = stanceNumber(0, 10),
    Wields = stanceNumber(0, 11),  // a guitar, a rod, an axe; with empty hands it trembles
    Sits = stanceNumber(0, 20),
    Sleeps = stanceNumber(0, 21),
    WalksDown = stanceNumber(-1, 0),
    WalksUp = stanceNumber(1, 0),
    TurnedAway = stanceNumber(1, -1),
    BusyTurnedAway = stanceNumber(1, 3),
    ClapsTurnedAway = stanceNumber(1, 10),
};

constexpr Stance stanceOf(int way, int motion) { return Stance{stanceNumber(way, motion)}; }  // as places write it
constexpr int wayOf(Stance stance) { return static_cast<int>(stance) / 100 - 1; }
constexpr int motionOf(Stance stance) { return static_cast<int>(stance) % 100 - 1; }
