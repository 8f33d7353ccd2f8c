#include "data/texts/Labels.h"

#include <cmath>

#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Split.h"

std::string listed(const std::vector<std::string>& names) { return joined(names, T::W(1017)); }  // “,”

// “{0}: {1}”
std::string labelled(const std::string& label, const std::string& what) { return format(T::W(1010), label, what); }

std::string inBrackets(const std::string& remark) { return format(T::W(1018), remark); }  // “({0})”

// “{0} ({1})”
std::string withRemark(const std::string& what, const std::string& remark) { return format(T::W(1019), what, remark); }

std::string pointsText(double score) {
    constexpr int point = 1804, points = 255;
    const double whole = std::round(score);
    return format("{0:n0}{1}", whole, T::W(whole == 1 ? point : points));
}

std::string soMany(std::int64_t amount, const std::string& of) { return format("{0} ×{1:n0}", of, amount); }
