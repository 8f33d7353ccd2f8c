#include "server/data/JsonTree.h"

#include <nlohmann/json.hpp>

#include "server/base/Database.h"
#include "server/base/Http.h"
#include "server/data/BoardEntry.h"

namespace server {

namespace {

using Path = JsonTree::Path;

constexpr std::size_t collectionDepth = 2, documentDepth = 3, longestPath = 16, longestName = 128;
constexpr int documentsOfAUser = 64;

std::string collectionOf(const Path& path) {
    if (path.size() < collectionDepth) throw Refused(403, "forbidden");
    return path[0] + "/" + path[1];
}

bool isBoard(const std::string& collection) { return collection.starts_with("rankings/"); }

void checkName(const std::string& name) {
    if (name.empty() || name.find('/') != name.npos || !isPlainText(name, longestName)) throw Refused(400, "bad-path");
}

// Rows of a name and its JSON
std::string objectOf(const std::vector<Connection::Row>& members) {
    if (members.empty()) return "null";
    std::string text;
    for (auto& member : members) text += (text.empty() ? "{" : ",") + Json(member[0]).dump() + ":" + member[1];
    return text + "}";
}

Json* childOf(Json& parent, const std::string& name) {
    if (parent.is_object()) return parent.contains(name) ? &parent[name] : nullptr;
    for (std::size_t index = 0; parent.is_array() && index < parent.size(); ++index)
        if (std::to_string(index) == name) return &parent[index];
    return nullptr;
}

// What stands at the part of the path that lies inside the document
void put(Json& document, const Path& path, const Json& value) {
    Json *parent = nullptr, *node = &document;
    for (std::size_t depth = documentDepth; depth < path.size(); ++depth) {
        parent = node;
        if ((node = childOf(*parent, path[depth]))) continue;
        if (value.is_null()) return;
        if (!parent->is_object() && !parent->is_null()) throw Refused(400, "bad-path");
        node = &(*parent)[path[depth]];
    }
    if (value.is_null() && parent && parent->is_object()) parent->erase(path.back());
    else *node = value;
}

// The documents of one collection while a transaction changes them
class Draft {
   public:
    Draft(Connection& db, std::string name) : db(db), collection(std::move(name)) { db.lock(collection); }

    void apply(const JsonTree::Change& change) {
        const Path& path = change.path;
        if (path.size() == collectionDepth) return replaceAll(change.value);
        const std::string& name = path[collectionDepth];
        if (path.size() > documentDepth && !changed.contains(name)) changed.emplace(name, stored(name));
        put(changed[name], path, change.value);
    }

    void store() {
        for (auto& [name, document] : changed) store(name, document);
        if (isBoard(collection)) return;
        const auto count = db.rows(1, "SELECT count(*) FROM documents WHERE collection = :a", {collection});
        if (std::stoi(count[0][0]) > documentsOfAUser) throw Refused(413, "too-large");
    }

   private:
    Json stored(const std::string& name) {
        const auto rows =
            db.rows(1, "SELECT body FROM documents WHERE collection = :a AND name = :b", {collection, name});
        return rows.empty() ? Json() : Json::parse(rows[0][0]);
    }

    void replaceAll(const Json& documents) {
        if (!documents.is_object() && !documents.is_null()) throw Refused(400, "no-object");
        db.run("DELETE FROM documents WHERE collection = :a", {collection});
        changed.clear();
        for (auto& member : documents.items()) {
            checkName(member.key());
            changed.emplace(member.key(), member.value());
        }
    }

    void store(const std::string& name, const Json& document) {
        if (document.is_null()) {
            db.run("DELETE FROM documents WHERE collection = :a AND name = :b", {collection, name});
            return;
        }
        if (isBoard(collection) && !isBoardEntry(document)) throw Refused(400, "bad-entry");
        std::string body = document.dump();
        if (body.size() > HttpServer::longestBody) throw Refused(413, "too-large");
        db.run(
            "INSERT INTO documents (collection, name, rank_sort, body) VALUES (:a, :b, :c, :d) "
            "ON CONFLICT (collection, name) DO UPDATE SET rank_sort = excluded.rank_sort, body = excluded.body",
            {collection, name, isBoard(collection) ? textIn(document, "rankSort") : "", std::move(body)});
    }

    Connection& db;
    const std::string collection;
    std::map<std::string, Json> changed;
};

}  // namespace

JsonTree::Path pathOf(std::string_view text) {
    Path path = partsOf(text, '/');
    if (path.size() > longestPath) throw Refused(400, "bad-path");
    for (const std::string& name : path) checkName(name);
    return path;
}

std::string JsonTree::read(const Path& path) {
    const std::string collection = collectionOf(path);
    if (path.size() == collectionDepth)
        return objectOf(
            database.rows(2, "SELECT name, body FROM documents WHERE collection = :a ORDER BY name", {collection}));

    const auto rows = database.rows(1, "SELECT body FROM documents WHERE collection = :a AND name = :b",
                                    {collection, path[collectionDepth]});
    if (rows.empty()) return "null";
    Json document = Json::parse(rows[0][0]);
    Json* node = &document;
    for (std::size_t depth = documentDepth; node && depth < path.size(); ++depth) node = childOf(*node, path[depth]);
    return node ? node->dump() : "null";
}

std::string JsonTree::readLast(const Path& path, const std::string& child, int count) {
    std::vector<Connection::Row> last;
    if (path.size() == collectionDepth && isBoard(collectionOf(path)) && child == "rankSort") {  // which has an index
        last = database.rows(
            2, "SELECT name, body FROM documents WHERE collection = :a ORDER BY rank_sort DESC, name DESC LIMIT :b",
            {collectionOf(path), count});
    } else if (Json all = Json::parse(read(path)); all.is_object()) {
        std::multimap<Json, Connection::Row> ordered;
        for (auto& member : all.items()) {
            const Json* value = childOf(member.value(), child);
            ordered.emplace(value ? *value : Json(), Connection::Row{member.key(), member.value().dump()});
        }
        for (auto member = ordered.rbegin(); member != ordered.rend() && std::ssize(last) < count; ++member)
            last.push_back(member->second);
    }
    std::reverse(last.begin(), last.end());
    return objectOf(last);
}

// Collections are locked in the order of their names, so that two writers can't wait for each other.
void JsonTree::write(const std::vector<Change>& changes) {
    std::map<std::string, std::vector<const Change*>> byCollection;
    for (const Change& change : changes) byCollection[collectionOf(change.path)].push_back(&change);
    database.transaction([&](Connection& db) {
        for (auto& [collection, its] : byCollection) {
            Draft draft(db, collection);
            for (const Change* change : its) draft.apply(*change);
            draft.store();
        }
    });
}

void JsonTree::trimBoard(const std::string& board, int places) {
    checkName(board);
    const std::string collection = "rankings/" + board;
    database.transaction([&](Connection& db) {
        db.lock(collection);
        db.run(
            "DELETE FROM documents WHERE collection = :a AND name NOT IN "
            "(SELECT name FROM documents WHERE collection = :b ORDER BY rank_sort DESC, name DESC LIMIT :c)",
            {collection, collection, places});
    });
}

void JsonTree::removeUser(Connection& db, const std::string& user) {
    db.lock("users/" + user);
    db.run("DELETE FROM documents WHERE collection = :a", {"users/" + user});
}

}  // namespace server
