/*
 * Runs the game as a process of its own on a virtual screen and handles it from outside, as a user
 * would. Desktop starts Xvfb and a window manager, Program starts and ends processes, and RealGame
 * finds the window by the process id, sends clicks and keys through xdotool and cuts the window's
 * picture out of the screen. Waiting goes through waitUntil, which looks again and again and
 * leaves a picture of the screen behind when it gives up.
 */
#include "RealGame.h"

#include <signal.h>
#include <sys/prctl.h>
#include <sys/wait.h>
#include <unistd.h>

#include <chrono>
#include <cstdio>
#include <fstream>
#include <thread>

#include "Step.h"
#include "engine/pictures/BitmapFiles.h"
#include "engine/platform/DataFolder.h"

namespace fs = std::filesystem;
using namespace std::chrono_literals;

namespace {

// Absolute, because the game is started from another folder and must still find it.
fs::path home() { return fs::absolute(dataFolder()).parent_path() / "real"; }

// The screen, and what gives its windows frames and the keys. No key repeats, however long a busy machine holds it, and
// the screen stays as it is while no program uses it.
struct Desktop {
    Desktop() {
        fs::create_directories(home());
        // A number left from an earlier run would be read as that of the new screen.
        fs::remove(number);
        // Xvfb picks a free display by itself and writes its number to descriptor 3, which the
        // shell leads into the file. With -fbdir it keeps its picture in the same folder.
        screen.emplace(fmt::format("Xvfb -displayfd 3 -fbdir {} -screen 0 1000x800x24 -r -noreset -nolisten tcp 3> {}",
                                   home().string(), number.string()),
                       SIGTERM);
        std::string display;
        // The end of Xvfb also ends the wait, so that a failed start is told at once and not after
        // two minutes.
        waitUntil([&] { return std::getline(std::ifstream(number), display) || screen->ended(); }, "no screen");
        if (screen->ended()) fail("Xvfb does not start");
        // Before the window manager, xdotool and the game are started, since they inherit it.
        setenv("DISPLAY", (":" + display).c_str(), true);
        frames.emplace("openbox --config-file /etc/xdg/openbox/rc.xml", SIGKILL);
    }

    const fs::path number = home() / "display";
    // Destroyed in reverse order: the window manager goes first, then the screen on which it runs.
    std::optional<Program> screen, frames;
};

// Xvfb keeps its picture in a file: a head of big-endian numbers, a table of colours, and the pixels.
Bitmap wholeScreen() {
    std::ifstream file(home() / "Xvfb_screen0", std::ios::binary);
    std::array<std::uint32_t, 25> head{};
    file.read(reinterpret_cast<char*>(head.data()), sizeof head);
    // Turns the big-endian numbers round for a little-endian machine.
    for (std::uint32_t& number : head) number = __builtin_bswap32(number);
    const auto [size, width, height, colours] = std::tuple(head[0], head[4], head[5], head[19]);
    Bitmap screen{static_cast<int>(width), static_cast<int>(height), std::vector<std::uint32_t>(width * height)};
    // The size of the head is taken from the head itself, as it may be longer than the 25 numbers
    // read here. Each colour takes 12 bytes.
    file.seekg(size + 12 * colours);
    file.read(reinterpret_cast<char*>(screen.pixels.data()), 4 * width * height);
    // Swaps red and blue and makes the pixel opaque: 0x00112233 is shifted to 0x11223300, turned
    // round to 0x00332211 and ends as 0xff332211.
    for (std::uint32_t& pixel : screen.pixels) pixel = __builtin_bswap32(pixel << 8) | 0xff000000;
    return screen;
}

std::string xdotool(const std::string& words) {
    // The time limit keeps a hanging xdotool from holding up the test. The answer still has its
    // line end, and is empty when nothing was printed.
    const std::unique_ptr<FILE, int (*)(FILE*)> pipe(popen(("timeout 60 xdotool " + words).c_str(), "r"), pclose);
    std::string answer;
    for (int letter; (letter = std::fgetc(pipe.get())) != EOF;) answer += static_cast<char>(letter);
    return answer;
}

// All copies of the game share it.
std::shared_ptr<Desktop> desktopNow() {
    // Weak, so that the desktop goes with the last game that holds it, and the next game starts a
    // new one.
    static std::weak_ptr<Desktop> current;
    auto desktop = current.lock();
    if (!desktop) current = desktop = std::make_shared<Desktop>();
    return desktop;
}

// From another folder, without sound. The libraries of the desktop leak.
std::string startsGame() {
    // Found from the running test program: for build/tests/all it is build/dandelion.
    const fs::path game = fs::read_symlink("/proc/self/exe").parent_path().parent_path() / "dandelion";
    return fmt::format(
        "env -C / XDG_DATA_HOME={} SDL_VIDEODRIVER=x11 SDL_AUDIODRIVER=dummy ASAN_OPTIONS=detect_leaks=0 {}",
        RealGame::savedData().string(), game.string());
}

}  // namespace

