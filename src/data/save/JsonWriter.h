/*
 * Appends values to a text as JSON that JsonReader.h can read back. The overloads of write choose
 * the form by type and call each other for what lies inside. Commas and indentation need no flags:
 * nextLine looks at the last character written, and line_ holds the line break with the present
 * depth.
 */
#pragma once

#include <charconv>
#include <cmath>
#include <concepts>
#include <iterator>
#include <string>
#include <string_view>

#include "data/save/Dictionary.h"
#include "data/save/Members.h"

// Writes records and dictionaries as indented JSON to the end of a text.
class JsonWriter {
   public:
    // Keeps a reference, so the text must outlive the writer.
    explicit JsonWriter(std::string& text) : text_(text) {}

    template <class Value>
    void write(const Value& value) {
        if constexpr (IsRecord<Value>) {
            static_assert(listsAllFields<Value>, "a field that is missing in MEMBERS would not be saved");
            within("{}", [&] { forEachMember(value, [&](auto name, auto& member) { writeMember(name, member); }); });
        } else if constexpr (std::same_as<Value, bool>) {
            // Must come before the numbers, because bool counts as arithmetic too.
            text_ += value ? "true" : "false";
        } else if constexpr (std::is_arithmetic_v<Value>) {
            writeNumber(value);
        } else if constexpr (std::same_as<Value, std::string>) {
            writeText(value);
        } else {
            within("[]", [&] { writeElements(value); });
        }
    }

    template <class Content>
    void write(const NullWhenEmpty<Content>& content) {
        if (content.empty()) text_ += "null";
        else write(static_cast<const Content&>(content));
    }

    template <class Key, class Value>
    void write(const std::pair<const Key, Value>& entry) {
        within("{}", [&] {
            writeMember("Key", entry.first);
            writeMember("Value", entry.second);
        });
    }

    template <class Key, class Value>
    void write(const Dictionary<Key, Value>& dictionary) {
        // The entries are a list of pairs and not members of the object, so keys need not be text
        // and their order is kept.
        within("{}", [&] {
            writeName("data");
            within("[]", [&] { writeElements(dictionary); });
        });
    }

   private:
    template <class Content>
    void within(std::string_view brackets, Content writeContent) {
        text_ += brackets[0];
        // Two spaces for each level: "\n" becomes "\n  " and is cut back after the content.
        line_ += "  ";
        auto start = text_.size();
        writeContent();
        line_.resize(line_.size() - 2);
        // Empty content leaves the closing bracket right behind the opening one, as in "[]".
        if (text_.size() > start) text_ += line_;
        text_ += brackets[1];
    }

    // The comma is needed after all but the first one, which stands right behind its bracket.
    void nextLine() {
        // A text that ends in a bracket is no trouble, as its closing quote comes last.
        if (text_.back() != '{' && text_.back() != '[') text_ += ',';
        text_ += line_;
    }

    void writeName(std::string_view name) {
        nextLine();
        // Names are not escaped, so they must be free of quotes and backslashes.
        text_.append("\"").append(name).append("\": ");
    }

    template <class Value>
    void writeMember(std::string_view name, const Value& value) {
        writeName(name);
        write(value);
    }

    template <class List>
    void writeElements(const List& list) {
        for (const auto& element : list) {
            nextLine();
            write(element);
        }
    }

    // With as few digits as bring the same number back
    template <class Number>
    void writeNumber(Number number) {
        // JSON has no infinity or NaN. Reading the null leaves the member at its default.
        if (!std::isfinite(static_cast<double>(number))) {
            text_ += "null";
            return;
        }
        char digits[32];
        // The float 0.1f becomes 0.1 and not 0.100000001. The longest double takes 24 characters,
        // so 32 are enough.
        text_.append(digits, std::to_chars(digits, std::end(digits), number).ptr);
    }

    // Defined in the .cpp file, which keeps the JSON library out of this header.
    void writeText(const std::string& text);

    std::string& text_;
    std::string line_ = "\n";
};
