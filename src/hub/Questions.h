#pragma once

class InputControll;
class NoticeDialog;

// Messages and questions that belong to no single feature
void addNotices(NoticeDialog& notice);
void addNames(InputControll& input);

void welcomeBack();  // whoever was away for days finds a present, the larger the longer it was
