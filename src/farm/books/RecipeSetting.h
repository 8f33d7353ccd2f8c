/*
 * Adapts the general collection book to foods by overriding its order, states and entries.
 */
#pragma once

#include "farm/books/CollectionBook.h"

// The recipe book
class RecipeSetting : public CollectionBook {
   public:
    void bind(Binder& b) override;

   private:
    std::vector<int> order() const override;
    std::vector<int>& states() const override;
    Entry entry(int food) const override;
};
