#pragma once

#include <string>

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

// A coupon that has been used
struct CouponData {
    NullWhenEmpty<std::string> CouponNum;
    NullWhenEmpty<std::string> Time;

    MEMBERS(CouponNum, Time);
};

// By running number
struct CouponList {
    static inline Dictionary<int, CouponData> CouponDataDic;
};
