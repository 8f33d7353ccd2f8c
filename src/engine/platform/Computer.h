#pragma once

#include "engine/platform/Device.h"

// The computer that the player sits at. It shows no notifications: only phones do.
class Computer : public Device {
   public:
    std::string model() const override;
    int processors() const override;
    int memory() const override;
    std::string language() const override;

    std::string clipboard() const override;
    void copy(const std::string& text) override;

   private:
    bool launch(const std::string& address) override;
};
