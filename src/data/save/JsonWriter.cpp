#include "data/save/JsonWriter.h"

#include <nlohmann/json.hpp>

void JsonWriter::writeText(const std::string& text) {
    // A name that was cut within a letter must not keep the game from being saved
    text_ += nlohmann::json(text).dump(-1, ' ', false, nlohmann::json::error_handler_t::replace);
}
