#include "endings/album/OTLObj.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/TextSetting.h"
#include "endings/EndingRules.h"
#include "endings/Memories.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

AlbumPhoto cardPhoto(int card) {
    AlbumPhoto photo{"OTL", card, contains(saved().Albumdata.OTL, card)};
    photo.words = TextSetting::Txt_OTL_Lang2.at(card);
    if (photo.earned) photo.title = TextSetting::Txt_OTL_Lang.at(card);
    return photo;
}

// The endings of the jobs make no secret of their names.
AlbumPhoto endingPhoto(int ending) {
    constexpr int firstOfJobs = 13, lastOfJobs = 22;
    AlbumPhoto photo{"Ending", ending, reachedEnding(ending)};
    photo.words = TextSetting::Txt_Ending_EX.at(ending);
    if (photo.earned || (ending >= firstOfJobs && ending <= lastOfJobs))
        photo.title = TextSetting::Txt_Ending_Name.at(ending);
    return photo;
}

AlbumPhoto memoryPhoto(int memory, bool earned) {
    if (!earned) return {"MSG", memory, false};
    return {"MSG", memory, true, TextSetting::Txt_Love_Lang.at(memory), memoryText(memory)};
}

void OTLObj::bind(Binder& b) {
    b("_photo", _photo);
    b("Missing", Missing);
    b("text_txt", text_txt);
    b("text_Ex", text_Ex);
}

void OTLObj::OTLFirstSetting(const AlbumPhoto& photo) {
    object().get<Box>().wear("missing", !photo.earned);
    Missing->setShown(!photo.earned);
    _photo->object().setShown(photo.earned);
    if (photo.earned) _photo->show(photo.family, photo.number);
    text_txt->set(photo.title);
    text_Ex->set(photo.words);
}
