#pragma once

class Monster;

// The numbers of their pictures among the creatures'
namespace MonsterKind {
inline constexpr int Zombie = 2, Snowman = 3, Jelly = 19, FirstMushling = 81, LastMushling = 84;
}

// What a tickled monster leaves. The way home tells of the forest's finds.
void leaveDrop(const Monster& monster);
