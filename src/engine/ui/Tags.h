#pragma once

class Templates;

// Teaches the templates the tags of the interface.
void registerInterfaceTags(Templates& templates);
