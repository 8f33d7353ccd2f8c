#include "ui/dialogs/NoticeDialog.h"

#include "economy/rewards/ItemGet.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "engine/ui/ToConsider.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "world/player/GameManager.h"

namespace {

Routine takeTurn(Notice code, std::string text) {
    co_await until([] { return !hub().notice->object().shown() && !hub().IG_->object().shown(); });
    notice(code, std::move(text));
}

}  // namespace

void noticeInTurn(Notice code, std::string text) { hub().object().start(takeTurn(code, std::move(text))); }

void NoticeDialog::bind(Binder& b) {
    b("Sheet", sheet);
    b("TextContent", TextContent);
    b("NomalNotice_OK", &NoticeDialog::NomalNotice_OK);
    b("ImgNoticeExitBtn", ImgNoticeExitBtn, &NoticeDialog::NomalNotice_Exit);
    object().add<ToConsider>();
}

const NoticeDialog::Code& NoticeDialog::code() const {
    static const Code plain;
    const Code* known = codes.find(_nowNomalNotice_num);
    return known ? *known : plain;
}

void NoticeDialog::NomalNoticeSetting(Notice number, std::string text) {
    constexpr float roomAboveButtons = 190;  // on a wide screen
    if (object().shown() && code().stays) return;
    if (!codes.find(number)) logError("nobody has registered " + codes.describe(number));
    _nowNomalNotice_num = number;
    TextContent->set(std::move(text));
    TextContent->object().parent()->get<ScrollView>().scrollTo(0);
    ImgNoticeExitBtn->setShown(code().canClose);
    object().get<ToConsider>().forGood = code().forGood;
    if (code().sound) sfx(*code().sound);
    object().show();
    layOut();
    sheet->wear("long", TextContent->object().get<Box>().size().y > roomAboveButtons);
}

// Hidden first: no second tap reaches it, and what the first one does may ask again.
void NoticeDialog::NomalNotice_OK() {
    object().hide();
    if (code().ok) code().ok();
}

void NoticeDialog::NomalNotice_Exit() {
    object().hide();
    if (code().close) code().close();
    else handBack();
}

void NoticeDialog::handBack() {
    sfx(Sfx::Click);
    hub().UI_Bot_All->show();
    GameManager::GM_->Statu_MovingSetting();
}

bool NoticeDialog::shows(Notice number) const { return object().shown() && _nowNomalNotice_num == number; }

void NoticeDialog::leave() {
    if (!code().canClose) return NomalNotice_OK();
    if (!code().answers) return NomalNotice_Exit();
    if (!code().stays) object().hide();
}
