#include "engine/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "ui/AudioControll.h"
#include "ui/BackButtonHandler.h"
#include "ui/CStringAni.h"
#include "ui/GetPanel.h"
#include "ui/HEAD.h"
#include "ui/HeadLove.h"
#include "ui/ImgIcon.h"
#include "ui/ImgPetAnim.h"
#include "ui/ImgPlayerAnim.h"
#include "ui/Movements.h"
#include "ui/ObjAni.h"
#include "ui/RealSelect.h"
#include "ui/ResultAnim.h"
#include "ui/SimpleNotice.h"
#include "ui/Stage.h"
#include "ui/TalkNotice.h"
#include "ui/TrsBG.h"
#include "ui/WeaponItemSetting.h"
#include "ui/isMeState.h"

void registerUi(ControllCenter& hub) {
    templates().component<isMeState>();
    templates().component<ObjAni>();
    templates().component<BounceEffect>();
    templates().component<ScalePopEffect>();
    templates().component<FireworkEffectImage>();
    templates().component<FireworkEffectImage2>();
    templates().component<ObjRotation>();
    templates().component<ObjUp>();
    templates().component<ObjControll>();
    templates().component<SimpleNotice>();
    templates().component<CStringAni>();
    templates().component<RealSelect>();
    templates().component<HEAD>();
    templates().component<HeadLove>();
    templates().component<ImgIcon>();
    templates().component<ImgPlayerAnim>();
    templates().component<ImgPetAnim>();
    templates().component<ResultAnim>();
    templates().component<TalkNotice>();
    templates().component<TrsBG>();
    templates().component<WeaponItemSetting>();

    hub.stage = hub.manager<Stage>();
    hub.CString_ = templates().create("talk", layer("talk")).get<CStringAni>();
    hub.RSelect = templates().create("choice", layer("talk")).get<RealSelect>();
    hub._audio = hub.manager<AudioControll>();
    hub.ObjSimpleNotice = templates().create("toast", layer("toast")).get<SimpleNotice>();
    hub._trsBG = templates().create("pop-ups", layer("popups")).get<TrsBG>();
    hub.backKey = hub.manager<BackButtonHandler>();
    hub._getpanel = hub.emptyWindow<GetPanel>();
}
