/*
 * Season screens get their ids, frame, purses and shared pictures here, chosen by seasonId; what
 * is neither Halloween nor Emba is treated as New Year. define() wraps a screen's own widgets in
 * the season's frame and registers its purses. The ids made by button() at that moment are the
 * ones looked up later, so updatePurses() needs the purses registered first, and
 * updatePlayerPlate() needs playerPlate() among the widgets. The free functions at the end return
 * or add pictures and keep no state.
 */
#include "screens/season/twin.h"

#include "base/text.h"
#include "base/wording.h"
#include "rules/account/multiplayer.h"
#include "rules/items/itemlist.h"
#include "screens/common/icons.h"
#include "screens/season/emba.h"

namespace vastel {

using namespace season_frame;

Key TwinScreen::sister(std::string_view name) const {
  // Emba is a special case because its season is "emba_event" while its screens begin with "emba":
  // "lootbox" gives "emba_lootbox", but "new_year_lootbox" for New Year.
  return Value((isEmba() ? "emba" : Value(seasonId).str()) + "_" + std::string(name));
}

ScreenDefinition TwinScreen::define(WidgetList widgets, Handler purseAction) const {
  ScreenDefinition made = isEmba() ? emba_frame::terminal(id, "ui_main", picture, std::move(widgets))
                                   : fullScreen(id, seasonId, "ui_main", picture, std::move(widgets));
  // This runs before the return for Emba, whose purse buttons must be registered too although the
  // corner widgets are not added for it here.
  const WidgetList corners = purseCorners(std::move(purseAction));
  if (isEmba()) return made;
  // The corners and the close button go behind the caller's widgets in the list, so they are drawn
  // over them.
  append(made.obj, corners);
  defineClose(button("close"), id);
  made.obj.push_back(closeCorner(button("close")));
  return made;
}

WidgetList TwinScreen::purseCorners(Handler action) const {
  WidgetList corners;
  for (const Purse& purse : purses) {
    definePurse(button(purse.name), purse.currencyId, action);
    // The size before the push is the purse's place in the corner: 0 for the first, 1 for the
    // second.
    corners.push_back(purseCorner(button(purse.name), static_cast<int>(corners.size())));
  }
  return corners;
}

Handler TwinScreen::toShop() const {
  // Whether the season has its shop is asked at the tap, not when the handler is made. The handler
  // points to this screen, which must outlive it.
  return [this] { visitShop(season().checkNeedUI("ui_shop"), sister("shop"), id); };
}

void TwinScreen::updatePurses() const {
  for (const Purse& purse : purses) main::button->update(button(purse.name));
}

WidgetDescriptor TwinScreen::fog() const {
  // A descriptor that is not drawn lets a caller list the fog without asking for the season.
  if (!isHalloween()) return {.notDraw = true};
  return {.image = "halloween_fog", .width = SW, .height = 0.4 * SHK, .y = 0.36 * SHK, .alpha = 0.55};
}

WidgetDescriptor TwinScreen::wayToBoard(std::string_view name, bool isLeft) const {
  // The id carries the screen's prefix, so "contract" in the Halloween shop becomes
  // "hshop_contract". The name must differ from those of the screen's other buttons.
  const Key way = button(name);
  if (isEmba())
    defineWay({way, id, "emba_main", "emba_button", "icon_biohazard", tr("progress"), isLeft});
  else if (isHalloween())
    defineWay({way, id, sister("contract"), "halloween_button3", "icon_shield", tr("contracts"), isLeft});
  else
    defineWay({way, id, sister("contract"), "ny_button1", "icon_tree", tr("spruce3.name"), isLeft});
  return wayCorner(way, isLeft);
}

std::string TwinScreen::boxFolder() const {
  if (isEmba()) return "image/interface/seasonal/emba/";
  return isHalloween() ? "image/shop/lootbox/" : "image/shop/lootbox/new_year/";
}

void TwinScreen::addBox(const Widget& parent, const Value& box, double width) const {
  const auto add = [&](const Value& image) {
    obj::create({.parent = parent, .image = image, .width = width});
  };
  // A full picture wins over a file name, and is then used alone, without a lid. A box that has
  // neither stays empty.
  if (box["image"]) return add(box["image"]);
  if (!box["imageFile"]) return;
  add(boxFolder() + box["imageFile"].str() + ".png");
  // The lid is added after the body, at the same width, so that it lies over it: "a" gives "a.png"
  // and then "a_top.png".
  if (isEmba()) add(boxFolder() + box["imageFile"].str() + "_top.png");
}

WidgetDescriptor TwinScreen::playerPlate(double y) const {
  const double u = SHK;
  const auto line = [u](Key name, const std::string& words, double at, const Paint& colour) {
    return WidgetDescriptor{.id = name,
                            .text = words,
                            .x = 0.05 * u,
                            .y = at * u,
                            .color = colour,
                            .fontSize = 0.04 * u,
                            .widthMax = 0.34 * u};
  };
  const std::string title = isHalloween() ? tr("demonization") : tr("fatherFrost");
  // The sheet is 0.52 SHK wide, so its left edge stands 0.025 SHK inside the left side. The name
  // and the level stay empty until updatePlayerPlate(); the title is fixed here.
  return panel("playerInfo", 0.285 * u - SWK / 2, y,
               {sheet(0.52 * u, 0.22 * u),
                {.id = "name",
                 .text = "",
                 .y = -0.065 * u,
                 .color = "beige",
                 .fontSize = 0.045 * u,
                 .widthMax = 0.46 * u},
                {.width = 0.44 * u, .height = 0.003 * u, .y = -0.027 * u, .color = "beige", .alpha = 0.4},
                {.image = isHalloween() ? "icon_demon" : "icon_beard",
                 .width = 0.1 * u,
                 .x = -0.175 * u,
                 .y = 0.038 * u},
                line("title", caption(title), 0.012, "beige"),
                line("level", "", 0.062, "new_year_gold")});
}

void TwinScreen::updatePlayerPlate(const Screen& built) const {
  const Value name = main::multiplayer->hero.getUserName();
  built["playerInfo"]["name"].setText(name.str().empty() ? tr("survivor") : name.str());
  built["playerInfo"]["level"].setText(tr("level") + " " + std::to_string(season().getItemLevel()));
}

namespace season_frame {

WidgetDescriptor panel(Key id, double x, double y, WidgetList parts) {
  return {
      .id = id, .button = id, .buttonObj = std::move(parts), .x = x, .y = y, .anchorChildren = Choice::no};
}

WidgetDescriptor sheet(double width, double height, double x, double y, double alpha) {
  return {.image = "player_info_bg", .width = width, .height = height, .x = x, .y = y, .alpha = alpha};
}

WidgetDescriptor pane(double width, double height, double x, double y) {
  return {.width = width,
          .height = height,
          .rectRadius = 0.02 * SHK,
          .x = x,
          .y = y,
          .color = {0.07, 0.05, 0.06, 0.72},
          .strokeWidth = 0.003 * SHK,
          .strokeColor = {0.85, 0.7, 0.45, 0.5}};
}

WidgetList portalAround(const WidgetList& inside) {
  const double width = 0.56 * SHK;
  // The order is the depth: the ring first, then what stands in it, and the light last, so that
  // its additive glow also falls on the figures.
  WidgetList all = {{.image = "ny_portal", .width = width, .height = 0.4 * width, .y = portalFloor()},
                    {.image = "ny_portal_top", .width = width, .height = 0.4 * width, .y = portalFloor()}};
  append(all, inside);
  all.push_back({.image = "ny_portal_light",
                 .width = width,
                 .height = 0.4 * width,
                 .y = portalFloor() - 0.03 * SHK,
                 .alpha = 0.5,
                 .blendMode = "add"});
  return all;
}

Paint rankColour(const Value& itemId) {
  const Value& item = main::itemlist->table[itemId];
  // An item that the table does not know gets white, not a rank's colour.
  return item ? Paint(main::itemlist->getRankColor(item)["text"]) : Paint("white");
}

void addRankedItem(const Widget& slot, const RankedItem& item) {
  const Value& record = main::itemlist->table[item.id];
  // The frame is added before the slot and is 6% wider, so just a rim of it shows: at a width of
  // 100 it stands out by 3 on each side.
  if (item.isUnique)
    obj::create({.parent = slot,
                 .image = "rarity_frame_extra",
                 .width = 1.06 * item.width,
                 .color = rankColour(item.id)});
  // An unknown item gets the slot of rank 1. The icon leaves out its own background, since the
  // slot is already there.
  const int rank = record ? main::itemlist->getRank(record) : 1;
  obj::create({.parent = slot, .image = "slot_bg_ragged_r" + std::to_string(rank), .width = item.width});
  createItemIcon({.parent = slot, .id = item.id, .width = item.width, .notBg = true, .emText = item.label});
}

}  // namespace season_frame

}  // namespace vastel
