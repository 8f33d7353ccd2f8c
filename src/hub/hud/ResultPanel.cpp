/*
 * Presents the result of a finished activity and then hands control on. open fills the window,
 * hides the OK button and starts count, which runs the figures up one after another and then
 * reveals fanfare, rosette and OK. Exit_Result closes the window and calls the function registered
 * in kinds for the kind that open remembered, so that entry must exist by then.
 */
#include "hub/hud/ResultPanel.h"

#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "ui/effects/ResultAnim.h"

std::string Result::loss(double amount) { return "<color=#654CE3>▼</color> " + wholeNumber(amount); }

void ResultPanel::bind(Binder& b) {
    b("Exit_Result", Btn_ResultOK, &ResultPanel::Exit_Result);
    b("List_SucFail", List_SucFail);
    b("Obj_Best", Obj_Best);
    b("text_Suc", text_Suc);
    b("text_fail", text_fail);
    b("text_Words", text_Words);
    b("Trs_Result", Trs_Result);
    b("Trs_money", Trs_money);
    b("icon_result", icon_result);
    b("text_Result_price", text_Result_price);
}

void ResultPanel::open(const Result& result) {
    Kind_Result = result.kind;
    List_SucFail->setShown(result.tries.has_value());
    if (result.tries) {
        text_Suc->set(format("{0}\n{1}", T::W(204), result.tries->good));  // “Success”
        text_fail->set(format("{0}\n{1}", T::W(205), result.tries->bad));  // “Fail”
    }
    text_Words->set(result.words);
    text_Words->object().setShown(!result.words.empty());
    Trs_money->setShown(result.gain.has_value());
    if (result.gain) icon_result->show("IconSprite", result.gain->icon);
    // Emptied here because the gain is counted last, and the previous figure would stand there
    // until then.
    text_Result_price->set("");
    Obj_Best->hide();
    Btn_ResultOK->hide();
    object().show();
    hub()._relAnim->FirstSetting(result.success, result.hat);
    sfx(result.success ? Sfx::Harp : Sfx::SadSlide);
    // A count still running from an earlier open would fill the same list as the new one.
    object().stopRoutines();
    start(count(result));
}

// The text is joined on without a separator, and the next open replaces it all.
void ResultPanel::addWords(const std::string& more) {
    text_Words->set(text_Words->markup() + more);
    text_Words->object().show();
}

// The result is taken by value because the coroutine goes on after open has returned, when the
// caller's object may be gone.
Routine ResultPanel::count(Result result) {
    // The three seconds include the counting: if that takes one second, a hurried player waits at
    // most two more for OK.
    const double latest = scene().clock.real() + 3;
    Trs_Result->destroyChildren();
    std::vector<std::pair<Ref<Text>, Result::Line>> counts;
    for (const Result::Line& line : result.lines) {
        Object& cell = templates().create("hub/result-line", *Trs_Result);
        cell.find("icon")->get<Image>().show("IconSprite", line.icon);
        cell.show();
        counts.emplace_back(cell.find("amount")->get<Text>(), line);
    }
    Trs_Result->setShown(!counts.empty());
    // Added after the list's visibility is set, so a gain without other lines leaves the list
    // hidden.
    if (result.gain) counts.emplace_back(text_Result_price, *result.gain);
    for (auto& [text, line] : counts) co_await countUp(*text, 0, line.amount, result.countTime, line.written);
    hub().Fanfare->setShown(result.success);
    Obj_Best->setShown(result.best);
    // A tap that was for the game would close it unread.
    co_await until([latest] { return !canvas().touch.hurries() || scene().clock.real() >= latest; });
    Btn_ResultOK->show();
}

// Hidden first, so that nobody goes on twice.
void ResultPanel::Exit_Result() {
    object().hide();
    hub().Fanfare->hide();
    kinds.at(Kind_Result)();
}
