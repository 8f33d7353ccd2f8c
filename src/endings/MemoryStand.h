#pragma once

class PurchaseDialog;

// What the memory stand sells, as the uid of its orders
namespace Memento {
inline constexpr int EmptyWallet = 0, AnyCard = 1, AnyEnding = 2, LunchThief = 3;
}

void addMemoryStand(PurchaseDialog& dialog);
