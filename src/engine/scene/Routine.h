#pragma once

#include <coroutine>
#include <exception>
#include <functional>
#include <memory>
#include <optional>
#include <utility>
#include <variant>

#include "engine/base/Ref.h"

class Object;
class Run;

struct RoutinePromise {
    Run* run = nullptr;
    std::coroutine_handle<> waiter;
    RoutinePromise* awaits = nullptr;  // the routine that runs inside this one
    std::exception_ptr error;

    std::optional<Ref<const Target>> self;  // of a member routine
    bool orphaned() const { return self && !*self; }

    struct Back {  // to the routine that awaits this one, or out of the run
        bool await_ready() noexcept { return false; }
        template <class Promise>
        std::coroutine_handle<> await_suspend(std::coroutine_handle<Promise> ended) noexcept {
            const auto next = ended.promise().waiter;
            return next ? next : std::noop_coroutine();
        }
        void await_resume() noexcept {}
    };
    std::suspend_always initial_suspend() { return {}; }
    Back final_suspend() noexcept { return {}; }
    void unhandled_exception() { error = std::current_exception(); }
};

template <class T>
struct RoutineResult : RoutinePromise {
    std::optional<T> value;
    template <class V>
    void return_value(V&& result) {
        value.emplace(std::forward<V>(result));
    }
    T take() { return std::move(*value); }
};
template <>
struct RoutineResult<void> : RoutinePromise {
    void return_void() {}
    void take() {}
};

// A scene, a walk, a timer, written as straight code. It does nothing until it is started on an object
// (object.start(greet())) or awaited by another routine (co_await greet()). Parameters are taken by value.
// A component's own routine ends with that component, wherever it runs. Whoever awaited it goes on: a walk whose figure
// is gone is over, and answers false. Other answers can't be made up: they are an error.
template <class T>
class [[nodiscard]] RoutineOf {
   public:
    struct promise_type : RoutineResult<T> {
        promise_type() = default;
        promise_type(const Target& component, const auto&... parameters) { this->self.emplace(component); }

        RoutineOf get_return_object() { return RoutineOf(std::coroutine_handle<promise_type>::from_promise(*this)); }
    };

    RoutineOf(RoutineOf&& o) noexcept : handle(std::exchange(o.handle, nullptr)) {}
    RoutineOf& operator=(RoutineOf o) noexcept {
        std::swap(handle, o.handle);
        return *this;
    }
    ~RoutineOf() {
        if (handle) handle.destroy();
    }

    struct Inside;  // awaits it as a part of the waiter's own run
    Inside operator co_await() && { return {handle}; }

   private:
    friend class Run;
    explicit RoutineOf(std::coroutine_handle<promise_type> handle) : handle(handle) {}
    std::coroutine_handle<promise_type> handle;
};
using Routine = RoutineOf<void>;

template <class T>
struct RoutineOf<T>::Inside {
    std::coroutine_handle<promise_type> inner;
    RoutinePromise* outer = nullptr;

    bool await_ready() { return inner.promise().orphaned(); }
    template <class Promise>
    std::coroutine_handle<> await_suspend(std::coroutine_handle<Promise> waiter) {
        outer = &waiter.promise();
        outer->awaits = &inner.promise();
        inner.promise().run = outer->run;
        inner.promise().waiter = waiter;
        return inner;
    }
    T await_resume() {
        if (outer) outer->awaits = nullptr;
        if (inner.promise().error) std::rethrow_exception(inner.promise().error);
        if (inner.done()) return inner.promise().take();
        if constexpr (std::is_void_v<T> || std::is_same_v<T, bool>) return T();
        else throw EmptyRef();
    }
};

// The place where a routine waits, for whatever wakes it. Waking it twice, or after it was stopped, does nothing.
struct Waiting {
    std::weak_ptr<Run> run;
    unsigned wait = 0;

    bool over() const;
    bool orphaned() const;  // the component whose routine waits here is gone
    void wake() const;
};

// One started routine with everything that it awaits inside itself.
class Run : public std::enable_shared_from_this<Run> {
   public:
    Run(Object* host, Routine routine);
    ~Run() { end(); }

    void resume();
    void stop();  // at once, or at its next wait while it runs
    Waiting waitAt(std::coroutine_handle<> place);

    static void endOrphans();  // while the memory of their components still stands

