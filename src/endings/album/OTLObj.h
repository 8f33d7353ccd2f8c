#pragma once

#include <string>

#include "engine/scene/Component.h"

// What the album tells of a picture, before and after it is earned
struct AlbumPhoto {
    const char* family;
    int number;
    bool earned;
    std::string title = "???", words = "???";
};
AlbumPhoto cardPhoto(int card);
AlbumPhoto endingPhoto(int ending);
AlbumPhoto memoryPhoto(int memory, bool earned);

// One picture in the album, or its empty place.
class OTLObj : public Component {
   public:
    void OTLFirstSetting(const AlbumPhoto& photo);

    void bind(Binder& b) override;

   private:
    Ref<class Image> _photo;
    Ref<Object> Missing;
    Ref<class Text> text_txt, text_Ex;
};
