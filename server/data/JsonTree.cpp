/*
 * Keeps a tree of JSON in rows of documents. The first two names of a path select the collection,
 * the third the row, and further names lead into the row's body. A write sorts its changes into
 * one draft for each collection, which refuses what it can before the transaction begins, and then
 * stores the drafts under their locks. Boards differ from saves: their entries are checked, carry
 * a sort key and can be changed member by member, while saves are limited in size.
 */
#include "server/data/JsonTree.h"

#include <algorithm>
#include <charconv>
#include <nlohmann/json.hpp>

#include "server/base/Database.h"
#include "server/base/Http.h"
#include "server/data/BoardEntry.h"

namespace server {

namespace {

using Path = JsonTree::Path;

constexpr std::size_t collectionDepth = 2, documentDepth = 3, memberDepth = 4, longestPath = 16, longestName = 128;

// A saved game takes thirty documents and, at the end of a life with many friends and pets, some 750,000 characters.
constexpr int documentsOfAUser = 64, charactersOfAUser = 1'000'000;

std::string collectionOf(const Path& path) {
    if (path.size() < collectionDepth) throw Refused(403, "forbidden");
    return path[0] + "/" + path[1];
}

bool isBoard(const std::string& collection) { return collection.starts_with("rankings/"); }

// Names from a path are split at slashes already, but those that come as keys of a replaced
// collection aren't. A slash in one would make a row that no path reaches.
void checkName(const std::string& name) {
    if (name.empty() || name.find('/') != name.npos || !isPlainText(name, longestName)) throw Refused(400, "bad-path");
}

// Rows of a name and its JSON
std::string objectOf(const std::vector<Connection::Row>& members) {
    if (members.empty()) return "null";
    std::string text;
    // The second column is JSON already and goes in as it is; only the name needs quoting. Rows 7
    // and 8 become {"7":...,"8":...}.
    for (auto& member : members) text += (text.empty() ? "{" : ",") + Json(member[0]).dump() + ":" + member[1];
    return text + "}";
}

Json* childOf(Json& parent, const std::string& name) {
    if (parent.is_object()) return parent.contains(name) ? &parent[name] : nullptr;
    std::size_t index = 0;
    std::from_chars(name.data(), name.data() + name.size(), index);
    // Only an index in its plain form counts: "01" is read as 1, but 1 is written "1", so there is
    // no such child. "abc" leaves the index at 0 and fails the same way.
    return parent.is_array() && index < parent.size() && std::to_string(index) == name ? &parent[index] : nullptr;
}

// A row as it will be written. An empty body removes it.
struct Document {
    Document(const std::string& collection, std::string its, const Json& value) : name(std::move(its)) {
        // The body stays empty only here, as even an empty string is dumped with its quotes. So an
        // empty body can stand for removal.
        if (value.is_null()) return;
        if (isBoard(collection) && !isBoardEntry(value)) throw Refused(400, "bad-entry");
        if (isBoard(collection)) rankSort = rankSortOf(value);
        body = value.dump();
    }

    std::string name, rankSort, body;
};

// The changes to one collection. They are checked and made ready before the database is locked, so that nobody holds up
// other writers for long. Only a board's entries, which are small, are changed inside.
class Draft {
   public:
    explicit Draft(std::string name) : collection(std::move(name)) {}

    // Two names replace the collection, three a document, and more reach inside one. Shorter paths
    // were refused by collectionOf.
    void add(const JsonTree::Change& change) {
        if (change.path.size() == collectionDepth) replaceAll(change.value);
        else if (change.path.size() == documentDepth) whole.emplace_back(collection, change.path.back(), change.value);
        else addInside(change);
        // This refuses an oversized save before the database is asked. Rows that are stored
        // already are counted later, in checkSize.
        if (!isBoard(collection) && whole.size() > documentsOfAUser) throw Refused(413, "too-large");
    }

    void store(Connection& db) const {
        // The lock comes first because changeInside reads an entry and writes it back, and
        // checkSize judges the sum of all rows. Another writer in between would spoil both.
        db.lock(collection);
        // The order is fixed, whatever the order of the changes: the collection is emptied, then
        // whole documents are written, then members inside them. Among whole documents of the same
        // name the last one stands.
        if (emptied) db.run("DELETE FROM documents WHERE collection = :a", {collection});
        for (const Document& document : whole) store(db, document);
        changeInside(db);
        if (!isBoard(collection)) checkSize(db);
    }

   private:
    void addInside(const JsonTree::Change& change) {
        // What gets past here has exactly four names, such as rankings/Money/ID/member: the third
        // is the entry and the last its member.
        if (!isBoard(collection) || change.path.size() > memberDepth) throw Refused(400, "bad-path");
        if (!change.value.is_null() && !isMemberOfEntry(change.path.back(), change.value))
            throw Refused(400, "bad-entry");
        inside[change.path[collectionDepth]].push_back(&change);
    }

