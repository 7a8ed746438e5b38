/*
 * Builds the help screens for survival topics, large locations, levelling and radiation. The topic
 * list opens a second sheet and passes it title and text as parameters, so that one sheet serves
 * all topics; the other screens get their contents when they are defined or created. Radiation has
 * three pages built together, of which choosePage shows one. The module at the end registers the
 * shared button template first and then each screen with its buttons.
 */
#include "base/text.h"
#include "screens/hud/radiation_panel.h"
#include "services/config/hard.h"
#include "ui/screen.h"

// The pages that teach the basics: "hint_list" with its "hint_list_desc" {title, text}, "hint_location",
// "hint_leveling" and "hint_radiation". They change nothing in the game.
namespace vastel {

namespace {

void addBorder(Screen& screen) { obj::addLeatherBorder(screen["bgLeather"]); }

// --- What is worth knowing ---

struct Topic {
  // The key completes the id of the button, as in "hint_list_health"; the title is a text key and
  // goes through tr.
  const char *key, *icon, *title;
  // Both ends are included: food, 3 to 5, has three paragraphs. The ranges need not adjoin.
  int first, last;  // of `newAdvices`
};
constexpr Topic kTopics[] = {
    {"health", "hp_icon2", "hp", 1, 2},
    {"food", "food_icon2", "food", 3, 5},
    {"water", "water_icon2", "water", 6, 8},
    {"energy", "energy_icon2", "energy", 9, 10},
    {"radiation", "radiation_icon2", "radiation", 11, 15},
    {"exp", "image/interface/exp_boost.png", "events.exp", 17, 18},
    {"search", "icon_search", "find", 19, 20},
    {"weather", "image/interface/icon_weather/rain.png", "weatherName", 21, 21},
};

double pageWidth() { return 0.5 * SWK; }
double pageHeight() { return 0.92 * SHK; }

void openTopic(const Topic& topic) {
  std::string text;
  // The blank line goes in front of every paragraph but the first, so the text neither starts nor
  // ends with one.
  for (int number = topic.first; number <= topic.last; ++number)
    text += (text.empty() ? "" : "\n\n") + strings.get("newAdvices", number).str();
  main::interface->open(
      Value::record({{"id", "hint_list_desc"}, {"title", tr(topic.title)}, {"text", text}}));
}

void listTopics(Screen& list) {
  addBorder(list);
  for (const Topic& topic : kTopics) {
    // The action keeps a reference to the topic. That holds because kTopics has static storage;
    // with a local array the reference would dangle by the time of the tap.
    const Widget plate = main::button->create(
        {.id = std::string("hint_list_") + topic.key,
         .templateId = "hint_list_plate",
         .obj = {{.id = "icon", .image = topic.icon}, {.id = "text", .text = tr(topic.title)}},
         .action = [&topic] { openTopic(topic); }});
    ScrollWidget(list["cont"]).add(plate);
  }
}

void showTopic(Screen& page, const Parameters& parameters) {
  page["title"].setText(parameters["title"].text());
  const ScrollWidget scroll(page["cont"]);
  // The sheet serves every topic, so the text of the one before has to go before the new one is
  // added.
  scroll.clear();
  scroll.add(obj::create({.id = "text",
                          .text = parameters["text"].text(),
                          .width = 0.86 * pageWidth(),
                          .color = "black",
                          .fontSize = 0.034 * SHK,
                          .align = "left"}));
}

// A sheet in leather with a title, a cross and room to scroll.
WidgetList page(const Value& title, Key closeButton) {
  // The sheet spans -0.46 to 0.46 of SHK. Title, tape and cross share the line at -0.385, and the
  // scroll area runs from -0.325 to 0.43, which leaves 0.03 at the bottom.
  const double width = pageWidth(), top = -pageHeight() / 2;
  return {{.id = "bgLeather", .width = width, .height = pageHeight(), .block = true},
          {.image = "shop_tape4", .width = 0.62 * width, .height = 0.085 * SHK, .y = top + 0.075 * SHK},
          {.id = "title",
           .text = title,
           .y = top + 0.075 * SHK,
           .color = "black",
           .fontSize = 0.05 * SHK,
           .widthMax = 0.54 * width},
          {.id = "buttonClose", .button = closeButton, .x = 0.42 * width, .y = top + 0.075 * SHK},
          {.id = "cont",
           .scroll = true,
           .width = 0.92 * width,
           .height = 0.755 * SHK,
           .top = top + 0.135 * SHK,
           .spaceY = 0.004 * SHK,
           .arrow = Value::record({{"width", 0.05 * SHK}})}};
}

// The icon is mirrored for the back button alone, which is recognised by its id; a renamed button
// would lose the flip.
void defineIconButton(Key id, const Value& icon, Handler action) {
  main::button->init({.id = id,
                      .obj = {{.defaultFile = icon,
                               .width = 0.07 * SHK,
                               .flipX = id == Key("hint_list_desc_back"),
                               .overColor = 0.75}},
                      .action = std::move(action),
                      .soundId = "button_menu"});
}

void defineTopics() {
  // 0.88 of a page that is 0.5 of SWK wide gives 0.44 of SWK. The parts of the plate are placed
  // relative to this width.
  const double plate = 0.88 * pageWidth();
  // The template has to exist before "hint_list" is created, because listTopics makes its buttons
  // from it.
  main::button->initTemplate(
      {.id = "hint_list_plate",
       .obj = {{.defaultFile = "hint_list_plate", .width = plate, .height = 0.088 * SHK, .overColor = 0.8},
               {.id = "icon", .height = 0.06 * SHK, .x = -0.42 * plate},
               {.id = "text",
                .left = -0.34 * plate,
                .color = "black",
                .fontSize = 0.042 * SHK,
                .widthMax = 0.75 * plate}},
       .soundId = "button_diary"});
  defineIconButton("hint_list_close", "icon_close2", [] { main::interface->close("hint_list"); });
  defineIconButton("hint_list_desc_back", "icon_back", [] { main::interface->close("hint_list_desc"); });
  // The cross on the topic sheet leaves the hints altogether, so it closes the list underneath as
  // well; the arrow closes the sheet alone.
  defineIconButton("hint_list_desc_close", "icon_close2", [] {
    main::interface->close("hint_list_desc");
    main::interface->close("hint_list");
  });
  screens().init({.id = "hint_list",
                  .layer = "ui_craft",
                  .alpha = 0.5,
                  .block = true,
                  .closeBg = true,
                  .obj = page(tr("itsImportant"), "hint_list_close"),
                  .create = listTopics,
                  .close = forgetScreen});
  // The title stays empty here, and showTopic fills it in before each opening.
  WidgetList topic = page("", "hint_list_desc_close");
  // Mirrors the cross: the same height, with x at -0.42 instead of 0.42 of the width.
  topic.push_back(
      {.button = "hint_list_desc_back", .x = -0.42 * pageWidth(), .y = 0.075 * SHK - pageHeight() / 2});
  // Opened from the list, which already darkens the game with 0.5, so this screen adds no shade of
  // its own.
  screens().init({.id = "hint_list_desc",
                  .layer = "ui_craft",
                  .alpha = 0,
                  .block = true,
                  .obj = std::move(topic),
                  .takes = {"title", "text"},
                  .create = addBorder,
                  .close = forgetScreen,
                  .updateBeforeOpen = showTopic});
}

// --- A building of several parts ---

void defineLocation() {
  // The picture is centred at -0.06 and 0.56 high, so it reaches from -0.34 to 0.22 of SHK. The
  // two texts, at -0.385 and 0.27, are placed around it; a change to either figure means moving
  // them too.
  const double width = 0.56 * SWK, height = 0.94 * SHK, picture = 0.56 * SHK, centre = -0.06 * SHK;
  const auto words = [&](const char* key, double y) {
    return WidgetDescriptor{.text = tr(key),
                            .width = 0.88 * width,
                            .y = y,
                            .color = "black",
                            .fontSize = 0.036 * SHK,
                            .align = "center",
                            .heightMax = 0.13 * SHK};
  };
  WidgetList widgets = {
      {.id = "bgLeather", .width = width, .height = height},
      words("hugeLocationHint", -0.385 * SHK),
      {.image = "image/interface/tutorial_location.png", .height = picture, .y = centre},
      words("searchLocationHint", 0.27 * SHK),
      {.id = "buttonClose", .button = "hint_location_close", .bottom = height / 2 - 0.03 * SHK}};
  // Offsets from the centre of the picture, so the labels keep to their rooms if it is resized or
  // moved. For "city.studies", 0.5 gives x = 0.28 of SHK, and -0.14 gives y = -0.06 - 0.0784 =
  // -0.1384 of SHK.
  constexpr struct {
    const char* name;
    double x, y;  // in heights of the picture
  } kRooms[] = {{"city.library", -0.04, -0.3},
                {"city.studies", 0.5, -0.14},
                {"city.gym", -0.5, -0.1},
                {"city.cantina", 0.02, 0.38}};
  for (const auto& [name, x, y] : kRooms) {
    const double atX = x * picture, atY = centre + y * picture;
    // Added after the picture and before the words, so that the tape lies over the one and under
    // the other. The words may take 0.38 of the picture's height in width, the tape 0.44, which
    // leaves a rim.
    widgets.push_back(
        {.image = "shop_tape4", .width = 0.44 * picture, .height = 0.05 * SHK, .x = atX, .y = atY});
    widgets.push_back({.text = tr(name),
                       .x = atX,
                       .y = atY,
                       .color = "black",
                       .fontSize = 0.03 * SHK,
                       .widthMax = 0.38 * picture});
  }
  main::button->init({.id = "hint_location_close",
                      .templateId = "dialog_button",
                      .obj = {{.id = "text", .text = tr("buttons.ok")}},
                      .action = [] { main::interface->close("hint_location"); },
                      .soundId = "button_menu"});
  screens().init({.id = "hint_location",
                  .layer = "ui_craft",
                  .alpha = 0.5,
                  .block = true,
                  .obj = std::move(widgets),
                  .create = addBorder,
                  .close = forgetScreen});
}

// --- Levels and radiation, in light letters on the dark ---

WidgetDescriptor chalk(Key id, const Value& text, double width, double x, double y, double heightMax) {
  return {.id = id,
          .text = text,
          .width = width,
          .x = x,
          .y = y,
          .color = "beige",
          .fontSize = 0.04 * SHK,
          .align = "left",
          .heightMax = heightMax};
}

// Used for the tabs and close buttons of both dark screens. It names a template that must be
// registered beforehand.
void defineChoice(Key id, const Value& text, Handler action) {
  main::button->init({.id = id,
                      .templateId = "hint_radiation_choice",
                      .obj = {{.id = "text", .text = text}},
                      .action = std::move(action)});
}

void defineLeveling() {
  std::string text = tr("hint_leveling.text");
  // Each source becomes a line of its own ending in a semicolon, and the last semicolon then turns
  // into a full stop: "a" and "b" give "• a;" and "• b.".
  for (const Value& source : strings.get("hint_leveling", "exp_source_list").items())
    text += "\n • " + source.str() + ";";
  // Has to come before text2 is added, while the last source still ends the string. The test
  // leaves other endings alone, such as that of the introduction when there are no sources.
  if (text.ends_with(';')) text.back() = '.';
  text += "\n\n" + tr("hint_leveling.text2");
  defineChoice("hint_leveling_close", tr("buttons.close"), [] { screens().remove("hint_leveling"); });
  screens().init({.id = "hint_leveling",
                  .layer = "top",
                  .alpha = 0.97,
                  .block = true,
                  .stays = true,
                  .obj = {chalk("text", text, 0.56 * SWK, 0, -0.05 * SHK, 0.7 * SHK),
                          {.id = "buttonClose", .button = "hint_leveling_close", .y = 0.36 * SHK}},
                  .close = forgetScreen});
}

// Pages count from 1, and kRemedies is the one shown first.
constexpr int kPages = 3, kRemedies = 2;
// Indexed by page - 1. The first page has no items, which is how buildRadiation knows to give it
// the longer text. The other two have nine each, the number the row of pictures is laid out for.
const std::vector<std::string> kPageItems[kPages] = {
    {},
    {"vodka", "wine", "medicine3", "alcohol", "mixed_alcohol", "potion_radiation", "cranberry", "dandelion",
     "honey"},
    {"winding_bandage", "handmade_respirator", "respirator", "gasmask1", "gasmask2", "gasmask3", "gasmask4",
     "hazmat_suit", "medicine9"}};

// Numbers 1 to 3 are the tabs of the pages; 4 is the close button, which stands in the same row.
std::string tabOf(int page) { return "hint_radiation_choice_" + std::to_string(page); }
std::string wordsOf(int page, const char* field) {
  return strings.get("hint_radiation", page, Key(std::string(field))).str();
}

// Goes through all the pages, not just the old and the new one, so it needs no memory of what was
// shown before. The tabs and the groups "page1" to "page3" must exist by then.
void choosePage(Screen& hint, int chosen) {
  for (int page = 1; page <= kPages; ++page) {
    const Widget tab = main::button->getObj(tabOf(page));
    tab.setPress(page == chosen);
    tab["text"].setFillColor(page == chosen ? Paint("black") : Paint("beige"));
    hint["page" + std::to_string(page)]->isVisible = page == chosen;
  }
}

// The doses come from the configuration, so the hint follows the rules of the game. Stages 1 to 3
// each give their field 2, joined as "a | b | c" between the two texts.
std::string getSicknessText() {
  std::string doses;
  for (int stage = 1; stage <= 3; ++stage)
    doses += (stage > 1 ? " | " : "") + main::hard->getValue("arsList")[stage][2].str();
  return wordsOf(1, "text") + " " + doses + ".\n" + wordsOf(1, "text2");
}

void buildRadiation(Screen& hint) {
  for (int page = 1; page <= kPages; ++page) {
    const Widget group =
        obj::create({.id = "page" + std::to_string(page), .parent = hint.group, .group = true});
    const std::vector<std::string>& items = kPageItems[page - 1];
    // Without a row of pictures the text may be 0.28 of SHK high instead of 0.1, and its centre
    // sits lower, at -0.17 instead of -0.27.
    WidgetDescriptor text = items.empty()
                                ? chalk("text", getSicknessText(), 0.84 * SWK, 0, -0.17 * SHK, 0.28 * SHK)
                                : chalk("text", wordsOf(page, "text"), 0.84 * SWK, 0, -0.27 * SHK, 0.1 * SHK);
    text.parent = group;
    obj::create(text);
    // Subtracting 4 centres nine pictures: the first stands at -4 * 0.095 = -0.38 of SWK, the
    // fifth at 0, the ninth at 0.38. The cast comes first because at is unsigned and at - 4 would
    // wrap around for the first four.
    for (size_t at = 0; at < items.size(); ++at)
      obj::create({.parent = group,
                   .image = "image/items/" + items[at] + ".png",
                   .width = 0.085 * SWK,
                   .x = (static_cast<double>(at) - 4) * 0.095 * SWK,
                   .y = -0.11 * SHK});
  }
  // Fixed sample readings for the arrows to point at, not those of the character.
  hint["panel"]["radValue"].setText("10");
  hint["panel"]["radPlus"].setText("+0.95");
  // Comes last: the groups lie over one another until all but one are hidden.
  choosePage(hint, kRemedies);
}

void defineRadiation() {
  WidgetList widgets;
  for (int page = 1; page <= kPages; ++page) {
    defineChoice(tabOf(page), wordsOf(page, "title"),
                 [page] { choosePage(*screens().screen("hint_radiation"), page); });
    // Four buttons share the row, 0.215 of SWK apart: the pages at -0.3225, -0.1075 and 0.1075,
    // and the close button at 1.5 * 0.215 = 0.3225.
    widgets.push_back({.button = tabOf(page), .x = (page - 2.5) * 0.215 * SWK, .y = -0.41 * SHK});
  }
  defineChoice(tabOf(4), tr("buttons.close"), [] { main::interface->close("hint_radiation"); });
  // Built by the same function as the panel in the bottom bar, but under an id of its own, so the
  // sample figures do not touch the real panel.
  ButtonDefinition panel = radiationPanel(0.2 * SWK, 0.17 * SHK);
  panel.id = "hint_radiation_panel";
  main::button->init(std::move(panel));
  const auto arrow = [](double y, double rotation) {
    return WidgetDescriptor{.image = "ui_exp_icon",
                            .height = 0.08 * SHK,
                            .x = -0.02 * SWK,
                            .y = y,
                            .rotation = rotation,
                            .color = "beige"};
  };
  // What stays the same whichever page is chosen. The paper precedes the photograph, which is
  // multiplied onto it.
  const WidgetList lower = {
      {.id = "buttonClose", .button = tabOf(4), .x = 1.5 * 0.215 * SWK, .y = -0.41 * SHK},
      {.image = "divider_horizontal",
       .width = 0.86 * SWK,
       .height = 0.004 * SHK,
       .y = 0.02 * SHK,
       .color = "beige"},
      {.width = 0.427 * SHK,
       .height = 0.32 * SHK,
       .x = 0.29 * SWK,
       .y = 0.25 * SHK,
       .color = "white",
       .texture = "bg_paper"},
      {.image = "image/diseases/ars_hard.jpg",
       .height = 0.32 * SHK,
       .x = 0.29 * SWK,
       .y = 0.25 * SHK,
       .blendMode = "multiply"},
      {.id = "panel", .button = "hint_radiation_panel", .x = 0, .y = 0.25 * SHK},
      arrow(0.135 * SHK, 145),
      arrow(0.365 * SHK, 35),
      chalk("level", tr("hint_radiation.screen1"), 0.3 * SWK, -0.18 * SWK, 0.1 * SHK, 0.12 * SHK),
      chalk("rate", tr("hint_radiation.screen2"), 0.3 * SWK, -0.18 * SWK, 0.4 * SHK, 0.12 * SHK)};
  append(widgets, lower);
  screens().init({.id = "hint_radiation",
                  .layer = "top",
                  .alpha = 0.97,
                  .block = true,
                  .obj = std::move(widgets),
                  .create = buildRadiation,
                  .close = forgetScreen});
}

const ScreenModule hintsModule("guides/hints", [] {
  // defineLeveling and defineRadiation both make buttons from this template, so it is registered
  // ahead of them.
  main::button->initTemplate(
      {.id = "hint_radiation_choice",
       .obj = {{.id = "bg",
                .defaultFile = "caption_brown",
                .overFile = "caption_white",
                .width = 0.2 * SWK,
                .height = 0.085 * SHK},
               {.id = "text", .color = "beige", .fontSize = 0.04 * SHK, .widthMax = 0.17 * SWK}},
       .soundId = "button_menu"});
  defineTopics();
  defineLocation();
  defineLeveling();
  defineRadiation();
});

}  // namespace

}  // namespace vastel
