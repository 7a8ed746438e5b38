/*
 * Writes text files for a moderator: banned players or devices, cut into parts, and the gifts that
 * a player took and sent. The text of a file is built whole in memory before save() writes it and
 * logs the path. Both writers tell by their result whether everything was written, and stop at the
 * first file that fails.
 */
#include "rules/online/moderator_reports.h"

#include "base/converter.h"
#include "base/text.h"
#include "engine/files.h"
#include "engine/log.h"
#include "engine/time.h"
#include "rules/items/itemlist.h"
#include "rules/online/gift.h"

namespace vastel::reports {

namespace {

constexpr int kLinesInFile = 4000;

std::string textOr(const Value& value, const char* missing = "") { return value ? value.str() : missing; }

bool save(const std::string& name, const std::string& text) {
  engine::log("Saving file to " + engine::pathOf(name, engine::Folder::documents));
  if (!engine::writeFile(name, text)) return false;
  engine::log("File saved");
  return true;
}

std::string describeBan(int number, const Value& row, Key subject) {
  return std::to_string(number) + ". " + textOr(row[subject]) + "\tcaps=" + textOr(row["caps"]) + " | " +
         converter::dateToTextFull(row["time"].number()) + " | " + textOr(row["author_name"]) + " | " +
         textOr(row["reason"]) + "\n";
}

std::string describeGift(int number, const Value& gift) {
  const auto person = [](const Value& name, const Value& id) {
    return textOr(name, "name") + " (" + textOr(id, "id") + ")";
  };
  std::string text = std::to_string(number) + ". " + converter::dateToText(gift["time"].number()) + " " +
                     person(gift["sender_name"], gift["sender_id"]) + " -> " +
                     person(gift["receiver_name"], gift["receiver_id"]);
  int count = 0;
  // An entry holds the item's id at 1 and its quantity at 2. The items are numbered from 1 within
  // their gift.
  for (const Value& entry : NetGiftController::getOriginalItemList(gift).items())
    text += "\n    " + std::to_string(++count) + ". " + main::itemlist->get(entry[1])["name"].str() + " " +
            entry[1].str() + " x" + entry[2].str();
  return text + "\n";
}

std::string describeGifts(const std::string& heading, const Value& gifts) {
  std::string text = heading + "\n\n";
  // The lists count from 1, which is why the printed number can serve as the index.
  for (int number = 1; number <= gifts.length(); ++number)
    text += (number > 1 ? "\n" : "") + describeGift(number, gifts[number]);
  return text;
}

}  // namespace

bool writeBans(const Value& rows, bool areDevices) {
  const std::string stem = (areDevices ? "dev_" : "ban_") + std::to_string(engine::epochSeconds());
  // A list of nobody is a file, too.
  const int count = rows.length(), files = std::max((count + kLinesInFile - 1) / kLinesInFile, 1);
  // 9000 rows make three files, with rows 1 to 4000, 4001 to 8000 and 8001 to 9000; the numbers
  // run on from file to file. Up to 4000 rows the name gets no part.
  for (int file = 1; file <= files; ++file) {
    std::string text;
    for (int number = (file - 1) * kLinesInFile + 1; number <= std::min(file * kLinesInFile, count); ++number)
      text += describeBan(number, rows[number], areDevices ? Key("device") : Key("name"));
    // Parts that were written before a failure are left where they are.
    if (!save(stem + (files > 1 ? "_part_" + std::to_string(file) : "") + ".txt", text)) return false;
  }
  return true;
}

bool writeGifts(const Value& taken, const Value& sent) {
  return save("player_taker.txt", describeGifts(tr("moder.giftsTaken"), taken)) &&
         save("player_sender.txt", describeGifts(tr("moder.giftsSent"), sent));
}

}  // namespace vastel::reports
