/*
 * Builds the pieces that the screens of a base are put together from: the sheet with its close
 * button, portraits, money badges, the strips of host and player, and the restock timer. The
 * create functions lay their widgets out around a middle and give ids to the parts that change.
 * The matching show and update functions look these ids up again, so they have to be given a
 * widget made here.
 */
#include "screens/bases/frame.h"

#include "base/converter.h"
#include "base/text.h"
#include "base/wording.h"
#include "rules/account/multiplayer.h"
#include "rules/items/itemlist.h"
#include "rules/level/level.h"
#include "screens/common/icons.h"
#include "screens/items/panels.h"

namespace vastel::base_frame {

namespace {

constexpr double kShortFrom = 100'000;  // a purse reads "100k" from here on

Widget addGroup(const Widget& parent) {
  return obj::create({.parent = parent, .group = true, .anchorChildren = Choice::no});
}

// A dark band with room for a portrait at one end.
Widget addStrip(const Widget& parent, double wide) {
  const Widget strip = addGroup(parent);
  obj::create({.parent = strip,
               .width = wide,
               .height = 0.86 * stripHeight(),
               .rectRadius = 0.012 * SHK,
               .color = {0.13, 0.09, 0.06, 0.88}});
  return strip;
}

// A line of a strip that keeps its left edge.
Widget addLine(const Widget& strip, Key id, const Value& text, double left, double right, bool isName) {
  const Widget line = obj::create({.id = id,
                                   .parent = strip,
                                   .text = text,
                                   .y = (isName ? -0.19 : 0.2) * stripHeight(),
                                   .color = "beige",
                                   .alpha = isName ? 1 : 0.8,
                                   .fontSize = (isName ? 0.038 : 0.028) * SHK,
                                   .widthMax = right - left});
  // Words set later start from the same left edge instead of spreading from the middle; the
  // reputation line, created empty, relies on it.
  line.setTextPlace({.left = left});
  line.position({.left = left});
  return line;
}

}  // namespace

double width() { return SWK - 2 * panels::margin(); }
double height() { return panels::regionHeight(); }
double middleY() { return panels::regionY() - SH / 2; }
double stripHeight() { return 0.125 * SHK; }

ScreenDefinition sheetScreen(Key id, Key closeId, WidgetList widgets) {
  // Building a definition also registers its close button, so `closeId` has to be one that no
  // other button uses.
  main::button->init({.id = closeId,
                      .obj = panels::crossButton(),
                      .action = [id] { main::interface->close(id); },
                      .soundId = "button_menu"});
  // The panel goes to the front of the list and the button to its end, which puts the one beneath
  // the given widgets and the other on top.
  widgets.insert(widgets.begin(), {.id = "panel", .width = width(), .height = height()});
  widgets.push_back({.id = "buttonClose",
                     .button = closeId,
                     .x = width() / 2 - 0.052 * SHK,
                     .y = -height() / 2 + 0.052 * SHK});
  return {.id = id,
          .layer = "ui_inventory",
          .y = panels::regionY(),
          .width = 1.5 * SW,
          .height = 1.5 * SH,
          .texture = "bg_net",
          .color = 0.8,
          .block = true,
          .obj = std::move(widgets),
          .create = [](Screen& screen) { obj::addLeatherBorder(screen["panel"]); },
          .close = forgetScreen,
          .updateBeforeOpen = [] { main::interface->setPress("droplist"); }};
}

ScreenDefinition serviceScreen(Key id, Key closeId, WidgetList widgets) {
  ScreenDefinition definition = sheetScreen(id, closeId, std::move(widgets));
  // Replaces the forgetScreen that the sheet put there; a caller that sets `close` once more loses
  // the way back.
  definition.close = returnToSquare;
  return definition;
}

void returnToSquare(Screen& screen) {
  // Read before the removal, since it is the screen that remembers it. Without a base the screen
  // just goes and no square opens.
  const Value base = screen("baseObj");
  screens().remove(screen.definition.id);
  if (base) main::interface->open("base_npc", Value::record({{"baseObj", base}}));
}

bool isGranted(const Access& access) {
  if (!access && !access.reason.empty()) main::animation->warn(access.reason);
  return access.isAllowed;
}

Widget createPortrait(const Widget& parent, const Value& image, double side) {
  // Two groups, because the mask is to cut the picture alone: the border lies outside the masked
  // window and keeps its full ring.
  const Widget portrait = addGroup(parent), window = addGroup(portrait);
  obj::create({.parent = window, .image = image ? image : Value("npc_bg"), .width = side, .height = side});
  window->mask = main::images->getPicture("npc_mask");
  // The mask comes at its own size and is brought to the portrait's: one 180 wide on a side of 90
  // is scaled by 0.5.
  window->maskScaleX = window->maskScaleY = side / main::images->get("npc_mask")["width"].number(1);
  obj::create({.parent = portrait, .image = "npc_border", .width = side});
  return portrait;
}

Value getCurrencyIcon(Key currencyId) { return main::itemlist->table[currencyId]["currencyIcon"]; }

std::string getAmountText(double amount) {
  // The limit itself is already shortened: 99'999 is written out and 100'000 goes to the
  // converter. Negative amounts, as a cart beyond the purse gives, are written out whatever their
  // size.
  return amount < kShortFrom ? Value(amount).str() : converter::getQuantityK(amount);
}

Widget createBadge(const Widget& parent, const Badge& badge) {
  // Without an icon its side counts as zero, so the text may use that room as well.
  const double high = 0.046 * SHK, side = badge.icon ? 0.85 * high : 0;
  const Widget group = obj::create({.id = badge.id,
                                    .parent = parent,
                                    .group = true,
                                    .x = badge.x,
                                    .y = badge.y,
                                    .anchorChildren = Choice::no});
  obj::create(
      {.id = "plate", .parent = group, .width = badge.width, .height = high, .rectRadius = 0.2 * high});
  if (badge.icon) obj::create({.id = "icon", .parent = group, .image = badge.icon, .width = side});
  obj::create({.id = "text",
               .parent = group,
               .text = "",
               .fontSize = 0.032 * SHK,
               .widthMax = badge.width - side - 0.4 * high});
  return group;
}

void showBadge(const Widget& badge, const Value& text, Key colour) {
  // Black shares the pale plate with the two reds, as it could hardly be read on the dark one.
  const bool isRed = colour == Key("trader_red") || colour == Key("trader_dark_red");
  // A badge made without an icon has none to find, so the calls on `icon` below must bear an empty
  // widget.
  const Widget icon = badge.find("icon"), words = badge["text"];
  badge["plate"].setFillColor(isRed || colour == Key("black") ? Paint{0.93, 0.85, 0.7}
                                                              : Paint{0.07, 0.05, 0.03});
  words.setText(text);
  words.setFillColor(Value(colour));
  icon.setFillColor(Value(colour));
  // Icon and words are centred as one. With an icon 40 wide and words 100 wide, `beside` is 46,
  // the words move to 23 and cover -27 to 73, and the icon starts at -73. The words have to be set
  // before this, because their width is measured here.
  const double beside = icon && icon->isVisible ? 1.15 * icon.getWidth() : 0;
  words->x = beside / 2;
  icon.position({.left = -(words.getWidth() + beside) / 2});
}

Widget createCurrencyIcon(const Widget& parent, Key currencyId, double side) {
  const Value icon = getCurrencyIcon(currencyId);
  return icon ? obj::create({.parent = parent, .image = icon, .width = side}) : Widget();
}

Widget createHostStrip(const Widget& parent, const Host& host, double wide) {
  const Widget strip = addStrip(parent, wide);
  // The portrait takes one `side` at the left and the text starts a tenth after it. The banner,
  // 0.48 wide and centred 0.33 from the right edge, reaches in to 0.57, so text that ends at 0.65
  // stays clear of it.
  const double side = stripHeight(), left = -wide / 2 + 1.1 * side, right = wide / 2 - 0.65 * side;
  createPortrait(strip, host.npc["image"] ? host.npc["image"] : host.image, side)->x = (side - wide) / 2;
  if (const Value banner = host.base["bannerImage"]; banner && !host.notBanner)
    obj::create({.parent = strip,
                 .image = banner,
                 .width = 0.48 * side,
                 .x = wide / 2 - 0.33 * side,
                 .y = 0.03 * side});
  addLine(strip, "name", host.npc["name"] ? host.npc["name"] : Value(host.name), left, right, true);
  // Stops before the money line, so such a strip has no "currency" child, and the name takes the
  // middle height instead.
  if (host.notCurrency) {
    strip["name"]->y = 0;
    return strip;
  }
  const Key money = host.base.getCurrencyId();
  // The line gives up 0.35 of the side to the icon that follows it: 0.05 of gap and 0.3 of
  // picture.
  const Widget line =
      addLine(strip, "currency", caption(tr("currency"), main::itemlist->get(money)["name"].str()), left,
              right - 0.35 * side, false);
  createCurrencyIcon(strip, money, 0.3 * side)
      .position({.y = 0.2 * side, .left = line.getRight() + 0.05 * side});
  return strip;
}

Widget createPlayerStrip(const Widget& parent, const Base& base, double wide) {
  const Widget strip = addStrip(parent, wide);
  const double side = stripHeight(), left = -wide / 2 + 1.1 * side, right = wide / 2 - 0.15 * side;
  createPlayerBorderedIcon(strip, side)->x = (side - wide) / 2;
  const Value name = main::multiplayer->hero.getUserName();
  // The purse beside the name reaches in to 1.45 sides from `right`, so the name stops at 1.6. The
  // reputation below has the whole width.
  addLine(strip, "name", name.text().empty() ? Value(tr("survivor")) : name, left, right - 1.6 * side, true);
  addLine(strip, "reputation", "", left, right, false);
  createBadge(strip, {"balance", getCurrencyIcon(base.getCurrencyId()), 1.5 * side, right - 0.7 * side,
                      -0.19 * side});
  updatePlayerStrip(strip, base);
  return strip;
}

// Writes the purse itself, in light green. When buying, the counter's showMoney puts what the cart
// leaves into the same badge, so a later call here overwrites that.
void updatePlayerStrip(const Widget& strip, const Base& base) {
  strip["reputation"].setText(caption(tr("reputation"), tr("level")) + " " +
                              converter::arabicToRoman(base.getReputationLevel()));
  showBadge(strip["balance"], getAmountText(main::level->getCurrency(base.getCurrencyId())),
            "trader_light_green");
}

Widget createRestockTimer(const Widget& parent, double wide) {
  const Widget timer = addGroup(parent);
  // The parts share the width without touching. For 0.55 SHK the icon covers -0.275 to -0.225, the
  // bar, 0.36 wide around -0.035, covers -0.215 to 0.145, and the plate covers 0.15 to 0.275.
  const double side = 0.05 * SHK, plate = 0.125 * SHK, plateX = (wide - plate) / 2;
  obj::create({.id = "refreshIcon",
               .parent = timer,
               .image = "icon_refresh_base",
               .width = side,
               .left = -wide / 2,
               .color = "dark_red"});
  obj::create({.id = "refreshProgressBar",
               .parent = timer,
               .progressBar = true,
               .width = wide - 1.3 * side - plate,
               .height = 0.024 * SHK,
               .x = (1.1 * side - plate) / 2,
               .imageBg = "bg_refresh_base",
               .imageOver = "bg_refresh_base",
               .colorBg = {0, 0.45},
               .colorOver = "trader_green"});
  obj::create({.id = "refreshTimerBg",
               .parent = timer,
               .image = "timer_refresh_base",
               .width = plate,
               .height = side,
               .x = plateX});
  obj::create({.id = "refreshTimeText",
               .parent = timer,
               .text = "",
               .x = plateX,
               .color = "beige",
               .fontSize = 0.029 * SHK,
               .widthMax = 0.86 * plate});
  return timer;
}

void updateRestockTimer(const Widget& timer, double secondsLeft, double progress) {
  timer["refreshProgressBar"].setValue(progress);
  timer["refreshTimeText"].setText(converter::getShortTimeValue(secondsLeft));
}

}  // namespace vastel::base_frame
