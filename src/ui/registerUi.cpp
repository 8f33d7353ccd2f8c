#include "economy/cells/CellGrid.h"
#include "economy/cells/ItemControll.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "hub/floor/Countdown.h"
#include "hub/floor/Stepper.h"
#include "hub/hud/WeaponItemSetting.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/GetPanel.h"
#include "ui/dialogs/NoticeControll.h"
#include "ui/dialogs/SimpleNotice.h"
#include "ui/dialogs/TalkNotice.h"
#include "ui/dialogs/TrsBG.h"
#include "ui/effects/AudioControll.h"
#include "ui/effects/Confetti.h"
#include "ui/effects/Movements.h"
#include "ui/effects/ObjAni.h"
#include "ui/effects/ResultAnim.h"
#include "ui/effects/TextUp.h"
#include "ui/portraits/HEAD.h"
#include "ui/portraits/HeadLove.h"
#include "ui/portraits/ImgIcon.h"
#include "ui/portraits/ImgPetAnim.h"
#include "ui/portraits/ImgPlayerAnim.h"
#include "ui/portraits/isMeState.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/RealSelect.h"
#include "ui/scenes/Stage.h"

void prepareUi(ControllCenter& hub) {
    templates()
        .component<isMeState, ObjAni, NoticeControll, Countdown, BounceEffect, ScalePopEffect, FireworkEffectImage,
                   FireworkEffectImage2, ObjRotation, ObjUp, TextColor, TextUp, ObjControll, SimpleNotice, CStringAni,
                   RealSelect, HEAD, HeadLove, ImgIcon, ImgPlayerAnim, ImgPetAnim, ResultAnim, Confetti, TalkNotice,
                   TrsBG, WeaponItemSetting, ItemControll, CellGrid, Stepper, GetPanel>();

    hub.stage = hub.manager<Stage>();
    hub.CString_ = templates().create("ui/talk", layer("talk")).get<CStringAni>();
    hub.RSelect = templates().create("ui/choice", layer("talk")).get<RealSelect>();
    hub._audio = hub.manager<AudioControll>();
    hub.ObjSimpleNotice = templates().create("ui/toast", layer("toast")).get<SimpleNotice>();
    hub._trsBG = templates().create("ui/pop-ups", layer("popups")).get<TrsBG>();
    hub.backKey = hub.manager<BackButtonHandler>();
    hub._getpanel = templates().create("ui/chooser", layer("popups")).get<GetPanel>();
}
