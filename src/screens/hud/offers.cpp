/*
 * Stacks the running offers as tiles from the bottom of the map upwards. Each refresh goes through
 * the current offers, takes over the tile with the same key from NavigatorState or makes one,
 * updates its title and countdown, and removes the tiles that were not met again. A tile carries
 * its own offer data, which both the refresh and the tap read.
 */
#include "base/converter.h"
#include "base/random.h"
#include "engine/transition.h"
#include "rules/shop/inapp.h"
#include "rules/shop/offer.h"
#include "screens/hud/navigator.h"
#include "screens/hud/slots.h"
#include "services/storage/cache.h"

// The column of running offers at the left edge of the map; a glint runs over each now and then.
namespace vastel {

using namespace hud;

namespace {

constexpr double kFrom = -0.25, kTo = 1.25, kWeak = 1.5, kStrong = 3;

double tileHeight() { return 0.1 * SHK; }

// Puts the mask back to the start, waits 10 to 30 seconds, runs for 1.5 seconds and then calls
// itself. The delay is drawn anew for each round, so the tiles don't glint in step.
void offerEffectTransition(const Widget& mask, const std::string& tag) {
  mask.setFilterValue("progress", kFrom);
  mask.setFilterValue("mult", kWeak);
  engine::transit(*mask.display(), {{std::string("progress"), kTo}, {std::string("mult"), kStrong}},
                  {.time = 1500,
                   .delay = static_cast<double>(chance::looks.draw(10000, 30000)),
                   .tag = tag,
                   .onComplete = [mask, tag] { offerEffectTransition(mask, tag); }});
}

// The offer comes from what makeTile stored on the button, so one action serves all tiles.
void openOffer(const Event& event) {
  stopTravel();
  main::interface->open(Value::record(
      {{"id", "outshop_offer"}, {"shopData", event.button()("offerData")}, {"purchaseSource", "button"}}));
}

void updateTile(const Widget& tile) {
  const Value data = tile("offerData"), offer = data["obj"];
  if (!offer) return;
  // The icon can't be part of the template, as it differs by offer. It is made at the first update
  // and remembered, so that later refreshes don't add another.
  if (!tile("image")) {
    const Widget icon = obj::create({.parent = tile,
                                     .image = offer["icon"],
                                     .height = 0.07 * SHK,
                                     .left = 0.01 * SWK - tile.getWidth() / 2,
                                     .color = "offer_warning"});
    tile.remember("image", icon.asValue());
    // The mask is the first widget of the template and the icon was added last, so the mask has to
    // be raised for its light to fall on both.
    tile["offerMask"]->toFront();
  }
  tile["title"].setText(offer["name"]);
  // An offer without a duration keeps the empty timer text.
  if (!offer["duration"]) return;
  const double left = main::offer->getDuration(offer);
  tile["timerText"].setText(converter::intToTime(left, left > 60, true));
}

Widget makeTile(const Value& data, Key key, const Widget& parent) {
  // Several tiles share one template and have no id of their own; they are reached through the
  // offers map.
  const Widget tile =
      main::button->create({.templateId = "game_nav_offer", .notGlobal = true, .parent = parent});
  tile.remember("offerData", data);
  offerEffectTransition(tile["offerMask"], key.text());
  return tile;
}

// Above the small chat when that is open.
double columnBottom() {
  // With the small chat open, the column ends 0.075 SHK above the bar when the chat is hidden and
  // 0.235 SHK above it when not.
  const double bottom = SH / 2 - barHeight() - 0.015 * SHK;
  if (!main::interface->isOpen("chat_mini")) return bottom;
  return bottom - (main::cache->get("isChatHide") ? 0.06 : 0.22) * SHK;
}

const ScreenModule module("game/offers", [] {
  // The width keeps the 512 to 155 shape of the picture: about 0.33 SHK for a height of 0.1 SHK.
  const double height = tileHeight(), width = height * 512 / 155;
  main::button->initTemplate(
      {.id = "game_nav_offer",
       .obj =
           {{.id = "offerMask",
             .image = "image/shop/warning/offer_mask.jpg",
             .width = width,
             .height = height,
             .blendMode = "add",
             .filter = "filter.custom.offer_light"},
            {.image = "offer_warning_bg",
             .width = width,
             .height = height,
             .color = "offer_warning",
             .tap = true},
            {.id = "title",
             .text = "",
             .x = 0.12 * width,
             .y = -0.16 * height,
             .fontSize = 0.026 * SHK,
             .widthMax = 0.5 * width},
            {.id = "timerText", .text = "", .x = 0.12 * width, .y = 0.18 * height, .fontSize = 0.026 * SHK}},
       .action = openOffer});
});

}  // namespace

void hud::updateWarningOfferAll(Screen& navigator) {
  constexpr int kMost = 3;
  auto& tiles = navigator.state<NavigatorState>().offers;
  std::map<Key, Widget> due;
  double bottom = columnBottom();
  int position = 0;
  // What cannot be bought here doesn't take room over the map.
  const Value offers = main::inapp->hasStore() ? main::offer->getHaveOfferDataList(kMost) : Value();
  for (const Value& data : offers.items()) {
    // The place is part of the key: an offer "sale" that moves from first to second changes from
    // "sale_1" to "sale_2" and gets a new tile. It also keeps two entries with the same id apart.
    const Key key(data["id"].str() + "_" + std::to_string(++position));
    // Adds an empty entry for a new key. That does no harm, since the same key goes into due and
    // the whole map is replaced at the end.
    Widget tile = tiles[key];
    if (!tile) tile = makeTile(data, key, navigator.group);
    updateTile(tile);
    tile.position({.left = -SW / 2 + NOTCH_WIDTH, .bottom = bottom});
    // Up is towards smaller values, so the first offer is the lowest.
    bottom -= tileHeight();
    due[key] = tile;
  }
  // The tiles have to be removed from the screen before the map is replaced, as the old map is
  // what still refers to them.
  for (const auto& [key, tile] : tiles)
    if (!due.contains(key)) tile.remove();
  tiles = std::move(due);
}

}  // namespace vastel
