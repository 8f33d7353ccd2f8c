#pragma once

#include <chrono>

#include "engine/scene/Component.h"

class NoticeCard;
struct BoardGift;

// The notice board: gifts, the month's coupon, the news, and the ways to reach us.
class Realnotice : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;
    void lateTick() override;

   private:
    void pinCards();
    NoticeCard& pin(const char* id);  // below all others
    void pinGift(const BoardGift& gift);
    void pinCoupon();
    void pinReport();
    void showLinks();
    Routine readNews();

    Ref<class ScrollView> list;
    Ref<Object> contact, btn_cafe, btn_X, Btn_OpenTalk, mail;
    std::chrono::year_month_day pinnedOn{};
    bool newsAsked = false;
};
