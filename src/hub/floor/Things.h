#pragma once

// Numbers that are saved or lead into a table, and that several features know.

// The main townspeople. From Nora on they can be friends and sweethearts.
namespace Friend {
inline constexpr int Mum = 0, Dad = 1;
inline constexpr int ProfParsley = 2, ProfGinger = 3, ProfRadish = 4, ProfSaffron = 5;
inline constexpr int Nora = 6, Timo = 7, Lila = 8, Rosa = 9, Mika = 10, Hugo = 11, Elio = 12;
inline constexpr int count = 13;
}  // namespace Friend

namespace Club {
inline constexpr int None = -1, Alchemy = 0, Pets = 1, Mystery = 2, Skill = 3, Screen = 4, Stocks = 5, Busking = 6;
}  // namespace Club

// Items with a role of their own. Those that share one are in data/tables/ItemLists.h.
namespace Item {
inline constexpr int Smartphone = 2, Tablet = 3, Laptop = 4, Desktop = 5, Handheld = 6, Notebook = 7;
inline constexpr int GameConsole = 8, DiscPlayer = 9, LuckyCat = 10, Paperback = 11, ThickBook = 13, Controller = 15;
inline constexpr int EggBasket = 16, BlasterFront = 18, Blaster = 32, Guitar = 128, FishingRod = 129, Wood = 130;

inline constexpr int HappyHamster = 0, LittleGhost = 1, DaisyAlpaca = 12, SpaceJelly = 19, DancingSprout = 20;
inline constexpr int BlossomBunny = 21, SleepyOwl = 26, Nestling = 27, GoldenAlpaca = 67, RainbowAlpaca = 73;
inline constexpr int LittleSanta = 122, PuddingDragon = 125, LuckyMagpie = 126, LuckyTiger = 127;

inline constexpr int PayPotion = 28, SuperPayPotion = 33, EpicPayPotion = 39;
inline constexpr int SpeedPotion = 29, SuperSpeedPotion = 34, EpicSpeedPotion = 40;
inline constexpr int StudyPotion = 35, SuperStudyPotion = 36;
inline constexpr int StarPotion = 41, SuperStarPotion = 42, EpicStarPotion = 43;
inline constexpr int PepPotion = 44, SuperPepPotion = 45, EpicPepPotion = 46;
inline constexpr int LovePotion = 47, SuperLovePotion = 48, EpicLovePotion = 49;

inline constexpr int WarmHeart = 30, Snowball = 31, Jelly = 52;
inline constexpr int YellowMushroom = 37, BlueMushroom = 38, GreenMushroom = 50, RedMushroom = 51, BlackMushroom = 90;

inline constexpr int PetTreat = 53, SpecialPetTreat = 123;
inline constexpr int CreatureBox = 54, DeluxeCreatureBox = 124, SurpriseBox = 142, ScratchCard = 55;
inline constexpr int GymTime = 68, StudyTime = 69, SimpleRing = 70, GemRing = 71, StarRing = 72;
inline constexpr int PlotDeed = 92, PumpkinSeeds = 104, Egg = 137, Honey = 138;
inline constexpr int Cow = 143, Milk = 141, TrufflePig = 145, Truffle = 146;
inline constexpr int SkillUpHeart = 144;  // never in the bag
}  // namespace Item

// The small pictures, of IconSprite. Those over somebody's head are feelings (figures/Feeling.h).
namespace Icon {
inline constexpr int Money = 18, Gem = 19, Star = 54;
inline constexpr int Fullness = 77, Fun = 76, Hygiene = 8, Energy = 21;
inline constexpr int Cooking = 41, Cleaning = 40, Talking = 44, Study = 25, Fitness = 97, MusicNotes = 164;
inline constexpr int Humanities = 3, Science = 23, ArtsAndSports = 22, LiberalArts = 24;
inline constexpr int Games = 4, Films = 38, Videos = 64, Photos = 65, Posts = 66, Shares = 32;
inline constexpr int Spring = 85, Summer = 15, Autumn = 86, Winter = 87;
inline constexpr int Parcel = 5, Paws = 9, HappyFace = 10, Recipe = 11, Can = 12, Yummy = 13, Gift = 39;
inline constexpr int Wave = 56, Medal = 57, Megaphone = 63, Question = 82, Heart = 99, Clover = 125, Flask = 138;
inline constexpr int Ticked = 33, Unticked = 34, Crown = 100, InUse = 101, Worn = 102;
inline constexpr int WhiteEgg = 121, GoldenEgg = 117, Carrot = 163, Stopwatch = 45, RunningShoe = 132;
}  // namespace Icon

// The larger pictures of toasts, prizes and headings, of HouseIconSprite
namespace Emblem {
inline constexpr int Warning = 52, Done = 56;
inline constexpr int NewWeek = 49, TuitionWeek = 50, RentWeek = 51, ExamWeek = 53, NewSemester = 57, NewHouse = 43;
inline constexpr int RentBill = 0, TuitionBill = 14, Letter = 22, ReportCard = 58, ShareChart = 89;
inline constexpr int FewGems = 48, Gems = 25, Money = 26, Stars = 85, Nothing = 91, Surprise = 171, RecipeBook = 21;
inline constexpr int CostumeTicket = 44, PetCostumeTicket = 45, PetTicket = 46;
inline constexpr int SpecialCostumeTicket = 86, SpecialPetCostumeTicket = 87, SpecialPetTicket = 88;
inline constexpr int SuperCostumeTicket = 170, SuperPetTicket = 169;
inline constexpr int FirstPrize = 152;  // the four others follow
inline constexpr int Achievement = 37, Memory = 41, Ending = 83;
inline constexpr int WhiteEgg = 124, GoldenEgg = 90, Cow = 173, TrufflePig = 175;
}  // namespace Emblem
