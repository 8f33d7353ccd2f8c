/*
 * Signs a player in at an OpenID Connect issuer. Discovery fetches the issuer's configuration and
 * keeps it for an hour. From it signInPage builds the address that the browser is sent to, and
 * subjectFor later trades the returned code for an ID token and draws the subject from its claims.
 * Both steps need the same callback, nonce and verifier, and any answer that doesn't fit ends in
 * an exception.
 */
#include "server/identity/OpenId.h"

#include <fmt/format.h>

#include <nlohmann/json.hpp>

#include "server/base/Http.h"
#include "server/base/Input.h"
#include "server/base/Secrets.h"

namespace server {

namespace {

void need(bool holds, const std::string& what) {
    if (!holds) throw std::runtime_error("issuer: wrong " + what);
}

Json ask(Turns& turns, const std::string& address, const Request& request = {}) {
    // The turn is held until the function returns, so it covers the whole fetch and limits how
    // many threads an issuer can hold up.
    const Turn turn(turns);
    if (!turn) throw std::runtime_error("too many wait for the issuer's answer");
    need(keepsSecrets(address), "address");
    const Response answer = fetch(address, request);
    if (answer.status == 200) return parseJson(answer.body);
    // An error's body needn't be JSON. Without exceptions, the parser returns a discarded value
    // instead of throwing.
    const Json told = Json::parse(answer.body, nullptr, false);
    throw std::runtime_error(fmt::format("status {}, {}", answer.status,
                                         OpenId::complaint(textIn(told, "error"), textIn(told, "error_description"))));
}

std::string endpoint(const Json& configuration, const char* name) {
    const std::string address = textIn(configuration, name);
    need(keepsSecrets(address), name);
    return address;
}

// What an issuer takes from a client that hasn't agreed on anything else
bool takesBasicLogin(const Json& configuration) {
    const auto methods = configuration.find("token_endpoint_auth_methods_supported");
    // With a list of only "client_secret_post" the count is 0, and the secret goes among the
    // form's fields.
    return methods == configuration.end() || std::ranges::count(*methods, "client_secret_basic");
}

// The token came straight from the issuer over TLS, which vouches for it in place of its signature.
Json claimsOf(const std::string& idToken) {
    const auto parts = partsOf(idToken, '.');
    need(parts.size() == 3, "id token");
    Json claims = parseJson(fromBase64Url(parts[1]));
    need(claims.is_object(), "id token");
    return claims;
}

}  // namespace

// Nobody waits for an issuer that another request is asking: it may keep silent.
Json Discovery::configurationOf(const Issuer& issuer, std::int64_t now) {
    constexpr int hour = 3600;
    {
        // The lock covers only the look at the cache and is released before the issuer is asked.
        // Requests that find it expired at the same moment may each ask, and the last answer is
        // kept.
        const std::lock_guard lock(mutex);
        if (now < expires) return Json::parse(told);
    }
    Json configuration = ask(turns, issuer.address + "/.well-known/openid-configuration");
    // The names must be equal to the letter, even to a slash at the end. A wrong one throws before
    // it reaches the cache, so the next call asks again.
    need(textIn(configuration, "issuer") == issuer.address, "issuer");
    const std::lock_guard lock(mutex);
    told = configuration.dump();
    expires = now + hour;
    return configuration;
}

std::string OpenId::signInPage(const std::string& state, std::int64_t now) const {
    // The browser carries only the verifier's digest. The verifier itself goes straight to the
    // issuer in subjectFor, which shows that the same side began and ends the sign-in.
    return withQuery(endpoint(discovery.configurationOf(issuer, now), "authorization_endpoint"),
                     {{"response_type", "code"},
                      {"scope", "openid"},
                      {"client_id", issuer.clientId},
                      {"redirect_uri", callback},
                      {"state", state},
                      {"nonce", nonce},
                      {"code_challenge", digestOf(verifier)},
                      {"code_challenge_method", "S256"}});
}

std::string OpenId::subjectFor(const std::string& code, std::int64_t now) const {
    const Json configuration = discovery.configurationOf(issuer, now);
    Request request{.method = "POST",
                    .fields = {{"grant_type", "authorization_code"},
                               {"code", code},
                               {"redirect_uri", callback},
                               {"code_verifier", verifier}}};
    if (takesBasicLogin(configuration))
        request.login = toBase64(encoded(issuer.clientId) + ":" + encoded(issuer.clientSecret));
    else request.fields.insert({{"client_id", issuer.clientId}, {"client_secret", issuer.clientSecret}});
    const Json tokens = ask(discovery.turns, endpoint(configuration, "token_endpoint"), request);
    Json claims = claimsOf(textIn(tokens, "id_token"));
    need(textIn(claims, "iss") == issuer.address, "issuer");
    // The audience may be a string or a list, but a list must hold this client alone. A missing
    // claim is read as null and fails here.
    need(claims["aud"] == issuer.clientId || claims["aud"] == Json::array({issuer.clientId}), "audience");
    // The type is tested first because JSON values of different types can be compared, too: a
    // string ranks above every number and would pass as a late expiry.
    need(claims["exp"].is_number() && claims["exp"] > now, "expiry");
    // Ties the token to this sign-in: one issued for another carries a different nonce.
    need(sameSecret(textIn(claims, "nonce"), nonce), "nonce");
    const std::string subject = textIn(claims, "sub");
    need(!subject.empty() && isPlainText(subject, 255), "subject");
    return subject;
}

std::string OpenId::complaint(const std::string& error, const std::string& description) {
    constexpr std::size_t longest = 300;
    const std::string text = description.empty() ? error : error + ": " + description;
    // Cutting at 300 bytes may split a character, and the dump would throw at the broken one if it
    // weren't told to replace it. The dump also escapes line breaks and all but ASCII, so the text
    // stays on one line of a log.
    return Json(text.substr(0, longest)).dump(-1, ' ', true, Json::error_handler_t::replace);
}

}  // namespace server
