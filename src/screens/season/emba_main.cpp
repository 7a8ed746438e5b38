/*
 * Builds the screen from one widget list and fills it in stages. When the screen is built, the
 * strip's full scale is remembered; `open` then writes the hint's words, portrait and needs, and
 * ends in `update`. `update` redoes what follows progress: the recipe cells, the strip, the end
 * date, the place buttons and, through its own button handler, the floppy. Season data is fetched
 * again through `view` on each pass instead of being kept, while icons and cells are remembered on
 * their widgets so that a repeated pass reuses or replaces them.
 */
#include <algorithm>

#include "base/text.h"
#include "base/wording.h"
#include "rules/bases/workshop.h"
#include "rules/items/itemlist.h"
#include "rules/places/location.h"
#include "screens/common/icons.h"
#include "screens/season/emba.h"

// "emba_main": what the expedition wants next, the arms that its story opens, and the disk that fills with
// data.
namespace vastel {

namespace {

using namespace season_frame;
using namespace emba_frame;

constexpr Key kScreen = "emba_main";

// Strip, trough and cells share these sizes, and all three also add the same shift of 0.03 SHK to
// x. Change the shift in `widgets`, in the `create` handler and in `showProducts` together, or the
// cells no longer stand over their share of the strip.
double barWidth() { return 1.42 * SHK; }
double barY() { return 0.17 * SHK; }
double cellSide() { return 0.12 * SHK; }
double portraitSide() { return 0.29 * SHK; }
double wordsLeft() { return -0.44 * SHK; }
double needY() { return -0.085 * SHK; }

// A season without a description yields a default one, so callers can read fields without a check
// and must expect empty values.
SeasonDescription view() { return viewOf(seasonOf(kSeason)); }

// --- The hint ---

void showPortrait(const Widget& frame, const Value& npc) {
  // A portrait already in the frame is kept, so a repeated call adds no second one.
  if (!npc["image"] || frame.find("portrait")) return;
  const Widget window = obj::create({.id = "portrait", .parent = frame, .group = true});
  obj::create({.parent = window, .image = npc["image"], .width = portraitSide()});
  window->mask = main::images->getPicture("emba_portrait_mask");
  // The mask picture has its own pixel width, so the scale brings it to 1.06 of the portrait. With
  // SHK at 1000 the target is 307.4, and a mask 256 wide gets a scale of about 1.2.
  window->maskScaleX = window->maskScaleY =
      1.06 * portraitSide() / main::images->get("emba_portrait_mask")["width"].number(1);
  // The ornamental frame is already in the same group and has to stay above the portrait.
  window->toBack();
}

void showNeed(const Screen& screen, const Value& need) {
  const Widget row = screen["masterNeedGroup"];
  const double side = 0.09 * SHK;
  screen["masterTextNeed"]->isVisible = row->isVisible = need.length() > 0;
  // The row starts where the translated caption ends, so its length in any language is allowed
  // for. With SHK at 1000 the first icon is placed 63 past the caption and the next 99 further on.
  double x = screen["masterTextNeed"].getRight() + 0.7 * side;
  for (const Value& entry : need.items()) {
    // The row remembers an item id once its icon exists. A known id gets no second icon, yet x
    // still advances, so the later entries keep their places.
    if (!row(entry[1]))
      createItemIcon(
          {.parent = row, .id = entry[1], .width = side, .text = entry[2].str(), .x = x, .y = needY()});
    row.remember(entry[1], true);
    x += 1.1 * side;
  }
}

void showPlace(const Widget& button, const Value& placeId) {
  button->isVisible = static_cast<bool>(placeId);
  if (!placeId) return;
  const std::string name = main::location->getNameForId(placeId);
  // A place for which no name is found is shown as the headquarters.
  button["text"].setText(name.empty() ? tr("city.hq") : name);
  // This must follow the text change, because the icon hangs on the left edge of the new words.
  button["icon"].position({.right = button["text"].getLeft() - 0.008 * SHK});
}

void pointAt(const Value& placeId) {
  if (!placeId) return;
  // A place without coordinates moves no arrow, but the screen is still closed below.
  if (const std::optional<geometry2::Point> at = main::location->getXY(placeId)) {
    main::interface->closeAll();
    main::map->moveArrow(Value::record({{"x", at->x}, {"y", at->y}}));
  }
  main::interface->close(kScreen);
}

// --- What the story opens ---

void showRecipe(Key itemId, const Widget& icon) {
  const std::string name = main::itemlist->getDescription({.id = itemId})["name"].str();
  main::interface->open("item_obj_info", Value::record({{"itemObj", main::itemlist->get(itemId)},
                                                        {"target", icon.asValue()},
                                                        {"titleText", tr("recipe") + " " + name}}));
}

void showProduct(const Widget& cell, Key itemId, bool isGot) {
  const Key colour = isGot ? Key("emba_line_color_1") : Key("emba_line_color_2");
  cell["line"].setFillColor(colour);
  cell["tint"].setFillColor(colour);
  cell["dot"].setImage(isGot ? "emba_dot1" : "emba_dot2");
  cell["lock"]->isVisible = !isGot;
  // The cell outlives the update, so the icon from the previous pass is taken away before a new
  // one is made; otherwise they would pile up in "place".
  Widget(cell("icon")).remove();
  const ItemIconWidget icon =
      createItemIcon({.parent = cell["place"],
                      .id = itemId,
                      .width = 0.92 * cellSide(),
                      .notBg = true,
                      .action = [itemId](const Event& event) { showRecipe(itemId, event.widget); }});
  // A recipe not yet reached is shown without colour, but its icon can still be pressed for the
  // description.
  icon.setDiscolor(!isGot);
  cell.remember("icon", icon.asValue());
}

void showProducts(const Screen& screen, const Value& products, double progress) {
  const int count = products.length();
  for (int at = 0; at < count; ++at) {
    // Lists of this kind count from 1 while `at` counts from 0, hence the `at + 1`. An unknown
    // item is skipped and leaves a gap, since positions come from `at` and not from the number of
    // cells made.
    const Value& item = main::itemlist->get(main::productCraft->table[products[at + 1]]["item"][1]);
    if (!item) continue;
    const Value id = "emba_main_" + item["id"].str();
    // Cells are found again by id, so later updates restyle them and do not create more.
    Widget cell = main::button->getObj(id);
    if (!cell)
      cell = main::button->create({.id = id, .templateId = "emba_main_item", .parent = screen.group});
    // Four products stand at shares 0, 0.25, 0.5 and 0.75; a progress of 0.5 opens the first
    // three. The first is open from the start, because its share is 0 and progress is clamped to 0
    // or more.
    const double share = static_cast<double>(at) / count;
    cell.position({.x = (share - 0.5) * barWidth() + 0.03 * SHK, .y = barY()});
    showProduct(cell, item["id"], share <= progress);
  }
}

// --- The disk ---

void updateFloppy(Widget floppy) {
  // Runs as the floppy button's `update` handler, called by id at the end of `update`. The disk
  // counts as ready as soon as one gift waits, whatever the bar below it says.
  const SeasonDescription season = view();
  const bool isReady = !season.giftDataList.empty();
  // An `expNext` of 0 gives an empty bar and avoids the division.
  showProgress(floppy, season.expNext > 0 ? season.expValue / season.expNext : 0);
  floppy["disk"].setImage(isReady ? "floppy2" : "floppy1");
  floppy["light"]->isVisible = floppy["take"]->isVisible = isReady;
  floppy["state"].setText(isReady ? tr("dataRecordingComplete") : tr("dataRecording"));
  floppy["nextIcon"]->isVisible = floppy["next"]->isVisible = static_cast<bool>(season.nextLevelItemList);
  // Of the next level's items just the disks are put in figures: an entry with a count of 3 reads
  // "+3".
  for (const Value& entry : season.nextLevelItemList.items())
    if (entry[1] == Value("emba_disk")) floppy["next"].setText("+" + entry[2].str());
}

void update(Screen& screen) {
  const SeasonDescription season = view();
  // A value above 1 would stretch the strip beyond its trough.
  const double progress = std::clamp(season.hint.progress.number(), 0.0, 1.0);
  showProducts(screen, season.productCraftList, progress);
  // The scale is taken from the remembered full one, not from the current one, or repeated updates
  // would shrink the strip each time. The floor of 0.001 keeps the scale from reaching zero.
  screen["storyProgress"]->xScale = screen("fullScale").number() * std::max(progress, 0.001);
  screen["tillEventEnd"].setText(season.dateEndText.value_or(""));
  screen["topBar"]->isVisible = screen["tillEventEnd"]->isVisible =
      !season.dateEndShortText.value_or("").empty();
  showPlace(screen["baseInfoButton"], season.hint.target);
  showPlace(screen["targetLocationButton"], season.hint.targetLocation);
  updateDisks(screen);
  main::button->update("emba_main_floppy");
}

void open(Screen& screen) {
  // The hint's words, portrait and needs are written here and not in `update`, so an update of an
  // open screen leaves them as they are.
  const SeasonHint hint = view().hint;
  screen["masterText"].setText(hint.text);
  showPortrait(screen["masterImageGroup"], hint.npcObj);
  showNeed(screen, hint.need);
  update(screen);
}

// --- How it is built ---

void definePlace(Key id, Value SeasonHint::*place) {
  // `labelled` puts its text last, so `back()` is the text until the icon is appended. The text
  // moves right to leave room for the icon, which `showPlace` positions.
  WidgetList parts = labelled("emba_button", "", 0.42 * SHK, 0.075 * SHK);
  parts.back().x = 0.022 * SHK;
  parts.back().widthMax = 0.32 * SHK;
  parts.push_back({.id = "icon", .image = "icon_location", .width = 0.045 * SHK});
  // The handler holds a pointer to the member, not its value, so a press reads the hint of that
  // moment.
  main::button->init({.id = id, .obj = parts, .action = [place] { pointAt(view().hint.*place); }});
}

void defineCell() {
  // The origin of a cell lies on the strip, with the square 0.1 SHK above it. The line fills the
  // gap between: 0.1 less half of 0.12 leaves 0.04 SHK. "place" is an empty group that keeps the
  // icon's layer below the lock when `showProduct` replaces it.
  const double side = cellSide(), y = -0.1 * SHK;
  main::button->initTemplate(
      {.id = "emba_main_item",
       .obj = {{.id = "line", .width = 0.005 * SHK, .height = -y - side / 2, .bottom = 0},
               {.id = "tint", .width = side, .height = side, .rectRadius = 0.1 * side, .y = y, .alpha = 0.25},
               {.id = "dot", .image = "emba_dot2", .width = 0.04 * SHK},
               {.id = "place", .group = true, .y = y},
               {.id = "lock",
                .image = "icon_lock2",
                .width = 0.34 * side,
                .x = 0.36 * side,
                .y = y + 0.36 * side,
                .color = Paint(0.55, 0.36, 0.2)}},
       .anchorChildren = Choice::no});
}

void defineFloppy() {
  const double u = SHK, diskX = -0.29 * u, barX = 0.035 * u;
  main::button->init({.id = "emba_main_get_gift",
                      .obj = labelled("halloween_button1", tr("gifts.take"), 0.42 * u, 0.09 * u),
                      .action = [] {
                        seasonOf(kSeason).takeGift();
                        // Taking a gift changes the season's data alone; this update turns off the
                        // lamp and hides the button once no gift is left.
                        main::interface->update(kScreen);
                      }});
  WidgetList parts = {
      {.id = "light", .image = "floppy_light", .width = 0.45 * u, .x = diskX, .y = -0.04 * u},
      {.id = "disk", .image = "floppy1", .width = 0.19 * u, .x = diskX, .y = -0.04 * u},
      {.id = "state",
       .emText = "",
       .x = barX,
       .y = -0.085 * u,
       .color = "beige",
       .fontSize = 0.038 * u,
       .widthMax = 0.42 * u},
      {.id = "nextIcon", .image = "floppy_icon", .width = 0.055 * u, .x = 0.29 * u},
      {.id = "next", .emText = "", .left = 0.325 * u, .color = "emba_git_gift_bg", .fontSize = 0.04 * u}};
  // `progressBar` centres its parts at x 0, so each is copied and moved to the right of the disk.
  for (WidgetDescriptor part : progressBar("floppy_load", "soul_load_bg", 0.41 * u)) {
    part.x = barX;
    parts.push_back(part);
  }
  // It shares the bar's place and comes after it, so it covers the bar while a gift waits.
  parts.push_back({.id = "take", .button = "emba_main_get_gift", .x = barX});
  main::button->init(
      {.id = "emba_main_floppy", .obj = parts, .anchorChildren = Choice::no, .update = updateFloppy});
}

WidgetList widgets() {
  // Coordinates run from the middle of the display, so half of SWK is taken off to measure from
  // the left edge.
  const double u = SHK, timeX = 0.42 * u, baseX = 0.235 * u - SWK / 2;
  return {
      {.id = "topBar",
       .image = "bg_emba_top",
       .width = 0.66 * u,
       .height = 0.07 * u,
       .x = timeX,
       .y = headY()},
      {.id = "tillEventEnd",
       .text = "",
       .x = timeX,
       .y = headY(),
       .color = "beige",
       .fontSize = 0.032 * u,
       .widthMax = 0.6 * u},
      wayCorner("emba_main_shop", false),
      wayCorner("emba_main_goods", true),
      {.id = "floppyButton", .button = "emba_main_floppy", .y = footY()},
      {.id = "baseInfoText",
       .text = tr("warning_biologist"),
       .x = baseX,
       .y = 0.265 * u,
       .color = "beige",
       .fontSize = 0.03 * u,
       .widthMax = 0.42 * u},
      {.id = "baseInfoButton", .button = "emba_main_base", .x = baseX, .y = 0.33 * u},
      {.image = "emba_bg_2", .width = 1.66 * u, .height = 0.6 * u, .y = -0.07 * u},
      {.id = "masterImageGroup", .group = true, .x = -0.625 * u, .y = -0.185 * u},
      {.parentId = "masterImageGroup", .image = "emba_portrait_frame", .width = 1.04 * portraitSide()},
      {.id = "masterText",
       .text = "",
       .width = 1.2 * u,
       .left = wordsLeft(),
       .top = -0.325 * u,
       .color = "beige",
       .fontSize = 0.04 * u,
       .align = "left",
       .heightMax = 0.185 * u},
      {.id = "masterTextNeed",
       .text = caption(tr("events.need")),
       .y = needY(),
       .left = wordsLeft(),
       .color = "emba_git_gift_bg",
       .fontSize = 0.036 * u},
      {.id = "masterNeedGroup", .group = true},
      {.id = "targetLocationButton", .button = "emba_location_target", .x = 0.56 * u, .y = needY()},
      {.image = "emba_main_progress_bg", .width = barWidth(), .height = 0.03 * u, .x = 0.03 * u, .y = barY()},
      {.id = "storyProgress",
       .image = "emba_main_progress",
       .width = barWidth(),
       .height = 0.03 * u,
       .y = barY()}};
}

const ScreenModule module("season/emba_main", [] {
  defineWay({"emba_main_shop", kScreen, "emba_shop", "emba_button", "icon_shop", tr("shop")});
  defineWay(
      {"emba_main_goods", kScreen, "emba_goods", "emba_button", "icon_herbicide", tr("consumables"), true});
  definePlace("emba_main_base", &SeasonHint::target);
  definePlace("emba_location_target", &SeasonHint::targetLocation);
  defineCell();
  defineFloppy();
  // The ids in `widgets` must match the buttons registered above, and the cell template is named
  // again in `showProducts`.
  ScreenDefinition screen = terminal(kScreen, "ui_craft", "emba_bg_main", widgets());
  screen.create = [](Screen& built) {
    const Widget bar = built["storyProgress"];
    // With its anchor at the left end the strip grows to the right when scaled, so its x moves
    // from the middle to that end, at -0.68 SHK. The scale has to be remembered before the first
    // `update` changes it.
    bar->anchorX = 0;
    bar->x = 0.03 * SHK - barWidth() / 2;
    built.remember("fullScale", bar->xScale());
  };
  screen.update = update;
  screen.updateAfterOpen = open;
  screens().init(std::move(screen));
});

}  // namespace

}  // namespace vastel