    bool ended() const { return state == State::Ended; }
    bool stopped() const { return ended() && !finished; }

    Object* const host;          // none for a Task
    std::exception_ptr failure;  // the error that ended it
    bool awaited = false;        // then its error reaches the waiter, and is told there

   private:
    friend struct Waiting;
    enum class State { Waiting, Running, Ended };
    void end();
    RoutinePromise* orphan() const;  // the outermost one

    std::coroutine_handle<Routine::promise_type> root;
    std::coroutine_handle<> place;
    unsigned waits = 0;
    State state = State::Waiting;
    bool stopping = false, finished = false;
};

// What a routine can wait for. A wait ends on the first tick at or after its time.
struct Wait {
    enum class Kind { Game, Real } kind;
    double length = 0;

    bool await_ready() { return false; }
    template <class Promise>
    void await_suspend(std::coroutine_handle<Promise> place) {
        schedule(place.promise().run->waitAt(place));
    }
    void await_resume() {}

   private:
    void schedule(Waiting place) const;
};
inline Wait nextTick() { return {Wait::Kind::Real}; }
inline Wait seconds(double length) { return {Wait::Kind::Game, length}; }
inline Wait realSeconds(double length) { return {Wait::Kind::Real, length}; }

// Waits until the condition holds; it is asked at once and then once a tick.
struct Until {
    std::function<bool()> condition;
    std::exception_ptr error = nullptr;

    bool await_ready() { return condition(); }
    template <class Promise>
    void await_suspend(std::coroutine_handle<Promise> place) {
        schedule(place.promise().run->waitAt(place));
    }
    void await_resume() {
        if (error) std::rethrow_exception(error);
    }

   private:
    void schedule(Waiting place);
};
inline Until until(std::function<bool()> condition) { return {std::move(condition)}; }

// A routine that was started. Awaiting it waits for its end; when it is stopped, so is whoever awaits it.
// Nobody waits for one that was never started.
class Running {
   public:
    Running() = default;
    explicit Running(std::shared_ptr<Run> run) : run(std::move(run)) {}

    bool running() const { return run && !run->ended(); }
    void stop() {
        if (run) run->stop();
    }

    struct Beside : Until {
        std::shared_ptr<Run> run;

        template <class Promise>
        void await_suspend(std::coroutine_handle<Promise> waiter) {
            run->awaited = true;
            condition = [run = run, waiting = waiter.promise().run->weak_from_this()] {
                if (run->stopped() && !run->failure) waiting.lock()->stop();
                return run->ended();
            };
            Until::await_suspend(waiter);
        }
        void await_resume() {
            if (run && run->failure) std::rethrow_exception(run->failure);
        }
    };
    Beside operator co_await() const {
        return {until([run = run] { return !run || (run->ended() && !run->stopped()); }), run};
    }

   private:
    std::shared_ptr<Run> run;
};

// Starts a routine that belongs to no object and runs to its end.
Running startUnowned(Routine routine);

// Work that must outlive everything, such as an upload: it starts at once and ends in a value or an error.
//     Task<bool> save() { return upload(everything()); }
template <class T = void>
class Task {
   public:
    Task(RoutineOf<T> work) : outcome(std::make_shared<Outcome>()) { startUnowned(carryOut(std::move(work), outcome)); }

    bool done() const { return outcome->done; }

    struct Awaiting;
    Awaiting operator co_await() const {
        return {until([outcome = outcome] { return outcome->done; }), outcome};
    }

   private:
    struct Outcome {
        bool done = false;
        std::exception_ptr error;
        std::optional<std::conditional_t<std::is_void_v<T>, std::monostate, T>> value;
    };
    static Routine carryOut(RoutineOf<T> work, std::shared_ptr<Outcome> outcome) {
        try {
            if constexpr (std::is_void_v<T>) {
                co_await std::move(work);
                outcome->value.emplace();
            } else {
                outcome->value = co_await std::move(work);
            }
        } catch (...) {
            outcome->error = std::current_exception();
        }
        outcome->done = true;
    }

    std::shared_ptr<Outcome> outcome;
};

template <class T>
struct Task<T>::Awaiting : Until {
    std::shared_ptr<Outcome> outcome;
    T await_resume() {
        if (outcome->error) std::rethrow_exception(outcome->error);
        return static_cast<T>(*outcome->value);
    }
};
