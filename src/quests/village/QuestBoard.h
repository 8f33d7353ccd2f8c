#pragma once

#include <vector>

#include "engine/scene/Component.h"
#include "quests/cards/QuestCard.h"

// The request board on the campus: what can be accepted this month, and what was.
class QuestBoard : public Component {
   public:
    void Btn_Exit();

    void bind(Binder& b) override;
    void shown() override;

   private:
    enum Tab { Offered, Accepted };

    void open();
    void MenuSetting(int tab);
    QuestCards ObjSetting();
    QuestCards ObjSetting2();
    void DotSetting();

    bool everOffered = false;
    std::vector<Ref<class QuestList>> Trs_list;
    std::vector<Ref<Object>> Btn_menu;
    Ref<Object> Trs_dotObj, Trs_dotObj2;
};
