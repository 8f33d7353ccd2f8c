#pragma once

#include "engine/scene/Object.h"

// The main buttons, in the order of UI_Bot_iconObj
namespace BottomButton {
enum : int { Bag, Pets, Closet, Info, University, Jobs, SkillUp, Quests, count };
}

// Where everybody meets: one reference to each manager and panel, under its own name.
// A feature brings its own in one function of its folder; a .cpp includes what it calls.
class ControllCenter : public Component {
   public:
    static ControllCenter* CC_;

    void created() override { CC_ = this; }
    void destroyed() override { CC_ = nullptr; }

    // Managers live on objects that are never hidden, so that their routines outlast every panel.
    template <class T>
    T& manager() {
        return object().add(typeid(T).name()).template add<T>();
    }

    // The world, and who is in it
    Ref<class MapManager> MM;
    Ref<class isPlayerState> Player_isMe;
    Ref<class isBird_Action> Player_Bird;
    std::vector<Ref<class isPlayerPet>> Player_isPet;
    std::vector<int> InviteNum;  // the guests of this week
    Ref<class CameraController> Camera_;
    Ref<class ScreenFade> Panel_Black;
    Ref<class Travel> travel;
    Ref<class HuntDisplay> hunt;
    Ref<class GateVisitors> visitors;

    // Scenes: who talks, what the player answers, and who listens
    Ref<class Stage> stage;
    Ref<class CStringAni> CString_;
    Ref<class RealSelect> RSelect;
    Ref<class Guide> guide;

    // The first page: the title, or for a new player the set-up
    Ref<class TapToStart> title;
    Ref<Object> Tuto0;

    // Sounds and messages
    Ref<class AudioControll> _audio;
    Ref<class SimpleNotice> ObjSimpleNotice;

    // The head-up display: its groups, which places and scenes show and hide, and where things fly to
    Ref<Object> UI_Top_All, UI_Top_Left, UI_Top_Right, UI_Top_FeeBox, UI_Top_icon_DayOBJ;
    Ref<Object> UI_Top_icon_Hungry, UI_Top_icon_Fun, UI_Top_icon_Clean, UI_Top_icon_Energy;
    Ref<Object> PosGM, PosGem, PosStar;
    Ref<Object> PosEgg, PosMonster;  // the counters of the farm and of a hunt
    Ref<Object> UI_Bot_All, UI_Bot_Left, UI_Bot_Right, UI_Bot_pivot;
    Ref<Object> UI_Bot_PhonePivot, UI_Bot_Phone, UI_Bot_PhoneDummy;
    std::vector<Ref<Object>> UI_Bot_iconObj;                                // by BottomButton
    Ref<Object> UI_Bot_iconTohome, UI_Bot_iconTohome2, UI_Bot_iconTohome3;  // from roads, from a club, from the town
    Ref<Object> UI_Bot_iconadventure, UI_Bot_iconExam;
    Ref<Object> UI_Bot_iconFarm, UI_Bot_iconOutQuest, Trs_EggList;  // of the farm; going home hides them
    Ref<Object> UI_Bot_AlbaBar;                                     // during a shift
    Ref<Object> Trs_TalkNotice;                                     // bubbles at home
    Ref<Object> TrsReal_TalkNotice_chick, Trs_TalkNotice_chick;     // outdoors, over the quick items
    Ref<class WeaponItemSetting> _weaponList;
    Ref<class NeedBars> needs;
    Ref<class Popups> popups;
    Ref<class HeadUpButtons> buttons;
    Ref<Object> Fanfare;  // confetti for good news

    // Questions and panels. A window that is made when it is first opened is missing until then, here and below.
    Ref<class NoticeDialog> notice;
    Ref<class InputControll> InputCont;
    Ref<class ResultPanel> Panel_Result;
    Ref<class ResultAnim> _relAnim;
    Ref<class TrsBG> _trsBG;
    Ref<class BackButtonHandler> backKey;
    Ref<class GetPanel> _getpanel;

    // life: the calendar, the clock, the daily round
    Ref<class Calendar> calendar;
    Ref<class SkyControll> sky;
    Ref<class PlayTimeControll> Playtime_;
    Ref<class SelectControll> SC_;
    Ref<class SpecUpControll> SpecUp_;
    Ref<class StatuControll> Statu_;

    // economy
    Ref<class ItemGet> IG_;
    Ref<class MoneyControll> MoneyCont;
    Ref<class PurchaseDialog> purchase;
    Ref<class Pantry> pantry;
    Ref<class ItemAcquireFx> flyingIcons;
    Ref<class SanginControll> _sangin;
    Ref<class DressMallSetting> dressMall;
    Ref<class ItemEnhance> itemEnhance;

    // home
    Ref<class PlayerOutfit> outfit;
    Ref<class HomePets> pets;
    Ref<class NewCosInven> inventory;
    Ref<class InfoControll> Info;
    Ref<class RoomGuests> guests;
    Ref<class FurShopControll> FurShop_;
    Ref<class RoommateNPC> RoommateList;

    // phone
    Ref<class PhoneControll> PC_;
    Ref<class PhoneDummy> PCDummy_;  // its button while it rings
    Ref<class ShortcutApps> shortcuts;
    Ref<class TicketPanel> ticketUse;
    Ref<class EventResult> eventResult;
    Ref<class Messages> messages;
    Ref<class ProfileSetting> profile;

    // townspeople
    Ref<class LoveDateManager> _lovedate;

    // pets
    Ref<class PetEnhance> petEnhance;
    Ref<class BrideControll> _bride;
    Ref<class PanelMiniGame> Mini_;
    Ref<class PresetControll> _preset;
    std::vector<Ref<class Patrol2>> PlayPet;  // those that play with the player now

    // jobs
    Ref<class AlbaControll> Alba_;
    Ref<class AlbaControll2> Alba2_;

    // university
    Ref<class ClassControll> Class_;
    Ref<class UniversityControll> Uni_;
    Ref<class ClickControll> _click;
    Ref<class Exams> exams;
    Ref<class VacationSelect> _vaca;
    Ref<class BuskingManager> busking;

    // quests
    Ref<class Quests> quests;
    Ref<class GuideBubbles> guides;
    Ref<class QuestControll> Quest_;
    Ref<class QuestBoard> _questborad;
    Ref<class Event_Stock> _Stock;

    // farm
    Ref<class MergeManager> merge;
    Ref<class PotionControll> _potion;
    Ref<class Panel_PotionDetail> _potiondetail;
    Ref<class FarmCombiner> _farmCom;
    Ref<class PotionCombiner> _potionCom;
    Ref<class FishingManager> _fishingmanager;

    // creatures
    Ref<class Cockroach> _cockroach;
    Ref<class RabbitEvent> _rabbitevent;
    Ref<class ArenaControll> _arena;
    std::vector<Ref<class CretureMotion>> CretureList;  // those that live in the room

    // guided scenes
    Ref<class FeatureTutorials> tutorials;
    Ref<class Prologue> prologue;

    // endings
    Ref<class EndingRank> Ending_;
    Ref<class OTLWindow> OTL_;

    // online
    Ref<class AdManager> _admanager;
    Ref<class CloudManager> cloud;
    Ref<class RankingManager> ranking;
};

inline ControllCenter& hub() { return *ControllCenter::CC_; }
