#pragma once

#include <cstdint>

#include "engine/scene/Component.h"

// The stock game on the phone: an order, a chart that runs by itself, and the difference is the player's. Hugo's link
// leads here once in a run, the Stock Club every month.
class Event_Stock : public Component {
   public:
    enum { FromLink = 0, WithTheBill = 1 };
    void StockFirstSetting(int kind);

    static std::int64_t sharePrice(float chartHeight);

    void bind(Binder& b) override;
    void tick() override;
    void hidden() override;

   private:
    int mostShares() const;
    void order(int shares);
    void Btn_Plus();
    void Btn_Max();
    void Btn_ok();
    Routine runChart();
    void showPrice(std::int64_t price);
    void settle(std::int64_t profit);

    int Kind = FromLink, NowEX = 1;
    Ref<Object> orderScreen, chartScreen, TesStock;
    Ref<class Image> _head;
    Ref<class Text> talk, text_selectitemprice, text_updownprice, text_EX, text_NowPirce, text_NowPirce2;
};
