#pragma once

class Monster;

// The numbers of their pictures among the creatures'
namespace MonsterKind {
inline constexpr int Zombie = 2, Snowman = 3, Jelly = 19, FirstMushling = 81, LastMushling = 84;
}

// What a tickled monster leaves. Finds of the forest wait there for the way home.
void leaveDrop(const Monster& monster);
