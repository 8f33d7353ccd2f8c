#pragma once

#include "engine/scene/Object.h"
#include "life/skillup/SkillUpDraws.h"

// Skill-Up: hearts for a draw of study points or money, and the ways out of the house.
class SpecUpControll : public Component {
   public:
    void _Exit();
    void Btn_GoClub(int kind);  // 0 the alchemy club, 1 the mystery club
    static void GetHeart();     // the free one

    void bind(Binder& b) override;
    void shown() override;
    void tick() override;

   private:
    void bindOutings(Binder& b);
    void SpecUpFirstSetting();
    void showOutings(bool on);
    void HeartSetting();
    void Btn_SpecUp(Draw draw);
    void Ad_HeartGet();
    void Btn_QuickSpecupSetting();
    void leave(const std::function<void()>& go);

    Ref<Object> Menu, Hearts, Outings, Quick, Btn_ClubBack;
    Ref<class SkillUpDraw> drawing;
    Ref<class isMeState> _me;
    std::vector<Ref<class Box>> icon_heart;
    Ref<class Text> text_sec;
    Ref<class Switch> icon_QuickSpecup;
    double heartsShownAt = 0;
};
