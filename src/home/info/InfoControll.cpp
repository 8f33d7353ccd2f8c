/*
 * Runs the window about the player. registerInfo makes it known to the panels, the back key and
 * the purchase dialog, and hub.Info is set once the panel is handed over. Each time it is shown,
 * the header is written from the save and the Me page is opened; MenuSetting switches between
 * pages and has the function in fillers write the chosen one afresh. While the window is open a
 * timer renews the needs, and the public setters let other code renew single parts.
 */
#include "home/info/InfoControll.h"

#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/purchases/PurchaseDialog.h"
#include "endings/EndingRules.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "farm/crafting/Panel_PotionDetail.h"
#include "figures/WornLook.h"
#include "home/info/EndingGuide.h"
#include "home/info/InfoPage.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Windows.h"
#include "hub/hud/HeadUpButtons.h"
#include "life/Skills.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/InputControll.h"
#include "ui/dialogs/TrsBG.h"
#include "ui/portraits/isMeState.h"

namespace {

// Indexed by InfoControll::Page, so the order must stay Home, University, Me.
constexpr std::array fillers{HouseInfoSetting, UniverInfoSetting, MeInfoSetting};

void EditName() {
    sfx(Sfx::Click);
    hub().InputCont->InputSetting(InputControll::PlayersName, T::S(109));  // “What's the name going to be?”
}

// It may be the same one again.
bool newCraze(const Order&) {
    // The draw comes first, since the announcement and MyboomSetting are there to show its result.
    drawCraze();
    showCraze();
    toast(crazeNews());
    // The window may not have been created yet, and then there is nothing to renew: shown() reads
    // the craze from the save anyway.
    if (hub().Info) hub().Info->MyboomSetting();
    return true;
}

void Btn_ChangeLike() {
    hub().purchase->NomalPurchaseSetting(
        {.kind = PurchaseKind::NewCraze, .name = T::W(638), .price = Price::gems(100)});  // “New Craze”
}

void Btn_LoveTuto() {
    std::string help = T::S(976);  // “Answer messages: a good answer gives ♥100, an odd one takes ♥50.”
    // Texts 976 to 981 are six paragraphs of one message, parted by blank lines.
    for (int paragraph = 977; paragraph <= 981; ++paragraph) help += "\n\n" + T::S(paragraph);
    tell(help);
}

void Btn_PotionDetail() {
    // Without a working potion it refuses here, before the details are opened with nothing to
    // show.
    if (PotionList::PotionDataDic.empty()) return refuse(T::S(654));  // “No potion is working right now.”
    openPopup(Popup::PotionDetail);
    hub()._potiondetail->PotionDetailFirstSetting(Panel_PotionDetail::OverInfo);
}

}  // namespace

void registerInfo(ControllCenter& hub) {
    templates().component<InfoControll>();
    // The lambda keeps a reference to hub, which therefore has to outlive the panels.
    hub._trsBG->panels.add(Popup::Info, {"home/info", [&hub](Object& panel) { hub.Info = panel.get<InfoControll>(); }});
    hub.backKey->states.add(BackKey::InfoWindow, closePopup);
    hub.purchase->kinds.add(PurchaseKind::NewCraze, {.deed = newCraze});
}

// The names must match those in the template. InfoList has to hold its pages in the order of Page,
// because it is indexed by those values.
void InfoControll::bind(Binder& b) {
    b("InfoList", InfoList);
    b("_me", _me);
    b("_bird", _bird);
    b("img_myboom", img_myboom);
    b("text_Name", text_Name);
    b("text_myboom", text_myboom);
    b("text_Reg", text_Reg);
    for (int page : {Home, University, Me})
        b("img_menu" + std::to_string(page), img_menu.emplace_back(), [this, page] { MenuSetting(page); });
    b("EditName", EditName);
    b("Btn_InfoBird", [] { hub().buttons->Btn_BirdSetting(); });
    b("Btn_ChangeLike", Btn_ChangeLike);
    b("Btn_LoveTuto", Btn_LoveTuto);
    b("Btn_PotionDetail", Btn_PotionDetail);
    b("Btn_InfoFishBuff", [] { toast(T::S(1187)); });  // “Fish from your pond lend you their strength.”
    b("Btn_EndingQustion", [] { tell(endingGuide(GetPossibleEndings(ClubEndings::All))); });
    b("Btn_exit", closePopup);
    // Four times a second, but just for the needs and just while the Me page is showing. The rest
    // of that page is renewed when it is turned to or when a setter is called.
    object().every(0.25, [this] {  // the home life goes on behind the window
        if (InfoList[Me]->shown()) showNeeds(InfoPage(*InfoList[Me]));
    });
}

// Opens on the Me page whatever was open last. As MenuSetting plays the click, opening the window
// is heard too.
void InfoControll::shown() {
    _me->wear(wornLook());
    text_Reg->set(fill(T::W(248), {{"num", saved().Characterdata.Me_Reg}}));  // “New Starts: {num}”
    NameSetting();
    BirdImgSetting();
    MyboomSetting();
    MenuSetting(Me);
}

// The page must be one of the three values of Page. Turning to the page that is already open also
// scrolls it to the top and fills it again.
void InfoControll::MenuSetting(int page) {
    sfx(Sfx::Click);
    for (int one : {Home, University, Me}) {
        InfoList[one]->setShown(one == page);
        img_menu[one]->get<Box>().wear("chosen", one == page);
    }
    // A page without a ScrollView of its own gives null here and is left as it is.
    if (auto* scroll = InfoList.at(page)->component<ScrollView>()) scroll->scrollTo(0);
    fillers.at(page)(InfoPage(*InfoList[page]));
}

// “Name: {0}”
void InfoControll::NameSetting() { text_Name->set(format(T::W(338), asName(saved().Characterdata.Me_Name))); }

void InfoControll::BirdImgSetting() { _bird->show("BirdSprite", saved().Characterdata.Cos_isBird); }

// The craze is saved as a skill number, which leads to both the name and the icon.
void InfoControll::MyboomSetting() {
    const int craze = saved().Characterdata.Me_Myboom;
    text_myboom->set(skillName(craze));
    img_myboom->show("IconSprite", skillIcon(craze));
}

// Rewrites just the potion slots and their heading, whichever page is open.
void InfoControll::InfoPotionSetting() { showPotions(InfoPage(*InfoList[Me])); }
