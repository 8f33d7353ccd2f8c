#pragma once

#include <string>
#include <vector>

#include "engine/scene/Component.h"
#include "home/Costumes.h"

// Plays back tries to enhance a piece, one by one, and sums them up. It decides nothing and changes nothing. Nobody
// opens it yet: the windows that enhance show their own tries.
class WindowEnhance : public Component {
   public:
    // Which tries succeeded, and the rank before the first
    void CheckEnhance(std::vector<bool> tries, int startRank, CostumeKind kind, int uid);

    void bind(Binder& b) override;

   private:
    Routine playBack(std::vector<bool> tries);
    void Enhance_Resulte();
    void Btn_Buff_Speed();
    void showRank(int rank);
    void rest();

    Routine EnhanceFill();
    Routine flash(Ref<Object> effect, double length);
    Routine Panel_Big();
    Routine Panel_Shake();
    Routine Panel_Fanfare();

    std::string mark;  // the heart before the numbers
    int MaxCount = 0, SucCount = 0, StartRank_result = 0;
    float shaken = 0;  // how far the panel is off its place

    Ref<class Image> Enhance_CosAcc;
    Ref<class Text> Text_SucFail, Text_Content, Text_FakeRank;
    Ref<class Level> Bar_Fill;
    Ref<Object> Img_Smoke, Img_Success, Img_Fanfare, Btn_Exit, Btn_Speed, Panel_List;
};
