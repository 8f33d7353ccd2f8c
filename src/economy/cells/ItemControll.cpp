/*
 * Draws one CellLook in a cell and runs through its frames. ItemSetting sets the parts anew and
 * hides what the look lacks, so a cell can be filled again with other goods. It leaves the
 * movement to animate, which shown calls too, so a cell filled while hidden starts to turn once it
 * appears.
 */
#include "economy/cells/ItemControll.h"

#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "engine/world/Tappable.h"
#include "figures/drawings/PeoplePictures.h"
#include "ui/portraits/ImgIcon.h"

namespace {

// Plain has no entry, so it takes all four off.
constexpr std::pair<CellLook::State, const char*> stateLooks[]{
    {CellLook::Owned, "owned"}, {CellLook::Rare, "rare"}, {CellLook::Resting, "resting"}, {CellLook::Locked, "locked"}};

void showIcon(ImgIcon& place, std::optional<int> icon) {
    place.object().setShown(icon.has_value());
    if (icon) place.iconSetting(*icon);
}

}  // namespace

void ItemControll::bind(Binder& b) {
    b("ImgItem", ImgItem);
    b("ImgAcc", ImgAcc);
    b("Text_Number", Text_Number);
    b("Mark", mark);
    b("Crown", crown);
}

void ItemControll::ItemSetting(const CellLook& look) {
    frames.clear();
    if (look.pet) frames.push_back(petPicture(*look.pet));
    for (const auto& [family, number] : look.frames) frames.push_back(pictures().get(family, number));
    pace = look.pace;
    ImgItem->object().setShown(!frames.empty());
    animate();

    ImgAcc->object().setShown(look.accessory > 0);
    if (look.accessory > 0) ImgAcc->show(costumes(CostumeKind::PetAccessory).front, look.accessory);
    Text_Number->set(look.caption);
    Text_Number->object().setShown(!look.caption.empty());
    showIcon(*mark, look.mark);
    showIcon(*crown, look.crown ? std::optional(Icon::Crown) : std::nullopt);

    Box& box = object().get<Box>();
    for (const auto& [state, name] : stateLooks) box.wear(name, look.state == state);
    box.wear("pet", look.pet.has_value());
    // Pets and the five frames of a bird count as lively, the front and back of a costume don't.
    box.wear("lively", look.pet || frames.size() > 2);
    box.wear("bare", look.caption.empty());
    setChosen(false);
}

void ItemControll::setChosen(bool chosen) { object().get<Box>().wear("chosen", chosen); }

void ItemControll::onTap(std::function<void()> tapped) { object().get<Tappable>().onTap = std::move(tapped); }

void ItemControll::animate() {
    // The old round has to end first, or it would go on over the new frames beside the new one.
    turning.stop();
    if (!frames.empty()) ImgItem->show(frames.front());
    if (frames.size() > 1 && object().shown()) turning = start(turn());
}

Routine ItemControll::turn() {
    // Starts at 1, since animate has shown frame 0 already; two frames give 1, 0, 1 and so on.
    // animate starts this with two frames or more, so the remainder has no 0 to divide by.
    for (std::size_t frame = 1;; ++frame) {
        co_await realSeconds(pace);
        ImgItem->show(frames[frame % frames.size()]);
    }
}
