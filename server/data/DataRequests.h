#pragma once

#include "server/base/Http.h"
#include "server/data/JsonTree.h"

namespace server {

class Users;

// The JSON tree as the web sees it, and who may do what in it
class DataRequests {
   public:
    DataRequests(Database& database, Users& users) : tree(database), users(users) {}

    static constexpr std::string_view ending = ".json";
    Response answer(const Request& request);  // to any path with that ending

    Response cleanRankings(const Request& request);

   private:
    Response read(const Request& request, const JsonTree::Path& path);
    Response write(const Request& request, const JsonTree::Path& path);

    JsonTree tree;
    Users& users;
};

}  // namespace server
