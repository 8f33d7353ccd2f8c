#pragma once

// Repairs this month's alpaca quest of older saves: of creatures that it asks for twice, the last one stays.
void RemoveDuplicateAlpacaQuestUIDs();
