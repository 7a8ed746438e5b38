/*
 * Fills gallery pages with texts, buttons, bars, choices and icons in different states. Each
 * GalleryPage constant pairs a name with a function that is given the page's Group and creates
 * widgets in it. A Shelf hands out captioned cells from left to right and row by row, so the order
 * of the calls decides where a widget stands. Shelf::add places what obj::create makes; icons and
 * dialog buttons, which other functions make, take a bare place from Shelf::next and are
 * positioned by the caller.
 */
#include <map>

#include "base/registry.h"
#include "page.h"
#include "rules/items/itemlist.h"
#include "screens/common/icons.h"
#include "ui/button.h"
#include "ui/screen.h"

// Every kind of widget in its states.
namespace vastel {
namespace {

using engine::Group;

// Lays things out in columns, each under its name.
class Shelf {
 public:
  Shelf(Group& page, double width, double height) : page_(&page), width_(width), height_(height) {}
  // The middle of the next place.
  engine::Point next(const std::string& name) {
    // The row breaks only when the cell would reach past SW; one that ends exactly there still
    // fits. Both assignments hang on the condition, because a comma joins them. A cell wider than
    // SW would break the row at each call, even at the first.
    if (x_ + width_ > SW) x_ = 0, y_ += height_;
    // The middle lies 12 below the true centre to leave room for the caption. In the first cell of
    // a 480 by 210 shelf it is (240, 117), with the caption at y 14.
    const engine::Point middle{x_ + width_ / 2, y_ + height_ / 2 + 12};
    obj::create({.parent = page_,
                 .text = name,
                 .x = middle.x,
                 .y = y_ + 14,
                 .color = 0.75,
                 .fontSize = 20,
                 .widthMax = width_ - 8});
    // Steps on only after the middle and the caption have used the old x_, so next must be called
    // once for each widget: a second call leaves an empty, captioned cell.
    x_ += width_;
    return middle;
  }
  Widget add(const std::string& name, WidgetDescriptor d) {
    // The shelf decides parent, x and y, so whatever the caller put in those fields is
    // overwritten. The descriptor comes by value, and the caller's own stays as it was.
    const engine::Point at = next(name);
    d.parent = page_, d.x = at.x, d.y = at.y;
    return obj::create(d);
  }
  engine::Ref<Group> page() const { return page_; }

