/*
 * Draws the gift screen as two sheets: a list of parcels on the left, and on the right the text of
 * the chosen one with buttons to take or discard it. The choice lives in the screen's remembered
 * giftId: a tap on a row writes it and asks for an update, and refresh reads it back to paint the
 * rows, the title, the text and the buttons. Taking goes through a first check, then a second one
 * that answers by callback, and then to the gift controller. Refresh also runs on opening and on a
 * tick, so it avoids touching the pane without need.
 */
#include <algorithm>

#include "base/text.h"
#include "rules/account/multiplayer.h"
#include "rules/account/server.h"
#include "ui/screen.h"

// "gift": the parcels that wait for the player, and what the chosen one holds.
namespace vastel {

namespace {

NetGiftController& gifts() { return main::multiplayer->giftController; }
int selectedId() { return (*screens().screen("gift"))("giftId").whole(); }

double listWidth() { return 0.31 * SWK; }
double paneWidth() { return 0.48 * SWK; }
double sheetHeight() { return 0.78 * SHK; }

// Binds only the tap. The id is copied into the action, since the tap comes long after this call;
// name, count and colours are left to updatePanel.
Widget makePanel(const Value& gift) {
  return main::button->create({.templateId = "gift_panel", .action = [id = gift["id"]] {
                                 screens().screen("gift")->remember("giftId", id);
                                 main::interface->update("gift");
                               }});
}

void updatePanel(const Widget& panel, const Value& gift) {
  const bool isSelected = gift["id"].whole() == selectedId();
  panel["text"].setText(gift["name"].str() + " (" + tr("item3") + " " +
                        std::to_string(gift["content"].length()) + ")");
  // Both colours are set in either case, because a row can lose the choice as well as gain it.
  panel["text"].setFillColor(isSelected ? Paint("black") : Paint("beige"));
  panel["bg"].setFillColor(isSelected ? Paint(1) : Paint(74 / 255.0, 47 / 255.0, 29 / 255.0));
}

// A parcel that comes while the player looks goes to the end: none moves under his finger.
std::vector<Value> getListed(const ScrollWidget& list) {
  std::vector<Value> listed;
  // The rows on show come first, in their present order, and each parcel is looked up again by its
  // id. One that has gone gives an empty value and drops out here.
  for (const Widget& panel : list.rows())
    if (const Value gift = gifts().getGift(panel("entryId").whole())) listed.push_back(gift);
  // Then come the parcels that have no row yet, in the server's order. With 7 and 9 on show and 5,
  // 7, 9 from the server, the result is 7, 9, 5. On a list without rows it is simply the server's
  // order.
  for (const Value& gift : main::server->getGiftList("timeLeft"))
    if (std::find(listed.begin(), listed.end(), gift) == listed.end()) listed.push_back(gift);
  return listed;
}

void refresh(Screen& screen) {
  // Updates, ticks and the opening share this function, so a call while the screen isn't open ends
  // here.
  if (!screen.isOpen) return;
  const ScrollWidget list(screen["list"]), pane(screen["pane"]);
  list.show(getListed(list), makePanel, updatePanel);
  const Value gift = gifts().getGift(selectedId());
  screen["title"].setText(gift ? tr("giftFrom") + " " + gift["name"].str() : tr("not_gift"));
  // With nothing chosen, or after the chosen parcel has gone, the gift is empty: the title says
  // so, the text is blank and both buttons hide.
  screen["gift_delete"]->isVisible = screen["gift_take"]->isVisible = static_cast<bool>(gift);
  const std::string text = gift ? gifts().getGiftText(selectedId()) : "";
  // Without this return a tick would throw the pane back to its top while the player reads.
  // front() needs the one text row that the setup puts into the pane, so the pane must not be
  // emptied.
  if (text == pane.rows().front().getText()) return;
  pane.rows().front().setText(text);
  pane.update();
  pane.scrollTop();
}

void take() {
  // Fixed at the start: the answer may come after another row has been chosen, and it must act on
  // the parcel that was asked about.
  const int id = selectedId();
  if (!gifts().getGift(id)) return;
  // The server notes who asks as one who wants the parcel, and what he then throws away as taken.
  if (!gifts().checkClientTake(id)) return gifts().take(id);  // which says why not
  main::interface->open("loading");
  // The callback closes the loading screen before it looks at the verdict, so neither outcome
  // leaves it standing. On an error the player gets a message and take isn't called.
  gifts().checkTake(id, [id](const NetGiftController::Verdict& verdict) {
    main::interface->close("loading");
    if (!verdict.isError) return gifts().take(id);
    main::interface->tell(tr("error"), tr("notAccessToServer"));
  });
}

void askToDiscard() {
  // The id is copied when the question is put, so a later change of choice can't turn the answer
  // on another parcel.
  const auto discard = [id = selectedId()] {
    // The parcel may have gone while the question stood open. The update follows either way, so
    // the list is brought up to date.
    if (gifts().getGift(id)) gifts().discard(id);
    main::interface->update("gift");
  };
  main::interface->ask({.title = tr("warning"), .text = tr("sureDeleteGift"), .onConfirm = discard});
}

void defineButtons() {
  const double width = 0.2 * SWK;
  main::button->initTemplate(
      {.id = "gift_panel",
       .notGlobal = true,
       .obj = {
           {.id = "bg", .image = "caption_white", .width = listWidth(), .height = 0.075 * SHK, .tap = true},
           {.id = "text", .text = "", .fontSize = 0.036 * SHK, .widthMax = 0.9 * listWidth()}}});
  // Registered ahead of the two buttons that name it as their template.
  main::button->initTemplate(
      {.id = "gift_button",
       .obj = {
           {.defaultFile = "button1", .overFile = "button1_over", .width = width, .height = 0.085 * SHK},
           {.id = "text", .text = "", .color = "black", .fontSize = 0.04 * SHK, .widthMax = 0.85 * width}}});
  main::button->init({.id = "gift_delete",
                      .templateId = "gift_button",
                      .obj = {{.id = "text", .text = tr("delete")}},
                      .action = askToDiscard});
  main::button->init({.id = "gift_take",
                      .templateId = "gift_button",
                      .obj = {{.id = "text", .text = tr("gifts.take")}},
                      .action = take});
  main::button->init({.id = "gift_close",
                      .obj = {{.defaultFile = "button2", .overFile = "button2_over", .width = 0.075 * SHK},
                              {.image = "icon_close", .width = 0.042 * SHK, .color = "beige"}},
                      .action = [] { screens().closeAllCategories(); },
                      .soundId = "button_menu"});
}

// A sheet of paper with its heading, and what scrolls beneath that.
void addSheet(WidgetList& widgets, Key sheet, Key title, Key list, double width, double x, double foot) {
  // Heights count from the middle of the sheet, downwards. The top edge lies at -0.39 SHK, and
  // with a head of 0.11 SHK the list begins at -0.28 SHK.
  const double top = -sheetHeight() / 2, head = 0.11 * SHK;
  widgets.push_back({.id = sheet, .width = width + 0.045 * SWK, .height = sheetHeight(), .x = x});
  widgets.push_back({.id = title,
                     .text = "",
                     .x = x,
                     .y = top + 0.055 * SHK,
                     .color = "black",
                     .fontSize = 0.048 * SHK,
                     .widthMax = width - 0.16 * SHK});
  widgets.push_back({.image = "divider_horizontal",
                     .width = width,
                     .height = 0.0035 * SHK,
                     .x = x,
                     .y = top + head - 0.008 * SHK,
                     .color = "black"});
  // The foot is the room kept free beneath the list: 0.03 SHK leaves 0.78 - 0.11 - 0.03 = 0.64 SHK
  // for the parcels, and 0.13 SHK leaves 0.54 SHK for the pane, above its buttons.
  widgets.push_back({.id = list,
                     .scroll = true,
                     .width = width,
                     .height = sheetHeight() - head - foot,
                     .x = x,
                     .top = top + head,
                     .arrow = Value::record({{"width", 0.05 * SHK}})});
}

const ScreenModule module("online/gift", [] {
  defineButtons();
  // The lower edge of the two buttons stands 0.03 SHK above that of the sheet, at 0.39 - 0.03 =
  // 0.36 SHK below the middle.
  const double left = -0.275 * SWK, right = 0.19 * SWK, bottom = sheetHeight() / 2 - 0.03 * SHK;
  WidgetList widgets;
  addSheet(widgets, "bgList", "heading", "list", listWidth(), left, 0.03 * SHK);
  addSheet(widgets, "bgPane", "title", "pane", paneWidth(), right, 0.13 * SHK);
  // The text without an id is the pane's first row, which refresh compares and rewrites. It names
  // the pane as its parent, so it stands after the sheets in the list.
  widgets.insert(
      widgets.end(),
      {{.parentId = "pane",
        .text = "",
        .width = paneWidth(),
        .color = "black",
        .fontSize = 0.038 * SHK,
        .align = "left"},
       {.id = "buttonClose",
        .button = "gift_close",
        .y = 0.055 * SHK - sheetHeight() / 2,
        .right = right + paneWidth() / 2},
       {.id = "gift_delete", .button = "gift_delete", .left = right - paneWidth() / 2, .bottom = bottom},
       {.id = "gift_take", .button = "gift_take", .right = right + paneWidth() / 2, .bottom = bottom}});
  screens().init({.id = "gift",
                  .layer = "ui_inventory",
                  .y = SH / 2 - 0.03 * SHK,  // between the bars
                  .notBg = true,
                  .obj = std::move(widgets),
                  .create =
                      [](Screen& screen) {
                        screen["heading"].setText("- " + tr("list_gift") + " -");
                        for (const Key sheet : {Key("bgList"), Key("bgPane")})
                          obj::addLeatherBorder(screen[sheet]);
                      },
                  .close =
                      [](Screen& screen) {
                        // Forgets the choice, so the next opening begins with no parcel chosen.
                        screen.remember("giftId", {});
                        screen.show(false);
                        main::interface->close("bg_inventory");
                        screens().setPress({});
                      },
                  .update = refresh,
                  .updateAfterOpen =
                      [](Screen& screen) {
                        // Closed again in the close handler; the two calls must stay a pair.
                        main::interface->open("bg_inventory");
                        refresh(screen);
                      },
                  .updateTick10 = refresh});
});

}  // namespace

}  // namespace vastel
