#include "data/texts/Signs.h"

#include "data/texts/TextSetting.h"

namespace {

// Dots are one sign, however many there are.
std::string wide(std::string_view signs) {
    const std::string dots = TextSetting::Langint == Language::Chinese ? "……" : "…";
    std::string result;
    for (char sign : signs) {
        if (sign == '.' && result.ends_with("…")) continue;
        result += sign == '.' ? dots : sign == '!' ? "！" : "？";
    }
    return result;
}

}  // namespace

std::string withSigns(std::string text, std::string_view signs) {
    const int language = TextSetting::Langint;
    if (language == Language::Chinese || language == Language::Japanese) return text + wide(signs);
    const std::string opening = signs.ends_with('?') ? "¿" : signs.ends_with('!') ? "¡" : "";
    const bool opens = language == Language::Spanish && text.find(opening) == text.npos;
    return (opens ? opening : "") + text.append(signs);
}
