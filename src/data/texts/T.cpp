/*
 * Fetches game texts by number: the accessors each name one CSV table and end in text(), which
 * reads the row in the current TextSetting::Lang and passes it through withSums. The language is
 * looked up at every call, so a text already handed out keeps its old language after a change.
 */
#include "data/texts/T.h"

#include "data/texts/CSVReader.h"
#include "data/texts/MoneyText.h"
#include "data/texts/TextSetting.h"

namespace {

std::string text(std::string_view table, int uid) {
    return withSums(CSVReader::GetText(table, TextSetting::Lang, uid, ""));
}

// One table a step: the first has no number, the others are numbered from 2
std::string smallTalk(std::string table, int uid, int step) {
    // Step 0 reads CSVSTalk_True itself, step 1 reads CSVSTalk_True2 and step 4 CSVSTalk_True5.
    if (step > 0) table += std::to_string(step + 1);
    return text(table, uid);
}

}  // namespace

std::string T::W(int uid) { return text("CSVWord", uid); }
std::string T::S(int uid) { return text("CSVSentence", uid); }
std::string T::S2(int uid) { return text("CSVSentence2", uid); }
std::string T::M(int uid) { return text("CSVMessage", uid); }
std::string T::M2(int uid) { return text("CSVMessage2", uid); }
std::string T::Fish(int uid) { return text("CSVFish", uid); }
std::string T::birdName(int look) { return text("CSVBirdName", look); }

std::string T::byKey(std::string_view key) {
    static const std::map<std::string_view, std::string (*)(int)> tables{
        {"W", W}, {"S", S}, {"S2", S2}, {"M", M}, {"M2", M2}};
    // Without a colon the table name is one letter: "W60" is number 60 of W and "S25" number 25 of
    // S, while "S2:5" is number 5 of S2.
    const std::size_t colon = key.find(':'), length = colon == key.npos ? 1 : colon;
    const auto table = tables.find(key.substr(0, length));
    if (table == tables.end()) throw std::invalid_argument("no text " + std::string(key));
    return table->second(std::atoi(key.data() + length + (colon != key.npos)));
}

std::string T::STalk_t(int uid, int step) { return smallTalk("CSVSTalk_True", uid, step); }
std::string T::STalk_f(int uid, int step) { return smallTalk("CSVSTalk_False", uid, step); }
std::string T::STalk_t_reply(int uid, int step) { return smallTalk("CSVSTalk_Reply", uid, step); }
