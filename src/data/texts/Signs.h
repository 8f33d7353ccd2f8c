#pragma once

#include <string>
#include <string_view>

// A text and what its scene puts behind it, with the signs of the language: "Ready!!", "スタート！！", "¿Otra vez...?"
std::string withSigns(std::string text, std::string_view signs);
