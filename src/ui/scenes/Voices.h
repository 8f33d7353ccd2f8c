#pragma once

#include "ui/scenes/Line.h"
#include "ui/scenes/Stage.h"

// Those who speak under a word rather than a name
enum class Voice { Mum = 129, Dad = 130, Player = 131, Loudspeaker = 132, Bird = 135, Chick = 139, Photographer = 266 };
std::string nameOf(Voice voice);

//     co_await say(Voice::Bird, 339, "…", loudly(340, 17));
Running say(Voice voice, auto... lines) { return stage().talk(nameOf(voice), {Line(lines).words...}); }

// A line that no tap shortens or takes away
Routine callOut(std::string speaker, Line line);
