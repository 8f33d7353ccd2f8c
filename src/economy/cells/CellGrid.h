#pragma once

#include <functional>

#include "economy/cells/Cells.h"
#include "engine/scene/Component.h"

// A scrolling list of cells, which knows what is picked. Its cells are called Cell_0, Cell_1 and so on.
//     <grid id="Foods" use="economy/goods" grow=""/>
//     foods->show(std::ssize(bag), [&](int i) { return foodCell(bag[i]); });
//     foods->onTap = [this](int i) { describe(bag[i]); };
class CellGrid : public Component {
   public:
    enum class Picks { None, One, Many };
    Picks picks = Picks::One;

    std::function<bool(int index)> mayPick;  // asked first; it tells why not
    std::function<void(int index)> onTap;    // after the pick has changed

    using Looks = std::function<CellLook(int index)>;
    void show(std::ptrdiff_t count, Looks looks);  // from the top, with nothing picked
    void show(std::vector<CellLook> looks);
    void update(std::ptrdiff_t count);  // things have come, gone or changed: it stays where it is, and so do picks
    void toTop();

    void pick(int index);  // as a tap would, without a sound and without asking
    void unpickAll();
    const std::vector<int>& picked() const { return chosen; }  // in the order of the taps

    Object* cell(int index) const;  // none when it is out of view

   private:
    void fill(Object& cell, int index);
    void tapped(int index);
    void showPicks();

    Looks looks;
    int count = 0;
    std::vector<int> chosen;
};
