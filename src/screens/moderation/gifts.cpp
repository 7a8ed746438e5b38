/*
 * Builds two screens: a list of one player's gifts that flips between received and sent, and a
 * panel for a single gift, opened by tapping its row. The flag "areTaken", kept on the list's
 * screen, decides which half of the player's loaded record is read. A row hands its gift to the
 * panel as "response"; the panel stores it as "chooseGift", and the buttons that act on one gift
 * read it from there when pressed. Sending copies and deleting everything are confirmed first, and
 * then return to the hub before the request goes out.
 */
#include "base/converter.h"
#include "base/text.h"
#include "rules/account/server.h"
#include "rules/items/itemlist.h"
#include "rules/online/gift.h"
#include "rules/online/moderator.h"
#include "screens/moderation/history.h"
#include "services/storage/cache.h"

// The gifts that a player has sent and been sent, and what a moderator can do about one of them.
namespace vastel::desk {

namespace {

constexpr int kAllGiftPages = 350;

// A party without a name is shown by its id, so two nameless players 12 and 40 read "12 -> 40".
std::string describeWay(const Value& gift) {
  return textOr(gift["sender_name"], gift["sender_id"]) + " -> " +
         textOr(gift["receiver_name"], gift["receiver_id"]);
}

// --- The lists ---

Column describeStatus(int status) {
  // Indexed by status - 2: status 3 takes the second text, "[DELETED MODERATOR]". A status outside
  // 1 to 4 falls through to an empty white text.
  constexpr const char* kLosses[] = {"[BAN]", "[DELETED MODERATOR]", "[DELETED USER]"};
  if (status == 1) return {.text = tr("received"), .color = {0, 1, 0}};
  if (status >= 2 && status <= 4) return {.text = kLosses[status - 2], .color = {1, 0, 0}};
  return {.text = "", .color = "white"};
}

Widget makeGiftRow(const Widget& list, const Value& gift) {
  // The status gives its colour to the whole row, while its word moves to the end of the line put
  // together below.
  Column line = describeStatus(gift["status"].whole());
  line.text = converter::dateToText(gift["time"].number()) + " " + describeWay(gift) + "   " + tr("item3") +
              " " + std::to_string(NetGiftController::getOriginalItemList(gift).length()) + "  " + line.text;
  return makeRow(list, {line}, [gift] {
    main::interface->open("moder_gift_info", Value::record({{"response", gift}}));
  });
}

void showGifts(Screen& screen) {
  // With no record loaded the screen is left as it is, label and rows included.
  const Value player = getShownPlayer(screen);
  if (!player) return;
  const bool areTaken = static_cast<bool>(screen("areTaken"));
  const Value& gifts = areTaken ? player["giftListTaker"] : player["giftListSender"];
  screen["page"].setText(areTaken ? tr("taker") : tr("sender"));
  screen["notData"]->isVisible = gifts.length() == 0;
  const ScrollWidget list(screen["list"]);
  list.show(gifts, [&](const Value& gift) { return makeGiftRow(list, gift); });
}

// The step is ignored: there are just two lists, so either arrow leads to the other one. The flag
// must change before showGifts, which reads it.
void turn(int) {
  Screen& screen = *screens().screen("moder_player_gift");
  screen.remember("areTaken", !screen("areTaken"));
  showGifts(screen);
  ScrollWidget(screen["list"]).scrollTop();
}

void loadAll() {
  // An id of 0 means that no player is chosen, and then nothing is requested.
  if (const int userId = main::cache->get("chooseUser", "id").whole())
    main::moderator->loadGiftListAll({userId, kAllGiftPages, "moder_player_gift"});
}

void defineLists() {
  ScreenDefinition screen = historyPage(
      "moder_player_gift", tr("noData"),
      {"mpg_close", "mpg_next", "mpg_last", [] { leaveHistory("moder_player_gift"); }, turn},
      {button({"mpg_all", tr("moder.loadAllGifts"), loadAll}, SWK * 0.24, {.y = barY(), .left = -edge()}),
       button({"mpg_response", tr("moder.reportToFile"), [] { main::moderator->listGiftToFile(); }},
              SWK * 0.2, {.y = barY(), .right = pagerLeft() - SHK * 0.04})});
  screen.update = showGifts;
  screens().init(screen);
}

// --- One gift ---

std::string describeItems(const Value& gift) {
  std::string text;
  int number = 0;
  // An entry holds the item's id at 1 and its count at 2. An item without a name is shown by its
  // id, so a first entry of item 12, three times, reads "1. 12 x3".
  for (const Value& entry : NetGiftController::getOriginalItemList(gift).items()) {
    text += number > 0 ? "\n" : "";
    text += std::to_string(++number) + ". " + textOr(main::itemlist->get(entry[1])["name"], entry[1]) + " x" +
            entry[2].str();
  }
  return text;
}

// Wraps an action on the open gift. The gift is looked up at the press, not when the button is
// built; without one the panel stays open and nothing happens.
Handler withGift(std::function<void(const Value& gift)> act) {
  return [act] {
    const Value gift = main::server->get("chooseGift");
    if (!gift) return;
    main::interface->close("moder_gift_info");
    act(gift);
  };
}

// The two keys name fields of the gift, and so choose who gets the copy: the sender's pair sends
// it back, the receiver's pair sends it once more to him.
Handler sendAgain(Key name, Key id, const std::string& question) {
  return withGift([=](const Value& gift) {
    confirm(gift[name], question, [gift, id] {
      backToHub("moder_player_gift");
      main::moderator->sendGiftFromAdmin(gift, gift[id].whole());
    });
  });
}

// Works on the chosen player, not on the open gift, and so reads "chooseUser" instead of going
// through withGift.
void deleteAll() {
  const Value player = main::cache->get("chooseUser");
  if (!player) return;
  main::interface->close("moder_gift_info");
  confirm(player["name"], tr("sureDeleteGiftAll"), [player] {
    backToHub("moder_player_gift");
    main::moderator->deleteGiftAll(player["id"].whole());
  });
}

void defineGift() {
  const Panel frame{"moder_gift_info", SWK * 0.76, SHK * 0.76, "mgi_close"};
  // Deleting the one gift happens on the press itself; the other three ask first.
  WidgetList widgets = actionRow(
      frame,
      {{"mgi_delete", tr("delete"),
        withGift([](const Value& gift) { main::moderator->deleteGift(gift["id"].whole()); })},
       {"mgi_back", tr("moder.sendBack"), sendAgain("sender_name", "sender_id", tr("moder.copyToSender"))},
       {"mgi_send", tr("moder.sendCopy"),
        sendAgain("receiver_name", "receiver_id", tr("moder.copyToRecipient"))},
       {"mgi_delete_all", tr("moder.deleteAll"), deleteAll}});
  // The text is a child of the scrolling list, so a long list of items scrolls between the title
  // and the actions.
  append(widgets, {{.id = "list",
                    .scroll = true,
                    .width = frame.inside(),
                    .height = frame.bottom() - frame.top(),
                    .top = frame.top()},
                   {.id = "text",
                    .parentId = "list",
                    .text = "",
                    .width = frame.inside(),
                    .color = "black",
                    .fontSize = SHK * 0.036,
                    .align = "left"}});
  ScreenDefinition screen = panel(frame, widgets);
  screen.takes = {"response"};
  screen.updateAfterOpen = [](Screen& opened, const Parameters& parameters) {
    const Value& gift = parameters["response"];
    // Stored before the check, so that opening without a gift leaves no earlier one for the
    // buttons to act on.
    main::server->edit("chooseGift", gift);
    if (!gift) return;
    opened["title"].setText(describeWay(gift));
    opened["text"].setText(describeItems(gift));
    ScrollWidget(opened["list"]).update();
  };
  screens().init(screen);
}

const ScreenModule module("moderator/gifts", [] {
  defineLists();
  defineGift();
});

}  // namespace
}  // namespace vastel::desk
