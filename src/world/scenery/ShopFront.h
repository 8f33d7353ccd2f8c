#pragma once

class Templates;

// A shop as one sees it from the street: its clerk behind the counter, and a door on the right. The first cell of the
// house, on the left behind the front, is its place; it is four cells wide. Its sign also chooses its wares.
//     <shop id="Front_cafe" room="Inside_cafe" front="front" colours="cloth cream moss" sign="cup" clerk="15" t="W47"/>
//     <place id="Inside_cafe" component="ShopRoom" front="Front_cafe" hidden=""> … </place>
void registerShopTag(Templates& templates);
