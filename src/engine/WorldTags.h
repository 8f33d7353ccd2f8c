#pragma once

class Element;
class Object;
class Templates;

// The tags of places and figures:
//     <place>                                              a group of things
//     <map legend="g GroundTile/2, p tile/path: ground sand">   its first character lies at x, y
//         ggpgg
//     </map>
//     <sprite src="furniture/bed-plain: cloth wood" x="3" y="-2" ground="190"/>
//     <figure x="1" y="2"> … </figure>                     sprites that are drawn as one, by their order
//     <walls>                                              where # stops everybody, D the player and P animals
//         ##D##
//         #..P#
//     </walls>
//     <wall w="2" h="1" layer="Petline"/>                  one that belongs to something and goes with it
//     <zone w="2" h="1" tag="Water"/>                      ground whose components hear who comes and goes
// All know x, y, scale, turn, flipped, and level: sky, ground, floor, standing or overhead.
void registerWorldTags(Templates& templates);

// Puts an object where its element says, for tags of the game's own.
void place(Object& object, const Element& element);
