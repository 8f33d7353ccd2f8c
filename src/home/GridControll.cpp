#include "home/GridControll.h"

#include "engine/drawing/Graphic.h"
#include "engine/scene/Templates.h"
#include "engine/scene/Tween.h"
#include "engine/world/Collider.h"
#include "engine/world/Tappable.h"
#include "home/FurnitureTalk.h"
#include "home/UseCheck.h"
#include "home/furniture/PetBowl.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "life/activities/GoingToFurniture.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"

void GridControll::configure(const Element& element) {
    Kind = static_cast<int>(element.number("kind"));
    if (!element.has("tap")) return;
    object().add<Collider>().touchable = false;
    object().add<Tappable>().onTap = [this] { tapped(); };
}

void GridControll::created() {
    for (auto& child : object().children())
        if (child->tag == "Spot") seats.emplace_back(*child);
    UseList.resize(seats.size());
}

Cell GridControll::seat(int place) const { return Cell::at(seats.at(place)->worldPosition()); }

bool GridControll::isSeat(Cell cell) const {
    return std::ranges::any_of(seats, [cell](auto& one) { return Cell::at(one->worldPosition()) == cell; });
}

bool GridControll::full() const {
    return std::ranges::all_of(UseList, [](auto& place) { return static_cast<bool>(place); });
}

bool GridControll::seatsPlayer() const {
    return std::ranges::any_of(UseList, [](auto& user) { return user && user->Kind == UseCheck::Player; });
}

bool GridControll::CanStartTalk() const {
    return UseList.size() == 2 && full() && !talk.running() && !GameManager::GM_->UseFur;
}

void GridControll::FurTalkSetting() {
    if (UseList.size() != 2 || !full()) return;
    object().stopRoutines();
    talk = start(Cor_withTalk(*this));
}

void GridControll::SprtieSetting() {
    if (Kind == petBowl) return;
    const int rank = furnitureRank(Kind);
    for (auto& child : object().children())
        if (auto* picture = child->component<Graphic>())
            for (auto family : {"Fur/", "SUM/"}) picture->renumber(family, rank);
}

void GridControll::tapped() {
    isPlayerState& player = *hub().Player_isMe;
    if (isScaling || player.MyMode == isPlayerState::Locked) return;
    ScaleImage();
    sfx(Sfx::Click);
    player.WeaponModeFalse();
    if (Kind == petBowl) offerPetFood();
    else goToFurniture(*this);
}

// Only the pictures give way: walls and seats stay where walkers look for them.
void GridControll::ScaleImage() {
    constexpr float scaleFactor = 0.9f;
    constexpr double duration = 0.1;
    const auto resize = [this, size = std::make_shared<float>(1)](float next) {
        const float by = next / std::exchange(*size, next);
        for (auto& child : object().children()) {
            if (!child->component<Graphic>()) continue;
            child->setScale(child->scale() * by);
            child->setPosition(child->position() * by);
        }
    };
    isScaling = true;
    tween(object())
        .number(1, scaleFactor, duration, resize)
        .then()
        .wait(duration)
        .then()
        .number(scaleFactor, 1, duration, resize)
        .whenOver([piece = Ref(*this), resize] {
            if (!piece) return;
            resize(1);
            piece->isScaling = false;
        });
}
