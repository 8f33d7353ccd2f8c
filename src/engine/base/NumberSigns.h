#pragma once

// How format() writes numbers with a form, such as {0:n1}: 1,250.5 or 1.250,5. A plain {0} is for machines, too, and
// always has a point.
struct NumberSigns {
    char thousands = ',', decimals = '.';
};

void writeNumbersWith(NumberSigns);
