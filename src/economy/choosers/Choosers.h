#pragma once

class GetPanel;
class PurchaseDialog;

void addBagChoosers(GetPanel& chooser);                             // potions to drink, things to sell, any food
void addTicketChoosers(GetPanel& chooser, PurchaseDialog& dialog);  // a costume of one's choice for special tickets
