/*
 * Shows the building blocks of the interface: borders, the registry of colours, and dialogs with
 * short, long and missing text. Most dialog pages build their parameters with dialog, add what the
 * particular screen needs and open it through main::interface. The widgets drawn directly are
 * placed on the page by arithmetic on a running number.
 */
#include "base/registry.h"
#include "engine/time.h"
#include "page.h"
#include "rules/items/itemlist.h"
#include "ui/button.h"
#include "ui/layers.h"
#include "ui/screen.h"

// Frames, colours and the dialogs that every room uses.
namespace vastel {
namespace {

using engine::Group;

Value dialog(const char* id, const std::string& text) {
  // Falls back to a fixed title when the texts have none.
  return Value::record({{"id", id},
                        {"title", strings.get("settings", "title") ? strings.get("settings", "title")
                                                                   : Value("Vastel Survival")},
                        {"text", text}});
}
std::string sentence() {
  // The language is told by the text of the cancel button: English if it reads "Cancel", otherwise
  // Russian. So the sample matches the buttons around it.
  const std::string text =
      strings.get("buttons", "cancel").str() == "Cancel"
          ? "The road goes on to the east, past burnt villages and empty filling stations. "
          : "Дорога ведёт дальше на восток, мимо сожжённых сёл и пустых заправок. ";
  return text;
}
// Makes text of a chosen length; 20 sentences show how a dialog copes with more than it usually
// holds.
std::string repeated(int times) {
  std::string all;
  for (int i = 0; i < times; ++i) all += sentence();
  return all;
}

const GalleryPage frames("frames", [](Group& page) {
  for (int type = 1; type <= 8; ++type) {
    // Odd types go left, even ones right, two to a row: type 1 is at y = 70, type 8 at 70 + 110 *
    // 3 = 400.
    const double x = type % 2 ? SW * 0.25 : SW * 0.75, y = 70 + 110 * ((type - 1) / 2);
    obj::create({.parent = &page, .metalBorderType = type, .width = 880, .height = 90, .x = x, .y = y});
    obj::create({.parent = &page,
                 .text = "metalBorderType " + std::to_string(type),
                 .x = x,
                 .y = y + 48,
                 .color = 0.7,
                 .fontSize = 18});
  }
  // Three borders of the same size side by side, leather with and without the filter and then
  // ragged paper, to be compared directly.
  obj::addLeatherBorder(obj::create({.parent = &page, .width = 560, .height = 380, .x = 330, .y = 760}));
  obj::addLeatherBorderNoFilter(obj::create({.parent = &page,
                                             .width = 560,
                                             .height = 380,
                                             .x = 960,
                                             .y = 760,
                                             .color = "white",
                                             .texture = "bg_paper",
                                             .simpleTexture = true}));
  obj::create({.parent = &page,
               .width = 560,
               .height = 380,
               .x = 1590,
               .y = 760,
               .composite = Value::list({"bg_paper", "ragged_edge"}),
               .filter = "paperBorder"});
});

const GalleryPage colours("colours", [](Group& page) {
  const Registry& all = *Registry::named("color");
  int place = 0;
  for (const auto& [id, record] : all.getAll()) {
    // Eight columns of 240 fill a width of 1920. Place 9 is column 1 of row 1: x = 360, y = 106. A
    // longer registry adds rows downwards.
    const double x = 120 + 240 * (place % 8), y = 32 + 74 * (place / 8);
    obj::create({.parent = &page, .width = 226, .height = 40, .x = x, .y = y, .color = id});
    obj::create({.parent = &page,
                 .text = id.text(),
                 .x = x,
                 .y = y + 32,
                 .color = 0.8,
                 .fontSize = 18,
                 .widthMax = 226});
    ++place;
  }
});

const GalleryPage message("dialog_message",
                          [](Group&) { main::interface->open(dialog("message", sentence())); });
const GalleryPage longMessage("dialog_long",
                              [](Group&) { main::interface->open(dialog("message", repeated(20))); });
const GalleryPage confirm("dialog_confirm",
                          [](Group&) { main::interface->open(dialog("confirm", repeated(3))); });
const GalleryPage input("dialog_input", [](Group&) {
  Value parameters = dialog("input_dialog", sentence());
  // Letters of both alphabets, whatever the language, so that the input's font is seen with each.
  parameters.set("nativeText", "Волков Wolf");
  main::interface->open(parameters);
});
const GalleryPage inputText("dialog_input_text",
                            [](Group&) { main::interface->open(dialog("dialog_input_text", repeated(6))); });

// Fills the dialog with the first items of the list, up to count, or fewer if the list is shorter.
void openItems(int count) {
  Value parameters = dialog("dialog_item_icon_list", ""), items = Value::table();
  for (const auto& [id, item] : main::itemlist->getAll())
    if (items.length() < count) items.push(Value::list({id, items.length() * 7 * items.length()}));
  // Clears the text that dialog put in, leaving the title and the items.
  parameters.set("itemList", items), parameters.set("text", {});
  main::interface->open(parameters);
}
// Both item pages wait 2500 instead of 500 before the picture.
const GalleryPage items(
    "dialog_items", [](Group&) { openItems(20); }, 2500);
const GalleryPage manyItems(
    "dialog_many_items", [](Group&) { openItems(60); }, 2500);

// The note takes the icon as its target, so the icon is made first; the button's text is added to
// the usual parameters.
const GalleryPage note("icon_info", [](Group& page) {
  const Widget icon = obj::create({.parent = &page, .image = "icon_armor", .width = 80, .x = 500, .y = 900});
  Value parameters = dialog("icon_info", repeated(2));
  parameters.set("target", icon.asValue());
  parameters.set("button", Value::record({{"text", strings.get("buttons", "ok")}}));
  main::interface->open(parameters);
});
const GalleryPage loading("loading", [](Group&) { main::interface->open("loading"); });
const GalleryPage block("game_block", [](Group&) {
  // Shown again because drawPage hides this layer before each page.
  main::graphic->visible("map_effect", true);
  main::interface->open(Value::record({{"id", "game_block"}, {"text", sentence()}}));
});

}  // namespace
}  // namespace vastel
