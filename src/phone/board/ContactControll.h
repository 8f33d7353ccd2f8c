#pragma once

#include <string>

#include "engine/scene/Component.h"

// Where players reach us. The addresses are build settings, and a button without one isn't shown.
namespace Contact {
inline constexpr const char *forum = "forumPage", *chat = "chatRoom", *social = "socialPage";
inline constexpr const char *handle = "socialHandle", *mail = "supportMail";
}  // namespace Contact

bool hasAddress(const char* setting);
void openPage(const char* setting);
void OpenMailClient_Bug();

// The support page
class ContactControll : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;
};
