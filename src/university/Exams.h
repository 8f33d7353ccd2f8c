#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The exam at the end of a semester.
class Exams : public Component {
   public:
    void ExamFinish() { NOT_BUILT(); }  // when the report card is put away
};
