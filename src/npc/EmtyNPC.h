#pragma once

#include <string>

#include "figures/PersonFigure.h"

class Collider;

// A townsperson: friend, neighbour, shopkeeper, customer, passer-by. Scenes dress it, pose it and send it around.
//     <figure use="figures/EmtyNPC" neighbour="24" pose="1 3" x="-4" y="7"/>   or friend, shopkeeper, passer-by
// A neighbour with requests="" rewards the player for every fifth one. A friend greets the player only with talks="".
// Whoever stands behind a counter is met in front of it, front="0 -1.2" from its feet; with mute="" it leaves the
// player to the zone that lies there.
class EmtyNPC : public PersonFigure {
   public:
    // Who it is. That decides what happens when the player walks into it.
    int NPCNum = -1;       // friend
    int DummyNPCNum = -1;  // neighbour with a shop or a service; -1 is a neighbour with requests
    int InstNPCNum = -1;   // which of those, if any
    bool LeaderNow = false, QuestOnNPC = false, CollStop = false, IsPetContestRanker = false;
    std::string RankerUserName;

    void CharacterSetting(int friendNumber);  // on a stage, where nobody walks into it
    void CharacterSetting_Alba();             // the colleague NPCNum at work
    void CostumeSetting_Alba(int job);
    void CharacterSetting_Gradu();
    void CharacterSetting_nomal(int shopkeeper);
    void CharacterSetting_Instant(int neighbour);
    void CharacterSetting_Ranker(int hair, int costume, int accessory, std::string_view userName);
    void DummyFirstSetting(int item);  // some passer-by, perhaps with a thing in the hand
    void ParentSetting(int parent);    // 0 the mother, 1 the father
    void CameraManSetting();
    std::string name() const;  // of whom it is dressed as

    void AnimSetting(Stance stance) override;  // with the own face
    void MaskSkinSetting(int number) { setFace(number); }
    void HanditemSetting(int item) { carry("ItemSprite", item); }
    void ItemSetting(int kind, int number);  // food, a thing or furniture in the hand. No scene asks for it yet
    void EmotionSetting2(Feeling feeling);   // for three seconds
    void MoneyGetEmotionSetting();           // a tip for the player, to be tapped. No townsperson gives one yet

    // All end when it has arrived, or at once when no way leads there.
    Routine MovePath(Cell target);
    Routine MovePath2(Cell target);  // and it is gone
    Routine MovePath_alba(Cell target, bool active);

    void setContact(bool on);  // whether the player can walk into it; a tap on it then leads there
    void waveWhenTapped();     // and that is all
    Ref<Collider> myCollider;

    void InstNPCQuestCheck();  // shows that it has a reward for the player

    void configure(const Element& element) override;
    void bind(Binder& b) override;
    void created() override;
    void contactBegan(Collider& other) override;

   private:
    RoutineOf<bool> walkTo(Cell target, WayRules rules, float speed);
    Cell meetingPoint() const;
    void fetchPlayer();
    void greet();

    Ref<class Tappable> body;
    std::shared_ptr<Object::Call> emotionEnd;
    std::function<std::string()> named;
    std::function<void()> first;  // how its place shows it
};
