/*
 * Fills a small card with the icon, title and points of one subject. A table ties the subject's
 * number to its score field, word and icon, so the order of the rows is the numbering that callers
 * use.
 */
#include "university/ObjScore.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/floor/Things.h"

namespace {

struct Row {
    float GradeData::* score;
    int word, icon;
};
constexpr std::array<Row, 5> rows{{
    {&GradeData::Score_H, 49, Icon::Humanities},
    {&GradeData::Score_E, 50, Icon::Science},
    {&GradeData::Score_A, 51, Icon::ArtsAndSports},
    {&GradeData::Score_L, 52, Icon::LiberalArts},
    {&GradeData::Score_Free, 247, Icon::Clover},
}};

}  // namespace

void ObjScore::bind(Binder& b) {
    b("icon", icon);
    b("title", title);
    b("score", score);
}

void ObjScore::ObjScoreSetting(int subject) {
    // A number outside 0 to 4 throws here, before the card is changed.
    const Row& row = rows.at(subject);
    _myScore = saved().GradeData.*row.score;
    icon->show("IconSprite", row.icon);
    title->set(T::W(row.word));
    score->set(format("{0:n0} {1}", _myScore, T::W(125)));
}
