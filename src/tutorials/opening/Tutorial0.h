#pragma once

#include <vector>

#include "engine/scene/Object.h"

// The first start: language, name, look, and whether a puppy may stand in for the cockroach. Each answer is saved when
// it is given; whoever leaves before the end begins anew.
class Tutorial0 : public Component {
   public:
    void bind(Binder& b) override;
    void firstFrame() override;
    void destroyed() override;

   private:
    void NextSet_Lang();
    void Btn_SetName_OK();
    void SetLook();
    void select(int look);
    void Btn_LookOk();
    void FinishTuto0(bool puppy);
    void turnTo(int page);

    Ref<Object> meadow;                                         // behind the pages
    std::vector<Ref<Object>> Obj_Step;                          // the pages
    std::vector<Ref<class Box>> Img_text_SelectLang, Img_Look;  // 0 the boy, 1 the girl
    Ref<class TextField> text_Input_LN;
    Ref<class Text> text_coc;
    int lang = 0;
    int HairNum = 0;  // the look is a matter of hair
};
