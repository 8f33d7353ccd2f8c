/*
 * Hands out the Web made last. Its own ask() fails with NoConnection after nextTick(), so callers
 * meet the error while awaiting.
 */
#include "engine/platform/Web.h"

namespace {

Web* current = nullptr;

RoutineOf<WebAnswer> noAnswer(std::string url) {
    co_await nextTick();
    throw WebError(WebError::Kind::NoConnection, url + ": no connection");
}

}  // namespace

Web::Web() { current = this; }
Web::~Web() { current = nullptr; }
Web& web() { return *current; }

Task<WebAnswer> Web::ask(WebRequest request) { return noAnswer(std::move(request.url)); }
