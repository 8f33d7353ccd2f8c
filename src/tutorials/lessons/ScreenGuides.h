#pragma once

class Object;
class Stage;
enum class Event;

// When a screen opens for the first time, a guide explains it in the talk box. The button under the words shows what
// each line is about, and the screen turns to it.
void showHint(Object& button, int guide, int line);

bool explainScreen(Event event, int number);  // listens to the guide
void addScreenGuides(Stage& stage);
