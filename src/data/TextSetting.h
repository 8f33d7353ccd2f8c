#pragma once

#include <string>

// The language of the game and everything that changes with it
struct TextSetting {
    inline static std::string Lang = "KOR";
    inline static int Langint = 0;  // 0 KOR, 1 ENG, 2 TAI, 3 IND, 4 CHT, 5 JPN, 6 PTB, 7 SPA, 8 FIL, 9 VIE

    static void ChangeLanguage(int index);

    static std::string GetMonth(int number, int lang = Langint);  // 1 to 12
    static std::string GetToday(int number, int lang = Langint);  // 0 Sunday to 6 Saturday
    static std::string GetOrdinal(int number);
};
