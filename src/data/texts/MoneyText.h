#pragma once

#include <string>

// An amount of money in words: $12K 480, 1234만 5678원. Most features need only the floor's moneyText.
std::string isMoneyControll(double amount);
std::string isMoneyControll_f2(double amount);      // a small one to the last coin
std::string isMoneyControll_ManWon(double amount);  // a large one in round figures

// Texts name a sum as {money:5000000}. It reads as the counter would show it.
std::string withSums(std::string text);
