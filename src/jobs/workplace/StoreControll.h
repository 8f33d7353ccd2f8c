#pragma once

#include "engine/scene/Object.h"
#include "figures/Role.h"

class DummyControll;
class EmtyNPC;
class Sprite;

// A workplace with its colleague and its customers. It lives for one shift; who stands where is in the place's file.
class StoreControll : public Component {
   public:
    explicit StoreControll(int job) : Num_NowAlba(job) {}

    const int Num_NowAlba;
    std::vector<Ref<DummyControll>> DummyNPC;  // customers
    Ref<EmtyNPC> WithNPC, SPNPC;               // the colleague, and whoever is being served: not every place has them

    void AlbaFirstSetting();    // before the doors open
    void AlbaStartResetting();  // a new hour, with new customers
    void sendCustomersHome();

    // An hour, acted out in beats of so many seconds (Motions.cpp)
    Routine SucMotion(double beat);
    Routine FailMotion(double beat);

    // Things that work moves. Those that a place lacks are passed over.
    void showItems(std::initializer_list<int> numbers, bool shown = true);
    void hideItems(std::initializer_list<int> numbers) { showItems(numbers, false); }
    void showItem(int number, std::string_view picture);
    std::string anyGoods() const;  // the picture of something that is on sale

    void nextInLine();  // a new special customer
    Vec2 spot(std::string_view name, int number = 0) const;

    void created() override;

   private:
    std::vector<Ref<Sprite>> Item, NPCGetItem;
    std::vector<Ref<Object>> DummyItem;  // what stands about while there are customers
};
