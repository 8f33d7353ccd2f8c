#pragma once

#include <algorithm>
#include <string_view>
#include <tuple>
#include <utility>

struct Tied {
    auto operator()(auto&... member) const { return std::tie(member...); }
};

// Lists all fields of a record, in the order of its file. Whatever reads, writes or compares records walks this list.
// They are templates so that only those pay for the long tuples, not everybody who includes a record.
#define MEMBERS(...)               \
    template <class Tie = Tied>    \
    auto members() {               \
        return Tie{}(__VA_ARGS__); \
    }                              \
    template <class Tie = Tied>    \
    auto members() const {         \
        return Tie{}(__VA_ARGS__); \
    }                              \
    static constexpr std::string_view memberNames = #__VA_ARGS__

template <class Value>
concept IsRecord = requires { Value::memberNames; };

template <class Value>
concept IsArray = requires { std::tuple_size<Value>::value; };

// The size of a record that has just these members
template <class... Member>
consteval std::size_t sizeWith(std::tuple<Member&...>*) {
    std::size_t size = 0;
    std::size_t widest = 1;
    auto place = [&](std::size_t bytes, std::size_t alignment) {
        size = (size + alignment - 1) / alignment * alignment + bytes;
        widest = std::max(widest, alignment);
    };
    (place(sizeof(Member), alignof(Member)), ...);
    place(0, widest);
    return size;
}

template <class Record>
constexpr bool listsAllFields =
    sizeWith(static_cast<decltype(std::declval<Record&>().members())*>(nullptr)) == sizeof(Record);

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
