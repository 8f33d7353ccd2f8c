#pragma once

#include <string>
#include <vector>

#include "engine/scene/Object.h"

// A book on the phone, eight things to a page. What the player hasn't met yet is a shadow; what is new brings gems,
// once.
class CollectionBook : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   protected:
    enum State { Unknown, New, Claimed };
    struct Entry {
        const char* family;  // of its picture
        std::string remark, name;
        int gems;
    };

    virtual std::vector<int> order() const = 0;
    virtual std::vector<int>& states() const = 0;  // by number; they are part of the saved recipes
    virtual Entry entry(int uid) const = 0;

   private:
    void turnTo(int page);
    void LockCheck(Object& cell, int uid);
    void GetGem(Object& cell, int uid);

    int currentPage = 0;
    std::vector<Ref<Object>> cells;
    Ref<class Button> Btn_Back, Btn_Front;
    Ref<class Text> text_GetNum, text_page;
};
