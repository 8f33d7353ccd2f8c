#pragma once

// What nearly every file needs of the standard library, compiled once
#include <algorithm>
#include <array>
#include <coroutine>
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>
