#pragma once

#include <functional>
#include <string_view>

class Object;

// For short lists whose rows differ in height; long ones are a List. The rows are all that stands in it. Each is made
// from the template when it is first needed, and those that are left over are hidden.
void showRows(Object& list, std::string_view row, std::size_t count,
              const std::function<void(Object&, int index)>& fill);
