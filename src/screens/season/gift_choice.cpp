/*
 * One class serves both screens; the instances at the end differ in ids, picture, colour, height
 * and the function that lays out the items. Opening and taking both lead to `show`, which
 * remembers the offer as "choiceInfo" and has `update` rebuild the cells from it, or closes the
 * screen when the offer holds no gifts. `take` spends the chosen gift and passes the next offer to
 * `show`. `close` then hands control back to the season's contract screen.
 */
#include <algorithm>

#include "base/text.h"
#include "screens/animation/animation.h"
#include "screens/common/icons.h"
#include "screens/season/twin.h"

// "halloween_get_gift" and "new_year_get_gift" {choiceInfo}: gifts side by side, of which he takes one; then
// the next offer, until none is left.
namespace vastel {

namespace {

using namespace season_frame;
using namespace effect;

// One entry an id: at the place of its last listing, with the count of its first.
std::vector<Value> distinct(const Value& entries) {
  std::vector<Value> all;
  // The copy leaves the source list untouched. Listings a×1, b×2, a×3 come out as b×2, a×1.
  for (Value entry : entries.items()) {
    const auto same =
        std::find_if(all.begin(), all.end(), [&](const Value& met) { return met[1] == entry[1]; });
    // The copy must come before the erase, which invalidates the iterator.
    if (same != all.end()) entry = *same, all.erase(same);
    all.push_back(entry);
  }
  return all;
}

// Slots in two columns. Answers their lower edge.
double addSlots(const Widget& cell, const std::vector<Value>& items) {
  // Five items make two columns and three rows, so the side drops from 0.18 to 0.14 SHK.
  const int count = static_cast<int>(items.size()), columns = std::clamp(count, 1, 2), rows = (count + 1) / 2;
  const double side = (rows > 2 ? 0.14 : 0.18) * SHK, pitch = 1.08 * side;
  // At most two rows are centred on the cell, and further rows hang below. With three rows the
  // pitch is 0.1512, the first row is at -0.0756 and the lower edge comes to 0.3024 SHK.
  const double top = -0.5 * pitch * (std::min(rows, 2) - 1);
  for (int at = 0; at < count; ++at) {
    const int row = at / columns, column = at % columns;
    createItemIcon({.parent = cell,
                    .id = items[at][1],
                    .width = side,
                    .emText = items[at][2].str(),
                    .rightText = 0.41 * side,
                    .bottomText = 0.41 * side,
                    .x = (column - (columns - 1) / 2.0) * pitch,
                    .y = top + row * pitch});
  }
  return top + (rows - 0.5) * pitch;
}

// Things under their names, as on a greeting card; they close ranks to fit it.
double addNamedItems(const Widget& cell, const std::vector<Value>& items) {
  // The pitch times the number of items stays within the room of 0.34 SHK: one item gets 0.24, two
  // get 0.17 each, four get 0.085. The floor of 1 avoids a division by zero for an empty gift.
  const double room = 0.34 * SHK, pitch = std::min(0.24 * SHK, room / std::max<double>(items.size(), 1));
  const double letters = std::min(0.034 * SHK, 0.3 * pitch), side = pitch - letters;
  double top = -0.5 * pitch * static_cast<double>(items.size());
  for (const Value& item : items) {
    obj::create({.parent = cell,
                 .text = itemOf(item[1])["name"].str(),
                 .y = top + letters / 2,
                 .color = "black",
                 .fontSize = letters,
                 .widthMax = 0.38 * SHK});
    const Widget icon = createItemIcon({.parent = cell,
                                        .id = item[1],
                                        .width = side / 0.9,
                                        .notBg = true,
                                        .text = item[2].str(),
                                        .colorText = "black",
                                        .y = top + letters + side / 2});
    // The count is moved from its usual place to the right of the icon.
    icon["text"].position({.left = 0.5 * side});
    top += pitch;
  }
  // The answer does not depend on the number of items, so the buttons of neighbouring cards stand
  // level.
  return room / 2;
}

struct GiftScreen : TwinScreen {
  Paint takeColour;
  // Must answer the lower edge of what it drew, relative to the cell; the button is placed 0.06
  // SHK below that.
  double (*addItems)(const Widget& cell, const std::vector<Value>& items);
  double cellY = 0;  // in SHK

  void addCell(const Widget& row, Key giftId, int giftPos, double x) const {
    // The cell starts transparent and 0.1 SHK above its place, and the transition at the end lets
    // it sink in.
    const Widget cell =
        obj::create({.parent = row, .group = true, .x = x, .y = (cellY - 0.1) * SHK, .alpha = 0});
    const double bottom = addItems(cell, distinct(main::seasonEvent->gift.getItemAll(giftId)));
    WidgetList face = labelled("season_button", tr("gifts.take"), 0.3 * SHK, 0.085 * SHK);
    face.front().defaultColor = face.front().overColor = takeColour;
    // The position makes the id unique within an offer.
    main::button->create({.id = button("take" + std::to_string(giftPos)),
                          .parent = cell,
                          .obj = face,
                          .y = bottom + 0.06 * SHK,
                          .action = [this, giftPos] { take(giftPos); }});
    engine::transit(*cell.display(), {{Property::alpha, 1}, {Property::y, cellY * SHK}},
                    {.time = 500, .tag = "get_gift_animation"});
  }

