#include "base/text.h"
#include "screens/battle/dialogs/sheet.h"
#include "screens/menu/caption_button.h"

// "battle_help_info", two pages on how battles work, and "battle_help_escape", which shows a newcomer the way
// out.
namespace vastel::battle {

namespace {

constexpr Key kPages = "battle_help_info", kCard = "battle_help_escape";
constexpr Key kBasics = "base_mechanics", kObjects = "common_objects";

double pageWidth() { return 0.72 * SWK; }
double pageHeight() { return 0.72 * SHK; }
double pictureSide() { return 0.105 * SHK; }

std::string terrain(std::string_view name) { return "image/battle/terrain/" + std::string(name) + ".png"; }

// Pictures side by side, around 0.
WidgetList lineUp(const std::vector<std::string>& images, double side = pictureSide()) {
  WidgetList pictures;
  double x = -side * static_cast<double>(images.size() + 1) / 2;
  for (const std::string& image : images) pictures.push_back({.image = image, .width = side, .x = x += side});
  return pictures;
}

// The same, with a mark at the corner of the first.
WidgetList marked(WidgetList pictures, Key mark) {
  const double side = pictureSide(), x = pictures.front().x.value();
  pictures.push_back({.image = mark, .width = 0.45 * side, .x = x - 0.35 * side, .y = 0.3 * side});
  return pictures;
}

WidgetList litCell(const Paint& light, std::string_view name) {
  const double side = pictureSide();
  return {{.width = side, .height = side, .color = "black", .alpha = 0.45},
          {.image = "image/battle/cell_bg.png", .width = side, .color = light},
          {.image = terrain(name), .width = 0.9 * side}};
}

WidgetList piercingWeapon() {
  const double side = pictureSide();
  return {
      {.width = 2.4 * side, .height = 0.85 * side, .color = "black", .alpha = 0.6, .blendMode = "multiply"},
      {.image = "image/battle/weapon_icon/tt.png",
       .height = 0.75 * side,
       .x = -0.35 * side,
       .color = "battle_armor"},
      {.image = "armor_piercing_icon", .width = 0.6 * side, .x = 0.75 * side, .color = "battle_armor"}};
}

// Pictures with their explanation beside them, or beneath.
struct Row {
  WidgetList pictures;
  std::string text;
  bool isTextBeneath = false;
};

// Its pictures have the given share of the width.
void addRow(const Widget& page, const Row& row, double width, double y, double share) {
  const double lift = row.isTextBeneath ? 0.025 * SHK : 0;
  const Widget pictures = obj::create(
      {.parent = page, .group = true, .x = row.isTextBeneath ? 0 : (share - 1) * width / 2, .y = y - lift});
  for (WidgetDescriptor picture : row.pictures) {
    picture.parent = pictures;
    obj::create(picture);
  }
  obj::create({.parent = page,
               .text = row.text,
               .width = row.isTextBeneath ? width : (1 - share) * width,
               .y = y + 2.3 * lift,
               .right = width / 2,
               .color = "black",
               .fontSize = 0.034 * SHK,
               .align = row.isTextBeneath ? Value("center") : Value("left")});
}

void fillPage(const Widget& page, const std::vector<Row>& rows) {
  const double step = pageHeight() / static_cast<double>(rows.size());
  double top = -pageHeight() / 2;
  for (const Row& row : rows) {
    addRow(page, row, pageWidth(), top + step / 2, 0.36);
    WidgetDescriptor line = sheetLine(pageWidth(), top += step);
    line.parent = page;
    obj::create(line);
  }
}

void fillPages(Screen& help) {
  fillPage(
      help[kBasics],
      {{lineUp(std::vector<std::string>(3, "action_point_icon"), 0.07 * SHK), tr("battle_ap_description")},
       {piercingWeapon(), tr("battle_armor_piercing_description")},
       {litCell("battle_cell", "escape"), tr("battle_escape_description")},
       {litCell("battle_select_terrain", "boxes"), tr("battle_cell_target_description")},
       {lineUp({terrain("barrel"), terrain("hive"), terrain("mushroom2"), terrain("lair")}),
        tr("battle_active_obj_description")}});
  fillPage(
      help[kObjects],
      {{lineUp({terrain("bushes1"), terrain("tree7"), terrain("stump"), terrain("stone1"), terrain("debris"),
                terrain("boxes"), terrain("table")}),
        tr("battle_barrier_description"), true},
       {marked(lineUp({terrain("tree1"), terrain("sandbags"), terrain("lamp")}), "cover_old"),
        tr("battle_cover_description")},
       {lineUp({terrain("snake"), terrain("trap"), terrain("mine")}), tr("battle_trap_description")},
       {marked(lineUp({terrain("hill"), terrain("tower")}), "range_old"), tr("battle_tower_description")}});
}

WidgetDescriptor pageButton(const char* id, const std::string& text, Key page, const Widget::Place& place) {
  const auto turn = [page] {
    for (const Key each : {kBasics, kObjects}) (*screens().screen(kPages))[each]->isVisible = each == page;
  };
  return captionButton({.id = id, .text = text, .press = turn, .isMain = false}, place);
}

WidgetDescriptor closeButton(const char* id, Key screen, const Widget::Place& place) {
  return captionButton({.id = id,
                        .text = tr("buttons.close"),
                        .press = [screen] { main::interface->close(screen); },
                        .isMain = false,
                        .isClosing = true},
                       place);
}

void definePages() {
  const double width = 1.08 * pageWidth(), height = 0.9 * SHK, pageY = -0.055 * SHK, buttonY = 0.375 * SHK;
  ScreenDefinition help = sheetScreen(
      kPages, width, height,
      {{.id = kBasics, .group = true, .y = pageY},
       {.id = kObjects, .group = true, .y = pageY, .isVisible = Choice::no},
       {.image = "light_effect", .width = width, .height = height, .alpha = 0.15, .blendMode = "add"},
       pageButton("battle_help_base_mechanics", tr("base_mechanics"), kBasics,
                  {.x = -0.245 * SWK, .y = buttonY}),
       pageButton("battle_help_common_objects", tr("common_objects"), kObjects, {.y = buttonY}),
       closeButton("battle_help_close", kPages, {.x = 0.245 * SWK, .y = buttonY})});
  help.create = [frame = help.create](Screen& made) {
    frame(made);
    fillPages(made);
  };
  screens().init(std::move(help));
}

void defineCard() {
  const double width = 0.45 * SWK;
  ScreenDefinition card =
      sheetScreen(kCard, 1.12 * width, 0.42 * SHK,
                  {sheetTitle(tr("menu.option.tutorial"), width, -0.15 * SHK), sheetLine(width, -0.11 * SHK),
                   closeButton("battle_help_esc_close", kCard, {.y = 0.135 * SHK})});
  card.create = [frame = card.create, width](Screen& made) {
    frame(made);
    addRow(made.group, {litCell("battle_cell", "escape"), tr("battle_escape_description")}, width,
           -0.01 * SHK, 0.2);
  };
  screens().init(std::move(card));
}

const ScreenModule module("battle/help", [] {
  definePages();
  defineCard();
});

}  // namespace

}  // namespace vastel::battle
