#include "ui/scenes/CStringAni.h"

#include "data/save/DataManager.h"
#include "data/texts/Signs.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/text/TextLayout.h"
#include "engine/ui/Box.h"
#include "engine/ui/Text.h"
#include "engine/ui/ToRead.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "hub/hud/Popups.h"
#include "tutorials/lessons/ScreenGuides.h"
#include "ui/scenes/ScreenFade.h"
#include "ui/scenes/Stage.h"

namespace {

// A letter of Korean is a whole syllable.
double secondsPerLetter() { return TextSetting::Langint == Language::Korean ? 0.01 : 0.005; }

// In the texts, # stands for a comma.
std::string spoken(std::string line) {
    std::ranges::replace(line, '#', ',');
    return fill(line, {{"name", asName(saved().Characterdata.Me_Name)}});
}

}  // namespace

void CStringAni::bind(Binder& b) {
    b("BtnTalkPanel", BtnTalkPanel, &CStringAni::Btn_NextText);
    BtnTalkPanel->object().add<ToRead>();
    b("Btn_Skip", Btn_Skip, &CStringAni::Btn_ClickSkip);
    b("ObjTalkBox_Talk", boxes[Talk]);
    b("ObjTalkBox_Tuto", boxes[Tuto]);
    b("ObjTalkBox_alba", boxes[Alba]);
    b("Text_Talkbox", texts[Talk]);
    b("Text_Talkbox_tuto", texts[Tuto]);
    b("Text_Talkbox_alba", texts[Alba]);
    b("Text_Name", Text_Name);
    b("Img_TutoBtn", Img_TutoBtn);
}

CStringAni::Raised::Raised(bool raised, const char* name) : box(hub().CString_->boxes[Talk]->get<Box>()), look(name) {
    box->wear(look, raised);
}

CStringAni::Raised::~Raised() {
    if (box) box->wear(look, false);
}

void CStringAni::open(Frame next) {
    for (Running* old : {&talk, &typing, &muttering}) old->stop();
    frame = next;
    over = false;
    for (int i = Talk; i <= Alba; ++i) boxes[i]->setShown(i == frame);
    BtnTalkPanel->set("taps", frame == Alba ? "no" : "yes");
    BtnTalkPanel->setColour(frame == Tuto ? "Transparent_White" : "Transparent_Black");
    Btn_Skip->setShown(frame == Talk && onSkip);
    object().show();
    hub().popups->liftOver(frame != Alba);
    hub().popups->clearFoot(false);
}

void CStringAni::hidden() {
    hub().popups->liftOver(false);
    hub().popups->clearFoot(false);
}

Running CStringAni::CstringTextSetting_realE(Lines lines, std::string speaker, int code) {
    open(Talk);
    Text_Name->set(std::move(speaker));
    return talk = start(tell(std::move(lines), code));
}

Running CStringAni::CstringTextSetting_Tuto(Lines lines, int code) {
    open(Tuto);
    return talk = start(tell(std::move(lines), code));
}

// What follows begins on the stage: nothing that runs here outlasts the talk.
Routine CStringAni::tell(Lines lines, int code) {
    for (int line = 0; line < std::ssize(lines); ++line) {
        if (line > 0) sfx(Sfx::Click);
        if (frame == Tuto) showHint(*Img_TutoBtn, code, line);
        hub().Panel_Black->uncover();
        said = spoken(lines[line]);
        texts[frame]->set(said + "\u00A0▼");
        typing = start(type(secondsPerLetter(), 10));
        read = false;
        co_await until([this] { return read; });
    }
    sfx(Sfx::Click);
    object().stopRoutines();
    over = true;
    stage().follow(code);
}

// Who speaks next does so in the same box, and whoever taps on through it is heard.
void CStringAni::lateTick() {
    if (over) object().hide();
}

// The pause after the last letter keeps a tap that comes a moment too late from skipping the line, and a short line
// stays for the second click of whoever clicks twice on everything.
Routine CStringAni::type(double pace, int pause) {
    constexpr double atLeast = 0.35;
    const double begin = scene().clock.game();
    co_await texts[frame]->typeOut(1 / pace);
    co_await seconds(std::max(pace * pause, begin + atLeast - scene().clock.game()));
}

void CStringAni::Btn_NextText() {
    if (!talking()) return;
    read = !typing.running();
    typing.stop();
    texts[frame]->showAll();
}

void CStringAni::Btn_ClickSkip() {
    sfx(Sfx::Click);
    const auto skip = onSkip;
    skip();
}

// A single line would stand there for ever, and keep all taps off.
void CStringAni::sceneEnded() {
    onSkip = nullptr;
    said.clear();
    if (frame == Talk && !talking()) object().hide();
}

void CStringAni::repeat() {
    if (said.empty()) return;
    open(Talk);
    texts[Talk]->set(said);
}

Routine CStringAni::Cor_JustTextSetting2(std::string speaker, std::string line, double pace) {
    open(Talk);
    Text_Name->set(std::move(speaker));
    said = std::move(line);
    texts[Talk]->set(said);
    typing = start(type(pace, 1));
    co_await typing;
}

void CStringAni::StartAlbaTextCoroutine(std::string line, Remark kind) {
    open(Alba);
    texts[Alba]->setColour(kind == Remark::Upset ? "Red" : "Black");
    texts[Alba]->set(line);
    if (kind != Remark::Still) muttering = start(mutter(std::move(line), kind == Remark::Upset ? '!' : '.'));
}

Routine CStringAni::mutter(std::string line, char sign) {
    for (int signs = 0;; signs = (signs + 1) % 4) {
        texts[Alba]->set(withSigns(line, std::string(signs, sign)));
        co_await seconds(0.3);
    }
}
