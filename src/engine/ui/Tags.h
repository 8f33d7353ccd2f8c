#pragma once

class Templates;

// The tags of the interface. assets/theme/base.xml tells the attributes of their looks; beside these there are
//     class="main chosen"                             looks that it wears
//     <text t="W60"/>, <btn t="W60"/>                 a text of the game by its number; otherwise the words inside
//     <img src="icons/bag" w="27"/>, <icon s="14">🌍</icon>
//     <level class="fun" fill=".54"/>                 how full it is at first
//     <vbox scroll="">, <grid cols="3" cell="Cell"/>  follows the finger; a list that fills itself with cells
//     <field max="10"/>                               a line to type, of so many letters
//     <img component="ObjRotation" its-rotationSpeed="90"/>   what begins with its- is for the component
// Words that stand in another tag than text become a text of their own in it, which is named "text".
void registerInterfaceTags(Templates& templates);
