#pragma once

class Object;

// What the back key of the device closes. Whoever owns a state says how:
//     hub.backKey->states.add(BackKey::JobDetail, [] { hub().Alba2_->Back_Second(); });
enum class BackKey {
    MainScreen,
    Phone,
    TextInput,
    PhoneApp,
    Inventory,
    InfoWindow,
    PetPresets,
    PetEnhancement,
    Breeding,
    PetContest,
    SkillUp,
    QuestWindow,
    RequestBoard,
    UniversityMenu,
    JobList,
    JobDetail,
    Reward,
    Counter,
    Tickets,
    Purchase,
    Chooser,
    Card,
    ArenaLobby,
    Workshop,
    Potions,
    Fishing,
    Popup,  // one that has nothing to put away
};

// A window's hold on the back key and the camera, for as long as it lives. The key belongs to the one that was opened
// last; they may go in any order, and nothing has to be put back.
class OpenWindow {
   public:
    // The camera rests for every window. For those of the main buttons the player also puts the blaster away, and goes
    // on with the home life.
    enum class Player { GoesOn, Rests };

    explicit OpenWindow(BackKey state, Player player = Player::GoesOn);
    ~OpenWindow();
    OpenWindow(const OpenWindow&) = delete;
    OpenWindow& operator=(const OpenWindow&) = delete;

    // The usual way: a shown window holds one until it is hidden or destroyed. Called again, it changes the state.
    //     void shown() override { OpenWindow::hold(object(), BackKey::InfoWindow); }
    static void hold(Object& window, BackKey state, Player player = Player::GoesOn);

    static bool any();
    static BackKey currentState();

   private:
    BackKey state;
};
