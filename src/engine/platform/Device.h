#pragma once

#include <chrono>
#include <string>
#include <vector>

// A message that the device shows at its time, while the game is closed or in the background
struct Notification {
    std::string title, text;
    std::chrono::local_seconds time;
};

// What the game knows of the device, and what it asks of it. This one is made up, always the same, and only remembers
// what it was asked for: tests and tools run on it.
class Device {
   public:
    Device();
    virtual ~Device();
    Device(const Device&) = delete;
    Device& operator=(const Device&) = delete;

    static std::string appVersion() { return GAME_VERSION; }
    virtual std::string model() const { return "Dandelion"; }
    virtual int processors() const { return 8; }
    virtual int memory() const { return 8000; }  // in megabytes
    virtual std::string language() const { return "en"; }

    virtual std::string clipboard() const { return copied; }
    virtual void copy(const std::string& text) { copied = text; }

    // In the browser or the mail program. Other addresses than of the web and of mail are refused.
    bool open(const std::string& address);
    const std::vector<std::string>& openedAddresses() const { return opened; }

    void schedule(Notification notification) { scheduled.push_back(std::move(notification)); }
    void cancelNotifications() { scheduled.clear(); }
    const std::vector<Notification>& notifications() const { return scheduled; }

   private:
    virtual bool launch(const std::string&) { return true; }

    std::string copied;
    std::vector<std::string> opened;
    std::vector<Notification> scheduled;
};

Device& device();
