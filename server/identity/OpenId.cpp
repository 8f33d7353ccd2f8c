#include "server/identity/OpenId.h"

#include <nlohmann/json.hpp>

#include "server/base/Http.h"
#include "server/base/Input.h"
#include "server/base/Secrets.h"

namespace server {

namespace {

void need(bool holds, const std::string& what) {
    if (!holds) throw std::runtime_error("issuer: wrong " + what);
}

Json ask(const std::string& address, const Request& request = {}) {
    need(keepsSecrets(address), "address");
    const Response answer = fetch(address, request);
    need(answer.status == 200, "status " + std::to_string(answer.status));
    return parseJson(answer.body);
}

std::string endpoint(const Issuer& issuer, const char* name) {
    const Json configuration = ask(issuer.address + "/.well-known/openid-configuration");
    need(textIn(configuration, "issuer") == issuer.address, "issuer");
    const std::string address = textIn(configuration, name);
    need(keepsSecrets(address), name);
    return address;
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

std::string OpenId::signInPage(const std::string& state) const {
    return withQuery(endpoint(issuer, "authorization_endpoint"), {{"response_type", "code"},
                                                                  {"scope", "openid"},
                                                                  {"client_id", issuer.clientId},
                                                                  {"redirect_uri", callback},
                                                                  {"state", state},
                                                                  {"nonce", nonce}});
}

std::string OpenId::subjectFor(const std::string& code, std::int64_t now) const {
    const Fields form{{"grant_type", "authorization_code"},
                      {"code", code},
                      {"redirect_uri", callback},
                      {"client_id", issuer.clientId},
                      {"client_secret", issuer.clientSecret}};
    const Json tokens = ask(endpoint(issuer, "token_endpoint"), {.method = "POST", .fields = form});
    Json claims = claimsOf(textIn(tokens, "id_token"));
    need(textIn(claims, "iss") == issuer.address, "issuer");
    need(claims["aud"] == issuer.clientId || claims["aud"] == Json::array({issuer.clientId}), "audience");
    need(claims["exp"].is_number() && claims["exp"] > now, "expiry");
    need(sameSecret(textIn(claims, "nonce"), nonce), "nonce");
    const std::string subject = textIn(claims, "sub");
    need(!subject.empty() && isPlainText(subject, 255), "subject");
    return subject;
}

}  // namespace server
