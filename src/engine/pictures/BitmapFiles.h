#pragma once

#include <filesystem>

#include "engine/drawing/Drawing.h"
#include "engine/pictures/Atlas.h"

// Bitmaps from drawings and PNG files, and back. Safe to use from several threads. What can't be read throws.
Bitmap drawn(const Drawing& drawing, int width, int height);
Bitmap readPng(const std::filesystem::path& file);
void writePng(const Bitmap& bitmap, const std::filesystem::path& file);
