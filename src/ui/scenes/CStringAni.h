#pragma once

#include <array>
#include <string>
#include <vector>

#include "engine/scene/Object.h"

// The talk box. There is one talk at a time, and a new one takes the place of the old. What follows the last line is up
// to the talk's code (Stage::after).
class CStringAni : public Component {
   public:
    using Lines = std::vector<std::string>;

    static inline bool NowTuto = false;  // a guided scene runs, and nobody lives on by themselves meanwhile

    static constexpr int nothing = -1;  // the code of a talk that nothing follows

    // Whoever awaits a talk goes on after its last line, and is stopped when the talk is.
    Running CstringTextSetting_realE(Lines lines, std::string speaker, int code = nothing);
    Running CstringTextSetting_Tuto(Lines lines, int code);  // a guide through a screen, with a hint to each line
    bool talking() const { return talk.running(); }

    // One line that no tap shortens or takes away
    Routine Cor_JustTextSetting2(std::string speaker, std::string line, double secondsPerLetter);

    // While the player looks for an answer, what was said last stands there again.
    void repeat();

    // What the player mutters at work or in class. Taps go through.
    enum class Remark { Busy, Upset, Still };
    void StartAlbaTextCoroutine(std::string line, Remark kind);

    Ref<class EmtyNPC> NowTalkNPC;  // who stopped the player for a word

    // As long as it lives the box stands higher, so that the bottom bar can be seen, or wherever the look puts it.
    struct Raised {
        explicit Raised(bool raised = true, const char* look = "raised");
        ~Raised();
        Raised(const Raised&) = delete;
        Raised& operator=(const Raised&) = delete;

       private:
        Ref<class Box> box;
        const char* look;
    };

    // A scene that can be left early says how, and the button shows.
    std::function<void()> onSkip;
    void sceneEnded();

    void bind(Binder& b) override;
    void lateTick() override;
    void hidden() override;

   private:
    enum Frame { Talk, Tuto, Alba };
    void open(Frame next);
    Routine tell(Lines lines, int code);
    Routine type(double secondsPerLetter, int pause);
    Routine mutter(std::string line, char sign);
    void Btn_NextText();
    void Btn_ClickSkip();

    std::array<Ref<Object>, 3> boxes;
    std::array<Ref<class Text>, 3> texts;
    Ref<Text> Text_Name;
    Ref<class Box> BtnTalkPanel;
    Ref<Object> Btn_Skip, Img_TutoBtn;

    Running talk, typing, muttering;
    Frame frame = Talk;
    std::string said;
    bool read = false;  // the line on show
    bool over = false;  // the talk, in this tick
};
