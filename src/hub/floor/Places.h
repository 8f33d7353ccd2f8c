#pragma once

// One number is one way into a place. Homes have the numbers of their houses, 0 to 24.
enum class PlaceId {
    HumanitiesClass = 5000,
    ScienceClass = 5001,
    ArtsClass = 5002,
    LiberalArtsClass = 5003,
    ExamHall = 5004,
    AlchemyClub = 5005,
    MysteryClub = 5006,

    MainStreet = 10000,
    Arena = 10001,
    Park = 10002,
    Harbour = 10003,
    EndingCafe = 11001,
    University = 20000,

    EggYard = 30000,
    Hometown = 30001,
    Station = 30002,
    TitleStreet = 30003,
    ForestRoad = 30004,
    JellyLanding = 30005,
    PetMeadow = 30006,
    MushroomGlade = 30007,
    MushlingCave = 30008,
    JellyCave = 30009,
    SnowmanCave = 30010,
    ZombieCave = 30011,
    HometownByRoad = 30012,
    ForestFromHometown = 30013,
    FarmByGate = 30014,
    HometownByGate = 30015,
    ChickRoad = 30016,
    Farm = 30017,
    TownRoad = 30018,
};

constexpr PlaceId homeIn(int house) { return PlaceId{house}; }
constexpr PlaceId classroomOf(int subject) { return PlaceId{static_cast<int>(PlaceId::HumanitiesClass) + subject}; }
constexpr PlaceId caveOf(int number) { return PlaceId{static_cast<int>(PlaceId::MushlingCave) + number}; }

void travelTo(PlaceId place);  // the player stops, and arrives there behind a black screen
