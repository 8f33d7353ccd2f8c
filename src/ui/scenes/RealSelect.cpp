#include "ui/scenes/RealSelect.h"

#include <fmt/format.h>

#include "data/texts/T.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/text/TextBreaks.h"
#include "engine/ui/Box.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/ScreenFade.h"

namespace {

constexpr float usual = 10, large = 15, huge = 20;

std::string nonsense() {
    static constexpr std::string_view signs =
        "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789#$%!^&*()_+~!@가나다라마바사아자차카파타하";
    static const std::vector<Letter> letters = lettersOf(signs);
    std::string text;
    for (int i = 0; i < 20; ++i) {
        const Letter letter = letters[dice().below(static_cast<int>(letters.size()))];
        text += fmt::format("<size={}>{}</size>", dice().between(8, 20),
                            signs.substr(letter.from, letter.to - letter.from));
    }
    return text;
}

}  // namespace

class RealSelect::Question {
   public:
    Question(RealSelect& owner, const Answers& answers) : box(owner) {
        owner.chosen = -1;
        for (int i = 0; i < std::ssize(owner.Img_TalkBox); ++i) {
            const bool used = i < std::ssize(answers);
            owner.Img_TalkBox[i]->object().setShown(used);
            owner.Img_TalkBox[i]->setColour("Transparent_White200");
            owner.Arrow[i]->show();
            if (used) owner.write(i, answers[i], usual);
        }
        hub().CString_->repeat();
        owner.object().show();
    }
    ~Question() {
        if (!box) return;
        box->object().hide();
        hub().CString_->object().hide();
    }

   private:
    Ref<RealSelect> box;
    TapBlock block;
};

void RealSelect::bind(Binder& b) {
    for (int i = 0; i < std::ssize(Img_TalkBox); ++i) {
        b(fmt::format("Img_TalkBox{}", i), Img_TalkBox[i], [this, i] { Btn_0(i); });
        b(fmt::format("ContentText{}", i), ContentText[i]);
        b(fmt::format("Arrow{}", i), Arrow[i]);
    }
}

void RealSelect::Btn_0(int answer) {
    if (chosen != -1) return;
    chosen = answer;
    sfx(Sfx::Ping);
    for (int i = 0; i < std::ssize(Arrow); ++i) Arrow[i]->setShown(i == answer);
}

Until RealSelect::answered() {
    return until([this] { return chosen != -1; });
}

void RealSelect::write(int answer, std::string text, float size) {
    ContentText[answer]->set(std::move(text));
    ContentText[answer]->setSize(size);
}

RoutineOf<int> RealSelect::ask(Answers answers) {
    const Question question(*this, answers);
    co_await answered();
    co_await seconds(0.5);
    co_return chosen;
}

RoutineOf<bool> RealSelect::askOnDate(Answers answers, int right) {
    const Question question(*this, answers);
    for (int i = 0; i < std::ssize(answers); ++i)
        Img_TalkBox[i]->setColour(i == right ? "Transparent_rGreen" : "Transparent_red");
    co_await answered();
    ContentText[chosen]->setSize(large);
    co_await seconds(2);
    const bool liked = chosen == right;
    liked ? toast(T::S(847)) : refuse(T::S(848));  // “Just the right answer!” “Oh dear. Wrong answer.”
    co_await seconds(3);
    co_return liked;
}

Routine RealSelect::askInVain(Answers answers) {
    const Question question(*this, answers);
    co_await answered();
    write(chosen, T::S(204), usual);  // “One more time”
    co_await seconds(1);
    for (int i = 0; i < std::ssize(answers); ++i)
        if (i != chosen) co_await garble(i);
    co_await seconds(0.5);
    for (int i = 0; i < std::ssize(answers); ++i) {
        write(i, T::S(204), huge);  // “One more time”
        sfx(Sfx::Ping);
        co_await seconds(0.5);
    }
    co_await seconds(0.5);
}

Routine RealSelect::garble(int answer) {
    for (int i = 0; i < 10; ++i) {
        write(answer, nonsense(), usual);
        co_await seconds(0.1);
    }
    sfx(Sfx::Ping);
    write(answer, T::S(204), usual);  // “One more time”
}
