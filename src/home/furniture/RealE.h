#pragma once

#include "engine/scene/Object.h"

class ControllCenter;

// The estate agent's app: this home beside the next one, and the contract for it.
class RealE : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    void Btn_Contract();

    Ref<Object> current, next, topmost, terms;
    Ref<class Text> text_contractFee, st_ContractEX;
    Ref<class Box> Btn_contract;
};

void registerRealEstate(ControllCenter& hub);
