#pragma once

#include <set>
#include <string>

// The rankings, in the order of the game's ranking app. The server keeps no others.
namespace Board {
inline const std::string PlayScore = "PlayScore", Money = "Money", Regression = "Regression";
inline const std::string CostumeScore = "CostumeScore", ItemScore = "ItemScore";
inline const std::string Films = "Netflex", Videos = "Youtuview", Photos = "Ingstar", Posts = "Tweety";
inline const std::string Games = "Gameplay", House = "Houselv";
inline const std::string Creatures = "Creaturelv", Arena = "UFOArena", Pets = "PetRankingTest";
inline const std::string Unnamed = "TotalScore";  // of scores that name no board; the app doesn't show it

inline const std::set<std::string> all{PlayScore, Money, Regression, CostumeScore, ItemScore, Films, Videos, Photos,
                                       Posts,     Games, House,      Creatures,    Arena,     Pets,  Unnamed};
}  // namespace Board
