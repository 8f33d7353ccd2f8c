#pragma once

#include <array>
#include <string>
#include <vector>

#include "engine/scene/Object.h"

// The choice box. The first answer that is tapped counts, and the box goes with its question, however that ends.
class RealSelect : public Component {
   public:
    using Answers = std::vector<std::string>;

    RoutineOf<int> ask(Answers answers);

    // The right answer is green and the other one red. Tells whether the right one was chosen.
    RoutineOf<bool> askOnDate(Answers answers, int right);

    // Whatever the player wishes for, in the end all answers are the same.
    Routine askInVain(Answers answers);

    void bind(Binder& b) override;

   private:
    class Question;
    Until answered();
    void Btn_0(int answer);
    void write(int answer, std::string text, float size);
    Routine garble(int answer);

    std::array<Ref<class Box>, 3> Img_TalkBox;
    std::array<Ref<class Text>, 3> ContentText;
    std::array<Ref<Object>, 3> Arrow;
    int chosen = -1;
};