 private:
  engine::Ref<Group> page_;
  double width_, height_, x_ = 0, y_ = 0;
};

// One line with Cyrillic, accented Latin, Hangul and Japanese, so that a font lacking one of these
// scripts shows it at every size below.
const char* const kWords = "Осень 1990. Ветер несёт пепел, a cold wind. Où? Größe, ñ, 한국어, 日本語";

const GalleryPage texts("texts", [](Group& page) {
  double y = 40;
  // Each line moves y on by its own size times 1.3 plus 8, so the 14 point line takes 26.2. The
  // six sizes add up to 200, which brings y from 40 to 348 for the russo_one line after the loop.
  for (double size : {14.0, 18.0, 24.0, 32.0, 48.0, 64.0}) {
    obj::create({.parent = &page, .text = kWords, .y = y, .left = 30, .fontSize = size, .widthMax = 1860});
    y += size * 1.3 + 8;
  }
  obj::create({.parent = &page,
               .text = kWords,
               .y = y,
               .left = 30,
               .font = "russo_one",
               .fontSize = 40,
               .widthMax = 1860});
  // The shelf counts from zero, so it gets a group of its own, set 40 below the start of the last
  // line. The lambda runs at once, because the constructor needs the finished group.
  Shelf shelf(
      *[&] {
        auto* rest = page.insert(engine::make<Group>());
        rest->y = y + 40;
        return rest;
      }(),
      480, 210);
  const Value paragraph = "Дорога ведёт на восток, мимо сожжённых сёл и пустых заправок. До моря далеко.";
  for (const char* align : {"left", "center", "right"})
    shelf.add(align, {.text = paragraph, .width = 420, .fontSize = 28, .align = align});
  shelf.add("widthMax", {.text = paragraph, .fontSize = 28, .widthMax = 440});
  shelf.add("emText", {.emText = "Убежище 12", .color = "beige", .fontSize = 60});
  shelf.add("emText on paper",
            {.width = 440, .height = 130, .color = "white", .texture = "bg_paper", .simpleTexture = true});
  // Laid over the paper by hand rather than through the shelf. The point (720, 327) is the middle
  // of the second cell in the second row, where the paper lands when four cells fit a row. Another
  // cell added before it would move the paper but not this text.
  obj::create(
      {.parent = shelf.page(),
       .emText = "Убежище 12",
       .x = 480 * 1.5,
       .y = 210 * 1.5 + 12,
       .color = "black",
       .fontSize = 60,
       .emColor = Value::record({{"highlight", Value::list({1, 0.95, 0.85})}, {"shadow", "beige_dark"}})});
  const Widget gradient = shelf.add("gradient", {.text = "7",
                                                 .color = "white",
                                                 .gradient = {"green", "yellow", engine::Direction::up},
                                                 .font = "russo_one",
                                                 .fontSize = 110});
});

const GalleryPage buttons("buttons", [](Group& page) {
  Shelf shelf(page, 480, 150);
  for (const char* face : {"caption_brown", "caption_green", "button_gray", "button1"}) {
    const Widget plain =
        shelf.add(face, {.defaultFile = face,
                         .overFile = std::string(face) == "caption_brown" ? "caption_yellow" : "",
                         .width = 380});
    // The pressed twin follows its plain one, with the same files and width, and overColor
    // besides.
    const Widget down =
        shelf.add(std::string(face) + ", pressed",
                  {.defaultFile = face,
                   .overFile = std::string(face) == "caption_brown" ? Value("caption_yellow") : Value(),
                   .width = 380,
                   .overColor = 0.75});
    // Sets the pressed state directly, without any touch, so it holds while the page is shown.
    down.setPress(true);
  }
  for (const char* id : {"dialog_confirm", "dialog_cancel"}) {
    // main::button makes these from an id, not from a WidgetDescriptor, so Shelf::add can't place
    // them and the point is handed over here.
    const engine::Point at = shelf.next(id);
    main::button->create({.id = id, .parent = shelf.page(), .x = at.x, .y = at.y})
        .setText(strings.get("buttons", "ok"));
  }
});

const GalleryPage bars("bars", [](Group& page) {
  Shelf shelf(page, 240, 250);
  for (double value : {3.0, 10.0, 20.0, 50.0, 100.0})
    shelf.add("durability " + Value(value).str(),
              {.durabilityBar = true, .width = 30, .height = 180, .value = value});
  for (double value : {3.0, 25.0, 60.0})
    shelf.add("wiped " + Value(value).str(),
              {.durabilityBar = true, .width = 30, .height = 180, .value = value, .useFilter = true});
  // Progress is given as a fraction from 0 to 1, while the durability bars and sliders on this
  // page take values up to 100.
  for (double progress : {0.0, 0.3, 1.0})
    shelf.add("progress " + Value(progress).str(), {.progressBar = true,
                                                    .width = 200,
                                                    .height = 36,
                                                    .colorBg = 0.1,
                                                    .colorOver = "battle_hp",
                                                    .progress = progress});
  // Both kinds take the same value in turn: the two ends, 0 and 100, and one between them.
  for (double value : {0.0, 40.0, 100.0}) {
    shelf.add("slider " + Value(value).str(), {.slider = true, .width = 230, .height = 50, .value = value});
    shelf.add("restSlider " + Value(value).str(),
              {.restSlider = true, .width = 230, .height = 50, .value = value});
  }
  shelf.add("sheet frame", {.sheetId = "slider", .frame = 5, .width = 100});
  shelf.add("spinner", {.sprite = "image/interface/animation/loading.png",
                        .width = 100,
                        .frameWidth = 128,
                        .frameHeight = 128,
                        .frameCount = 8,
                        .time = 1200});
});

const GalleryPage choices("choices", [](Group& page) {
  Shelf shelf(page, 480, 160);
  shelf.add("checkBox true", {.checkBox = true, .width = 60});
  shelf.add("checkBox false", {.checkBox = false, .width = 60});
  shelf.add(
      "with a label",
      {.checkBox = Value::record({{"text", "Показывать подсказки"}, {"value", true}, {"textColor", "beige"}}),
       .width = 400,
       .height = 50});
  // This record has no value field, unlike the one before, so it also shows what the box makes of
  // a missing state.
  shelf.add("label on the left",
            {.checkBox = Value::record({{"text", "Музыка"}, {"textColor", "beige"}, {"isTextOnLeft", true}}),
             .width = 400,
             .height = 50});
  shelf.add("nativeText", {.nativeText = "Волков", .width = 400, .height = 60, .hasBackground = true});
  shelf.add("nativeText, placeholder",
            {.nativeText = "", .width = 400, .height = 60, .placeholder = "Имя", .hasBackground = true});
  shelf.add("inputText", {.inputText = "Слишком длинный текст для такого узкого поля",
                          .width = 400,
                          .height = 50,
                          .fontSize = 34});
  shelf.add("inputText left",
            {.inputText = "Слева", .width = 400, .height = 50, .fontSize = 34, .align = "left"});
  shelf.add("inputBox",
            {.inputBox = "Первая строка\nВторая строка, которая не помещается и переносится на следующую",
             .width = 400,
             .height = 110,
             .fontSize = 28});
  shelf.add("nativeBox", {.nativeBox = "Первая строка\nВторая строка",
                          .width = 400,
                          .height = 110,
                          .fontSize = 28,
                          .hasBackground = true});
  const Value list = Value::list({"Лес", "Пустошь", "Болото", "Горы", "Берег", "Дорога", "Город"});
  shelf.add("comboBox", {.comboBox = list, .width = 400, .height = 50});
  const Widget open =
      shelf.add("comboBox, open", {.comboBox = list, .width = 400, .height = 50, .isSearch = true});
  // Read after the widget has been placed, since the tap below needs a point on the screen and not
  // one within the page.
  const engine::Rect area = open->screenBounds();
  open["main_box"]->onTap({.x = area.x, .y = area.y});
});

const GalleryPage icons("icons", [](Group& page) {
  Shelf shelf(page, 240, 250);
  // Does for createItemIcon what Shelf::add does for obj::create, and gives every icon the same
  // width of 180. It returns the icon, so a state can be set on it afterwards.
  const auto add = [&](const std::string& name, ItemIcon icon) {
    const engine::Point at = shelf.next(name);
    icon.parent = shelf.page(), icon.width = 180, icon.x = at.x, icon.y = at.y;
    return createItemIcon(icon);
  };
  std::map<int, Value> byRank;
  // emplace keeps the first item met of a rank and ignores later ones, so there is one icon for
  // each rank, in rising order.
  for (const auto& [id, item] : main::itemlist->getAll()) byRank.emplace(main::itemlist->getRank(item), item);
  for (const auto& [rank, item] : byRank)
    add("rank " + std::to_string(rank), {.obj = item, .text = 3 * rank});
  // The item of the lowest rank serves for all the states below. The item list must not be empty,
  // or begin() would have nothing to point to.
  const Value item = byRank.begin()->second;
  add("discoloured", {.obj = item}).setDiscolor(true);
  add("tinted", {.obj = item}).setImageFillColor("red");
  add("notBg", {.obj = item, .notBg = true, .emText = "12"});
  add("imageBg", {.obj = item, .imageBg = "slot_bg_over", .colorBg = "beige"});
  // Both cells name the same item and put 3 at key 2. This one has key 3 and a countAll of 1500,
  // far above 3; the next lacks key 3 and has a countAll of 1, below it.
  add("needed",
      {.eventCell = Value::record({{1, item["id"]}, {2, 3}, {3, true}, {"countAll", 1500}}), .text = ""});
  add("a tool only", {.eventCell = Value::record({{1, item["id"]}, {2, 3}, {"countAll", 1}}), .text = ""});
  add("unknown", {.id = "nothing of that name"});
  // Both places are taken before either icon is made, the survivor's first, as declarators are
  // evaluated from left to right.
  const engine::Point face = shelf.next("the survivor"), enemy = shelf.next("an unknown enemy");
  createPlayerBorderedIcon(shelf.page(), 180).position({.x = face.x, .y = face.y});
  createEnemyIcon({.parent = shelf.page(), .width = 180}).position({.x = enemy.x, .y = enemy.y});
});

}  // namespace
}  // namespace vastel
