/*
 * Runs the window that trades chosen pets for a star. Enhance_FirstSetting has to come first, as
 * it sets the code by which pet() finds the record and fills candidates, into which the grid's
 * picks are indices. Btn_UI0_Ok only asks for a confirmation; GoEnhance then makes the change at
 * once, and celebrate plays it out afterwards. Whatever the celebration shows is therefore read
 * from a record that already has its new star.
 */
#include "pets/raising/PetEnhance.h"

#include "data/records/PetData.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "economy/cells/CellGrid.h"
#include "economy/cells/ItemControll.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Text.h"
#include "home/HomePets.h"
#include "home/bag/NewCosInven.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Windows.h"
#include "life/Buffs.h"
#include "pets/OwnPets.h"
#include "pets/PetPlace.h"
#include "pets/raising/Enhancement.h"
#include "ui/dialogs/TrsBG.h"

namespace {

constexpr int fiveStarCard = 12;
constexpr double beat = 0.3;
enum Page { Choice, Result };

}  // namespace

void PetEnhance::bind(Binder& b) {
    b("_UI", _UI);
    b("Result", results);
    b("eatBG", eatBG);
    b("_myPet", _myPet);
    b("_myEnhancePet", _myEnhancePet);
    b("_List_eatPet", _List_eatPet);
    b("text_Name", text_Name);
    b("text_Needed", text_Needed);
    b("text_Now", text_Now);
    b("text_Next", text_Next);
    b("Obj_Empty", Obj_Empty);
    b("LockPanel", LockPanel);
    b("btn_exit", &PetEnhance::Btn_exit);
    b("btn_OK", btn_OK, &PetEnhance::Btn_exit);
    b("btn_OK2", &PetEnhance::Btn_UI0_Ok);
    _List_eatPet->picks = CellGrid::Picks::Many;
    _List_eatPet->onTap = [this](int) { SelectPet_Check(); };
    // An index that is already picked passes even at the limit, so its cell still answers a tap. A
    // pet with two stars allows three picks, and a fourth is turned down.
    _List_eatPet->mayPick = [this](int index) {
        const auto& picked = _List_eatPet->picked();
        return contains(picked, index) || std::ssize(picked) < petsForNextStar(pet());
    };
}

// Looks the record up by its code at each call and throws when there is none, so callers need no
// null check.
PetData& PetEnhance::pet() const {
    if (PetData* record = PetList::PetDataDic.find(code)) return *record;
    throw std::runtime_error("the pet to be enhanced is gone");
}

std::vector<std::string> PetEnhance::chosen() const {
    std::vector<std::string> codes;
    for (int index : _List_eatPet->picked()) codes.push_back(candidates.at(index));
    return codes;
}

void PetEnhance::Enhance_FirstSetting() {
    code = hub().inventory->NowGetNum_pet;
    _enhancementApplied = false;
    OpenWindow::hold(object(), BackKey::PetEnhancement);
    // A celebration leaves this page shrunk to nothing, so its size is restored before it is
    // shown.
    _UI[Choice]->setScale(1);
    _UI[Choice]->show();
    _UI[Result]->hide();
    LockPanel->hide();

    const PetData& own = pet();
    _myPet->ItemSetting(petOnShow(own));
    text_Name->setPlain(own.Name);
    text_Now->set(Buffs::BuffText(own.Num, own.Rank, Buffs::Rank));
    text_Next->set(Buffs::BuffText(own.Num, own.Rank + 1, Buffs::Rank));
    // “Choose {num} pets with ★{star}. Favourites and busy ones aren't listed.”
    text_Needed->set(fill(T::S(108), {{"num", petsForNextStar(own)}, {"star", own.Rank}}));
    // Shows as many places as pets are needed: two for a pet with one star.
    for (int place = 0; const auto& one : eatBG) one->object().setShown(place++ < petsForNextStar(own));

    // The cells are built in this order, and chosen() reads picked indices back through the same
    // list. Sorting or filtering one without the other would give away the wrong pets.
    candidates = whoCanBeGivenFor(own);
    std::vector<CellLook> cells;
    for (const std::string& other : candidates) cells.push_back(petByName(PetList::PetDataDic[other]));
    Obj_Empty->setShown(cells.empty());
    _List_eatPet->object().setShown(!cells.empty());
    _List_eatPet->show(std::move(cells));
    SelectPet_Check();
}

