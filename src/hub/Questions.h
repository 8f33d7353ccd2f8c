#pragma once

class InputControll;
class NoticeDialog;

// Messages and questions that belong to no single feature
void addNotices(NoticeDialog& notice);
void addNames(InputControll& input);