  // The cells of `choiceInfo` come in anew.
  void update(const Screen& built) const {
    // The old buttons are removed through `main::button` before their group goes, since the new
    // cells use the same ids again.
    if (const Widget old = built.find("cells")) main::button->removeIn(*old.display()), old.remove();
    const Widget row = obj::create({.id = "cells", .parent = built.group, .group = true});
    const Value gifts = built("choiceInfo")["giftList"];
    std::vector<int> places;
    for (int at = 1; at <= gifts.length(); ++at) {
      // A gift listed twice is shown once, at its last position: g1, g2, g1 leaves places 2 and 3.
      // Positions in the full list are kept because `take` passes them to `spendChoiceGift`.
      std::erase_if(places, [&](int earlier) { return gifts[earlier][1] == gifts[at][1]; });
      places.push_back(at);
    }
    // Centres the row: two cells stand at -0.25 and 0.25 SHK, three at -0.5, 0 and 0.5.
    double x = -0.25 * SHK * (static_cast<double>(places.size()) - 1);
    for (const int place : places) {
      addCell(row, gifts[place][1], place, x);
      // The word goes halfway to the next card, so the last card gets none.
      if (!isHalloween() && place != places.back())
        obj::create({.parent = row,
                     .text = tr("orStr"),
                     .x = x + 0.25 * SHK,
                     .color = "black",
                     .alpha = 0.6,
                     .fontSize = 0.045 * SHK});
      x += 0.5 * SHK;
    }
    updatePurses();
  }

  void show(Screen& built, const Value& choice) const {
    // An empty value counts as an offer without gifts, which is how `take` ends the series.
    if (choice["giftList"].length() == 0) return main::interface->close(id);
    built.remember("choiceInfo", choice);
    update(built);
  }

  void take(int giftPos) const {
    const Value choice = (*screen())("choiceInfo");
    if (!choice) return;
    const Season giver = seasonOf(choice["seasonId"]);
    // The gift is spent before the remaining offers are read, so that the next one shown comes
    // from the list as it stands afterwards.
    giver.spendChoiceGift(choice["id"], giftPos);
    const std::vector<Value> left = giver.getChoiceGiftList();
    // The screen is looked up again after the spending and is left alone if it has gone.
    if (screen()) show(*screen(), left.empty() ? Value() : left.front());
    if (!isHalloween()) main::interface->update(sister("contract"));
  }

  void close() const {
    screens().remove(id);
    // The flag is cleared before the update below, so that the contract screen redraws without it.
    // That screen may not exist, hence the check.
    if (Screen* board = screens().screen(sister("contract"))) board->remember("isGettingGift", {});
    main::interface->update(sister("contract"));
  }

  // Over the cauldron, in the ruins.
  ScreenDefinition defineVigil() const {
    const double u = SHK;
    const std::string folder = "image/interface/seasonal/halloween/";
    WidgetList widgets = {
        fire(folder + "cauldron_mask1.jpg",
             {.id = "smoke", .width = 0.7 * u, .height = 0.7 * u, .bottom = 0.3 * u, .blendMode = "add"},
             "image/texture/ghost_texture.jpg"),
        {.image = "cauldron2", .width = 0.34 * u, .bottom = 0.52 * u},
        fire(folder + "cauldron_mask2.jpg", {.id = "fire",
                                             .width = 0.5 * u,
                                             .height = 0.2 * u,
                                             .bottom = 0.51 * u,
                                             .color = "halloween_orange",
                                             .blendMode = "add"}),
        fog(),
        playerPlate(0.365 * u)};
    append(widgets, purseCorners());
    ScreenDefinition made = fullScreen(id, seasonId, "ui_craft", picture, std::move(widgets));
    made.create = [this](Screen& built) {
      // The smoke takes twice as long as the fire for one round.
      flow(built["fire"], 2000), flow(built["smoke"], 4000);
      updatePlayerPlate(built);
      built["playerInfo"]->alpha = 0.7;
      built["playerInfo"]->isVisible = hasLevel();
    };
    return made;
  }

  // On a card, over the tree.
  ScreenDefinition defineCard() const {
    return window(id, seasonId, "ui_craft",
                  {{.image = picture, .width = SWK, .height = 0.66 * SHK},
                   {.text = tr("chooseYourGift"),
                    .y = -0.25 * SHK,
                    .color = "black",
                    .alpha = 0.6,
                    .fontSize = 0.058 * SHK}});
  }

  void init() const {
    ScreenDefinition made = isHalloween() ? defineVigil() : defineCard();
    made.notBackClose = true;
    made.takes = {"choiceInfo"};
    made.updateAfterOpen = [this](Screen& built, const Parameters& parameters) {
      show(built, parameters["choiceInfo"]);
    };
    made.update = [this](Screen& built) { update(built); };
    // Replaces the close handler that `window` had set, which is why `close` removes the screen
    // itself. The season watch from `window` stays in force.
    made.close = [this] { close(); };
    screens().init(std::move(made));
  }
};

const ScreenModule module("season/gift_choice", [] {
  // The handlers of screens and buttons keep `this`, so the instances have to outlive this
  // function; static storage sees to that.
  static const GiftScreen all[] = {
      {{"halloween_get_gift", "halloween", "hggift_", "background2", kHalloweenPurses},
       "halloween_soul",
       addSlots,
       -0.17},
      {{"new_year_get_gift", "new_year", "nygift_", "ny_gift_bg", {}},
       "new_year_green",
       addNamedItems,
       -0.025}};
  for (const GiftScreen& screen : all) screen.init();
});

}  // namespace

}  // namespace vastel
