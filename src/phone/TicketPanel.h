#pragma once

#include <functional>

#include "engine/base/Registry.h"
#include "engine/scene/Component.h"
#include "hub/floor/Rewards.h"

// How many tickets are drawn at once. It asks, takes the tickets, and leaves the draw to the shop that sells for them:
//     hub.ticketUse->add(RewardKind::PetTicket, {.word = 220, .question = Notice::DrawPets, .draw = GetPetSave});
//     hub().ticketUse->Phone_PurchaseSetting(RewardKind::PetTicket);
class TicketPanel : public Component {
   public:
    struct Draw {
        int word;  // its title
        Notice question;
        std::function<void(int count)> draw;
        int (*room)() = nullptr;  // for what comes out, where that is limited
    };
    void add(RewardKind ticket, Draw draw);

    void Phone_PurchaseSetting(RewardKind ticket);  // or refuses: no room, or no ticket
    void close();

    void bind(Binder& b) override;

   private:
    const Draw& draw() const { return *draws.find(ticket); }
    int most() const;
    void showCount(int count);
    void Btn_PuechaseOK();
    void useTickets();

    Registry<RewardKind, Draw> draws{"kind of ticket"};
    RewardKind ticket{};

    Ref<class Text> title, text_Count;
    Ref<class Image> icon;
    Ref<class Stepper> numEx;
};
