/*
 * Serves two tables as text: a version sheet, stored whole in a single row, and the tester codes
 * with a mark for those used. The operator replaces the sheet and adds codes; markUsed turns a
 * code from unused to used once. Codes pass through codeIn when they are added and when they are
 * asked for, so both sides compare the same spelling.
 */
#include "server/data/Sheets.h"

#include <algorithm>

#include "server/base/Database.h"
#include "server/base/Input.h"
#include "server/identity/Users.h"

namespace server {

namespace {

Response csv(std::string text) { return {.body = std::move(text), .contentType = "text/csv; charset=utf-8"}; }
Response word(std::string text) { return {.body = std::move(text), .contentType = "text/plain"}; }

std::vector<std::string> linesOf(std::string text) {
    // The three bytes are UTF-8's byte order mark, which would otherwise stick to the first cell.
    // Without carriage returns and empty lines, files with either kind of line ending give the
    // same lines.
    if (text.starts_with("\xEF\xBB\xBF")) text.erase(0, 3);
    std::erase(text, '\r');
    auto lines = partsOf(text, '\n');
    std::erase(lines, "");
    return lines;
}

// In capitals. Empty when the cell holds more than letters and digits between its blanks and quotes.
std::string codeIn(std::string cell) {
    // A cell of "tst 12" in quotes becomes TST12, while tst-12 becomes empty. The signs are
    // unsigned because the functions of cctype aren't defined for negative values.
    std::erase_if(cell, [](unsigned char sign) { return sign == '"' || std::isspace(sign); });
    if (!std::ranges::all_of(cell, [](unsigned char sign) { return std::isalnum(sign); })) return "";
    std::ranges::transform(cell, cell.begin(), [](unsigned char sign) { return std::toupper(sign); });
    return cell;
}

}  // namespace

Response Sheets::version(const Request&) {
    const auto rows = database.rows(1, "SELECT body FROM sheets WHERE name = 'version'");
    // Until a sheet has been set, the game's own version is given with an empty notice and update.
    return csv(rows.empty() ? "VERSION_AOS," + gameVersion + "\nNOTICE,\nUPDATE,\n" : rows[0][0]);
}

Response Sheets::setVersion(const Request& request) {
    users.needOperator(request);
    std::string sheet;
    for (std::string line : linesOf(request.body)) {
        std::ranges::replace(line, '\t', ',');
        if (!isPlainText(line, line.size())) throw Refused(400, "no-text");
        sheet += line + "\n";
    }
    database.run("INSERT INTO sheets VALUES ('version', :a) ON CONFLICT (name) DO UPDATE SET body = excluded.body",
                 {sheet});
    return version(request);
}

Response Sheets::testers(const Request& request) {
    const auto rows =
        users.isOperator(request)
            ? database.rows(2, "SELECT code, used FROM tester_codes ORDER BY code")
            : database.rows(2, "SELECT code, used FROM tester_codes WHERE code = :a", {codeIn(request.field("code"))});
    std::string sheet;
    for (auto& row : rows) sheet += row[0] + (row[1] == "0" ? ",FALSE\n" : ",TRUE\n");
    return csv(sheet);
}

// A code that is there already stays as it is: a list that is sent twice pays nobody twice.
Response Sheets::addTesters(const Request& request) {
    users.needOperator(request);
    // One bad line throws and so undoes the codes added before it.
    database.transaction([&](Connection& db) {
        for (const std::string& line : linesOf(request.body)) {
            const std::string code = codeIn(line);
            // Also refuses the lines for which codeIn gave nothing.
            if (code.find("TST") == code.npos) throw Refused(400, "bad-code");
            db.run("INSERT INTO tester_codes VALUES (:a, 0) ON CONFLICT DO NOTHING", {code});
        }
    });
    return testers(request);
}

Response Sheets::markUsed(const Request& request) {
    const std::string code = codeIn(request.field("code"));
    // The condition on used is part of the update, so testing and marking are one step: of two
    // requests for the same code only one is told UPDATED. The query after it only finds out why
    // nothing changed.
    if (database.run("UPDATE tester_codes SET used = 1 WHERE code = :a AND used = 0", {code})) return word("UPDATED");
    const bool known = !database.rows(1, "SELECT code FROM tester_codes WHERE code = :a", {code}).empty();
    return word(known ? "ALREADY_USED" : "NOT_FOUND");
}

}  // namespace server
