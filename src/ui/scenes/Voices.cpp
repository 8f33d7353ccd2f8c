#include "ui/scenes/Voices.h"

#include "data/texts/T.h"
#include "hub/ControllCenter.h"
#include "ui/scenes/CStringAni.h"

std::string nameOf(Voice voice) { return T::W(static_cast<int>(voice)); }

Routine callOut(std::string speaker, Line line) {
    constexpr double secondsPerLetter = 0.05;
    return hub().CString_->Cor_JustTextSetting2(std::move(speaker), std::move(line.words), secondsPerLetter);
}
