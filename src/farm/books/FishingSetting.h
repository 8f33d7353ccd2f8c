#pragma once

#include "farm/books/CollectionBook.h"

// The fish book, from the common to the rare
class FishingSetting : public CollectionBook {
    std::vector<int> order() const override;
    std::vector<int>& states() const override;
    Entry entry(int fish) const override;
};
