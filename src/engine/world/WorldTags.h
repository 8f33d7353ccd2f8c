#pragma once

#include <string>
#include <vector>

class Element;
class Object;
class Templates;

// The tags of places and figures:
//     <place>                                              a group of things
//     <map legend="g GroundTile/2, p tile/path: ground sand" lips="g p">   its first character lies at x, y, and g
//         ggpgg                                                            hangs over p
//         <strewn on="g" src="nature/tuft: ground spring, nature/clock" share=".3"/>   where they fit
//     </map>
//     <map beside="12" …>                                  a ground whose outermost cells go on for 12 more each way
//     <map level="standing" solid="" legend="f tile/fence: cloth cream">      nobody goes through
//         fff.fff
//     </map>
//     <tiles src="tile/paving: ground paving" w="9" h="2"/>    a map of one tile, from its upper left cell
//     <sprite src="furniture/bed-plain: cloth wood" x="3" y="-2" ground="190"/>
//     <sprite src="street/cone" x="3" y="-2" solid=""/>    nobody walks through its feet; solid="2" is two cells wide
//     <figure x="1" y="2"> … </figure>                     sprites that are drawn as one, by their order
//     <walls>                                              where # stops everybody, D the player and P animals
//         ##D##
//         #..P#
//     </walls>
//     <wall w="2" h="1" layer="Petline"/>                  one that belongs to something and goes with it
//     <wall x=".5" w=".1"/>                                a thin one stands between two cells
//     <end w="2"/>                                         ground that one gets to, but not across, such as a bed
//     <bounds w="15" h="20"/>                              the ground that nobody leaves
//     <zone w="2" h="1" tag="Water"/>                      ground whose components hear who comes and goes
//     <spot id="Gate" x="3" y="-9"/>                       a place that the game finds by its name
// All know x, y, scale, turn, flipped, and level: sky, ground, floor, standing or overhead.
void registerWorldTags(Templates& templates);

// Puts an object where its element says, for tags of the game's own.
void place(Object& object, const Element& element);

// Walls from a map as in <walls>. Its first character lies at the object's place.
void addWalls(Object& object, std::vector<std::string> lines);
