#include "engine/platform/SafeFiles.h"

#include <gtest/gtest.h>
#include <signal.h>
#include <sys/ptrace.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <map>

#include "TestFolder.h"

namespace {

const std::vector<std::string> names = {"Character.json", "Goods.json", "Quest.json"};

std::vector<FileText> turn(const std::string& text) {
    std::vector<FileText> files;
    for (auto& name : names) files.push_back({name, text});
    return files;
}

// What the next start of the program finds: the text of all files, or "mixed"
std::string turnFound(const std::filesystem::path& folder) {
    finishWriting(folder);
    auto text = readFile(folder / names[0]);
    for (auto& name : names)
        if (readFile(folder / name) != text) return "mixed";
    return text;
}

// Does the work in a process of its own and calls look() at each of its system calls, while that process stands still:
// had it been killed there, the disk would look just like that.
template <class Work, class Look>
void atEachStep(Work work, Look look) {
    pid_t worker = fork();
    if (worker == 0) {
        if (ptrace(PTRACE_TRACEME, 0, nullptr, nullptr) != 0) _exit(1);
        raise(SIGSTOP);
        work();
        _exit(0);
    }
    int status;
    for (waitpid(worker, &status, 0); WIFSTOPPED(status); waitpid(worker, &status, 0)) {
        look();
        ptrace(PTRACE_SYSCALL, worker, nullptr, nullptr);
    }
    ASSERT_TRUE(WIFEXITED(status) && WEXITSTATUS(status) == 0) << "the work failed, or ptrace is not allowed here";
}

// Does the work in a process of its own, which the disk refuses; true when that was reported.
template <class Limit>
bool refusedUnder(Limit limit, const std::filesystem::path& folder) {
    pid_t worker = fork();
    if (worker == 0) {
        limit();
        try {
            writeTogether(folder, turn(std::string(5000, 'n')));
        } catch (const std::system_error&) {
            _exit(0);
        }
        _exit(1);
    }
    int status;
    waitpid(worker, &status, 0);
    return WIFEXITED(status) && WEXITSTATUS(status) == 0;
}

}  // namespace

TEST(SafeFiles, KilledAtAnyStepLeavesAllOldOrAllNew) {
    TestFolder folder;
    writeTogether(folder.path, turn("old"));
    std::map<std::string, int> found;
    atEachStep([&] { writeTogether(folder.path, turn("new")); },
               [&] {
                   TestFolder leftBehind;
                   std::filesystem::copy(folder.path, leftBehind.path);
                   ++found[turnFound(leftBehind.path)];
               });
    EXPECT_EQ(found["mixed"], 0);
    EXPECT_GT(found["old"], 10);
    EXPECT_GT(found["new"], 10);
}

TEST(SafeFiles, RefusedWriteLosesNothing) {
    TestFolder folder;
    writeTogether(folder.path, turn("old"));
    auto fullDisk = [] {
        signal(SIGXFSZ, SIG_IGN);
        rlimit limit{4000, 4000};
        setrlimit(RLIMIT_FSIZE, &limit);
    };
    auto readOnly = [&] {
        std::filesystem::permissions(folder.path, std::filesystem::perms(0555));
        if (geteuid() == 0 && setuid(65534) != 0) _exit(1);
    };
    EXPECT_TRUE(refusedUnder(fullDisk, folder.path));
    EXPECT_EQ(turnFound(folder.path), "old");
    EXPECT_TRUE(refusedUnder(readOnly, folder.path));
    std::filesystem::permissions(folder.path, std::filesystem::perms(0755));
    EXPECT_EQ(turnFound(folder.path), "old");
}

TEST(SafeFiles, BackupHoldsTheTextBefore) {
    TestFolder folder;
    for (auto text : {"first", "second", "third"}) writeTogether(folder.path, {{"Goods.json", text}});
    EXPECT_EQ(readFile(folder.path / "Goods.json"), "third");
    EXPECT_EQ(readFile(folder.path / "Goods.json.bak"), "second");
}

TEST(SafeFiles, AFileThatRefusesToBeReadIsNamed) {
    TestFolder folder;
    writeTogether(folder.path, turn("old"));
    std::filesystem::create_symlink("Locked.json.lost1", folder.path / "Locked.json.lost1");
    EXPECT_EQ(whatCannotBeRead(folder.path), "") << "nobody reads what is set aside";
    std::filesystem::create_symlink("Locked.json", folder.path / "Locked.json");  // not even root gets through
    EXPECT_EQ(whatCannotBeRead(folder.path).find((folder.path / "Locked.json").string() + "\n"), 0);
}
