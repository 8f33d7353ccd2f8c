#include "server/identity/SignIn.h"

#include <nlohmann/json.hpp>

#include "server/base/Input.h"
#include "server/base/Secrets.h"
#include "server/identity/Users.h"

namespace server {

namespace {

// Only a port is taken from the request: no link can send a code to another computer.
Fields attemptOf(const Request& request) {
    const std::string port = request.field("port");
    if (port.empty() || port.size() > 5 || port.find_first_not_of("0123456789") != port.npos)
        throw Refused(400, "bad-port");
    Fields attempt{{"game", "http://127.0.0.1:" + port + "/"},
                   {"language", std::to_string(Pages::languageOf(request.field("language")))},
                   {"nonce", newSecret()},
                   {"verifier", newSecret()}};
    for (const std::string name : {"provider", "state", "challenge"}) {
        attempt[name] = request.field(name);
        if (attempt[name].empty() || !isPlainText(attempt[name], 128)) throw Refused(400, "bad-" + name);
    }
    return attempt;
}

Response backToGame(const Fields& attempt, const std::string& name, const std::string& value) {
    return redirectTo(withQuery(attempt.at("game"), {{"state", attempt.at("state")}, {name, value}}));
}

struct Complaint {
    int status;
    Pages::Text text;
};

Complaint complaintOf(Passwords::Verdict verdict) {
    using enum Passwords::Verdict;
    static const std::map<Passwords::Verdict, Complaint> complaints{{Wrong, {403, Pages::Text::Wrong}},
                                                                    {TooFast, {429, Pages::Text::TooFast}},
                                                                    {Busy, {503, Pages::Text::TooFast}},
                                                                    {NameTaken, {403, Pages::Text::NameTaken}},
                                                                    {Unfit, {403, Pages::Text::Rules}}};
    return complaints.at(verdict);
}

}  // namespace

Response SignIn::providers(const Request&) {
    Json names = Json::array();
    for (auto& [name, issuer] : settings.issuers) names.push_back(name);
    return {.body = names.dump()};
}

Response SignIn::start(const Request& request) {
    const Fields attempt = attemptOf(request);
    if (!hasOwnPage() && !settings.issuers.contains(attempt.at("provider")))
        return backToGame(attempt, "error", "no-such-provider");
    const std::string secret = tickets.issue(Tickets::attempt, {"", attempt});
    if (hasOwnPage()) return pages.password(Pages::languageOf(attempt.at("language")), secret);
    try {
        return redirectTo(openId(attempt).signInPage(secret, settings.now()));
    } catch (const std::exception& error) {
        return fail(attempt, error);
    }
}

Response SignIn::password(const Request& request) {
    const std::string secret = request.field("attempt");
    const auto attempt = tickets.look(Tickets::attempt, secret);
    if (!attempt || !hasOwnPage()) return pages.tooLate();

    const std::string name = Passwords::accountName(request.field("name")), password = request.field("password");
    const bool byProxy = !request.realIp.empty() && addressBytes(request.peer) == addressBytes(settings.proxy);
    const auto verdict = request.field("wish") == "create"
                             ? passwords.create(name, password)
                             : passwords.check(name, password, byProxy ? request.realIp : request.peer);
    if (verdict != Passwords::Verdict::Fine) {
        const auto [status, complaint] = complaintOf(verdict);
        Response page = pages.password(Pages::languageOf(attempt->details.at("language")), secret, name, complaint);
        page.status = status;
        return page;
    }
    tickets.take(Tickets::attempt, secret);
    return succeed(attempt->details, Passwords::provider, name);
}

Response SignIn::callback(const Request& request) {
    const auto attempt = tickets.take(Tickets::attempt, request.field("state"));
    if (!attempt || !settings.issuers.contains(attempt->details.at("provider"))) return pages.tooLate();
    const Fields& details = attempt->details;
    try {
        if (request.field("code").empty())
            throw std::runtime_error(OpenId::complaint(request.field("error"), request.field("error_description")));
        const OpenId signIn = openId(details);
        return succeed(details, signIn.issuer.address, signIn.subjectFor(request.field("code"), settings.now()));
    } catch (const std::exception& error) {
        return fail(details, error);
    }
}

Response SignIn::token(const Request& request) {
    const Json asked = parseJson(request.body);
    const auto code = tickets.take(Tickets::code, textIn(asked, "code"));
    if (!code || !sameSecret(digestOf(textIn(asked, "verifier")), code->details.at("challenge")))
        throw Refused(401, "bad-code");
    return users.beginSession(code->user, code->details.at("subject"));
}

OpenId SignIn::openId(const Fields& attempt) {
    const std::string& provider = attempt.at("provider");
    return {discoveries.at(provider), settings.issuers.at(provider), settings.publicAddress + "/auth/callback",
            attempt.at("nonce"), attempt.at("verifier")};
}

Response SignIn::succeed(const Fields& attempt, const std::string& provider, const std::string& subject) {
    const Tickets::Ticket ticket{users.userOfAccount(provider, subject),
                                 {{"subject", subject}, {"challenge", attempt.at("challenge")}}};
    return backToGame(attempt, "code", tickets.issue(Tickets::code, ticket));
}

Response SignIn::fail(const Fields& attempt, const std::exception& error) const {
    settings.logError("sign-in at " + attempt.at("provider") + ": " + error.what());
    return backToGame(attempt, "error", "refused");
}

}  // namespace server
