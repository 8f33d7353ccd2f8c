#include "endings/graduation/EndingSelect.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "endings/EndingRules.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

void EndingSelect::bind(Binder& b) {
    b("List_EndingSelect", List_EndingSelect);
    b("ObjSelectArrow", ObjSelectArrow);
}

RoutineOf<int> EndingSelect::EndingSelectWindowSetting(std::vector<int> endingList) {
    sfx(Sfx::Fanfare);
    ObjSelectArrow->setShown(endingList.size() > 2);
    for (const int ending : endingList) offer(ending);
    co_await untilTurned();
    co_return chosen;
}

// The picture of a new one is kept for its card.
void EndingSelect::offer(int ending) {
    const bool reached = reachedEnding(ending);
    const std::string& name = TextSetting::Txt_Ending_Name.at(ending);
    Object& cell = templates().create("endings/Btn_EndingSelect", *List_EndingSelect);
    cell.name = format("Btn_EndingSelect_{0}", ending);
    const std::string remark = reached ? "\n<size=7>" + inBrackets(T::W(2200)) + "</size>" : "";  // “In your album”
    cell.find("text_Name")->get<Text>().set(name + remark);
    if (reached) cell.find("Img")->get<Image>().show("Ending", ending);
    cell.get<Button>().onTap = [this, ending] {
        chosen = ending;
        turn();
    };
    cell.show();
}
