#pragma once

#include <string>
#include <vector>

#include "engine/base/Registry.h"
#include "engine/scene/Object.h"

class EmtyNPC;
class isPlayerState;
class Sprite;

// Where scenes are played. They read from top to bottom, and what they change by way of the stage is as before when
// they are over, whatever ended them:
//     Routine doughnut() {
//         isPlayerState& player = stage().takePlayer();
//         player.object().setPosition({-5, 6});
//         const Ref<EmtyNPC> timo = stage().enter({-2.5f, 6.5f});
//         timo->CharacterSetting(Friend::Timo);
//         stage().look(15);
//         co_await fromBlack();
//         co_await says(timo, {line, another});
//         co_await feels(player, Feeling::Puzzled, 3);
//         if (co_await stage().ask({yes, no}) == 0) give({Reward::food(46)});
//         co_await timo->MovePath2({6, 5});
//     }
class Stage : public Component {
   public:
    // Begins a scene, or goes on with it. It is over when none of its steps runs and nobody talks any more.
    // Nothing can be changed by way of the stage outside a scene.
    void play(Routine step);
    void end();    // now, with all that it runs
    void clear();  // everything is as before, though the scene goes on

    isPlayerState& takePlayer();  // who does nothing but what the scene wants

    // Somebody of the town, to be dressed, and things. Positions count from the corner of the place, those of the
    // player from the middle of its first cell.
    Ref<EmtyNPC> enter(Vec2 position);
    Ref<Sprite> prop(std::string_view family, int number, Vec2 position);
    Object& add(const char* name, Vec2 position);  // for anything else

    // The camera stays there: a place, or one of the staged views.
    void look(Vec2 place);
    void look(int view);

    void show(Object& object) { turn(object, true); }
    void hide(Object& object) { turn(object, false); }

    Running talk(std::string speaker, std::vector<std::string> lines);
    RoutineOf<int> ask(std::vector<std::string> answers);  // tells which one the player chose

    // Scenes await their talks. Where something else follows, the talk has a code, and the feature that owns the code
    // says what it is: a step of a scene, or a plain call.
    template <class Next>
    void after(int code, Next next) {
        if constexpr (std::is_void_v<decltype(next())>) continuations.add(code, next);
        else continuations.add(code, [this, next] { play(next()); });
    }
    void follow(int code);

    void tick() override;

   private:
    void atTheEnd(std::function<void()> takeBack);
    void holdCamera();
    void turn(Object& object, bool shown);
    Object& add(Object& thing, Vec2 position);

    bool playing = false;
    std::vector<Running> steps;
    std::vector<std::function<void()>> changes;  // each takes one back
    Registry<int, std::function<void()>> continuations{"what follows talk"};
};

Stage& stage();
