#pragma once

#include <array>
#include <string>

// The run in one number
struct FinalScore {
    struct Part {
        std::string title, calculation;
        double points = 0;
        bool capped = false;
    };
    std::array<Part, 6> parts;  // album, home, grades, work and classes, skills, friendship

    double total() const;
};

FinalScore finalScore();