void PetEnhance::SelectPet_Check() {
    const std::vector<std::string> codes = chosen();
    for (std::size_t i = 0; i < eatBG.size(); ++i)
        eatBG[i]->show(i < codes.size() ? PetList::PetDataDic.find(codes[i]) : nullptr);
}

void PetEnhance::Btn_UI0_Ok() {
    if (std::ssize(chosen()) < petsForNextStar(pet())) return tell(T::S(223));  // “Please choose first.”
    // “The chosen pets will say goodbye.” “Enhance {name}?”
    notice(Notice::EnhancePet, fill(T::S(218) + "\n" + T::S(219), {{"name", asName(pet().Name)}}));
}

void PetEnhance::GoEnhance() {
    const std::vector<std::string> given = chosen();
    // The rules are tested again on the current records; if they fail, nothing has changed and the
    // window stays as it was.
    if (!EnhancePetSetting(pet(), given)) return;
    _enhancementApplied = true;
    hub().pets->PlayerPetSetting();
    // Asked after the rank went up, so it is true only for a pet that has just reached the top
    // while the card is still unearned.
    const bool firstOfItsKind = pet().Rank == mostStars && !earned(fiveStarCard);
    if (firstOfItsKind) award(fiveStarCard);
    // Btn_exit does nothing while this is shown, which keeps the window open until celebrate hides
    // it again.
    LockPanel->show();
    start(celebrate(static_cast<int>(given.size()), firstOfItsKind));
}

void PetEnhance::flyToPet(Object& figure) {
    // The flight runs in world space, but the way back needs the position within the parent, so
    // both are read before the figure moves.
    const Vec2 place = figure.position();
    const Vec2 from = figure.worldPosition(), to = _myPet->object().worldPosition();
    tween(figure)
        .number(0, 1, beat, [&figure, from, to](float part) { figure.setWorldPosition(from + (to - from) * part); })
        .then()
        .opacity(0, beat)
        .inRealTime()
        .whenOver([figure = Ref(figure), place] {
            // The figure may be gone when the tween ends. Otherwise it is hidden, put back and
            // made opaque, ready for the next time.
            if (!figure) return;
            figure->hide();
            figure->setPosition(place);
            figure->get<Box>().opacity = 1;
        });
}

Routine PetEnhance::celebrate(int given, bool withCard) {
    for (int place = 0; place < given; ++place) {
        flyToPet(*eatBG[place]->figure);
        // One figure takes two beats, 0.3 seconds to fly and 0.3 to fade. The next starts after
        // one, so the flights overlap and the sound falls on the arrival.
        co_await realSeconds(beat);
        sfx(Sfx::Pop);
    }
    co_await realSeconds(0.2);
    co_await tween(*_UI[Choice]).scale(0, beat).inRealTime();

    showResult();
    if (withCard) showCards();
    else hub().Fanfare->show();
    co_await tween(*_UI[Result]).scale(1, beat, Ease::outBack).inRealTime();
    music(Music::Closing);
    for (const Ref<Object>& line : results) {
        sfx(Sfx::Ping);
        line->get<Box>().opacity = 1;
        co_await realSeconds(beat);
    }
    sfx(Sfx::Fanfare);
    // Lines and rest together last two seconds: two lines take 0.6, which leaves 1.4.
    co_await realSeconds(2 - beat * static_cast<double>(results.size()));
    music(Music::Home);
    LockPanel->hide();
    tween(*btn_OK).opacity(1, 0.1).inRealTime();
}

// All of it takes its room at once, and is seen piece by piece.
void PetEnhance::showResult() {
    const PetData& own = pet();
    _myEnhancePet->ItemSetting(petOnShow(own));
    // The record already has the new rank, so the old one is a star less.
    results.front()->get<Text>().set(Buffs::BuffText(own.Num, own.Rank - 1, Buffs::Stars));
    results.back()->get<Text>().set(Buffs::BuffText(own.Num, own.Rank, Buffs::Stars));
    for (const Ref<Object>& line : results) line->get<Box>().opacity = 0;
    btn_OK->get<Box>().opacity = 0;
    _UI[Choice]->hide();
    _UI[Result]->setScale(0);
    _UI[Result]->show();
}

void PetEnhance::Btn_exit() {
    if (LockPanel->shown()) return;
    closePopup();
    if (_enhancementApplied) hub().inventory->showPet(code);
}

void PetEnhance::hidden() { hub().Fanfare->hide(); }
