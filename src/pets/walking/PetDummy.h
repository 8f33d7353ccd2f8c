#pragma once

#include "figures/PetFigure.h"

// A pet that isn't the player's. It stays where it is put, unless its place says otherwise:
//     <figure component="PetDummy" kind="12" idle="1" x="3" y="2"/>     of this species, in this pose
//     <figure component="PetDummy" kind="9" strolls=""/>                walks about
//     <figure component="PetDummy" kind="21" stray=""/>                 the same, and can be met and fed
class PetDummy : public PetFigure {
   public:
    void PetFirstSetting(int species);
    void FirstOneMovintSetting(int x, int y);  // one walk to that cell, for scenes

    int QpetUID = 0;     // which stray it is
    bool isEat = false;  // it takes no other treat meanwhile
    void GoEatMotion(int treat);

    void configure(const Element& element) override;
    void created() override;
    void shown() override;
    void hidden() override;
    void contactBegan(Collider& other) override;
    void contactEnded(Collider& other) override;

   private:
    enum class Role { OnShow, Strolls, Stray };

    void FirstMovintSetting();
    void StopMotion();
    Routine stroll(double rest);
    Routine MovePath_oneMove(Cell target);
    Routine EatMotion(int treat);
    void fetchPlayer();
    void enjoyCompany();
    void greet();
    void letPlayerGo();

    Role role = Role::OnShow;
    int kind = 0;
    PetIdle idle = PetIdle::Stands;
    std::optional<Cell> haunt;  // around which it walks
};
