// The four questions of a new installation. The opening and the prologue lead the way by themselves.
#include "life/Life.h"

namespace {

void chooseEnglish(Life& life, Object& next) {
    life.tapIfThere("Img_text_SelectLang1");
    life.tap(next);
}

void giveName(Life& life, Object& ok) {
    life.take({"type", life.dice.oneOf({"Ann", "Bo", "Maximilian", "민들레"})});
    life.tap(ok);
}

void chooseLook(Life& life, Object& ok) {
    life.tapAny("Img_Look*");
    life.tap(ok);
}

const Reaction reactions[]{
    {"NextSet_Lang", chooseEnglish},
    {"Btn_SetName_OK", giveName},
    {"Btn_LookOk", chooseLook},
    {"Btn_cocNo", [](Life& life, Object&) { return life.tapAny("Btn_coc*"); }},
};

}  // namespace
