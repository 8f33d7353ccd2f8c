#pragma once

#include <algorithm>
#include <string_view>
#include <tuple>
#include <utility>

// Lists all fields of a record, in the order of its file. Whatever reads, writes or compares records walks this list.
#define MEMBERS(...)                                       \
    auto members() { return std::tie(__VA_ARGS__); }       \
    auto members() const { return std::tie(__VA_ARGS__); } \
    static constexpr std::string_view memberNames = #__VA_ARGS__

// Calls visit(name, member) for each field of a record.
template <class Record, class Visit>
void forEachMember(Record& record, Visit visit) {
    auto names = Record::memberNames;
    auto nextName = [&] {
        auto name = names.substr(0, names.find(','));
        names.remove_prefix(std::min(names.size(), name.size() + 2));
        return name;
    };
    std::apply([&](auto&... member) { (visit(nextName(), member), ...); }, record.members());
}

// A text or list that is null in the file as long as it is empty
template <class Content>
struct NullWhenEmpty : Content {
    using Content::Content;
    NullWhenEmpty(Content content) : Content(std::move(content)) {}
};
