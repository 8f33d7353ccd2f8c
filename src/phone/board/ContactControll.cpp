/*
 * Turns build settings into ways of reaching the team: a page to open, a mail draft to start, or
 * an address to copy. Callers pass the key of a setting, and its value is looked up only when it
 * is needed. When the support page is shown, it hides the parts whose setting is empty, so a tap
 * normally finds a value.
 */
#include "phone/board/ContactControll.h"

#include <curl/curl.h>

#include "data/texts/T.h"
#include "engine/base/BuildSettings.h"
#include "engine/base/Format.h"
#include "engine/platform/Device.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"

namespace {

// Percent-encodes a text so that it can stand inside a mailto link. Without this, a "&" in the
// body would start a new field: "a&b" has to travel as "a%26b". The buffer belongs to curl, so the
// pointer carries curl_free as its deleter.
std::string EscapeURL(const std::string& text) {
    const std::unique_ptr<char, decltype(&curl_free)> escaped(
        curl_easy_escape(nullptr, text.data(), static_cast<int>(text.size())), curl_free);
    // If curl returns null, the field is left empty. The text is copied into the returned string
    // before the buffer is freed.
    return escaped ? escaped.get() : "";
}

void writeMail(const std::string& subject, const std::string& body) {
    sfx(Sfx::Click);
    device().open(
        format("mailto:{0}?subject={1}&body={2}", buildSetting(Contact::mail), EscapeURL(subject), EscapeURL(body)));
}

// The subject is a text number, put in brackets as the mail's subject. Version and model come
// first, so the player can write on after the closing question.
void report(int subject) {
    writeMail(format("[{0}]", T::W(subject)),
              // “What happened:”
              format("-Version : {0}\n -Model : {1}\n\n\n{2}", Device::appVersion(), device().model(), T::S(426)));
}

void copy(const char* setting) {
    device().copy(buildSetting(setting));
    toast(T::W(378));  // “To Clipboard”
}

}  // namespace

bool hasAddress(const char* setting) { return !buildSetting(setting).empty(); }

void openPage(const char* setting) {
    sfx(Sfx::Click);
    device().open(buildSetting(setting));
}

void OpenMailClient_Bug() { report(375); }  // “Bug Report”

void ContactControll::bind(Binder& b) {
    b("Btn_Cafe", [] { openPage(Contact::forum); });
    b("Btn_OpenTalk", [] { openPage(Contact::chat); });
    b("Btn_Twitter", [] { openPage(Contact::social); });
    b("Btn_TwitterCopy", [] { copy(Contact::handle); });
    b("Btn_MailCopy", [] { copy(Contact::mail); });
    b("OpenMailClient_Bug", OpenMailClient_Bug);
    b("OpenMailClient_Inapp", [] { report(376); });                                     // “Payment”
    b("OpenMailClient_Business", [] { writeMail(format("❗️[{0}]", T::W(373)), ""); });  // “Contact Us”
}

void ContactControll::shown() {
    // Pairs each part of the page with the setting that it needs. The handle and its copy button
    // share one setting, so they come and go together.
    constexpr std::pair<const char*, const char*> needs[]{{"Forum", Contact::forum},
                                                          {"Chat", Contact::chat},
                                                          {"Btn_Twitter", Contact::social},
                                                          {"Handle", Contact::handle},
                                                          {"Btn_TwitterCopy", Contact::handle},
                                                          {"Mail", Contact::mail},
                                                          {"Rights", "rightsLine"}};
    const auto text = [this](const char* name) -> Text& { return object().find(name)->get<Text>(); };
    for (auto [part, setting] : needs) object().find(part)->setShown(hasAddress(setting));
    // This part serves both the page and the handle, so either one is enough to keep it.
    object().find("Social")->setShown(hasAddress(Contact::social) || hasAddress(Contact::handle));
    // Asks the children of "Ways" whether they are shown, so it has to follow the lines above that
    // show and hide parts.
    const bool anyWay = std::ranges::any_of(object().find("Ways")->children(), &Object::shownSelf);
    object().find("Thanks")->get<Box>().wear("alone", !anyWay);
    object().find("NoAddress")->setShown(!anyWay);
    text("Handle").setPlain(buildSetting(Contact::handle));
    text("Address").setPlain(buildSetting(Contact::mail));
    text("Rights").setPlain(buildSetting("rightsLine"));
    text("Version").set("ver" + Device::appVersion());
}