void waitUntil(const std::function<bool()>& done, const std::string& otherwise) {
    constexpr std::chrono::milliseconds patience = 120s, glance = 50ms;
    for (const auto start = std::chrono::steady_clock::now(); !done(); std::this_thread::sleep_for(glance)) {
        if (std::chrono::steady_clock::now() - start < patience) continue;
        const fs::path picture = fs::temp_directory_path() / "real.png";
        writePng(wholeScreen(), picture);
        fail(fmt::format("{}: see {}", otherwise, picture.string()));
    }
}

// After fork both processes run this constructor. The parent has the child's id and returns; the
// child has 0 and turns into the command.
Program::Program(const std::string& command, int farewell) : id(fork()), farewell(farewell) {
    if (id != 0) return;
    // The kernel sends this signal when the parent dies, so that a crashed test leaves no
    // processes behind. The setting outlasts execl.
    prctl(PR_SET_PDEATHSIG, farewell);
    // The exec within the shell replaces it, so that id is that of the command itself. The signals
    // and the search for the window need that.
    execl("/bin/sh", "sh", "-c", ("exec " + command).c_str(), nullptr);
    // Reached only if the shell cannot be started. _exit skips the clean-up that belongs to the
    // parent.
    _exit(127);
}

Program::~Program() {
    // Once the end has been collected, the id may belong to another process and must get no
    // signal.
    if (ended()) return;
    kill(id, farewell);
    waitpid(id, nullptr, 0);
}

std::optional<int> Program::ended() {
    // An end can be collected only once, so the answer is kept for later calls. Death by a signal
    // counts as in a shell: SIGKILL, which is 9, gives 137.
    if (int status = 0; !answer && waitpid(id, &status, WNOHANG) == id)
        answer = WIFEXITED(status) ? WEXITSTATUS(status) : 128 + WTERMSIG(status);
    return answer;
}

fs::path RealGame::savedData() { return home() / "data"; }

RealGame::RealGame() : desktop(desktopNow()), program(startsGame(), SIGKILL) {
    const std::string search = fmt::format("search --onlyvisible --pid {} 2> /dev/null", program.id);
    // Starting takes a while, so the search is repeated until a visible window turns up or the
    // game has ended.
    waitUntil([&] { return !(window = xdotool(search)).empty() || program.ended(); }, "the game opens no window");
    if (program.ended()) fail(fmt::format("the game ends with {}", *program.ended()));
    window.pop_back();  // the end of the line
}

// xdotool tells the size of the window, but not where it lies in its frame: the pointer does.
Bitmap RealGame::picture() {
    if (program.ended()) fail(fmt::format("the game has ended with {}", *program.ended()));
    int left = 0, top = 0, width = 0, height = 0;
    // Moves the pointer to the window's upper left corner and asks where on the screen that is.
    // Taking a picture therefore leaves the pointer there.
    const std::string told =
        xdotool(fmt::format("getwindowgeometry --shell {0} mousemove --window {0} 0 0 getmouselocation", window));
    if (std::sscanf(told.c_str(), "WINDOW=%*d X=%*d Y=%*d WIDTH=%d HEIGHT=%d SCREEN=%*d x:%d y:%d", &width, &height,
                    &left, &top) != 4)
        fail("the window is gone");
    return cut(wholeScreen(), left, top, width, height);
}

void RealGame::click(Vec2 pixel) { point(pixel, "click 1"); }
// Button 5 is the wheel turned down, one click for each notch.
void RealGame::wheel(Vec2 pixel, const std::string& notches) { point(pixel, "click --repeat " + notches + " 5"); }

void RealGame::point(Vec2 pixel, const std::string& andThen) {
    // Moving and clicking go in one call, with the pixel rounded to whole numbers.
    xdotool(fmt::format("mousemove --window {} {:.0f} {:.0f} {}", window, pixel.x, pixel.y, andThen));
}

void RealGame::type(const std::string& words) { xdotool("type " + words); }

void RealGame::resize(const std::string& width, const std::string& height) {
    xdotool(fmt::format("windowsize {} {} {}", window, width, height));
}

// The keys go to the window manager, so the game is asked to close and can still save. They are
// sent only once the window is active.
void RealGame::close() { xdotool(fmt::format("windowactivate --sync {} key alt+F4", window)); }

void RealGame::expectEnd(int answer) {
    waitUntil([&] { return program.ended().has_value(); }, "the game goes on");
    if (program.ended() != answer) fail(fmt::format("the game ends with {}", *program.ended()));
}

// The part may reach beyond the picture: pixels outside become 0, and the size stays as asked for.
Bitmap cut(const Bitmap& from, int left, int top, int width, int height) {
    Bitmap part{width, height, {}};
    for (int y = top; y < top + height; ++y)
        for (int x = left; x < left + width; ++x)
            part.pixels.push_back(
                x >= 0 && y >= 0 && x < from.width && y < from.height ? from.pixels[y * from.width + x] : 0);
    return part;
}
