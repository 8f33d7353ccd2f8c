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

// Begins a field of any kind.
template <class>
struct AnyValue {
    template <class Field>
    operator Field() const;
};

// A record takes a value for each field, and not one more.
template <class Record, class... Member>
consteval bool hasJust(std::tuple<Member&...>*) {
    return requires { Record{AnyValue<Member>()...}; } &&
           !requires { Record{AnyValue<Member>()..., AnyValue<void>()}; };
}

template <class Record>
constexpr bool listsAllFields = hasJust<Record>(static_cast<decltype(std::declval<Record&>().members())*>(nullptr));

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