    void replaceAll(const Json& documents) {
        if (!documents.is_object() && !documents.is_null()) throw Refused(400, "no-object");
        emptied = true;
        // Null has no items, so it just empties the collection.
        for (auto& member : documents.items()) {
            checkName(member.key());
            whole.emplace_back(collection, member.key(), member.value());
        }
    }

    void changeInside(Connection& db) const {
        for (auto& [name, changes] : inside) {
            // An entry that isn't stored yet begins as null, and setting a member turns it into an
            // object. If there are only removals it stays null, and storing it deletes nothing.
            Json entry = stored(db, name);
            for (const JsonTree::Change* change : changes) {
                if (!change->value.is_null()) entry[change->path.back()] = change->value;
                else if (entry.is_object()) entry.erase(change->path.back());
            }
            // Document checks the merged entry as a whole and makes its sort key anew, so a
            // changed score also moves the entry. An entry that has lost its last member is {} and
            // not null: it has to pass the check and isn't removed.
            store(db, {collection, name, entry});
        }
    }

    // Runs after the changes, so it measures the save as it would stand, and throwing undoes the
    // write. The sum over no rows is null in SQL, hence the coalesce.
    void checkSize(Connection& db) const {
        const auto size = db.rows(
            2, "SELECT count(*), coalesce(sum(length(body)), 0) FROM documents WHERE collection = :a", {collection});
        if (std::stoll(size[0][0]) > documentsOfAUser || std::stoll(size[0][1]) > charactersOfAUser)
            throw Refused(413, "too-large");
    }

    Json stored(Connection& db, const std::string& name) const {
        const auto rows =
            db.rows(1, "SELECT body FROM documents WHERE collection = :a AND name = :b", {collection, name});
        return rows.empty() ? Json() : Json::parse(rows[0][0]);
    }

    void store(Connection& db, const Document& document) const {
        constexpr auto remove = "DELETE FROM documents WHERE collection = :a AND name = :b";
        constexpr auto replace =
            "INSERT INTO documents (collection, name, rank_sort, body) VALUES (:a, :b, :c, :d) "
            "ON CONFLICT (collection, name) DO UPDATE SET rank_sort = excluded.rank_sort, body = excluded.body";
        if (document.body.empty()) db.run(remove, {collection, document.name});
        else db.run(replace, {collection, document.name, document.rankSort, document.body});
    }

    const std::string collection;
    bool emptied = false;
    std::vector<Document> whole;
    // The pointers lead to the changes given to JsonTree::write, which outlive the drafts.
    std::map<std::string, std::vector<const JsonTree::Change*>> inside;  // by document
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
    // For users/7/GoodsData/a/0 the row is users/7's GoodsData, and the loop steps to "a" and then
    // to "0". It ends early where a name leads nowhere.
    for (std::size_t depth = documentDepth; node && depth < path.size(); ++depth) node = childOf(*node, path[depth]);
    return node ? node->dump() : "null";
}

std::string JsonTree::readBest(const std::string& board, int places) {
    // The limit must cut off the lowest, so the query begins with the highest and the result is
    // turned round afterwards. Of the keys 5, 7 and 9 with two places, it finds 9 and 7 and
    // returns 7 and 9. JSON text keeps that order because objectOf writes it by hand.
    auto best = database.rows(
        2, "SELECT name, body FROM documents WHERE collection = :a ORDER BY rank_sort DESC, name DESC LIMIT :b",
        {"rankings/" + board, places});
    std::ranges::reverse(best);
    return objectOf(best);
}

// Collections are locked in the order of their names, so that two writers can't wait for each other.
void JsonTree::write(const std::vector<Change>& changes, const std::function<void(Connection&)>& check) {
    std::map<std::string, Draft> drafts;
    for (const Change& change : changes) {
        const std::string collection = collectionOf(change.path);
        // The first change to a collection makes its draft; later ones find it and are added to
        // it.
        drafts.try_emplace(collection, collection).first->second.add(change);
    }
    database.transaction([&](Connection& db) {
        for (auto& [collection, draft] : drafts) draft.store(db);
        check(db);
    });
}

void JsonTree::trimBoard(const std::string& board, int places) {
    const std::string collection = "rankings/" + board;
    database.transaction([&](Connection& db) {
        db.lock(collection);
        // The order is the same as in readBest, down to the names that settle equal keys, so the
        // entries kept are those that readBest shows for as many places. With 0 places nothing
        // would be kept.
        db.run(
            "DELETE FROM documents WHERE collection = :a AND name NOT IN "
            "(SELECT name FROM documents WHERE collection = :b ORDER BY rank_sort DESC, name DESC LIMIT :c)",
            {collection, collection, places});
    });
}

// Works on the caller's connection, so that the save goes in the same transaction as whatever else
// the caller does there. The lock is the one that a write to this save takes.
void JsonTree::removeUser(Connection& db, const std::string& user) {
    db.lock("users/" + user);
    db.run("DELETE FROM documents WHERE collection = :a", {"users/" + user});
}

}  // namespace server
