// joined 6    as if the player had become a member of a club that takes none
#include "Player.h"
#include "hub/Guide.h"

namespace {

const Step joined{"joined", 1, [](Player&, const Words& words) { guide().on(Event::ClubJoined, whole(words[0])); }};

}  // namespace
