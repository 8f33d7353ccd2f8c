#pragma once

#include <functional>
#include <string>
#include <vector>

#include "server/base/Input.h"

namespace server {

class Connection;
class Database;

// One large JSON value. A row of the database holds a document, which is what stands three names deep:
// users/ID/GoodsData, rankings/Money/ID. Paths begin with the two names of a collection of such documents.
class JsonTree {
   public:
    using Path = std::vector<std::string>;
    struct Change {
        Path path;
        const Json& value;  // null removes
    };

    explicit JsonTree(Database& database) : database(database) {}

    std::string read(const Path& path);  // "null" where nothing is

    std::string readBest(const std::string& board, int places);  // the lowest first

    // All or none. The check is asked last, when nobody can delete the user before this is written; it may throw.
    void write(const std::vector<Change>& changes, const std::function<void(Connection&)>& check);

    void trimBoard(const std::string& board, int places);
    static void removeUser(Connection& db, const std::string& user);

   private:
    Database& database;
};

// "users/ID/GoodsData". Refuses names that are empty, long or no plain text.
JsonTree::Path pathOf(std::string_view text);

}  // namespace server
