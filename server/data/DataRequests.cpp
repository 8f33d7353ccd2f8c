/*
 * Turns requests for paths of the JSON tree into reads and writes, once it is settled who may
 * touch which path. Boards can be read without asking who calls, while a save opens only to its
 * own user. A write is broken into changes, and each one must pass on its own before the tree sees
 * the first. The user is checked again inside the tree's transaction.
 */
#include "server/data/DataRequests.h"

#include <charconv>
#include <nlohmann/json.hpp>

#include "server/data/Boards.h"
#include "server/identity/Users.h"

namespace server {

namespace {

using Path = JsonTree::Path;

constexpr std::size_t mostChanges = 10'000;
constexpr int mostPlaces = 1'000;

bool isOnBoard(const Path& path) { return path.size() >= 2 && path[0] == "rankings" && Board::all.contains(path[1]); }
bool isSaveOf(const std::string& user, const Path& path) {
    return path.size() >= 2 && path[0] == "users" && path[1] == user;
}
bool isEntryOf(const std::string& user, const Path& path) {
    return isOnBoard(path) && path.size() >= 3 && path[2] == user;
}

// The whole text must be a number: "10x" stops at the x. Empty text, or a number too large for an
// int, leaves count at 0 and is refused with the negative ones.
int countOf(const std::string& text) {
    int count = 0;
    const char* end = text.data() + text.size();
    if (std::from_chars(text.data(), end, count).ptr != end || count < 1) throw Refused(400, "bad-query");
    return count;
}

// The members of an update name their places, from this path on.
std::vector<JsonTree::Change> changesOf(const std::string& path, const Json& update) {
    if (!update.is_object()) throw Refused(400, "no-object");
    if (update.size() > mostChanges) throw Refused(413, "too-large");
    std::vector<JsonTree::Change> changes;
    // Each change refers to its value inside the update, so the update has to outlive the changes.
    // A key may hold slashes: "7/score" under rankings/Money leads to rankings/Money/7/score.
    for (auto& member : update.items()) changes.push_back({pathOf(path + "/" + member.key()), member.value()});
    return changes;
}

std::string pathIn(const Request& request) {
    // "/users/7.json" has 13 characters; without the slash and the ending's 5, "users/7" remains.
    // The path must carry the ending.
    return request.path.substr(1, request.path.size() - 1 - DataRequests::ending.size());
}

}  // namespace

Response DataRequests::answer(const Request& request) {
    const Path path = pathOf(pathIn(request));
    if (request.method == "POST") throw Refused(405, "no-such-method");
    return request.method == "GET" ? read(request, path) : write(request, path);
}

Response DataRequests::read(const Request& request, const Path& path) {
    if (!isOnBoard(path) && !isSaveOf(users.userOf(request), path)) throw Refused(403, "forbidden");
    const bool wholeBoard = isOnBoard(path) && path.size() == 2;
    if (!request.fields.contains("orderBy"))
        return {.body = wholeBoard ? tree.readBest(path[1], mostPlaces) : tree.read(path)};
    if (!wholeBoard || request.field("orderBy") != "rankSort") throw Refused(400, "bad-query");
    const int places = countOf(request.field("last"));
    if (places > mostPlaces) throw Refused(400, "bad-query");
    return {.body = tree.readBest(path[1], places)};
}

// The operator looks after the boards. Saves are closed to the operator's token, too.
Response DataRequests::write(const Request& request, const Path& path) {
    const bool byOperator = users.isOperator(request);
    const std::string user = byOperator ? "" : users.userOf(request);
    // A null value removes, so DELETE needs no way of its own through the tree.
    const Json value = request.method == "DELETE" ? Json() : parseJson(request.body);
    const auto changes =
        request.method == "PATCH" ? changesOf(pathIn(request), value) : std::vector<JsonTree::Change>{{path, value}};
    for (auto& change : changes) {
        const bool own = isSaveOf(user, change.path) || isEntryOf(user, change.path);
        if (!(byOperator ? isOnBoard(change.path) : own)) throw Refused(403, "forbidden");
    }
    tree.write(changes, [&](Connection& db) {
        if (!byOperator) users.needUser(db, request);
    });
    return {.body = "{}"};
}

Response DataRequests::cleanRankings(const Request& request) {
    users.needOperator(request);
    const Json asked = parseJson(request.body);
    // The number 50 becomes "50" and passes. A string keeps its quotes in the dump and is refused,
    // as is a missing member.
    const int places = countOf(asked.contains("maxRankCount") ? asked["maxRankCount"].dump() : "");
    const std::string board = textIn(asked, "gameMode");
    if (!Board::all.contains(board)) throw Refused(404, "no-such-board");
    tree.trimBoard(board, places);
    return {.body = "{}"};
}

}  // namespace server
