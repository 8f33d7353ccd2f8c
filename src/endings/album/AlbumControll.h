#pragma once

#include "engine/scene/Component.h"

struct AlbumPhoto;

// The phone's album: achievements, endings and the memories of love, of all runs.
class AlbumControll : public Component {
   public:
    enum Tab { Cards, Endings, Love };
    void BtnSetting(int tab);

    void bind(Binder& b) override;
    void shown() override { BtnSetting(Cards); }

   private:
    void turnTo(int tab, const Object& page);
    void fillGrid(std::size_t collected, std::size_t all, AlbumPhoto (*photo)(int));

    std::vector<Ref<class Box>> BtnUI;
    Ref<Object> Grid, LovePage, Groups, Btn_Groups, GroupsDot;
    Ref<class List> Trs_OTL;
    Ref<class Text> text_getnum;
    Ref<class Level> Bar;
};
