#include "phone/PhoneControll.h"

#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Button.h"
#include "hub/Guide.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"

namespace {

// Icons are named after their apps: App7.
int appOf(const Object& icon) { return std::atoi(icon.name.c_str() + 3); }

}  // namespace

void PhoneControll::bind(Binder& b) {
    b("Img_PhoneBG_inside", home);
    b("RealAppList", RealAppList);
    b("AppWindows", windows);
    b("BTN_EXIT", &PhoneControll::_Exit);
    b("BTN_BACK", BTN_BACK, [this] { btn_GoApp(homeScreen); });
    open = home;
    for (auto& icon : RealAppList->children())
        icon->get<Button>().onTap = [this, app = appOf(*icon)] { btn_GoApp(app); };
}

void PhoneControll::PhoneFirstSetting() {
    btn_GoApp(homeScreen);
    guide().on(Event::PhoneOpened);
}

Object* PhoneControll::window(int app) {
    if (app == homeScreen) return home.get();
    const std::string* file = apps.find(app);
    if (!file) return nullptr;
    const std::string name = "AppWindow" + std::to_string(app);
    if (Object* made = windows->find(name)) return made;
    Object& made = templates().create(*file, *windows);
    made.name = name;
    return &made;
}

void PhoneControll::btn_GoApp(int app) {
    sfx(Sfx::Click);
    Object* next = window(app);
    if (!next) return logError("not built: app " + std::to_string(app));
    for (auto& icon : RealAppList->children()) icon->setShown(apps.find(appOf(*icon)));
    open->hide();
    open = next;
    open->show();
    BTN_BACK->enable(app != homeScreen);
    OpenWindow::hold(object(), app == homeScreen ? BackKey::Phone : BackKey::PhoneApp);
    if (app != homeScreen) guide().on(Event::AppOpened, app);
}

void PhoneControll::_Exit() {
    sfx(Sfx::Click);
    guide().on(Event::PhoneClosed);
    object().hide();
    StartPhone = false;
}
