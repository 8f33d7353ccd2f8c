#include "hub/ControllCenter.h"

ControllCenter* ControllCenter::CC_ = nullptr;
