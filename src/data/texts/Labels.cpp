#include "data/texts/Labels.h"

#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Split.h"

std::string listed(const std::vector<std::string>& names) { return joined(names, T::W(1017)); }

std::string labelled(const std::string& label, const std::string& what) { return format(T::W(1010), label, what); }
