#include "data/texts/Labels.h"

#include "data/texts/T.h"
#include "engine/base/Format.h"

// Each language has its own colon.
std::string labelled(const std::string& label, const std::string& what) { return format(T::W(1001), label, what); }
