// message 7 0      a townsperson writes that question, as after a night or an exam
#include "Step.h"
#include "hub/ControllCenter.h"
#include "phone/messages/Messages.h"

namespace {

const Step message{"message", 2,
                   [](Player&, const Words& words) { hub().messages->MakeMessage(whole(words[0]), whole(words[1])); }};

}  // namespace
