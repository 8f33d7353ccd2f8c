// address supportMail help@example.org     a build setting, until the game ends
// see opened https://example.org           how the last address begins that the device was asked to open
// see copied @dandelby                     the clipboard
#include "Step.h"
#include "engine/base/BuildSettings.h"
#include "engine/platform/Device.h"

namespace {

void seeOpened(Player&, const Words& words) {
    const auto& opened = device().openedAddresses();
    if (opened.empty()) fail("nothing was opened");
    if (!opened.back().starts_with(words[0])) fail("it opened " + opened.back());
}

void seeCopied(Player&, const Words& words) {
    if (device().clipboard() != words[0]) fail("the clipboard holds " + device().clipboard());
}

const Step steps[]{
    {"address", 2, [](Player&, const Words& words) { setBuildSetting(words[0], words[1]); }},
    {"see opened", 1, seeOpened},
    {"see copied", 1, seeCopied},
};

}  // namespace
